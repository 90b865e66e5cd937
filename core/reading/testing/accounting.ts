import type { Reading } from "../reading";

/** Words that only label or join the things that were read, and are kept in none of them. */
const LABELS = new Set(
  `known school highest passed first last full family given name surname vorname nachname position title role employer company degree abschluss
  qualification institute main duties designation period presently previously working worked ebenda client
  dates date datum when zeitraum beruf oder funktion adresse arbeitgebers location years year months month expected resume
  curriculum vitae other same examination university board result language languages sprachen mother tongue muttersprache certifications skills
  ตำแหน ระยะเวลา นามสก กษณะงาน`.split(/\s+/),
);

/** Every text of a reading, by the lines that it says it comes from. */
function textsByLine(reading: Reading): Map<number, string> {
  const texts = new Map<number, string>();
  const visit = (value: unknown, from: readonly number[]): void => {
    if (typeof value === "string") for (const at of from) texts.set(at, (texts.get(at) ?? "") + value);
    if (typeof value !== "object" || value === null) return;
    const own = "from" in value && Array.isArray(value.from) ? value.from : from;
    for (const inner of Object.values(value)) visit(inner, own);
  };
  visit({ ...reading, lines: [] }, []);
  return texts;
}

const lettersOf = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, "");

/** The lines that a reading does not name, or of which it has lost a word. */
export function unaccountedIn(reading: Reading): string[] {
  const texts = textsByLine(reading);
  return reading.lines.flatMap((line, at) => {
    const kept = texts.get(at);
    if (kept === undefined) return `nothing comes from "${line}"`;
    const words = line.toLowerCase().match(/[\p{L}\p{N}]{4,}/gu) ?? [];
    const lost = words.find((word) => !LABELS.has(word) && !lettersOf(kept).includes(word));
    return lost ? `"${lost}" is lost from "${line}"` : [];
  });
}
