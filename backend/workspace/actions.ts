import { executionVersionActions } from "../administration/execution-version";
import { atsActions } from "../ats/actions";
import { ownSkillActions } from "../ats/own-skills";
import { originalActions } from "../documents/originals";
import { pdfActions } from "../documents/pdf";
import { jobActions } from "../jobs/actions";
import type { Action } from "./action";
import { appSettingsActions } from "./app-settings";
import { resumeActions } from "./resumes";

/** Every action of the workspace function. An area adds its record here. */
export const actions: Record<string, Action> = {
  ...appSettingsActions,
  ...atsActions,
  ...executionVersionActions,
  ...jobActions,
  ...originalActions,
  ...ownSkillActions,
  ...pdfActions,
  ...resumeActions,
};
