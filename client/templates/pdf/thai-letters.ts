import type * as PdfWriter from "pdfmake";

const WHOLE = 0x0e33;

/** What the generator makes of a font file. */
interface EmbeddedFont {
  font: { glyphForCodePoint(letter: number): { id: number } };
  /** Which of the file's glyphs are written, and the letters that each is said to show. */
  subset: { mapping: Record<number, number | undefined> };
  unicode: number[][];
  encode(text: string, ...rest: unknown[]): unknown;
}

/**
 * The generator takes "ำ" apart before it chooses a glyph, and would say that the glyph of the whole letter shows the
 * second half. Once it has measured a text, that knows its font, and with it how all fonts are written.
 */
export async function sayThaiWhole(writer: Pick<typeof PdfWriter, "createPdf">): Promise<void> {
  const text: { text: string; _inlines?: { font: EmbeddedFont }[] } = { text: "." };
  const background = () => {
    const [measured] = text._inlines ?? [];
    if (measured) teach(Object.getPrototypeOf(measured.font));
    return "";
  };
  await writer.createPdf({ content: [text], background }).getBuffer();
}

function teach(fonts: EmbeddedFont) {
  const { encode } = fonts;
  fonts.encode = function (written, ...rest) {
    const encoded = encode.call(this, written, ...rest);
    const glyph = written.includes("ำ") ? this.subset.mapping[this.font.glyphForCodePoint(WHOLE).id] : undefined;
    if (glyph !== undefined) this.unicode[glyph] = [WHOLE];
    return encoded;
  };
}
