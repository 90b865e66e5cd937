import type { Evidence } from "./gather";
import { asTyped } from "./proof";
import { isNo } from "./topics";

/**
 * The answers as if their owner had typed them as lines, and with them the lines of the résumé that they add to: whoever says
 * how many has said that it is so. For a draft alone; other documents wait until an answer is written as a line.
 */
export function takenAsTold({
  cards,
  answers = [],
}: Pick<Evidence, "cards" | "answers">): Pick<Evidence, "cards" | "answers"> {
  const added = new Set(
    answers.flatMap(({ topic, answer, decision }) =>
      topic?.kind === "line" && answer && decision !== "ignored" && !isNo(answer) ? topic.cardId : [],
    ),
  );
  return {
    cards: cards.map((card) => (added.has(card.id) ? { ...card, confidence: "confirmed" } : card)),
    answers: answers.map((given) => ({ ...given, answer: asTyped(given.answer, given.topic) })),
  };
}
