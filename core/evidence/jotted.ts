// Notes are jotted down for oneself. Which of their words are the trouble and which the outcome only their owner knows, so
// nothing is read out of them, and none stands in a document before it is told as it shall stand there.
import type { CardFields, CardSource } from "../contract/workspace";
import { isWholeSentence } from "../text/whole-sentence";
import { lettersOf, sentencesIn } from "../text/words";
import { CE_QUESTIONS } from "./card-questions";

const TELLS_OF_SELF = /(?<!\p{L})(?:I|[Ii]ch|ฉัน|ผม)(?!\p{L})/u;

interface Noted {
  claim: string;
  source: CardSource;
  source_excerpt: string;
}

/** Not when its owner has worded it anew, or tells in whole sentences what they did. */
export const isJotted = ({ source, claim, source_excerpt }: Noted): boolean =>
  source === "Notes" &&
  claim === source_excerpt &&
  !(sentencesIn(claim).every(isWholeSentence) && TELLS_OF_SELF.test(claim));

const PREFIXES = CE_QUESTIONS.flatMap(({ prefix }) => prefix ?? []);

/** What its owner has told of it since. It takes the note's place, once it says what they did. */
export function toldOfNote<Card extends Noted & Pick<CardFields, "actions">>(card: Card): Card | undefined {
  const isOwn = (action: string) =>
    lettersOf(action) !== lettersOf(card.claim) && !PREFIXES.some((prefix) => action.startsWith(prefix));
  const deed = card.actions.find(isOwn);
  return deed ? { ...card, claim: deed, source_excerpt: deed } : undefined;
}
