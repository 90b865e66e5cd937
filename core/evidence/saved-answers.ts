import type { AnswerSource, ClarificationAnswer } from "../contract/workspace";
import { isFindingKey, wzFindingKey } from "./clarifications";
import { isBareFrame } from "./help/frames";
import { asTyped } from "./proof";
import { idOf, type KeptAnswer, type Topic, type Topics } from "./topics";

type Given = Pick<ClarificationAnswer, "key" | "question" | "answer" | "decision"> & {
  /** Of what no question of the diagnosis has asked for. */
  topic?: Topic;
  /** Said in a call, and so no line yet. */
  isSpoken?: true;
};

/** The answers after a save: merged by key, and without those that were emptied and carry no decision. */
export function withAnswers(
  { answers, topics }: { answers: readonly KeptAnswer[]; topics: Topics },
  given: readonly Given[],
  source: AnswerSource,
  now: Date,
): KeptAnswer[] {
  const kept = new Map(answers.map((answer) => [answer.key, answer]));
  const topicOf = new Map(Object.entries(topics));
  for (const { key, question, decision, answer: told, topic: named, isSpoken } of given) {
    const [before, answer] = [kept.get(key), told.trim()];
    // Half-filled it is kept for its owner to finish; untouched it answers nothing.
    if (isBareFrame(answer)) continue;
    if (!answer && !decision) kept.delete(key);
    else if (before?.answer !== answer || before.decision !== decision) {
      const topic = named ?? topicOf.get(key) ?? before?.topic;
      kept.set(key, {
        key,
        question,
        answer: isSpoken ? answer : asTyped(answer, topic),
        ...(decision && { decision }),
        source,
        updated_at: now.toISOString(),
        topic,
      });
    }
  }
  return [...kept.values()];
}

/**
 * The answers under the keys of a later diagnosis, which may ask and name the same things in another language or in
 * better words. `titles` are those of its findings.
 */
export function underKeysOf(
  { topics, titles }: { topics: Topics; titles: readonly string[] },
  answers: readonly KeptAnswer[],
): KeptAnswer[] {
  // A finding and the question that it leads to have one topic.
  const idUnder = (key: string, topic: Topic) => `${isFindingKey(key) ? "finding" : "question"} ${idOf(topic)}`;
  const keys = new Map(Object.entries(topics).map(([key, topic]) => [idUnder(key, topic), key]));
  const titleOf = new Map(titles.map((title) => [wzFindingKey(title), title]));
  const moved = answers.map((answer) => {
    const key = answer.topic && keys.get(idUnder(answer.key, answer.topic));
    if (!key || key === answer.key) return answer;
    return { ...answer, key, question: titleOf.get(key) ?? key };
  });
  return [...new Map(moved.map((answer) => [answer.key, answer])).values()];
}

export const shownAnswer = ({ topic, ...answer }: KeptAnswer): ClarificationAnswer => answer;
