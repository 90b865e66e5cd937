/*
 * Holds withDigits to a table of English, German and Thai sentences, comparing the whole output,
 * so that punctuation, ordinary words and numbers already in digits must come through unchanged
 * while spelled-out numbers turn into digits.
 */
import { expect, test } from "vitest";
import { withDigits } from "./numbers";

// biome-ignore format: a table to read
test.each([
  ["two hundred and forty guests, nine or ten staff", "240 guests, 9 or 10 staff"],
  ["nineteen eighty five to two thousand and nineteen", "1985 to 2019"],
  ["one million two hundred thousand, the first one", "1200000, the first one"],
  ["neunhundert Gäste, zweiundzwanzigtausend Euro", "900 Gäste, 22000 Euro"],
  ["neunzehnhundertfünfundachtzig, Achtung und stundenlang", "1985, Achtung und stundenlang"],
  ["ปีสองพันห้าร้อยหกสิบสอง สามารถทำได้สิบห้าคน", "ปี2562 สามารถทำได้15คน"],
  ["from 1,200 to 4.5", "from 1,200 to 4.5"],
])("%s", (said, digits) => {
  expect(withDigits(said)).toBe(digits);
});
