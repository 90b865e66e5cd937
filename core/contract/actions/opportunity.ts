import { z } from "zod";
import { type CrossBorderState, crossBorderReview, type SavedCrossBorderReview } from "../cross-border";
import { id, jobId, requestId } from "../fields";
import {
  CASE_ENDS,
  type CaseSummary,
  type OpportunityCase,
  type OpportunityCaseDetail,
  type VacancyTimelineEntry,
} from "../opportunity";
import { type RescueList, rescueIntake } from "../rescue";
import { type ActionTable, reply } from "./table";

const ofCase = z.object({ id });

/** The case around one application, from the fit review to the interview. */
export const OPPORTUNITY_ACTIONS = {
  /** All of the account's cases, the newest first. */
  ce_opportunity_list: { right: "signed-in", reply: reply<{ opportunities: CaseSummary[] }>() },

  /** Saves a tailored résumé with its job. When nothing has changed since the last time, the open case comes back. */
  ce_opportunity_create: {
    right: "signed-in",
    request: z.object({ artifactId: id, confirm: z.literal(true) }),
    reply: reply<{ opportunity: OpportunityCase }>(),
  },

  ce_opportunity_get: { right: "signed-in", request: ofCase, reply: reply<OpportunityCaseDetail>() },

  /** Looks at the employer's board again. */
  ce_opportunity_recheck: { right: "signed-in", request: ofCase.extend({ requestId }) },

  /** Checks older than the one named, the newest first. */
  ce_opportunity_history: {
    right: "signed-in",
    request: ofCase.extend({ beforeId: id }),
    reply: reply<{ timeline: VacancyTimelineEntry[]; hasMore: boolean }>(),
  },

  /** Holds the posting against the person's evidence. */
  ce_opportunity_review: { right: "signed-in", request: ofCase.extend({ requestId, confirm: z.literal(true) }) },

  /** A person may always apply for what they want: the review that they name stands in their way no longer. */
  ce_opportunity_overrule: { right: "signed-in", request: ofCase.extend({ reviewId: id, confirm: z.literal(true) }) },

  /** They have been to the interview, and wait to hear. */
  ce_opportunity_interview_held: { right: "signed-in", request: ofCase.extend({ confirm: z.literal(true) }) },

  /** Its person tells how it ended. */
  ce_opportunity_end: {
    right: "signed-in",
    request: ofCase.extend({ end: z.enum(CASE_ENDS), confirm: z.literal(true) }),
  },

  /** What somebody notes for themselves about working across a border. No document, package or mail reads it. */
  ce_opportunity_cross_border_review: {
    right: "signed-in",
    request: z.union([
      ofCase.extend({ save: z.literal(false).optional() }),
      ofCase.extend({
        save: z.literal(true),
        requestId,
        privacyConfirmed: z.boolean(),
        payload: crossBorderReview,
      }),
    ]),
    reply: reply<CrossBorderState | { review: SavedCrossBorderReview }>(),
  },

  /** What is known of the applications for one job that were sent outside a case. */
  ce_rescue_list: { right: "signed-in", request: z.object({ jobId }), reply: reply<RescueList>() },

  ce_rescue_start: {
    right: "signed-in",
    request: rescueIntake.extend({
      requestId,
      applicationId: id,
      /** The tailored résumé that was sent. */
      artifactId: id,
      submittedVersionConfirmed: z.literal(true),
      receiptNotAssumed: z.literal(true),
    }),
  },

  ce_rescue_evaluate: { right: "signed-in", request: z.object({ rescueId: id, requestId }) },
} satisfies ActionTable;
