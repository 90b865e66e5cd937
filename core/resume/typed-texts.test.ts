/*
 * Checks the way of a typed text through the document: finding the texts that belong to a pressed
 * place, writing new ones by path, and dropping what was emptied. The cases share one small
 * document with a section each of entries, levels, tags and a table. It is compared again after
 * writing, so a change that reached other fields would show.
 */
import { expect, test } from "vitest";
import type { ResumeDoc, ResumeSection } from "../contract/resume";
import type { PagePart } from "./doc-path";
import { textsAt, textsOfHead, withoutEmptied, withTyped } from "./typed-texts";

/**
 * The cast lets the cases leave out fields such as the visibility of a section.
 */
const section = (title: string, content: object) =>
  ({ id: title, title, role: "other", column: "main", ...content }) as ResumeSection;

const job = { title: "Baker", org: "Adler", location: "Kassel", dates: "2020 – 2024", lines: ["Baked rye", "Led two"] };
const DOC: ResumeDoc = {
  variant: "recruiter",
  language: "en",
  identity: { name: "Mara Ellison", headline: "Baker" },
  template: null,
  sections: [
    section("Work", { type: "entries", items: [job] }),
    section("Languages", { type: "levels", items: [{ label: "Thai", level: 4, note: "fluent" }] }),
    section("Interests", { type: "tags", items: ["Chess", "Bees"] }),
    section("Courses", { type: "table", items: [], columns: ["Year"], rows: [["2021"]] }),
  ],
};

const NOWHERE: PagePart = { f: null, s: null, i: null, l: null, k: null };

// The part "dates" still yields all four head fields, and a language yields its label and note but
// not its level, which is a number. The table gives nothing because its items list is empty.
test.each<[string, Partial<PagePart>, string[]]>([
  ["the name", { f: "name" }, ["Mara Ellison"]],
  ["a heading", { s: 0, k: "title" }, ["Work"]],
  [
    "the head of a job, wherever it is pressed",
    { s: 0, i: "0", k: "dates" },
    ["Baker", "Adler", "Kassel", "2020 – 2024"],
  ],
  ["a line of a job", { s: 0, i: "0", l: "1" }, ["Led two"]],
  ["a language", { s: 1, i: "0", k: "label" }, ["Thai", "fluent"]],
  ["a tag", { s: 2, i: "1" }, ["Bees"]],
  ["a table", { s: 3, i: "0" }, []],
  ["the margin", {}, []],
])("%s is edited with the texts that belong to it", (_, part, texts) => {
  expect(textsAt(DOC, { ...NOWHERE, ...part }).map(({ text }) => text)).toEqual(texts);
});

// Both ways must agree on paths and order as well as on texts; one differing field, here the org,
// is enough to find nothing.
test("the head of a job is found by how it reads", () => {
  const pressed = textsAt(DOC, { ...NOWHERE, s: 0, i: "0" });
  expect(textsOfHead(DOC, job)).toEqual(pressed);
  expect(textsOfHead(DOC, { ...job, org: "Rigg" })).toEqual([]);
});

// "template" is refused by its form, while "sections.9.title" has a valid form but no section to
// stand in. The blank first line is only removed by withoutEmptied, which leaves "Led two" as the
// single line.
test("a typed text takes its place and leaves all else, an emptied line goes, and no other place can be written", () => {
  const typed = withTyped(DOC, [
    { path: "sections.0.items.0.lines.0", text: " " },
    { path: "sections.1.items.0.note", text: "native " },
    { path: "template", text: "x" },
    { path: "sections.9.title", text: "x" },
  ]);
  const expected = structuredClone(DOC);
  expected.sections[0] = section("Work", { type: "entries", items: [{ ...job, lines: ["Led two"] }] });
  expected.sections[1] = section("Languages", { type: "levels", items: [{ label: "Thai", level: 4, note: "native" }] });
  expect(withoutEmptied(typed)).toEqual(expected);
});
