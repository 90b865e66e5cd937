import type { ResumeDoc } from "../../core/contract/resume";
import { rtBuildHtml } from "../../core/pages/page-document";
import { FOR_PAPER } from "../../core/pages/paper-copy";
import { rtTemplateOf } from "../../core/pages/worn-design";
import { drawableDoc } from "../../core/resume/drawable";
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { findDocument } from "../store/documents";
import { tooHeavyToPrint } from "./browser";
import { printPage } from "./print-page";

const LONGEST_NAME = 60;
/** Some hundred pages. The page document is put together in the answering process. */
const LONGEST_RESUME = 400_000;
const PICTURE = /^data:image\/\w+;base64,[A-Za-z\d+/]*={0,2}$/;

/** A picture is only passed on, and counts a tenth. */
function lengthOf(resume: ResumeDoc): number {
  const { photo } = resume.identity;
  return JSON.stringify(resume).length - (photo && PICTURE.test(photo) ? photo.length * 0.9 : 0);
}

function fileName(title: string): string {
  const stem = title.replace(/[^\p{L}\p{M}\p{N}]+/gu, "_").replace(/^_|_$/g, "");
  return `${stem.slice(0, LONGEST_NAME) || "resume"}.pdf`;
}

export const pdfActions = [
  action("ce_resume_pdf", async ({ id, doc, template }, { services: { database, settings }, ownerKey, sender }) => {
    const saved = id ? await findDocument(database, ownerKey, id) : undefined;
    const printed = doc ?? (saved && "doc" in saved.content ? saved.content.doc : undefined);
    if (!printed) throw new Refusal(404, "This resume is not there any more. Reload the page.");
    const resume = drawableDoc(printed);
    if (lengthOf(resume) > LONGEST_RESUME) throw tooHeavyToPrint();
    const title = saved?.title || resume.identity.name || "Resume";
    const html = rtBuildHtml(resume, template ?? rtTemplateOf(printed), { title, ...FOR_PAPER });
    const { pdf, pages } = await printPage(html, settings, sender);
    return { pdf: pdf.toString("base64"), pages, filename: fileName(title) };
  }),
];
