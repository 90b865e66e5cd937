// An answer grows while somebody speaks: they add to what was read back, or put it right.
import type { LanguageCode } from "../contract/language";
import { wordsIn } from "../evidence/words";
import { isUnfinished } from "./asides";
import { figuresIn, withoutFigures } from "./figures";
import { means, plain, tidied } from "./understanding";

const FEWEST_CORRECTING_WORDS = 3;
/** People pause after a word or two, and no sentence ends there. */
const FRAGMENT_WORDS = 3;

/** "Yes, that's right, but …": what follows is new. */
const AGREEING =
  /^(?:(?:yes|yeah|yep|right|correct|exactly|sure|that's (?:right|correct)|ja|genau|stimmt|richtig|das stimmt)[\s,.]+)+(?:(?:but|and|aber|und)\s+)?|^ใช่(?:ค่ะ|ครับ|คะ)?\s*(?:แต่|และ)?\s*/i;
const REFUSING = /^\P{L}*[\p{L}\p{M}]+[\s,.!]*(?:(?:wait|actually|sorry|moment|doch)[\s,.!]+)*/iu;

/** What was read back together with what the person says to it; "" when they only refuse it. */
export function amended(answer: string, text: string, language: LanguageCode): string {
  if (!means("no", plain(text, language), language)) return added(answer, text.replace(AGREEING, ""), language);
  const correction = text.replace(REFUSING, "");
  if (means("no", plain(correction, language), language)) return "";
  const isNew = wordsIn(correction).length >= FEWEST_CORRECTING_WORDS;
  return withFigure(answer, correction) ?? (isNew ? tidied(correction, language) : "");
}

function added(answer: string, text: string, language: LanguageCode): string {
  const last = answer.split(/[.!?] /).at(-1) ?? "";
  const isFragment = last === answer && wordsIn(last).length <= FRAGMENT_WORDS;
  const goesOn = isFragment || isUnfinished(last, language);
  return goesOn
    ? tidied(`${answer.replace(/\.$/, "")} ${text}`, language)
    : `${answer} ${tidied(text, language)}`.trim();
}

const NOT_BEFORE = /(?:\b(?:not|nicht|instead of|statt)|ไม่ใช่) ?$/i;
/** With any other word the correction tells something new. */
const AROUND_A_FIGURE = new Set(
  `it it's was is were there they i said say meant mean think guess sorry about percent % not to by es das waren war sind sagte meinte
  etwa ungefähr prozent nicht um auf เปอร์เซ็นต์ คน เป็น ไม่ใช่`.split(/\s+/),
);

/** "No, twenty, not thirty" changes one figure. Undefined when it is not clear which. */
function withFigure(answer: string, correction: string): string | undefined {
  const numbers = figuresIn(correction);
  const wrong = numbers.find(({ index }) => NOT_BEFORE.test(correction.slice(0, index)));
  const [right, ...others] = numbers.filter((number) => number !== wrong);
  const [answered, words] = [answer, withoutFigures(correction)].map(wordsIn);
  const isNew = words?.some((word) => !AROUND_A_FIGURE.has(word) && !answered?.includes(word));
  if (!right || others.length || isNew) return undefined;

  const beside = neighbours(correction, right);
  const figures = figuresIn(answer)
    .filter(([number]) => !wrong || number.toLowerCase() === wrong[0].toLowerCase())
    .map((figure) => ({ figure, shared: neighbours(answer, figure).filter((word, at) => word && word === beside[at]) }))
    .sort((one, other) => other.shared.length - one.shared.length);
  const [first, second] = figures;
  if (!first || second?.shared.length === first.shared.length) return undefined;
  const { 0: number, index } = first.figure;
  return answer.slice(0, index) + right[0].toLowerCase() + answer.slice(index + number.length);
}

/** The words before and behind a figure. */
const neighbours = (text: string, { 0: number, index }: RegExpExecArray): (string | undefined)[] => [
  wordsIn(text.slice(0, index)).at(-1),
  wordsIn(text.slice(index + number.length))[0],
];
