import { z } from "zod";
import { id, requestId } from "../fields";
import type { CaseSummary, OpportunityCase, OpportunityCaseDetail, VacancyTimelineEntry } from "../opportunity";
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
} satisfies ActionTable;
