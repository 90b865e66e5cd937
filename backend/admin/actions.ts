/*
 * Joins the action lists of the neighbouring modules into one, which holds a further module's
 * actions only once they are spread in here.
 */
import { appSettingsActions } from "./app-settings";
import { executionVersionActions } from "./execution-version";
import { promoFileActions } from "./promo-files";
import { runActions } from "./runs";
import { screeningRuleActions } from "./screening-rules";
import { voiceAgentActions } from "./voice-agent";

export const adminActions = [
  ...appSettingsActions,
  ...executionVersionActions,
  ...promoFileActions,
  ...screeningRuleActions,
  ...runActions,
  ...voiceAgentActions,
];
