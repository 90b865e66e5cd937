/*
 * Checks which entries of a change log count as worded by a model, and what each keeps.
 */
import { expect, test } from "vitest";
import { ownWordsFor, wordedIn } from "./own-text";

test("a text of a model stands with all that it was made from, and one that the person changed is theirs", () => {
  const change = { original: "", reason: "", source: "", approvalRequired: true };
  const summary = {
    ...change,
    new: "Weaver who cut waste to 4%",
    plain: "Weaver",
    restsOn: ["Weaver", "Waste was 9%, now 4%"],
  };
  const log = [
    { ...change, new: "Wove baskets", plain: "weaving baskets", approvalRequired: false },
    summary,
    { ...change, new: "Mended nets", plain: "mending nets" },
  ];
  // Index 0 is missing because its approvalRequired is false; the last entry has no restsOn, so
  // its plain text is its only fact.
  expect(wordedIn(log).map(({ index, facts }) => [index, facts])).toEqual([
    [1, summary.restsOn],
    [2, ["mending nets"]],
  ]);
  expect(ownWordsFor(log).get(summary.new)).toBe("Weaver");
});
