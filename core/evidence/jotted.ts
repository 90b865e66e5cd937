// Notes are jotted down for oneself. None stands in a text for others before its owner has said it as it shall stand there.
import type { CardFields, CardSource } from "../contract/workspace";
import { lettersOf, sentencesIn } from "../text/words";
import { CE_QUESTIONS } from "./card-questions";
import { storyOfNote } from "./note-story";
import { partsOf } from "./statement-parts";

/** More of them are a story. */
const MOST_OF_A_LINE = 2;

const isLine = (claim: string) => sentencesIn(claim).length <= MOST_OF_A_LINE && storyOfNote(claim) !== undefined;

interface Noted {
  claim: string;
  source: CardSource;
  source_excerpt: string;
}

/** Not when its owner has worded it anew, or tells in whole sentences what they did. */
export const isJotted = ({ source, claim, source_excerpt }: Noted): boolean =>
  source === "Notes" && claim === source_excerpt && !isLine(claim);

const PREFIXES = CE_QUESTIONS.flatMap(({ prefix }) => prefix ?? []);

/** What its owner has told of it since. It takes the note's place, once it says what they did. */
export function toldOfNote<Card extends Noted & Pick<CardFields, "actions">>(card: Card): Card | undefined {
  // What was read from the note comes back with whatever else its owner has changed.
  const read = [card.claim, ...partsOf(card.claim).actions, storyOfNote(card.claim)?.deed ?? ""].map(lettersOf);
  const isOwn = (action: string) =>
    !read.includes(lettersOf(action)) && !PREFIXES.some((prefix) => action.startsWith(prefix));
  const deed = card.actions.find(isOwn);
  return deed ? { ...card, claim: deed, source_excerpt: deed } : undefined;
}
