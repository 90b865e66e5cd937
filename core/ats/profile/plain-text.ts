// Older Thai fonts keep shifted forms of these signs under private codes from U+F700 on; files made with them carry
// those codes in their text.
const THAI_SHIFTED_FROM = 0xf700;
const THAI_SHIFTED = "ฐิีึื่้๊๋์่้๊๋์ญัํ็่้๊๋์ฺุู";
/** Fonts draw this vowel in two parts and set a tone mark between them. */
const SARA_AM_APART = /\u0e4d([\u0e48-\u0e4b]?)\u0e32/g;
/** No Thai word begins with one of these; a space before them comes from the gap that a shifted sign left. */
const SPACE_INSIDE_THAI = /(?<=[\u0e01-\u0e4e]) (?=[\u0e30-\u0e3a\u0e45\u0e47-\u0e4e])/g;
/** Some Thai fonts lose marks on the way into a text; without this word no range would reach to today. */
const LOST_MARK_OF_PRESENT = /ปั?จจุบั?น/g;
const PRIVATE_GLYPH = /[\uE000-\uF8FF\uFFFD]/g;

/** The text as a person sees it: Thai signs in their place, icons as the gaps they are. */
export function withoutFontCodes(text: string): string {
  return text
    .replace(/[\uF700-\uF71A]/g, (code) => THAI_SHIFTED[code.charCodeAt(0) - THAI_SHIFTED_FROM] ?? "")
    .replace(SARA_AM_APART, "$1\u0e33")
    .replace(SPACE_INSIDE_THAI, "")
    .replace(LOST_MARK_OF_PRESENT, "ปัจจุบัน")
    .replace(PRIVATE_GLYPH, "   ")
    .normalize("NFC")
    .split("\n")
    .map(withoutWideLetters)
    .join("\n");
}

/** "Sprachkenntnisse" has sixteen letters. */
const LONGEST_WORD = 18;

/** "S K I L L S", words three spaces apart. Letters that are set closely, as in "E D U C AT I O N", stay together. */
function withoutWideLetters(line: string): string {
  const letters = line.trim().split(/\s+/);
  const areWide = letters.length > 3 && letters.every((part) => /^\p{L}{1,2}$/u.test(part));
  if (!areWide || letters.filter((part) => part.length === 1).length * 2 < letters.length) return line;
  const words = line
    .trim()
    .split(/ {3,}/)
    .map((word) => word.replace(/ /g, ""));
  // Where the gaps between the words are lost, there is no telling them apart.
  return words.some((word) => word.length > LONGEST_WORD) ? line : words.join(" ");
}
