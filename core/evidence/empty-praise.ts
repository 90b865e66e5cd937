// Sentences of a summary that anybody could write, and what their owner has decided about them.
import { praisesWithoutProof } from "../ats/wording";
import type { FindingDecision } from "../contract/workspace";
import type { KeptCard } from "./cards";
import { idOf, type KeptAnswer, type Topic } from "./topics";

export const EMPTY_PRAISE: Topic = { kind: "other", about: "empty praise" };

/** "Always learning, always curious!" only cheers beside the praise. */
const CHEERS = /^\D*!$/;

/** None without praise: what cheers alone is its owner's way to write. */
export function praiseAmong(claims: readonly string[]): string[] {
  const isPraised = claims.some(praisesWithoutProof);
  return claims.filter((claim) => isPraised && (praisesWithoutProof(claim) || CHEERS.test(claim)));
}

/** What somebody has worded anew since stands as they want it. */
const isAsRead = ({ claim, source_excerpt, isTyped }: KeptCard) => !isTyped && claim === source_excerpt;

export function emptyPraiseIn(cards: readonly KeptCard[]): KeptCard[] {
  const summary = cards.filter((card) => card.home === "summary" && isAsRead(card));
  const praise = praiseAmong(summary.map(({ claim }) => claim));
  return summary.filter(({ claim }) => praise.includes(claim));
}

/** It holds until they decide otherwise about it: that a sentence is true does not bring it back. */
export function decidedOnPraise(answers: readonly KeptAnswer[]): FindingDecision | undefined {
  const decided = answers.filter(({ topic, decision }) => topic && decision && idOf(topic) === idOf(EMPTY_PRAISE));
  return decided.toSorted((one, other) => one.updated_at.localeCompare(other.updated_at)).at(-1)?.decision;
}
