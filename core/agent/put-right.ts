// A correction that changes one thing in an answer: "No, thirteen", "Berlin, not Bern".
import { MONTH_NUMBERS } from "../text/calendar";
import { isSmallWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { BEGINS_ANEW, endOf, LEADS_ON, TAKES_BACK } from "./as-said";
import { numbersIn, type SpokenNumber, withoutNumbers } from "./numbers";
import { withDate } from "./periods";

/** With any other word they tell something new. */
export const AROUND_A_CORRECTION = new Set(
  `no nope it its s was is were there they i did say said meant mean think guess sorry about percent not to by that actually wait only
  just should be rather than instead of more like make change replace number put oh well the a or in at
  nein nee es das waren war sind sagte meinte doch nur ich etwa ungefähr prozent nicht um auf halt ach quatsch sondern eher statt in
  เปอร์เซ็นต์ คน เป็น ไม่ ใช่ ไม่ใช่ สิ ไม่ใช่สิ ใช่สิ ต่าง หาก ต่างหาก ค่ะ ครับ ขอ แก้ จริง ๆ แล้ว เดี๋ยว ขอโทษ เอ๊ย เอ้ย อุ๊ย โอ้ อ้อ อ๋อ จำ ผิด จำผิด ถึง
  nah scratch hold ein eine einen war ne nö na entschuldigung pardon wars wärs now jetzt inzwischen these days ja yes yeah genau hang on moment warte for für both beide beides from until till since bis von seit ab year jahr ปี`.split(
    /\s+/,
  ),
);

const LEAD = new RegExp(
  `^(?:(?:${TAKES_BACK}|and|und|${LEADS_ON}|it is|that was|they were|das war)(?!\\p{L})[,.\\s–-]*)+`,
  "iu",
);
const ARTICLE = /^(?:the|a|an|der|die|das|den|dem|ein|eine|einen|in|im|at|bei) /i;
const INSTEAD = [
  /^(?<right>.+?)[,\s]+(?:not|nicht|instead of|rather than|statt)\s+(?<wrong>.+)$/i,
  /^(?<right>.+?)\s*ไม่ใช่\s*(?<wrong>.+)$/,
  /^(?:not|nicht)\s+(?<wrong>[^,]+),\s*(?:but |sondern )?(?<right>.+)$/i,
  /^(?:not|nicht|ไม่ใช่)\s*(?<wrong>[^,\s]+)[,\s]+(?<right>\S+(?:\s\S+)?)$/i,
];

/** "The bathrooms I checked": what the answer says already is not said twice. */
function withoutKnownEnd(right: string, answer: string): string {
  const known = new Set([...wordsIn(answer), ...AROUND_A_CORRECTION]);
  const words = right.split(" ");
  const last = words.findLastIndex((word) => !wordsIn(word).every((one) => known.has(one)));
  return words.slice(0, last + 1).join(" ") || right;
}

/** "Not one a day one a week": what stands in the answer ends where the other begins. */
function withOther(answer: string, said: string): string | undefined {
  const words = (/^(?:not|nicht)\s+([^,]+)$/i.exec(said)?.[1] ?? "").split(" ");
  for (let length = words.length - 1; length > 1; length--) {
    const wrong = words.slice(0, length).join(" ");
    const at = answer.toLowerCase().indexOf(wrong.toLowerCase());
    if (at >= 0) return answer.slice(0, at) + words.slice(length).join(" ") + answer.slice(at + wrong.length);
  }
  return undefined;
}

const wholeWords = (words: string) =>
  new RegExp(`(?<![a-zäöüß])${words.replace(/[.*+?^${}()|[\]\\/]/g, "\\$&")}(?![a-zäöüß])`, "iu");

/** Where words stand in an answer, or the figure that they name: "not fifty-six", of "56". */
function placeOf(words: string, answer: string): { index: number; text: string } | undefined {
  const { 0: text, index } = wholeWords(words).exec(answer) ?? {};
  if (words && text !== undefined && index !== undefined) return { index, text };
  const [figure, ...others] = numbersIn(words);
  return figure && !others.length ? numbersIn(answer).find(({ value }) => value === figure.value) : undefined;
}

/** "The late shift, not the breakfast shift", where that stands in the answer. */
export function withInstead(answer: string, said: string): string | undefined {
  const told = said
    .trim()
    .replace(LEAD, "")
    .replace(/[.!?]+$/, "")
    // "Not the satnav, sorry, the app."
    .replace(/[,\s]+(?:sorry|i mean|i meant|entschuldigung|ich meine)[,\s]+/i, ", ");
  const other = withOther(answer, told);
  if (other) return other;
  for (const pattern of INSTEAD) {
    const { right = "", wrong = "" } = pattern.exec(told)?.groups ?? {};
    // "It was May" names the month alone.
    const put = withoutKnownEnd(right.replace(LEAD, ""), answer);
    // "Eighteen, not eight", of 2008.
    if (numbersIn(put).length === 1 && numbersIn(wrong).length === 1) continue;
    const whole = ARTICLE.test(put) === ARTICLE.test(wrong) ? placeOf(wrong, answer) : undefined;
    const gone = whole ?? placeOf(wrong.replace(ARTICLE, ""), answer);
    if (!gone || !put) continue;
    const words = whole ? put : put.replace(ARTICLE, "");
    const news = /(?:^|[.!?] )$/.test(answer.slice(0, gone.index))
      ? words.charAt(0).toUpperCase() + words.slice(1)
      : words;
    // "A scanner" and "an app".
    const before = answer
      .slice(0, gone.index)
      .replace(/\ban? $/i, (article) => `${article[0]}${/^[aeio]/i.test(news) ? "n" : ""} `);
    return before + news + answer.slice(gone.index + gone.text.length);
  }
  return undefined;
}

/** Words of one of these sorts take the place of each other. */
const SORTS: readonly ReadonlySet<string>[] = [
  new Set([...MONTH_NUMBERS.keys()].filter((name) => name.length > 2)),
  new Set("half third quarter fifth tenth hälfte drittel viertel fünftel zehntel ครึ่ง".split(" ")),
  new Set("once twice einmal zweimal dreimal viermal fünfmal".split(" ")),
  new Set("daily weekly monthly yearly täglich wöchentlich monatlich jährlich".split(" ")),
];

/** "No, July": of two months one is wrong, and people put right what they said last. */
function withOfSameSort(answer: string, said: string): string | undefined {
  const known = new Set(wordsIn(answer));
  const [right = "", ...others] = wordsIn(said).filter((word) => !AROUND_A_CORRECTION.has(word) && !known.has(word));
  const sort = SORTS.find((words) => words.has(right));
  const wrong = wordsIn(answer).findLast((word) => sort?.has(word));
  if (others.length || !wrong) return undefined;
  const [at, from] = [answer.toLowerCase().lastIndexOf(wrong), said.toLowerCase().indexOf(right)];
  return answer.slice(0, at) + said.slice(from, from + right.length) + answer.slice(at + wrong.length);
}

const DENIES = /(?:\bnot|\bnicht|instead of|statt|did i say|ไม่ใช่) ?$/i;

/** "Twenty two", said of 2023, is 2022. */
const CENTURY = 100;
const isYear = (value: number) => value > 1_900 && value < 2_100;
const valueFor = (wrong: SpokenNumber, { value }: SpokenNumber) =>
  isYear(wrong.value) && value < CENTURY ? wrong.value - (wrong.value % CENTURY) + value : value;
function inPlaceOf(wrong: SpokenNumber, right: SpokenNumber): string {
  if (/^\d+$/.test(wrong.text) && valueFor(wrong, right) !== right.value) return String(valueFor(wrong, right));
  const text = right.text.toLowerCase();
  return /^\p{Lu}/u.test(wrong.text) ? text.charAt(0).toUpperCase() + text.slice(1) : text;
}

/** "No, twenty, not thirty": undefined when it tells something new, or it is not clear which number is meant. */
function withNumber(answer: string, said: string): string | undefined {
  const answered = new Set(wordsIn(answer));
  const told = wordsIn(withoutNumbers(said));
  if (told.some((word) => !AROUND_A_CORRECTION.has(word) && !answered.has(word))) return undefined;
  const present = numbersIn(answer);
  const standing = ({ value }: SpokenNumber) =>
    present.find((one) => one.value === value || one.value === value * 1_000) ??
    present.find((one) => isYear(one.value) && one.value % CENTURY === value);
  const numbers = numbersIn(said);
  const denied = numbers.find(
    // "No: sixty" in Thai says no to what was read back, and not to the sixty.
    (number) => DENIES.test(said.slice(0, number.index)) && (numbers.length > 1 || standing(number) !== undefined),
  );
  const [right, ...others] = numbers.filter((number) => number !== denied && !standing(number));
  const wrong = denied && standing(denied);
  // "No, nine", said of nine people.
  if (!right && !denied && numbers.length === 1 && !ONLY_THAT.test(said)) return answer;
  if (!right || others.length || numbers.length > (denied ? 2 : 1)) return undefined;

  const beside = neighbours(said, right);
  const likeness = (number: SpokenNumber) =>
    neighbours(answer, number).filter((word, at) => word && word === beside[at]).length;
  // Else it is the one that was said last.
  const meant = wrong ?? present.toReversed().sort((one, other) => likeness(other) - likeness(one))[0];
  if (!meant) return undefined;
  // "One student" is not one of the eight.
  const [, counted = ""] = beside;
  if (answered.has(counted) && !AROUND_A_CORRECTION.has(counted) && !neighbours(answer, meant).includes(counted))
    return undefined;
  const article = /\ba $/i.test(said.slice(0, right.index)) && !/\ba $/i.test(answer.slice(0, meant.index)) ? "a " : "";
  // "Eight, not nine thousand" means thousands too.
  const magnitude = MAGNITUDE.test(right.text) ? "" : (MAGNITUDE.exec(meant.text)?.[0] ?? "");
  return answer.slice(0, meant.index) + article + inPlaceOf(meant, right) + magnitude + answer.slice(endOf(meant));
}
const ONLY_THAT = /(?<!\p{L})(?:just|only|nur|bloß)(?!\p{L})|แค่/iu;
const MAGNITUDE = / (?:hundred|thousand|million|hundert|tausend|millionen)$/i;

/** The words before and behind a number. */
const neighbours = (text: string, number: SpokenNumber): (string | undefined)[] => [
  wordsIn(text.slice(0, number.index)).at(-1),
  wordsIn(text.slice(endOf(number)))[0],
];

/** "It was twenty two", "thirteen, I forgot one": the figure that is nearest to it was wrong. */
const AT_MOST_TIMES = 2;
const ADDS_TO = /^\P{L}*(?:and|plus|also|und|auch|dazu|แล้วก็|และ|อีก)(?![\p{L}\p{M}])/iu;
export function withOtherFigure(answer: string, told: string): string | undefined {
  // "Fifteen, I always forget one." Thai sets a blank for the comma.
  const parts = told.split(/[,;]\s*|(?<=[\u0e00-\u0e7f])\s+/);
  const said = parts.slice(0, parts.findIndex((part) => numbersIn(part).length > 0) + 1).join(" ");
  const standing = numbersIn(answer);
  const all = isOnlyFigures(said) ? numbersIn(said) : [];
  // "Six to eight. – Sorry, five to seven."
  if (all.length > 1 && all.length === standing.length)
    return standing.reduceRight(
      (text, one, at) => text.slice(0, one.index) + (all[at]?.text ?? "") + text.slice(endOf(one)),
      answer,
    );
  const [right, ...others] = numbersIn(said);
  if (!right || others.length || ADDS_TO.test(said) || standing.some(({ value }) => value === right.value))
    return undefined;
  const isIntroduced = wordsIn(said.slice(0, right.index)).every((word) => AROUND_A_CORRECTION.has(word));
  const [counted = ""] = /^\s*[\p{L}\p{M}]/u.test(said.slice(endOf(right))) ? wordsIn(said.slice(endOf(right))) : [];
  // "Three drivers" are no other ten rooms.
  const isOfSame =
    !counted || isSmallWord(counted) || AROUND_A_CORRECTION.has(counted) || wordsIn(answer).includes(counted);
  if (!isIntroduced || !isOfSame) return undefined;
  const timesOff = (one: SpokenNumber) => {
    const [less = 0, more = 0] = [one.value, valueFor(one, right)].sort((first, second) => first - second);
    return isYear(one.value) === isYear(valueFor(one, right)) ? more / less : Number.POSITIVE_INFINITY;
  };
  const [wrong] = standing.sort((one, other) => timesOff(one) - timesOff(other));
  if (!wrong || timesOff(wrong) > AT_MOST_TIMES) return undefined;
  return answer.slice(0, wrong.index) + inPlaceOf(wrong, right) + answer.slice(endOf(wrong));
}

const TO = /^\s*(?:to|or|bis|oder|-|–|ถึง|หรือ)\s*$/i;
/** "Five to six, not fifty-six": together they are one figure. */
function withRange(answer: string, said: string): string | undefined {
  const [least, most] = numbersIn(said);
  const [wrong, ...others] = numbersIn(answer);
  if (!least || !most || !wrong || others.length || !TO.test(said.slice(endOf(least), most.index))) return undefined;
  const isOther = wordsIn(withoutNumbers(said)).some((word) => !AROUND_A_CORRECTION.has(word));
  const range = said.slice(least.index, endOf(most));
  return isOther ? undefined : answer.slice(0, wrong.index) + range + answer.slice(endOf(wrong));
}

/** The answer with one word put right: "No, thirteen", "Berlin, not Bern"; undefined when it says more or something else. */
export const putRight = (answer: string, said: string): string | undefined =>
  withInstead(answer, said) ??
  withRange(answer, said) ??
  withDate(answer, said, (word) => AROUND_A_CORRECTION.has(word)) ??
  withNumber(answer, said) ??
  withOfSameSort(answer, said) ??
  withOtherFigure(answer, said);

/** "And my brother too": how somebody goes on with what was read back. */
const GOES_ON =
  /^(?:(?:oh|ach(?: so)?|ah|och|อ๋อ|อ้อ)[\s,]*)?(?:and|und|plus|also|auch|แล้วก็|และ)(?:[\s,]|(?=[\u0e00-\u0e7f]))|\s(?:too|as well|auch|auch noch)[.!]*$|ด้วย(?:ค่ะ|ครับ|คะ)?$/i;

export const goesOn = (said: string): boolean => GOES_ON.test(said);

/** "Covers, not does." */
const THIS_NOT_THAT =
  /^\P{L}*(?!(?:yes|yeah|ok|sorry|please|ja|gut|bitte),)[\p{L}\p{M}]+(?: [\p{L}\p{M}]+)?, (?:not|nicht) (?!now|yet|today|jetzt|heute)(?:\p{L}+ )?\p{L}+(?=[.,!]|$)/iu;
export const namesBoth = (said: string): boolean => THIS_NOT_THAT.test(said);
const REPENTS =
  /(?:sorry|my mistake|i got that wrong|entschuldigung|pardon|vertan|verzählt|(?:จำ|พูด|บอก)ผิด(?:ไป)?|ขอโทษ)(?:ครับ|ค่ะ)?[\s.!]*$/iu;
/** "No, from 2012", "twice, sorry", "it is not called that": what was read back may not be saved as it stands. */
export const contradicts = (answer: string, said: string): boolean =>
  (said.replace(BEGINS_ANEW, "") !== said && !goesOn(said)) ||
  REPENTS.test(said) ||
  THIS_NOT_THAT.test(said) ||
  (DENIAL.test(said) && sharedStems(stemsOf(answer), stemsOf(said)) > 0);

/** Whether somebody only puts right what they have said: "Scratch that, three hours". */
export const corrects = (answer: string, said: string): boolean =>
  (said.replace(BEGINS_ANEW, "") !== said || DENIAL.test(said) || countsAgain(answer, said) || isOnlyFigures(said)) &&
  putRight(answer, said) !== undefined;

/** "Ten people. – Twelve." */
const isOnlyFigures = (said: string) =>
  numbersIn(said).length > 0 && wordsIn(withoutNumbers(said)).every((word) => AROUND_A_CORRECTION.has(word));

/** "Two weeks. – Um, three weeks." */
const countsAgain = (answer: string, said: string) =>
  numbersIn(said).length === 1 && sharedStems(stemsOf(withoutNumbers(said)), stemsOf(answer)) > 0;
const DENIAL = /(?:^|\s)(?:not|nicht)\s|ไม่ใช่/i;

const lettersIn = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{M}]/gu, "");
/** "It's Osei-Mensah with a hyphen": the same letters, joined or written otherwise. */
export function respeltName(name: string, said: string): string | undefined {
  const parts = name.split(" ");
  const spans = parts.flatMap((_, at) => [1, 2, 3].map((length) => parts.slice(at, at + length).join(" ")));
  for (const word of said.match(/\p{Lu}[\p{L}\p{M}'’-]+/gu) ?? []) {
    const same = spans.find((span) => span !== word && lettersIn(span) === lettersIn(word));
    if (same) return name.replace(same, word);
  }
  return undefined;
}

/** "Grip, with a G" */
const WITH_LETTER = /(?<!\p{L})(?:with (?:an? )?|mit |ohne |without (?:an? )?)\p{L}(?!\p{L})/iu;

/** "B M D", "Grip, with a G": the word of as many letters and nearly the same is what was misheard. */
export function respelt(answer: string, said: string): string | undefined {
  const letters = /(?<!\p{L})\p{L}(?:[ .-]+\p{L}(?!\p{L})){2,}/u
    .exec(said)?.[0]
    .replace(/[^\p{L}]/gu, "")
    .toUpperCase();
  const word = letters ?? (WITH_LETTER.test(said) ? /\p{Lu}\p{L}{2,}/u.exec(said)?.[0] : undefined) ?? "";
  const alike = (other: string) =>
    other !== word &&
    [...other].filter((one, at) => one.toLowerCase() === word[at]?.toLowerCase()).length * 2 > other.length;
  const near = (answer.match(/\p{L}+/gu) ?? []).find((other) => other.length === word.length && alike(other));
  return near && answer.replace(near, word);
}
