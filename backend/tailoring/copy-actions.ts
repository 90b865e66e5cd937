// What can be done with a tailored copy.

import type { ResumeDoc } from "../../core/contract/resume";
import { cvOfDoc } from "../../core/resume/cv-of-document";
import { cvPage } from "../../core/resume/cv-page";
import { isSameDoc } from "../../core/resume/same-doc";
import { withoutEmptied, withTyped } from "../../core/resume/typed-texts";
import { withNamesFollowing } from "../../core/tailoring/following";
import { withDoc } from "../../core/writing/resume/texts";
import { inOwnWords } from "../../core/writing/with-model/own-text";
import { action, type Circumstances } from "../actions/action";
import { refuseTooLarge } from "../documents/edits";
import { Refusal } from "../http/refusal";
import { hasModel } from "../model/ask";
import { wordingsFor } from "../model/wording";
import { saveRevision } from "../store/documents";
import { inOwnersTurn } from "../store/owner-keys";
import { markCompleted } from "../store/tailoring";
import { printResume, titleForEmployer } from "../templates/pdf";
import { handEditing, translating } from "./apart";
import { type Copy, copyOf, runOf, type Tailorer } from "./copies";
import { keepSetRight } from "./set-right";

/**
 * The code lets a caller tell this conflict from other refusals with status 409.
 */
const changedElsewhere = () =>
  new Refusal(409, "This resume was changed in the editor or on another device. Copy your changes, then reload.", {
    code: "stale_revision",
  });

/** Saves the copy as its owner has edited it, and takes over what they set right about themselves. */
async function saveEdited(
  context: Tailorer & Circumstances,
  generatedCvId: string,
  { document }: Copy,
  { edited, baseRevision = document.revision }: { edited: ResumeDoc; baseRevision: number | undefined },
) {
  const { services, ownerKey } = context;
  // Before the revision is looked at: a save whose answer got lost may come again.
  const doc = withNamesFollowing(document.content.doc, edited);
  // Say a save based on revision 4 went through and is sent again, still with 4. The text is the
  // same by now, so the revision is not compared and the caller gets the current copy instead of a
  // conflict.
  const isChanged = !isSameDoc(doc, document.content.doc);
  if (isChanged)
    await inOwnersTurn(services.database, ownerKey, async () => {
      // Read again inside the turn, because the copy passed in was read before it and working
      // through an edit can take a while. Without a `baseRevision` the one read at the start
      // counts, so a change in between is still refused.
      const { document: saved } = await copyOf(context, generatedCvId);
      if (saved.revision !== baseRevision) throw changedElsewhere();
      await saveRevision(services.database, ownerKey, { ...saved, ...withDoc(saved.content, doc) });
    });
  // `document` is the state before the edit and `doc` the one after. This comes after the save, so
  // an edit refused as stale sets nothing right.
  const corrected = isChanged ? await keepSetRight(context, document, doc) : undefined;
  // The copy is read once more, as `runOf` has to see the new revision to measure it.
  return { ...(await runOf(context, await copyOf(context, generatedCvId))), ...(corrected && { corrected }) };
}

const nameless = () => new Refusal(422, "A resume needs at least your name. Nothing was saved.");

export const copyActions = [
  action("save_generated_html", async ({ generatedCvId, html, baseRevision }, context) => {
    const copy = await copyOf(context, generatedCvId);
    // No result means that the edited page has no name left, and is refused like an emptied name
    // in `save_texts`.
    const edit = await handEditing(context.sender, { doc: copy.document.content.doc, html });
    if (!edit) throw nameless();
    // The words go back with the refusal so that they can be shown. It comes before anything is
    // saved.
    if (edit.lost.length)
      throw new Refusal(422, "Some text stands outside the resume's lines and would be lost. Move it into a line.", {
        words: edit.lost,
      });
    return saveEdited(context, generatedCvId, copy, { edited: edit.doc, baseRevision });
  }),

  action("save_texts", async ({ generatedCvId, texts, baseRevision }, context) => {
    const copy = await copyOf(context, generatedCvId);
    // The texts go in first and emptied ones are taken out after, so the checks below see the
    // document as it would be saved.
    const edited = withoutEmptied(withTyped(copy.document.content.doc, texts));
    if (!edited.identity.name) throw nameless();
    refuseTooLarge(edited);
    return saveEdited(context, generatedCvId, copy, { edited, baseRevision });
  }),

  action("settle_head", async ({ generatedCvId, head }, context) => {
    const { document } = await copyOf(context, generatedCvId);
    // The document is passed unchanged; only `head` brings something new. The copy is read afresh
    // afterwards so that the answer has whatever this call changed.
    const corrected = await keepSetRight(context, document, document.content.doc, head);
    return { ...(await runOf(context, await copyOf(context, generatedCvId))), ...(corrected && { corrected }) };
  }),

  action("complete", async ({ generatedCvId }, context) => {
    const { run } = await copyOf(context, generatedCvId);
    await markCompleted(context.services.database, run.id, context.services.now());
  }),

  action("translate", async ({ generatedCvId, without }, context) => {
    const { services, sender } = context;
    const { language, content, change_log, html = "" } = (await copyOf(context, generatedCvId)).document;
    // A German copy is given back before the model is asked for, so this works without one too.
    if (language === "de") return { cv: content.cv, html, worded: [], untranslated: [] };
    if (!hasModel(services))
      throw new Refusal(422, "Translating your own sentences needs a language model, and none is set up here.");

    // The person's own words are the source, not a model's earlier wording of them. `order` is
    // shared by both passes below, which keeps the date the same.
    const order = { doc: inOwnWords(content.doc, change_log), today: services.now() };
    // The first pass has no wordings and only finds out which sentences need one. The second,
    // below, writes the document with those that the model gave.
    const { wanted } = await translating(sender, { ...order, wordings: new Map() });
    const wordings = await wordingsFor(context, wanted, { language: "de", task: "rewrite" });
    // Some missing wordings are accepted, but not all of them. The check of the length is needed
    // because `every` is true for an empty map, which is also what a document with nothing to word
    // may give.
    if (wanted.length && [...wordings.values()].every((wording) => wording === null))
      throw new Refusal(502, "The language model did not answer. Please try again.");
    // `without` lists sentences in their original words. With "A" and "B" worded and "B" in the
    // list, only "A" reaches the second pass.
    const taken = new Map([...wordings].filter(([plain]) => !without.includes(plain)));
    const { doc, worded, untranslated } = (await translating(sender, { ...order, wordings: taken })).written;
    const cv = cvOfDoc(doc);
    // The translation is only returned; this handler does not save it to the copy.
    return {
      cv,
      html: cvPage(cv, "de"),
      worded: worded.map(({ original, new: text }) => ({ original, text })),
      untranslated,
    };
  }),

  action("ce_tailored_pdf", async ({ generatedCvId }, context) => {
    const { doc } = (await copyOf(context, generatedCvId)).document.content;
    // Prints from the stored document, not from its HTML.
    const { pdf } = await printResume(doc, { title: titleForEmployer(doc) }, context);
    return { pdf };
  }),
];
