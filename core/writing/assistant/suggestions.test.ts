/*
 * Checks when a confirmed fact may replace or extend a résumé line, and when it must stay out.
 * Each case turns a small résumé into facts, builds a passage for one line and compares the text
 * that `withDetail` gives, undefined where nothing belongs.
 */
import { expect, test } from "vitest";
import { confirmedFacts } from "../../evidence/testing/facts";
import { passageOf } from "./passage";
import { withDetail } from "./suggestions";

/** A confirmed line with what its owner answered about it. */
function detailed(line: string, answer: string) {
  const facts = confirmedFacts(`Experience\nGroom, Hill Stables, Jan 2015 - Dec 2019\n- ${line}`);
  const roles = facts.roles.map((role) => ({
    ...role,
    statements: role.statements.map((one) => ({ ...one, result: answer })),
  }));
  const passage = passageOf({ path: "sections.0.items.0.lines.0", selectedText: "", fieldText: line }, undefined, "en");
  // Without a document `passageOf` finds no entry, so one is put in by hand; its `org` limits the
  // cards to this employer.
  const entry = { title: "Groom", org: "Hill Stables", location: "", dates: "2015 - 2019", lines: [line] };
  return passage && withDetail(line, { ...passage, entry }, { ...facts, roles })?.text;
}

// The third answer shares no stem with its line and the fourth tells no deed, so neither may stand
// in.
test.each([
  ["Various stable duties", "mucked out 14 boxes every morning", "Mucked out 14 boxes every morning"],
  ["Responsible for ticket sales", "sold about 300 tickets a night", "Sold about 300 tickets a night"],
  ["Responsible for the safety of riders", "sold about 300 tickets a night", undefined],
  ["General stable duties", "a yard with 14 boxes", undefined],
  ["Kept the yard safe", "found a gas leak in 2018", "Kept the yard safe and found a gas leak in 2018"],
])("a fact is told as a deed, and hangs on no empty words: %s + %s", (line, answer, text) => {
  expect(detailed(line, answer)).toBe(text);
});

/**
 * The first line opens in the base form, so a past-tense line must get it back as "Tuned and
 * regulated".
 */
const TUNER = [
  "Tune and regulate 45 pianos a week for schools and two halls",
  "Sold 30 used pianos a year to families",
  "Trained two apprentices, both passed",
];

// One shared stem, as in "Moved pianos", is too few; "Sold pianos and repaired harps" shares two,
// but the card lacks the harps.
test.each([
  ["Tuned pianos in schools", "Tuned and regulated 45 pianos a week for schools and two halls"],
  ["Sold used pianos", "Sold 30 used pianos a year to families"],
  ["Gave talks in schools", undefined],
  ["Booked halls for the choir", undefined],
  ["Sold pianos and repaired harps", undefined],
  ["Trained apprentices in the workshop", undefined],
  ["Moved pianos", undefined],
])("a shared word makes no work the same: %s", (line, text) => {
  const facts = confirmedFacts(
    `Experience\nPiano Tuner, Hollis Pianos Ltd, Jan 2015 - Dec 2019\n- ${TUNER.join("\n- ")}`,
  );
  const passage = passageOf({ path: "sections.0.items.0.lines.0", selectedText: "", fieldText: line }, undefined, "en");
  const entry = { title: "Piano Tuner", org: "Hollis Pianos Ltd", location: "", dates: "2015 - 2019", lines: [line] };
  // A null passage would stay null and fail even the undefined cases.
  expect(passage && withDetail(line, { ...passage, entry }, facts)?.text).toBe(text);
});
