import type { Action } from "./action";
import { appSettingsActions } from "./app-settings";

/** Every action of the workspace function. An area adds its record here. */
export const actions: Record<string, Action> = {
  ...appSettingsActions,
};
