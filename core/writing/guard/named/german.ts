import { isCity } from "../../../reading/words/places";
import { isSmallWord } from "../../../text/words";
import { deedIn } from "../../../wording/german/deeds";
import { wordsOf as listOf } from "../../../wording/rule";
import { looksPast } from "../alike";
import common from "./common-words.generated.json";
import { type Reading, type Said, surplusIn } from "./surplus";
import { type IsOrdinary, isLargerDeed, type Known, knownFrom, type LargerDeeds, wordsOf } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu;

/** They may be one half of a word whose other half is the person's own. */
const COMMON = new Set(common.most);
/** What is done to anything, and what any work has. */
const EMPTY = new Set(
  listOf(`abstimmung bearbeitung betreuung durchführung erledigung erstellung gestaltung mitwirkung stelle rolle position dort so zuvor davor danach damit dabei dadurch außerdem zudem ebenfalls derzeit aktuell hier tätig beschäftigt sicherstellung einführung einsatz nutzung verwendung anwendung ausführung umsetzung
    vornahme anfertigung übernahme inklusive einschließlich beispielsweise insbesondere
    gemacht machen mache getan tun gehabt geworden sachen dinge immer auch noch dann arbeit arbeiten aufgaben tätigkeit tätigkeiten
    bereich rahmen leute leuten personen mitarbeiter mitarbeitern mitarbeitender kollegen ware waren vor ort blick alle aller allen alles
    erfahrung berufserfahrung pro je über nach vor unter hinter neben durch gegen ohne um zwischen während innerhalb sprache verschiedene verschiedener verschiedenen diverse diverser anderen weitere weiterer`),
);
/** Who and what was named already, how one thing follows another, and what makes the work no larger. */
const JOINING =
  /^(?:ihr(?:e[mnrs]?|nen)?|ihm|ihn|er|sie|es|sein(?:e[mnrs]?)?|unser(?:e[mnrs]?)?|deren|dessen|denen|dies(?:e[mnrs]?)?|man|sich|uns|selben|(?:da|wo|hier)r?(?:an|auf|aus|bei|durch|für|hin|in|mit|nach|über|um|unter|von|vor|zu)|mich|mir|meine?[mnrs]?|zusammen|gemeinsam|stets|anschließend|wieder|bereits|weiterhin|jeweils|daraufhin|schließlich|wenn|sobald|nachdem|indem|solange|bevor|seit(?:dem)?|zunächst|meist(?:ens)?|überwiegend|vorwiegend|hauptsächlich|größtenteils|teil(?:s|weise)|gelegentlich|lang|lange|höchstens|maximal|lediglich|nur|\p{L}+(?:köpfig|seitig|stündig|tägig|wöchig|monatig|jährig)(?:e[mnrs]?)?|(?:übern[ao]hm|übernomm|erledig|(?:ge)?sorg|(?:ge)?kümmer|(?:durch|aus)(?:ge)?führ|vor(?:ge)?n[aeo][hm]m?)\p{L}*)$/iu;
const MANY = new Set(common.many);
const LARGER: LargerDeeds = [
  [
    "entwick entworf entwarf entwurf baut baue programmier schrieb schreib erfand erfund gründ konzip",
    "mach erstell bau",
  ],
  ["ausbild schult schule schulung unterricht", "einarbeit einlern anleit anlern zeig erklär"],
  ["einstell auswähl"],
  ["plan organisier organisation koordin", "mach"],
  ["bestand gewann gewonn genehmig abnommen abnahm abnahme"],
  ["verhand kauf einkauf verkauf steiger"],
  ["analys auswert", "prüf untersuch kontroll mess maß test"],
];

const SHORTEST_OPENING = 5;
const SHORTEST_REST = 4;
const IN_FIRST_PERSON = /(?<!\p{L})ich(?!\p{L})/iu;
const BEFORE_NOUN = /^ (?:\p{Ll}+e[mnrs]? )*\p{Lu}/u;
const BEHIND_ARTICLE = /(?<!\p{L})(?:d(?:er|ie|as|e[mns])|[ksm]?eine?[mnrs]?|ihre?[mnrs]?|\p{L}+e[mnrs]) $/iu;

/** "Köln" and "Berlin" are among the common words. */
const BEFORE_TOWN = /(?<!\p{L})(?:in|nach|aus|bei|von|zu|um) $/u;
const OPENS_DEED = /(?:^|[,;.:] |(?<!\p{L})(?:und|sowie) )(?:\p{L}+e[mnrs]? )?$/u;
const WITH_OBJECT = /^ (?!(?:und|oder|sowie|mit|für|bei|in|im|an|am) |\p{Ll}*ge\p{Ll}+(?:t|en)(?!\p{L}))\p{L}/u;

/** "Bau von Fenstern", "Bau und Einbau von Fenstern" */
const OF_THING = /^(?: (?:und|sowie) \p{Lu}\p{L}+)? (?:von|vom|der|des|eine[rs]) /u;

/** Verbs have small letters, as adjectives do, which stand before their noun or have no ending of a verb. */
function isDeed({ word, before, after }: Said): boolean {
  const isOwnVoice = IN_FIRST_PERSON.test(before + after);
  // "Einarbeitung neuer Kollegen" opens a line in place of "eingearbeitet"; as a further thing it would be other work.
  if (/^\p{Lu}/u.test(word))
    return (
      OPENS_DEED.test(before) &&
      (looksPast(word) ||
        deedIn(word) !== undefined ||
        OF_THING.test(after) ||
        (/(?:ung|en)$/.test(word) && WITH_OBJECT.test(after)))
    );
  if (looksPast(word) && OPENS_DEED.test(before)) return true;
  if (/(?:t|te|ten|iert)$/.test(word) && !(BEFORE_NOUN.test(after) && /(?:te|ten)$/.test(word) && !isOwnVoice))
    return true;
  if (/[^aeiou]en$|ern$|eln$/.test(word)) return !BEFORE_NOUN.test(after);
  return isOwnVoice && /e$/.test(word) && !(BEFORE_NOUN.test(after) && BEHIND_ARTICLE.test(before));
}

/** "Meisterbrief" names a paper that "Meister" does not. */
const PAPER = /(?:brief|schein|titel|diplom|(?:schul|lehr|berufs|studien|bachelor|master)abschluss)$/;

/** "Pumpenwerk" names more than "Pumpe" does. */
function isLonger(noun: string, own: string): boolean {
  if (PAPER.test(noun)) return true;
  const opening = wordsOf(own).find((word) => word.length >= SHORTEST_OPENING && noun.toLowerCase().startsWith(word));
  const rest = opening && noun.slice(opening.length).replace(/^(?:e?s|n|en)(?=\p{L}{4})/u, "");
  return rest !== undefined && rest.length >= SHORTEST_REST && !COMMON.has(rest.toLowerCase());
}

const SHORTEST_PART = 4;
const LINK = /(?:e?s|e?n)$/;

/** "Kontaktlinsenanpassung" says no more than "Anpassung von Kontaktlinsen". */
function joinsKnown(noun: string, { has, hasKin, text }: Known): boolean {
  const isOwn = (part: string) => has(part) || hasKin(part);
  const isCommon = (part: string) => COMMON.has(part.toLowerCase());
  // "Stadttheater" is no "Schultheater".
  const isOwnWhole = (part: string) =>
    hasKin(part) && wordsOf(text).some((own) => own.startsWith(part.toLowerCase().slice(0, SHORTEST_PART)));
  const cuts = Array.from({ length: Math.max(0, noun.length - 2 * SHORTEST_PART + 1) }, (_, at) => at + SHORTEST_PART);
  return (
    !PAPER.test(noun) &&
    cuts.some((cut) => {
      const [first, second] = [noun.slice(0, cut), noun.slice(cut)];
      const firsts = [first, first.replace(LINK, "")];
      return isOwn(second)
        ? firsts.some((part) => isOwn(part) || (isCommon(part) && isOwnWhole(second)))
        : isCommon(second) && firsts.some(isOwn);
    })
  );
}

const isTold = (word: string, known: Known): boolean =>
  known.has(word) ||
  // "SAP-Einführung" is the "Einführung von SAP".
  (word.includes("-") && word.split("-").every((part) => part !== "" && isTold(part, known))) ||
  (known.hasKin(word) && !isLonger(word, known.text)) ||
  joinsKnown(word, known);

const READING: Reading = {
  isTold,
  isDeed,
  isEmpty: (word) => EMPTY.has(word.toLowerCase()) || JOINING.test(word),
  isClass: ({ word }, known) =>
    wordsOf(known.text).some((own) => own.length >= SHORTEST_OPENING && word.toLowerCase().startsWith(own)),
};

/** How much, how far and how good: whatever these replace, they change what was done. */
const SAYS_MORE =
  /^(?:ober(?:arzt|ärzt|leit)|groß(?:kund|projekt)|haupt(?:verantw|leit)|spitzen|luxus|premium|gourmet|sterne|profi(?!l)|elite|eigenständig|selbst(?:st)?ändig|allein|erfolgreich|\p{L}+frei(?:e[mnrs]?)?$|gehoben|exklusiv|international|national|weltweit|bundesweit|\p{L}*rekord|\p{L}+stark(?:e[mnrs]?)?$|sämtlich|umfassend|hochwertig|beste[mnrs]?$|perfekt|exzellent|ausgezeichnet)/iu;

const BEHIND_NOUN = /(?<!^|[.:] )\p{Lu}\p{L}+ $/u;
const BEHIND_PREPOSITION = /(?<!\p{L})(?:an|aus|bei|für|in|mit|nach|von|wie) $/u;
const ENDING_OF_NOUNS = /(?:ung|heit|keit|schaft|ion|tät|ik|ment|nis|e[nrls]?|ern)s?$/;
const isKnownNoun = (word: string) => COMMON.has(word.toLowerCase()) || MANY.has(word.toLowerCase());

/** Every noun has a capital here, so a name is known by its place, and by the dictionary that lacks it. */
function isName({ word, before }: Said, isOrdinary?: IsOrdinary): boolean {
  if (!/^\p{Lu}/u.test(word) || !before) return false;
  if (isCity(word) && BEFORE_TOWN.test(before)) return true;
  if (isOrdinary) return !isOrdinary(word);
  return (
    !isKnownNoun(word) && (BEHIND_NOUN.test(before) || (BEHIND_PREPOSITION.test(before) && !ENDING_OF_NOUNS.test(word)))
  );
}

export function namedInGerman(
  text: string,
  own: readonly string[],
  { isOrdinary, isPart }: { isOrdinary?: IsOrdinary | undefined; isPart?: boolean | undefined },
): string[] {
  const known = knownFrom(own);
  const firm = [...text.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    if (/^\d/.test(word) || isSmallWord(word) || known.has(word)) return [];
    if (SAYS_MORE.test(word)) return word;
    if (isTold(word, known)) return [];
    const said = { word, before: text.slice(0, index), after: text.slice(index + word.length) };
    return PAPER.test(word) ||
      isLargerDeed(deedIn(word) ?? (isDeed(said) ? word.toLowerCase() : word), LARGER, known) ||
      isName(said, isOrdinary)
      ? word
      : [];
  });
  return [...firm, ...surplusIn(text, own, READING, isPart)];
}
