/*
 * Feeds single English, German and Thai lines to the tests for deeds and for figures, with lines
 * on both sides of each.
 */
import { expect, test } from "vitest";
import { isQuantified } from "../text/deeds";
import { opensWithDeed } from "./deeds";

test("a deed is known by the form of its line, not by its verb", () => {
  const deeds = [
    "Taught 4 apprentices",
    "- Skimmed and boarded ceilings",
    "Cleaned, peeled, chopped. Learned fast.",
    "Swept chimneys",
    "Resolve 35 tickets a day",
    "Angehörige beraten",
    "zwei Azubis betreut",
    "Fehlersuche mit ODIS",
    "- ล้างแอร์และเติมน้ำยา",
  ];
  // "Registered" and "Licensed" end like past forms but describe a person, so the ending alone
  // must not decide.
  const others = [
    "Responsible for laptops",
    "Registered Nurse, St Mary's",
    "Licensed plumber",
    "Autohaus Nord GmbH, Kassel",
    "Verantwortlich für die Kasse",
    "- รับผิดชอบงานเอกสาร",
  ];
  // Comparing the lines that were misjudged with an empty list makes a failure print them.
  expect(deeds.filter((line) => !opensWithDeed(line))).toEqual([]);
  expect(others.filter(opensWithDeed)).toEqual([]);
});

test("a share is a figure in words too; the number of a level is none", () => {
  // Percent may be a word, and a small count needs its noun.
  const figures = [
    "Cut waste by 5 percent",
    "von 7 auf 3 Prozent",
    "ลดลงร้อยละ 5",
    "Support 3 pupils",
    "in 9 schools",
    "6-8 stops",
  ];
  expect(figures.filter((line) => !isQuantified(line))).toEqual([]);
  // A digit is not enough: levels, years and a single week off state no result.
  expect(
    ["Level 2 diploma", "HV-Schein Stufe 2 bestanden", "Since May 2019", "1 week off"].filter(isQuantified),
  ).toEqual([]);
});
