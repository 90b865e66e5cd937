/*
 * Runs ownerStep through a table of stored owner, present owner and local data. Local data tips
 * the result only where no owner is stored and nobody is signed in: wipe with it, mark without.
 */
import { expect, test } from "vitest";
import { type Owner, type OwnerStep, ownerStep } from "./owner-step";

const A = "acct:a";
const B = "acct:b";

test.each<[string | null, Owner, boolean, OwnerStep]>([
  // stored, now, local data → step
  [null, "anon", true, "wipe"],
  [null, "anon", false, "mark"],
  [null, A, true, "mark"],
  ["anon", "anon", true, "keep"],
  ["anon", A, true, "ask"],
  ["anon", A, false, "ask"],
  [A, A, true, "keep"],
  [A, B, true, "wipe"],
  [A, "anon", true, "wipe"],
  [A, "anon", false, "wipe"],
])("data of %s when %s is here (local data: %s): %s", (stored, now, hasLocalData, step) => {
  expect(ownerStep(stored, now, hasLocalData)).toBe(step);
});
