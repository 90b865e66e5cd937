import type { AnswerSource, ClarificationAnswer } from "../contract/workspace";
import type { KeptAnswer, Topics } from "./topics";

type Given = Pick<ClarificationAnswer, "key" | "question" | "answer" | "decision">;

/** The answers after a save: merged by key, and without those that were emptied and carry no decision. */
export function withAnswers(
  { answers, topics }: { answers: readonly KeptAnswer[]; topics: Topics },
  given: readonly Given[],
  source: AnswerSource,
  now: Date,
): KeptAnswer[] {
  const kept = new Map(answers.map((answer) => [answer.key, answer]));
  const topicOf = new Map(Object.entries(topics));
  for (const { key, question, decision, answer: typed } of given) {
    const [before, answer] = [kept.get(key), typed.trim()];
    if (!answer && !decision) kept.delete(key);
    else if (before?.answer !== answer || before.decision !== decision) {
      const topic = topicOf.get(key) ?? before?.topic;
      kept.set(key, {
        key,
        question,
        answer,
        ...(decision && { decision }),
        source,
        updated_at: now.toISOString(),
        topic,
      });
    }
  }
  return [...kept.values()];
}

export const shownAnswer = ({ topic, ...answer }: KeptAnswer): ClarificationAnswer => answer;
