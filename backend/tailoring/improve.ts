/*
 * Writes a tailored copy of the résumé in work for one job and files it as a new document with its
 * own run. All the writing, by rules and by a model, comes first and outside the owner's turn, as
 * it can take long. Inside the turn the state is read again and compared with the one the work
 * began from, so that edits made meanwhile are not passed over. The copy is then read back from
 * the store and returned with its figures.
 */
import type { ReadActionFields } from "../../core/contract/actions/all";
import type { NoSafeImprovement, TailoringRun } from "../../core/contract/tailoring";
import { summaryIn } from "../../core/tailoring/document";
import type { Material } from "../../core/tailoring/material";
import { isList } from "../../core/writing/listed-skills";
import { asParagraph } from "../../core/writing/sentences";
import { inOwnWords } from "../../core/writing/with-model/own-text";
import { withWordedSummary } from "../../core/writing/with-model/worded-summary";
import type { Wordings } from "../../core/writing/with-model/wording";
import type { Written } from "../../core/writing/written";
import { noteInRun } from "../actions/runs";
import { writtenWithModel } from "../documents/with-model";
import { Refusal } from "../http/refusal";
import { type Asker, hasModel } from "../model/ask";
import { composedByModel } from "../model/compose";
import { noteDocumentReady } from "../store/account-mails";
import { addDocument } from "../store/documents";
import { inOwnersTurn } from "../store/owner-keys";
import { findResume, markUsed } from "../store/resumes";
import { addRun, latestRuns } from "../store/tailoring";
import { refuseWithoutRoom } from "../workspace/room";
import { assigning, comparing, tailoring } from "./apart";
import { type Copy, copyOf, runOf, type Tailorer } from "./copies";
import { materialOf, noResume, resumeToTailor } from "./material";

/**
 * The report travels with the refusal, so the caller can still show what was found. `satisfies`
 * holds the extra fields to the contract's shape.
 */
function nothingToImprove(report: NoSafeImprovement["report"]): Refusal {
  const more = { code: "no_safe_improvement", issues: report.issues, report } satisfies NoSafeImprovement;
  return new Refusal(
    422,
    "Nothing more can be changed for this job without saying something your material does not.",
    more,
  );
}

/** The model sees the job and the lines of the copy. What it writes stays only where the match does not suffer. */
async function withSummaryForJob(
  context: Tailorer & Asker,
  copy: Written<"tailored_resume">,
  material: Material,
): Promise<Written<"tailored_resume">> {
  const { doc } = copy.content;
  const plain = summaryIn(doc);
  // The copy stays as the rules wrote it without a model, without a summary, where the summary is
  // a mere list, and where the material builds on an edited copy.
  if (!hasModel(context.services) || !plain || isList(plain) || material.edited) return copy;
  const { job, facts } = await assigning(context.sender, {
    doc: inOwnWords(doc, copy.change_log),
    job: material.job,
  });
  // The present summary goes first among the facts, without title or employer, so the model can
  // draw on what it says.
  const sentences = await composedByModel(
    context,
    "summary",
    { job, facts: [{ text: plain, title: "", employer: "" }, ...facts] },
    copy.language,
  );
  if (!sentences) return copy;
  // The sentences become one paragraph, and the facts behind them one list in the same order.
  const summary = {
    text: asParagraph(sentences.map(({ text }) => text)),
    facts: sentences.flatMap((sentence) => sentence.facts),
  };
  const revised = withWordedSummary(copy, summary, material.reader);
  // Measures a version against the same material, with only the document exchanged. A missing
  // chance counts as 0.
  const chanceOf = async (version: Written<"tailored_resume">) =>
    (await comparing(context.sender, { ...material, doc: version.content.doc })).figures.chanceAfter ?? 0;
  // A tie goes to the model's version: 62 against 62 takes the new summary, 61 against 62 keeps
  // the old one.
  return (await chanceOf(revised)) >= (await chanceOf(copy)) ? revised : copy;
}

/**
 * Two copies are in the same state if run and revision agree. No copy gives "undefined undefined",
 * which differs from the state of any copy that exists.
 */
const stateOf = (copy: Copy | undefined) => `${copy?.run.id} ${copy?.document.revision}`;

export async function improve(
  { jobId, mode, focus }: ReadActionFields<"improve">,
  context: Tailorer & Asker,
): Promise<TailoringRun> {
  const { services, ownerKey, sender } = context;
  const { database, now } = services;
  const resume = await resumeToTailor(context);
  if (!resume) throw noResume();
  // `latest` is the copy as it was when the work began. It is compared with the result, with the
  // state inside the turn, and with the source of the edits, so it must not be read anew in
  // between.
  const { material, job, latest, base, sourceId } = await materialOf(context, resume, jobId);
  // Material and focus stay fixed while the wordings vary, so the same copy can be written with
  // the model's words or, with an empty map, without them.
  const write = (wordings: Wordings) => tailoring(sender, { material, focus, wordings });
  const { written } = await writtenWithModel(
    context,
    { language: material.facts.language, task: "rewrite", leavesSummary: true },
    write,
  );
  // A wording may have lost the posting's own word.
  const tailored = written.copy ? written : (await write(new Map())).written;
  // Neither attempt gave a copy, so the report of the one without wordings explains why.
  if (!tailored.copy) throw nothingToImprove(tailored.report);
  const { report, validation } = tailored;
  const copy = await withSummaryForJob(context, tailored.copy, material);
  // What the person has answered since then may still wait for its words, and is read beside the copy.
  const waitsFor = (content?: Written<"tailored_resume">["content"]) =>
    JSON.stringify(content?.waiting?.map(({ key, answer }) => [key, answer]));
  const saidIn = (content?: Written<"tailored_resume">["content"]) => JSON.stringify(content?.saidInLetter ?? []);
  // Equal HTML is not enough, because waiting answers and what is said for the letter do not show
  // in it. With no earlier copy this is false, so a first one is not refused here.
  const saysTheSame =
    latest !== undefined &&
    copy.html === latest.document.html &&
    waitsFor(copy.content) === waitsFor(latest.document.content) &&
    // A letter that the person has worked on takes no answers any more.
    (latest.run.has_own_letter || saidIn(copy.content) === saidIn(latest.document.content));
  // Only this mode refuses an unchanged result; in others it is filed as a new copy.
  if (mode === "stronger" && saysTheSame)
    throw nothingToImprove({ suggestions: report.suggestions, settled: report.settled, issues: [] });

  const kept = await inOwnersTurn(database, ownerKey, async () => {
    // The résumé may have been deleted while the copy was being written.
    if (!(await findResume(database, ownerKey, resume.id))) throw noResume();
    await refuseWithoutRoom(database, resume.id);
    const [run] = await latestRuns(database, ownerKey, resume.id, jobId);
    const former = run && (await copyOf(context, run.id));
    // Work that began from revision 2 is refused if the copy is at 3 by now, and goes on if it is
    // still at 2. A copy at revision 1 has no later edits to lose, so even one that appeared
    // meanwhile does not stop this.
    if (former && former.document.revision > 1 && stateOf(former) !== stateOf(latest))
      throw new Refusal(409, "The tailored resume was edited meanwhile. Tailor it again to keep those edits.");

    // A letter of ours would speak of the former copy; one that the person has worked on stays theirs.
    const coverLetter = run?.has_own_letter ? former?.document.coverLetter : undefined;
    // `resumeUid` is what later leads from the copy to the answers and improvements of its résumé.
    const content = { ...copy.content, resumeUid: resume.id, ...(sourceId && { sourceId }) };
    const { title: jobTitle, company: jobCompany, jobIntel, logoUrl } = job;
    const about = { jobId, jobTitle, jobCompany, jobIntel, logoUrl, ...(base && { basedOn: { id: base.id } }) };
    const filing = { resumeId: resume.id, subject: jobId, job: about };
    // `coverLetter` is set after the spread, so that undefined also takes the place of a letter in
    // `copy`.
    const document = await addDocument(database, ownerKey, { ...copy, content, coverLetter }, filing, now());
    await markUsed(database, ownerKey);
    await noteDocumentReady(database, ownerKey, now());
    // The portrait is carried over from the run before. `has_own_edits` compares objects, not
    // contents: it is true only if the material was built on the very document in `latest`.
    return addRun(database, ownerKey, {
      document_id: document.id,
      job,
      original: material.original,
      report,
      validation,
      portrait: run?.portrait ?? null,
      has_own_letter: Boolean(coverLetter),
      has_own_edits: latest !== undefined && material.edited === latest.document,
    });
  });
  // Noted after the turn, once the document it points to has been stored.
  await noteInRun(context, { stage: "tailoring", artifact: { kind: "tailored_resume", id: kept.document_id } });
  return runOf(context, await copyOf(context, kept.id));
}
