import { appSettingsActions } from "./app-settings";
import { executionVersionActions } from "./execution-version";
import { promoFileActions } from "./promo-files";
import { voiceAgentActions } from "./voice-agent";

export const adminActions = [
  ...appSettingsActions,
  ...executionVersionActions,
  ...voiceAgentActions,
  ...promoFileActions,
];
