// Sentences of a summary that anybody could write, and what their owner has decided about them.
import { praisesWithoutProof } from "../ats/wording";
import type { FindingDecision } from "../contract/workspace";
import { isWholeSentence } from "../text/whole-sentence";
import { openingForm } from "../wording/english/verb-phrase";
import type { KeptCard } from "./cards";
import { idOf, type KeptAnswer, type Topic } from "./topics";

export const EMPTY_PRAISE: Topic = { kind: "other", about: "empty praise" };

const MOST_WORDS_OF_CHEER = 5;
/** "Always learning, always curious!" only cheers beside the praise. "I run a school kitchen!" and "Fluent in Thai!" say something. */
const cheers = (claim: string) =>
  /^.[^\d\p{Lu}]*!$/u.test(claim) &&
  claim.split(" ").length <= MOST_WORDS_OF_CHEER &&
  !isWholeSentence(claim) &&
  openingForm(claim) !== "past";

/** None without praise: what cheers alone is its owner's way to write. */
export function praiseAmong(claims: readonly string[]): string[] {
  const isPraised = claims.some(praisesWithoutProof);
  return claims.filter((claim) => isPraised && (praisesWithoutProof(claim) || cheers(claim)));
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
