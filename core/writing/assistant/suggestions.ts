// What the confirmed cards can add to a passage.
import { isSameOrganisation } from "../../evidence/entries";
import { entriesOf, type FactEntry, type Facts, type Statement } from "../../evidence/facts";
import { isThai } from "../../text/thai";
import { likeness, sharedStems, stemsOf } from "../../text/words";
import { endsWithDeed } from "../../wording/additions";
import { isOnlyInCharge, namesOnlyField } from "../../wording/empty-words";
import { openingForm } from "../../wording/english/verb-phrase";
import * as germanRecasts from "../../wording/german/recast";
import { applyRules, capitalised, WHOLE } from "../../wording/rule";
import { languageOf } from "../../wording/tidy";
import { covers, hasFigure, lineOf, linesOf } from "../lines";
import { asParagraph, withoutStop } from "../sentences";
import type { NoteName } from "./notes";
import type { Passage } from "./passage";
import { markedWords } from "./proposal";

export type Card = Statement & { cardId: string };

interface Suggestion {
  text: string;
  why: NoteName;
  card: Card;
}

/** Half of their telling words in common: the same piece of work. */
const SAME_WORK = 0.5;
const MOST_REPLACEMENTS = 2;

function isOfEntry({ title, organisation }: FactEntry, { entry }: Passage): boolean {
  if (!entry) return false;
  return organisation && entry.org
    ? isSameOrganisation(organisation, entry.org)
    : title !== "" && title === entry.title;
}

/** The cards that may speak in a passage's place: one employer's work never moves to another. */
function cardsFor(passage: Passage, facts: Facts): { ofEntry: Card[]; free: Card[] } {
  const usable = (statements: Statement[]) =>
    statements.filter(
      (one): one is Card =>
        one.cardId !== null &&
        one.languages.includes(passage.language) &&
        languageOf(one.claim, facts.language) === passage.language,
    );
  const entries = entriesOf(facts);
  const atEmployer = entries.filter((entry) => isOfEntry(entry, passage));
  const own = atEmployer.length > 1 ? atEmployer.filter(({ title }) => title === passage.entry?.title) : atEmployer;
  const elsewhere = passage.entry ? [] : [...entries.flatMap(({ statements }) => statements), ...facts.summary];
  return {
    ofEntry: usable(own.flatMap(({ statements }) => statements)),
    free: usable([...elsewhere, ...facts.further]),
  };
}

/** Facts go only into whole sentences: a few marked words have no room for them. */
const takesFacts = (passage: Passage) =>
  (passage.register === "duty" || passage.register === "prose") &&
  /(?:^|[.!?]\s)$/.test(passage.field.slice(0, passage.margins.head)) &&
  (passage.margins.tail === 0 || /[.!?]$/.test(markedWords(passage)));

/** The card that tells of the same work as the passage. */
export function cardOf(passage: Passage, facts: Facts): Card | undefined {
  if (!takesFacts(passage)) return undefined;
  const stems = stemsOf(markedWords(passage));
  const { ofEntry, free } = cardsFor(passage, facts);
  return [...ofEntry, ...free]
    .map((card) => ({
      card,
      alike: Math.max(...[card.claim, card.excerpt].map((text) => likeness(stems, stemsOf(text)))),
    }))
    .filter(({ alike }) => alike >= SAME_WORK)
    .sort((one, other) => other.alike - one.alike)[0]?.card;
}

const ASIDE = / \(([^()]+)\)\.?$/;

/** What is confirmed beside a line follows it as a note of its own: brackets would tie it to the line's last words. */
function besideLine(line: string, text: string): string {
  const [aside = "", note = ""] = ASIDE.exec(text) ?? [];
  return aside && !line.includes(note) ? asParagraph([text.slice(0, -aside.length), capitalised(note)]) : text;
}

/** A line with what else is confirmed about that work. `isShown`: the document has it already, in a line of its own. */
interface Detailed {
  text: string;
  card: Card;
  isShown: boolean;
}

/** A line that names no deed gives way to the one that is confirmed; a fact that is no deed would only hang on it. */
function inPlaceOf(line: string, card: Card, passage: Passage): Detailed | null {
  const stems = stemsOf(line);
  const isDeed = (text: string) => openingForm(text) !== null || endsWithDeed(withoutStop(text)) || isThai(text);
  const deeds = linesOf({ statements: [card], period: null }, passage.language)
    .filter(({ isAnswer }) => isAnswer)
    .map(({ text }) => applyRules(text, [germanRecasts.recast], { tense: passage.tense, margins: WHOLE }).text)
    .filter((text) => isDeed(text) && (namesOnlyField(line) || sharedStems(stemsOf(text), stems) > 0));
  const [text] = deeds;
  return text ? { text, card, isShown: passage.elsewhere.some((other) => covers(other, text)) } : null;
}

/** `line` is the passage in its best wording. Null when no confirmed fact belongs to it. */
export function withDetail(line: string, passage: Passage, facts: Facts): Detailed | null {
  if (!takesFacts(passage) || hasFigure(line)) return null;
  const own = cardOf(passage, facts);
  const stems = stemsOf(line);
  // Another fact of the same job belongs to the line when it speaks of the same things.
  const near = cardsFor(passage, facts).ofEntry.filter(
    (card) => card !== own && hasFigure(card.claim) && sharedStems(stemsOf(card.claim), stems) > 0,
  );
  if (namesOnlyField(line) || isOnlyInCharge(line)) return own ? inPlaceOf(line, own, passage) : null;
  const detailed = [
    ...(own ? [{ card: own, told: { ...own, claim: line } }] : []),
    ...near.map((card) => ({ card, told: { ...card, claim: line, result: card.claim } })),
  ].flatMap(({ card, told }): Detailed[] => {
    const text = besideLine(line, lineOf(told, passage.language, passage.tense).text);
    if (!text.startsWith(withoutStop(line)) || covers(line, text)) return [];
    return [{ text, card, isShown: passage.elsewhere.some((other) => covers(`${line} ${other}`, text)) }];
  });
  return detailed.find(({ isShown }) => !isShown) ?? detailed[0] ?? null;
}

/** `line` is the passage in its best wording. */
export function suggestionsFor(line: string, passage: Passage, facts: Facts): Suggestion[] {
  if (!takesFacts(passage)) return [];
  const stop = line.endsWith(".") ? "." : "";
  const written = (statement: Statement) => lineOf(statement, passage.language, passage.tense);
  const suggestion = (text: string, why: NoteName, card: Card) => ({ text: withoutStop(text) + stop, why, card });

  const card = cardOf(passage, facts);
  // The card's own sentence, unless the person has since written more than it says.
  const fuller =
    card && [card, { ...card, claim: line }].map((one) => written(one).text).find((text) => covers(text, line));
  const added = card && fuller && !covers(line, fuller) ? [suggestion(fuller, "addsDetail", card)] : [];
  if (hasFigure(line)) return added;

  const shown = passage.elsewhere.map(stemsOf);
  const isShown = (claim: ReadonlySet<string>) => shown.some((stems) => likeness(stems, claim) >= SAME_WORK);
  const unused = cardsFor(passage, facts)
    .ofEntry.filter((one) => one !== card && !isShown(stemsOf(one.claim)) && written(one).hasResult)
    .slice(0, MOST_REPLACEMENTS);
  return [...added, ...unused.map((one) => suggestion(written(one).text, "unusedResult", one))];
}
