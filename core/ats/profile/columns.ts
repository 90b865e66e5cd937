import { emailIn, phoneIn } from "../contact";
import { ATS_RANGE } from "../dates";
import { isPlace } from "./place";
import { withPlainDates } from "./plain-text";
import { type ProfileSection, sectionOf } from "./sections";
import { isJobTitle } from "./words/job-titles";
import { languagesIn } from "./words/languages";
import { isDegree, isEmployer } from "./words/organisations";

/** What stands in the narrow column beside the career. */
const SIDE: ReadonlySet<ProfileSection> = new Set(["header", "skills", "languages", "certifications", "other"]);

export const segmentsOf = (line: string): string[] => line.split(/\s{3,}|\t+/).filter(Boolean);
export const hasRange = (line: string): boolean => withPlainDates(line).search(ATS_RANGE) >= 0;

/** Side texts are set closely; a piece further below belongs to the career again. */
const MOST_LINES_BETWEEN = 2;

/**
 * A system reads two columns line by line, so their texts come out mixed. This puts them apart again: headings tell
 * which sections stand side by side and where, and each piece goes to the section that it fits.
 */
export function inOneColumn(lines: readonly string[]): string[] {
  const rows = lines.map(segmentsOf);
  const headings = rows
    .filter((row) => row.length > 1)
    .flatMap((row) => row.map(sectionOf).map((section, i) => ({ section, i })));
  const beside = headings.filter(({ section }) => section !== null);
  if (beside.length < 2 || !beside.some(({ i }) => i > 0)) return [...lines];
  const sideIsLeft = beside.filter(({ section, i }) => isSide(section) === (i === 0)).length * 2 >= beside.length;

  const side: string[] = [];
  const main: string[] = [];
  let section: ProfileSection | null = null;
  let latest = 0;
  rows.forEach((row, at) => {
    const sidePlace = sideIsLeft ? 0 : row.length - 1;
    const rest = row.filter((piece, i) => {
      const heading = sectionOf(piece);
      if (isSide(heading)) section = heading;
      else if (heading || !section || at - latest > MOST_LINES_BETWEEN || i !== sidePlace) return true;
      else if (!fits(section, piece) || opensEntry(piece, lines.slice(at + 1, at + 4))) return true;
      latest = at;
      side.push(piece);
      return false;
    });
    if (rest.length) main.push(rest.join("   "));
  });
  return [...main, ...side];
}

function isSide(section: ProfileSection | null): boolean {
  return section !== null && SIDE.has(section);
}

function fits(section: ProfileSection, piece: string): boolean {
  if (section === "header") return isContact(piece);
  if (section === "languages") return languagesIn(piece).length > 0;
  const words = piece.split(/\s+/).length;
  return (
    words <= (section === "skills" ? 5 : 8) &&
    /^[\p{Lu}\p{N}\u0e00-\u0e7f]/u.test(piece) &&
    !/\.$/.test(piece) &&
    !hasRange(piece) &&
    !isPlace(piece)
  );
}

function isContact(piece: string): boolean {
  const isAddress = /\b(?:www\.|https?:|\w+\.\w+\/)/.test(piece);
  return isAddress || emailIn(piece) !== null || phoneIn(piece) !== null || isPlace(piece);
}

/** The name of a job, an employer or a degree whose dates stand just below. */
function opensEntry(piece: string, below: readonly string[]): boolean {
  if (/certif|zertif/i.test(piece)) return false;
  return (piece.includes(",") || isJobTitle(piece) || isEmployer(piece) || isDegree(piece)) && below.some(hasRange);
}
