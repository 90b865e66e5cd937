// Many set their names and headings in letters that stand apart. PDF readers take each gap for a space and lose the real
// ones among them; what the page draws still has those, letter by letter.
import type { Drawing } from "./borders";
import type { PdfTextItem } from "./pdf-lines";

type Items = readonly (PdfTextItem | { type: string; tag?: string })[];

const SHOWS_TEXT = 44;

const FEWEST_LETTERS = 3;
/** Letters that are set closely, as in "AT", stand together all the same. */
const PIECES = /^\s*\S{1,3}(?:\s+\S{1,3})*\s*$/;
const THAI = /[\u0e01-\u0e4e]/;
/** A letter with its signs, and the next one. */
const THAI_LETTERS = /(?<!\S)[\u0e01-\u0e4e]{1,3} [\u0e01-\u0e4e]{1,3}(?!\S)/;
/** In letter heights: what is left of a space, and the widest one. */
const SPACE = 0.3;
const WIDEST_SPACE = 1.6;

/** Each is looked for in all that the page draws. */
const MOST_GROUPS = 300;

const withoutSpaces = (text: string) => text.replace(/\s+/g, "");

function areSpaced(items: readonly PdfTextItem[]): boolean {
  const pieces = items.flatMap(({ str }) => str.trim().split(/\s+/));
  const letters = pieces.filter((piece) => /^[\p{L}\p{N}]$/u.test(piece)).length;
  const isSpaced = letters >= FEWEST_LETTERS && letters >= pieces.length / 2;
  return items.some(({ str }) => THAI.test(str)) ? items.some(({ str }) => THAI_LETTERS.test(str)) : isSpaced;
}

/** Texts in one line and of one look whose letters stand apart. Between their words there may be blank ones. */
function spacedIn(items: Items): PdfTextItem[][] {
  const groups: PdfTextItem[][] = [];
  let look = "";
  for (const item of items) {
    if (!("str" in item)) {
      // A span is one of the signs that Thai letters carry.
      if (item.type.startsWith("begin") && item.tag !== "Span") look = "";
    } else if (item.str !== " ") {
      const { str, fontName, transform } = item;
      const own = PIECES.test(str) || THAI.test(str) ? `${fontName} ${transform[3]} ${transform[5]}` : "";
      if (own && own === look) groups.at(-1)?.push(item);
      else if (own) groups.push([item]);
      look = own;
    }
  }
  const spaced = groups.filter(areSpaced);
  const looks = new Set(spaced.flat().map(lookOf));
  return groups.filter(
    (group) => spaced.includes(group) || (areLetters(group) && group.every((item) => looks.has(lookOf(item)))),
  );
}

const lookOf = ({ fontName, transform }: PdfTextItem) => `${fontName} ${transform[3]}`;

/** "M E", set like "S K I L L S" */
const areLetters = (items: readonly PdfTextItem[]) =>
  /^\p{L}(?: \p{L})+$/u.test(
    items
      .map(({ str }) => str)
      .join(" ")
      .trim(),
  );

export const hasSpacedLetters = (items: Items): boolean => spacedIn(items).length > 0;

/** Closes such letters up to words: each text loses its false spaces, and reaches as far as the next one of its word. */
export function withClosedLetters<Known extends Items>(items: Known, drawing: Drawing): Known[number][] {
  const drawn = drawnText(drawing);
  // Some programs write no spaces: they move on to the next word.
  if (!/\S \S/.test(drawn)) return [...items];
  const places = [...drawn.matchAll(/\S/g)].map(({ index }) => index);
  const letters = withoutSpaces(drawn);
  const closed = new Map<unknown, PdfTextItem>();
  let end = 0;
  for (const group of spacedIn(items).slice(0, MOST_GROUPS)) {
    const start = letters.indexOf(withoutSpaces(group.map(({ str }) => str).join("")), end);
    if (start < 0) continue;
    end = start;
    for (const [at, item] of group.entries()) {
      const from = places[end];
      end += withoutSpaces(item.str).length;
      const to = (places[end - 1] ?? 0) + 1;
      const next = group[at + 1];
      closed.set(item, { ...item, str: drawn.slice(from, to), width: widthUntil(next, item, drawn[to] === " ") });
    }
  }
  return items.map((item) => closed.get(item) ?? item);
}

function widthUntil(next: PdfTextItem | undefined, { transform, width = 0 }: PdfTextItem, isWord: boolean): number {
  const [, , , size = 0, x = 0] = transform;
  const reach = (next?.transform[4] ?? 0) - x;
  const isNear = reach > width && reach - width < WIDEST_SPACE * size;
  return isNear ? Math.max(width, reach - (isWord ? SPACE * size : 0)) : width;
}

const drawnText = (drawing: Drawing) => drawnTexts(drawing).join("").replace(/\s/g, " ");

/** What a page writes, stroke by stroke. */
function drawnTexts({ fnArray, argsArray }: Drawing): string[] {
  const shown = argsArray.filter((_, at) => fnArray[at] === SHOWS_TEXT);
  return shown.map((given) => (Array.isArray(given) ? given.flat().map(letterOf).join("") : ""));
}

/** Between the letters stand numbers, by which they move. */
function letterOf(glyph: unknown): string {
  const letter = typeof glyph === "object" && glyph !== null ? Reflect.get(glyph, "unicode") : "";
  return typeof letter === "string" ? letter : "";
}
