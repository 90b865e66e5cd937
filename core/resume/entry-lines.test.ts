/*
 * Checks that bullets stay with their lines when the lines of an entry are replaced. Each case
 * writes the entry as one string, runs withEntryLines and then printedLines, and compares the
 * result in the same notation.
 */
import { expect, test } from "vitest";
import { printedLines, withEntryLines } from "./entry-lines";

/** "Opening / • Bullet", where what has no bullet stands first. */
function entryOf(text: string) {
  const lines = text.split(" / ");
  // This counts the lines without a bullet and does not look where they stand, so a case has to
  // put them first.
  const unmarked = lines.filter((line) => !line.startsWith("• ")).length;
  const head = { title: "Porter", org: "Rigg", location: "", dates: "" };
  return { ...head, lines: lines.map((line) => line.replace("• ", "")), ...(unmarked && { unmarked }) };
}

// In the moved case "Baked" comes first and is a known bullet, so the count of bare lines falls to
// 0 and "Ran a shop" gets a bullet too.
test.each([
  ["one removed from above the bullets", "Ran a shop / • Baked / • Sold", "Baked / Sold", "• Baked / • Sold"],
  ["one of two removed", "Ran a shop / In Leeds / • Baked", "In Leeds / Baked", "In Leeds / • Baked"],
  [
    "one moved below a bullet",
    "Ran a shop / • Baked / • Sold",
    "Baked / Ran a shop / Sold",
    "• Baked / • Ran a shop / • Sold",
  ],
  ["one in new words", "Ran a shop / • Baked", "Ran two shops / Baked", "Ran two shops / • Baked"],
  ["a bullet in new words", "Ran a shop / • Baked", "Ran a shop / Baked rye", "Ran a shop / • Baked rye"],
  [
    "a bullet added and one left blank",
    "Ran a shop / • Baked",
    "Ran a shop /  / Baked / Sold",
    "Ran a shop / • Baked / • Sold",
  ],
  ["a blank one above the bullets", "Ran a shop / In Leeds / • Baked", " / In Leeds / Baked", "In Leeds / • Baked"],
  [
    "a line more where none has a bullet",
    "Ran a shop / In Leeds",
    "Ran a shop / In Leeds / Sold",
    "Ran a shop / In Leeds / Sold",
  ],
  ["a line more where all have one", "• Baked", "Sold / Baked", "• Sold / • Baked"],
])("bullets stay with their lines: %s", (_, before, lines, after) => {
  // New lines are given without bullets, as withEntryLines has to work the marks out from the old
  // entry.
  const printed = printedLines(withEntryLines(entryOf(before), lines.split(" / ")));
  expect(printed.map(({ text, isMarked }) => (isMarked ? `• ${text}` : text)).join(" / ")).toBe(after);
});
