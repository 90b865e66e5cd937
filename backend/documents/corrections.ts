// What a person has set right in a tailored copy is true of them, and their other résumés can have it too.
import type { Deliverable } from "../../core/contract/deliverable";
import { correctionsIn, withCorrections } from "../../core/resume/corrections";
import { withDoc } from "../../core/writing/resume/texts";
import { action } from "../actions/action";
import { editedCopies, saveRevision } from "../store/documents";
import { inOwnersTurn } from "../store/owner-keys";
import { findInWork } from "../store/resumes";
import { currentDocuments } from "./current";

/**
 * Asking for two kinds does not narrow the type of what comes back. This guard does, and
 * content.doc below depends on it.
 */
const isGeneral = (document: Deliverable): document is Deliverable<"ats_resume" | "recruiter_resume"> =>
  document.kind === "ats_resume" || document.kind === "recruiter_resume";

export const correctionsAction = action("ce_corrections", async ({ take }, context) => {
  const { services, ownerKey } = context;
  const { database } = services;
  const resume = await findInWork(database, ownerKey);
  if (!resume) return { corrections: [] };
  // Copies and documents are read within the turn, so that a save made in between is not written
  // over.
  return inOwnersTurn(database, ownerKey, async () => {
    const copies = await editedCopies(database, ownerKey, resume.id);
    if (!copies.length) return { corrections: [] };
    const general = (await currentDocuments(context, resume.id, ["ats_resume", "recruiter_resume"])).filter(isGeneral);
    // Keyed by the JSON of the correction: one that both general résumés lack is offered once, not
    // twice.
    const lacking = new Map<string, ReturnType<typeof correctionsIn>[number]>();
    for (const document of general) {
      // Wording is only carried between documents of one language, so a German copy leaves an
      // English résumé as it is.
      const made = copies
        .filter(({ language }) => language === document.language)
        .flatMap(({ written, edited }) => correctionsIn(written, edited));
      const { doc, taken } = withCorrections(document.content.doc, made);
      for (const one of taken) lacking.set(JSON.stringify(one), one);
      // A document that lacks nothing is not saved, and so gets no new revision.
      if (take && taken.length)
        await saveRevision(database, ownerKey, { ...document, ...withDoc(document.content, doc) });
    }
    return { corrections: take ? [] : [...lacking.values()] };
  });
});
