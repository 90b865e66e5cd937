/*
 * Checks that `printedNotes` splits one mixed list in two, each half in its input order.
 */
import { expect, test } from "vitest";
import { printedNotes } from "./head-notes";

test("beside a town stands what reads like one or like a department, and below the head what tells of the work", () => {
  const notes = [
    "(hybrid)",
    "nr Hale",
    "Station 3B",
    "520 cows, 80 of them young",
    "ab 2007 Stv. Filialleiterin",
    "Laid off when the mill closed.",
  ];
  // `tellsMore` applies its comma test only where a place is given.
  expect(printedNotes({ organisation: "Okapi Ltd", place: "Leeds", notes })).toEqual({
    beside: notes.slice(0, 3),
    below: notes.slice(3),
  });
});
