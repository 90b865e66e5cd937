// Somebody puts right what they have said. Where it is not sure which words are meant they are asked for the sentence
// anew, so that nothing comes out that nobody has said.
import { pattern } from "../text/pattern";
import { isThai } from "../text/thai";
import { isSmallWord, stemsOf, wordsIn } from "../text/words";
import { isAkin } from "./named";
import { numbersIn, type SpokenNumber, withoutNumbers } from "./numbers";
import { isYear } from "./periods";

/** What stands between a slip and the right word: "nine, no wait, ten". */
export const TAKES_BACK =
  "oh|no wait|no|nope|nah|wait|hold on|hang on|oops|sorry|sry|i mean|i meant|actually|make (?:that|it)|scratch that|correction|" +
  "ach was|ach|äh|nein|nee|nö|warte|moment|quatsch|entschuldigung|ich meine|ich meinte|besser gesagt|" +
  "ไม่ใช่|เอ๊ย|เอ้ย|อุ๊ย|อุ้ย|โอ๊ย|หมายถึง|ขอโทษ|เดี๋ยว";

/** A "no" or "sorry" counts where it is set apart: "no complaints" takes nothing back. */
const PUTS_RIGHT = pattern("iu")`
  (?<!\p{L})(?:no wait|hold on|hang on|i meant?|scratch that|ich mein(?:t?e)|mein(?:t?e) ich|quatsch|besser gesagt)
  (?!\p{L})|(?:^|[.!?…,;–-]\s*)(?:(?:oh|ach|äh|h+m+|na|well)[,.]?\s+)?(?:no|nope|nah|wait|oops|sorry|sry|make (?:it|that)|correction|nein|nee|nö|warte|moment|
  ach was|entschuldigung)(?:\s*[,.!…–-]|\s+(?:i|it|that|ich|es|das)(?!\p{L})|(?<=sorry|sry|make it|make that)\s)|
  ไม่ใช่|เอ๊ย|เอ้ย|อุ๊ย|อุ้ย|โอ๊ย|หมายถึง|ขอโทษ|เดี๋ยว(?!นี้)`;
export const putsRight = (said: string): boolean => PUTS_RIGHT.test(said);

const OPENING = new RegExp(
  `^\\P{L}*(?:(?:${TAKES_BACK}|yes|ja|ใช่)(?:ค่ะ|ครับ|คะ)?(?:[,.!\\s–-]+|(?=[\\u0E00-\\u0E7F])))+(?:but |aber |แต่)?`,
  "iu",
);
/** "No, we cut the cost by half", without the "no". */
export const withoutOpening = (said: string): string =>
  (PUTS_RIGHT.exec(said)?.index === 0 && said.replace(OPENING, "")) || said;

/** "Not eighty, ninety": without a "not", both are meant. */
const DENIES =
  /(?<!\p{L})(?:not|instead of|change|nicht?|statt|keine?|ändern?|korrigier\p{L}*|correct)(?!\p{L})|ไม่ใช่|ไม่ได้|เปลี่ยน|แก้/iu;

/** They may stand beside a figure that is put right. Any other word that is new makes it another sentence. */
const BESIDE_FIGURES = new Set(
  wordsIn(
    `${TAKES_BACK.replace(/[^\p{L}\p{M}]+/gu, " ")} yes yeah oh lol but not instead more like rather just only now should said can could please change
     ja ach na ne es aber nicht nich statt eher nur jetzt doch sondern sollte können bitte noch ändern ändere korrigier korrigiere korrigieren correct ครับ ค่ะ คะ บ่ แม่น แต่ ไม่ ใช่ คือ เป็น ต้อง จริง จริงๆ ๆ แล้ว เปลี่ยน แก้`,
  ),
);

/** "Nearly ninety": it goes with its figure, as does the "a" of "a hundred". */
const ABOUT = pattern("iu")`
  (?:(?<!\p{L})(?:about|around|roughly|nearly|almost|over|under|(?:more|less|fewer) than|up to|at least|etwa|ungefähr|
  rund|fast|knapp|über|unter|(?:mehr|weniger) als|bis zu|mindestens|circa|ca\.)\s+|
  (?:ประมาณ|เกือบ|ราว|มากกว่า|น้อยกว่า|อย่างน้อย)\s*)$`;
const ARTICLE = /(?<!\p{L})a\s+$/iu;
function withHedge(text: string, { index, text: figure }: SpokenNumber) {
  const before = text.slice(0, index);
  const article = /^(?:hundred|thousand|million)/i.test(figure) ? (ARTICLE.exec(before)?.[0] ?? "") : "";
  const hedge = ABOUT.exec(before.slice(0, before.length - article.length))?.[0] ?? "";
  return { hedge, article, start: index - article.length - hedge.length };
}

const PERCENT = /\s*(?:per ?cent|prozent|เปอร์เซ็นต์)/giu;

/** The word that is counted. */
const countedBy = (text: string, { index, text: figure }: SpokenNumber) =>
  stemsOf(
    wordsIn(text.slice(index + figure.length))
      .slice(0, 1)
      .join(" "),
  );

/** "No, thirty" begins with it. */
const NOT_BEFORE = /\S\s*(?:(?<!\p{L})(?:not|nicht?|statt|instead of)\s(?:(?:at|um)\s)?|ไม่ใช่\s*)$/iu;

/** "Six, not eight" puts something right, whatever it is: no answer is written so. */
export function contrastsFigures(said: string): boolean {
  const figures = numbersIn(said);
  return figures.length > 1 && figures.some(({ index }) => NOT_BEFORE.test(said.slice(0, index)));
}

/** "At seven" is a time of day, and "seven" may be people. */
const AT_A_TIME = /(?<!\p{L})(?:at|um)\s+$/iu;

/** "Ninety. Sixty was the other site": each is read for itself. */
const CLAUSES = /(?<=[.,;!?–])\s+|(?<=ครับ|ค่ะ|คะ)\s+|(?<=[\u0e00-\u0e7f])\s+(?=\d+ ?(?:นั่น|คือ))/;
const MOST_WORDS_BESIDE = 3;

/** Whether all that is named beside the figures stands in the text or its question: else it is said of something else. */
function isAbout(said: string, text: string, question = ""): boolean {
  const whole = `${question} ${text}`;
  const known = [...stemsOf(whole)];
  return wordsIn(withoutNumbers(said)).every(
    (word) =>
      isSmallWord(word) ||
      BESIDE_FIGURES.has(word) ||
      // Where a Thai word ends is found by what stands around it.
      (isThai(word)
        ? whole.includes(word)
        : [...stemsOf(word)].every((stem) => known.some((one) => isAkin(one, stem)))),
  );
}

/** The text with the figure that they have put right; null when it is not sure that they mean that, or which one. */
export function withFigure(text: string, correction: string, question = ""): string | null {
  const said = text.includes("%") ? correction.replace(PERCENT, "") : correction;
  const all = numbersIn(text);
  const isOld = ({ value }: SpokenNumber) => all.some((one) => one.value === value);
  const clauses = said.split(CLAUSES);
  const at = clauses.findIndex((one) => numbersIn(one).some((number) => !isOld(number)));
  const clause = clauses[at] ?? "";
  const [right, ...others] = numbersIn(clause).filter((one) => !isOld(one));
  if (!right || others.some(({ value }) => value !== right.value)) return null;

  const wrong = new Set(
    numbersIn(said)
      .filter(isOld)
      .map(({ value }) => value),
  );
  // "It is thirty, not twenty", where thirty is what stands there.
  if (wrong.size && NOT_BEFORE.test(clause.slice(0, right.index))) return null;
  // "Eighty to ninety" puts neither right.
  if (wrong.size > 1 || (numbersIn(clause).some(isOld) && !DENIES.test(said))) return null;

  const told = withHedge(clause, right);
  const beside = clause.slice(0, told.start) + clause.slice(right.index);
  if (!isAbout([...clauses.slice(0, at), beside].join(" "), text, question)) return null;
  // What they say behind it explains it, or is another matter. "The eight were the percent": there the eight is right.
  const explains = (one: string) =>
    numbersIn(one).length
      ? numbersIn(one).every(isOld) && (DENIES.test(one) || !stemsOf(withoutNumbers(one)).size || !isAbout(one, text))
      : wordsIn(one).length <= MOST_WORDS_BESIDE;
  if (!clauses.slice(at + 1).every(explains)) return null;

  const alike = all.filter(({ value }) => (wrong.size ? wrong.has(value) : isYear(value) === isYear(right.value)));
  const named = stemsOf(said);
  const counted = alike.filter((one) => [...countedBy(text, one)].some((stem) => named.has(stem)));
  const [meant, ...more] = alike.length > 1 ? counted : alike;
  // "One customer" would need another word behind it.
  if (!meant || more.length || [meant.value, right.value].includes(1)) return null;
  if (AT_A_TIME.test(clause.slice(0, right.index)) && !AT_A_TIME.test(text.slice(0, meant.index))) return null;

  const old = withHedge(text, meant);
  const figure = /^\d/.test(meant.text) && !/^\d/.test(right.text) ? `${right.value}` : told.article + right.text;
  const put = (told.hedge || old.hedge) + figure;
  const isFirst = old.start === 0;
  return (
    text.slice(0, old.start) +
    (isFirst ? put.charAt(0).toUpperCase() + put.slice(1) : put) +
    text.slice(meant.index + meant.text.length)
  );
}
