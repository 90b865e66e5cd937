// A simple extractor reads two columns line by line, so a pasted text may have them mixed.
import { emailIn, phoneIn } from "../../text/contact";
import { startsWithAction } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle } from "../../trades/titles";
import { datesIn } from "../dates";
import { wordsFor } from "../patterns/patterns";
import { isPlace, placeIn } from "../place";
import type { SectionKind } from "../reading";
import { knownHeading } from "../sections/heading-words";
import { smallWordsIn } from "../words/capitals";
import { languagesIn } from "../words/languages";
import { isDegree, isEmployer } from "../words/organisations";
import { type Cell, type Line, wordsOf } from "./line";

/** What stands in the narrow column beside the career. */
const SIDE: ReadonlySet<SectionKind | null> = new Set(["contact", "skills", "languages", "certificates", "interests"]);
const MOST_WORDS_ASIDE = 7;
const LONGEST_ASIDE = 40;
/** Side texts are set closely; a piece further below belongs to the career again. */
const MOST_LINES_BETWEEN = 2;

/** Puts the columns apart again: headings tell which sections stand side by side, and each cell goes where it fits. */
export function unmixed(lines: readonly Line[]): readonly Line[] {
  const side = sideOf(lines);
  if (!side) return lines;
  const aside: Line[] = [];
  const main: Line[] = [];
  let section: SectionKind | null = null;
  let latest = 0;
  lines.forEach((line, at) => {
    const place = side === "left" ? 0 : line.cells.length - 1;
    const isListRow = !line.cells.some(({ text }) => isSentence(text) || hasRange(text));
    const around = lines.slice(Math.max(0, at - 2), at + 4);
    const rest = line.cells.filter((cell, i) => {
      const heading = knownHeading(cell.text);
      if (SIDE.has(heading)) section = heading;
      const isNear = at - latest <= MOST_LINES_BETWEEN;
      const isAside =
        SIDE.has(heading) ||
        isContact(cell.text) ||
        (!heading && (i === place || isListRow) && isKnown(section, cell.text)) ||
        (!heading && i === place && isNear && couldBe(section, cell.text, around));
      if (isAside) {
        latest = at;
        aside.push({ ...line, cells: atEdge([cell]), column: 1, gap: 0 });
      }
      return !isAside;
    });
    if (rest.length) main.push({ ...line, cells: atEdge(rest) });
  });
  return [...main, ...aside];
}

function atEdge(cells: readonly Cell[]): Cell[] {
  const indent = cells[0]?.x ?? 0;
  return cells.map((cell) => ({ ...cell, x: cell.x - indent, end: cell.end - indent }));
}

/**
 * Where the narrow column stands, if there is one: several rows must show it. Headings that only ever stand first are
 * a margin of headings.
 */
function sideOf(lines: readonly Line[]): "left" | "right" | null {
  const rows = lines.filter(({ cells }) => cells.length > 1).map(({ cells }) => cells.map(({ text }) => text));
  const beside = rows
    .flatMap((row) => row.map((text, i) => ({ kind: knownHeading(text), isFirst: i === 0 })))
    .filter(({ kind }) => kind !== null);
  const mixed = rows.filter((row) => row.some(isSentence) && row.some((text) => isContact(text) || skillOf(text)));
  const hasSideHeading = lines.some(({ cells }) => cells.some(({ text }) => SIDE.has(knownHeading(text))));
  if (!hasSideHeading || mixed.length + beside.filter(({ isFirst }) => !isFirst).length < 2) return null;
  const isLeft = [
    ...beside.map(({ kind, isFirst }) => SIDE.has(kind) === isFirst),
    ...mixed.map((row) => row.findIndex(isSentence) > 0),
  ];
  return isLeft.filter(Boolean).length * 2 >= isLeft.length ? "left" : "right";
}

const isSentence = (text: string) => smallWordsIn(text) > 4;
const hasRange = (text: string) => datesIn(text).some(({ isRange }) => isRange);

/** The text belongs to the section by what it says. */
function isKnown(section: SectionKind | null, text: string): boolean {
  if (section === "contact") return placeIn(text) === text;
  if (section === "languages") return !isSentence(text) && languagesIn(text).length > 0;
  return section === "skills" && text.split(",").some(skillOf);
}

/** Nothing speaks against the text in a list: it is short, no sentence, and no part of the career. */
function couldBe(section: SectionKind | null, text: string, around: readonly Line[]): boolean {
  return (
    section !== null &&
    section !== "contact" &&
    section !== "languages" &&
    text.split(" ").length <= MOST_WORDS_ASIDE &&
    text.length <= LONGEST_ASIDE &&
    smallWordsIn(text) < 2 &&
    !startsWithAction(text) &&
    /^[\p{Lu}\p{N}\u0e00-\u0e7f]/u.test(text) &&
    !text.endsWith(".") &&
    !hasRange(text) &&
    !isPlace(text) &&
    !isOfEntry(text, around)
  );
}

const CONTACT_LABEL = new RegExp(`^(?:${anyOf(wordsFor("contactLabels"))}):?$`, "i");

function isContact(text: string): boolean {
  if (text.length > 2 * LONGEST_ASIDE || isSentence(text)) return false;
  const isAddress = /^(?:www\.|https?:|\w+\.\w+\/)/.test(text);
  return isAddress || CONTACT_LABEL.test(text) || emailIn(text) !== null || phoneIn(text) !== null;
}

/** The name of a job, an employer or a degree, with its dates close by. */
function isOfEntry(text: string, around: readonly Line[]): boolean {
  if (/certif|zertif/i.test(text)) return false;
  const isName = text.includes(",") || isJobTitle(text) || isEmployer(text) || isDegree(text);
  return isName && around.some((line) => hasRange(wordsOf(line)));
}
