/*
 * Pins down how searchSources scores and cuts excerpts. The helper maps each text to its score, so
 * a text without a match is simply absent.
 */
import { expect, test } from "vitest";
import { searchSources } from "./evidence-search";

const scores = (query: string, ...texts: string[]) => {
  const sources = texts.map((text, at) => ({ kind: "answer" as const, id: String(at), text }));
  return Object.fromEntries(searchSources(sources, query).map(({ id, score }) => [texts[Number(id)], score]));
};

test("each word counts, short ones only as words, and the phrase as a whole counts most", () => {
  // "Go developer" gets 2 for its words and 4 for the phrase. "Good" does not count as the word
  // "go".
  expect(scores("go developer", "A good developer", "Go developer", "Developer, go!", "Designer")).toEqual({
    "Go developer": 6,
    "Developer, go!": 2,
    "A good developer": 1,
  });
  // No word matches here, but the phrase is found inside "good": 1 + 2.
  expect(scores("go", "good")).toEqual({ good: 3 });
  expect(scores("c++", "C++ and C#", "C")).toEqual({ "C++ and C#": 4 });
  expect(scores("ทีม", "นำทีม 5 คน")).toEqual({ "นำทีม 5 คน": 4 });
  expect(scores("??", "Any text")).toEqual({});
});

test("the excerpt shows the place, whatever punctuation stands before it", () => {
  // The repeated part is 12,000 characters long, far more than one excerpt holds.
  const text = `${"Led — and ran … teams.  ".repeat(500)}Moved   billing; systems.`;
  const [match] = searchSources([{ kind: "evidence", id: "card", text }], "billing systems");
  expect(match).toMatchObject({ evidenceId: "card", matchedTerms: ["billing", "systems"] });
  expect(match?.excerpt).toContain("billing; systems");
});
