// What a short text says about somebody's work: how surely it is a title, and of which trade.
import { fold } from "./forms";
import { type Part, partsOf } from "./title-parts";
import type { Trade } from "./trades";

export interface TitleReading {
  /** From 0, nothing here names a job, to 1, a title through and through. */
  evidence: number;
  trade: Trade | undefined;
  /** The subject that a title names beside the work, in all words for it and without accents. */
  subject: readonly string[];
}

/** What each kind of words says about a title, and what is left of it in other company. */
const WHOLE_TITLE = 1;
const TRADE_AMONG_OTHERS = 0.8;
const GENERAL_TITLE = 0.7;
const GENERAL_AMONG_OTHERS = 0.6;
const FAMILY_NAME = 0.4;
const BEHIND_ANOTHER_NAME = 0.3;
const IN_A_COMPANY_NAME = 0.3;
const IN_A_SENTENCE = 0.4;

const LONGEST_READ = 200;
const MOST_PARTS = 8;

const MARK_OF_FORMS = /[*:_·/(]/;
/** "Verkäufer/in", "Kaufmann/-frau", "Angestellte(r)", "Enfermero/a" */
const OTHER_FORM = /(?<=\p{L}{3})(?:[*:_·]|\/-?|\(-?)(?:innen|in|frau|r|a|e|ne|rice|euse|ora)\)?(?![\p{L}\p{M}])/giu;
/** "(m/w/d)", "(H/F)", "(all genders)" */
const WHOEVER = /\((?:\p{L}[/|, ]+){1,3}\p{L}\)|\((?:all genders|gn)\)|(?<!\p{L})[mwfd]\/[mwfd]\/[mwfdx](?!\p{L})/giu;
const BREAK = /(?<!-),|[;:|()/•·\n\t–—]|\s-+\s/;
/** What only a company's name ends with. */
const COMPANY =
  /(?<!\p{L})(?:ltd|limited|llc|llp|inc|plc|corp|gmbh|ag|kg|ohg|gbr|ug|mbh|group|gruppe|holding|pty|sarl|sas|b\.?v\.?|s\.?a\.?)\.?$|(?:&|\+|and|und)\s(?:sons?|söhne|sohn|daughters?|brothers)\b|[&+]\s(?:co|partners?|kollegen)\b|^บริษัท|จ(?:ำ|ํา)กัด/iu;
/** "Inc." ends no sentence, and neither does "Admin. Asst." */
const SENTENCE = /(?<!\b(?:inc|ltd|corp|co|dipl|stv|asst|mgr|dir|eng|acct|sr|jr))[.!?]$|\d{2}|%/i;

/** A reader asks about the same pieces again and again. */
const remembered = new Map<string, TitleReading>();
const MOST_REMEMBERED = 2_000;

export function readTitle(text: string): TitleReading {
  const known = remembered.get(text);
  if (known) return known;
  const reading = readAnew(text);
  if (text.length > LONGEST_READ) return reading;
  if (remembered.size >= MOST_REMEMBERED) remembered.clear();
  remembered.set(text, reading);
  return reading;
}

function readAnew(text: string): TitleReading {
  const segments = withoutOtherForms(text).split(BREAK).map(readSegment);
  const surest = segments.reduce((best, one) => (one.evidence > best.evidence ? one : best));
  const named = surest.title ?? segments.find(({ title }) => title)?.title;
  const trade = named ?? segments.find(({ work }) => work)?.work;
  const parts = segments.flatMap((segment) => segment.parts);
  const isSentence = surest.evidence > 0 && (parts.length > MOST_PARTS || SENTENCE.test(text.trim()));
  return {
    evidence: surest.evidence * (isSentence ? IN_A_SENTENCE : 1),
    trade,
    subject: trade?.bySubject ? parts.flatMap(({ known }) => known?.subject ?? []) : [],
  };
}

/** "Verkäufer/in (m/w/d)" is whoever sells. */
export function withoutOtherForms(text: string): string {
  const start = text.slice(0, LONGEST_READ);
  return MARK_OF_FORMS.test(start) ? start.replace(WHOEVER, " ").replace(OTHER_FORM, "") : start;
}

/**
 * The words by which two titles can be compared when no trade is known for them. There are none in "Senior Manager", which
 * does not say what is managed.
 */
export function wordsOfWork(title: string): string[] {
  const parts = partsOf(fold(withoutOtherForms(title))).filter(({ known }) => !known?.isLink && !known?.isRank);
  return parts.every(({ known }) => known?.isGeneral) ? [] : parts.map(({ text }) => text);
}

interface Segment {
  parts: readonly Part[];
  evidence: number;
  /** The trade whose people are called so. */
  title: Trade | undefined;
  /** The trade whose work it names. */
  work: Trade | undefined;
}

function readSegment(segment: string): Segment {
  const parts = partsOf(fold(segment));
  const named = parts.filter((part, at) => namesTrade(part, parts[at - 1]) && !describes(part, parts[at + 1]));
  const evidence = evidenceOf(parts, named);
  return {
    parts,
    evidence: evidence > 0 && COMPANY.test(segment.trim()) ? evidence * IN_A_COMPANY_NAME : evidence,
    title: longest(named)?.known?.trade,
    work: workIn(parts),
  };
}

const longest = (parts: readonly Part[]) =>
  parts.reduce<Part | undefined>(
    (best, part) => (part.text.length > (best?.text.length ?? 0) ? part : best),
    undefined,
  );

function evidenceOf(parts: readonly Part[], named: readonly Part[]): number {
  const first = parts.findIndex(({ known }) => known?.trade || known?.isGeneral);
  if (first < 0) return 0;
  if (belongsToAnother(parts.slice(0, first))) return BEHIND_ANOTHER_NAME;
  const isWhole = parts.every(({ known, isGlued }) => known && !isGlued);
  if (!isWhole && named.length && named.every((part) => isFamilyName(part, parts))) return FAMILY_NAME;
  if (named.length || parts.some(({ known }) => known?.work)) return isWhole ? WHOLE_TITLE : TRADE_AMONG_OTHERS;
  return isWhole ? GENERAL_TITLE : GENERAL_AMONG_OTHERS;
}

/** The first that is named: in "Sales and Marketing" it is sales, but "Hotel Marketing" is marketing. */
function workIn(parts: readonly Part[]): Trade | undefined {
  const at = parts.findIndex(({ known }) => known?.work);
  return parts[at + 1]?.known?.work ?? parts[at]?.known?.work;
}

/** A "teacher" works at a school, but a "golf teacher" does not: other words before a general title make other work of it. */
function namesTrade({ known, isGlued }: Part, before: Part | undefined): boolean {
  if (!known?.trade) return false;
  if (!known.isGeneral || !(before || isGlued)) return true;
  const { isRank, isLink, work, subject } = before?.known ?? {};
  return !isGlued && Boolean(!before || isRank || isLink || work === known.trade || (subject && known.trade.bySubject));
}

/** In "Nurse Recruiter" the first title only says whom the second looks for. */
const describes = (part: Part, next: Part | undefined): boolean =>
  next?.known?.trade !== undefined && !next.known.isGeneral && next.known.trade !== part.known?.trade;

/** "Hospital of Pastor Fliedner", "a team of nurses" */
function belongsToAnother(before: readonly Part[]): boolean {
  const link = before.findLastIndex(({ known }) => known?.isLink);
  return before.slice(0, Math.max(0, link)).some(({ known }) => !known);
}

/** "Thomas Koch", "Baker Street". French and Spanish titles come first: in "Atelier Delacourt-Meunier" nobody mills. */
function isFamilyName(part: Part, parts: readonly Part[]): boolean {
  const at = parts.indexOf(part);
  const isUnknown = (other: Part | undefined) => other !== undefined && !other.known;
  const isRomance = part.known?.language === "fr" || part.known?.language === "es";
  if (isRomance && isUnknown(parts[at - 1])) return true;
  return part.known?.isFamilyName === true && [parts[at - 1], parts[at + 1]].some(isUnknown);
}
