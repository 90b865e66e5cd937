// What a language model made of a text, and the firm rules that each wording is held against. Whether it still means the
// same is a question of its own, which the model is asked too.

import { emailIn } from "../../text/contact";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { lettersOf, stemsOf } from "../../text/words";
import { skillOf } from "../../trades/skills/vocabulary";
import { lostShare } from "../../wording/claim-size";
import { QUOTED } from "../../wording/rule";
import { languageOf } from "../../wording/tidy";
import { saidAlike } from "../guard/alike";
import { newCountries } from "../guard/countries";
import { type Unsupported, unsupportedBy } from "../guard/guard";
import { newlyNamed } from "../guard/named/named";
import { newDays, newTimes } from "../guard/named/times";
import type { IsOrdinary } from "../guard/named/words";
import { namesBeyond } from "../guard/new-names";
import { newRoles } from "../guard/roles";
import { shiftsIn } from "../guard/shifts";
import { lostParts, lostSmallness } from "../guard/smaller";
import { namesDegree, standingBeyond } from "../guard/standing";
import type { Notes } from "../notes";
import { asidesIn } from "./chatter";

/** A text that a model could word or translate. */
export interface Wanted {
  plain: string;
  from: LanguageCode;
  /** A "line" is one of the résumé's, wherever it is quoted. */
  use: "sentence" | "line" | "summary";
  /** Titles, degrees and employers in it, and how the document writes them: that is not the model's to say. */
  names: Readonly<Record<string, string>>;
  /** Those of `names` that a line may leave out, for it stands below them. */
  employers?: readonly string[];
}

export interface Fault {
  note: "unsupported" | "dropsFigure" | "dropsName" | "shifts" | "strays";
  /** Those at which one sees it. */
  words: string;
}

/** A wording that may be used; one that was kept out, and why; or null where the model gave no answer. */
export type Wording = string | { keptOut: string; fault: Fault } | null;

/** By the plain texts that they are for. */
export type Wordings = ReadonlyMap<string, Wording>;

/** "Never had to come twice" counts nothing. */
const NOT_TWICE = /(?<!\p{L})(not|never|nicht|nie) (?:twice|zweimal)(?!\p{L})/giu;
const MOST_GROWTH = 2;
const LEAST_LEFT = 0.35;
const SHORT_TEXT = 40;
const ADDRESS = /(?:https?:\/\/|www\.)\S+|\b[\w-]{2,}\.(?:com|org|net|de|io|eu|uk|th)\b/i;

/** Without a wording the document has this text in another language. */
export const isUntranslated = ({ from }: Wanted, wording: Wording, language: LanguageCode): boolean =>
  from !== language && (wording === null || typeof wording !== "string");

export const faultNote = ({ note, words }: Fault, notes: Notes): string =>
  note === "strays" ? notes.strays : notes[note](words);

/** Whether a text has a name, as a whole and in any spelling of its capitals. */
export function hasName(text: string, name: string): boolean {
  const [said, asked] = [text.toLowerCase(), name.toLowerCase()];
  if (!asked) return false;
  const isPart = (letter = "") => /[\p{L}\p{M}\d]/u.test(letter) && !/[\u0e00-\u0e7f]/.test(letter);
  for (let at = said.indexOf(asked); at >= 0; at = said.indexOf(asked, at + 1))
    if (!isPart(said[at - 1]) && !isPart(said[at + asked.length])) return true;
  return false;
}

const SAME_BEGINNING = 4;
/** "Dächer" is in "Dacheindeckung". */
const beginningsOf = (text: string) =>
  [...stemsOf(text)].map((stem) =>
    isThai(stem) ? stem : stem.normalize("NFD").replace(/\p{M}/gu, "").slice(0, SAME_BEGINNING),
  );

/** Whether a wording has not one telling word of its text. */
export function sharesNothing(text: string, plain: string): boolean {
  const own = beginningsOf(plain);
  return own.length > 0 && !beginningsOf(text).some((beginning) => own.includes(beginning));
}

/** What a wording in the person's own language makes of them beyond their own words. */
export const claimedIn = (text: string, own: readonly string[]): string[] => [
  ...asidesIn(text, own),
  ...standingBeyond(text, own),
  ...newRoles(text, own, { isTranslation: false }),
];

const madeUpIn = (text: string, own: readonly string[], { to, isOrdinary }: Languages): string[] => [
  ...claimedIn(text, own),
  ...newlyNamed(text, own, to, isOrdinary),
  ...newCountries(text, own, to),
];

interface Languages {
  from: LanguageCode;
  to: LanguageCode;
  /** Of the words of the text. */
  isOrdinary?: IsOrdinary | undefined;
}

const madeUpInTranslation = (text: string, sources: readonly string[], languages: Languages): string[] => [
  ...asidesIn(text, sources),
  ...standingBeyond(text, sources),
  ...newRoles(text, sources, { isTranslation: true }),
  ...namesBeyond(text, sources, languages),
];

const NUMBERS = /\d[\d.,]*/g;
const numbersIn = (text: string): readonly string[] => text.match(NUMBERS) ?? [];

/** "1.9%" may be told by "1.1% loss, before that 1.9". */
function tellsNumber(source: string, written: string): boolean {
  const [number] = numbersIn(written);
  const hasSign = !written.includes("%") || source.includes("%");
  return number !== undefined && hasSign && numbersIn(source).includes(number);
}

/** The figures, dates, titles, employers, degrees, products and addresses that a text has beyond its sources. */
export function addedIn(text: string, texts: readonly string[], languages: Languages): string[] {
  const { from, to } = languages;
  const known = lettersOf(texts.join(" "));
  const isTranslation = from !== to;
  // The subject of a degree has capitals in English.
  const isDegree = isTranslation && namesDegree(texts.join("\n"));
  // Which skills a line shows is for the second question to judge: "fork lift" and "forklift" are one.
  const isFirm = ({ kind, written }: Unsupported) => {
    if (kind === "skill") return skillOf(written)?.isProduct;
    if (kind === "certificate") return !(isTranslation && isDegree);
    return kind === "figure" || kind === "date" || (isTranslation && kind !== "name");
  };
  const isNew = (written: string) => !known.includes(lettersOf(written));
  const isBeyond = ({ kind, written }: Unsupported) =>
    kind === "figure" ? !tellsNumber(texts.join("\n"), written) : isNew(written);
  const addresses = [emailIn(text), ADDRESS.exec(text)?.[0]].flatMap((found) => found ?? []);
  return [
    ...(isTranslation ? madeUpInTranslation(text, texts, languages) : madeUpIn(text, texts, languages)),
    ...newTimes(text, texts.join("\n")),
    ...lostParts(text, texts.join("\n")),
    ...unsupportedBy(text, texts, { from, to }).flatMap((found) =>
      isFirm(found) && isBeyond(found) ? found.written : [],
    ),
    ...addresses.filter(isNew),
  ];
}

/** "Hardware-in-the-Loop-Prüfstand" */
const LONG_COMPOUND = /\p{L}+(?:-\p{L}+){2,}/gu;

const THAI_RUN = /[\u0e00-\u0e7f]+/g;

/** What a text quotes and some names in it stay in their own language, and say nothing of that of the wording. */
function languageOfWording(text: string, plain: string, to: LanguageCode): LanguageCode {
  const own = lettersOf(plain);
  const unlessOwn = (piece: string) => (own.includes(lettersOf(piece)) ? "" : piece);
  const said = text.replace(QUOTED, unlessOwn).replace(LONG_COMPOUND, "");
  return languageOf(to === "th" ? said : said.replace(THAI_RUN, unlessOwn), to);
}

const SHORTEST_SHOUT = 12;
const isShouted = (text: string) => {
  const letters = text.replace(/[^\p{Lu}\p{Ll}]/gu, "");
  return letters.length >= SHORTEST_SHOUT && !/\p{Ll}/u.test(letters);
};

/** What makes a wording unfit to stand for a text. */
export function faultIn(text: string, wanted: Wanted, to: LanguageCode, isOrdinary?: IsOrdinary): Fault | undefined {
  const { plain, from, use, names, employers = [] } = wanted;
  const asWritten = (word: string) => {
    const at = text.toLowerCase().indexOf(word.toLowerCase());
    return at < 0 ? word : text.slice(at, at + word.length);
  };
  const fault = (note: Fault["note"], found: readonly string[]) => {
    const words = [...new Set(found.map(asWritten))];
    return words.length > 0 && { note, words: words.join(", ") };
  };
  const written = Object.values(names);
  const mayGo = (name: string) => use === "line" && employers.includes(name);
  // "On-call duty" has no word by which one knows its language.
  const isOther =
    (isShouted(text) && !isShouted(plain)) ||
    languageOfWording(text, plain, to) !== to ||
    (from === to && to !== "th" && sharesNothing(text, plain) && languageOf(text, to === "de" ? "en" : "de") !== to) ||
    text.length > MOST_GROWTH * plain.length + SHORT_TEXT ||
    text.length < LEAST_LEFT * plain.length;
  if (isOther) return { note: "strays", words: "" };
  const isLatin = from !== "th" && to !== "th";
  const [said, own] = isLatin ? [saidAlike(text, to), saidAlike(plain, from)] : [text, plain];
  const lost = unsupportedBy(own.replace(NOT_TWICE, "$1"), [said], { from: to, to: from }).filter(
    ({ kind }) => kind === "figure" || kind === "date",
  );
  return (
    fault("unsupported", addedIn(said, [own, ...written], { from, to, isOrdinary })) ||
    fault("dropsFigure", [...lost.map(({ written }) => written), ...newDays(own, said)]) ||
    fault(
      "dropsName",
      written.filter((name) => !mayGo(name) && !hasName(text, name)),
    ) ||
    fault("shifts", [
      ...lostShare(said, own),
      ...lostSmallness(said, [own], { isTranslation: from !== to }),
      ...shiftsIn(said, own, { isTranslation: from !== to }),
    ]) ||
    undefined
  );
}
