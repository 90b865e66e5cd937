/*
 * Joins the pieces of ceMarkNew again, with brackets around the marked ones.
 */
import { expect, test } from "vitest";
import { ceMarkNew } from "./marking";

/**
 * 121 words and 121 spaces make 242 tokens, over the limit of 240, so no word is marked.
 */
const long = "word ".repeat(121);

test.each([
  ["Led a team of 5", "Led a team of five engineers", "Led a team of [five] [engineers]"],
  ["Managed budgets.", "managed  budgets", "managed  budgets"],
  ["a b", "b a", "b [a]"],
  ["", "All new", "[All new]"],
  ["Short", long, long],
])("from %j the new words are marked", (before, after, marked) => {
  const pieces = ceMarkNew(before, after).map(({ t, add }) => (add ? `[${t}]` : t));
  expect(pieces.join("")).toBe(marked);
});
