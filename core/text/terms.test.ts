/*
 * Pins down how a search sorts a job's terms into matched, partial and missing and turns them into
 * a percentage, and how far stemming cuts a word.
 */
import { expect, test } from "vitest";
import { atsFindTerms, atsStem } from "./terms";

test("a term is found in its usual spellings, in other forms of its words, or not at all", () => {
  expect(
    atsFindTerms("Ran Postgres and K8s clusters on AWS", [
      "PostgreSQL",
      "Kubernetes",
      "Amazon Web Services",
      "Terraform",
    ]),
  ).toEqual({
    matched: ["PostgreSQL", "Kubernetes", "Amazon Web Services"],
    partial: [],
    missing: ["Terraform"],
    coverage: 75,
  });
  // "Communicated" and "Communication" both come down to "communicat", so the term's words are
  // there without its wording: one partial term of one is 0.5 / 1, or 50.
  expect(atsFindTerms("Communicated with stakeholders weekly", ["Stakeholder Communication"])).toEqual({
    matched: [],
    partial: ["Stakeholder Communication"],
    missing: [],
    coverage: 50,
  });

  // "+" counts as part of a word, so the C in "C++" does not stand alone.
  const cases: [text: string, term: string, found: boolean][] = [
    ["MS Excel, Word", "Microsoft Excel", true],
    ["e mail marketing", "E-Mail Marketing", true],
    ["email marketing", "E-Mail Marketing", true],
    ["NoSQL databases", "SQL", false],
    ["Written in C++.", "C", false],
    ["Written in C++.", "C++", true],
  ];
  for (const [text, term, found] of cases) {
    expect([text, term, atsFindTerms(text, [term]).matched.length > 0]).toEqual([text, term, found]);
  }
});

test("the same term counts once, and no terms give no coverage", () => {
  // " excel " normalises to the first term and "" counts as seen from the start, so one term is
  // left.
  expect(atsFindTerms("Excel", ["Excel", " excel ", ""])).toMatchObject({ matched: ["Excel"], coverage: 100 });
  expect(atsFindTerms("Excel", [])).toMatchObject({ coverage: null });
});

test("words come down to one stem, short ones stay", () => {
  expect(["leadership", "leaders", "leader", "uses"].map(atsStem)).toEqual(["lead", "lead", "lead", "uses"]);
});
