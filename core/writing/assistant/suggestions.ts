// What the confirmed cards can add to a passage.
import { isSameOrganisation } from "../../evidence/entries";
import { entriesOf, type FactEntry, type Facts, type Statement } from "../../evidence/facts";
import { isThai } from "../../text/thai";
import { sharedStems, stemsOf, wordsIn } from "../../text/words";
import { endsWithDeed } from "../../wording/additions";
import { isOnlyInCharge, namesOnlyField } from "../../wording/empty-words";
import { asVerbPhrase, openingForm } from "../../wording/english/verb-phrase";
import * as germanRecasts from "../../wording/german/recast";
import { applyRules, capitalised, WHOLE } from "../../wording/rule";
import { languageOf, tidyLine } from "../../wording/tidy";
import { covers, lineOf, linesOf } from "../lines";
import { asParagraph, withoutStop } from "../sentences";
import type { Passage } from "./passage";
import { markedWords } from "./proposal";

export type Card = Statement & { cardId: string };

function isOfEntry({ title, organisation }: FactEntry, { entry }: Passage): boolean {
  if (!entry) return false;
  return organisation && entry.org
    ? isSameOrganisation(organisation, entry.org)
    : title !== "" && title === entry.title;
}

/** The cards that may speak in a passage's place: one employer's work never moves to another. */
function cardsFor(passage: Passage, facts: Facts): Card[] {
  const entries = entriesOf(facts);
  const atEmployer = entries.filter((entry) => isOfEntry(entry, passage));
  const own = atEmployer.length > 1 ? atEmployer.filter(({ title }) => title === passage.entry?.title) : atEmployer;
  const statements = passage.entry
    ? own.flatMap((entry) => entry.statements)
    : [...entries.flatMap((entry) => entry.statements), ...facts.summary, ...facts.further];
  return statements.filter(
    (one): one is Card =>
      one.cardId !== null &&
      one.languages.includes(passage.language) &&
      languageOf(one.claim, facts.language) === passage.language,
  );
}

/** Facts go only into whole sentences: a few marked words have no room for them. */
const takesFacts = (passage: Passage) =>
  (passage.register === "duty" || passage.register === "prose") &&
  /(?:^|[.!?]\s)$/.test(passage.field.slice(0, passage.margins.head)) &&
  (passage.margins.tail === 0 || /[.!?]$/.test(markedWords(passage)));

/** In the form of the line that it stands for: "Tuned pianos" gives "Tuned 45 pianos a week". */
function inFormOf(line: string, text: string): string | null {
  const [form, own] = [openingForm(line), openingForm(text)];
  if (!form || !own || form === own) return text;
  const phrase = asVerbPhrase(text, form);
  return phrase && capitalised(phrase);
}

/** Each with what it was done to: "Planned and ran the fair" is one. */
const deedsIn = (text: string) =>
  text
    .split(/[,;]? (?:and|und|sowie) |[,;] /)
    .filter((piece) => piece.includes(" ") && (openingForm(piece) || endsWithDeed(piece)));

/**
 * Whether a statement tells of the very work of a line: one says all that the other does, and tells of no second deed. A
 * word in common proves nothing: who tunes pianos in schools may also give talks there.
 */
function isSameWork(line: string, told: string): boolean {
  const statement = inFormOf(line, told) ?? told;
  const [own, other] = [stemsOf(line), stemsOf(statement)];
  const shared = sharedStems(own, other);
  if (shared === own.size && shared === other.size) return shared > 0;
  const isSameDeed = !openingForm(statement) || sharedStems(stemsOf(wordsIn(statement)[0] ?? ""), own) > 0;
  return shared > 1 && shared === Math.min(own.size, other.size) && isSameDeed && deedsIn(statement).length < 2;
}

/** The card that tells of the same work as the passage, whose best wording may be known. */
export function cardOf(passage: Passage, facts: Facts, line = markedWords(passage)): Card | undefined {
  if (!takesFacts(passage)) return undefined;
  const wordings = [line, markedWords(passage), tidyLine(line, passage.language, passage.tense).text];
  return cardsFor(passage, facts).find(({ claim, excerpt }) =>
    [claim, excerpt].some((text) => wordings.some((wording) => isSameWork(wording, text))),
  );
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
  const card = cardOf(passage, facts, line);
  if (!card) return null;
  if (namesOnlyField(line) || isOnlyInCharge(line)) return inPlaceOf(line, card, passage);
  // The card's own sentence, unless the person has since written more than it says.
  const texts = [card, { ...card, claim: line }]
    .map((told) => inFormOf(line, besideLine(line, lineOf(told, passage.language, passage.tense).text)))
    .filter((text) => text !== null && covers(text, line) && !covers(line, text));
  const [text] = texts;
  if (!text) return null;
  const stop = line.endsWith(".") ? "." : "";
  const isShown = passage.elsewhere.some((other) => covers(`${line} ${other}`, text));
  return { text: withoutStop(text) + stop, card, isShown };
}
