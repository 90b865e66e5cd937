import { z } from "zod";
import { id } from "../fields";
import type { CaseSummary, OpportunityCase, OpportunityCaseDetail } from "../opportunity";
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
} satisfies ActionTable;
