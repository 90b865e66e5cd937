/*
 * Runs the search and the replacement in a row, as one edit would, and then the comparison of two
 * texts. The fields with null are those where the words occur twice, not at all, or are only a
 * space.
 */
import { expect, test } from "vitest";
import { zmAssistFind } from "../../../core/resume/marked-words";
import { replaced, runsAgainst } from "./words";

test.each([
  ["Led a small team, well.", "small", "", "Led a team, well."],
  ["Led a team of five, well.", " of five", "", "Led a team, well."],
  ["Cut costs (net) by 12%", "costs (net)\nby", "spend by $&", "Cut spend by $& 12%"],
  ["Built apps in .NET for .5% less", "Built", "Wrote", "Wrote apps in .NET for .5% less"],
  ["Plans routes and plans routes", "routes", "x", null],
  ["Plans routes", "roads", "x", null],
  ["Plans routes", " ", "x", null],
])("in %j, %j replaced by %j gives %j", (field, words, others, expected) => {
  const span = zmAssistFind(field, words);
  // A null span skips `replaced` and is itself the result.
  expect(span && replaced(field, span, others)).toBe(expected);
});

test("a comparison marks the words that the other text lacks, wherever they stand, and keeps the text whole", () => {
  const runs = runsAgainst("Planned  the routes.", "the routes were Planned");
  // "routes." keeps its full stop and so differs from "routes", while "Planned" is known although
  // it stands last in the other text.
  expect(runs.filter(({ isOwn }) => isOwn).map(({ text }) => text)).toEqual(["routes."]);
  expect(runs.map(({ text }) => text).join("")).toBe("Planned  the routes.");
});
