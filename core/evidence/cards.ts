// One card a statement of the person's material, and what becomes of the cards when the material is read again.

import type { CardFields, EvidenceCard } from "../contract/workspace";
import { LANGUAGE_CODES } from "../text/language";
import { atOnce } from "../text/steps";
import { isWholeSentence } from "../text/whole-sentence";
import { lettersOf, likeness, openingStems } from "../text/words";
import { endsWithDeed } from "../wording/additions";
import { openingForm } from "../wording/english/verb-phrase";
import { claimsNothing } from "./claims-nothing";
import { entryFinder, headOf, keyOf, outlineOf } from "./entries";
import { textsOf } from "./further-sections";
import { isJotted } from "./jotted";
import { jobNoted } from "./note-place";
import { summedUpIn } from "./same-work";
import { partsOf } from "./statement-parts";
import { type Found, type Home, isEntry, knownRoles, type Material, statementsIn } from "./statements";

/** A card with what only the backend needs of it. */
export interface KeptCard extends EvidenceCard {
  home: Home;
  /** It says no more than that the person held a role: one without lines has nothing else to confirm. */
  isHead: boolean;
  /** The person has done something with it, so no later reading may drop it. */
  isTouched: boolean;
  /**
   * Inactive only because its owner left its job out or typed its section anew, or because a new résumé may have the
   * job of their profile: it comes back with its place.
   */
  isLeftOut?: true;
  /** Its owner typed it in the form of its job, so it stands there word for word. */
  isTyped?: true;
}

const LONGEST_STATEMENT = 2_000;
const SAME_STATEMENT = 0.7;
const REWORDED = 0.6;

/**
 * The cards of the material, in its order. Of the cards `before`, one whose statement still stands stays what it is,
 * and so does every one that the person has touched.
 */
export const cardsOf = (material: Material, newId: () => string, before: readonly KeptCard[] = []): KeptCard[] =>
  atOnce(makingCards(material, newId, before));

/** Statement by statement. */
export function* makingCards(
  material: Material,
  newId: () => string,
  before: readonly KeptCard[],
): Generator<void, KeptCard[]> {
  const outline = outlineOf(material.resume);
  const entryAt = entryFinder([...outline.work, ...outline.education, ...outline.leftOut]);
  const known = knownRoles(material, outline);
  const moved = (home: Home) => (isEntry(home) ? (entryAt(home)?.mark ?? known.get(keyOf(home)) ?? home) : home);
  const found = withoutDoubles(statementsIn(material, outline, known));
  const waiting = new Set(
    before.map((card) => ({ card, ...traitsOf(card.source_excerpt || card.claim, moved(card.home)) })),
  );

  const earlier = new Map<Found, KeptCard>();
  for (const fits of MATCHES) {
    for (const statement of found.filter((one) => !earlier.has(one))) {
      const match = [...waiting].find((other) => fits(statement, other));
      if (!match) continue;
      earlier.set(statement, match.card);
      waiting.delete(match);
    }
  }
  const cards: KeptCard[] = [];
  for (const statement of found) {
    yield;
    const card = earlier.get(statement);
    cards.push(card ? readAgain(card, statement) : cardOf(statement, newId()));
  }
  // Notes are sent once, so their absence says nothing.
  const isReplaced = ({ home, source }: KeptCard) =>
    source === "Resume" && isEntry(home) && Boolean(entryAt(home)?.isTyped);
  const staying = [...waiting].filter(({ card }) => (card.isTouched && !isReplaced(card)) || card.source === "Notes");
  const gone = new Set(outline.leftOut.map(({ mark }) => keyOf(mark)));
  const replaced = (material.resume.replaced ?? []).map((section) => ({
    kind: section.heading.kind,
    letters: lettersOf(textsOf(section).join("\n")),
  }));
  const isGone = ({ home, source, source_excerpt }: KeptCard) =>
    home !== "summary" &&
    ((home && (gone.has(keyOf(home)) || known.get(keyOf(home)) === null)) ||
      replaced.some(
        ({ kind, letters }) =>
          source === "Resume" &&
          // What stood under no heading is of no entry.
          kind === (home?.section ?? "other") &&
          letters.includes(lettersOf(source_excerpt)),
      ));
  const withItsPlace = ({ isLeftOut, ...card }: KeptCard): KeptCard => {
    if (!isGone(card)) return isLeftOut ? { ...card, active: true } : card;
    return card.active || isLeftOut ? { ...card, active: false, isLeftOut: true } : card;
  };
  /** A job may have got its employer's name only since the notes were read. */
  const noted = ({ source, source_excerpt }: KeptCard) =>
    (source === "Notes" && jobNoted(source_excerpt, outline.roles)?.mark) || null;
  const stayed = staying.map(({ card }) => ({ ...card, home: moved(card.home) ?? noted(card) }));
  return [...cards, ...stayed].map(withItsPlace);
}

interface Traits {
  letters: string;
  stems: Set<string>;
  figures: string;
  place: string;
}

const traitsOf = (text: string, home: Home): Traits => ({
  letters: lettersOf(text),
  stems: openingStems(text),
  figures: (text.match(/\d+/g) ?? []).sort().join(),
  place: isEntry(home) ? keyOf(home) : (home ?? ""),
});

/** What somebody has typed is kept with their career, and true because they say so. */
const OWN = { confidence: "confirmed", active: true, isHead: false, isTouched: false, isTyped: true } as const;

/** How a statement finds its earlier card, the surest way first. */
const MATCHES: ((one: Traits, other: Traits) => boolean)[] = [
  (one, other) => one.letters === other.letters && one.place === other.place,
  (one, other) => one.letters === other.letters,
  (one, other) => one.place === other.place && likeness(one.stems, other.stems) >= REWORDED,
];

function readAgain(card: KeptCard, statement: Found): KeptCard {
  const { text, source, isTyped } = statement;
  // Its owner may have named the job of a note.
  const home = source === "Notes" ? (card.home ?? statement.home) : (statement.home ?? card.home);
  if (isTyped && !(card.isTyped && lettersOf(text) === lettersOf(card.source_excerpt))) {
    const { id, isLeftOut, ...known } = card;
    return { ...known, ...reworded(known, text), ...OWN, id, home, source, source_excerpt: text };
  }
  const stays = lettersOf(text) === lettersOf(card.source_excerpt) || card.claim !== card.source_excerpt;
  if (stays) return { ...card, home, ...(card.source_excerpt && { source }) };
  // What was confirmed is the old wording, with its old figures.
  const confidence = "needs_confirmation";
  return {
    ...card,
    ...reworded(card, text),
    home,
    source,
    source_excerpt: text,
    confidence,
    isHead: statement.isHead ?? false,
  };
}

export const NO_FIELDS: CardFields = {
  claim: "",
  context: "",
  role: "",
  actions: [],
  technology: [],
  constraints: "",
  scale: "",
  result: "",
  metric: "",
};

export const fieldsOf = (claim: string): CardFields => ({ ...NO_FIELDS, claim, ...partsOf(claim) });

/** A card with another claim. What was only read from the old one follows the new one; what the person wrote stays. */
export function reworded(card: CardFields, claim: string): CardFields {
  const [old, fresh] = [fieldsOf(card.claim), fieldsOf(claim)];
  const text = (field: "context" | "role" | "scale" | "result" | "metric") =>
    card[field] === old[field] ? fresh[field] : card[field];
  const list = (field: "actions" | "technology") => [
    ...new Set([...fresh[field], ...card[field].filter((item) => !old[field].includes(item))]),
  ];
  return {
    claim,
    context: text("context"),
    role: text("role"),
    actions: list("actions"),
    technology: list("technology"),
    constraints: card.constraints,
    scale: text("scale"),
    result: text("result"),
    metric: text("metric"),
  };
}

export function cardOf({ text, source, home, isHead, isTyped }: Found, id: string): KeptCard {
  return {
    id,
    ...(isHead || isJotted({ source, claim: text, source_excerpt: text })
      ? { ...NO_FIELDS, claim: text }
      : fieldsOf(text)),
    // "References on request" stays where it stands, and nobody has to say that it is true.
    confidence: claimsNothing(text) ? "confirmed" : "needs_confirmation",
    source,
    source_excerpt: text,
    approved_for_public_use: false,
    approved_languages: [...LANGUAGE_CODES],
    answers: [],
    active: true,
    home,
    isHead: isHead ?? false,
    isTouched: false,
    ...(isTyped && OWN),
  };
}

const isNews = (line: string) =>
  /(?<!\d)(?:19|20)\d\d(?!\d)/.test(line) ||
  openingForm(line) === "past" ||
  endsWithDeed(line.replace(/\.$/, "")) ||
  isWholeSentence(line);

/** The same duty under two employers is two statements, and so is the same sentence with another figure. */
function withoutDoubles(all: readonly Found[]): (Found & Traits)[] {
  const kept: (Found & Traits)[] = [];
  const told = new Map<string, (text: string) => boolean>();
  /** A profile sums a job up: "Leading 22 associates on 2nd shift" is no news beside the lines of the résumé. */
  const isRetold = ({ text, source, home, place }: Found & Traits) => {
    if (source !== "LinkedIn" || !isEntry(home)) return false;
    const lines = told.has(place) ? [] : kept.filter((one) => one.source === "Resume" && one.place === place);
    const sumsUp = summedUpIn(lines.length ? [headOf(home), ...lines.map((one) => one.text)] : []);
    // "186 rooms, team of 13": beside the lines of a job only a deed or a year is news.
    const isTold = told.get(place) ?? ((line: string) => sumsUp(line) || (lines.length > 1 && !isNews(line)));
    told.set(place, isTold);
    return isTold(text);
  };
  for (const statement of all) {
    const text = statement.isTyped ? statement.text : statement.text.slice(0, LONGEST_STATEMENT);
    const one = { ...statement, text, ...traitsOf(text, statement.home) };
    const isDouble = (other: Found & Traits) =>
      (one.place === other.place || !one.home || !other.home) &&
      (one.letters === other.letters ||
        (one.source !== other.source &&
          one.figures === other.figures &&
          likeness(one.stems, other.stems) >= SAME_STATEMENT));
    if (one.letters && !kept.some(isDouble) && !isRetold(one)) kept.push(one);
  }
  return kept;
}

/** What its owner was asked about and does not stand behind, or not yet. */
export const unconfirmedIn = (cards: readonly KeptCard[]): string[] =>
  cards.flatMap(({ active, confidence, isHead, source_excerpt }) =>
    isHead || !source_excerpt || (active && confidence === "confirmed") ? [] : source_excerpt,
  );
