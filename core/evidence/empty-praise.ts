// Sentences of a summary that anybody could write, and whether their owner has had them left out.
import { praisesWithoutProof } from "../ats/wording";
import type { KeptCard } from "./cards";
import { idOf, type KeptAnswer, type Topic } from "./topics";

export const EMPTY_PRAISE: Topic = { kind: "other", about: "empty praise" };

/** "Always learning, always curious!" only cheers beside the praise. */
const CHEERS = /^\D*!$/;

/** What somebody has worded anew since stands as they want it. */
const isAsRead = ({ claim, source_excerpt, isTyped }: KeptCard) => !isTyped && claim === source_excerpt;

/** All of them or none: what cheers alone is its owner's way to write. */
export function emptyPraiseIn(cards: readonly KeptCard[]): KeptCard[] {
  const summary = cards.filter((card) => card.home === "summary" && isAsRead(card));
  const isPraised = summary.some(({ claim }) => praisesWithoutProof(claim));
  return summary.filter(({ claim }) => isPraised && (praisesWithoutProof(claim) || CHEERS.test(claim)));
}

/** It holds until they decide otherwise about it: that a sentence is true does not bring it back. */
export function isPraiseLeftOut(answers: readonly KeptAnswer[]): boolean {
  const decided = answers.filter(({ topic, decision }) => topic && decision && idOf(topic) === idOf(EMPTY_PRAISE));
  const latest = decided.toSorted((one, other) => one.updated_at.localeCompare(other.updated_at)).at(-1);
  return latest?.decision === "auto";
}
