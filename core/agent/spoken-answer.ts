// An answer grows while somebody speaks: they put it right in the same breath, add to it, or correct what was read back.
import { MONTH_NUMBERS } from "../text/calendar";
import type { LanguageCode } from "../text/language";
import { isSmallWord, sharedStems, stemsOf, wordsIn } from "../text/words";
import { numbersIn, type SpokenNumber, withDigits, withoutNumbers } from "./numbers";
import { overPause } from "./pauses";
import { datedBy, datesIn, withDate } from "./periods";

type Patterns = Readonly<Record<LanguageCode, RegExp>>;

/** "Er" and "um" are German words. */
const FILLERS: Patterns = {
  en: /(?<![\p{L}\p{N}])(?:u+h+m*|u+m+|e+r+m*|h+m+|sweetheart|sweetie|darling|dearie)(?![\p{L}\p{N}])[,.]?\s*/giu,
  de: /(?<![\p{L}\p{N}])(?:u+h+m*|h+m+|ä+h+m*)(?![\p{L}\p{N}])[,.]?\s*/giu,
  // And the particles of courtesy.
  th: /(?:เอ่อ|อืม|อ๋อ)\s*|(?<=[\u0e00-\u0e7f\d]\s?)(?:นะ)?(?:ค่ะ|คะ|ครับ|จ้ะ)(?=[\s,.]|$)/g,
};

const withoutFillers = (said: string, language: LanguageCode) => said.replace(FILLERS[language], "");

/** How people take a run-up. */
const RUN_UPS: Patterns = {
  en: /^(?:(?:well|o+h (?:my |good )?(?:lord|god|gosh|dear)|gosh|blimey|o+h|ah|right|hey|yeah|ok|cool|okay|so|and|but|now|let me (?:think|see)|you know|i (?:already )?told you|as i was saying|make it|(?:write|add|put in|mention)(?: also| too)? that)[, ]+)+(?=\S)/gi,
  de: /^(?:(?:na ja|naja|tja|ach|ja(?=,? also)|also|und|aber|(?:schreib|schreiben sie|ergänzen sie)(?: bitte)?(?: noch)?(?: dazu)?,? dass|wissen sie|hab\S* ich (?:doch |schon )*gesagt)[, ]+)+(?=\S)/gi,
  th: /^(?:ก็|บอกแล้วไง)\s*(?=\S)/g,
};

/** "I don't know, maybe ten", "can't say exactly but a lot". */
const DOUBT =
  /(?:i (?:do not|don['’]t) know|dunno|not sure|(?:i )?can['’]?t (?:say|tell you)|(?:ich |das )?weiß (?:ich )?nicht|(?:das |genau )?kann ich (?:es )?nicht sagen|ไม่รู้สิ?|บอกไม่ได้)(?: exactly| genau|แน่นอน)?[,. ]*(?:(?:but|aber|แต่)\s*|(?=(?:maybe|like|perhaps|about|around|probably|roughly|vielleicht|etwa|ungefähr|so um|so|ประมาณ|น่าจะ)(?!\p{L})))/giu;

/** What somebody said as it is written down: their words without the "um", as a sentence. */
export function tidied(said: string, language: LanguageCode): string {
  const plain = withoutFillers(said, language).replace(/\s+/g, " ").trim().replace(RUN_UPS[language], "");
  const text = plain.replace(/^["“„]([^"“”„]+)["“”][.]?$/, "$1");
  if (!/[\p{L}\p{N}]/u.test(text)) return "";
  const sentence = (text.charAt(0).toUpperCase() + text.slice(1)).replace(/[,;:\s]+$/, "");
  return language === "th" || /[.!?…]$/.test(sentence) ? sentence : `${sentence}.`;
}

const TAKES_BACK =
  "no|nope|nah|wait|hold on|hang on|oh|oops|sorry|i mean|i meant|i said|actually|rather|make (?:that|it)|scratch that|correction|" +
  "nein|nee|ne|nö|ach|äh|halt|moment|quatsch|entschuldigung|ich meine|ich meinte|doch|besser gesagt|" +
  "ไม่ใช่|เอ๊ย|เอ้ย|อุ๊ย|อ้อ|หมายถึง|ขอโทษ|เดี๋ยว";
/** "It was". */
const LEADS_ON = "it was|it's|it should be|there were|es waren|es war|das waren|เป็น";
/** Between two numbers: a few words of what was counted, then the second thought. */
const SECOND_THOUGHT = new RegExp(
  `^((?: [\\p{L}\\p{M}]+){0,4}?|(?:-odd|กว่า)?[\\u0E00-\\u0E7F]{0,12}?)[,.\\s–-]*(?:(?:or|and|oder|und) )?(?:(?<![a-zäöüß])(?:${TAKES_BACK})(?:สิ)?(?:ค่ะ|ครับ|คะ)?(?:[,.\\s–-]+|$|(?=[\\u0E00-\\u0E7F])))+(?:(?:${LEADS_ON})\\s*)?$`,
  "iu",
);
/** How a number begins. */
const SPELT =
  "one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|\\p{L}+teen|twenty|thirty|forty|fifty|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf|\\p{L}+zehn|\\p{L}+zig";
/** "No complaints since then" takes nothing back. */
const BEGINS_ANEW = new RegExp(
  `^\\P{L}*(?:(?:(?:yes|ja|no|nope|nein|nee)(?=[,.]|\\s+(?:less|fewer|more than|no|i|we|it|it's|just|only|nur|bloß|he|she|they|there|that|this|my|our|ich|wir|es|das|die|\\d+|${SPELT}|${TAKES_BACK}|es ware?n?)(?!\\p{L}))|(?!(?:no|nope|nein|nee)(?!\\p{L}))(?:${TAKES_BACK})|ใช่)(?:สิ)?(?:ค่ะ|ครับ|คะ)?(?!\\p{L})[,.\\s–-]*)+`,
  "iu",
);

/** "I don't know, maybe fifteen people, no, wait, fourteen": without the doubt and the figure that was taken back. */
export const repaired = (text: string): string =>
  withoutWrongNumbers(withoutWrongDates(text.replace(DOUBT, "").replace(RETRACED, "")));

/** Something was taken back, and she has not understood what. */
export const isHalfRepaired = (text: string): boolean => TAKEN_BACK.test(text);
const TAKEN_BACK =
  /(?<=\S[\s,.]+)(?:(?:no|oh)[, ]+(?:wait|hang on|hold on|sorry)|scratch that|(?:äh[, ]+)?(?:nee|nein)[, ]+(?:halt|warte|moment|quatsch|doch)|เอ๊ย|ไม่ใช่สิ)(?![\p{L}\p{M}])/iu;

const ONLY_TAKES_BACK = new RegExp(
  `^[,.\\s–-]*(?:(?:or|and|oder|und)\\s)?(?:(?:${TAKES_BACK})(?:สิ)?(?:ค่ะ|ครับ|คะ)?[,.\\s–-]*)+$`,
  "iu",
);

/** Nobody changes their mind more often in one breath, and each time all is read again. */
const MOST_REPAIRS = 6;

/** "June 2014, no, July 2014 till November." */
function withoutWrongDates(text: string, times = MOST_REPAIRS): string {
  const dates = times ? datesIn(text) : [];
  for (const [at, wrong] of dates.entries()) {
    const right = dates[at + 1];
    if (!right || !wrong.month || !right.month) continue;
    if (ONLY_TAKES_BACK.test(text.slice(wrong.index + wrong.text.length, right.index)))
      return withoutWrongDates(text.slice(0, wrong.index) + text.slice(right.index), times - 1);
  }
  return text;
}

/** "Five and me, I mean." */
const AFTERTHOUGHT = /^(.*\S)[,\s]+(i mean|i meant|mein(?:e|te)? ich)[.!]?$/i;

/** What was said without the "um" and what was taken back in the same breath. */
export const plainly = (heard: string, language: LanguageCode): string =>
  repaired(withoutFillers(heard, language).trim()).replace(AFTERTHOUGHT, "$2 $1") || heard;

/** "… but don't write that down": what came before it is for her ears only. */
const DISOWNS =
  /[,\s]*(?:(?:but|and|aber|und|แต่)[,\s]*)?(?:(?:please|bitte) )?(?:(?:don['’]?t|do not|no need to) (?:put|write|mention|include|add|say|save) (?:that|it|this)(?: bit| part)?(?: down| in| anywhere)*(?: as (?:a|my) \w+)?|leave (?:that|it) out|(?:that|it) does(?:n['’]?t| not) (?:need|have) to (?:go|be) in(?: there)?|das (?:muss|soll|braucht|gehört) (?:aber |da |dort |ja )*nicht (?:da )?(?:rein|hinein|mit rein|stehen)|(?:schreiben|speichern|erwähnen) sie das (?:aber |bitte |lieber )*nicht(?: auf| rein| hin)?|schreib das (?:aber |bitte |lieber )*nicht(?: auf| rein| hin)?|das (?:aber |bitte |lieber )*nicht (?:\p{L}*schreiben|erwähnen)|(?:(?<=^|[,\s])das lassen sie|lassen sie das) (?:aber |bitte |lieber )*weg|(?:ไม่ต้อง|อย่า)(?:ใส่|เขียน|จด|บันทึก)(?:ตรงนี้|อันนี้|ไป|ลงไป)?)(?:นะ)?(?:คะ|ค่ะ|ครับ)?[.!]*$/iu;

/** "Don't put that in", "leave the French out", "das lassen Sie lieber weg". */
const LEAVES_OUT =
  /\b(?:don['’]?t|do not|no need to) (?:put|write|mention|include|add|say)\b|\b(?:leave|take|keep|cut) .*\bout\b|^\P{L}*(?:(?:no|actually|nein|ach|doch)[,\s]+)*(?:remove|delete|drop|scratch) |\bstreichen\b|\bweg ?lassen|\b(?:lass|lassen|nehm|nimm|streich)\S*\b.*\b(?:weg|raus)\b|\bnicht (?:da |dort )?(?:drin|rein|dabei|mit rein)(?:haben|stehen| |$)|\bnicht (?:rein|hin|mit|auf)?(?:schreiben|erwähnen)|\b(?:not|wasn['’]?t|isn['’]?t|don['’]?t want .*) in (?:there|it|my)\b|ไม่ต้อง(?:ใส่|เขียน|บันทึก)|อย่า(?:ใส่|เขียน)|(?:ตัด|เอา).*ออก/iu;
export const leavesOut = (said: string): boolean => LEAVES_OUT.test(said);

/** "Python, SQL. Actually remove SQL": "" when nothing is left. */
export function withoutDisowned(said: string, language: LanguageCode): string {
  const { index } = DISOWNS.exec(said) ?? {};
  const at = said.search(/(?<=[.!?;,])\s+[^.!?;,]+[.!?;,]*$/);
  if (!index)
    return (at > 0 && leavesOut(said.slice(at)) && without(said.slice(0, at), said.slice(at), language)) || said;
  return said
    .slice(0, index)
    .split(SMALLER_PART)
    .slice(0, -1)
    .join("")
    .replace(/[\s,;]+$/, "");
}

/** "Until, wait, until June." */
const RETRACED = new RegExp(`(?<!\\p{L})(\\p{L}{2,})[,. ]+(?:(?:${TAKES_BACK}|warte)[,. ]+)+(?=\\1(?!\\p{L}))`, "giu");

function withoutWrongNumbers(text: string, times = MOST_REPAIRS): string {
  const numbers = times ? numbersIn(text) : [];
  for (const [at, wrong] of numbers.entries()) {
    const right = numbers[at + 1];
    if (!right) break;
    const thought = SECOND_THOUGHT.exec(text.slice(endOf(wrong), right.index));
    if (!thought) continue;
    // "Twenty-odd rooms": the "odd" goes with the twenty.
    const counted = (thought[1] ?? "").replace(/^(?:-odd|กว่า)/, "").replace(/ (?:and|or|und|oder)$/i, "");
    const behind = text.slice(endOf(right));
    const isRepeated = !counted || behind.toLowerCase().startsWith(counted.toLowerCase());
    return withoutWrongNumbers(
      text.slice(0, wrong.index) + right.text + (isRepeated ? "" : counted) + behind,
      times - 1,
    );
  }
  return text;
}

const endOf = ({ index, text }: SpokenNumber) => index + text.length;

/** An answer and what the person says to it later. */
export function continued(begun: string, text: string, language: LanguageCode): string {
  const whole = overPause(begun, text, language);
  return whole ? tidied(whole, language) : `${begun} ${tidied(text, language)}`.trim();
}

/** With any other word they tell something new. */
const AROUND_A_CORRECTION = new Set(
  `no it its s was is were there they i did say said meant mean think guess sorry about percent not to by that actually wait only
  just should be rather than instead of more like make change replace number put oh well the a or in at
  nein nee es das waren war sind sagte meinte doch nur ich etwa ungefähr prozent nicht um auf halt ach quatsch sondern eher statt in
  เปอร์เซ็นต์ คน เป็น ไม่ ใช่ ไม่ใช่ สิ ไม่ใช่สิ ใช่สิ ต่าง หาก ต่างหาก ค่ะ ครับ ขอ แก้ จริง ๆ แล้ว เดี๋ยว ขอโทษ เอ๊ย เอ้ย
  nah scratch hold ein eine einen war ne nö na now jetzt inzwischen these days ja yes yeah genau hang on moment warte for für both beide beides from until till since bis von seit ab year jahr ปี`.split(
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

/** "The late shift, not the breakfast shift", where that stands in the answer. */
function withInstead(answer: string, said: string): string | undefined {
  const told = said
    .trim()
    .replace(LEAD, "")
    .replace(/[.!?]+$/, "")
    // "Not the satnav, sorry, the app."
    .replace(/[,\s]+(?:sorry|i mean|i meant|entschuldigung|ich meine)[,\s]+/i, ", ");
  for (const pattern of INSTEAD) {
    const { right = "", wrong = "" } = pattern.exec(told)?.groups ?? {};
    const put = withoutKnownEnd(right.replace(ARTICLE, ""), answer);
    const gone = answer.toLowerCase().includes(wrong.toLowerCase()) ? wrong : wrong.replace(ARTICLE, "");
    const at = gone ? answer.toLowerCase().indexOf(gone.toLowerCase()) : -1;
    if (at < 0) continue;
    // "A scanner" and "an app".
    const before = answer
      .slice(0, at)
      .replace(/\ban? $/i, (article) => `${article[0]}${/^[aeio]/i.test(put) ? "n" : ""} `);
    return before + put + answer.slice(at + gone.length);
  }
  return undefined;
}

/** Words of one of these sorts take the place of each other. */
const SORTS: readonly ReadonlySet<string>[] = [
  new Set([...MONTH_NUMBERS.keys()].filter((name) => name.length > 2)),
  new Set("half third quarter fifth tenth hälfte drittel viertel fünftel zehntel ครึ่ง".split(" ")),
];

/** "No, July": of two months one is wrong, and people put right what they said last. */
function withOfSameSort(answer: string, said: string): string | undefined {
  const [right = "", ...others] = wordsIn(said).filter((word) => !AROUND_A_CORRECTION.has(word));
  const sort = SORTS.find((words) => words.has(right));
  const wrong = wordsIn(answer).findLast((word) => sort?.has(word));
  if (others.length || !wrong) return undefined;
  const [at, from] = [answer.toLowerCase().lastIndexOf(wrong), said.toLowerCase().indexOf(right)];
  return answer.slice(0, at) + said.slice(from, from + right.length) + answer.slice(at + wrong.length);
}

const DENIES = /(?:\bnot|\bnicht|instead of|statt|did i say|ไม่ใช่) ?$/i;

/** "No, twenty, not thirty": undefined when it tells something new, or it is not clear which number is meant. */
function withNumber(answer: string, said: string): string | undefined {
  const answered = new Set(wordsIn(answer));
  const told = wordsIn(withoutNumbers(said));
  if (told.some((word) => !AROUND_A_CORRECTION.has(word) && !answered.has(word))) return undefined;
  const present = numbersIn(answer);
  const standing = ({ value }: SpokenNumber) =>
    present.find((one) => one.value === value || one.value === value * 1_000);
  const numbers = numbersIn(said);
  const denied = numbers.find(({ index }) => DENIES.test(said.slice(0, index)));
  const [right, ...others] = numbers.filter((number) => number !== denied && !standing(number));
  const wrong = denied && standing(denied);
  if (!right || others.length || numbers.length > (denied ? 2 : 1)) return undefined;

  const beside = neighbours(said, right);
  const likeness = (number: SpokenNumber) =>
    neighbours(answer, number).filter((word, at) => word && word === beside[at]).length;
  // Else it is the one that was said last.
  const meant = wrong ?? present.toReversed().sort((one, other) => likeness(other) - likeness(one))[0];
  if (!meant) return undefined;
  const article = /\ba $/i.test(said.slice(0, right.index)) && !/\ba $/i.test(answer.slice(0, meant.index)) ? "a " : "";
  // "Eight, not nine thousand" means thousands too.
  const magnitude = MAGNITUDE.test(right.text) ? "" : (MAGNITUDE.exec(meant.text)?.[0] ?? "");
  return answer.slice(0, meant.index) + article + right.text.toLowerCase() + magnitude + answer.slice(endOf(meant));
}
const MAGNITUDE = / (?:hundred|thousand|million|hundert|tausend|millionen)$/i;

/** The words before and behind a number. */
const neighbours = (text: string, number: SpokenNumber): (string | undefined)[] => [
  wordsIn(text.slice(0, number.index)).at(-1),
  wordsIn(text.slice(endOf(number)))[0],
];

const FEWEST_NEW_WORDS = 3;
/** People pause after a word or two, and no sentence ends there. */
const FRAGMENT_WORDS = 3;

/** "And …", "hold on, …", "no, …", "change …": how somebody comes back to what was read to them. */
export type Manner = "addition" | "repair" | "refusal" | "order";

/** The answer with one word put right: "No, thirteen", "Berlin, not Bern"; undefined when it says more or something else. */
export const putRight = (answer: string, said: string): string | undefined =>
  withInstead(answer, said) ??
  withDate(answer, said, (word) => AROUND_A_CORRECTION.has(word)) ??
  withNumber(answer, said) ??
  withOfSameSort(answer, said);

const REFUSES = /^\P{L}*(?:no|nope|nein|nee|nö|ไม่ใช่)(?!\p{L})/iu;
/** "Just write seven", "schreiben Sie lieber: …" */
const DICTATES =
  /^\P{L}*(?:(?:no|nein|nee|but|aber|just|only|nur|then|please|bitte|dann|einfach|yes|yeah|yep|ok|okay|ja|jo|genau)[,\s]+)*(?:schreiben sie|schreib|sagen sie|write|put|say)(?: (?:das|es|that|it|down|just|einfach|bitte|da|hin|lieber|besser|rather|instead|better|dass))*[:,\s]+|^.*(?:เขียนว่า|ใส่ว่า|เอาเป็น)\s*/iu;
/** "Write it like that" is a yes. */
const AS_IT_IS = new Set("like way exactly down okay hin auf rein genau also please bitte ok save".split(" "));
export function dictates(said: string): boolean {
  const rest = said.replace(DICTATES, "");
  return rest !== said && wordsIn(rest).some((word) => !isSmallWord(word) && !AS_IT_IS.has(word));
}

/** What is to be written, without the order to write it. */
export const dictated = (said: string): string => (dictates(said) ? said.replace(DICTATES, "") : said);

/** "I'm not the boss, we are just three": what it is not, nobody writes down. */
const ONLY_DENIES =
  /^(?:i['’]?m|i am|it['’]?s|it is|that['’]?s|he['’]?s|ich bin|das ist|es ist|das sind) (?:not|nicht|kein\p{L}*) .*?(?:[,.]\s*|\s+(?=(?:we|i|it|there|they|wir|ich|es|das|da) ))/iu;
/** "With him it's five" says of what only beside the answer. */
const POINTS_BACK = /(?<!\p{L})(?:him|her|them|me included|with me|ihm|ihr|ihnen|denen|mit mir)(?!\p{L})|รวม|ด้วย/iu;

/** "No, the helper came on Thursdays" takes the place of the part that says something like it, or of the whole. */
function restated(
  answer: string,
  news: string,
  language: LanguageCode,
  fewestWords = FEWEST_NEW_WORDS,
): string | undefined {
  if (wordsIn(news).length < fewestWords) return undefined;
  const parts: string[] = answer.match(PART) ?? [];
  const told = stemsOf(news);
  const shares = parts.map((part) => sharedStems(told, stemsOf(part)));
  const most = Math.max(...shares);
  const at = shares.indexOf(most);
  // "No, a fifth" says of what only together with the answer.
  if (!most) return wordsIn(news).length > 2 ? continued(answer, news.replace(ONLY_DENIES, ""), language) : undefined;
  // "No, less than one": beside a long sentence that is no other one, but goes on with it.
  if (wordsIn(news).length * 2 < wordsIn(parts[at] ?? "").length) return continued(answer, news, language);
  if (parts.length < 2 || shares.lastIndexOf(most) !== at) return news;
  const [before, behind] = [parts.slice(0, at), parts.slice(at + 1)].map((some) => tidied(some.join(""), language));
  return [before, news, behind].filter(Boolean).join(" ");
}

/** "No, from 2012", "it is not called that": what was read back may not be saved as it stands. */
export const contradicts = (answer: string, said: string): boolean =>
  said.replace(BEGINS_ANEW, "") !== said || (DENIAL.test(said) && sharedStems(stemsOf(answer), stemsOf(said)) > 0);

/** Whether somebody only puts right what they have said: "Scratch that, three hours". */
export const corrects = (answer: string, said: string): boolean =>
  (said.replace(BEGINS_ANEW, "") !== said || DENIAL.test(said) || countsAgain(answer, said)) &&
  putRight(answer, said) !== undefined;

/** "Two weeks. – Um, three weeks." */
const countsAgain = (answer: string, said: string) =>
  numbersIn(said).length === 1 && sharedStems(stemsOf(withoutNumbers(said)), stemsOf(answer)) > 0;
const DENIAL = /(?:^|\s)(?:not|nicht)\s|ไม่ใช่/i;

/** "Write seven", "only say the roofing". */
function withDictated(answer: string, said: string, language: LanguageCode): string | undefined {
  const news = tidied(said, language);
  const others = wordsIn(withoutNumbers(said));
  // "Six of us, seven with me. – Write seven."
  const isFigure = numbersIn(said).length === 1 && others.every(isSmallWord);
  if (isFigure && numbersIn(answer).length > 1 && wordsIn(answer).length <= 2 * FRAGMENT_WORDS) return news;
  if (isPartOf(answer, said)) return isFigure ? answer : partAbout(answer, said, language);
  const tellsMore = others.some((word) => !AROUND_A_CORRECTION.has(word));
  return putRight(answer, said) ?? (tellsMore ? (restated(answer, news, language, 1) ?? news) : undefined);
}

/** What was read back together with what the person says to it; undefined when that leaves open what is right. */
export function amended(answer: string, said: string, language: LanguageCode, manner: Manner): string | undefined {
  const content = said.replace(DICTATES, "");
  if (content !== said) return withDictated(answer, content, language);
  const news = said.replace(BEGINS_ANEW, "");
  const only = news.replace(ONLY, "");
  if (manner !== "addition" && only !== news && isPartOf(answer, only)) return tidied(only, language);
  const change = manner !== "addition" || news !== said ? putRight : withInstead;
  const changed = change(answer, said) ?? change(answer, lastPartOf(said));
  if (changed) return changed;
  const letters = spelt(said);
  if (letters) return withSpelt(answer, letters);
  // "Twelve", said again of twelve people.
  const [count, ...others] = numbersIn(news);
  if (count && !others.length && wordsIn(withoutNumbers(news)).every((word) => AROUND_A_CORRECTION.has(word)))
    if (numbersIn(answer).some(({ value }) => value === count.value)) return answer;
  // They say once more what was understood.
  const known = new Set([...wordsIn(withDigits(answer)), ...AROUND_A_CORRECTION]);
  if (manner !== "refusal" && wordsIn(withDigits(news)).every((word) => known.has(word))) return answer;
  if (manner === "order") return undefined;
  const isOtherFigure = news !== said && numbersIn(answer).length > 0 && numbersIn(news).length > 0;
  if (manner === "refusal" || isOtherFigure || (news !== said && REFUSES.test(said))) {
    const other = tidied(repaired(news), language);
    if (POINTS_BACK.test(other) && wordsIn(other).length <= 2 * FRAGMENT_WORDS)
      return continued(answer, other, language);
    const figures = numbersIn(answer).map(({ value }) => value);
    const isSameFigures = figures.length > 1 && numbersIn(other).length === figures.length;
    if (
      isSameFigures &&
      numbersIn(other).every(({ value }) => figures.includes(value)) &&
      !answer.slice(0, -1).includes(".")
    )
      return other;
    // "Six of us. – Five plus me, I mean."
    const isWhole = isOtherFigure && numbersIn(answer).length === 1 && answer.match(PART)?.length === 1;
    return restated(answer, other, language) ?? (isWhole ? other : undefined);
  }
  const withYear = datedBy(answer, news, language);
  if (withYear) return withYear;
  // "Nine. – Ten with me."
  const isFragment = wordsIn(answer).length <= FRAGMENT_WORDS;
  if (isFragment && numbersIn(answer).length && numbersIn(news).length) return tidied(news, language);
  return continued(answer, repaired(news), language);
}

/** "B M D": single letters make a name. */
const spelt = (said: string) =>
  /(?<!\p{L})\p{L}(?:[ .-]+\p{L}(?!\p{L})){2,}/u.exec(said)?.[0].replace(/[^\p{L}]/gu, "");

/** A word of as many letters and nearly the same is what was misheard. */
function withSpelt(answer: string, letters: string): string | undefined {
  const isSame = (one = "", other = "") => one.toLowerCase() === other.toLowerCase();
  const near = (answer.match(/\p{L}+/gu) ?? []).find(
    (word) =>
      word.length === letters.length &&
      [...word].filter((one, at) => isSame(one, letters[at])).length * 2 > word.length,
  );
  return near && answer.replace(near, letters.toUpperCase());
}

/** "No, just the thirteen." */
const ONLY = /^(?:just|only|nur|bloß|แค่)\s*(?:the |die |der |das |den )?/i;
function isPartOf(answer: string, said: string): boolean {
  const known = new Set(wordsIn(withDigits(answer)));
  return said !== "" && wordsIn(withDigits(said)).every((word) => known.has(word));
}

/** "Only say the roofing." */
function partAbout(answer: string, said: string, language: LanguageCode): string {
  const parts = answer.split(SMALLER_PART);
  const told = parts.filter((part) => sharedStems(stemsOf(said), stemsOf(part)) > 0);
  return told.length ? tidied(told.join(""), language) : answer;
}

/** "That was the year before, it was twenty." */
const lastPartOf = (text: string) => text.slice(text.lastIndexOf(",") + 1);

const LAST = /\blast\b|letzten?|สุดท้าย/i;
/** Sentences and what is joined by commas. */
const PART = /[^.!?,;]+[.!?,;]*\s*/g;
/** "My back was bad, so I sat": a smaller part can go alone. */
const SMALLER_PART =
  /(?<=[.!?,;]\s)(?=\S)|(?<=\s)(?=(?:and|but|so|because|und|aber|weil|also)\s)|(?<!(?:and|but|so|because|that|when|if|with|of|to|for|in|at|from)\s)(?<=\s)(?=(?:my|I|we|they|he|she)\s)/;

/** How people say that something is to go. */
const LEAVING_OUT = new Set(
  `leave take out keep remove delete drop put write say mention include don t do not want rather bit part thing line about actually
  will da drin rein weg lassen lass lieber nicht haben hab raus streichen streich nehmen sache satz
  ไม่ต้อง ใส่ เรื่อง เอา ออก ตัด ไม่ ต้อง นะ`.split(/\s+/),
);

/** "Türkisch" is "das Türkische". */
const isAlike = (one: string, other: string) =>
  one === other || (Math.min(one.length, other.length) > 4 && (one.startsWith(other) || other.startsWith(one)));

/** "Without the bit about my boss"; undefined when no part of the answer is clearly meant, or all of it. */
export function without(answer: string, said: string, language: LanguageCode): string | undefined {
  const parts = answer.split(language === "th" ? /(?<= )/ : SMALLER_PART);
  const meant = [
    ...stemsOf(
      wordsIn(said)
        .filter((word) => !LEAVING_OUT.has(word))
        .join(" "),
    ),
  ];
  const shares = parts.map((part) => {
    const there = [...stemsOf(part)];
    return meant.filter((stem) => there.some((one) => isAlike(one, stem))).length;
  });
  const most = Math.max(...shares);
  const at = most ? shares.indexOf(most) : LAST.test(said) ? parts.length - 1 : -1;
  if (at < 0 || parts.length < 2 || (most && shares.lastIndexOf(most) !== at)) return undefined;
  return tidied(
    parts
      .toSpliced(at, 1)
      .join("")
      .replace(/[,;]\s*$/, ""),
    language,
  );
}
