import { z } from "zod";
import type { KeptCheck, KnownResume, ResumeShelf } from "../ats";
import { fileName, id, resumeText } from "../fields";
import { type ActionTable, reply } from "./table";

/** Which résumés an owner keeps, and what is known of the one in work. A saved résumé and an evidence are one record. */
export const WORKSPACE_ACTIONS = {
  ce_resumes: { right: "owner", reply: reply<ResumeShelf>() },

  ce_resume_new: { right: "owner", reply: reply<{ activeId: string }>() },

  /** A résumé stands on the shelf from its first check on; this only tells which one is in work. */
  ce_resume_keep: { right: "owner", reply: reply<{ activeId: string | null }>() },

  ce_resume_open: { right: "owner", request: z.object({ id }), reply: reply<KeptCheck>() },

  ce_resume_delete: { right: "owner", request: z.object({ id }), reply: reply<ResumeShelf>() },

  /** `uid` is the id that a PDF made from a résumé carries: the résumé's own. */
  ce_resume_identify: {
    right: "owner",
    request: z.object({ uid: id }),
    reply: reply<{ known: true; resume: KnownResume } | { known: false }>(),
  },

  ce_resume_update_start: {
    right: "owner",
    request: z.object({ uid: id }),
    reply: reply<{ activeId: string }>(),
  },

  /** What is kept for the résumé in work; nothing at a first visit. */
  ce_get_workspace: {
    right: "owner",
    reply: reply<{ workspace?: { source_text: string }; evidence?: { id: string } }>(),
  },

  ce_resume_prepare: {
    right: "evidence",
    request: z.object({
      cvText: resumeText.refine((text) => text.trim().length >= 40),
      fileName: fileName.default(""),
    }),
    /** `startedNewResume`: the text is another résumé than the one that was in work. */
    reply: reply<{ startedNewResume: boolean; activeId: string }>(),
  },

  ce_evidence_start: {
    right: "owner",
    request: z.object({ intent: z.enum(["open", "new"]).default("open") }),
    reply: reply<{ action: "created" | "opened"; evidenceId: string }>(),
  },
} satisfies ActionTable;
