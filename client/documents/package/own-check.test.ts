/*
 * Covers both ways in which isCheckOf decides: an upload is compared as a text, a résumé written
 * from it by name.
 */
import { expect, test } from "vitest";
import { isCheckOf } from "./own-check";

const MARA = "Mara Ellison\nmara@example.com\nBaked bread\nLed five bakers";

// "Other lines" shares nothing with MARA, so only the name can decide there, whatever its case.
test.each([
  ["of the upload", "upload", MARA, "Mara Ellison", true],
  ["of another upload", "upload", "Jon Weber\njon@example.com\nFitted pipes", "Jon Weber", false],
  ["of what was written from it", "ats_resume", "Other lines", "MARA ELLISON", true],
  ["of what was written for another", "ats_resume", "Other lines", "Jon Weber", false],
] as const)("whether a check %s goes into the package", (_what, source, rawText, name, belongs) => {
  expect(isCheckOf(MARA, { source, rawText, profile: { name } })).toBe(belongs);
});
