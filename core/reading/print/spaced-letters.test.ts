/*
 * Checks that letters set apart are closed up to words with the help of what the page draws, from
 * their detection to the lines that readResume returns.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import type { PdfTextItem } from "./pdf-lines";
import { printOf } from "./runs";
import { hasSpacedLetters, withClosedLetters } from "./spaced-letters";

const SIZE = 10;
const item = (str: string, x: number, width: number): PdfTextItem => ({
  str,
  transform: [SIZE, 0, 0, SIZE, x, 700],
  width,
});
/**
 * Each letter is a call of its own, followed by a number that must not end up in the text.
 */
const drawingOf = (text: string) => ({
  fnArray: [31, ...text].map((_, at) => (at ? 44 : 31)),
  argsArray: [null, ...[...text].map((unicode) => [[{ unicode }, -120]])],
});

// With SKILLS ending at 50 and 2019 at 80, the gap of 30 exceeds 16, which is 1.6 times the size,
// so the width stays and the gap shows.
test.each([
  { drawn: "MARA B. OKAPI", items: [item("M A R A B . O K API", 0, 120)] },
  { drawn: "Jo Li", items: [item("J o", 0, 14), item(" ", 14, 9), item("L i", 23, 10)] },
  // Between the two there is no space in the file, or too much room for one.
  { drawn: "SKILLS2019", items: [item("S K I L L S", 0, 50), item("2 0 1 9", 80, 30)], read: "SKILLS   2019" },
  { drawn: "SKILLS 2019", items: [item("S K I L L S", 0, 50), item("2 0 1 9", 80, 30)], read: "SKILLS   2019" },
  {
    drawn: "สมหญิง ใจดี",
    items: [item("ส ม ห", 0, 29), { type: "beginMarkedContentProps", tag: "Span" }, item("ญิ", 32, 12)].concat(
      { type: "endMarkedContent" } as never,
      [item("ง ใจ", 47, 25), item("ดี", 75, 7)],
    ),
  },
])("letters that stand apart are read as $drawn", ({ drawn, items, read = drawn }) => {
  expect(hasSpacedLetters(items)).toBe(true);
  const closed = withClosedLetters(items, drawingOf(`Page 1 ${drawn}`)).filter((one) => "str" in one);
  expect(readResume(printOf([closed as PdfTextItem[]]) ?? []).lines).toEqual([read]);
});

test("ordinary words ask for no drawing, and a page that draws no spaces keeps what was read", () => {
  expect(hasSpacedLetters([item("Grade A in C and R", 0, 90), item("จัดทำ งบการเงิน", 0, 90)])).toBe(false);
  // Four single letters count as spaced, but a drawing with no space between letters gives the
  // items back unchanged.
  const items = [item("A B C D", 0, 40)];
  expect(withClosedLetters(items, drawingOf("ABCD"))).toEqual(items);
});
