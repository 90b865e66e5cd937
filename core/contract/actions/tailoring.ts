import { z } from "zod";
import { id } from "../fields";
import { type ActionTable, reply } from "./table";

/** A résumé and a cover letter fitted to one job. */
export const TAILORING_ACTIONS = {
  /** A tailored copy in its design, in Base64. */
  ce_tailored_pdf: {
    right: "owner",
    load: "print",
    request: z.object({ generatedCvId: id }),
    reply: reply<{ pdf: string }>(),
  },
} satisfies ActionTable;
