// Somebody puts right what they have said. Where it is not sure which words are meant they are asked for the sentence
// anew, so that nothing comes out that nobody has said.
import { pattern } from "../text/pattern";
import { isSmallWord, stemsOf, wordsIn } from "../text/words";
import { numbersIn, type SpokenNumber, withoutNumbers } from "./numbers";
import { isYear } from "./periods";

/** What stands between a slip and the right word: "nine, no wait, ten". */
export const TAKES_BACK =
  "oh|no wait|no|nope|nah|wait|hold on|hang on|oops|sorry|i mean|i meant|actually|make (?:that|it)|scratch that|correction|" +
  "ach was|ach|äh|nein|nee|nö|warte|moment|quatsch|entschuldigung|ich meine|ich meinte|besser gesagt|" +
  "ไม่ใช่|เอ๊ย|เอ้ย|อุ๊ย|อุ้ย|โอ๊ย|หมายถึง|ขอโทษ|เดี๋ยว";

/** A "no" or "sorry" counts where it is set apart: "no complaints" takes nothing back. */
const PUTS_RIGHT = pattern("iu")`
  (?<!\p{L})(?:no wait|hold on|hang on|i meant?|scratch that|ich mein(?:t?e)|mein(?:t?e) ich|quatsch|besser gesagt)
  (?!\p{L})|(?:^|[.!?…,;–-]\s*)(?:(?:oh|ach|äh|h+m+|na|well)[,.]?\s+)?(?:no|nope|nah|wait|oops|sorry|make (?:it|that)|correction|nein|nee|nö|warte|moment|
  ach was|entschuldigung)(?:\s*[,.!…–-]|\s+(?:i|it|that|ich|es|das)(?!\p{L})|(?<=sorry|make it|make that)\s)|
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
    `${TAKES_BACK.replace(/[^\p{L}\p{M}]+/gu, " ")} yes yeah oh but not instead more like rather just only now should said can could please change
     ja ach na es aber nicht statt eher nur jetzt doch sondern sollte können bitte noch ändern ändere korrigier korrigiere korrigieren correct ครับ ค่ะ คะ บ่ แม่น แต่ ไม่ ใช่ คือ เป็น ต้อง จริง จริงๆ ๆ แล้ว เปลี่ยน แก้`,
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
const NOT_BEFORE = /\S\s*(?:(?<!\p{L})(?:not|nicht|statt|instead of)\s|ไม่ใช่\s*)$/iu;

/** "Ninety. Sixty was the other site": each is read for itself. */
const CLAUSES = /(?<=[.,;!?–])\s+|(?<=ครับ|ค่ะ|คะ)\s+/;
const MOST_WORDS_BESIDE = 3;

/** The text with the figure that they have put right; null when it is not sure that they mean that, or which one. */
export function withFigure(text: string, correction: string, question = ""): string | null {
  const said = text.includes("%") ? correction.replace(PERCENT, "") : correction;
  const all = numbersIn(text);
  const isOld = ({ value }: SpokenNumber) => all.some((one) => one.value === value);
  const clauses = said.split(CLAUSES);
  const clause = clauses.find((one) => numbersIn(one).some((number) => !isOld(number))) ?? "";
  const [right, ...others] = numbersIn(clause).filter((one) => !isOld(one));
  if (!right || others.some(({ value }) => value !== right.value)) return null;

  const wrong = new Set(
    numbersIn(said)
      .filter(isOld)
      .map(({ value }) => value),
  );
  const isDenied = DENIES.test(said);
  // "It is thirty, not twenty", where thirty is what stands there.
  if (wrong.size && NOT_BEFORE.test(clause.slice(0, right.index))) return null;
  // "Eighty to ninety" puts neither right.
  if (wrong.size > 1 || (numbersIn(clause).some(isOld) && !isDenied)) return null;

  const known = stemsOf(`${question} ${text}`);
  const isKnown = (word: string) =>
    isSmallWord(word) || BESIDE_FIGURES.has(word) || [...stemsOf(word)].every((stem) => known.has(stem));
  const told = withHedge(clause, right);
  const beside = clause.slice(0, told.start) + clause.slice(right.index);
  const isSame = wordsIn(withoutNumbers(beside)).every(isKnown);
  // What else they say explains it, or is another matter.
  const explains = (one: string) =>
    one === clause || (numbersIn(one).length ? numbersIn(one).every(isOld) : wordsIn(one).length <= MOST_WORDS_BESIDE);
  if (!(isSame || (isDenied && wrong.size)) || !clauses.every(explains)) return null;

  const alike = all.filter(({ value }) => (wrong.size ? wrong.has(value) : isYear(value) === isYear(right.value)));
  const named = stemsOf(said);
  const counted = alike.filter((one) => [...countedBy(text, one)].some((stem) => named.has(stem)));
  const [meant, ...more] = alike.length > 1 ? counted : alike;
  // "One customer" would need another word behind it.
  if (!meant || more.length || [meant.value, right.value].includes(1)) return null;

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
