import type { TemplateSpec } from "../../core/contract/design";
import type { ResumeDoc } from "../../core/contract/resume";
import { rtBuildHtml } from "../../core/pages/page-document";
import { FOR_PAPER } from "../../core/pages/paper-copy";
import { rtTemplateOf } from "../../core/pages/worn-design";
import { LETTER_ID } from "../../core/resume/cover-letter";
import { drawableDoc } from "../../core/resume/drawable";
import { languageOfDoc } from "../../core/tailoring/document";
import type { LanguageCode } from "../../core/text/language";
import { resumeTitle } from "../../core/writing/resume/headings";
import { action, type Circumstances } from "../actions/action";
import { Refusal } from "../http/refusal";
import { findDocument } from "../store/documents";
import { tooHeavyToPrint } from "./browser";
import { printPage } from "./print-page";
import { withResumeId } from "./resume-id";

const LONGEST_NAME = 60;
/** Some hundred pages. The page document is put together in the answering process. */
const LONGEST_RESUME = 400_000;
const PICTURE = /^data:image\/\w+;base64,[A-Za-z\d+/]*={0,2}$/;

/** A picture is only passed on, and counts a tenth. */
function lengthOf(resume: ResumeDoc): number {
  const { photo } = resume.identity;
  return JSON.stringify(resume).length - (photo && PICTURE.test(photo) ? photo.length * 0.9 : 0);
}

const WITH_LETTER: Record<LanguageCode, string> = {
  en: "-with-cover-letter",
  de: "-mit-Anschreiben",
  th: "-พร้อมจดหมายสมัครงาน",
};

function fileName(title: string, resume: ResumeDoc): string {
  const stem = title.replace(/[^\p{L}\p{M}\p{N}]+/gu, "_").replace(/^_|_$/g, "");
  const end = resume.sections[0]?.id === LETTER_ID ? WITH_LETTER[languageOfDoc(resume)] : "";
  return `${stem.slice(0, LONGEST_NAME) || "resume"}${end}.pdf`;
}

/** An employer need not read that a résumé was tailored. */
export const titleForEmployer = (doc: ResumeDoc) =>
  resumeTitle(drawableDoc(doc).identity.name, "recruiter_resume", languageOfDoc(doc));

/** In the design that it wears, unless another is given. The PDF comes in Base64, its name from the title. */
export async function printResume(
  doc: ResumeDoc,
  {
    title,
    template,
    resumeId,
  }: { title: string; template?: TemplateSpec | null | undefined; resumeId?: string | undefined },
  { services, sender }: Pick<Circumstances, "services" | "sender">,
) {
  const resume = drawableDoc(doc);
  if (lengthOf(resume) > LONGEST_RESUME) throw tooHeavyToPrint();
  const html = rtBuildHtml(resume, template ?? rtTemplateOf(doc), { title, ...FOR_PAPER });
  const { pdf, pages } = await printPage(html, services.settings, sender);
  const file = resumeId ? withResumeId(pdf, resumeId) : pdf;
  return { pdf: file.toString("base64"), pages, filename: fileName(title, resume) };
}

export const pdfActions = [
  action("ce_resume_pdf", async ({ id, doc, template }, context) => {
    const saved = id ? await findDocument(context.services.database, context.ownerKey, id) : undefined;
    const printed = doc ?? (saved && "doc" in saved.content ? saved.content.doc : undefined);
    if (!printed) throw new Refusal(404, "This resume is not there any more. Reload the page.");
    const title =
      saved?.kind === "tailored_resume"
        ? titleForEmployer(printed)
        : saved?.title || drawableDoc(printed).identity.name || "Resume";
    // A tailored copy is not the résumé that it was made from.
    const resumeId = saved?.kind === "recruiter_resume" ? saved.content.resumeUid : undefined;
    return printResume(printed, { title, template, resumeId }, context);
  }),
];
