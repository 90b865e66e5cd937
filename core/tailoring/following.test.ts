/*
 * Checks how a corrected name or number spreads from the entries to the headline, the summary and
 * a letter. Both functions compare a document before and after the edit, so docWith and job build
 * pairs that differ only in what was set right.
 */
import { expect, test } from "vitest";
import type { EntryItem, ResumeDoc } from "../contract/resume";
import { letterFollowing, withNamesFollowing } from "./following";

const docWith = (headline: string, ...items: EntryItem[]): ResumeDoc => ({
  variant: "ats",
  language: "en",
  identity: { name: "Jon Baker", headline },
  template: null,
  sections: [
    {
      id: "summary",
      title: "Summary",
      role: "summary",
      column: "main",
      type: "text",
      items: ["Selector at Kirk since 2019."],
    },
    { id: "experience", title: "Experience", role: "experience", column: "main", type: "entries", items },
  ],
});
const job = (title: string, org: string, line = "Leads 14 people on the line"): EntryItem => ({
  title,
  org,
  location: "",
  dates: "2019",
  lines: [line],
});

test("headline and summary take over a name that was set right, also where two have changed places", () => {
  const before = docWith("Selector", job("Selector", "Kirk"));
  // Both names are replaced in one pass. One after the other, "Selector" would become "Kirk" and
  // then turn back into "Selector".
  const swapped = withNamesFollowing(before, docWith("Selector", job("Kirk", "Selector")));
  expect(swapped.identity.headline).toBe("Kirk");
  expect(swapped.sections[0]?.items).toEqual(["Kirk at Selector since 2019."]);
  const own = withNamesFollowing(before, docWith("Head of sorting", job("Sorter", "Kirk")));
  expect(own.identity.headline).toBe("Head of sorting");
});

test("a letter that its owner wrote keeps every other word", () => {
  // "Kirkby" stays because names match as whole words, and "14 days" stays because the number
  // changes only in the sentence that resembles the corrected line.
  const letter = "Dear Ms Kirkby,\n\nI lead 14 people on the line at Kirk. In 14 days I could start.\n\nJon Baker";
  const before = docWith("Selector", job("Selector", "Kirk"));
  const after = docWith("Selector", job("Selector", "Kirk & Sons", "Leads 17 people on the line"));
  expect(letterFollowing(letter, before, { ...after, identity: { name: "John Baker", headline: "" } })).toBe(
    "Dear Ms Kirkby,\n\nI lead 17 people on the line at Kirk & Sons. In 14 days I could start.\n\nJohn Baker",
  );
});
