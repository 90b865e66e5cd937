// An answer grows while somebody speaks: they add to what was read back, or put it right.
import type { LanguageCode } from "../text/language";
import { wordsIn } from "../text/words";
import { isUnfinished } from "./asides";
import { FIGURE, figuresIn, withoutFigures } from "./figures";
import { means, plain, tidied } from "./understanding";

const FEWEST_CORRECTING_WORDS = 3;
/** People pause after a word or two, and no sentence ends there. */
const FRAGMENT_WORDS = 3;

/** "Yes, that's right, but …": what follows is new. */
const AGREEING =
  /^(?:(?:yes|yeah|yep|right|correct|exactly|sure|that's (?:right|correct)|ja|genau|stimmt|richtig|das stimmt)[\s,.]+)+(?:(?:but|and|aber|und)\s+)?|^ใช่(?:ค่ะ|ครับ|คะ)?\s*(?:แต่|และ)?\s*/i;
const REFUSING = /^\P{L}*[\p{L}\p{M}]+[\s,.!]*(?:(?:wait|actually|sorry|moment|doch)[\s,.!]+)*/iu;

/** People put a figure right in the same breath: "Fifteen people, no, wait, fourteen." */
const REPAIR = new RegExp(
  `(${FIGURE})((?: \\p{L}+){0,2}|[\\u0E00-\\u0E7F]{0,12})[,. ]+(?:(?:or|oh|ach|äh|no|nein|wait|sorry|entschuldigung|quatsch|i mean|ich meine|actually|make that|rather|ไม่ใช่|เอ๊ย|หมายถึง|ขอโทษ)[,. ]+)+(${FIGURE})`,
  "giu",
);

/** "I don't know, maybe ten." */
const HEDGE = new RegExp(
  `(?:i (?:do not|don['’]t) know|dunno|(?:ich )?weiß (?:ich )?nicht|ไม่รู้สิ?)[, ]+(?=(?:\\p{L}+ )?(?:${FIGURE}))`,
  "giu",
);

/** The same without the figures that were taken back, and without a doubt before one. */
export const repaired = (text: string): string =>
  text.replace(HEDGE, "").replace(REPAIR, (found, _wrong, unit, right, at, whole) => {
    const behind = whole.slice(at + found.length).toLowerCase();
    return right + (unit && behind.startsWith(unit.toLowerCase()) ? "" : unit);
  });

/** "I mean fourteen": beside a "no", how people begin to put a figure right. */
const CORRECTING =
  /^\P{L}*(?:(?:no|scratch that|i mean|i meant|i said|actually|wait|hang on|hold on|sorry|make that|nein|halt|moment|ich meine|ich meinte|entschuldigung)(?!\p{L})|เดี๋ยว|หมายถึง|ขอโทษ)/iu;

/** "The first one" names no figure. */
export const putsRight = (text: string): boolean =>
  CORRECTING.test(text) && figuresIn(text).some(([figure]) => figure.toLowerCase() !== "one");

/** What was read back together with what the person says to it; "" when they only refuse it. */
export function amended(answer: string, text: string, language: LanguageCode): string {
  const isRefused = means("no", plain(text, language), language);
  const said = text.replace(CORRECTING, "");
  const isCorrection = isRefused || CORRECTING.test(text);
  const figure = isCorrection ? (withFigure(answer, said) ?? withFigure(answer, lastPartOf(said))) : undefined;
  if (figure) return figure;
  if (!isRefused) return added(answer, repaired(text).replace(AGREEING, ""), language);
  const correction = text.replace(REFUSING, "");
  if (means("no", plain(correction, language), language)) return "";
  return wordsIn(correction).length >= FEWEST_CORRECTING_WORDS ? tidied(repaired(correction), language) : "";
}

/** "That was the year before, it was twenty." */
const lastPartOf = (text: string) => text.slice(text.lastIndexOf(",") + 1);

function added(answer: string, text: string, language: LanguageCode): string {
  const last = answer.split(/[.!?] /).at(-1) ?? "";
  // "Nine. – Ten with me."
  if (wordsIn(answer).length <= FRAGMENT_WORDS && figuresIn(answer).length && figuresIn(text).length)
    return tidied(text, language);
  const isFragment = last === answer && wordsIn(last).length <= FRAGMENT_WORDS && !/^\p{Lu}/u.test(text);
  const goesOn = isFragment || isUnfinished(last, language);
  return goesOn
    ? tidied(`${answer.replace(/\.$/, "")} ${text}`, language)
    : `${answer} ${tidied(text, language)}`.trim();
}

const MAGNITUDE = / (?:hundred|thousand|million|hundert|tausend)$|(?<=.)(?:ร้อย|พัน)$/i;
const NOT_BEFORE = /(?:\b(?:not|nicht|instead of|statt)|ไม่ใช่) ?$/i;
/** With any other word the correction tells something new. */
const AROUND_A_FIGURE = new Set(
  `no it it's was is were there they i said say meant mean think guess sorry about percent % not to by that actually wait only just
  nein nee es das waren war sind sagte meinte doch nur ich etwa ungefähr prozent nicht um auf เปอร์เซ็นต์ คน เป็น ไม่ ใช่ ต่าง หาก ต่างหาก ค่ะ ครับ`.split(
    /\s+/,
  ),
);

/** "No, twenty, not thirty" changes one figure. Undefined when it is not clear which. */
function withFigure(answer: string, correction: string): string | undefined {
  const numbers = figuresIn(correction);
  const wrong = numbers.find(({ index }) => NOT_BEFORE.test(correction.slice(0, index)));
  const [right, ...others] = numbers.filter((number) => number !== wrong);
  const [answered, words] = [answer, withoutFigures(correction)].map(wordsIn);
  const isNew = words?.some((word) => !AROUND_A_FIGURE.has(word) && !answered?.includes(word));
  if (!right || others.length || isNew) return undefined;

  // They say once more what was understood.
  if (figuresIn(answer).some(([number]) => number.toLowerCase() === right[0].toLowerCase())) return answer;

  const beside = neighbours(correction, right);
  const figures = figuresIn(answer)
    .filter(([number]) => !wrong || number.toLowerCase() === wrong[0].toLowerCase())
    .map((figure) => ({ figure, shared: neighbours(answer, figure).filter((word, at) => word && word === beside[at]) }))
    .sort((one, other) => other.shared.length - one.shared.length);
  const [first, second] = figures;
  if (!first || second?.shared.length === first.shared.length) return undefined;
  const { 0: number, index } = first.figure;
  // "Eight, not nine thousand" means thousands too.
  const magnitude = MAGNITUDE.exec(number)?.[0] ?? "";
  const put = right[0].toLowerCase() + (MAGNITUDE.test(right[0]) ? "" : magnitude.toLowerCase());
  return answer.slice(0, index) + put + answer.slice(index + number.length);
}

/** The words before and behind a figure. */
const neighbours = (text: string, { 0: number, index }: RegExpExecArray): (string | undefined)[] => [
  wordsIn(text.slice(0, index)).at(-1),
  wordsIn(text.slice(index + number.length))[0],
];
