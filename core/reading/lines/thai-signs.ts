// Some office programs write PDFs whose Thai looks right and reads wrong: the vowel า comes out as ำ, and signs above a
// letter as a Latin one. What was meant can be told where the text shows it, font by font.
import type { Print } from "../../contract/print";
import { groupsOf } from "./line";

const AA = "\u0e32";
const AM = "\u0e33";
/** The ring of ำ, which fonts draw apart from its other half. */
const RING = "\u0e4d";
/** Of no width; it goes when the letters are made whole. */
const NO_SPACE = "\u200b";
const [LOW_TONE, FALLING_TONE] = ["\u0e48", "\u0e49"];

/** "ทaำ", "ท ำ", "นaiำ": whatever stands before the second half of ำ is its ring, and then a tone mark. */
const RING_AND_TONE = /(?<=[\u0e01-\u0e2e])([a-z< ])([a-z\u0e48-\u0e4b]?)( ?)(?=[\u0e32\u0e33])/g;
const RING_BEFORE_AM = /[\u0e01-\u0e2e][a-z][a-z\u0e48-\u0e4b]? ?\u0e33/;
/** "ขึi น": the same letter above another vowel. */
const TONE = /(?<=[\u0e31\u0e34-\u0e37])([a-z])( ?)(?=[\u0e01-\u0e2e])/g;
/** No syllable with ำ ends in a consonant, and the words for work and experience would. */
const IMPOSSIBLE = /[\u0e01-\u0e4e]*\u0e33[\u0e01-\u0e2e](?![\u0e01-\u0e4e])/g;
/** So many words with า hardly ever come without one with ำ. */
const LONG_TEXT = 10;

const countOf = (text: string, letter: string) => text.split(letter).length - 1;
const impossibleIn = (text: string) => (countOf(text, AM) > countOf(text, AA) ? (text.match(IMPOSSIBLE) ?? []) : []);

/** A mark that never comes out above a vowel, while the other one does, is what the letters there stand for. */
function lostToneIn(text: string): string | undefined {
  const [hasLow, hasFalling] = [LOW_TONE, FALLING_TONE].map((tone) =>
    new RegExp(`[\u0e31\u0e34-\u0e37]${tone}`).test(text),
  );
  return hasLow === hasFalling ? undefined : hasLow ? FALLING_TONE : LOW_TONE;
}

/** The text with one sign for each, so that it can be cut again where it was. */
function mended(text: string): string {
  const rings = text.match(RING_AND_TONE) ?? [];
  // Without a ring anywhere there is no telling which ำ was meant.
  if (!rings.length) return text;
  const isSwapped = impossibleIn(text).length > 0 || RING_BEFORE_AM.test(text);
  const isLost = !text.includes(AM) && countOf(text, AA) >= LONG_TEXT;
  if (!isSwapped && !isLost && rings.every((ring) => ring.startsWith(" "))) return text;
  const tone = lostToneIn(text);
  const signs = (mark: string, space: string) => (/[a-z]/.test(mark) ? (tone ?? mark) : mark) + (space && NO_SPACE);
  const whole = text
    .replace(RING_AND_TONE, (_, _ring, mark: string, space: string) => RING + signs(mark, space))
    .replace(TONE, (_, mark: string, space: string) => signs(mark, space));
  return isSwapped ? whole.replaceAll(AM, AA) : whole;
}

const ZERO = "๐".charCodeAt(0);
/** "พ.ศ. ๒๕๖๑" is a year like any other, also to hiring software. */
const withPlainDigits = (text: string) => text.replace(/[๐-๙]/g, (digit) => String(digit.charCodeAt(0) - ZERO));

export function withThaiSigns<Resume extends string | Print>(resume: Resume): Resume;
export function withThaiSigns(resume: string | Print): string | Print {
  if (typeof resume === "string") return withPlainDigits(mended(resume));
  const texts = new Map<Print[number], string>();
  for (const runs of groupsOf(resume, ({ font }) => font).values()) {
    const whole = mended(runs.map(({ text }) => text).join(""));
    let end = 0;
    for (const run of runs) {
      texts.set(run, whole.slice(end, end + run.text.length));
      end += run.text.length;
    }
  }
  return resume.map((run) => ({ ...run, text: withPlainDigits(texts.get(run) ?? run.text) }));
}

/** A word that shows that the text's Thai came out wrong, or "". */
export function damagedThaiIn(text: string): string {
  return (
    /(?<![\u0e01-\u0e4e])[\u0e01-\u0e4e]+[a-z]{1,2} ?[\u0e32\u0e33][\u0e01-\u0e4e]*/.exec(text)?.[0] ??
    impossibleIn(text)[0] ??
    ""
  );
}
