/*
 * Checks the HTML that résumé sections turn into, and where it is cut into pieces for the page
 * columns. Small documents are built from partial sections, a partial design is completed by
 * designOf, and the resulting strings are read with regular expressions, without a DOM. Label
 * pairing and running bars are called directly. With an empty design the first main piece is the
 * intro holding name and contact details, so cases that look at section pieces have to step over
 * it.
 */
import { describe, expect, test } from "vitest";
import type { DesignInput } from "../../contract/design";
import type { ResumeDoc, ResumeSection } from "../../contract/resume";
import { newSection } from "../../resume/sections";
import { designOf } from "../normalize";
import { rtChunks } from "./chunks";
import { rtPairsFromLines } from "./contact";
import { runningBar } from "./running-bars";

/**
 * Later sources win in Object.assign, so a case can replace even the title "Part", for instance
 * with an empty one.
 */
function section(type: ResumeSection["type"], changes: Partial<ResumeSection>): ResumeSection {
  return Object.assign(newSection(type, 0), { title: "Part" }, changes);
}

function doc(...sections: ResumeSection[]): ResumeDoc {
  return {
    variant: "recruiter",
    language: "en",
    identity: { name: "Ada Brook", headline: "" },
    sections,
    template: null,
  };
}

/**
 * Cases state just the design fields they are about; designOf supplies the rest, so a changed
 * default there can change results here.
 */
const chunks = (document: ResumeDoc, design: DesignInput = {}) => rtChunks(document, designOf(design));
const numbered = (count: number) => Array.from({ length: count }, (_, index) => `Line ${index}.`);
/**
 * The pattern needs the g flag, or match returns one hit with its groups and the length is no
 * count. No hit gives null, hence the 0.
 */
const countOf = (html: string, pattern: RegExp) => html.match(pattern)?.length ?? 0;
const titles = (html: readonly string[]) => [...html.join("").matchAll(/rt-h-t">([^<]*)/g)].map(([, title]) => title);

test.each<[string, DesignInput, string[]]>([
  ["nothing", {}, ["Jörg Weiß", "Straßenbauer", "Größe"]],
  ["the name", { nameType: { case: "upper" } }, ["JÖRG WEIß", "Straßenbauer", "Größe"]],
  ["the headline", { headline: "caps" }, ["Jörg Weiß", "STRAßENBAUER", "Größe"]],
  ["headings", { heading: { case: "upper" } }, ["Jörg Weiß", "Straßenbauer", "GRÖßE"]],
])("a design that sets %s in capitals does so there alone, and keeps the ß", (_what, design, shown) => {
  // The single "." keeps the section from being blank; a blank one yields no piece, and its
  // heading would be missing from the result.
  const document = doc(section("text", { title: "Größe", items: ["."] }));
  document.identity = { name: "Jörg Weiß", headline: "Straßenbauer" };
  // A plain header puts name and headline into the first main piece. Other headers return them in
  // head, which is not read here.
  const html = chunks(document, { ...design, header: "plain" }).main.join("");
  expect(
    [...html.matchAll(/(?:rt-name" data-rt-f="name"|rt-h-t"|headline"><span)>([^<]*)/g)].map(([, text]) => text),
  ).toEqual(shown);
});

// The class tells where a text stands and data-rt-k which field it belongs to, so "title" beside
// "org" is the school in the title's place. The second entry has neither title nor school and must
// add no element of these kinds.
test("a school without a degree stands where a title would, and can be edited there", () => {
  const items = [
    { title: "", org: "Hill School", location: "Bath", dates: "2012", lines: [] },
    { title: "", org: "", location: "", dates: "2011", lines: ["First aid"] },
  ];
  const html = chunks(doc(section("entries", { items }))).main.join("");
  expect([...html.matchAll(/rt-entry-(\w+)" data-rt-k="(\w+)">([^<]*)/g)].map((found) => found.slice(1))).toEqual([
    ["title", "org", "Hill School"],
    ["org", "org", "Bath"],
  ]);
});

// The number is that of list items: 0 means the skills became tags. One entry with a colon or a
// long phrase turns the whole list back into lines, so "Sewing" is then a line too.
test.each([
  [["Sewing", "Cutting"], 0],
  [["Sewing", "Languages: German, English"], 2],
  [["Sewing", "Patterns for work clothes and for sports, with all the sizes"], 2],
])("a list of skills is set as tags only where all are names: %s", (items, lines) => {
  const html = chunks(doc(section("list", { role: "skills", items })), { skills: "tags" }).main.join("");
  expect(countOf(html, /<li/g)).toBe(lines);
});

const SIDEBAR: DesignInput = { layout: "sidebar-left" };

describe("columns", () => {
  const parts = [
    section("text", { title: "", items: ["Tagline"] }),
    section("text", { title: "Experience", role: "experience", items: ["Jobs"] }),
    section("text", { title: "Summary", role: "summary", items: ["Short"] }),
    section("tags", { title: "Skills", role: "skills", column: "side", items: ["Sewing"] }),
  ];

  test("one column reads name, summary, the rest, then what a sidebar would hold", () => {
    // "Tagline" has an empty title and prints no heading, so three titles come out of four
    // sections.
    expect(titles(chunks(doc(...parts)).main)).toEqual(["Summary", "Experience", "Skills"]);
  });
  test("the original design keeps the printed order", () => {
    expect(titles(chunks(doc(...parts), { source: "original" }).main)).toEqual(["Experience", "Summary", "Skills"]);
  });
  test("a sidebar design without side sections takes the usual ones", () => {
    // The parts are shared by the cases of this group, so they are copied, not changed. With none
    // of them marked for the side, the skills still have to land there.
    const inMain = parts.map((part) => ({ ...part, column: "main" }) as const);
    expect(titles(chunks(doc(...inMain), SIDEBAR).side)).toEqual(["Skills"]);
  });
  test("hidden sections print nowhere and still count", () => {
    const [first, ...rest] = parts;
    // Positions count from 0 in the document's own list, hidden sections included: Tagline is 0,
    // Experience 1 and Summary 2.
    const { main } = chunks(doc({ ...first, visible: false } as ResumeSection, ...rest));
    expect(main.join("")).not.toContain("Tagline");
    expect(main.join("")).toContain('data-rt-s="2"');
  });
});

describe("where a page may break", () => {
  const entry = (lines: number) => ({ title: "Job", org: "", location: "", dates: "", lines: numbered(lines) });

  // The last number is how many pieces the section is cut into. Neighbouring rows fix the limits:
  // ten pairs stay whole and eleven are cut, while nine lines of a job are cut in the main column
  // but not in the sidebar.
  test.each([
    ["a list in the main column", section("list", { items: numbered(7) }), {}, 3],
    ["a short list in the sidebar", section("list", { column: "side", items: numbered(30) }), SIDEBAR, 1],
    ["a long list in the sidebar", section("list", { column: "side", items: numbered(60) }), SIDEBAR, 5],
    ["ten pairs", section("pairs", { items: numbered(10).map((value) => ({ label: "Is", value })) }), {}, 1],
    ["eleven pairs", section("pairs", { items: numbered(11).map((value) => ({ label: "Is", value })) }), {}, 3],
    ["a job of seven lines", section("entries", { items: [entry(7)] }), {}, 1],
    ["a job of nine lines", section("entries", { items: [entry(9)] }), {}, 3],
    ["a job of nine lines in the sidebar", section("entries", { column: "side", items: [entry(9)] }), SIDEBAR, 1],
    ["a table of eleven rows", section("table", { rows: numbered(11).map((cell) => [cell]) }), {}, 2],
    ["a section of blank lines", section("list", { items: ["", " "] }), {}, 0],
  ])("%s", (_what, part, design, pieces) => {
    const { main, side } = chunks(doc(part), design);
    // The intro carries no section mark here, as there are no contact details, so the filter
    // leaves the section's own pieces.
    const found = [...main, ...side].filter((html) => html.includes("data-rt-s"));
    expect(found).toHaveLength(pieces);
    // A heading belongs to one piece alone: three pieces have one heading, no pieces have none.
    expect(countOf(found.join(""), /<h2/g)).toBe(Math.min(pieces, 1));
  });

  test("only the first piece starts a page and only the last one ends it; lines go on counting", () => {
    const part = section("entries", { items: [entry(9)], breakBefore: true, breakAfter: true });
    // The empty first place skips the intro.
    const [, first = "", second = "", third = ""] = chunks(doc(part)).main;
    // The equals sign matters: without it the search would also find data-rt-breakafter.
    expect([first, second, third].map((html) => html.includes("data-rt-break="))).toEqual([true, false, false]);
    expect([first, second, third].map((html) => html.includes("data-rt-breakafter="))).toEqual([false, false, true]);
    // The ninth line has number 8. A count that began anew in each piece would never reach it in
    // the third.
    expect(third).toContain('data-rt-l="8"');
  });
});

describe("skills", () => {
  const levels = (...items: (number | null)[]) =>
    section("levels", { role: "skills", items: items.map((level) => ({ label: "Skill", level, note: "" })) });

  // With five dots for 100 points, 50 is two and a half dots and lights 3, and 10 is half a dot
  // and lights 1. Levels above 100 stop at 5.
  test.each([
    [50, 3],
    [10, 1],
    [0, 0],
    [120, 5],
  ])("level %i lights %i dots", (level, lit) => {
    expect(countOf(chunks(doc(levels(level)), { skills: "dots" }).main.join(""), /class="on"/g)).toBe(lit);
  });
  test("bars stay between 4 and 100 percent; without a level there are none", () => {
    const html = chunks(doc(levels(0, 120, null)), { skills: "bars" }).main.join("");
    // Three levels give two widths: 0 is raised to 4, 120 is cut to 100, and the missing level
    // draws no bar. When no item has a level, the section falls back to tags.
    expect([...html.matchAll(/width:(\d+)%/g)].map(([, width]) => width)).toEqual(["4", "100"]);
    expect(chunks(doc(levels(null)), { skills: "bars" }).main.join("")).toContain("rt-tags");
  });
});

describe("contact", () => {
  test("alternate lines are pairs only when every other one reads as a label", () => {
    // The blank line is dropped before pairing but still counts for the index, so the second
    // address is item 4, not 3. An edit would otherwise reach the wrong item.
    expect(rtPairsFromLines(["Phone", "+49 170 1234567", "", "Email", "ada@example.com"])).toMatchObject([
      { label: "Phone", index: 1 },
      { label: "Email", value: "ada@example.com", index: 4 },
    ]);
    // Three lines are too few and cannot pair up.
    expect(rtPairsFromLines(["Graz", "+43 1", "ada@example.com"])).toBeNull();
    // A full stop at the end rules out a label, though the label pattern itself allows dots.
    expect(rtPairsFromLines(["I cook.", "Well", "Sewing", "Too"])).toBeNull();
  });
  test("skills are a list, however much every other one looks like a label", () => {
    // Items 0 and 2 would pass as labels and the count is even, so rtPairsFromLines would pair
    // these four. The role has to prevent it.
    const items = ["Climate control", "Irrigation & EC/pH", "Crew training", "Excel"];
    const html = chunks(doc(section("list", { role: "skills", items }))).main.join("");
    expect(countOf(html, /rt-pair/g)).toBe(0);
  });
  // Both contact sections share one block marked with section 0. "Graz" needs no mark of its own,
  // while the address comes from position 2, after the text section, and must say so.
  test("an item of a second contact section in the head names its own section", () => {
    const contact = (items: string[]) => section("contact", { role: "contact", items });
    const [intro = ""] = chunks(doc(contact(["Graz"]), section("text", {}), contact(["ada@example.com"]))).main;
    expect(intro).toContain('data-rt-s="0"><div class="rt-lines"><div data-rt-i="0">Graz');
    expect(intro).toContain('data-rt-s="2" data-rt-i="0">ada@example.com');
  });
});

test("text stays text", () => {
  // The same text goes in as title, role and item, so a raw print of it in one of these places
  // brings an image tag into the joined HTML.
  const hostile = '</script><img src=x onerror="steal()">';
  const html = chunks(doc(section("text", { title: hostile, role: hostile, items: [hostile] }))).main.join("");
  expect(html).not.toContain("<img");
});

describe("running bars", () => {
  const footer = { show: true, left: "{name}", center: "", right: "" };

  // The right slot is empty in the document, and the design's page numbers fill it. The empty
  // centre keeps its span.
  test("a footer brings the page numbers of the design along", () => {
    const bar = runningBar(
      { ...doc(), footer },
      designOf({ running: { bottom: "rule" }, pageNumbers: "footer" }),
      "bottom",
    );
    expect(bar).toContain(
      '<span>Ada Brook</span><span></span><span><b class="rt-pgn"></b> / <b class="rt-pgt"></b></span>',
    );
  });
  test("what somebody switches on prints in a design without bars of its own, and a text alone does not", () => {
    // The undefined has to be written out: footer already has show set to true, and leaving the
    // key away would keep that.
    const barOf = (show?: boolean) =>
      runningBar({ ...doc(), header: { ...footer, ...(show ? { show } : { show: undefined }) } }, designOf({}), "top");
    expect([barOf(true).includes("Ada Brook"), barOf()]).toEqual([true, ""]);
  });
  test("a work-model note prints in every design", () => {
    // Unlike {name}, {page} is expected to stay as typed in a note, and no empty slots follow its
    // text.
    const note = { ...footer, left: "Remote {page}", workModelNote: true };
    expect(runningBar({ ...doc(), footer: note }, designOf({}), "bottom")).toContain("Remote {page}</span></div>");
  });
});
