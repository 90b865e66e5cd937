// A short text in pieces: each known phrase, each German compound and each Thai word of it, with what it means.
import { isThai } from "../text/thai";
import { stem, wordsIn } from "./forms";
import { type Known, knownWords, SHORTEST_ENDING, THAI_START } from "./known-words";

/** A word of a text, or several that mean one thing. */
export interface Part {
  text: string;
  known: Known | undefined;
  /** Something unknown is written together with it: "Golflehrer", "ครูสอนกอล์ฟ". */
  isGlued: boolean;
}

const NUMBER = /^\d+$/;
const LATIN_WORD = /[^\u0e00-\u0e7f]+/y;

/** The text must be folded. */
export function partsOf(folded: string): Part[] {
  const words = wordsIn(folded).filter((word) => !NUMBER.test(word));
  const thaiAt = words.findIndex(isThai);
  const latin = thaiAt < 0 ? words : words.slice(0, thaiAt);
  const parts = latinPartsOf(latin.map(stem));
  return thaiAt < 0 ? parts : [...parts, ...thaiPartsOf(words.slice(thaiAt).join(""))];
}

function latinPartsOf(stems: readonly string[]): Part[] {
  const parts: Part[] = [];
  for (let at = 0; at < stems.length; ) {
    const word = stems[at] ?? "";
    const phrase = phraseAt(stems, at) ?? phraseWrittenApart(stems, at);
    parts.push(phrase ?? compoundOf(word) ?? { text: word, known: undefined, isGlued: false });
    at += phrase?.length ?? 1;
  }
  return parts;
}

function phraseAt(stems: readonly string[], at: number): (Part & { length: number }) | undefined {
  const { phrases, longest } = knownWords();
  const most = Math.min(longest.get(stems[at] ?? "") ?? 0, stems.length - at);
  for (let length = most; length > 0; length--) {
    const text = length === 1 ? (stems[at] ?? "") : stems.slice(at, at + length).join(" ");
    const known = phrases.get(text);
    if (known) return { text, known, length, isGlued: false };
  }
  return undefined;
}

const SHORTEST_WRITTEN_APART = 3;
const LONGEST_PHRASE = 8;

/** "Fork lift driver", "book keeper". */
function phraseWrittenApart(stems: readonly string[], at: number): (Part & { length: number }) | undefined {
  const [first = "", second = "", ...rest] = stems.slice(at, at + LONGEST_PHRASE);
  if (Math.min(first.length, second.length) < SHORTEST_WRITTEN_APART) return undefined;
  const phrase = phraseAt([first + second, ...rest], 0) ?? phraseAt([stem(first + second), ...rest], 0);
  return phrase && { ...phrase, length: phrase.length + 1 };
}

const SHORTEST_FRONT = 3;
/** Each letter may begin the last part, so that a word without end would take as long. */
const LONGEST_COMPOUND = 60;
/** What joins the words of a German compound. */
const JOINTS = ["", "s", "es", "n", "en"];

/** "Buchhaltungsleiter" leads the accounting, "Physiklehrer" teaches physics, and a "Bautischler" is a joiner. */
function compoundOf(word: string): Part | undefined {
  const { endings } = knownWords();
  if (word.length > LONGEST_COMPOUND) return undefined;
  for (let at = SHORTEST_FRONT; at <= word.length - SHORTEST_ENDING; at++) {
    const known = endings.get(word.slice(at));
    if (known?.isNone) return undefined;
    if (!known || !(known.trade || known.isGeneral || known.work)) continue;
    const front = frontOf(word.slice(0, at));
    const trade = known.trade ?? front?.trade ?? front?.work;
    if (!known.trade && trade) return { text: word, known: { trade }, isGlued: false };
    const subject = trade?.bySubject && front?.subject;
    return { text: word, known: subject ? { ...known, subject } : known, isGlued: !front };
  }
  return undefined;
}

function frontOf(front: string): Known | undefined {
  const { phrases } = knownWords();
  for (const joint of JOINTS) {
    const known = front.endsWith(joint) && phrases.get(stem(front.slice(0, front.length - joint.length)));
    if (known) return known;
  }
  return compoundOf(front)?.known;
}

function thaiTitleAt(run: string, at: number): { text?: string; known?: Known } {
  const { phrases, thaiLengths } = knownWords();
  for (const length of thaiLengths.get(run.slice(at, at + THAI_START)) ?? []) {
    const text = run.slice(at, at + length);
    const known = phrases.get(text);
    if (known) return { text, known };
  }
  return {};
}

/** Thai has no spaces between its words, and foreign ones stand among them. */
function thaiPartsOf(run: string): Part[] {
  const parts: Part[] = [];
  let unknown = "";
  const endUnknown = () => {
    if (unknown) parts.push({ text: unknown, known: undefined, isGlued: false });
    unknown = "";
  };
  for (let at = 0; at < run.length; ) {
    const { text, known } = thaiTitleAt(run, at);
    LATIN_WORD.lastIndex = at;
    const [latin] = text ? [] : (LATIN_WORD.exec(run) ?? []);
    if (latin || (known && !known.isNone)) endUnknown();
    if (latin) parts.push(...latinPartsOf([stem(latin)]));
    else if (text && known && !known.isNone) parts.push({ text, known, isGlued: false });
    else unknown += text ?? run.charAt(at);
    at += (text ?? latin ?? run.charAt(at)).length;
  }
  endUnknown();
  const named = parts.filter(({ known }) => !known?.isLink);
  return named.map((part, at) => ({ ...part, isGlued: at < named.length - 1 && !named[at + 1]?.known }));
}
