// The person's own changes to a written résumé.

import { LONGEST_PORTRAIT } from "../../core/contract/fields";
import type { ResumeDoc } from "../../core/contract/resume";
import { soundDoc } from "../../core/resume/drawable";
import { isSameDoc } from "../../core/resume/same-doc";
import { resumeTitle } from "../../core/writing/resume/headings";
import { languageLookedAt, withOwnWording } from "../../core/writing/resume/own-wording";
import { withDoc } from "../../core/writing/resume/texts";
import { withOwnText } from "../../core/writing/with-model/own-text";
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { findDocument, findResumeDocument, saveRevision } from "../store/documents";
import { inOwnersTurn } from "../store/owner-keys";
import { documentIsGone } from "./refusals";

/** Characters of its JSON without the portrait: some hundred pages. */
const LONGEST_RESUME = 400_000;

/**
 * The portrait is measured by a limit of its own, so it is set to null here and does not use up
 * the room for text.
 */
const lengthOf = (doc: ResumeDoc) => JSON.stringify({ ...doc, identity: { ...doc.identity, photo: null } }).length;

export function refuseTooLarge(doc: ResumeDoc): void {
  // The limit itself still passes: 400,000 characters are saved, 400,001 are refused.
  if (lengthOf(doc) > LONGEST_RESUME) throw new Refusal(413, "This resume is too long to save. Shorten it first.");
  if ((doc.identity.photo?.length ?? 0) > LONGEST_PORTRAIT)
    throw new Refusal(413, "This photo is too large to save. Choose another one.");
}

export const editActions = [
  action("ce_save_document", ({ id, doc: sent, baseRevision }, { services: { database }, ownerKey, language }) => {
    // Done before the turn is taken, so a refused doc holds up nobody. The comparison below uses
    // this form too, not what was sent.
    const doc = soundDoc(sent);
    refuseTooLarge(doc);
    return inOwnersTurn(database, ownerKey, async () => {
      const saved = await findResumeDocument(database, ownerKey, id);
      if (!saved) throw documentIsGone();
      // Before the revision is looked at: a save whose answer got lost may come again.
      if (isSameDoc(saved.content.doc, doc)) return { deliverable: saved };
      // Two tabs open revision 1. The first save makes it 2; the second still says 1 and gets 409
      // with the saved résumé. A request without baseRevision skips this check.
      if (baseRevision !== undefined && baseRevision !== saved.revision)
        throw new Refusal(409, "This resume was changed in another tab or on another device. Nothing was saved.", {
          code: "stale_revision",
          deliverable: saved,
        });
      // An empty page had no name to be titled with, and its PDF is named after the title.
      const title = saved.content.blank ? resumeTitle(doc.identity.name, saved.kind, saved.language) : saved.title;
      // withDoc is spread last, so its fields win over those of the saved document.
      const revised = languageLookedAt({ ...saved, title, ...withDoc(saved.content, doc) }, language);
      return { deliverable: await saveRevision(database, ownerKey, revised) };
    });
  }),

  action("ce_change_edit", ({ id, index, text }, { services: { database }, ownerKey, language }) =>
    inOwnersTurn(database, ownerKey, async () => {
      const resume = await findResumeDocument(database, ownerKey, id);
      // Documents that are no résumé are found only by this second search, and take the shorter
      // way below.
      const saved = resume ?? (await findDocument(database, ownerKey, id));
      // An index outside the change log gives undefined, which is answered like a missing
      // document.
      const change = saved?.change_log[index];
      if (!saved || !change) throw documentIsGone();
      if (!resume) {
        const revised = withOwnText(saved, change.new, text, language);
        return {
          deliverable: await saveRevision(database, ownerKey, revised),
          unchanged: false,
          foundInDocument: true,
        };
      }
      // Worked out even for unchanged text, because the answer has to say whether the line still
      // stands in the document.
      const { revised: reworded, foundInDocument } = withOwnWording(resume, change.new, text, language);
      const revised = languageLookedAt(reworded, language);
      if (text === change.new) return { deliverable: saved, unchanged: true, foundInDocument };
      // The line may stand there thousands of times.
      refuseTooLarge(revised.content.doc);
      // If the line is gone from the document, only the change log is reworded. The revision then
      // stays, so an open tab can still save.
      const deliverable = await saveRevision(database, ownerKey, revised, { keepRevision: !foundInDocument });
      return { deliverable, unchanged: false, foundInDocument };
    }),
  ),
];
