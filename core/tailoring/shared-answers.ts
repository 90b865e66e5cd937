// What is answered for a job holds for the whole résumé, so the guided steps need not ask it again.

import type { ImprovementItem } from "../contract/tailoring";
import type { KeptAnswer, Topics } from "../evidence/topics";
import type { ScoredJob } from "../jobs/match/posting";
import { readPosting } from "../jobs/match/posting";
import type { LanguageCode } from "../text/language";
import { skillName, skillOf } from "../trades/skills/vocabulary";
import { termsAsked } from "./demands";
import { isSameSkill, questionsFor, skillsConfirmedBy } from "./skills";

interface Answered {
  job: ScoredJob;
  /** The answers for this job until now, and those that take their place. */
  before: readonly ImprovementItem[];
  items: readonly ImprovementItem[];
  /** Of the résumé, by which the diagnosis names a skill. */
  language: LanguageCode;
  now: Date;
}

const answerIn = (items: readonly ImprovementItem[], questions: readonly string[]) => {
  const item = items.find(({ suggestion_text, selected }) => selected && questions.includes(suggestion_text));
  return { question: item?.suggestion_text ?? "", answer: item?.answer.trim() ?? "" };
};

/** The answers of the whole résumé, once those for a job are among them. One that is taken back there goes here too. */
export function withAnswersForJob(
  { answers, topics }: { answers: readonly KeptAnswer[]; topics: Topics },
  { job, before, items, language, now }: Answered,
): KeptAnswer[] {
  return termsAsked(readPosting(job))
    .filter((term) => skillsConfirmedBy({ term, answer: "" }).includes(term))
    .reduce<KeptAnswer[]>(
      (kept, term) => {
        const questions = questionsFor(term);
        const [former, { question, answer }] = [answerIn(before, questions), answerIn(items, questions)];
        if (answer === former.answer) return kept;
        const others = kept.filter(({ topic }) => topic?.kind !== "skill" || !isSameSkill(topic.name, term));
        if (!answer) return others;
        const skill = skillOf(term);
        const asked = Object.entries(topics).find(
          ([, topic]) => topic.kind === "skill" && isSameSkill(topic.name, term),
        );
        const topic = asked?.[1] ?? { kind: "skill", name: skill ? skillName(skill, language) : term };
        const key = asked?.[0] ?? question;
        return [...others, { key, question: key, answer, source: "guided", updated_at: now.toISOString(), topic }];
      },
      [...answers],
    );
}
