// What a résumé holds beside its jobs and studies, section by section, as a document prints it.
import type { Entry, FurtherSection, Passage, Reading, SectionKind, SetSection } from "../reading/reading";
import type { LanguageCode } from "../text/language";
import { lettersOf } from "../text/words";
import { languageOfText } from "../text/written-language";
import { gatheredIn, isGathered } from "./gathered";
import { printedNotes, printedPlace } from "./head-notes";

/** Each of these is set right in a form of its own, or told anew in every document. */
const OF_CAREER: readonly SectionKind[] = ["contact", "summary", "experience", "education"];

export const isFurther = (kind: SectionKind) => !OF_CAREER.includes(kind);

/** Before what stands under the item above it. */
export const POINT = "• ";

type Heading = SetSection["heading"];
const isSameHeading = (one: Heading, other: Heading) =>
  one.text === other.text && one.from.join() === other.from.join();

/** Whether something was read from a section. Two that stand side by side share their lines, and no words. */
export function partOf({ layout = [] }: Reading, { heading, items }: SetSection): (read: Passage) => boolean {
  const startOf = ({ from }: Heading) => Math.min(...from);
  const start = startOf(heading);
  const isApart = !layout.some((other) => isSameHeading(other.heading, heading));
  const end = isApart ? start : Math.min(...layout.map((one) => startOf(one.heading)).filter((one) => one > start));
  const own = new Set([heading, ...items].flatMap(({ from }) => from));
  const others = layout.filter((other) => !isSameHeading(other.heading, heading));
  const shared = new Set(others.flatMap((other) => [other.heading, ...other.items]).flatMap(({ from }) => from));
  const letters = lettersOf([heading, ...items].map(({ text }) => text).join(" "));
  return ({ text, from }) =>
    from.length > 0 &&
    from.every((at) => own.has(at) || (at >= start && at < end)) &&
    (!from.some((at) => shared.has(at)) || letters.includes(lettersOf(text)));
}

function headIn(entry: Entry): string {
  const { title, organisation, period, asSet } = entry;
  const { beside, below } = printedNotes(entry);
  const dates = period?.written ?? "";
  const parts = asSet
    ? [...asSet.parts.map(({ text }) => text), asSet.isDatedApart ? dates : ""]
    : [title, organisation, printedPlace(entry, beside), ...below, dates];
  return parts.filter(Boolean).join(", ");
}

function textsOfEntry(entry: Entry): string[] {
  const head = headIn(entry);
  return [...(head ? [head] : []), ...entry.lines.map(({ text }) => (head ? `${POINT}${text}` : text))];
}

export const textsOf = ({ lines, entries }: FurtherSection): string[] => [
  ...lines.map(({ text }) => text),
  ...entries.flatMap(textsOfEntry),
];

/** Where its owner's name stands, a list is over: they have signed, or the next column begins. */
export const endsInName = (text: string, name: string) =>
  /\S \S+$/.test(text) &&
  text
    .split(" ")
    .slice(-2)
    .every((word) => name.includes(word));

/** Its items in their order. A telephone number is printed with the contact details. */
export function itemsOf(reading: Reading, section: SetSection): string[] {
  const { name, details } = reading.person;
  if (section.isTyped || isGathered(section)) return section.items.map(({ text }) => text);
  const contact = details.flatMap(({ kind, text }) => (kind === "other" ? [] : text));
  const texts = section.items.map(({ text }) => text);
  const end = texts.findIndex((text) => endsInName(text, name?.text ?? ""));
  const isPart = partOf(reading, section);
  const items = texts.length
    ? texts.slice(0, end < 0 ? texts.length : end).filter((text) => !contact.includes(text))
    : reading.sections.filter(({ heading }) => isPart(heading)).flatMap(textsOf);
  // What another column tore out of the list is printed with it.
  const isListed = listedIn([...texts, ...items]);
  const others = namedIn(reading).filter((named) => isPart(named) && !isListed(named.text));
  return [...items, ...new Set(others.map(({ text, level }) => withLevel(text, level)))];
}

const NAMED_KINDS = ["skills", "languages", "certificates"] as const;

/** What these are called where the résumé has no heading for them. */
export const NAMED: Record<(typeof NAMED_KINDS)[number], Record<LanguageCode, string>> = {
  skills: { en: "Skills", de: "Kenntnisse", th: "ทักษะ" },
  languages: { en: "Languages", de: "Sprachen", th: "ภาษา" },
  certificates: { en: "Certifications", de: "Zertifikate", th: "ใบรับรอง" },
};

const namedIn = (reading: Reading) =>
  NAMED_KINDS.flatMap((kind) => reading[kind].map((named) => ({ kind, level: "", ...named })));

/** A first aid course among the studies is printed too. */
function unlistedIn(reading: Reading, sections: readonly SetSection[]): SetSection[] {
  const isListed = listedIn(sections.flatMap((section) => itemsOf(reading, section)));
  const unlisted = namedIn(reading).filter(({ text, from }) => from.length && !isListed(text));
  const language = languageOfText(reading.lines.join("\n"));
  return NAMED_KINDS.map((kind) => ({
    heading: { kind, text: NAMED[kind][language], from: [] },
    isAside: false,
    items: unlisted.flatMap(({ text, level, from, ...named }) =>
      named.kind === kind ? { text: withLevel(text, level), from } : [],
    ),
  }));
}

function listedIn(items: readonly string[]): (text: string) => boolean {
  const letters = lettersOf(items.join(" "));
  return (text) => text.split(" ").every((word) => letters.includes(lettersOf(word)));
}

export const withLevel = (name: string, level: string) =>
  level && !name.includes(level) ? `${name} (${level})` : name;

/** "Hobbies: chess" among the contact details is a section too. */
export function furtherIn(reading: Reading): SetSection[] {
  const layout = (reading.layout ?? []).filter(({ heading }) => isFurther(heading.kind));
  const parts = layout.map((section) => partOf(reading, section));
  const apart = reading.sections.filter(
    ({ heading, isTyped }) => !isTyped && isFurther(heading.kind) && !parts.some((isPart) => isPart(heading)),
  );
  const asSet = ({ heading, ...section }: FurtherSection): SetSection => {
    const from = [section, ...section.entries].flatMap(({ lines }) => lines.flatMap((line) => line.from));
    const heads = section.entries.flatMap((entry) => entry.from);
    const items = textsOf({ heading, ...section }).map((text) => ({ text, from: [...from, ...heads] }));
    return { heading, isAside: false, items };
  };
  const sections = [...layout, ...apart.map(asSet), ...gatheredIn(reading)];
  return [...sections, ...unlistedIn(reading, sections)];
}
