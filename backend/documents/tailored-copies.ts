/*
 * Turns a stored tailored résumé into the package's account of it: for which job it was made, its
 * text, and what tailoring changed. The figures come from the report of the run that made the
 * document, while the added and missing skills are also held against the text as it stands now.
 * The list of missing skills is cut down by four tests, so that it names only what is fairly
 * certain to be lacking.
 */
import type { Deliverable } from "../../core/contract/deliverable";
import type { TailoredCopy } from "../../core/contract/package";
import { showsGuiding } from "../../core/jobs/match/guiding";
import { yearsAsked } from "../../core/jobs/match/posting-conditions";
import { sharedWords, tellingWordsOf } from "../../core/jobs/match/tellers";
import { addedSkills } from "../../core/tailoring/added-skills";
import { plainTextOf } from "../../core/tailoring/document";
import { isEditedCopy } from "../../core/tailoring/edited-copy";
import { isQuestionFor } from "../../core/tailoring/skills";
import { isQuality } from "../../core/tailoring/worth-asking";
import { guidesOthers } from "../../core/text/guides-others";
import { wordedIn } from "../../core/writing/with-model/own-text";
import type { Database } from "../store/engine/database";
import type { ResumeRow } from "../store/resumes";
import { findRun, improvementsOf, runOfDocument } from "../store/tailoring";

/**
 * An empty file name counts as none, hence `||`.
 */
export const sourceName = ({ file_name }: ResumeRow) => file_name || "Resume";

/** What the package says of a tailored copy; nothing when its run is gone. */
export async function tailoredCopy(
  database: Database,
  ownerKey: string,
  resume: ResumeRow,
  { id: documentId, revision, content, change_log, coverLetter, created_at }: Deliverable<"tailored_resume">,
): Promise<Omit<TailoredCopy, "designed"> | undefined> {
  // Two lookups, from the document to its run's id and from there to the run. If either finds
  // nothing, the caller leaves the copy out.
  const runId = await runOfDocument(database, ownerKey, documentId);
  const run = runId && (await findRun(database, ownerKey, runId));
  if (!run) return undefined;
  const { id, job, report } = run;
  // With 4 skills matched before and 7 after, out of 10, the package says 4, 7 and 10. The total
  // is taken from the coverage afterwards.
  const { coverageBefore: before, coverageAfter: after, chanceBefore, chanceAfter } = report;
  // Whoever was asked for it has said how it is with them.
  const answered = (await improvementsOf(database, resume.id, job.id)).filter(({ answer }) => answer.trim());
  // A blank answer was filtered out above, so a question that was merely shown does not take its
  // term off the missing list.
  const isAnswered = (term: string) => answered.some(({ suggestion_text }) => isQuestionFor(suggestion_text, term));
  const { experience = [] } = content.cv;
  const work = { titles: experience.map(({ title }) => title), lines: experience.flatMap(({ bullets }) => bullets) };
  // How long somebody has done what, and what those do whom they lead, a résumé seldom says for certain.
  const isSure = (term: string) =>
    yearsAsked([term]) === undefined && !(guidesOthers(term) && showsGuiding(term, work));
  // The letter is read together with the résumé: a skill named in either is not reported as
  // missing.
  const said = tellingWordsOf([plainTextOf(content.doc), coverLetter?.text ?? ""].join("\n"));
  // One shared word is enough, so a term of three telling words counts as named when the text has
  // just one of them.
  const isNamed = (term: string) => sharedWords(tellingWordsOf(term), said).length > 0;
  const worded = [...wordedIn(change_log), ...(coverLetter?.worded ?? [])];
  return {
    id,
    jobId: job.id,
    company: job.company,
    jobTitle: job.title,
    createdAt: created_at,
    isEdited: isEditedCopy({ revision, report }),
    cv: content.cv,
    ...(coverLetter && { coverLetter: coverLetter.text }),
    ...(worded.length && { worded }),
    changes: {
      from: sourceName(resume),
      skillsBefore: before.matched.length,
      skillsAfter: after.matched.length,
      skillsTotal: after.total,
      chanceBefore,
      chanceAfter,
      added: addedSkills({ report, resume: plainTextOf(content.doc), letter: coverLetter?.text ?? "" }).inResume,
      madeChanges: report.improvementsMade,
      // What stands there by one of its words may be there under another name.
      missing: after.missing.filter((term) => !isAnswered(term) && isSure(term) && !isNamed(term) && !isQuality(term)),
    },
  };
}
