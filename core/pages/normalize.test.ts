/*
 * Pins down what the normaliser makes of incomplete, odd and finished designs. The tables feed
 * designOf one or two fields and compare only the fields named, while the rest falls back to
 * defaults. The last test runs the whole catalogue through rtNormalize and expects every design
 * back as it was.
 */
import { describe, expect, test } from "vitest";
import { RT_CATALOG } from "./catalogue/catalogue";
import { designOf, rtNormalize } from "./normalize";

// The muted colours expected here are not constants but mixtures of ink and background, so a
// change to either or to the share of the mix changes them.
test("an empty record is the plain default design", () => {
  const design = rtNormalize({});
  expect(design).toMatchObject({
    id: "template",
    name: "Template",
    source: "builtin",
    layout: "single",
    header: "plain",
    ornaments: [],
    css: "",
  });
  expect(design?.tokens).toMatchObject({
    muted: "#6d7073",
    sideInk: "#1f2328",
    sideMuted: "#5e6166",
    bandInk: "#ffffff",
    sizeBody: 9.8,
    sizeHeadline: 0,
    fontName: "source-sans-3",
  });
  // An array counts as a record without known fields and gives the default design; null and a
  // string give null.
  expect([rtNormalize(null), rtNormalize("atelier"), rtNormalize([])?.id]).toEqual([null, null, "template"]);
});

// A size of null ends at the lower limit of 8.5 and not at the default of 9.8. The grey #777777
// reaches about 4.48 on white, just short of the 4.5 required, and is darkened.
test.each([
  ["a colour in capitals", { accent: "#AABBCC" }, { accent: "#aabbcc" }],
  ["a short colour", { accent: "#abc" }, { accent: "#2f5d8a" }],
  ["a size as text", { sizeBody: "10.25" }, { sizeBody: 10.25 }],
  ["no size", { sizeBody: null }, { sizeBody: 8.5 }],
  [
    "an unknown font, named like a property of every object",
    { fontBody: "constructor" },
    { fontBody: "source-sans-3" },
  ],
  ["a headline size below its range", { sizeHeadline: 5 }, { sizeHeadline: 8 }],
  ["a negative headline size", { sizeHeadline: -3 }, { sizeHeadline: 0 }],
  ["ink just too pale for white", { ink: "#777777" }, { ink: "#636363" }],
  ["ink far too pale for white", { ink: "#999999" }, { ink: "#636363" }],
  ["a sidebar on which no ink is fully readable", { sideBg: "#777777" }, { sideInk: "#ffffff" }],
  ["a computed colour", { onAccent: "#123456" }, { onAccent: "#ffffff" }],
])("tokens: %s", (_what, tokens, expected) => {
  expect(designOf({ tokens }).tokens).toMatchObject(expected);
});

// "!!!" leaves nothing of the id once the hyphens are stripped, so the default steps in. A
// tracking of -0.0125 is rounded to three decimals, and the half goes up, to -0.012.
test.each([
  ["an id of words", { id: " My Design!! " }, { id: "my-design" }],
  ["an id of signs", { id: "!!!" }, { id: "template" }],
  [
    "a label column beside a sidebar",
    { layout: "sidebar-left", sectionStyle: "label-column" },
    { sectionStyle: "stacked" },
  ],
  ["markup in a name", { name: "<b>Plum</b>" }, { name: "bPlum/b" }],
  ["a name that cannot become text", { name: JSON.parse('{"toString":1,"valueOf":1}') }, { name: "Template" }],
  ["half a letter spacing unit below zero", { nameType: { tracking: -0.0125 } }, { nameType: { tracking: -0.012 } }],
])("a design with %s", (_what, input, expected) => {
  expect(designOf(input)).toMatchObject(expected);
});

// The unknown id falls back to "dots" and the size of 0 rises to 8, but neither costs the ornament
// its place. The fourth one is cut off.
test("three ornaments at most, each judged field by field", () => {
  const { ornaments } = designOf({ ornaments: [{ id: "star", size: 0 }, {}, {}, {}] });
  expect(ornaments).toHaveLength(3);
  expect(ornaments[0]).toEqual({ id: "dots", slot: "corner-tr", color: "accent", opacity: 0.5, size: 8 });
});

describe("the catalogue", () => {
  // A catalogue design fails here if it has a value out of range, too many decimals, a colour in
  // capitals or a field that the normaliser does not copy. The second argument names the design in
  // the failure message.
  test("passes through the normaliser unchanged, so no colour of it needs repair", () => {
    for (const design of RT_CATALOG) expect(rtNormalize(design), design.id).toEqual(design);
  });
});
