/*
 * Checks the addresses by which a page's parts and a document's texts find each other. First come
 * the marks on the page and the path they lead to, then reading and writing through such a path,
 * and last the paths that must lead nowhere.
 */
import { expect, test } from "vitest";
import type { ResumeDoc } from "../contract/resume";
import { rtSampleDoc } from "../pages/catalogue/sample-document";
import { type DocPath, isDocPath, type PagePart, pathOfPart, textAt, writtenAt } from "./doc-path";

/**
 * Sets every mark to null first, so a case names only those it has.
 */
const part = (marks: Partial<PagePart>): PagePart => ({ f: null, s: null, i: null, l: null, k: null, ...marks });

// The most exact mark wins: a line before its item, an item before its section. A section alone
// stands for its title.
test.each<[Partial<PagePart>, DocPath | null]>([
  [{ f: "name" }, "identity.name"],
  [{ f: "headline" }, "identity.headline"],
  [{ s: 2, k: "title" }, "sections.2.title"],
  [{ s: 2, i: "0", k: "title" }, "sections.2.items.0.title"],
  [{ s: 2, i: "1", l: "3" }, "sections.2.items.1.lines.3"],
  [{ s: 3, i: "4" }, "sections.3.items.4"],
  [{ s: 3 }, "sections.3.title"],
  [{}, null],
])("the page's marks %o name %s", (marks, path) => {
  expect(pathOfPart(part(marks))).toBe(path);
});

test("a table row stands for its first cell", () => {
  expect(pathOfPart(part({ s: 1, i: "5" }), true)).toBe("sections.1.rows.5.0");
});

/** Every text of a document with the address it is found under. */
function* texts(node: unknown, path: string[] = []): Generator<[string, string]> {
  if (typeof node === "string") yield [path.join("."), node];
  else if (typeof node === "object" && node !== null) {
    // Arrays are walked like records, their index being the step, which yields paths such as
    // "sections.0.title". Numbers, booleans and null yield nothing.
    for (const [step, value] of Object.entries(node)) yield* texts(value, [...path, step]);
  }
}

test("every text that is addressed can be read, written and read again, and nothing else changes", () => {
  const doc = rtSampleDoc();
  const addressed = [...texts(doc)].filter(([path]) => isDocPath(path));
  // Keeps the loop from passing on an empty or nearly empty list.
  expect(addressed.length).toBeGreaterThan(90);
  for (const [path, text] of addressed) {
    expect(textAt(doc, path)).toBe(text);
    const written = writtenAt(doc, path, `${text}!`);
    expect(written?.before).toBe(text);
    // The fallback to `doc` turns a refused write into a failed comparison instead of a crash.
    expect(textAt(written?.doc ?? doc, path)).toBe(`${text}!`);
    // Putting the old text back must restore the whole document, which shows that the write
    // touched nothing else.
    expect(writtenAt(written?.doc ?? doc, path, text)?.doc).toEqual(doc);
  }
});

test("missing records are made on the way; stale and hostile paths change nothing", () => {
  const doc: ResumeDoc = { ...rtSampleDoc(), theme: undefined };
  expect(writtenAt(doc, "theme.pageMargin", 12)?.doc.theme).toEqual({ pageMargin: 12 });
  // Indexes past the end, a property of the array that is no item, the prototype, and a step into
  // a string.
  for (const path of [
    "",
    "sections.99.title",
    "sections.0.items.99",
    "sections.length",
    "__proto__.x",
    "identity.name.x",
  ]) {
    expect(writtenAt(doc, path, "x"), path).toBeNull();
  }
  // A refusal alone would not show whether the shared prototype had been written to on the way.
  expect(Object.hasOwn(Object.prototype, "x")).toBe(false);
});
