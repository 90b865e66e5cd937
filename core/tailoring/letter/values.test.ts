/*
 * Checks in a table that valueIn takes one sum, date or number of hours out of a spoken answer and
 * writes it as the reader's language and country do. Each row gives the wish, the language, the
 * country, the advert, the answer and the value expected, where "" means that nothing certain was
 * said. Some answers stand twice, or nearly so, to show that the wish or the country decides.
 */
import { expect, test } from "vitest";
import { valueIn } from "./values";

// biome-ignore format: a table to read
test.each([
  ["salary", "en", "Kenya", "", "118,000 gross now. I would expect 170,000 and the car.", "KES 170,000"],
  ["pay", "en", "Kenya", "", "118,000 gross now. I would expect 170,000 and the car.", "KES 118,000"],
  ["salary", "en", "Ireland", "€55,000 – €62,000", "I wouldn't move for less than 56.", "€56,000"],
  ["salary", "en", "United States", "$42 to $49 an hour", "I'd want 47", "$47"],
  ["salary", "de", "Austria", "", "Unter 3.700 geht's nicht, weil ich Miete zahlen muss.", "3.700 €"],
  ["salary", "de", "Switzerland", "", "Verdient habe ich 7'100. 6'400 sollte es sein.", "CHF 6'400"],
  ["salary", "th", "Thailand", "", "ตอนนี้ได้ 19,000 อยากได้ 30,000 ค่ะ", "30,000 บาท"],
  ["salary", "en", "Ireland", "", "Somewhere between my 40 now and the 50 that Joe gets", ""],
  ["start", "en", "United States", "", "Mid-winter is bad, so the 15th of February.", "February 15"],
  ["start", "en", "Kenya", "", "February 15th would be fine", "15 February"],
  ["start", "de", "Germany", "", "Drei Monate zum Quartalsende, also zum 1. April.", "1. April"],
  ["start", "th", "Thailand", "", "เริ่มได้ 1 มีนาค่ะ ขอกลับไปหาแม่ก่อน", "1 มีนาคม"],
  ["start", "en", "Ireland", "", "I may need a while, they march me out when they like", ""],
  ["notice", "en", "India", "", "Two months, they may agree on 45 days", "two months"],
  ["hours", "de", "Germany", "", "Ich möchte höchstens 30 Stunden arbeiten, lieber vormittags.", "höchstens 30 Stunden"],
  ["hours", "de", "Germany", "", "Zurzeit 30 Stunden, ich würde auf 35 gehen.", "35"],
  ["hours", "de", "Switzerland", "", "80 Prozent wären mir lieber als 100, im Frühling wegen der Bienen.", "80 Prozent"],
] as const)("a letter takes the value out of what was said: %s in %s, %s %s: %s", (wish, language, country, advert, answer, value) => {
  // The advert matters where a sum is cut short: "56" beside €55,000 becomes 56,000, as that lies
  // between half and twice the offer, while "47" beside $42 to $49 stays 47, since no offer there
  // reaches 10,000.
  expect(valueIn(answer, wish, { language, country, advert })).toBe(value);
});
