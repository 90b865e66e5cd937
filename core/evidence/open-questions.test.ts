/*
 * Checks, by the keys alone, in which order questionsOf asks, where it stops and which open points
 * it drops.
 */
import { expect, test } from "vitest";
import { questionsOf } from "./open-questions";

const contradiction = (between: string, detail = "") => ({ severity: "high", between, detail }) as const;
const keysOf = (...found: Parameters<typeof questionsOf>) => questionsOf(...found).map(({ key }) => key);

test("three contradictions come first, and open points fill up to five questions", () => {
  const contradictions = ["A", "B", "C", "D"].map((name) => contradiction(name, "x"));
  // Single digits hold no word of four characters, so none of these can count as covered by a
  // contradiction.
  const missingEvidence = ["1", "2", "3", "4", "5", "6"];
  expect(keysOf({ contradictions, missingEvidence })).toEqual(["A: x", "B: x", "C: x", "1", "2"]);
  expect(keysOf({ contradictions: [], missingEvidence })).toHaveLength(5);
});

test("an open point that shares two longer words with a contradiction is not asked twice", () => {
  const contradictions = [contradiction("Nordwind", "The start date and the end")];
  // Only the first shares two words, "start" in any case and "nordwind". A repeated word counts
  // once, and "end" is under four letters.
  const missingEvidence = ["Your START at Nordwind?", "Nordwind, Nordwind?", "And the end at Nordwind?"];
  // The slice on the left takes off the contradiction's own key.
  expect(keysOf({ contradictions, missingEvidence }).slice(1)).toEqual(missingEvidence.slice(1));
});
