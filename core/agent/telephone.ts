// Telephone numbers as they are said, digit after digit.
import { emailIn, phoneIn } from "../text/contact";

const ROWS = ["oh o zero null ศูนย์", "one eins หนึ่ง", "two zwei zwo สอง", "three drei สาม", "four vier สี่"].concat([
  "five fünf ห้า",
  "six sechs หก",
  "seven sieben เจ็ด",
  "eight acht แปด",
  "nine neun เก้า",
]);
const DIGITS = new Map(ROWS.flatMap((row, digit) => row.split(" ").map((word) => [word, `${digit}`] as const)));
/** "Double three" */
const AGAIN = new Map([
  ["double", 2],
  ["doppel", 2],
  ["triple", 3],
]);

/** "Oh seven seven double oh, nine hundred, two five eight": digit after digit, and little else. */
const SPOKEN_DIGIT =
  /(?<!\p{L})(?:oh|o|zero|null|one|two|three|four|five|six|seven|eight|nine|eins|zwei|zwo|drei|vier|fünf|sechs|sieben|acht|neun|double|triple|doppel|hundred|\d{1,3})(?!\p{L})|ศูนย์|หนึ่ง|สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า/giu;
const BESIDE_DIGITS =
  /(?<!\p{L})(?:no|sorry|and|plus|my number is|it['’]?s|nein|nee|und|meine nummer ist)(?!\p{L})|เบอร์|คือ|ครับ|ค่ะ/giu;
const FEWEST_DIGITS = 7;
const spellsNumber = (text: string): boolean =>
  (text.match(SPOKEN_DIGIT) ?? []).length >= FEWEST_DIGITS &&
  !/\p{L}/u.test(text.replace(SPOKEN_DIGIT, "").replace(BESIDE_DIGITS, ""));

const PUT_RIGHT = /(?<!\p{L})(?:no|sorry|nein|nee)(?!\p{L})/iu;

function digitsOf(group: string): string {
  let times = 1;
  let digits = "";
  for (const word of group.toLowerCase().match(SPOKEN_DIGIT) ?? []) {
    const again = AGAIN.get(word);
    if (!again) digits += word === "hundred" ? "00" : (DIGITS.get(word) ?? word).repeat(times);
    times = again ?? 1;
  }
  return digits;
}

/** "Null eins sieben sechs, null vier" as it is dialled; nothing where a digit was put right on the way. */
function dialled(text: string): string | null {
  if (!spellsNumber(text) || PUT_RIGHT.test(text)) return null;
  const number = text.split(/[,.;]/).map(digitsOf).filter(Boolean).join(" ");
  return phoneIn(/(?<!\p{L})plus(?!\p{L})/iu.test(text) ? `+${number}` : number);
}

export const contactIn = (text: string, field: "phone" | "email"): string | null =>
  field === "email" ? emailIn(text) : (phoneIn(text) ?? dialled(text));
