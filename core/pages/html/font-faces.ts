import type { TemplateSpec } from "../../contract/design";
import { FONT_IDS, type FontId, hasItalic, rtSnap, rtWeights } from "../../contract/fonts";

const RANGES = {
  latin:
    "U+0000-00FF, U+0131, U+0152-0153, U+02BB-02BC, U+02C6, U+02DA, U+02DC, U+0304, U+0308, U+0329, U+2000-206F, U+20AC, U+2122, U+2191, U+2193, U+2212, U+2215, U+FEFF, U+FFFD",
  "latin-ext":
    "U+0100-02BA, U+02BD-02C5, U+02C7-02CC, U+02CE-02D7, U+02DD-02FF, U+0304, U+0308, U+0329, U+1D00-1DBF, U+1E00-1E9F, U+1EF2-1EFF, U+2020, U+20A0-20AB, U+20AD-20C0, U+2113, U+2C60-2C7F, U+A720-A7FF",
  thai: "U+02D7, U+0303, U+0331, U+0E01-0E5B, U+200C-200D, U+25CC",
} as const;

type Subset = keyof typeof RANGES;
type Style = "normal" | "italic";

/** Where the font packages are served. */
export const PAGE_FONTS = "/zelmora/fonts";

const LATIN = ["latin", "latin-ext"] as const;
const THAI_FONT = "noto-sans-thai";
const THAI_WEIGHTS = [400, 700] as const;
/** The font's shifted forms of marks have no character of their own: a PDF that shows them loses them in its text. */
const THAI_MARKS_AS_TYPED = 'font-feature-settings:"ccmp" 0;';

/** Where a file of a font package lies below the font address. */
function fontFile(font: string, subset: Subset, weight: number, style: Style): string {
  return `${font}/files/${font}-${subset}-${weight}-${style}.woff2`;
}

interface Face {
  font: FontId;
  weight: number;
  style: Style;
}

function facesOf({ tokens, heading, nameType }: TemplateSpec): Face[] {
  const face = (font: FontId, weight: number, style: Style = "normal"): Face => ({
    font,
    weight: rtSnap(font, weight),
    style,
  });
  const { fontBody, fontHeading, fontName } = tokens;
  const faces = [
    face(fontBody, 400),
    face(fontBody, 600),
    face(fontBody, 700),
    face(fontBody, 400, hasItalic(fontBody) ? "italic" : "normal"),
    face(fontHeading, heading.weight),
    face(fontHeading, 600),
    face(fontHeading, 500),
    face(fontName, nameType.weight),
  ];
  const same = (a: Face) => (b: Face) => a.font === b.font && a.weight === b.weight && a.style === b.style;
  return faces.filter((wanted, index) => faces.findIndex(same(wanted)) === index);
}

/** Every file a design can ask for, below the font address as in the packages. */
export function pageFontFiles(): string[] {
  const faces = FONT_IDS.flatMap((font): Face[] => [
    ...rtWeights(font).map((weight): Face => ({ font, weight, style: "normal" })),
    ...(hasItalic(font) ? [{ font, weight: 400, style: "italic" } as const] : []),
  ]);
  return [
    ...faces.flatMap(({ font, weight, style }) => LATIN.map((subset) => fontFile(font, subset, weight, style))),
    ...THAI_WEIGHTS.map((weight) => fontFile(THAI_FONT, "thai", weight, "normal")),
  ];
}

/** The faces a design needs, and what the page waits for before it measures. */
export function rtFontCss(design: TemplateSpec, base = PAGE_FONTS): { css: string; loads: string[] } {
  const rule = (family: string, font: string, subset: Subset, weight: number, style: Style, display: string) =>
    `@font-face{font-family:"${family}";font-style:${style};font-weight:${weight};font-display:${display};${subset === "thai" ? THAI_MARKS_AS_TYPED : ""}src:url(${base}/${fontFile(font, subset, weight, style)}) format("woff2");unicode-range:${RANGES[subset]}}`;
  const faces = facesOf(design);
  const css = [
    ...faces.flatMap(({ font, weight, style }) =>
      LATIN.map((subset) => rule(`rt-${font}`, font, subset, weight, style, "block")),
    ),
    ...THAI_WEIGHTS.map((weight) => rule("rt-thai", THAI_FONT, "thai", weight, "normal", "swap")),
  ].join("\n");
  return { css, loads: faces.map(({ font, weight, style }) => `${style} ${weight} 12px "rt-${font}"`) };
}
