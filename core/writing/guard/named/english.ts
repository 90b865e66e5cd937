import { isSmallWord } from "../../../text/words";
import { verbOf } from "../../../wording/english/verbs";
import { wordsOf as listOf } from "../../../wording/rule";
import { type Reading, type Said, surplusIn } from "./surplus";
import { isLargerDeed, knownFrom, type LargerDeeds } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu;

/** How much, how far and how good: whatever these replace, they change what was done. */
const SAYS_MORE =
  /^(?:half|quarter|double|twice|entire|whole|full|always|never|best|top|first|fast|great|excellent|expert|senior|chief|lead|head|master|officer|doctor|degree|award|single-hand|independent|sole|flawless|national|international|world|countr|centur|decade|million|thousand|hundred|expensive|perfect|popular|famous|successful|success|luxur|premium|gourmet|elite|upscale)/;

/** What any work has. */
const EMPTY = new Set(
  listOf(`have has had having do does did done doing make made making get got getting put take took taken taking keep kept keeping give gave given giving round clock times such role position current currently previously therefore where experience experienced
    go went going be being sure stuff thing things lot lots also really always work works worked working task tasks duty duties
    job jobs carry carried carrying out perform performed provide provided providing handle handled handling use used using
    goods item items site place people person staff colleague colleagues including ensure ensured ensuring all any some other
    there while so up down off out well as own both each every regular regularly various within across via during through along around
    between under before after without against toward towards about if level levels together alongside jointly mostly mainly usually partly sometimes occasionally again afterwards whenever until their them they his her him us part parts text writing preparing`),
);

const LARGER: LargerDeeds = [
  [
    "design built build creat develop invent programm draft writ wrote construct",
    "mak made set prepar compil fill report record",
  ],
  ["train taught teach coach mentor instruct lectur", "show guid learn explain"],
  ["hire hiring recruit appoint", "select"],
  ["plan organi coordinat co-ordinat schedul", "arrang book rota timetabl appointment invit mak made"],
  ["pass won win approv certif examin audit achiev"],
  ["introduc launch establish", "start begin began chang switch set bring brought new replac"],
  ["analys analyz", "examin test check stud evaluat review look assess measur"],
  ["negotiat buy bought purchas sell sold"],
  ["champion direct head lead led pioneer spearhead orchestrat", "manag supervis overs charge run ran under"],
];

const BEFORE_DEED =
  /(?:^|[.,;:!?()•–—]|(?<!\p{L})(?:I|we|to|and|or|then|also|now|there|who|which|that|it|still|\p{L}+ly)) ?$/iu;
/** Whatever the word is, a deed stands there: "and match them". */
const BEFORE_PRONOUN = /^ (?:them|it|their|the|an?|its)(?!\p{L})/iu;
const BEFORE_OBJECT = /^ (?!(?:and|or|at|in|on|from|of|by)\b)[\p{L}\d("“]/u;

/** "Budget" is a deed in "I budget for two halls" and a thing in "the budget". */
function isDeed({ word, before, after }: Said): boolean {
  if (verbOf(word, "past") || /ed$/.test(word)) return true;
  if (!BEFORE_OBJECT.test(after)) return false;
  const isVerb = BEFORE_PRONOUN.test(after) || verbOf(word, "base") || verbOf(word, "third");
  return Boolean((isVerb || /ing$/.test(word)) && BEFORE_DEED.test(before));
}

/** "Didn't", "I've" */
const CONTRACTED = /(?:n['’]t|['’]\p{L}{0,2})$/u;
const bare = (word: string) => word.toLowerCase().replace(CONTRACTED, "");

const OWN_BEFORE = /([\p{L}\d][\p{L}\d'’-]*) $/u;
const ENDS_PHRASE = /^(?:$|[.,;:)]| (?:and|or|at|by|for|from|in|of|on|to|with|using)(?!\p{L}))/iu;

const READING: Reading = {
  isTold: (word, { has, hasKin }) => has(word) || hasKin(word),
  isDeed,
  isClass: ({ word, before, after }, known) => {
    const [, own = ""] = OWN_BEFORE.exec(before) ?? [];
    return (
      !isDeed({ word, before, after }) &&
      !isSmallWord(own) &&
      known.has(own) &&
      ENDS_PHRASE.test(after) &&
      !/ly$/.test(word)
    );
  },
  isEmpty: (word) => EMPTY.has(bare(word)) || isSmallWord(bare(word)),
};

/** "At amazon" names an employer, too. */
const COMMON_PLACE = /^(?:home|night|work|school|sea|lunch|weekends|least|once|speed|height|\p{L}+s)$/iu;

const isWithinSentence = (before: string) => /[\p{L}\d,;)’'] $/u.test(before);

export function namedInEnglish(text: string, own: readonly string[], isPart?: boolean): string[] {
  const known = knownFrom(own);
  const firm = [...text.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    const small = bare(word);
    if (/^\d/.test(word) || isSmallWord(small) || known.has(word)) return [];
    // Within a sentence nothing but a name has a capital: "Grace", "Mark", "Shell".
    const isName =
      (/^\p{Lu}/u.test(word) && isWithinSentence(text.slice(0, index)) && !/^I(?!\p{L})/u.test(word)) ||
      (/(?<!\p{L})at $/u.test(text.slice(0, index)) && !known.hasKin(word) && !COMMON_PLACE.test(word));
    return isName || (!known.hasKin(word) && (SAYS_MORE.test(small) || isLargerDeed(small, LARGER, known))) ? word : [];
  });
  return [...firm, ...surplusIn(text, own, READING, isPart)];
}
