/*
 * Checks which contradictions and missing evidence still count as open, given a diagnosis, an
 * audit and the person's answers.
 */
import { expect, test } from "vitest";
import { DIAGNOSIS } from "../testing/records";
import { stillOpen } from "./still-open";

const DATES = { severity: "high", between: "Dates (Buyer)", detail: "Resume: 2018 · LinkedIn: 2017" } as const;

// The shared diagnosis lies between the two audit times, so only the later audit replaces it.
test.each([
  ["a later diagnosis", "2026-03-04T10:00:00Z", []],
  ["an earlier diagnosis", "2026-03-06T10:00:00Z", [DATES]],
])("an audit's contradiction beside %s that has none", (_, createdAt, open) => {
  const linkedin_audit = { createdAt, contradictions: [DATES] };
  expect(stillOpen({ diagnosis: DIAGNOSIS, linkedin_audit }).contradictions).toEqual(open);
});

test("what the person has answered is not open", () => {
  const diagnosis = { ...DIAGNOSIS, contradictions: [DATES], missingEvidence: ["How many?", "Since when?"] };
  // The first question merely ends with the contradiction's `between` text, which is enough to
  // close it.
  const clarifications = "Q: Which is correct? Dates (Buyer)\nA: LinkedIn\n\nQ: How many?\nA: Twelve";
  expect(stillOpen({ diagnosis, target: { clarifications } })).toEqual({
    contradictions: [],
    missing: ["Since when?"],
  });
});
