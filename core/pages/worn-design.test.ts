/*
 * Checks how a résumé comes to its design: from a template, from an older theme, or from what was
 * kept of the upload. It then lays a person's own page settings over a design and checks that the
 * text stays readable.
 */
import { expect, test } from "vitest";
import { designOf } from "./normalize";
import { pageSettings, withPageSettings } from "./page-settings";
import { rtFromTheme, rtOriginalOf, rtTemplateOf } from "./worn-design";

test("an older theme becomes a design", () => {
  // Name and heading are worked out from the given 12 (2.6 × 12 = 31.2 and 1.25 × 12 = 15),
  // although the body size itself comes back as 11.5.
  expect(rtFromTheme({ fontSize: 12 }).tokens).toMatchObject({ sizeBody: 11.5, sizeName: 31.2, sizeHeading: 15 });
  expect(rtFromTheme(undefined).tokens).toMatchObject({ sizeBody: 10, sizeName: 26, sizeHeading: 12.5, sideWidth: 32 });
});

test("a résumé wears its template, else its theme; its original is the uploaded one or nothing", () => {
  const generated = designOf({ id: "plum", source: "generated" });
  expect(rtTemplateOf({ template: generated })).toEqual(generated);
  // The theme beside a generated template holds settings made by hand, so it must not pass for an
  // original.
  expect(rtOriginalOf({ template: generated, theme: { pageMargin: 20 } })).toBeNull();
  expect(rtOriginalOf({ template: generated, templateOriginal: generated })).toEqual({
    ...generated,
    source: "original",
  });
  expect(rtTemplateOf(null).id).toBe("original");
  // Even an empty theme counts as an original when no template is worn.
  expect(rtOriginalOf({ theme: {} })?.id).toBe("original");
});

test("spacing and text colour of the person lie over any design, readable on its page", () => {
  // These values lie at the ends of their ranges, and the gap of 0 shows that zero is a setting,
  // not a missing one.
  const settings = pageSettings({ pageMargin: 28, sectionGap: 0, lineHeight: 1.8, text: "#e8543f" });
  const { tokens } = withPageSettings(designOf({}), settings);
  expect(tokens).toMatchObject({ marginX: 28, marginY: 28, gap: 0, leading: 1.8 });
  expect(tokens.ink).toBe("#bd4736");
  // Without settings the design must come out unchanged, its text colour included.
  expect(withPageSettings(designOf({}), pageSettings({}))).toEqual(designOf({}));
});
