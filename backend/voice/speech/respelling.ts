// The built-in voice reads letters, not signs, and knows "resume" as a verb only.

const RESPELLINGS: readonly [RegExp, string][] = [
  [/[“”„«»"]/g, ""],
  [/[‘’]/g, "'"],
  [/(?<!\p{L})r[ée]sum[ée]s(?!\p{L})/giu, "rezza mays"],
  [/(?<!\p{L})r[ée]sum[ée](?!\p{L})/giu, "rezza may"],
  [/\bATS\b/g, "A T S"],
  [/\bC#/g, "C sharp"],
  [/€\s?(\d+(?:[,.]\d+)*)/g, "$1 euros"],
  [/£\s?(\d+(?:[,.]\d+)*)/g, "$1 pounds"],
  [/€/g, " euros"],
  [/&/g, " and "],
  [/(\d)\s*[–-]\s*(?=\d)/g, "$1 to "],
  [/[–—]/g, ", "],
  [/ß/g, "ss"],
  [/æ/gi, "ae"],
  [/ø/gi, "o"],
  [/ł/gi, "l"],
];

/** A sentence as it is to be read by the English voice. */
export function respelled(sentence: string): string {
  const text = RESPELLINGS.reduce((said, [written, spoken]) => said.replace(written, spoken), sentence);
  const letters = text.normalize("NFD").replace(/\p{M}/gu, "");
  // What is left has no sound in English.
  return letters
    .replace(/[^\x20-\x7E]+/g, " ")
    .replace(/\s+/g, " ")
    .trim();
}
