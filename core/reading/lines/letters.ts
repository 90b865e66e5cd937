import { withoutSurplusMarks } from "../../text/plain";
import { isThai } from "../../text/thai";
import { headingApart } from "../sections/heading-words";

// What fonts and typesetting do to letters on their way into a text, undone.

// Older Thai fonts keep shifted forms of these signs under private codes from U+F700 on.
const THAI_SHIFTED_FROM = 0xf700;
const THAI_SHIFTED = "ฐิีึื่้๊๋์่้๊๋์ญัํ็่้๊๋์ฺุู";
const LOOSE_ACCENTS: Record<string, string> = {
  "´": "\u0301",
  "`": "\u0300",
  "¨": "\u0308",
  ˆ: "\u0302",
  "˜": "\u0303",
  ˇ: "\u030c",
  "˚": "\u030a",
  "˘": "\u0306",
  "¸": "\u0327",
};

const MENDS: [damage: RegExp, mend: (found: string, ...groups: string[]) => string][] = [
  [/[\uF700-\uF71A]/g, (code) => THAI_SHIFTED[code.charCodeAt(0) - THAI_SHIFTED_FROM] ?? ""],
  // Fonts draw this vowel in two parts and set a tone mark between them.
  [/\u0e4d([\u0e48-\u0e4b]?)\u0e32/g, (_, tone) => `${tone}\u0e33`],
  [/\u0e33\u0e32/g, () => "\u0e33"],
  // No Thai word begins with one of these; the space is the gap that a shifted sign left.
  [/(?<=[\u0e01-\u0e4e]) (?=[\u0e30-\u0e3a\u0e45\u0e47-\u0e4e])/g, () => ""],
  // Nor is one a single letter: "ญี่ปุ่ น". At the end the rest of the next word may only stand elsewhere.
  [/(?<=[\u0e48-\u0e4b]) (?=[\u0e01-\u0e2e](?![\u0e01-\u0e4e.]|$)|[กงดนบมยว]$)/g, () => ""],
  // Nor does it begin with a letter that is silent: "บุฟเฟ่ ต์".
  [/(?<=[\u0e01-\u0e4e]) (?=[\u0e01-\u0e2e][\u0e34\u0e38]?\u0e4c)/g, () => ""],
  // Nor does one end before the letter that closes such a vowel: "ปั จจุบัน", "เ ริ่ม".
  [/(?<=[\u0e31\u0e37][\u0e48-\u0e4b]?|[\u0e40-\u0e44]) (?=[\u0e01-\u0e2e])/g, () => ""],
  // Nor behind a tone that stands on a bare consonant: "ผู้ป่ วย", "น้ อง"; "แม่" and "ใหม่" have their vowel before it.
  [/(?<=(?<![\u0e40-\u0e44][กขคตปผพหอ]?)[\u0e01-\u0e2e][\u0e48-\u0e4b]) (?=[\u0e01-\u0e2e])/g, () => ""],
  [/[\uFB00-\uFB06]/g, (ligature) => ligature.normalize("NFKC")],
  // Inside a word a soft hyphen is invisible; anywhere else it is a font's only hyphen.
  [/(?<=\p{Ll})\u00ad(?=\p{Ll})|[\u200b\ufeff\u2060]/gu, () => ""],
  [/[\u00ad\u2010\u2011]/g, () => "-"],
  [/[\u00a0\u2000-\u200a\u202f]/g, () => " "],
  // Some fonts set the slash of "AP/AR" so far off that it seems to end a word.
  [/(?<=(?<!\p{L})\p{Lu}{2,4}\/) (?=\p{Lu}{2,4}(?!\p{L}))/gu, () => ""],
  // "Ren´ee", but not "Master´s".
  [
    /([´`](?=[aeiouyıAEIOU])|[¨ˆ˜ˇ˚˘¸]) ?(\p{L})/gu,
    (_, accent, letter) => letter.replace("ı", "i") + LOOSE_ACCENTS[accent],
  ],
];

export function withWholeLetters(text: string): string {
  if (/^[ -_a-~]*$/.test(text)) return text;
  return MENDS.reduce((mended, [damage, mend]) => mended.replace(damage, mend), withoutSurplusMarks(text)).normalize(
    "NFC",
  );
}

/** Icons, and what a file maps to no letter at all. */
export const NO_LETTER = /[\p{Co}\p{Cn}\uFFFD]|[^\P{Cc}\s]/gu;

/** "Sprachkenntnisse" has sixteen letters. */
const LONGEST_WORD = 24;

/** "S K I L L S", "2 0 1 9": words stand further apart. Letters that are set closely, as in "AT", come in pairs. */
export function withoutSpacing(text: string): string {
  // Thai sets spaces around the sign that says a word twice.
  if (text.includes(" ๆ")) return text;
  const letters = text.trim().split(/\s+/);
  const singles = letters.filter((part) => part.length === 1).length;
  // A Thai letter carries its signs with it.
  if (letters.length > 3 && letters.every((part) => /^[\u0e00-\u0e7f]{1,3}$/.test(part))) return closeUp(text);
  // "ก 2 เ" is a bit of a line, as browsers cut Thai between its signs.
  if (isThai(text) && /\d/.test(text)) return text;
  const isSpaced = singles > 2 && singles >= 0.6 * letters.length && letters.every((part) => part.length <= 3);
  if (!isSpaced || /[,|•·]/.test(letters[1] ?? "")) return text.replace(/\b[12] [09] \d \d\b/g, closeUp);
  const words = text
    .trim()
    .split(/ {2,}/)
    .map((word) => closeUp(word).replace(/(?<=\p{Ll})(?=\p{Lu})|(?<=\p{L})(?=[\d&])|(?<=[&,])/gu, " "));
  // Where the gaps between the words are lost, only the words of headings can be told apart.
  const apart = words.map((word) => (words.length > 1 || word.includes(" ") ? word : headingApart(word)));
  return apart.some((word) => !word.includes(" ") && word.length > LONGEST_WORD) ? text : apart.join(" ");
}

const closeUp = (text: string) => text.replaceAll(" ", "");
