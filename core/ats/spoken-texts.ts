// Thai signs stand above one another, and fonts draw some of them from glyphs without a letter of their own. Word
// processors and browsers then mark the drawn text and write beside it what it says. PDF readers tell where such marks
// are, but pass over the note and give any sign for the glyph; here each marked text gets its note.
import type { PdfTextItem } from "../reading/print/pdf-lines";

/** A mark's begin and end among the texts, as the PDF reader gives them. */
export interface PdfMark {
  type: string;
  tag?: string;
  /** Of a part of the text that is whole: a paragraph, a cell. */
  id?: string | null;
}

/** What opens a marked text: its note, or other properties, or the name of some that stand elsewhere in the file. */
const MARK = /\/Span\s*(?:<<(?:[^<>]{0,200}\/ActualText\s*<FEFF([\dA-F\s]{4,400})>)?|\/)/gi;
/** Fonts and pictures are streams too, by far the largest, and hold no notes. */
const NO_PAGE = /\/(?:Subtype\s*\/Image|Length1|FontFile\w*)\b/;
const LONGEST_HEAD = 400;
/** A page full of Thai takes a tenth of this. */
const MOST_PAGE_LENGTH = 4_000_000;
const MOST_STREAMS = 2_000;
const PIECE = 16_384;

/** The notes of a file's marked texts in the order of its pages, "" for a mark without one. */
async function notesIn(file: Uint8Array): Promise<string[]> {
  const { strFromU8, Unzlib } = await import("fflate");
  const text = strFromU8(file, true);
  const unpacked = (packed: Uint8Array): string => {
    let page = "";
    const stream = new Unzlib((chunk) => {
      page += strFromU8(chunk, true);
    });
    try {
      // A few bytes can unpack into gigabytes, so they go in piece by piece.
      for (let at = 0; at < packed.length && page.length < MOST_PAGE_LENGTH; at += PIECE)
        stream.push(packed.subarray(at, at + PIECE));
    } catch {
      // Encrypted or damaged: what has come out so far may still hold notes.
    }
    return page;
  };

  const notes: string[] = [];
  for (const { head, start, end } of streamsIn(text)) {
    if (NO_PAGE.test(head)) continue;
    const page = head.includes("FlateDecode") ? unpacked(file.subarray(start, end)) : text.slice(start, end);
    for (const [, hex = ""] of page.matchAll(MARK)) notes.push(textOf(hex));
  }
  return notes;
}

/** The streams of a PDF, each with the dictionary that stands before it. */
function* streamsIn(text: string): Generator<{ head: string; start: number; end: number }> {
  let end = 0;
  for (let count = 0; count < MOST_STREAMS; count++) {
    const at = text.indexOf("stream", end);
    const start = at + (text.startsWith("\r\n", at + 6) ? 8 : 7);
    const next = text.indexOf("endstream", start);
    if (at < 0 || next < 0) return;
    const head = text.slice(Math.max(end, at - LONGEST_HEAD), at);
    yield { head: head.slice(head.lastIndexOf(" obj") + 1), start, end: next };
    end = next + "endstream".length;
  }
}

const textOf = (hex: string) =>
  String.fromCharCode(...(hex.replace(/\s/g, "").match(/.{4}/g) ?? []).map((code) => Number.parseInt(code, 16)));

const THAI = /[\u0e01-\u0e4e]/;

export const isText = (item: PdfTextItem | PdfMark): item is PdfTextItem => "str" in item;
const opensMark = (item: PdfTextItem | PdfMark) => !isText(item) && item.type.startsWith("begin");

/**
 * The texts of all pages with the Thai signs that only the file's notes name. Where its marks are not those of the
 * notes, as in a damaged file, the drawn texts have to do.
 */
export async function withSpokenTexts(
  pages: readonly (PdfTextItem | PdfMark)[][],
  readFile: () => Promise<Uint8Array>,
): Promise<PdfTextItem[][]> {
  const drawn = pages.map((items) => items.filter(isText));
  if (!drawn.some((items) => items.some(({ str }) => THAI.test(str)))) return drawn;
  const notes = await notesIn(await readFile());
  if (!notes.some((note) => THAI.test(note))) return drawn;
  const marks = pages.flat().filter((item) => opensMark(item) && "tag" in item && item.tag === "Span").length;
  return marks === notes.length ? pages.map((items) => spokenIn(items, notes)) : drawn;
}

/** Signs that take room of their own, unlike those above and below a letter, and the half of ำ that does. */
const HAS_ROOM = /[\u0e01-\u0e30\u0e32\u0e33\u0e3f-\u0e46]$/;
const HAS_ROOM_BEHIND = /[\u0e32\u0e33]$/;
/** Widths in parts of the text's size: of half a sign, of a whole one, and of that with a space and with a gap between cells. */
const WIDTH = { half: 0.25, whole: 0.45, withSpace: 0.65, withGap: 1.3 };

const widthOf = ({ width = 0, transform = [] }: Partial<PdfTextItem> = {}) => width / Math.abs(transform[3] || 1);

interface Mark {
  note: string;
  /** What has the note already. */
  text?: PdfTextItem;
}

/** Takes the notes of one page from the list. */
function spokenIn(items: readonly (PdfTextItem | PdfMark)[], notes: string[]): PdfTextItem[] {
  const texts: PdfTextItem[] = [];
  const open: Mark[] = [];
  /** A mark that ended without all of its glyphs: the PDF reader took the last one for a blank. */
  let unseen: Mark | undefined;
  const isUnseen = ({ note, text }: Mark) =>
    text ? HAS_ROOM_BEHIND.test(note) && widthOf(text) < WIDTH.half : HAS_ROOM.test(note);
  for (const item of items) {
    if (!isText(item)) {
      const ended = opensMark(item) ? undefined : open.pop();
      unseen = ended && isUnseen(ended) ? ended : undefined;
      if (opensMark(item)) open.push({ note: item.tag === "Span" ? (notes.shift() ?? "") : "" });
      continue;
    }
    const isBlank = !item.str.trim();
    const before = unseen && (unseen.text ?? texts.at(-1));
    if (unseen && before) {
      const room = isBlank ? widthOf(item) : 0;
      before.str += (unseen.text ? "" : unseen.note) + (room > WIDTH.withSpace && room < WIDTH.withGap ? " " : "");
      before.width = (before.width ?? 0) + WIDTH.whole * Math.abs(before.transform[3] ?? 0);
      unseen = undefined;
      if (isBlank) continue;
    }
    const mark = open.findLast(({ note }) => THAI.test(note));
    // Blanks are texts of their own, also inside a mark.
    if (!mark || isBlank) texts.push({ ...item });
    else if (mark.text) {
      mark.text.width = (mark.text.width ?? 0) + (item.width ?? 0);
      if (item.lineEnd) mark.text.lineEnd = item.lineEnd;
    } else {
      mark.text = { ...item, str: mark.note };
      texts.push(mark.text);
    }
  }
  return texts;
}
