import { isSmallWord } from "../../../text/words";
import { isJobTitle } from "../../../trades/titles";
import { verbOf } from "../../../wording/english/verbs";
import { NUMBER_WORDS } from "../number-words";
import common from "./common-words.generated.json";
import { isLargerDeed, isListed, type Known, type LargerDeeds } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu;

const COMMON = new Set(common.en.most);
/** How much, how far and how good: everybody writes these too, and they change what was done. */
const SAYS_MORE =
  /^(?:half|quarter|double|twice|entire|whole|full|always|never|best|top|first|fast|great|excellent|expert|senior|chief|lead|head|master|officer|doctor|degree|award|national|international|world|countr|centur|decade|million|thousand|hundred|expensive|perfect|popular|famous|successful|success)/;
const MANY = new Set(common.en.many);
const isAmong = (words: ReadonlySet<string>, word: string) =>
  words.has(word) || words.has(word.replace(/(?:e?s|ed|ing)$/, ""));
const isCommon = (word: string, before: string): boolean =>
  (word.includes("-") && word.split("-").every((part) => isSmallWord(part) || isCommon(part, before))) ||
  isAmong(COMMON, word) ||
  (!isListed(before) && !isJobTitle(word) && isAmong(MANY, word));

const LARGER: LargerDeeds = [
  [
    "design built build creat develop invent programm draw drew draft writ wrote construct",
    "mak made set prepar compil fill report record",
  ],
  ["train taught teach coach mentor instruct lectur", "show guid learn explain"],
  ["hire hiring recruit employ appoint", "select"],
  ["plan organi coordinat co-ordinat schedul", "arrang book rota timetabl mak made"],
  ["pass won win approv certif examin audit achiev"],
  ["negotiat buy bought purchas sell sold"],
  ["champion direct head lead led pioneer spearhead orchestrat", "manag supervis overs charge run ran under"],
];

const BEFORE_DEED =
  /(?:^|[.,;:!?()•–—]|(?<!\p{L})(?:I|we|to|and|or|then|also|now|there|who|which|that|it|still|\p{L}+ly)) ?$/iu;
/** Whatever the word is, a deed stands there: "and match them". */
const BEFORE_PRONOUN = /^ (?:them|it|their|the|an?|its)(?!\p{L})/iu;
const BEFORE_OBJECT = /^ (?!(?:and|or)\b)[\p{L}\d("“]/u;

/** "Budget" is a deed in "I budget for two halls" and a thing in "the budget". */
function isDeed(word: string, before: string, after: string): boolean {
  if (verbOf(word, "past") || /ed$/.test(word)) return true;
  if (!BEFORE_OBJECT.test(after)) return false;
  const isVerb = BEFORE_PRONOUN.test(after) || verbOf(word, "base") || verbOf(word, "third");
  return /ing$/.test(word) || Boolean(isVerb && BEFORE_DEED.test(before));
}

/** "Didn't", "I've" */
const CONTRACTED = /(?:n['’]t|['’]\p{L}{1,2})$/u;

const isWithinSentence = (before: string) => /[\p{L}\d,;)’'] $/u.test(before);

export const namedInEnglish = (text: string, known: Known): string[] => {
  const { has, hasKin } = known;
  return [...text.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    const [before, after] = [text.slice(0, index), text.slice(index + word.length)];
    const small = word.toLowerCase().replace(CONTRACTED, "");
    if (/^\d/.test(word) || isSmallWord(small) || has(word)) return [];
    // Within a sentence nothing but a name has a capital: "Grace", "Mark", "Shell".
    if (/^\p{Lu}/u.test(word) && isWithinSentence(before) && !/^I(?!\p{L})/u.test(word)) return [word];
    if (!hasKin(word) && isLargerDeed(small, LARGER, known)) return [word];
    const isFree =
      hasKin(word) ||
      (isCommon(small, before) && !SAYS_MORE.test(small)) ||
      NUMBER_WORDS.has(small) ||
      isDeed(small, before, after);
    return isFree ? [] : [word];
  });
};
