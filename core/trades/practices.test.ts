/*
 * Sends typed searches through withoutOwners and checks the trade that occupationOf finds in the
 * result, so the two are tested together and the exact rewritten wording stays free.
 */
import { expect, test } from "vitest";
import { occupationOf } from "./occupations";
import { withoutOwners } from "./practices";

test.each([
  ["receptionist gp surgery leeds", "medical assistant"],
  ["dentist receptionist", "dental assistant"],
  ["Sekretärin Anwaltskanzlei", "paralegal"],
  ["พนักงานต้อนรับ คลินิกทันตกรรม", "dental assistant"],
  ["Zahnarztpraxis", "dental assistant"],
  ["nurse gp surgery", "nurse"],
  ["cleaner law firm", "cleaner"],
  ["GP surgery doctor", "doctor"],
  ["solicitors leeds", "lawyer"],
  ["vet nurse", "veterinary nurse"],
])("%j asks for the work of a %s", (typed, trade) => {
  const read = withoutOwners(typed);
  expect(occupationOf(read)?.name).toBe(trade);
  // A town must survive the rewriting, and none may turn up unasked.
  expect(read.includes("leeds")).toBe(typed.includes("leeds"));
});
