import { type MarkedEntry, nameOf, outlineOf } from "./entries";
import type { Evidence } from "./gather";
import { jobNoted } from "./note-place";
import { asOwnLine, rowsIn } from "./own-line";
import { asTyped } from "./proof";
import { isNo, type KeptAnswer } from "./topics";

/**
 * The answers as if their owner had typed them as lines, and with them the lines of the résumé that they add to: whoever says
 * how many has said that it is so. For a draft alone; other documents wait until an answer is written as a line.
 */
export function takenAsTold({
  reading,
  cards,
  answers = [],
}: Pick<Evidence, "reading" | "cards" | "answers">): Pick<Evidence, "reading" | "cards" | "answers"> {
  const added = new Set(
    answers.flatMap(({ topic, answer, decision }) =>
      topic?.kind === "line" && answer && decision !== "ignored" && !isNo(answer) ? topic.cardId : [],
    ),
  );
  const { roles } = outlineOf(reading);
  return {
    reading,
    cards: cards.map((card) => (added.has(card.id) ? { ...card, confidence: "confirmed" } : card)),
    answers: answers.map((given) => ({ ...given, answer: asLine(given, roles) })),
  };
}

/** Of what was told beside the questions only its owner knows the job, where it names none: until they say, it waits. */
function asLine({ topic, question, answer }: KeptAnswer, roles: readonly MarkedEntry[]): string {
  const isPlaced = topic?.kind !== "told" && topic?.kind !== "deeds";
  if (isPlaced || rowsIn(answer).length || isNo(answer)) return asTyped(answer, topic);
  // "Anchor" stands in "Anchor Inn".
  const [named] = roles
    .filter(({ organisation: name }) => name && question.includes(name))
    .sort((one, other) => other.organisation.length - one.organisation.length);
  const job = jobNoted(answer, roles) ?? named;
  return job ? asOwnLine(answer, nameOf(job)) : answer;
}
