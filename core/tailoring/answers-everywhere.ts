// What is answered for a job holds for the whole résumé, so the guided steps need not ask it again.

import type { ImprovementItem } from "../contract/tailoring";
import { isFindingKey } from "../evidence/clarifications";
import { tellsOnlyOfLack } from "../evidence/denial";
import { saysOnlyYes } from "../evidence/held";
import { asOwnLine, ownLineIn } from "../evidence/own-line";
import { asTyped } from "../evidence/proof";
import { idOf, type KeptAnswer, type Topics } from "../evidence/topics";
import type { ScoredJob } from "../jobs/match/posting";
import { readPosting } from "../jobs/match/posting";
import type { LanguageCode } from "../text/language";
import { tasksAsked, termsAsked } from "./demands";
import { chosenIn } from "./own-choice";
import { NAME_TOPIC, nameToldIn } from "./own-name";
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

/** What somebody chose to tell is a note of its own. Of a "no" there is nothing to keep. */
function withChosen(kept: readonly KeptAnswer[], { before, items, now }: Answered): KeptAnswer[] {
  const [former, given] = [before, items].map(chosenIn);
  const [question, answer] = [given?.suggestion_text ?? "", given?.answer.trim() ?? ""];
  if (former?.suggestion_text === given?.suggestion_text && former?.answer.trim() === given?.answer.trim())
    return [...kept];
  const others = kept.filter(({ key }) => key !== former?.suggestion_text && key !== question);
  const topic = { kind: "told", about: question } as const;
  const typed = asTyped(answer, topic);
  const isLine = ownLineIn(typed) !== undefined;
  if (!isLine && (saysOnlyYes(answer) || tellsOnlyOfLack(answer))) return others;
  // What they would do is for the letter alone.
  const line = isLine ? typed : asOwnLine(answer);
  return [...others, { key: question, question, answer: line, source: "guided", updated_at: now.toISOString(), topic }];
}

/** Every other document has it from here, as if it had been asked for in the guided steps. */
function withName(kept: readonly KeptAnswer[], topics: Topics, { before, items, now }: Answered): KeptAnswer[] {
  const [former = "", answer = ""] = [before, items].map((all) => nameToldIn(all)?.answer.trim());
  if (answer === former) return [...kept];
  const isOnName = (topic: KeptAnswer["topic"]) => topic !== undefined && idOf(topic) === idOf(NAME_TOPIC);
  const others = kept.filter(({ topic }) => !isOnName(topic));
  if (!answer) return others;
  const asked = Object.keys(topics).find((key) => !isFindingKey(key) && isOnName(topics[key]));
  const key = asked ?? nameToldIn(items)?.suggestion_text ?? "";
  return [
    ...others,
    { key, question: key, answer, source: "guided", updated_at: now.toISOString(), topic: NAME_TOPIC },
  ];
}

/** The answers of the whole résumé, once those for a job are among them. One that is taken back there goes here too. */
export function withAnswersForJob(
  { answers, topics }: { answers: readonly KeptAnswer[]; topics: Topics },
  answered: Answered,
): KeptAnswer[] {
  const { job, before, items, language, now } = answered;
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
    withName(withChosen(answers, answered), topics, answered),
  );
}
