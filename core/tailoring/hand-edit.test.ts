// @vitest-environment jsdom
import { expect, test } from "vitest";
import type { EntryItem, ResumeDoc } from "../contract/resume";
import { headKeyOf } from "../resume/entry-head";
import { pageOfDoc } from "../writing/resume/texts";
import { withHandEdit } from "./hand-edit";

function job(title: string, org: string, lines: string[]): EntryItem {
  const fields = { title, org, location: "Leeds", dates: "2019" };
  // The owner's wording of the head, tied by its key to the fields it was made for.
  const written = { title: `${org} - ${title}`, below: "Leeds", dates: "2019", of: headKeyOf(fields) };
  return { ...fields, lines, unmarked: 1, written };
}

const PORTER = job("Porter", "Rigg Ltd", ["A hotel of 90 rooms", "Carried bags", "Parked cars"]);
const BAKER = job("Baker", "Okapi Foods", ["A village shop", "Baked rye"]);
const DOC: ResumeDoc = {
  variant: "ats",
  language: "en",
  identity: { name: "Ada Example", headline: "" },
  template: null,
  sections: [
    {
      id: "experience",
      title: "Experience",
      role: "experience",
      column: "main",
      type: "entries",
      items: [PORTER, BAKER],
    },
  ],
};

const parsed = (html: string) => new DOMParser().parseFromString(html, "text/html");

/**
 * PORTER without its owner's wording, which no longer holds once the head was edited.
 */
const { written, ...plain } = PORTER;

// Taking away the opening line must lower unmarked from 1 to 0. In the head's row the text below
// the title, "Leeds", is read back as the employer. The pattern in the last row stops at the first
// closing list, so BAKER stays and is found again by its head, not by its position.
test.each<[what: string, from: string | RegExp, to: string, jobs: EntryItem[]]>([
  [
    "a line",
    "Parked cars",
    "Parked vans",
    [{ ...PORTER, lines: ["A hotel of 90 rooms", "Carried bags", "Parked vans"] }, BAKER],
  ],
  [
    "a removed opening",
    "<li>A hotel of 90 rooms</li>",
    "",
    [{ ...PORTER, lines: ["Carried bags", "Parked cars"], unmarked: 0 }, BAKER],
  ],
  [
    "a head",
    "Rigg Ltd - Porter",
    "Night Porter",
    [{ ...plain, title: "Night Porter", org: "Leeds", location: "" }, BAKER],
  ],
  ["a removed job", /<div class="role">.*?<\/ul><\/div>/, "", [BAKER]],
])("a page shows heads in their owner's words, and an edit changes only what was edited: %s", (_, from, to, jobs) => {
  const page = pageOfDoc(DOC);
  expect(page).toContain("Rigg Ltd - Porter");
  // The unedited page goes through the same parser, so whatever differs between the two comes from
  // the edit and not from how the page shows the document.
  const edited = withHandEdit(DOC, parsed(page.replace(from, to)), parsed(page));
  expect(edited?.doc.sections[0]?.items).toEqual(jobs);
});
