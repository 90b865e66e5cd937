// What is answered for a job holds for the whole résumé, so the guided steps need not ask it again.

import type { ImprovementItem } from "../contract/tailoring";
import { asTyped } from "../evidence/proof";
import type { KeptAnswer, Topics } from "../evidence/topics";
import type { ScoredJob } from "../jobs/match/posting";
import { readPosting } from "../jobs/match/posting";
import type { LanguageCode } from "../text/language";
import { tasksAsked, termsAsked } from "./demands";
import { isAbout, isQuestionFor, topicOf } from "./skills";

interface Answered {
  job: ScoredJob;
  /** The answers for this job until now, and those that take their place. */
  before: readonly ImprovementItem[];
  items: readonly ImprovementItem[];
  /** Of the résumé, by which the diagnosis names a skill. */
  language: LanguageCode;
  now: Date;
}

const answerIn = (items: readonly ImprovementItem[], term: string) => {
  const item = items.find(
    ({ category, suggestion_text, selected }) =>
      category === "tailor_question" && selected && isQuestionFor(suggestion_text, term),
  );
  return { question: item?.suggestion_text ?? "", answer: item?.answer.trim() ?? "" };
};

/** The answers of the whole résumé, once those for a job are among them. One that is taken back there goes here too. */
export function withAnswersForJob(
  { answers, topics }: { answers: readonly KeptAnswer[]; topics: Topics },
  { job, before, items, language, now }: Answered,
): KeptAnswer[] {
  return [...termsAsked(readPosting(job)), ...tasksAsked(job)].reduce<KeptAnswer[]>(
    (kept, term) => {
      const [former, { question, answer }] = [answerIn(before, term), answerIn(items, term)];
      const others = kept.filter(({ topic }) => !isAbout(topic, term));
      // What was said elsewhere since then holds.
      if (answer === former.answer && (!answer || others.length < kept.length)) return kept;
      if (!answer) return others;
      const [key, topic] = Object.entries(topics).find((asked) => isAbout(asked[1], term)) ?? [
        question,
        topicOf(term, language),
      ];
      const line = asTyped(answer, topic);
      return [...others, { key, question: key, answer: line, source: "guided", updated_at: now.toISOString(), topic }];
    },
    [...answers],
  );
}
