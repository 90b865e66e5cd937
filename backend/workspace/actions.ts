/*
 * Joins the action lists of the workspace's areas into one flat array; the diagnosis is a single
 * action and not a list, so it is not spread.
 */
import { answerActions } from "./answers";
import { cardActions } from "./cards";
import { careerActions } from "./career";
import { diagnosisAction } from "./diagnosis";
import { evidenceInWorkActions } from "./evidence";
import { linkedInActions } from "./linkedin";
import { ownDataActions } from "./own-data";
import { resumeActions } from "./resumes";

export const workspaceActions = [
  ...resumeActions,
  ...evidenceInWorkActions,
  diagnosisAction,
  ...careerActions,
  ...cardActions,
  ...answerActions,
  ...linkedInActions,
  ...ownDataActions,
];
