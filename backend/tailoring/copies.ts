// A tailored copy is its document and the run that made it.
import type { WaitingAnswer } from "../../core/contract/answer-line";
import type { Deliverable } from "../../core/contract/deliverable";
import type { TailoringRun } from "../../core/contract/tailoring";
import { NOTHING_SAID } from "../../core/evidence/corrections";
import { asksForPhoto } from "../../core/jobs/advert/photo";
import { doubtfulIn, isCareerConfirmed } from "../../core/tailoring/doubtful";
import { wordedIn } from "../../core/writing/with-model/own-text";
import type { Circumstances } from "../actions/action";
import { digestOf } from "../ats/readings";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { hasModel } from "../model/ask";
import { findDocument } from "../store/documents";
import { evidenceOf, ownersWordOf } from "../store/evidences";
import { ownSkills } from "../store/own-skills";
import { findReading } from "../store/readings";
import { findRun, type RunRow, saveMeasures } from "../store/tailoring";
import { comparing } from "./apart";

/** A handler's context. */
export type Tailorer = Owner & Pick<Circumstances, "sender" | "language">;

export interface Copy {
  run: RunRow;
  /**
   * `copyOf` refuses documents of another kind, so readers of a copy need not check.
   */
  document: Deliverable<"tailored_resume">;
}

/**
 * Looks up the run first, since it names the document. A missing run, a missing document and one
 * of another kind all give the same 404.
 */
export async function copyOf({ services: { database }, ownerKey }: Owner, id: string): Promise<Copy> {
  const run = await findRun(database, ownerKey, id);
  const document = run && (await findDocument(database, ownerKey, run.document_id));
  if (!run || document?.kind !== "tailored_resume")
    throw new Refusal(404, "This tailored resume is not there any more. Reload the page.");
  return { run, document };
}

/** The figures follow every edit, wherever it was made. */
async function measured({ services, ownerKey, sender, language }: Tailorer, { run, document }: Copy): Promise<RunRow> {
  // Figures hold for one revision. If they were taken at revision 2 and an edit made it 3, the
  // copy is compared again and the result saved with 3; while both numbers agree, nothing is
  // computed.
  if (run.measured_revision === document.revision) return run;
  const { database, now } = services;
  // The comparison is with the original kept in the run, not with the résumé as it stands today.
  const { figures, validation } = await comparing(sender, {
    job: run.job,
    original: run.original,
    ownSkills: (await ownSkills(database, ownerKey)).map(({ skill_label }) => skill_label),
    reader: language,
    today: now(),
    doc: document.content.doc,
    settled: run.report.settled,
  });
  // The new figures are laid over the old report, so entries that the comparison does not return
  // stay.
  const measures = { report: { ...run.report, ...figures }, validation };
  await saveMeasures(database, run.id, document.revision, measures);
  // The returned row still has the former `measured_revision`; `runOf` does not read it.
  return { ...run, ...measures };
}

/**
 * Joins what is stored with what can only be told now, such as answers still waiting and doubtful
 * lines. Whoever has just saved must pass a copy read again with `copyOf`: text, revision and
 * figures all come from the one given here. It may write, as outdated figures are saved on the
 * way.
 */
export async function runOf(context: Tailorer, copy: Copy): Promise<TailoringRun> {
  const { id, job, report, validation, original, portrait, has_own_letter } = await measured(context, copy);
  const { content, html = "", revision, coverLetter, change_log } = copy.document;
  const worded = wordedIn(change_log);
  const { database } = context.services;
  const { answers } = await evidenceOf(database, content.resumeUid ?? null);
  const word = content.resumeUid ? await ownersWordOf(database, content.resumeUid) : NOTHING_SAID;
  const today = context.services.now();
  // The text that was checked has a page's columns mixed.
  const read = await findReading(database, context.ownerKey, digestOf(original.text));
  // Without a reading of the original text nothing can be judged: `doubtful` is then empty and the
  // career counts as unconfirmed.
  const known = read && { reading: read.reading, word, today };
  // An answer waits only while the evidence has it under the same key in the same words and it is
  // not ignored. One that was changed from "five years" to "six years" drops out.
  const stillWaits = ({ key, answer }: WaitingAnswer) =>
    answers.some((given) => given.key === key && given.answer === answer && given.decision !== "ignored");
  // Fields added by a condition are absent, not false, where they do not apply.
  return {
    job: { title: job.title, company: job.company },
    generatedCvId: id,
    html,
    cv: content.cv,
    doc: content.doc,
    tailoredDeliverableId: copy.document.id,
    revision,
    report,
    validation,
    waiting: (content.waiting ?? []).filter(stillWaits),
    doubtful: known ? doubtfulIn(content.doc, known) : [],
    isCareerConfirmed: known ? isCareerConfirmed(known) : false,
    originalText: read?.tidyText ?? original.text,
    canBeGerman: copy.document.language !== "de" && hasModel(context.services),
    ...(asksForPhoto(job.desc) && { wantsPhoto: true }),
    ...(worded.length && { worded }),
    ...(coverLetter && { coverLetter: coverLetter.text }),
    ...(has_own_letter && { hasOwnLetter: true }),
    ...(coverLetter?.worded && { letterWorded: coverLetter.worded }),
    ...(portrait && { portrait }),
  };
}
