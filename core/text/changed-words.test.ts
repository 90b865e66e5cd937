/*
 * Checks which pairs of old and new wording `changedWords` reports for a text and its corrected
 * version.
 */
import { expect, test } from "vitest";
import { changedWords } from "./changed-words";

// An empty second half stands for a dropped word; equal texts give no pairs.
test.each([
  ["Served upto 40 guests a day", "Served up to 40 guests a day", [["upto", "up to"]]],
  [
    "Their was alot to do.",
    "There was a lot to do.",
    [
      ["Their", "There"],
      ["alot", "a lot"],
    ],
  ],
  ["Kept the the log", "Kept the log", [["the", ""]]],
  ["bedreut Kinder", "betreut Kinder", [["bedreut", "betreut"]]],
  ["As it was", "As it was", []],
])("%s", (before, after, changes) => {
  expect(changedWords(before, after)).toEqual(changes);
});
