// What stands in no section of a résumé, and in one of ours in a document: who somebody is, and what else they say.
import { isHandle } from "../reading/person/statements";
import type { Detail, Passage, Reading, SetSection } from "../reading/reading";
import type { LanguageCode } from "../text/language";
import { lettersOf } from "../text/words";
import { languageOfText } from "../text/written-language";
import { isClaim } from "./entries";
import { isPersonal, tellsInShort, tellsStatus } from "./personal";

type Gathered = "additional" | "personal";

export const GATHERED: Record<Gathered, Record<LanguageCode, string>> = {
  additional: { en: "Additional Information", de: "Weitere Angaben", th: "ข้อมูลเพิ่มเติม" },
  personal: { en: "Personal Details", de: "Persönliche Daten", th: "ข้อมูลส่วนตัว" },
};

export const NETWORK =
  /^(?:linkedin|xing|github|gitlab|twitter|instagram|facebook|behance|dribbble|medium|skype|whatsapp|telegram|wechat|(?:line|ไลน์)(?: ?(?:id|ไอดี))?)$/i;
const WAY = /^(?:e-?mail|phone|telefon|tel\.?|mobil|โทร\.?|โทรศัพท์|อีเมล์?):?$/i;

/** "LinkedIn: @ann" is a way to reach somebody. A link's bare caption, or a value under the wrong label, is none. */
export const isOfContact = ({ label, text }: Pick<Detail, "label" | "text">) =>
  NETWORK.test(label) || WAY.test(label) || WAY.test(text) || (!label && isHandle(text));

/** "Choir, ski touring" below "Personal": a line of its own there tells who somebody is, whatever it says. */
const isBelowPersonal = ({ text, from }: Passage, { headings, lines }: Pick<Reading, "headings" | "lines">) =>
  headings.findLast(({ from: [start = 0] }) => start <= (from[0] ?? -1))?.kind === "contact" &&
  lettersOf(from.map((at) => lines[at]).join(" ")) === lettersOf(text);

/** Where a résumé tells who somebody is, a new one does; in English nobody expects it. */
export function looseDetailsIn({ person, unplaced, headings, lines }: Reading): Passage[] {
  const ways = person.details.flatMap(({ kind, from }) => (kind === "other" ? [] : from));
  // "0171 555 0118 | she/her", "Union member | she/her" right below: whatever stands in a row of details is one.
  const isInRow = ({ from: [line = 0] }: Passage) =>
    / [|·•] /.test(lines[line] ?? "") && (ways.includes(line) || ways.includes(line - 1));
  const isOfPerson = (line: Passage) =>
    tellsInShort(line.text) || isInRow(line) || isBelowPersonal(line, { headings, lines });
  const short = unplaced.filter((line) => !isClaim(line.text) && isOfPerson(line));
  if (languageOfText(lines.join("\n")) === "en") return short;
  const [
    {
      from: [top = 0],
    } = { from: [] },
  ] = headings;
  const isInHead = ({ text, from }: Passage) => from.every((at) => at < top) && !isClaim(text) && tellsStatus(text);
  return [...short, ...unplaced.filter((line) => !short.includes(line) && (isPersonal(line.text) || isInHead(line)))];
}

/** "geb." has its own end. */
const inLine = ({ label, text }: Detail) => (label ? `${label}${/[.:]$/.test(label) ? "" : ":"} ${text}` : text);

export function gatheredIn(reading: Reading): SetSection[] {
  const { person, unplaced, lines } = reading;
  const language = languageOfText(lines.join("\n"));
  const details = person.details.filter((detail) => detail.kind === "other" && !isOfContact(detail));
  const loose = looseDetailsIn(reading);
  const others = unplaced.filter((line) => !loose.includes(line) && isClaim(line.text) && !isPersonal(line.text));
  const sectionOf = (name: Gathered, items: Passage[]): SetSection => {
    const heading = { kind: "other" as const, text: GATHERED[name][language], from: [] };
    return { heading, isAside: false, items };
  };
  const told = [...details.map((detail) => ({ text: inLine(detail), from: detail.from })), ...loose];
  return [sectionOf("additional", others), sectionOf("personal", told)];
}

/** No heading of the résumé's own stands above it. */
export const isGathered = ({ heading }: Pick<SetSection, "heading">) =>
  !heading.from.length && Object.values(GATHERED).some((names) => Object.values(names).includes(heading.text));

/** With what its owner has typed in the place of such a section. */
export function withOwnGathered(
  reading: Reading,
  { heading, items }: SetSection,
  typed: SetSection | undefined,
): Reading {
  const { person, unplaced, sections, layout = [], replaced = [] } = reading;
  const isOther = ({ text, from }: Passage) =>
    !items.some((item) => item.from.join() === from.join() && lettersOf(item.text).endsWith(lettersOf(text)));
  const own = typed ? [{ heading: typed.heading, lines: typed.items, entries: [], isTyped: true as const }] : [];
  return {
    ...reading,
    person: { ...person, details: person.details.filter((detail) => detail.kind !== "other" || isOther(detail)) },
    unplaced: unplaced.filter(isOther),
    sections: [...sections, ...own],
    replaced: [...replaced, { heading, lines: items, entries: [] }],
    layout: [...layout, ...(typed ? [typed] : [])],
  };
}
