// Thai signs stand above one another, and fonts draw some of them from glyphs without a letter of their own. Browsers
// and online word processors then write beside the drawn text what it says. PDF readers pass over that note and give a
// zero character for each such glyph; here the note is read.
import type { PdfTextItem } from "../reading/print/pdf-lines";

const LOST = "\0";
const LOST_IN_THAI = /[\u0e01-\u0e4e]\0/;

const NOTE = /\/ActualText\s*<FEFF([\dA-F\s]{4,400})>/gi;
/** Fonts and pictures are streams too, by far the largest, and hold no notes. */
const NO_PAGE = /\/(?:Subtype\s*\/Image|Length1|FontFile\w*)\b/;
const LONGEST_HEAD = 400;
/** A page full of Thai takes a tenth of this. */
const MOST_PAGE_LENGTH = 4_000_000;
const MOST_STREAMS = 2_000;
const PIECE = 16_384;

/** What the file says beside its drawn texts, in the order of its pages. */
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
    for (const [, hex = ""] of page.matchAll(NOTE)) notes.push(textOf(hex));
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

/** Whether a note speaks of a drawn text: the same letters wherever the text has any. */
function saysOf(note: string, drawn: string): boolean {
  // Of the vowel in "น้ำ" fonts draw the ring first and the tone above it.
  const letters = [...note.normalize("NFKC").replace(/([\u0e48-\u0e4b])\u0e4d/g, "\u0e4d$1")];
  const signs = [...drawn.normalize("NFKC")];
  return letters.length === signs.length && signs.every((sign, at) => sign === LOST || sign === letters[at]);
}

/** The texts of all pages with the Thai signs that only the file's notes name. */
export async function withSpokenTexts(
  pages: PdfTextItem[][],
  readFile: () => Promise<Uint8Array>,
): Promise<PdfTextItem[][]> {
  if (!pages.some((items) => items.some(({ str }) => LOST_IN_THAI.test(str)))) return pages;
  const notes = await notesIn(await readFile());
  let next = 0;
  return pages.map((items) =>
    items.map((item) => {
      if (!item.str.trim()) return item;
      // Each noted text is an item of its own, so both lists run side by side.
      if (!LOST_IN_THAI.test(item.str)) {
        if (saysOf(notes[next] ?? "", item.str)) next++;
        return item;
      }
      const at = notes.findIndex((note, place) => place >= next && saysOf(note, item.str));
      if (at < 0) return item;
      next = at + 1;
      return { ...item, str: notes[at] ?? item.str };
    }),
  );
}
