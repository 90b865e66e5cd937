import { assistantActions } from "./assistant/actions";

export const builderActions = [...assistantActions];
