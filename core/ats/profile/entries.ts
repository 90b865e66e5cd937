import { isPlace, placeIn } from "../../reading/place";
import { isJobTitle } from "../../reading/words/job-titles";
import { ATS_DATE, ATS_RANGE, atsFormatDate, atsParseDate } from "../dates";
import { isBullet, startsWithAction } from "../experience-lines";
import { MOST_SMALL_WORDS, smallWords } from "./names";
import { withPlainDates } from "./plain-dates";
import { joinTableRows } from "./table-rows";
import { joinWrapped } from "./wrapped-lines";

/** A role or a course of study: something with a name, at some place, for some time. */
export interface Entry {
  title: string;
  org: string;
  startDate: string;
  endDate: string;
  details: string[];
}

export interface EntryKind {
  isTitle(text: string): boolean;
  isOrg(text: string): boolean;
  /** Whether a single date, too, marks an entry, as the year of a degree does. */
  singleDates: boolean;
  /** Whether an employer set on a line of its own also holds for the entries that follow without one. */
  orgHoldsOn: boolean;
}

interface Dated {
  at: number;
  startDate: string;
  endDate: string;
  /** What stands on the line beside the dates. */
  beside: string;
}

/** Where an entry's names stand: how many lines above its dates and how many below. */
const PLACEMENTS = [
  { above: 0, below: 0 },
  { above: 1, below: 0 },
  { above: 2, below: 0 },
  { above: 0, below: 1 },
  { above: 0, below: 2 },
  { above: 1, below: 1 },
];
type Placement = (typeof PLACEMENTS)[number];

/** An entry as one placement reads it, from its first line to its last; the more points, the likelier. */
interface Reading extends Names {
  from: number;
  to: number;
  points: number;
}

/** Reads the entries of a section around their dates. */
export function entriesIn(section: readonly string[], kind: EntryKind): Entry[] {
  const lines = joinTableRows(section);
  const dated = datedLines(lines, kind);
  const readings = likeliest(
    dated.map((_, i) => PLACEMENTS.map((placement) => readAt(lines, dated, i, placement, kind))),
  );
  let orgAbove = "";
  return dated.map(({ at, startDate, endDate }, i) => {
    const { title = "", org = "", from = at, to = at } = readings[i] ?? {};
    if (org) orgAbove = kind.orgHoldsOn && at - from > 1 ? org : "";
    return {
      title,
      org: org || (SELF_EMPLOYED.test(title) ? "" : orgAbove),
      startDate,
      endDate,
      details: joinWrapped(lines.slice(to + 1, readings[i + 1]?.from)),
    };
  });
}

function readAt(
  lines: readonly string[],
  dated: readonly Dated[],
  i: number,
  { above, below }: Placement,
  kind: EntryKind,
): Reading {
  const { at, beside } = dated[i] ?? { at: 0, beside: "" };
  const from = Math.max(at - above, (dated[i - 1]?.at ?? -1) + 1);
  const to = Math.min(at + below, (dated[i + 1]?.at ?? lines.length) - 1);
  const around = [...lines.slice(from, at), ...lines.slice(at + 1, to + 1)];
  const names = namesIn([...lines.slice(from, at), beside, ...lines.slice(at + 1, to + 1)].flatMap(partsOf), kind);
  const points =
    (names.isKnownTitle ? 2 : 0) +
    (names.org ? 1 : 0) +
    (kind.isOrg(names.org) ? 0.5 : 0) -
    0.3 * around.length -
    0.5 * (above + below - around.length) -
    3 * around.filter((line) => !isHead(line)).length;
  return { ...names, from, to, points };
}

/** People write all entries of a section in one way: a placement counts by how well it reads this one and the others. */
function likeliest(options: readonly Reading[][]): Reading[] {
  const usual = PLACEMENTS.map(
    (_, p) => options.reduce((sum, readings) => sum + (readings[p]?.points ?? 0), 0) / options.length,
  );
  const chosen: Reading[] = [];
  for (const readings of options) {
    const taken = chosen.at(-1)?.to ?? -1;
    const [best] = readings
      .map((reading, p) => ({ reading, points: reading.points + 2 * (usual[p] ?? 0) }))
      .filter(({ reading }) => reading.from > taken)
      .sort((a, b) => b.points - a.points);
    if (best) chosen.push(best.reading);
  }
  return chosen;
}

const SINGLE_DATE = new RegExp(`(?<=^|[\\s,(])${ATS_DATE}(?=$|[\\s,:)])`, "i");
const DURATION = /\(?\b\d+\s*(?:years?|yrs?|months?|mos?|jahre?|monate?)\b[^)|·]*\)?|\d+\s*(?:ปี|เดือน)/gi;

function datedLines(lines: readonly string[], { isTitle, singleDates }: EntryKind): Dated[] {
  const dated = lines.flatMap((line, at) => {
    const plain = withPlainDates(line);
    const [range] = plain.matchAll(ATS_RANGE);
    const single = !range && singleDates ? SINGLE_DATE.exec(plain) : null;
    // A year in the middle of a line dates an entry only when the line names one.
    const isInside = single && single.index > 0 && !plain.trim().endsWith(single[0]);
    if (isInside && !isTitle(plain)) return [];
    // A single date says when something was finished.
    const [matched = "", start = "", end = ""] = range ?? (single ? [single[0], "", single[0]] : []);
    if (!matched) return [];
    const beside = plain
      .replace(matched, "   ")
      .replace(/\(\s*\)/g, " ")
      .replace(DURATION, " ")
      .trim();
    return [{ at, startDate: printed(start), endDate: printed(end), beside }];
  });
  // A range inside a point that somebody made dates the point, not a role.
  const outside = dated.filter(({ at }) => !isBullet(lines[at] ?? ""));
  return outside.length ? outside : dated;
}

function printed(date: string): string {
  return atsFormatDate(atsParseDate(date));
}

const LONGEST_HEAD = 90;

/** Names stand alone; what somebody did reads as a sentence. */
function isHead(line: string): boolean {
  return (
    line.length <= LONGEST_HEAD &&
    /^[\p{Lu}\p{N}\u0e00-\u0e7f]/u.test(line) &&
    (!/[.;]$/.test(line) || /\b(?:inc|ltd|corp|co|e\.\s?v)\.$/i.test(line)) &&
    !startsWithAction(line) &&
    smallWords(line) <= MOST_SMALL_WORDS
  );
}

const CLEAR_BREAK =
  /\s{3,}|\t+|\s*[|·•@]\s*|\s+[–—-]\s+|:\s+|(?<=\p{L}{4})\.\s+|\s+(?:at|bei)\s+|\s+(?=บริษัท|ห้างหุ้นส่วน|โรงพยาบาล|มหาวิทยาลัย|โรงเรียน)/iu;
/** A comma, unless it belongs to the company's name. */
const COMMA = /,\s+(?!(?:inc|ltd|llc|llp|plc|corp|co|gmbh)\b)/i;

export function partsOf(line: string): string[] {
  return line
    .split(CLEAR_BREAK)
    .flatMap(apartAtSlash)
    .flatMap((piece) => piece.replace(placeIn(piece), "").split(COMMA))
    .map((part) => part.replace(/^[\s:,–—-]+|[\s:,–—-]+$/g, ""))
    .filter((part) => part.length > 1 && /[\p{Lu}\u0e00-\u0e7f]/u.test(part));
}

/** "Buyer / Harbour Foods" is a job and its employer, "Designer / Developer" one job. */
function apartAtSlash(piece: string): string[] {
  const parts = piece.split(/\s\/(?:\s|$)/);
  return parts.every(isJobTitle) ? [piece] : parts;
}

const LABEL =
  /^(?:position|role|title|employer|company|degree|institution|firma|arbeitgeber|tätigkeit|abschluss|ตำแหน่ง|วุฒิ)$/i;
const SELF_EMPLOYED = /self-?employed|freelance|selbst(?:st)?ändig|freiberuflich|อิสระ/i;
const TERMS_OF_WORK = /^\(?(?:full|part)[- ]?time|^(?:remote|hybrid|freelance|contract|vollzeit|teilzeit|befristet)\b/i;

interface Names {
  title: string;
  org: string;
  /** The title is one by its words, not only by its place. */
  isKnownTitle: boolean;
}

function namesIn(parts: readonly string[], { isTitle, isOrg }: EntryKind): Names {
  const names = parts.filter((part) => !isPlace(part) && !LABEL.test(part) && !TERMS_OF_WORK.test(part));
  const titles = names.filter(isTitle);
  const known = titles.find((part) => !isOrg(part)) ?? titles[0];
  const title = known ?? names.find((part) => !isOrg(part)) ?? "";
  const others = names.filter((part) => part !== title);
  return { title, org: others.find(isOrg) ?? others[0] ?? "", isKnownTitle: known !== undefined };
}
