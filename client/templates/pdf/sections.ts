/*
 * Turns one section of a résumé into pieces for the generator, fitted to the width of its column.
 * `sectionOf` is the way in: it builds the heading and the pieces for the section's type, then
 * decides how many of them must share a page with the heading. It returns the same pieces twice,
 * once with spacing and page breaks for the layout and once under roles for reading. Rows get
 * their widths from estimates of the text, as nothing has been measured at this point.
 */
import type { Content, ContentCanvas, ContentTable, Margins, TableCell } from "pdfmake/interfaces";
import { atsHeadingOf } from "../../../core/ats/headings";
import type { EntryItem, LevelItem, PairItem, ResumeSection, TableSection } from "../../../core/contract/resume";
import { entryHead, isPlainHead, printedFields } from "../../../core/resume/entry-head";
import { printedLines } from "../../../core/resume/entry-lines";
import { type Column, roomFor, textOf } from "./look";
import { as, isListItem } from "./structure";

/** A longer entry may go on on the next page. */
const WHOLE_ENTRY_LINES = 6;
/** As may a longer table. */
const WHOLE_TABLE_ROWS = 16;
/** A section with at most this many pieces stays whole, in the sidebar and elsewhere. */
const WHOLE_SIDE_PIECES = 16;
/**
 * The same limit for sections in the main column.
 */
const WHOLE_LIST_PIECES = 8;
/** Longer heads would leave a table no room if they came again on every page. */
const REPEATED_HEAD_LETTERS = 400;
const BESIDE_GAP = 8;
/** Of the type size. */
const BULLET_INDENT = 1;

/** How a row is shared between a text and the dates or the note at its right end. */
function sharedRow({ width, look }: Column, aside: string, size: number) {
  // Eleven letters of dates at factor 0.9 and size 10 take 11 * 0.9 * 10 * 0.7 = 69.3 points, 77.3
  // with the gap. The cap of 60% keeps room for the title beside a long note; without an aside the
  // text has the whole width.
  const right = aside ? Math.min(width * 0.6, roomFor(aside, size, look) + BESIDE_GAP) : 0;
  return { left: width - right, right };
}

/**
 * It gets no role, so the structure tree passes over it as decoration.
 */
export function lineAcross({ look, width }: Column, thickness: number, margin: Margins): ContentCanvas {
  const line = { type: "line", x1: 0, y1: 0, x2: width, y2: 0, lineWidth: thickness, lineColor: look.rule } as const;
  return { canvas: [line], margin };
}

/** A plain line in the sidebar, a bullet in the main column: a letter, for hiring software cannot see a drawn dot. */
function listItem(column: Column, text: string, lineHeight: number, below: number): Content {
  const { isSide, look, width } = column;
  const style = { lineHeight, marginBottom: below * look.air };
  if (isSide) return as("LI", { stack: [as("LBody", textOf(column, text, style))] });
  // The bullet's width is taken off the text's, so the two fill the column exactly: 10 and 489.28
  // points of 499.28 at size 10.
  const indent = BULLET_INDENT * look.size;
  const bullet = as("Lbl", textOf(column, "•", { lineHeight, width: indent, color: look.accent ?? column.ink }));
  return as("LI", { columns: [bullet, as("LBody", textOf(column, text, { ...style, width: width - indent }))] });
}

/**
 * Although it shows no bullet, it is a list item to a listener, and `sectionOf` wraps such pieces
 * in a list.
 */
function plainLine(column: Column, text: string, size = 1): Content {
  return as("LI", { stack: [as("LBody", textOf(column, text, { size, marginBottom: 2.5 }))] });
}

/** On a line of its own, "Nimbus Technologies" is a heading to hiring software, which files the role's lines as skills. */
function withoutFalseHeading(item: EntryItem): EntryItem {
  // An item changes only if it has a title and dates, no location, and an organization that reads
  // as a section heading. The organization then moves behind the title, after a comma, and its own
  // field is emptied so that it is not printed again.
  const { title, org, location, dates } = printedFields(item);
  const isHeading = title && dates && !location && atsHeadingOf(org);
  return isHeading ? { ...item, title: `${title}, ${org}`, org: "", location, dates } : item;
}

function entry(column: Column, item: EntryItem, index: number, isPlain: boolean): Content {
  const { isSide, soft, look } = column;
  const { lines } = item;
  const { key, title: name, below, dates: printed } = entryHead(item);
  // Without a key the dates take the title's place, and nothing is left for the right end of the
  // row.
  const [title, dates] = key ? [name, printed] : [printed, ""];
  const { left, right } = sharedRow(column, dates, 0.9);
  const heading = isPlain
    ? as("P", textOf(column, title, { width: left }))
    : as("H3", textOf(column, title, { isHeading: true, bold: true, size: 1.1, width: left }));
  const datesAs = (style: object) => as("P", textOf(column, dates, { size: 0.9, color: soft, ...style }));
  const meta = below.join("  |  ");
  // In the main column the dates share the heading's row; in the sidebar they follow further down,
  // under the meta line.
  const stack: Content[] = [
    dates && !isSide
      ? { columns: [heading, datesAs({ width: right, alignment: "right", margin: [BESIDE_GAP, 1.5, 0, 0] })] }
      : heading,
  ];
  if (meta) stack.push(as("P", textOf(column, meta, { size: 0.95, color: soft, margin: [0, 1, 0, 2] })));
  if (dates && isSide) stack.push(datesAs({ opacity: 0.85, marginBottom: 2 }));
  const items = printedLines(item).map(({ text, isMarked }) =>
    isMarked ? listItem(column, text, isSide ? 1.2 : 1.22, 2) : plainLine(column, text),
  );
  // The lines form a list of their own inside the entry. The entry itself has no role, so its
  // heading, dates and list count as direct parts of the section.
  if (items.length) stack.push(as("L", { stack: items, marginTop: isSide ? 0 : 2 }));
  // Six lines still stay together on one page; with seven the entry may be split. The first entry
  // needs little space because the heading above brings its own.
  return { stack, marginTop: index ? 9 * look.air : 1, unbreakable: lines.length <= WHOLE_ENTRY_LINES };
}

/**
 * An empty label or value leaves no blank line behind, and a pair is never split between pages.
 */
function pair(column: Column, { label, value }: PairItem): Content {
  const above = { size: 0.82, color: column.soft, opacity: column.isSide ? 0.8 : 1 };
  return as("LI", {
    stack: [
      ...(label ? [as("Lbl", textOf(column, label, above))] : []),
      ...(value ? [as("LBody", textOf(column, value, { size: 0.95 }))] : []),
    ],
    marginBottom: 4,
    unbreakable: true,
  });
}

const BAR_HEIGHT = 3;

function level(column: Column, { label, level: reached, note }: LevelItem): Content {
  const { width, soft, look } = column;
  const { left, right } = sharedRow(column, note, 0.85);
  // With a note, the label names the item and the note is its body; without one, the label itself
  // has to be the body.
  const row = [as(note ? "Lbl" : "LBody", textOf(column, label, { size: 0.95, width: left }))];
  const aside = { size: 0.85, color: soft, italics: true, width: right, alignment: "right" } as const;
  if (note) row.push(as("LBody", textOf(column, note, aside)));
  const bar = { type: "rect", x: 0, y: 0, h: BAR_HEIGHT } as const;
  // A level of 70 in 150 points fills 105. Values above 100 stop at the full width, and 0 still
  // shows 2 points, while null means that no bar is drawn at all.
  const filled = reached === null ? 0 : Math.max(2, (width * Math.min(100, reached)) / 100);
  // Order matters: the pale full-width bar is painted first and the filled part over it.
  const track: ContentCanvas = {
    canvas: [
      { ...bar, w: width, color: soft ?? "black", fillOpacity: 0.2 },
      { ...bar, w: filled, color: look.rule },
    ],
    marginTop: 2,
  };
  return as("LI", {
    stack: [{ columns: row }, ...(reached === null ? [] : [track])],
    marginBottom: 5,
    unbreakable: true,
  });
}

const CELL_GAP = 12;
const CRAMPED_CELL_GAP = 3;

/** Whether the longest words of a table's columns have no room beside each other. */
function isCramped({ width, look }: Column, rows: readonly (readonly string[])[]): boolean {
  // One entry for each column: the estimated room of its longest word, for a word cannot be
  // wrapped at a space.
  const longest: number[] = [];
  for (const row of rows) {
    for (const [index, text] of row.entries()) {
      for (const word of text.split(/\s/)) longest[index] = Math.max(longest[index] ?? 0, roomFor(word, 0.95, look));
    }
  }
  // Longest words of 12, 10 and 8 letters at size 10 need 199.5 points, 235.5 with three gaps: too
  // much for a sidebar of 150, but fine in a main column of 499.
  return longest.reduce((sum, room) => sum + room + CELL_GAP, 0) > width;
}

function table(column: Column, { columns, rows }: TableSection): ContentTable[] {
  // The longest row decides, whether head or body, and the 1 keeps the division below from meeting
  // a zero.
  const count = Math.max(columns.length, ...rows.map((row) => row.length), 1);
  if (!columns.length && !rows.length) return [];
  const cramped = isCramped(column, [columns, ...rows]);
  // Padding comes on top of a column's width, so it is taken off first: three columns in 150
  // points get 47 each, plus 3 of padding.
  const evenWidth = Math.max(1, column.width / count - CRAMPED_CELL_GAP);
  // Short rows are filled up with empty cells, since the generator needs as many cells in a row as
  // there are columns.
  const cells = (texts: readonly string[], isHead: boolean): TableCell[] =>
    Array.from({ length: count }, (_, index) =>
      as(isHead ? "TH" : "TD", textOf(column, texts[index] ?? "", { size: 0.95, bold: isHead })),
    );
  // The head is repeated on following pages only up to the letter limit; a longer one is printed
  // once, as an ordinary first row. With enough room the first column takes what the others leave;
  // a cramped table is divided evenly instead.
  return [
    as("Table", {
      table: {
        headerRows: columns.length && columns.join("").length <= REPEATED_HEAD_LETTERS ? 1 : 0,
        widths: Array.from({ length: count }, (_, index) => (cramped ? evenWidth : index ? "auto" : "*")),
        body: [...(columns.length ? [cells(columns, true)] : []), ...rows.map((row) => cells(row, false))],
      },
      layout: {
        hLineWidth: (line) => (line ? 0.6 : 0),
        vLineWidth: () => 0,
        hLineColor: () => "#d1d5db",
        paddingTop: () => 3,
        paddingBottom: () => 3,
        paddingLeft: () => 0,
        paddingRight: () => (cramped ? CRAMPED_CELL_GAP : CELL_GAP),
      },
    }),
  ];
}

/**
 * A level among tags keeps its note in brackets: label "French" and note "fluent" become "French
 * (fluent)".
 */
function textOfItem(item: string | LevelItem): string {
  if (typeof item === "string") return item;
  return item.label && item.note ? `${item.label} (${item.note})` : item.label;
}

/**
 * The sidebar gets one line per tag. Elsewhere all tags run on in a single paragraph, so the
 * section counts as one piece when pages are broken.
 */
function tags(column: Column, items: readonly string[], isAts: boolean): Content[] {
  if (column.isSide) return items.map((item) => plainLine(column, item));
  if (!items.length) return [];
  const [between, lineHeight] = isAts ? [", ", 1.3] : ["   •   ", 1.4];
  return [as("P", textOf(column, items.join(between), { lineHeight }))];
}

/** The pieces of a section, between which a page may end. */
function piecesOf(section: ResumeSection, column: Column, isAts: boolean): Content[] {
  switch (section.type) {
    case "text":
      return section.items.map((item) => as("P", textOf(column, item, { lineHeight: 1.32, marginBottom: 5 })));
    case "list":
      return section.items.map((item) => listItem(column, item, column.isSide ? 1.2 : 1.25, 2.5));
    case "contact":
      return section.items.map((item) => plainLine(column, item, 0.95));
    case "tags":
      return tags(column, section.items.map(textOfItem), isAts);
    case "entries":
      // The plain-head test sees the item as it was written, even where its organization has been
      // joined to the title.
      return section.items.map((item, index) =>
        entry(column, isAts ? withoutFalseHeading(item) : item, index, isPlainHead(item, section)),
      );
    case "pairs":
      return section.items.map((item) => pair(column, item));
    case "levels":
      return section.items.map((item) => level(column, item));
    case "table":
      return table(column, section);
  }
}

function headingOf(title: string, column: Column): Content[] {
  const { look } = column;
  // A blank title leaves out the line as well, and the section starts with its pieces.
  if (!title.trim()) return [];
  const heading = textOf(column, look.upperHeadings ? title.toUpperCase() : title, {
    isHeading: true,
    bold: true,
    size: 1.12,
    characterSpacing: look.upperHeadings ? 0.8 : 0,
    marginBottom: look.headingRule ? 3 : 5,
  });
  const rule = lineAcross(column, column.isSide ? 0.8 : 1.1, [0, 0, 0, 6 * look.air]);
  return [as("H2", heading), ...(look.headingRule ? [rule] : [])];
}

/** How many pieces stay on one page with the heading. */
function keptPieces(section: ResumeSection, isSide: boolean, pieces: number): number {
  // A long first entry or table gives 0, because keeping it with the heading would make it
  // unbreakable too. Other types stay whole up to their limit: in the main column 8 list items are
  // all kept, while of 9 only the first is tied to the heading.
  switch (section.type) {
    case "entries":
      return (section.items[0]?.lines.length ?? 0) > WHOLE_ENTRY_LINES ? 0 : 1;
    case "table":
      return section.rows.length > WHOLE_TABLE_ROWS ? 0 : 1;
    default:
      return pieces <= (isSide ? WHOLE_SIDE_PIECES : WHOLE_LIST_PIECES) ? pieces : 1;
  }
}

/** One section: as it is laid out, and as it is read aloud. */
export function sectionOf(section: ResumeSection, column: Column, isFirst: boolean, isAts: boolean) {
  const heading = headingOf(section.title, column);
  const pieces = piecesOf(section, column, isAts);
  // List items need a list around them in the structure; other pieces stand directly in the
  // section.
  const read = pieces.some(isListItem) ? [as("L", { stack: pieces })] : pieces;
  const kept = keptPieces(section, column.isSide, pieces.length);
  // Only this block is held together; the pieces after it may move to the next page one by one.
  const whole: Content = { stack: [...heading, ...pieces.slice(0, kept)], unbreakable: true };
  const layout: Content = { stack: [whole, ...pieces.slice(kept)], marginTop: isFirst ? 0 : column.look.sectionGap };
  return { layout, reading: as("Sect", { stack: [...heading, ...read] }) };
}
