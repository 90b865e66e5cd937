/*
 * Holds the trade table against the functions that read titles and compare trades. Two tests walk
 * through all rows of TRADES and gather what fails in a list, so that one run names every lost
 * title and unknown neighbour. The other two send chosen examples through occupationOf, and pairs
 * of them on through kinship. A new row that takes a title from another trade shows up here.
 */
import { expect, test } from "vitest";
import { kinship, occupationOf } from "./occupations";
import { titleEvidence } from "./titles";
import { titlesIn } from "./trade";
import { TRADES } from "./trades";

const titlesOf = ({ en, de, th, fr, es }: (typeof TRADES)[number]) => [en, de, th, fr, es].flatMap(titlesIn);

test("every title of the table is read as a title of its own trade", () => {
  // Trades are compared as objects, so occupationOf has to return the very entry of TRADES and no
  // copy.
  const lost = TRADES.flatMap((trade) =>
    titlesOf(trade)
      .filter((title) => occupationOf(title) !== trade || titleEvidence(title) < 1)
      .map((title) => `${title}: ${occupationOf(title)?.name} instead of ${trade.name}`),
  );
  expect(lost).toEqual([]);
});

test("trades are near only to others of the table", () => {
  const names = new Set(TRADES.map(({ name }) => name));
  // Keys are unique within one field only; a name used in two fields makes the set smaller than
  // the table.
  expect(names.size).toBe(TRADES.length);
  expect(TRADES.flatMap(({ close = [], near = [] }) => [...close, ...near]).filter((name) => !names.has(name))).toEqual(
    [],
  );
});

test.each<[title: string, trade: string | undefined]>([
  ["Tree Surgeon", "arborist"],
  ["Yogalehrerin", "yoga teacher"],
  ["Physiklehrerin", "teacher"],
  ["Golf Teacher", undefined],
  ["Sewing machine mechanic", undefined],
  ["Mitarbeiter Produktion", "production worker"],
  ["Head of Nursing", "nurse"],
  ["IT Architect", "software engineer"],
  ["Hotel Accountant", "accountant"],
  ["Senior Accounts Executive", "bookkeeper"],
  ["Senior Account Executive", "salesperson"],
  ["Stores Manager", "warehouse worker"],
  ["Bachelor of Nursing", "nurse"],
  ["Koch/Köchin (m/w/d)", "cook"],
  ["Leiter Einkauf", "buyer"],
  ["พนักงานควบคุมเครื่อง CNC", "machinist"],
  ["Regional Manager", undefined],
])("the trade of %s is %s", (title, trade) => {
  expect(occupationOf(title)?.name).toBe(trade);
});

test.each<[one: string, other: string, nearness: string]>([
  ["Krankenschwester", "Staff Nurse", "same"],
  ["Midwife", "Nurse", "near"],
  ["Bus Driver", "HGV Driver", "near"],
  ["Primary School Teacher", "Lehrer", "close"],
  ["Yoga Teacher", "Teacher", "none"],
])("%s and %s: %s", (one, other, nearness) => {
  const [of, to] = [occupationOf(one), occupationOf(other)];
  const steps = { same: 1, close: 0.8, near: 0.55, field: 0.25, none: 0 };
  // A title without a trade yields undefined here, which fails even where "none" expects 0.
  expect(of && to && kinship(of, to)).toBe(steps[nearness as keyof typeof steps]);
});
