import { expect, test } from "vitest";
import { rtContrast } from "./colour";
import { designOfOriginal, withoutMargins } from "./original-design";

const PAPER = "#fefefe";
const TEXT = "#dcdcdc";

/** A page of 16 rows: the head's first four, then the body's. */
const page = (head: string[], body: string[]) =>
  Array.from({ length: 16 }, (_, row) => (row < 4 ? head : body).join(" "));
const row = (...parts: [colour: string, cells: number][]) =>
  parts.flatMap(([colour, cells]) => Array(cells).fill(colour));

const plain = row([PAPER, 1], [TEXT, 10], [PAPER, 1]);

test.each([
  ["text on paper", page(plain, plain), { layout: "single", header: "plain", tokens: { page: PAPER } }],
  [
    "a dark sidebar that ends in the fourth cell",
    page(
      row(["#102030", 3], ["#9fa5ab", 1], [TEXT, 7], [PAPER, 1]),
      row(["#102030", 3], ["#9fa5ab", 1], [TEXT, 7], [PAPER, 1]),
    ),
    { layout: "sidebar-left", header: "plain", tokens: { sideBg: "#102030", sideWidth: 28.3 } },
  ],
  [
    "a band over a pale sidebar at the right",
    page(row(["#803030", 12]), row([PAPER, 1], [TEXT, 6], [PAPER, 1], ["#eef3f8", 4])),
    { layout: "sidebar-right", header: "band", tokens: { bandBg: "#803030", sideBg: "#eef3f8", sideWidth: 33.3 } },
  ],
])("the colours of an original tell of %s", (_what, grid, design) => {
  expect(designOfOriginal(grid)).toMatchObject({ source: "original", ...design });
});

test.each([
  ["a pale sidebar", page(row(["#eeeeee", 4], [PAPER, 8]), row(["#eeeeee", 4], [PAPER, 8]))],
  ["a pale band", page(row(["#f3ead9", 12]), plain)],
])("%s lends the bullets no colour that cannot be seen", (_what, grid) => {
  expect(rtContrast(designOfOriginal(grid).tokens.bulletInk, PAPER)).toBeGreaterThan(3);
});

const GREEN = "#14532d";
const printed = (head: string[], body = head) => {
  const edge = row([PAPER, 48]);
  return [edge, ...Array.from({ length: 14 }, (_, at) => (at < 2 ? head : body)), edge].map((one) => one.join(" "));
};
const blank = row([PAPER, 48]);

test.each([
  [
    "a sidebar",
    printed(row([PAPER, 2], [GREEN, 13], [PAPER, 33])),
    { layout: "sidebar-left", header: "plain", tokens: { sideBg: GREEN, sideWidth: 29.5 } },
  ],
  [
    "a band",
    printed(row([PAPER, 6], [GREEN, 36], [PAPER, 6]), blank),
    { layout: "single", header: "band", tokens: { bandBg: GREEN } },
  ],
  [
    "tinted paper",
    printed(row([PAPER, 2], ["#f6efe2", 44], [PAPER, 2])),
    { layout: "single", header: "plain", tokens: { page: "#f6efe2" } },
  ],
  [
    "a photo in the corner",
    printed(row([PAPER, 37], ["#705030", 7], [PAPER, 4]), blank),
    { layout: "single", header: "plain" },
  ],
])("white margins around a page change no colour of %s", (_what, ground, design) => {
  expect(designOfOriginal(withoutMargins(ground))).toMatchObject(design);
});

test("a portrait keeps its shape, size and side", () => {
  const portrait = { box: [0.77, 0.05, 0.92, 0.2], shape: "square" } as const;
  const { photo } = designOfOriginal(page(plain, plain), portrait);
  expect(photo).toMatchObject({ shape: "square", size: 31.5, side: "right" });
});
