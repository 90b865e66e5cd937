import { atsNorm } from "../../text/plain";
import { anyWord } from "../../text/words";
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

/** What stands behind the name of a language that somebody is to speak. Behind anything else it tells where things come from. */
const BEHIND_LANGUAGE =
  anyWord(`and or an? is are at to in as with for on not but both would will be plus too also preferably
  skills? speak(?:ing|ers?)? spoken written writing reading language fluency fluent(?:ly)? proficien(?:cy|t) knowledge level native
  conversation(?:al)? communication required? essential desirable desired preferred necessary needed helpful useful welcome
  (?:sehr_)?gute? fließend sicher verhandlungssicher von als und oder wäre ist sind erforderlich erwünscht wünschenswert`);
const ORIGIN = new RegExp(`(?<!\\p{L})(\\p{Lu}\\p{Ll}+) (?!${BEHIND_LANGUAGE})(?=\\p{Ll})`, "gu");

/** "Irish payroll legislation" and "French cuisine" ask for no language. */
export const withoutOrigins = (text: string): string =>
  text.replace(ORIGIN, (whole, word: string) => (languageNamed(word) === word ? " " : whole));

/** The languages that a text names, by their English names and in its order. */
export function languagesIn(text: string): string[] {
  return [...new Set(text.split(/[^\p{L}\p{M}]+/u).flatMap((word) => languageNamed(word) ?? []))];
}
