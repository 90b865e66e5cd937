/*
 * Checks the built-in designs as data and the rules by which administrators offer or withdraw
 * them. The first tests read the whole catalogue, drafts included, for designs that look alike and
 * for inks too faint to read. The table of choices then sends one value through applying,
 * normalising and asking for a single id, which have to agree. Applying changes one list shared by
 * the whole module, so that list is put back after each test.
 */
import { afterEach, expect, test } from "vitest";
import type { ColorToken } from "../../contract/design";
import { rtContrast } from "../colour";
import {
  RT_BUILTIN,
  RT_BUILTIN_SHIPPED,
  RT_CATALOG,
  RT_DRAFT_IDS,
  rtApplyOfficial,
  rtIsOfficial,
  rtOfficialConfig,
} from "./catalogue";
import { rtSampleDoc } from "./sample-document";

const shipped = RT_BUILTIN_SHIPPED.map(({ id }) => id);
/**
 * A function, because the offered list is changed in place: ids read once at the top would still
 * show the state before a choice was applied. The shipped ids above never change and can be a
 * constant.
 */
const offered = () => RT_BUILTIN.map(({ id }) => id);

// No choice means the shipped designs and no drafts. Without this reset the last row of the table
// would decide what the later tests find on offer.
afterEach(() => rtApplyOfficial(null));

test("sixty-one designs of their own: no two share layout, head, marker and fonts", () => {
  // Joins six traits into one text, so that two designs are alike only when all six agree. The
  // entry for regent gives
  // "single,centered,underline,playfair-display,source-serif-4,source-serif-4". Colours and sizes
  // do not count: a recoloured copy of a design fails.
  const looks = RT_CATALOG.map(({ layout, header, heading, tokens }) =>
    [layout, header, heading.marker, tokens.fontName, tokens.fontHeading, tokens.fontBody].join(),
  );
  // A set keeps equal texts once, so one repeated look among 61 designs leaves 60. Whoever adds a
  // design raises this number and the next.
  expect(new Set(looks).size).toBe(61);
  // Ids must differ too, since choices, drafts and lookups go by id alone.
  expect(new Set(RT_CATALOG.map(({ id }) => id)).size).toBe(61);
});

test("every small text of every design has a contrast of 4.5 with what it stands on", () => {
  // Collects every failure as a text of id and ink before anything is compared, so one run names
  // all the faint inks and not just the first.
  const faint = RT_CATALOG.flatMap(({ id, layout, entry, tokens }) => {
    const onPage: ColorToken[] = ["muted", "headingInk", "dateInk"];
    // The second accent is measured as text only in designs whose employer line is set to
    // "accent"; elsewhere it may be as pale as the design likes.
    if (entry.org === "accent") onPage.push("accent2");
    // A design of one column has no sidebar whose texts could be measured, so its list stays
    // empty.
    const inSidebar: ColorToken[] = layout === "single" ? [] : ["sideMuted", "sideHeading"];
    // Exactly 4.5 passes; only what lies below it is reported.
    const tooFaint = (inks: ColorToken[], ground: string) =>
      inks.filter((ink) => rtContrast(tokens[ink], ground) < 4.5).map((ink) => `${id}: ${ink}`);
    // Each ink is measured against its own ground: the page colour for the main column, the
    // sidebar's colour for the other.
    return [...tooFaint(onPage, tokens.page), ...tooFaint(inSidebar, tokens.sideBg)];
  });
  expect(faint).toEqual([]);
});

// Each row has a name, a choice and the ids then offered, in catalogue order. With everything
// taken out, the first shipped design, "atelier", comes back, unless a draft is on, as in the row
// with "iris". In the row of wrong ids nothing takes effect: "atelier" is no draft to switch on,
// "walnut" is not shipped and so cannot be switched off, and "Fjord" fails on its capital. A text
// in place of a list counts as an empty list.
test.each([
  ["no choice", undefined, shipped],
  ["a draft made official", { on: ["walnut"] }, [...shipped, "walnut"]],
  ["drafts in any order, one twice", { on: ["crest", "walnut", "walnut"] }, [...shipped, "walnut", "crest"]],
  ["everything taken out", { off: shipped }, ["atelier"]],
  ["everything taken out but a draft", { on: ["iris"], off: shipped }, ["iris"]],
  ["ids of the wrong kind", { on: ["atelier"], off: ["walnut", "Fjord", 7] }, shipped],
  ["a text instead of a list", { off: "fjord" }, shipped],
])("%s", (_what, choice, expected) => {
  // Starts from a list that lacks one design, so a choice that merely added to or took from the
  // present state would be caught: "fjord" has to be back wherever the new choice does not take it
  // out.
  rtApplyOfficial({ off: ["fjord"] });
  // The same array, not an equal one. Code that imported the list holds on to this object and
  // would miss a replacement.
  expect(rtApplyOfficial(choice)).toBe(RT_BUILTIN);
  expect(offered()).toEqual(expected);
  const config = rtOfficialConfig(choice);
  // Normalising twice changes nothing. When all are taken out, the first pass drops "atelier" from
  // the off list, and the second then finds one design left and leaves the rest alone.
  expect(rtOfficialConfig(config)).toEqual(config);
  // Asking design by design must give the same answer as the applied list. Filtering the catalogue
  // also shows the order: "crest" before "walnut" in the choice still comes out as "walnut",
  // "crest".
  expect(RT_CATALOG.filter(({ id }) => rtIsOfficial(id, choice)).map(({ id }) => id)).toEqual(expected);
});

test("drafts wait for an administrator; an unknown id counts as offered", () => {
  // Counts on the reset after the table's last row, since it reads the shared list and applies
  // nothing itself.
  expect(offered().some((id) => RT_DRAFT_IDS.includes(id))).toBe(false);
  // An id outside the drafts is refused only if it stands in the off list, and normalising keeps
  // just shipped ids there. An unknown id can therefore never be refused.
  expect(rtIsOfficial("nothing", null)).toBe(true);
});

test("the sample résumé comes short or long, and each copy is its own", () => {
  const short = rtSampleDoc("short", false);
  expect(short.identity.photo).toBeNull();
  expect(short.sections.map(({ id }) => id)).toEqual([
    "contact",
    "summary",
    "experience",
    "skills",
    "languages",
    "education",
  ]);
  // Empties the array inside the copy, not just a variable. If two calls shared their sections,
  // the next line would find none instead of the full ten.
  short.sections.length = 0;
  expect(rtSampleDoc().sections).toHaveLength(10);
});
