// What a person does with a card.
import type { EvidenceCardPatch } from "../contract/actions/workspace";
import type { EvidenceCard } from "../contract/workspace";
import { kindOf } from "./card-kind";
import { cardOf, fieldsOf, type KeptCard, NO_FIELDS, reworded } from "./cards";
import { type EntryMark, nameOf } from "./entries";
import { isJotted, toldOfNote } from "./jotted";
import { storyOfNote } from "./note-story";
import { isEntry } from "./statements";

/** What the person adds by hand is their word from the start. */
export const ownCard = (id: string): KeptCard => ({
  ...cardOf({ text: "", source: "User answer", home: null }, id),
  ...NO_FIELDS,
  confidence: "confirmed",
});

/** A claim that is corrected takes along what was read from it: an old figure must not live on in `result`. */
export function patched(
  card: KeptCard,
  { claim: sentClaim = card.claim, place: _, ...patch }: EvidenceCardPatch,
  job?: EntryMark,
): KeptCard {
  // Where a note belongs was read from it at best, and its owner knows better.
  const home = (card.source === "Notes" && job) || (card.home ?? job ?? null);
  const changed: KeptCard = { ...card, ...patch, isTouched: true, home };
  const claim = sentClaim.trim();
  if (claim === card.claim) return changed;
  if (card.claim) return { ...changed, ...reworded(changed, claim) };
  const { technology, scale, result, metric } = fieldsOf(claim);
  return {
    ...changed,
    claim,
    technology: changed.technology.length ? changed.technology : technology,
    scale: changed.scale || scale,
    result: changed.result || result,
    metric: changed.metric || metric,
  };
}

/** A note with what it tells in the places where others have it. */
function toldCard(card: KeptCard): KeptCard {
  if (!isJotted(card) || toldOfNote(card)) return card;
  const story = storyOfNote(card.claim);
  if (!story) return card;
  return {
    ...card,
    context: card.context || story.context,
    actions: [story.deed],
    result: card.result || story.result,
  };
}

export function shownCard(kept: KeptCard): EvidenceCard {
  const { home, isHead, isTouched, isLeftOut, isTyped, ...card } = toldCard(kept);
  const entry = isEntry(home) && !isHead && nameOf(home);
  const job = isEntry(home) && home.section === "experience" && home.title;
  const kind = kindOf(kept);
  return { ...card, ...(kind && { kind }), ...(entry && { entry }), ...(job && { job }) };
}

/**
 * The cards that were `made` from those `before`, when the stored ones have become `now` meanwhile: what the person did
 * in between holds. The untouched cards of another diagnosis that ran at the same time would only be doubles.
 */
export function withChangesSince(
  before: readonly KeptCard[],
  now: readonly KeptCard[],
  made: readonly KeptCard[],
): KeptCard[] {
  const unchanged = new Set(before.map((card) => JSON.stringify(card)));
  const changed = now.filter((card) => card.isTouched && !unchanged.has(JSON.stringify(card)));
  return [...new Map([...made, ...changed].map((card) => [card.id, card])).values()];
}
