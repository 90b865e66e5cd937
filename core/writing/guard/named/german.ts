import { isCity } from "../../../reading/words/places";
import { isSmallWord } from "../../../text/words";
import { isJobTitle } from "../../../trades/titles";
import { deedIn } from "../../../wording/german/deeds";
import { wordsOf as listOf } from "../../../wording/rule";
import { NUMBER_WORDS } from "../number-words";
import common from "./common-words.generated.json";
import { isLargerDeed, isListed, type Known, type LargerDeeds, wordsOf } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu;

/** How often and how long something is, is looked at with its times. */
/** With what is done to anything. */
const COMMON = new Set([
  ...common.de.most,
  ...listOf(
    "abstimmung bearbeitung betreuung durchführung erledigung erstellung gestaltung mitwirkung rückgang deutliche deutlicher",
  ),
]);
const MANY = new Set(common.de.many);
const LARGER: LargerDeeds = [
  [
    "entwickel entworfen entwarf gebaut baue programmier geschrieben schreib erfunden gegründet gründe",
    "gemacht mach erstell",
  ],
  ["ausgebildet geschult schule unterricht", "eingearbeitet eingelernt angeleitet anleit gezeigt erklär"],
  ["eingestellt ausgewählt"],
  ["geplant plane organisier koordinier", "plan gemacht mach"],
  ["geprüft prüfe bestanden gewonnen genehmig abgenommen"],
  ["verhandel gekauft kaufe eingekauft verkauft verkaufe gesteigert steiger"],
];

const SHORTEST_OPENING = 5;
const SHORTEST_REST = 4;
const IN_FIRST_PERSON = /(?<!\p{L})ich(?!\p{L})/iu;
const BEFORE_NOUN = /^ (?:\p{Ll}+e[mnrs]? )*\p{Lu}/u;
const BEHIND_ARTICLE = /(?<!\p{L})(?:d(?:er|ie|as|e[mns])|[ksm]?eine?[mnrs]?|ihre?[mnrs]?|\p{L}+e[mnrs]) $/iu;

/** "Köln" and "Berlin" are among the common words. */
const BEFORE_TOWN = /(?<!\p{L})(?:in|nach|aus|bei|von|zu|um) $/u;
const OPENS_DEED = /(?:^|[,;.] |(?<!\p{L})(?:und|sowie) )(?:\p{L}+e[mnrs]? )?$/u;
const WITH_OBJECT = /^ (?!(?:und|oder|sowie|mit|für|bei|in|im|an|am) )\p{L}/u;

function isCommon(word: string, before: string): boolean {
  const forms = [word.toLowerCase(), word.toLowerCase().replace(/en$/, "ung")];
  return forms.some((form) => COMMON.has(form) || (MANY.has(form) && !isListed(before) && !isJobTitle(word)));
}

/** Verbs have small letters, as adjectives do, which stand before their noun or have no ending of a verb. */
function isDeed(word: string, before: string, after: string, isOwnVoice: boolean): boolean {
  // "Einarbeitung neuer Kollegen" opens a line in place of "eingearbeitet"; as a further thing it would be other work.
  if (/^\p{Lu}/u.test(word))
    return (
      OPENS_DEED.test(before) && (deedIn(word) !== undefined || /(?:ung|en)$/.test(word)) && WITH_OBJECT.test(after)
    );
  if (/(?:t|te|ten|iert)$/.test(word) && !(BEFORE_NOUN.test(after) && /(?:te|ten)$/.test(word) && !isOwnVoice))
    return true;
  if (/[^aeiou]en$|ern$|eln$/.test(word)) return !BEFORE_NOUN.test(after);
  return isOwnVoice && /e$/.test(word) && !(BEFORE_NOUN.test(after) && BEHIND_ARTICLE.test(before));
}

/** "Meisterbrief" names a paper that "Meister" does not. */
const PAPER = /(?:brief|schein|titel|diplom|prüfung|abschluss)$/;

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
function joinsKnown(noun: string, isOwn: (part: string) => boolean): boolean {
  const isCommon = (part: string) => COMMON.has(part.toLowerCase());
  const cuts = Array.from({ length: Math.max(0, noun.length - 2 * SHORTEST_PART + 1) }, (_, at) => at + SHORTEST_PART);
  return (
    !PAPER.test(noun) &&
    cuts.some((cut) => {
      const [first, second] = [noun.slice(0, cut), noun.slice(cut)];
      const firsts = [first, first.replace(LINK, "")];
      return isOwn(second)
        ? firsts.some((part) => isOwn(part) || isCommon(part))
        : isCommon(second) && firsts.some(isOwn);
    })
  );
}

export function namedInGerman(text: string, known: Known): string[] {
  const { has, hasKin } = known;
  const isOwnVoice = IN_FIRST_PERSON.test(text);
  return [...text.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    const [before, after] = [text.slice(0, index), text.slice(index + word.length)];
    const isTold = has(word) || (hasKin(word) && !isLonger(word, known.text)) || joinsKnown(word, has);
    if (/^\d/.test(word) || isSmallWord(word) || isTold) return [];
    const isFree =
      (isCommon(word, before) && !(isCity(word) && BEFORE_TOWN.test(before))) ||
      NUMBER_WORDS.has(word.toLowerCase()) ||
      (isDeed(word, before, after, isOwnVoice) && !isLargerDeed(deedIn(word) ?? word, LARGER, known));
    return isFree ? [] : [word];
  });
}
