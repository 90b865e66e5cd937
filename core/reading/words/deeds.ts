import { PATTERNS } from "../patterns/patterns";

/** German tells a deed with a noun: "Senkung der …", "Schichtleitung im …". "Senatsverwaltung für …" is an employer, "Meisterprüfung im …" a degree. */
export const DEED_AS_NOUN =
  /^(?!\p{L}*(?:verwaltung|vereinigung|vertretung|versicherung|abteilung|handlung|stiftung|siedlung|zeitung|innung|(?:[Mm]eister|[Gg]esellen|[Aa]bschluss|[Kk]enntnis|[Ee]ignungs)prüfung) )\p{Lu}\p{Ll}+(?:ung|bau|tion|nahme) (?:von|der|des|eine[rs]|neuer|im|in|bei|mit|für) /u;

const DEEDS = new Set(PATTERNS.flatMap(({ deeds }) => deeds));

/** "Mentor two students", but not "Support Engineer" or "Design and Print". */
export function beginsDeed(text: string): boolean {
  const [, verb = ""] = /^(\p{Lu}\p{Ll}+) (?!and |of |for )[\p{Ll}\d]/u.exec(text) ?? [];
  return DEEDS.has(verb.toLowerCase());
}
