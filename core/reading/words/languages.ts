import { atsNorm } from "../../text/plain";
import { twoLetterCodes } from "./codes";

/** Names that the platform's own list lacks or writes otherwise. */
const MORE: [written: string, name: string][] = [
  ["mandarin", "Chinese"],
  ["cantonese", "Cantonese"],
  ["kantonesisch", "Cantonese"],
  ["farsi", "Persian"],
  ["flemish", "Dutch"],
  ["flämisch", "Dutch"],
  ["holländisch", "Dutch"],
  ["gaeilge", "Irish"],
  ["cymraeg", "Welsh"],
  ["tagalog", "Filipino"],
  ["filipino", "Filipino"],
  ["tschechisch", "Czech"],
  ["schweizerdeutsch", "Swiss German"],
  ["plattdeutsch", "Low German"],
  ["อีสาน", "Isan"],
  ["จีนกลาง", "Chinese"],
  ["มลายู", "Malay"],
  ["isizulu", "Zulu"],
  ["isixhosa", "Xhosa"],
  ["isindebele", "South Ndebele"],
  ["sepedi", "Northern Sotho"],
  ["sesotho", "Southern Sotho"],
  ["setswana", "Tswana"],
  ["low german", "Low German"],
  ["swiss german", "Swiss German"],
  ["siswati", "Swati"],
  ["tshivenda", "Venda"],
  ["xitsonga", "Tsonga"],
];
let names: Map<string, string> | undefined;

/** English name by every name in English, German and Thai; made on first use, since it takes a moment. */
function languageNames(): Map<string, string> {
  if (names) return names;
  const [english, ...others] = ["en", "de", "th"].map(
    (language) => new Intl.DisplayNames([language], { type: "language", fallback: "none" }),
  );
  names = new Map(MORE);
  for (const code of twoLetterCodes().map((code) => code.toLowerCase())) {
    const name = english?.of(code);
    if (!name) continue;
    for (const written of [name, ...others.map((list) => list.of(code) ?? "")]) names.set(atsNorm(written), name);
  }
  names.delete("");
  return names;
}

/** The English name of the language that a word names. */
export function languageNamed(word: string): string | undefined {
  const known = languageNames();
  const name = atsNorm(word);
  return known.get(name) ?? known.get(name.replace(/^ภาษา/, ""));
}

/** The languages that a text names, by their English names and in its order. */
export function languagesIn(text: string): string[] {
  return [...new Set(text.split(/[^\p{L}\p{M}]+/u).flatMap((word) => languageNamed(word) ?? []))];
}
