/*
 * Turns a plain résumé text and a job into the material that a tailoring run takes, and carries it
 * on to a run or a plan. The text is read first, answers are merged for the job, and the facts are
 * then gathered from both. TODAY is used in place of the clock, so results do not shift with the
 * day.
 */
import type { ImprovementItem } from "../../contract/tailoring";
import { factsOfReading, languageOfReading } from "../../evidence/gather";
import type { ScoredJob } from "../../jobs/match/posting";
import { readResume } from "../../reading/read";
import { TODAY } from "../../writing/testing/people";
import { withAnswersForJob } from "../answers-everywhere";
import type { Material } from "../material";
import { planOf } from "../plan";
import { tailor } from "../tailor";
import { WORDS } from "../words/all";

/** Of somebody who has checked a résumé and answered what `more` says. */
export function materialFor(text: string, job: ScoredJob, more: Partial<Material> = {}): Material {
  const reading = readResume(text);
  // Has to come before the facts, which are gathered with the merged answers.
  const answers = withAnswersForJob(
    { answers: more.answers ?? [], topics: {} },
    { job, before: [], items: more.improvements ?? [], language: languageOfReading(reading), now: TODAY },
  );
  // Later spreads win: `more` may replace any default and even the facts, but `answers` stands
  // last so that the unmerged ones in `more` do not return.
  return { ...bare(text, job), facts: factsOfReading(reading, { answers }), ...more, answers };
}

const bare = (text: string, job: ScoredJob): Omit<Material, "facts"> => ({
  job,
  original: { text, profile: null },
  ownSkills: [],
  edited: undefined,
  look: {},
  improvements: [],
  answers: [],
  reader: "en",
  today: TODAY,
});

/**
 * Throws where no copy was made, so callers can read `doc` and `cv` without a null check. A test
 * of a refusal has to call `tailor` itself.
 */
export function tailored(material: Material, focus: string[] = []) {
  const run = tailor(material, focus);
  if (!run.copy) throw new Error("Nothing was tailored.");
  return { ...run, doc: run.copy.content.doc, cv: run.copy.content.cv };
}

export const answered = (question: string, answer: string): ImprovementItem => ({
  suggestion_text: question,
  category: "tailor_question",
  selected: true,
  answer,
  status: "answered",
  source: "tailor_plan",
});

/** Of a job: without what is asked of everybody, why they want it and what speaks for them. */
export const questionsOn = (material: Material) => {
  const { why, ownChoice, points } = WORDS[material.reader];
  return planOf(material).questions.filter((question) => ![why, ownChoice.behind, points].includes(question));
};
