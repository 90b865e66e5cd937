// What the forms of a word share: women and men, one and many, with and without accents.

/** Accents, and the tones above Thai letters, which PDF files often lose. */
const MARKS = /[\u0300-\u036f\u0e47-\u0e4e]/g;
const APOSTROPHES = /['’´`]/g;
const BEYOND_ASCII = /[^\u0020-\u007e]/;

/** Thai titles are often written short: "ผช.พยาบาล", "พนง. ขาย". */
const SHORT_IN_THAI: Readonly<Record<string, string>> = {
  ผช: "ผู้ช่วย",
  พนง: "พนักงาน",
  จนท: "เจ้าหน้าที่",
  ผจก: "ผู้จัดการ",
  หน: "หัวหน้า",
};
const SHORT_WORDS = new RegExp(`(?<![\u0e00-\u0e7f])(${Object.keys(SHORT_IN_THAI).join("|")})\\.\\s*`, "g");

/** "Teaching asst" */
const SHORT_IN_ENGLISH: Readonly<Record<string, string>> = { asst: "assistant", mgr: "manager" };
const SHORT_ENGLISH_WORDS = new RegExp(`\\b(${Object.keys(SHORT_IN_ENGLISH).join("|")})\\b\\.?`, "gi");

export const inFull = (text: string): string =>
  text
    .replace(SHORT_WORDS, (_, short) => SHORT_IN_THAI[short] ?? "")
    .replace(SHORT_ENGLISH_WORDS, (_, short) => SHORT_IN_ENGLISH[short.toLowerCase()] ?? "");

/** One way of writing for comparisons: "Köchin" and "Kochin", "Nurse’s" and "nurses". */
export function fold(text: string): string {
  const small = text.toLowerCase().replace(APOSTROPHES, "");
  return BEYOND_ASCII.test(small) ? inFull(small).normalize("NFKD").replace(MARKS, "").replaceAll("ß", "ss") : small;
}

type Ending = readonly [ending: string, shared: string];

/** By the last letter of the word; the first that fits holds. */
const ENDINGS: Readonly<Record<string, readonly Ending[]>> = {
  a: [["a", ""]],
  e: [
    ["leute", "man"],
    ["euse", "eur"],
    ["trice", "teur"],
    ["ienne", "ie"],
    ["e", ""],
  ],
  n: [
    ["innen", ""],
    ["frauen", "man"],
    ["men", "ma"],
    ["in", ""],
    ["en", ""],
    ["n", ""],
  ],
  o: [["o", ""]],
  r: [
    ["ischer", "isch"],
    ["licher", "lich"],
    ["ender", "end"],
    ["iger", "ig"],
    ["ierter", "iert"],
    ["stellter", "stellt"],
    ["beamter", "beamt"],
    ["tragter", "tragt"],
    ["ordneter", "ordnet"],
    ["freier", "frei"],
  ],
  s: [
    ["ies", "y"],
    ["ches", "ch"],
    ["sses", "ss"],
    ["ss", "ss"],
    ["s", ""],
  ],
  t: [["sistent", "sistant"]],
  u: [["frau", "man"]],
};

/** What they leave of "Fischerin" and "electricians" has an ending of its own. */
const OVER_OTHERS: ReadonlySet<string> = new Set(["in", "innen", "s"]);
const SHORTEST_WITH_ENDING = 4;
/** A shorter word that ends in "en" or "in" is seldom a form of another: "warden" is not many wards. */
const SHORTEST_FEMININE = 6;
const SHORTEST_IN_EN = 8;
/** "Technischer" is a form of "technisch", and a "Fischer" is no fish. */
const SHORTEST_IN_ISCHER = 9;

/** An accounts executive keeps books, and an account executive sells; goods lie in the stores, and are sold in a store. */
const OTHER_IN_PLURAL: ReadonlySet<string> = new Set(["accounts", "stores"]);

export function stem(word: string): string {
  if (word.length < SHORTEST_WITH_ENDING || OTHER_IN_PLURAL.has(word)) return word;
  for (const [ending, shared] of ENDINGS[word.charAt(word.length - 1)] ?? []) {
    if (!word.endsWith(ending)) continue;
    if (ending === "ischer" && word.length < SHORTEST_IN_ISCHER) continue;
    if (ending === "en" && word.length < SHORTEST_IN_EN) continue;
    if (ending === "in" && word.length < SHORTEST_FEMININE) continue;
    const rest = word.slice(0, word.length - ending.length) + shared;
    return OVER_OTHERS.has(ending) ? stem(rest) : rest;
  }
  return word;
}

/** All but spaces and punctuation, said so that it is quick: every line of a résumé is read for titles. */
const WORD = /[^\0-/:-@[-`{-\u00bf\u2000-\u206f]+/g;

export const wordsIn = (folded: string): string[] => folded.match(WORD) ?? [];
