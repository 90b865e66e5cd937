import { atsProfileFromText } from "../../core/ats/profile/profile";
import { ATS_MODES } from "../../core/contract/actions/ats-modes";
import { atsMode } from "../actions/action";
import { register } from "../actions/register";
import { scoringModes } from "../jobs/scoring";
import { readUpload } from "./upload";

export const modes = register(ATS_MODES, [
  ...scoringModes,

  atsMode("parse_text", ({ rawText, inReadingOrder, fileName }, { services }) => ({
    profile: atsProfileFromText(inReadingOrder || rawText, { fileName, today: services.now() }),
  })),

  atsMode("upload", ({ resume }, { services, ownerKey }) => readUpload(resume, ownerKey, services.now())),
]);
