import { isPlace, placeIn } from "../../reading/place";
import { skillOf } from "../../reading/skills/vocabulary";
import { isJobTitle } from "../../reading/words/job-titles";
import { languagesIn } from "../../reading/words/languages";
import { isDegree, isEmployer } from "../../reading/words/organisations";
import { emailIn, phoneIn } from "../contact";
import { ATS_RANGE } from "../dates";
import { startsWithAction } from "../experience-lines";
import { MOST_SMALL_WORDS, smallWords } from "./names";
import { withPlainDates } from "./plain-dates";
import { type ProfileSection, sectionOf } from "./section-headings";

/** What stands in the narrow column beside the career. */
const SIDE: ReadonlySet<ProfileSection> = new Set(["header", "skills", "languages", "certifications", "other"]);

export const segmentsOf = (line: string): string[] => line.split(/\s{3,}|\t+/).filter(Boolean);
export const hasRange = (line: string): boolean => withPlainDates(line).search(ATS_RANGE) >= 0;

const MOST_WORDS_ASIDE = 7;
const LONGEST_ASIDE = 40;
/** Side texts are set closely; a piece further below belongs to the career again. */
const MOST_LINES_BETWEEN = 2;

/**
 * A system reads two columns line by line, so their texts come out mixed. This puts them apart again: headings tell
 * which sections stand side by side and where, and each piece goes to the section that it fits.
 */
export function inOneColumn(lines: readonly string[]): string[] {
  const rows = lines.map(segmentsOf);
  const side = sideOf(rows);
  if (!side) return rows.flatMap(headingAlone);

  const aside: string[] = [];
  const main: string[] = [];
  let section: ProfileSection | null = null;
  let latest = 0;
  rows.forEach((row, at) => {
    const place = side === "left" ? 0 : row.length - 1;
    const isListRow = !row.some((piece) => isSentence(piece) || hasRange(piece));
    const around = lines.slice(Math.max(0, at - 2), at + 4);
    const rest = row.filter((piece, i) => {
      const heading = sectionOf(piece);
      if (isSide(heading)) section = heading;
      const isNear = at - latest <= MOST_LINES_BETWEEN;
      const isAside =
        isSide(heading) ||
        isContact(piece) ||
        (!heading && (i === place || isListRow) && isKnown(section, piece)) ||
        (!heading && i === place && isNear && couldBe(section, piece, around));
      if (isAside) {
        latest = at;
        aside.push(piece);
      }
      return !isAside;
    });
    if (rest.length) main.push(...headingAlone(rest));
  });
  return [...main, ...aside];
}

/** Where the narrow column stands, if there is one. Headings that only ever stand first are a column of headings. */
function sideOf(rows: readonly string[][]): "left" | "right" | null {
  const beside = rows
    .filter((row) => row.length > 1)
    .flatMap((row) => row.map((piece, i) => ({ section: sectionOf(piece), isFirst: i === 0 })))
    .filter(({ section }) => section !== null);
  const mixed = rows.filter(isMixed);
  if (!mixed.length && (beside.length < 2 || beside.every(({ isFirst }) => isFirst))) return null;
  const isLeft = [
    ...beside.map(({ section, isFirst }) => isSide(section) === isFirst),
    ...mixed.map((row) => row.findIndex(isSentence) > 0),
  ];
  return isLeft.filter(Boolean).length * 2 >= isLeft.length ? "left" : "right";
}

/** A skill or an address beside a sentence: the sentence belongs to the career, the other to a column of its own. */
function isMixed(row: readonly string[]): boolean {
  return row.some(isSentence) && row.some((piece) => isContact(piece) || isKnown("header", piece) || skillOf(piece));
}

function isSentence(piece: string): boolean {
  return smallWords(piece) > MOST_SMALL_WORDS;
}

/** The lines of a row: a heading that has its text beside it gets one of its own. */
function headingAlone(row: readonly string[]): string[] {
  const [first = "", ...others] = row;
  return others.length && sectionOf(first) ? [first, others.join("   ")] : [row.join("   ")];
}

function isSide(section: ProfileSection | null): boolean {
  return section !== null && SIDE.has(section);
}

/** The piece belongs to the section by what it says. */
function isKnown(section: ProfileSection | null, piece: string): boolean {
  if (section === "header") return placeIn(piece) === piece;
  if (section === "languages") return languagesIn(piece).length > 0;
  return section === "skills" && piece.split(",").some(skillOf);
}

/** Nothing speaks against the piece in a list: it is short, no sentence, and no part of the career. */
function couldBe(section: ProfileSection | null, piece: string, around: readonly string[]): boolean {
  return (
    section !== null &&
    section !== "header" &&
    section !== "languages" &&
    piece.split(/\s+/).length <= MOST_WORDS_ASIDE &&
    piece.length <= LONGEST_ASIDE &&
    smallWords(piece) < 2 &&
    !startsWithAction(piece) &&
    /^[\p{Lu}\p{N}\u0e00-\u0e7f]/u.test(piece) &&
    !/\.$/.test(piece) &&
    !hasRange(piece) &&
    !isPlace(piece) &&
    !isOfEntry(piece, around)
  );
}

const CONTACT_LABEL = /^(?:phone|telephone|mobile|email|e-mail|linkedin|website|telefon|mobil|โทรศัพท์|อีเมล):?$/i;

function isContact(piece: string): boolean {
  const isAddress = /\b(?:www\.|https?:|\w+\.\w+\/)/.test(piece);
  return isAddress || CONTACT_LABEL.test(piece) || emailIn(piece) !== null || phoneIn(piece) !== null;
}

/** The name of a job, an employer or a degree, with its dates close by. */
function isOfEntry(piece: string, around: readonly string[]): boolean {
  if (/certif|zertif/i.test(piece)) return false;
  return (piece.includes(",") || isJobTitle(piece) || isEmployer(piece) || isDegree(piece)) && around.some(hasRange);
}
