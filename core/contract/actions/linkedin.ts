import { z } from "zod";
import type { Deliverable } from "../deliverable";
import { fileName, id, MEGABYTE, recordAsSent, resumeText } from "../fields";
import type { ConfirmedLinkedInProfile, LinkedInDraft, LinkedInProfile } from "../linkedin";
import type { NeedsAcknowledgement } from "../workspace";
import { type ActionTable, reply } from "./table";

const profile = recordAsSent<LinkedInProfile>(MEGABYTE / 2);
const acknowledgeSensitive = z.boolean().default(false);

/** An owner's LinkedIn profile: read into a draft, confirmed, and audited against an evidence. */
export const LINKEDIN_ACTIONS = {
  ce_linkedin_draft: { right: "owner", reply: reply<{ draft?: LinkedInDraft }>() },

  /** Replaces an open draft. */
  ce_linkedin_extract: {
    right: "owner",
    request: z.object({
      text: resumeText,
      fileName,
      export: z.boolean(),
      profile: profile.optional(),
      acknowledgeSensitive,
    }),
    reply: reply<{ draft: LinkedInDraft } | NeedsAcknowledgement>(),
  },

  /** Closes the draft: with the profile as edited, or discarded. */
  ce_linkedin_confirm: {
    right: "owner",
    request: z.object({ id, profile: profile.optional(), discard: z.literal(true).optional() }),
    reply: reply<{ text?: string; profile?: ConfirmedLinkedInProfile }>(),
  },

  ce_linkedin_audit: {
    right: "evidence",
    /** "" means the stored text. */
    request: z.object({ linkedinText: resumeText.default(""), acknowledgeSensitive }),
    reply: reply<{ deliverable: Deliverable<"linkedin_pack"> } | NeedsAcknowledgement>(),
  },
} satisfies ActionTable;
