import { z } from "zod";
import type { Correction } from "../correction";
import { CASE_PURPOSES, type Deliverable, type DocsTrace, type ResumeDeliverable } from "../deliverable";
import { id, language, MEGABYTE, recordAsSent } from "../fields";
import type { ApplicationPackage } from "../package";
import type { ResumeDoc } from "../resume";
import { type ActionTable, reply } from "./table";

/** A summary has some sentences. */
const LONGEST_WORDING = 2_000;

/** What is written from a résumé's confirmed facts. */
export const DOCUMENT_ACTIONS = {
  ce_generate: {
    right: "evidence",
    request: z.object({
      kind: z.enum(["ats_resume", "recruiter_resume", "interview_stories", "case_study", "work_model"]),
      language,
      /** Of a case study. */
      cardId: id.optional(),
      casePurpose: z.enum(CASE_PURPOSES).optional(),
      /** A new one even when nothing has changed. */
      force: z.boolean().optional(),
      /** Nothing is stored. */
      previewOnly: z.boolean().optional(),
    }),
    reply: reply<{ deliverable: Deliverable; previewOnly?: true }>(),
  },

  ce_get_deliverable: {
    right: "evidence",
    request: z.object({ id }),
    reply: reply<{ deliverable: Deliverable }>(),
  },

  ce_delete_deliverable: { right: "evidence", request: z.object({ id, confirm: z.string().max(20) }) },

  /** Of any résumé of the owner, also one that was built outside an evidence. */
  ce_save_document: {
    right: "owner",
    load: "pictures",
    request: z.object({
      id,
      doc: recordAsSent<ResumeDoc>(
        8 * MEGABYTE,
        z.object({ identity: z.object({ photo: z.string().nullish() }), sections: z.array(z.object({})) }),
      ),
      /** The revision that was edited. When another has been saved since, the refusal's code is "stale_revision". */
      baseRevision: z.int().optional(),
    }),
    reply: reply<{ deliverable: ResumeDeliverable }>(),
  },

  /** The person's own wording for one line of the change log. */
  ce_change_edit: {
    right: "owner",
    request: z.object({ id, index: z.int().min(0), text: z.string().trim().min(1).max(LONGEST_WORDING) }),
    /** Not `foundInDocument`: only the log has changed. */
    reply: reply<{ deliverable: Deliverable; unchanged: boolean; foundInDocument: boolean }>(),
  },

  /** How many texts of the documents that are being written a language model has worded. */
  ce_wording_progress: { right: "owner", reply: reply<{ done: number; all: number }>() },

  /** What was set right by hand in tailored copies and the other résumés lack; `take` puts it into them. */
  ce_corrections: {
    right: "owner",
    request: z.object({ take: z.boolean().default(false) }),
    reply: reply<{ corrections: Correction[] }>(),
  },

  ce_docs_trace: { right: "owner", request: z.object({ ids: z.array(id).max(100) }), reply: reply<DocsTrace>() },

  ce_package: { right: "evidence", reply: reply<ApplicationPackage>() },
} satisfies ActionTable;
