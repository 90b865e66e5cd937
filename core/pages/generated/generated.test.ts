/*
 * Checks how wishes are read and what designs come of them. The first test compares readWish with
 * expected parts of a wish; the others let series compose many designs from one hint and examine
 * layout, header, names and colours. Since chance decides much of a design, the rules are tested
 * over whole series instead of single results.
 */
import { expect, test } from "vitest";
import { chance } from "../../chance";
import type { TemplateSpec } from "../../contract/design";
import { rtContrast, rtLum } from "../colour";
import { composeDesign } from "./compose-design";
import { MOODS } from "./moods";
import { readWish, type Wish } from "./wish";

// Many rows hold words that also fit another choice: "navy blue" fits blue as well, "Weinrot" ends
// in the word for red, and the Thai word for copper contains the one for gold.
test.each<[string, Partial<Wish>]>([
  ["Calm green", { hues: ["green"], mood: MOODS.calm, layout: undefined, hasPhoto: true }],
  ["navy blue and gold, sidebar on the right", { hues: ["navy", "gold"], layout: "sidebar-right" }],
  ["centred, reduced, bright", { hues: [], header: "centered", layout: undefined }],
  ["sans serif, not blue, no sidebar", { type: "sans", hues: [], unwantedHues: ["blue"], layout: "single" }],
  [
    "Dunkelgrünes Design, zweispaltig, ohne Foto",
    { hues: ["green"], tone: "dark", layout: "sidebar", hasPhoto: false },
  ],
  [
    "seriös in Weinrot, ohne Serifen, kompakt",
    { hues: ["wine"], mood: MOODS.classic, type: "sans", density: "compact" },
  ],
  ["สีเขียวอมฟ้าเรียบหรูสองคอลัมน์ ไม่ใส่รูป", { hues: ["teal"], mood: MOODS.elegant, layout: "sidebar", hasPhoto: false }],
  ["round photo, no colours", { photoShape: "circle", type: undefined, hues: ["black"] }],
  ["blue, no header band", { hues: ["blue"], header: undefined, unwantedHeader: "band" }],
  ["สีทองแดง ไม่เอาสีฟ้า", { hues: ["orange"], unwantedHues: ["blue"] }],
])("the wish %j is understood", (hint, wish) => {
  // Only the parts listed in a row are compared, but arrays must match in full, so hues with just
  // "orange" also rules out a stray "gold". A part listed as undefined must have been left open.
  expect(readWish(hint)).toMatchObject(wish);
});

/** One person presses the button again and again. */
function series(hint: string, count: number): TemplateSpec[] {
  const earlier: TemplateSpec[] = [];
  // The options hold the same array that the loop fills, so each call sees all designs composed
  // before it. A copy made here would stay empty and nothing would be avoided.
  const options = { language: "en", chance: chance(7), earlier } as const;
  while (earlier.length < count) earlier.push(composeDesign(hint, options));
  return earlier;
}

test("every design keeps to the wish, and none is like an earlier one or named like it", () => {
  const designs = series("classic green, sidebar left, no photo", 30);
  for (const { layout, photo, tokens, name } of designs) {
    // Reads the three pairs of hex digits after the hash: #2c6b45 gives 44, 107 and 69, where
    // green leads.
    const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => Number.parseInt(tokens.accent.slice(at, at + 2), 16));
    expect([layout, photo.shape, green > Math.max(red, blue)], name).toEqual(["sidebar-left", "none", true]);
  }
  // Three green shades and three classic second words make only nine plain names, so most of the
  // thirty need a number at the end to stay unique.
  expect(new Set(designs.map(({ name }) => name)).size).toBe(30);
  // Three green shades, four serif name fonts and two classic markers allow 24 combinations, fewer
  // than the thirty designs, so only the first twelve are required to differ.
  const looks = designs.slice(0, 12).map(({ tokens, heading }) => tokens.accent + tokens.fontName + heading.marker);
  expect(new Set(looks).size).toBe(12);
});

// The bold mood lists no header but the band, so the first hint relies on the fallback to plain.
// The second asks for a dark tone, which would otherwise call for a band on a single column.
test("a band that is not wanted is not drawn", () => {
  for (const { name, header } of ["bold, no band", "dunkelblau, ohne Farbband"].flatMap((hint) => series(hint, 10)))
    expect(header, name).not.toBe("band");
});

// A sidebar is dark only beside a plain header, so the bold mood's band has to give way here.
test("a dark sidebar is dark, whatever else is wished", () => {
  const hints = ["bold, dark sidebar", "dunkle Seitenleiste", "modern dark blue, two columns"];
  for (const { name, tokens } of hints.flatMap((hint) => series(hint, 10)))
    expect(rtLum(tokens.sideBg), name).toBeLessThan(0.2);
});

test("every text of every design is readable as small print", () => {
  const designs = ["", "light yellow", "dark pink and gold", "pastel sidebar with band", "grey and red"].flatMap(
    (hint) => series(hint, 30),
  );
  for (const { name, header, heading, tokens: ink } of designs) {
    // The name is measured against the band only where the header is one, otherwise against the
    // page. Text on the marker colour counts for pill headings alone.
    const pairs = [
      ...[ink.ink, ink.muted, ink.headingInk, ink.dateInk, ink.accent2].map((text) => [text, ink.page]),
      ...[ink.sideInk, ink.sideMuted, ink.sideHeading].map((text) => [text, ink.sideBg]),
      [ink.bandInk, ink.bandBg],
      [ink.nameInk, header === "band" ? ink.bandBg : ink.page],
      ...(heading.marker === "pill" ? [[ink.onMarker, ink.markerInk]] : []),
    ];
    // 4.5 to 1 is the least contrast that the web's accessibility guidelines (level AA) ask of
    // text in normal size.
    for (const [text = "", ground = ""] of pairs) expect(rtContrast(text, ground), name).toBeGreaterThanOrEqual(4.5);
  }
});
