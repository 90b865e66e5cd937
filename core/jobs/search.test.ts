/*
 * Checks the words that texts and places are searched by, and that pay in different currencies and
 * periods falls into the right order.
 */
import { expect, test } from "vitest";
import { yearlyEuros } from "./pay";
import { placeWords } from "./places";
import { searchWords } from "./search-words";

test.each([
  ["Senior C++ / C# Engineer (m/w/d)", ["senior", "c++", "c#", "engineer", "m", "w", "d"]],
  ["Café Zürich", ["cafe", "zurich"]],
  ["พยาบาลวิชาชีพ แผนกฉุกเฉิน", ["พยาบาลวิชาชีพ", "แผนกฉุกเฉิน"]],
])("%s is found by %j", (text, words) => {
  // Compares the order too: words come as they stand in the text, each once.
  expect(searchWords(text)).toEqual(words);
});

test.each([
  ["München, Deutschland", ["munich", "germany"]],
  ["UK", ["united", "kingdom"]],
  ["กรุงเทพมหานคร", ["bangkok"]],
  ["Chiang Mai, ประเทศไทย", ["chiang", "mai", "thailand"]],
  ["Lissabon", ["lisbon"]],
  [" ", []],
])("the place %s is looked up as %j", (place, words) => {
  // Parts that are empty after trimming are dropped, so a blank place gives no words at all.
  expect(placeWords(place)).toEqual(words);
});

test("pay by the month, by the hour and in another currency can be compared", () => {
  const berlin = yearlyEuros({ salaryMin: 50_000, cur: "EUR", per: "yr" });
  const bangkok = yearlyEuros({ salaryMin: 60_000, cur: "THB", per: "mo" });
  const freelance = yearlyEuros({ salaryMin: 60, cur: "GBP", per: "hr" });
  // The list must equal itself sorted from the highest, so rates may change as long as the order
  // holds. Now it is 60 × 1.17 × 1,650 = 115,830, then 50,000, then 60,000 × 0.026 × 12 = 18,720.
  expect([freelance, berlin, bangkok]).toEqual([freelance, berlin, bangkok].sort((a, b) => b - a));
  expect(yearlyEuros({})).toBe(0);
});
