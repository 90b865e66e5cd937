import { atsProfileFromText } from "../../core/ats/profile/profile";
import { type ParseTextReply, parseTextRequestSchema } from "../../core/contract/ats";
import { type Action, action } from "../actions/action";
import { scoringModes } from "../jobs/scoring";
import { readUpload, uploadRequestSchema } from "./upload";

/** What the ATS function does, by the request's `mode`. */
export const modes: Record<string, Action> = {
  ...scoringModes,

  parse_text: action({
    right: "owner",
    body: parseTextRequestSchema,
    run: ({ rawText, inReadingOrder, fileName }, { services }): ParseTextReply => ({
      profile: atsProfileFromText(inReadingOrder || rawText, { fileName, today: services.now() }),
    }),
  }),

  /** Comes as a form without a mode of its own. */
  upload: action({
    right: "owner",
    body: uploadRequestSchema,
    run: ({ resume }, { services, ownerKey }) => readUpload(resume, ownerKey, services.now()),
  }),
};
