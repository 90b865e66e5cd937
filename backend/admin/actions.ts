import { appSettingsActions } from "./app-settings";
import { executionVersionActions } from "./execution-version";

export const adminActions = [...appSettingsActions, ...executionVersionActions];
