// What a short text says about somebody's work: how surely it is a title, and of which trade.
import { fold, stem } from "./forms";
import { type Known, knownWords, SHORTEST_ENDING, THAI } from "./known-words";
import type { Trade } from "./trades";

export interface TitleReading {
  /** From 0, nothing here names a job, to 1, a title through and through. */
  evidence: number;
  trade: Trade | undefined;
  /** The subject that a title names beside the work, in each language that is known for it. */
  subject: readonly string[];
}

/** A word of a text, or several that mean one thing. */
interface Part {
  text: string;
  known: Known | undefined;
  /** Something unknown is written together with it: "Golflehrer", "ครูสอนกอล์ฟ". */
  isGlued: boolean;
}

const LONGEST_READ = 200;

/** "Verkäufer/in", "Kaufmann/-frau", "Angestellte(r)", "Enfermero/a" */
const OTHER_FORM = /(?<=\p{L}{3})(?:[*:_·]|\/-?|\(-?)(?:innen|in|frau|r|a|e|ne|rice|euse|ora)\)?(?![\p{L}\p{M}])/giu;
/** "(m/w/d)", "(H/F)", "(all genders)" */
const WHOEVER = /\((?:\p{L}[/|, ]+){1,3}\p{L}\)|\((?:all genders|gn)\)|(?<!\p{L})[mwfd]\/[mwfd]\/[mwfdx](?!\p{L})/giu;
const BREAK = /[,;:|()/•·\n\t–—]|\s-+\s/;
const WORD = /[\p{L}\p{M}\p{N}]+/gu;
const NUMBER = /^\p{N}+$/u;
/** What only a company's name ends with. */
const COMPANY =
  /(?<!\p{L})(?:ltd|limited|llc|llp|inc|plc|corp|gmbh|ag|kg|ohg|gbr|ug|mbh|group|gruppe|holding|pty|sarl|sas|b\.?v\.?|s\.?a\.?)\.?$|(?:&|\+|and|und)\s(?:sons?|söhne|sohn|daughters?|co|partners?|brothers|kollegen)\b|บริษัท|จำกัด/iu;

export function readTitle(whole: string): TitleReading {
  const text = whole.slice(0, LONGEST_READ).replace(WHOEVER, " ").replace(OTHER_FORM, "");
  const segments = text.split(BREAK).map((segment) => ({ segment, parts: partsOf(fold(segment)) }));
  const parts = segments.flatMap((one) => one.parts);
  const isSentence = SENTENCE.test(whole.trim()) || parts.length > MOST_PARTS;
  const evidence = Math.max(...segments.map((one) => evidenceOf(one.parts, one.segment)));
  const trade = tradeOf(parts);
  return {
    evidence: evidence * (isSentence ? IN_A_SENTENCE : 1),
    trade,
    subject: trade?.bySubject ? subjectOf(parts) : [],
  };
}

/** "Inc." ends no sentence. */
const SENTENCE = /(?<!\b(?:inc|ltd|corp|co|dipl|stv))[.!?]$|\d{2}|%/i;
const MOST_PARTS = 8;
/** What each kind of words says about a title, and what is left of it in other company. */
const WHOLE_TITLE = 1;
const TRADE_AMONG_OTHERS = 0.8;
const GENERAL_TITLE = 0.7;
const GENERAL_AMONG_OTHERS = 0.6;
const FAMILY_NAME = 0.4;
const BEHIND_ANOTHER_NAME = 0.3;
const IN_A_COMPANY_NAME = 0.3;
const IN_A_SENTENCE = 0.4;

function evidenceOf(parts: readonly Part[], segment: string): number {
  const titles = parts.filter(({ known }) => known?.trade || known?.isGeneral);
  const [first] = titles;
  if (!first) return 0;
  const isWhole = parts.every(({ known, isGlued }) => known && !isGlued);
  const named = titles.filter((part) => namesTrade(part, parts));
  const isFamily = !isWhole && named.length > 0 && named.every((part) => isFamilyName(part, parts));
  const namesWork = named.length > 0 || parts.some(({ known }) => known?.work);
  const inCompany = COMPANY.test(segment.trim()) ? IN_A_COMPANY_NAME : 1;
  if (belongsToAnother(first, parts)) return BEHIND_ANOTHER_NAME * inCompany;
  if (isFamily) return FAMILY_NAME * inCompany;
  if (namesWork) return (isWhole ? WHOLE_TITLE : TRADE_AMONG_OTHERS) * inCompany;
  return (isWhole ? GENERAL_TITLE : GENERAL_AMONG_OTHERS) * inCompany;
}

/** "Thomas Koch", "Baker Street" */
function isFamilyName(part: Part, parts: readonly Part[]): boolean {
  const at = parts.indexOf(part);
  return part.known?.isFamilyName === true && [parts[at - 1], parts[at + 1]].some((other) => other && !other.known);
}

/** "Hospital of Pastor Fliedner", "a team of nurses" */
function belongsToAnother(title: Part, parts: readonly Part[]): boolean {
  const before = parts.slice(0, parts.indexOf(title));
  const link = before.findLastIndex(({ known }) => known?.isLink);
  return before.slice(0, Math.max(0, link)).some(({ known }) => !known);
}

/** A "teacher" works at a school, but a "golf teacher" does not: an unknown word makes other work of a general title. */
function namesTrade(part: Part, parts: readonly Part[]): boolean {
  const { known, isGlued } = part;
  if (!known?.trade || !known.isGeneral) return known?.trade !== undefined;
  const before = parts[parts.indexOf(part) - 1];
  return !isGlued && !(before && !before.known);
}

function tradeOf(parts: readonly Part[]): Trade | undefined {
  const longest = (found: readonly Part[]) => found.toSorted((one, other) => other.text.length - one.text.length)[0];
  const title = longest(parts.filter((part) => namesTrade(part, parts)));
  return title?.known?.trade ?? longest(parts.filter(({ known }) => known?.work))?.known?.work;
}

const subjectOf = (parts: readonly Part[]): string[] =>
  parts.flatMap(({ known, text }) => known?.subject ?? (known ? [] : [text]));

function partsOf(folded: string): Part[] {
  const words = folded.match(WORD)?.filter((word) => !NUMBER.test(word)) ?? [];
  const stems = words.map(stem);
  const parts: Part[] = [];
  for (let at = 0; at < words.length; ) {
    const word = stems[at] ?? "";
    if (THAI.test(word)) {
      parts.push(...thaiPartsOf(words[at] ?? ""));
      at++;
      continue;
    }
    const { text, known, length } = phraseAt(stems, at);
    parts.push(known ? { text, known, isGlued: false } : (compoundOf(word) ?? { text: word, known, isGlued: false }));
    at += length;
  }
  return parts;
}

function phraseAt(stems: readonly string[], at: number): { text: string; known: Known | undefined; length: number } {
  const { phrases, longest } = knownWords();
  const most = Math.min(longest.get(stems[at] ?? "") ?? 0, stems.length - at);
  for (let length = most; length > 0; length--) {
    const text = length === 1 ? (stems[at] ?? "") : stems.slice(at, at + length).join(" ");
    const known = phrases.get(text);
    if (known) return { text, known, length };
  }
  return { text: "", known: undefined, length: 1 };
}

/** "Buchhaltungsleiter" leads the accounting, "Physiklehrer" teaches physics, and a "Bautischler" is a joiner. */
function compoundOf(word: string): Part | undefined {
  const { endings } = knownWords();
  for (let at = SHORTEST_FRONT; at <= word.length - SHORTEST_ENDING; at++) {
    const known = endings.get(word.slice(at));
    if (known?.isNone) return;
    if (!known || !(known.trade || known.isGeneral || known.work)) continue;
    const front = frontOf(word.slice(0, at));
    const isOnlyGeneral = known.isGeneral && !known.trade;
    const trade = isOnlyGeneral ? (front?.trade ?? front?.work) : undefined;
    const isGlued = !front;
    if (trade) return { text: word, known: { trade }, isGlued: false };
    if (front?.subject && known.trade?.bySubject)
      return { text: word, known: { ...front, trade: known.trade }, isGlued };
    return { text: word, known, isGlued };
  }
  return;
}

const SHORTEST_FRONT = 3;
const JOINTS = ["", "s", "es", "n", "en"];

function frontOf(front: string): Known | undefined {
  const { phrases } = knownWords();
  for (const joint of JOINTS) {
    if (!front.endsWith(joint)) continue;
    const known = phrases.get(stem(front.slice(0, front.length - joint.length)));
    if (known) return known;
  }
  return compoundOf(front)?.known;
}

function thaiPartsOf(run: string): Part[] {
  const { thai } = knownWords();
  const parts: Part[] = [];
  let unknown = "";
  const endUnknown = () => {
    if (unknown) parts.push({ text: unknown, known: undefined, isGlued: false });
    unknown = "";
  };
  for (let at = 0; at < run.length; ) {
    const [text, known] = thai.get(run.slice(at, at + 2))?.find(([text]) => run.startsWith(text, at)) ?? [];
    if (text && known && !known.isNone) {
      endUnknown();
      parts.push({ text, known, isGlued: false });
    } else unknown += text ?? run.charAt(at);
    at += text?.length ?? 1;
  }
  endUnknown();
  const named = parts.filter(({ known }) => !known?.isLink);
  return named.map((part, at) => ({ ...part, isGlued: at < named.length - 1 && !named[at + 1]?.known }));
}
