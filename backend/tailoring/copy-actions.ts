// What can be done with a tailored copy.

import { cvOfDoc } from "../../core/resume/cv-of-document";
import { cvPage } from "../../core/resume/cv-page";
import { isSameDoc } from "../../core/resume/same-doc";
import { withDoc } from "../../core/writing/resume/texts";
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { hasModel } from "../model/ask";
import { translatedByModel } from "../model/wording";
import { saveRevision } from "../store/documents";
import { inOwnersTurn } from "../store/owner-keys";
import { markCompleted } from "../store/tailoring";
import { printResume, titleForEmployer } from "../templates/pdf";
import { handEditing, translating } from "./apart";
import { copyOf, runOf } from "./copies";

/** The page waits 30 seconds. */
const TRANSLATION_DEADLINE_MS = 25_000;

const changedElsewhere = () =>
  new Refusal(409, "This resume was changed in the editor or on another device. Copy your changes, then reload.", {
    code: "stale_revision",
  });

export const copyActions = [
  action("save_generated_html", async ({ generatedCvId, html, baseRevision }, context) => {
    const { services, ownerKey, sender } = context;
    const { document } = await copyOf(context, generatedCvId);
    const edit = await handEditing(sender, { doc: document.content.doc, html });
    if (!edit) throw new Refusal(422, "A resume needs at least your name. Nothing was saved.");
    if (edit.lost.length)
      throw new Refusal(422, "Some text stands outside the resume's lines and would be lost. Move it into a line.", {
        words: edit.lost,
      });
    // Before the revision is looked at: a save whose answer got lost may come again.
    if (!isSameDoc(edit.doc, document.content.doc))
      await inOwnersTurn(services.database, ownerKey, async () => {
        const { document: saved } = await copyOf(context, generatedCvId);
        if (saved.revision !== (baseRevision ?? document.revision)) throw changedElsewhere();
        await saveRevision(services.database, ownerKey, { ...saved, ...withDoc(saved.content, edit.doc) });
      });
    return runOf(context, await copyOf(context, generatedCvId));
  }),

  action("complete", async ({ generatedCvId }, context) => {
    const { run } = await copyOf(context, generatedCvId);
    await markCompleted(context.services.database, run.id, context.services.now());
  }),

  action("translate", async ({ generatedCvId }, context) => {
    const { services, sender } = context;
    const { language, content, html = "" } = (await copyOf(context, generatedCvId)).document;
    if (language === "de") return { cv: content.cv, html };
    if (!hasModel(services))
      throw new Refusal(422, "Translating your own sentences needs a language model, and none is set up here.");

    const order = { doc: content.doc, today: services.now() };
    const texts = (await translating(sender, { ...order, wordings: new Map() })).wanted.map(({ plain }) => plain);
    const answers = await translatedByModel(context, texts, "de", TRANSLATION_DEADLINE_MS);
    const wordings = new Map(texts.map((text, at) => [text, answers?.[at] ?? text]));
    const { written } = await translating(sender, { ...order, wordings });
    if (!answers || !written)
      throw new Refusal(502, "No German version came back that says the same as your resume. Please try again.");
    const cv = cvOfDoc(written);
    return { cv, html: cvPage(cv, "de") };
  }),

  action("ce_tailored_pdf", async ({ generatedCvId }, context) => {
    const { doc } = (await copyOf(context, generatedCvId)).document.content;
    const { pdf } = await printResume(doc, { title: titleForEmployer(doc) }, context);
    return { pdf };
  }),
];
