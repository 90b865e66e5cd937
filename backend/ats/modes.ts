import { ATS_MODES } from "../../core/contract/actions/ats-modes";
import { atsMode } from "../actions/action";
import { register } from "../actions/register";
import { scoringModes } from "../jobs/scoring";
import { profileOf } from "./profile";
import { readUpload } from "./upload";

export const modes = register(ATS_MODES, [
  ...scoringModes,

  atsMode("parse_text", async ({ rawText, print, fileName }, { services, sender }) => ({
    profile: await profileOf(sender, print ?? rawText, { fileName, today: services.now() }),
  })),

  atsMode("upload", ({ resume }, { services, sender }) => readUpload(resume, sender, services.now())),
]);
