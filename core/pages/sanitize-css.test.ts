/*
 * Holds rtSanitizeCss to its promises. A first table compares exact output for small rules; a
 * second hands over many disguises of a loading address and checks that no call to load it comes
 * out. The last two tests make sure that endless openings come to nothing and that the catalogue's
 * own designs pass without losing a declaration.
 */
import { expect, test } from "vitest";
import { BASE_DESIGNS } from "./catalogue/base-designs";
import { DRAFT_DESIGNS } from "./catalogue/draft-designs";
import { NEW_DESIGNS } from "./catalogue/new-designs";
import { rtSanitizeCss } from "./sanitize-css";

test.each([
  ["keeps a rule of the page", ".rt-name { color: red }", ".rt-name{color: red}"],
  ["drops rules for other elements", "body{color:red}h1{color:red}.rt-a,h1{color:red}", ""],
  [
    "drops at-rules, but judges a second rule inside one",
    "@media print{.rt-a{color:red}.rt-b{color:red}}",
    ".rt-b{color:red}",
  ],
  ["maps token names to page variables", ".rt-a{color: var(--accent, red)}", ".rt-a{color: var(--rt-accent)}"],
  [
    "maps font tokens and leaves page variables",
    ".rt-a{font:var(--fontName);gap:var(--rt-gap)}",
    ".rt-a{font:var(--rt-f-name);gap:var(--rt-gap)}",
  ],
  ["drops only the declaration with a foreign variable", ".rt-a{width:var(--sizeBody);color:red}", ".rt-a{color:red}"],
  ["joins classes when the child sign goes", ".rt-a>.rt-b{color:red}", ".rt-a.rt-b{color:red}"],
  ["keeps what is fixed on the page", ".rt-a{position : FIXED}", ".rt-a{position:absolute}"],
])("%s", (_what, css, expected) => {
  expect(rtSanitizeCss(css)).toBe(expected);
});

const ADDRESS = "https://t.example/p.png";

test.each([
  `background:url(${ADDRESS})`,
  `background:URL ("${ADDRESS}")`,
  `background:u\\rl(${ADDRESS})`,
  `background:u<rl(${ADDRESS})`,
  `background:u{rl(${ADDRESS})`,
  `background:image-{set("${ADDRESS}" 1x)`,
  `background:uexpression()rl(${ADDRESS})`,
  `background:ujavascript:rl(${ADDRESS})`,
  `background:u/*x*/rl(${ADDRESS})`,
  `background:u/<*x*>/rl(${ADDRESS})`,
  `background:\\75 rl(${ADDRESS})`,
  `background:url(${ADDRESS}`,
  `background:image-set("${ADDRESS}" 1x)`,
  `background:-webkit-image-set("${ADDRESS}" 1x)`,
  `background:imageurl()-set("${ADDRESS}" 1x)`,
  `--rt-x:url(${ADDRESS})`,
])("loads nothing: %s", (declaration) => {
  // The selector is one that is allowed, so only the declaration decides what is left.
  const css = rtSanitizeCss(`.rt-a{${declaration}}`);
  expect(css).not.toMatch(/(?:url|image-set)\s*\(/i);
  // Running the result through again must change nothing, or a removal has left behind something
  // that still needed removing.
  expect(rtSanitizeCss(css)).toBe(css);
});

test("a long text of nothing but openings comes to an end", () => {
  expect(rtSanitizeCss("/*".repeat(500_000))).toBe("");
  expect(rtSanitizeCss("expression(".repeat(1_000))).toBe("");
});

test("the catalogue's own rules lose nothing", () => {
  // Selectors are counted along with declarations, so a dropped rule lowers the number too.
  // Renamed variables do not, since only the count is compared.
  const declarations = (css: string) => css.split(/[;{}]/).filter((part) => part.trim()).length;
  for (const { id, css = "" } of [...BASE_DESIGNS, ...NEW_DESIGNS, ...DRAFT_DESIGNS]) {
    expect(declarations(rtSanitizeCss(css)), id).toBe(declarations(css));
  }
});
