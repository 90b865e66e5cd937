/*
 * Checks file-name stems, HTML escaping and the checksum against exact results.
 */
import { expect, test } from "vitest";
import { ceCrc32 } from "./bytes";
import { ceEsc, ceSlug, ceWordHtml } from "./texts";

// The stem of the ward manager row is over 60 long, so it is cut back to the last underscore, at
// 59. The row of x has no underscore and is cut at exactly 60.
test.each([
  ["", "document"],
  ["Résumé (2024) – Berlin", "Résumé_2024_Berlin"],
  ["?!", "document"],
  ["x".repeat(70), "x".repeat(60)],
  [`${"Deputy ward manager ".repeat(3)}intensive care`, "Deputy_ward_manager_Deputy_ward_manager_Deputy_ward_manager"],
  ["ครูศิลปะ สิริพร", "ครูศิลปะ_สิริพร"],
])("the file name of %j is %j", (title, stem) => expect(ceSlug(title)).toBe(stem));

test("a title cannot open an element in the Word page", () => {
  expect(ceEsc("a<b & c>d")).toBe("a&lt;b &amp; c&gt;d");
  expect(ceWordHtml({ title: "</title><script>" }, "<b>")).not.toMatch(/<script>|<b>/);
});

test("the checksum is the one of ZIP archives", () => {
  // These nine digits are the customary check input for CRC-32.
  expect(ceCrc32(new TextEncoder().encode("123456789"))).toBe(0xcbf43926);
  expect(ceCrc32(new Uint8Array())).toBe(0);
});
