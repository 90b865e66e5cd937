/*
 * Prints the files that accompany an application: the résumé first, then the letter. Both go
 * through one helper, which takes the person's name from the same document for title and file
 * name.
 */
import type { ResumeDoc } from "../../../core/contract/resume";
import { letterAlone } from "../../../core/resume/cover-letter";
import { languageOfDoc } from "../../../core/tailoring/document";
import type { LanguageCode } from "../../../core/text/language";
import { RESUME_NAMES } from "../../../core/writing/resume/headings";
import type { Circumstances } from "../../actions/action";
import type { MailedFile } from "../../store/stand-in-mails";
import { printResume } from "../../templates/pdf";

const LONGEST_NAME = 60;

const LETTER_NAMES: Record<LanguageCode, string> = { en: "Cover letter", de: "Anschreiben", th: "จดหมายสมัครงาน" };

/** Résumé and letter, if there is one, in the same design, each a PDF that is named in the employer's language. */
export async function printAttachments(
  doc: ResumeDoc,
  letter: string,
  context: Pick<Circumstances, "services" | "sender">,
): Promise<MailedFile[]> {
  // Letters, combining marks and digits of any script stay, and each run of other characters
  // becomes one underscore: "Ana-Marie O'Neil" gives "Ana_Marie_O_Neil". Without the marks, Thai
  // vowel signs would be torn out of names.
  const name = doc.identity.name.replace(/[^\p{L}\p{M}\p{N}]+/gu, "_").slice(0, LONGEST_NAME);
  const print = async (printed: ResumeDoc, kind: string): Promise<MailedFile> => {
    const { pdf } = await printResume(printed, { title: `${doc.identity.name}: ${kind}` }, context);
    // An empty name is left out along with its underscore, which gives "Cover_letter.pdf".
    const filename = `${[name, kind.replaceAll(" ", "_")].filter(Boolean).join("_")}.pdf`;
    return { filename, mime: "application/pdf", content: Buffer.from(pdf, "base64") };
  };
  const language = languageOfDoc(doc);
  // An empty letter leaves the résumé as the only file.
  return [
    await print(doc, RESUME_NAMES.recruiter_resume[language]),
    ...(letter ? [await print(letterAlone(doc, letter), LETTER_NAMES[language])] : []),
  ];
}
