import { isSmallWord } from "../../../text/words";
import { verbOf } from "../../../wording/english/verbs";
import { wordsOf as listOf } from "../../../wording/rule";
import { NUMBER_WORDS } from "../number-words";
import { isLargerDeed, type Known, type LargerDeeds } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu;

/** What joins words, and what any work has. How often and how long something is, is looked at with its times. */
const SAYS_NOTHING = new Set(
  listOf(`about across after again against alongside although am among anything around available away back
    because been before behind being below between but came can cannot could did didn't done don't down due during either else
    everything few further had he her here him his however if including inclusive itself just later like many may more myself
    near nearly next nor now of off one onto or other others our out overall own per plus previous previously rather same several
    she should since single so some something still such take taken then therefore they them themselves their those though
    through throughout thus till together too took toward towards under until unless up upon us usually various via
    whatever whenever whereas whether which while who whom whose will with within without would yet i'm i've i'd i'll it's we've
    based bent busy current currently different given goes got known needed go going keep become clock ongoing round run runs present related relevant required sat seen
    spent stand stood take took used
    activities activity area areas basis building buildings colleague colleagues call calls crew customer customers detail details equipment error errors experience form job jobs kind lesson lessons kinds matter
    matters member members meeting meetings need needs number order orders part parts people person place position process processes project projects
    range role roles set shift shifts site system systems task tasks team teams thing things time times tool tools type types use vehicle vehicles way ways
    work works everyday routine regular regularly daily hourly weekly monthly quarterly yearly annual annually minute minutes
    hour hours day days night nights week weeks weekend weekends month months year years today mainly mostly`),
);
const EVERY_TIME = /^every (?:minute|hour|day|night|morning|evening|week|weekend|month|quarter|year|season)/i;

const LARGER: LargerDeeds = [
  [
    "design built build creat develop invent programm draw drew draft writ wrote construct",
    "mak made set prepar compil fill",
  ],
  ["train taught teach coach mentor instruct lectur", "show guid learn explain"],
  ["hire hiring recruit employ appoint", "select"],
  ["plan organi coordinat co-ordinat schedul", "arrang book rota timetabl mak made"],
  ["pass won win approv certif examin audit achiev"],
  ["negotiat buy bought purchas sell sold"],
  ["champion direct head lead led pioneer spearhead orchestrat", "manag supervis overs charge run ran"],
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

const isWithinSentence = (before: string) => /[\p{L}\d,;)’'] $/u.test(before);

export const namedInEnglish = (text: string, known: Known): string[] => {
  const { has, hasKin } = known;
  return [...text.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    const [before, after] = [text.slice(0, index), text.slice(index + word.length)];
    const small = word.toLowerCase().replaceAll("’", "'");
    if (/^\d/.test(word) || isSmallWord(word) || has(word)) return [];
    // Within a sentence nothing but a name has a capital: "Grace", "Mark", "Shell".
    if (/^\p{Lu}/u.test(word) && isWithinSentence(before) && !/^I(?!\p{L})/u.test(word)) return [word];
    const isFree =
      hasKin(word) ||
      SAYS_NOTHING.has(small) ||
      NUMBER_WORDS.has(small) ||
      EVERY_TIME.test(word + after) ||
      (isDeed(small, before, after) && !isLargerDeed(small, LARGER, known));
    return isFree ? [] : [word];
  });
};
