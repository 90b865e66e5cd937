import type { Content, TDocumentDefinitions } from "pdfmake/interfaces";
import type { JobRecord } from "../../core/contract/jobs";
import type { CvRecord } from "../../core/contract/resume";
import { publish, whenPublished } from "../common/surface";

/** Colours of a tailored résumé's PDF, and the width of its content in points. */
export const CV_PDF = {
  P: "#111827",
  S: "#374151",
  MUT: "#6B7280",
  ACC: "#B45309",
  RULE: "#E5E7EB",
  CW: 493.24,
} as const;

export type LetterJob = Pick<JobRecord, "title" | "company">;

declare module "../common/surface" {
  interface Surface {
    /** The two writers are published by the documents area. */
    buildCvPdfDoc: (cv: CvRecord) => TDocumentDefinitions;
    buildCoverPage: (coverLetter: string, portrait: string | null, cv: CvRecord, job: LetterJob) => Content[];
    buildCombinedPdfDoc: typeof buildCombinedPdfDoc;
  }
}

/** The cover letter on its page, and the résumé from the next one on. */
export async function buildCombinedPdfDoc(
  cv: CvRecord,
  coverLetter: string,
  portrait: string | null,
  job: LetterJob,
): Promise<TDocumentDefinitions> {
  const writeCv = await whenPublished("buildCvPdfDoc");
  const writeCover = await whenPublished("buildCoverPage");
  const document = writeCv(cv);
  const [first = "", ...rest] = [document.content].flat();
  return {
    ...document,
    content: [...writeCover(coverLetter, portrait, cv, job), { stack: [first], pageBreak: "before" }, ...rest],
  };
}
publish({ buildCombinedPdfDoc });
