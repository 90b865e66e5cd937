/*
 * Puts the parts of an application package into one Archive, printing PDFs here or on the backend
 * and adding Markdown texts beside them. The original goes first, because its bytes are needed for
 * the tailored folders, and the contents go last, because they list what the steps before have
 * noted in the archive. The parts are awaited one after another, so entries and numbered names
 * keep the order of the input. Failed printing of a résumé is noted as skipped; an error from
 * another part rejects the whole build.
 */
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ApplicationPackage, PackageAnalysis, TailoredCopy } from "../../../core/contract/package";
import { calendarLike } from "../../../core/text/calendar";
import { ceApi } from "../../access/ce-api";
import { zmLib } from "../../common/libraries";
import { messageOf, s } from "../../common/texts";
import { ceB64Bytes } from "../../kit/career/bytes";
import { ceSlug } from "../../kit/career/texts";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";
import { docPdfBytes } from "../../templates/pdf/doc-bytes";
import { ceTemplatePdf } from "../../templates/server-pdf";
import { isReport, isResume, type ReportDeliverable } from "../kinds";
import { type CheckedResume, ceAnalysisPdf } from "../pdf/analysis";
import { buildCvPdfDoc } from "../pdf/cv";
import { ceDeliverablePdf } from "../pdf/deliverable";
import { jobMatchesReport } from "../pdf/job-matches";
import { letterPages } from "../pdf/letter";
import { ceLinkedinPdf } from "../pdf/linkedin";
import { ceReportPdf, type ReportPair } from "../pdf/report";
import { pdfBytes } from "../pdf/write";
import { say } from "../say";
import { sentResume } from "../sent-resume";
import { ceMarkdown } from "../text/markdown";
import { Archive } from "./archive";
import { addOriginal, UNCHANGED } from "./original";
import { ceTailoredNote, contentsText, letterOf, tailoredOverview, wordedTexts } from "./texts";

/** A text with its years in the person's own calendar. */
type Dated = (text: string) => string;

const asJson = (record: object) => JSON.stringify(record, null, 2);

/**
 * A recruiter résumé is printed by the backend from its id; the other kind is drawn here from the
 * document it carries.
 */
async function resumePdf({
  id,
  kind,
  content: { doc, resumeUid },
}: ResumeDeliverable): Promise<Uint8Array<ArrayBuffer>> {
  if (kind === "recruiter_resume") return (await ceTemplatePdf({ id, bytesOnly: true })).bytes;
  return docPdfBytes(await zmLib.pdfWriter(), doc, resumeUid);
}

async function addResume(archive: Archive, deliverable: ResumeDeliverable): Promise<void> {
  const isEnglish = deliverable.language === "en";
  // The name is claimed once, before printing, so that the PDF and the text share it even when it
  // is numbered. A Thai "ats_resume" becomes "ats-resume-th", and a second one "ats-resume-th-2".
  const name = archive.claim(deliverable.kind.replace("_", "-") + (isEnglish ? "" : `-${deliverable.language}`));
  const label = say(CE_KIND_LABEL[deliverable.kind]) + (isEnglish ? "" : ` (${deliverable.language.toUpperCase()})`);
  try {
    archive.add(`resume/${name}.pdf`, await resumePdf(deliverable), label);
  } catch (failure) {
    const why = say(messageOf(failure, "render service unavailable"));
    archive.skipped.push(say("{label}: the PDF could not be made ({why}). Download it from the app.", { label, why }));
  }
  // This stands after the try, so the text is there even when printing failed. It has no label and
  // is therefore not listed in the contents.
  archive.add(`text/${name}.md`, ceMarkdown(deliverable));
}

/**
 * A designed copy comes from the backend as base64; a plain one is laid out here from its cv.
 */
async function tailoredPdf({ id, designed, cv }: TailoredCopy): Promise<Uint8Array<ArrayBuffer>> {
  if (designed) return ceB64Bytes((await ceApi("ce_tailored_pdf", { generatedCvId: id })).pdf);
  return pdfBytes(buildCvPdfDoc(cv));
}

/** With the letter lies the résumé that goes out with it. */
async function addTailored(
  archive: Archive,
  copy: TailoredCopy,
  dated: Dated,
  own: Uint8Array<ArrayBuffer> | undefined,
): Promise<void> {
  const { company } = copy;
  const role = copy.jobTitle || "role";
  // The whole path is claimed, not the single files: a second copy for the same job gets a folder
  // of its own, such as "tailored/Nordlicht_Planner-2", and the names inside can stay fixed.
  const folder = archive.claim(`tailored/${ceSlug(`${company || "company"}-${role}`)}`);
  // Nobody is told of an employer that is not known.
  const label = company
    ? say("Tailored resume: {role} at {company}", { role, company })
    : say("Tailored resume: {role}", { role });
  // What isOwn answers for the job comes first; if it gives null or undefined, an unedited copy
  // means that the person's own résumé goes out. Without the original as a PDF, own is undefined
  // and the tailored copy keeps the name resume.pdf.
  const sendsOwn = (sentResume.isOwn(copy.jobId) ?? !copy.isEdited) && own;
  if (sendsOwn) archive.add(`${folder}/resume.pdf`, own, say(UNCHANGED));
  try {
    archive.add(`${folder}/${sendsOwn ? "new-resume" : "resume"}.pdf`, await tailoredPdf(copy), label);
  } catch (failure) {
    const why = say(messageOf(failure, "PDF service unavailable"));
    archive.skipped.push(say("{label}: could not be written out ({why}).", { label, why }));
  }
  archive.add(`${folder}/what-changed.md`, dated(ceTailoredNote(copy)));

  const letter = letterOf(copy);
  if (letter) {
    // An empty company drops out of the heading together with its separator: "Planner ·
    // Nordlicht", or "Planner" alone.
    const pdf = await pdfBytes(letterPages(letter, [role, company].filter(Boolean).join(" · "), copy.cv));
    archive.add(`${folder}/cover-letter.pdf`, pdf, say("Cover letter: {company}", { company: company || role }));
  }
}

async function addReport(archive: Archive, deliverable: ReportDeliverable): Promise<void> {
  // The id tells reports with the same title apart; these names do not go through claim.
  const name = `${ceSlug(deliverable.title)}-${deliverable.id}`;
  archive.add(`documents/${name}.pdf`, await pdfBytes(ceDeliverablePdf(deliverable)), deliverable.title);
  archive.add(`text/${name}.md`, ceMarkdown(deliverable));
}

async function addAnalysis(
  archive: Archive,
  analysis: PackageAnalysis,
  state: CheckedResume | null,
  dated: Dated,
): Promise<void> {
  const report = ceAnalysisPdf(analysis, state);
  // Without blocks there is neither a file nor a line in the contents.
  if (!report.blocks.length) return;
  // Only the string values of label and value pairs get the person's calendar; labels, other
  // values and other blocks pass through unchanged.
  const blocks = report.blocks.map((block) =>
    "kv" in block
      ? { kv: block.kv.map(([label, value]): ReportPair => [label, typeof value === "string" ? dated(value) : value]) }
      : block,
  );
  const label = say("Analysis report: ATS check, diagnosis, positioning and document checks");
  archive.add(
    "analysis-report.pdf",
    await pdfBytes(ceReportPdf({ ...report, subtitle: dated(report.subtitle ?? ""), blocks })),
    label,
  );
}

/** Turns what the backend holds into files. A résumé that cannot be made is named in the contents, and the rest goes on. */
export async function buildPackage(described: ApplicationPackage, state: CheckedResume | null): Promise<Archive> {
  const { documents, tailored, matchRounds, linkedin } = described;
  const archive = new Archive();
  // The letter keeps to the calendar of the person's resume, and what lies beside it too.
  const dated = calendarLike(described.original.text ?? "");
  // Bytes come back only when the original was found and is a PDF; otherwise own is undefined.
  const own = await addOriginal(archive, described.original);
  for (const deliverable of documents.filter(isResume)) await addResume(archive, deliverable);
  for (const copy of tailored) await addTailored(archive, copy, dated, own);
  for (const deliverable of documents.filter(isReport)) await addReport(archive, deliverable);
  // Sample jobs are no real matches. A round that held nothing else is dropped, and when no round
  // is left the report is not made.
  const rounds = matchRounds
    .map((round) => ({ ...round, picks: round.picks.filter(({ job }) => !job.sample) }))
    .filter(({ picks }) => picks.length);
  if (rounds.length) {
    const pdf = await pdfBytes(ceDeliverablePdf(jobMatchesReport(rounds)));
    archive.add("documents/job-matches-all-rounds.pdf", pdf, say("Job matches, every saved round for this resume"));
  }
  const worded = wordedTexts(described);
  if (worded)
    archive.add("text/worded-by-a-language-model.md", worded, say("What a language model worded: read this first"));
  archive.add("manifest.json", asJson(described.manifest));
  if (tailored.length) {
    const label = say(`Overview of ${tailored.length} tailored resume${s(tailored.length)}`);
    archive.add("tailored/overview.md", dated(tailoredOverview(tailored)), label);
  }
  // The analysis stands in for a LinkedIn document, so it is left out as soon as the package has
  // one.
  if (linkedin.pack && !documents.some(({ kind }) => kind === "linkedin_pack")) {
    archive.add("linkedin-analysis.pdf", await pdfBytes(ceLinkedinPdf(linkedin)), say("LinkedIn analysis and update"));
  }
  await addAnalysis(archive, described.analysis, state, dated);
  // Anything added or skipped after this line would not appear in the contents. The file itself
  // has no label, so it does not list itself.
  archive.add("contents.md", dated(contentsText(archive.inside, archive.skipped)));
  return archive;
}
