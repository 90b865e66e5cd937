/*
 * Checks two helpers that put markup into résumé text: the tint on reworded phrases and the bold
 * opening label. Each row holds an input and the whole expected string, so a changed class name
 * fails here too.
 */
import { expect, test } from "vitest";
import { withBoldLabel } from "../../text/html";
import { rtMarkChanged } from "./rewritten";

const tint = (text: string) => `<mark class="rt-chg">${text}</mark>`;

// The two overlapping phrases have 16 and 22 characters, and the longer wins. "led a team" has
// only 10, below the minimum of 12.
test.each([
  [
    "every occurrence in a run",
    "<li>led a large team, led a large team</li>",
    ["led a large team"],
    `<li>${tint("led a large team")}, ${tint("led a large team")}</li>`,
  ],
  [
    "the longest phrase alone",
    "<li>led a large team of nurses</li>",
    ["led a large team", "a large team of nurses"],
    `<li>led ${tint("a large team of nurses")}</li>`,
  ],
  [
    "escaped text",
    "<li>Sales &amp; service desk</li>",
    ["Sales & service desk"],
    `<li>${tint("Sales &amp; service desk")}</li>`,
  ],
  ["no short phrase", "<li>led a team</li>", ["led a team"], "<li>led a team</li>"],
  [
    "no markup",
    '<li class="a long class name">text</li>',
    ["a long class name"],
    '<li class="a long class name">text</li>',
  ],
])("tints %s", (_what, html, changed, expected) => {
  expect(rtMarkChanged(html, changed)).toBe(expected);
});

// Only the first row has a label; the others lack the space after the colon or have too long an
// opening.
test.each([
  ["Languages: German, English", '<b class="rt-lbl">Languages:</b> German, English'],
  ["Languages:German", "Languages:German"],
  [`${"x".repeat(43)}: y`, `${"x".repeat(43)}: y`],
  ["one two three four five six seven: y", "one two three four five six seven: y"],
])("an opening label is bold: %s", (text, html) => {
  expect(withBoldLabel(text)).toBe(html);
});
