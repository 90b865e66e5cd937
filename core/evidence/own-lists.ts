// Skills, languages, hobbies and the like as their owner has typed them, in the place of what was read there.
import type { CareerList } from "../contract/career";
import { readResume } from "../reading/read";
import type { FurtherSection, Reading, SectionKind, SetSection } from "../reading/reading";
import { knownHeading } from "../reading/sections/heading-words";
import { headingWithoutCapitals } from "../reading/words/capitals";
import { remembering } from "../text/remembering";
import { lettersOf } from "../text/words";
import { capitalised } from "../wording/rule";
import type { KeptCard } from "./cards";
import type { Corrections, SetList } from "./corrections";
import { isClaim } from "./entries";
import { isFurther, itemsOf, POINT, partOf } from "./further-sections";
import type { OwnText } from "./own-texts";
import { isEntry } from "./statements";

const wordsIn = (reading: Reading, section: SetSection) =>
  lettersOf([section.heading.text, ...itemsOf(reading, section)].join(" "));

function finderIn(reading: Reading, lists: readonly SetList[]): (section: SetSection) => SetList | undefined {
  if (!lists.length) return () => undefined;
  return (section) => {
    if (!isFurther(section.heading.kind)) return undefined;
    const words = wordsIn(reading, section);
    return lists.find(({ was }) => was === words);
  };
}

export function withOwnLists(reading: Reading, lists: readonly SetList[] = []): Reading {
  const setFor = finderIn(reading, lists);
  return (reading.layout ?? []).reduce((now, section) => {
    const set = setFor(section);
    return set ? withOwnList(now, section, set, partOf(reading, section)) : now;
  }, reading);
}

function withOwnList(
  reading: Reading,
  section: SetSection,
  { heading: text, items, isLeftOut }: SetList,
  isPart: ReturnType<typeof partOf>,
): Reading {
  const isOther = (read: Parameters<typeof isPart>[0]) => !isPart(read);
  const shown = lettersOf(section.items.map((item) => item.text).join(" "));
  const heading = { ...section.heading, text, kind: kindOf(text, section.heading.kind) };
  const typed: SetSection = { ...section, heading, items: items.map((text) => ({ text, from: [] })), isTyped: true };
  const told = isLeftOut ? NOTHING : toldIn(heading.kind, items, heading);
  return {
    ...reading,
    skills: [...reading.skills.filter(isOther), ...told.skills],
    languages: [...reading.languages.filter(isOther), ...told.languages],
    certificates: [...reading.certificates.filter(isOther), ...told.certificates],
    sections: [...reading.sections.filter((one) => isOther(one.heading)), ...told.sections],
    replaced: [...(reading.replaced ?? []), ...reading.sections.filter((one) => isPart(one.heading))],
    unplaced: reading.unplaced.filter((line) => isOther(line) || !shown.includes(lettersOf(line.text))),
    layout: reading.layout?.flatMap((one) => (one !== section ? one : isLeftOut ? [] : typed)),
  };
}

/** "Hobbies" above what was taken for skills says what it is. */
function kindOf(heading: string, read: SectionKind): SectionKind {
  const kind = knownHeading(heading);
  return kind && isFurther(kind) ? kind : read;
}

type Told = Pick<Reading, "skills" | "languages" | "certificates" | "sections">;
const NOTHING: Told = { skills: [], languages: [], certificates: [], sections: [] };

/** By these a section is known whatever its owner calls it. */
const NAMES: Partial<Record<SectionKind, string>> = {
  skills: "Skills",
  languages: "Languages",
  certificates: "Certificates",
  projects: "Projects",
  volunteering: "Volunteering",
  awards: "Awards",
  publications: "Publications",
  interests: "Interests",
  references: "References",
};
/** Without any work above it, what somebody did for a club would be read as their job. */
const WORK_ABOVE = ["Experience", "Baker, Okapi Foods   2018 – 2021", ""];

const readTyped = remembering((text) => readResume(text), { longest: 2_000, most: 200 });

/** What the typed lines say, for matching and for other languages. A line that says nothing known stays a line. */
function toldIn(kind: SectionKind, items: readonly string[], heading: FurtherSection["heading"]): Told {
  const hasPoints = items.some((item) => item.startsWith(POINT));
  const lines = items.map((item) => (hasPoints || item.startsWith(POINT) ? item : `${POINT}${item}`));
  const read = readTyped([...WORK_ABOVE, NAMES[kind] ?? "Other", ...lines].join("\n"));
  const start = read.lines.length - lines.length;
  const known = [
    ...[...read.skills, ...read.languages, ...read.certificates],
    ...read.sections.flatMap((section) => [
      ...section.lines,
      ...section.entries.flatMap((entry) => [entry, ...entry.lines]),
    ]),
  ].flatMap(({ from }) => from);
  const others = items.filter((_, at) => !known.includes(start + at)).map((text) => ({ text, from: [] }));
  const sections: FurtherSection[] = read.sections.map((section) => ({ ...section, isTyped: true }));
  if (others.length) sections.push({ heading, lines: others, entries: [], isTyped: true });
  const { skills, languages, certificates } = read;
  // The places are those of another text.
  return JSON.parse(JSON.stringify({ skills, languages, certificates, sections }), (key, value) =>
    key === "from" ? [] : key === "heading" && value.kind === kind ? { ...heading, from: [] } : value,
  );
}

/** A line whose card was corrected or taken out is printed so. */
function withCards(items: readonly string[], kind: SectionKind, cards: readonly KeptCard[]): string[] {
  const own = cards.filter(({ home, source }) => source === "Resume" && isEntry(home) && home.section === kind);
  return items.flatMap((item) => {
    const letters = lettersOf(item);
    const about = own.filter(({ source_excerpt }) => letters.includes(lettersOf(source_excerpt)));
    if (about.every(({ active, claim, source_excerpt }) => active && claim === source_excerpt)) return item;
    const mark = item.startsWith(POINT) ? POINT : "";
    return about.flatMap(({ active, claim }) => (active ? `${mark}${claim}` : []));
  });
}

const idOf = (section: SetSection, { layout = [] }: Reading) => `list ${layout.indexOf(section)}`;

interface Shown {
  reading: Reading;
  /** The same with all that its owner has set right. */
  now: Reading;
  lists?: readonly SetList[] | undefined;
  cards?: readonly KeptCard[] | undefined;
}

export function listsOf({ reading, now, lists = [], cards = [] }: Shown): CareerList[] {
  const setFor = finderIn(reading, lists);
  const standing = [...(now.layout ?? [])];
  return (reading.layout ?? []).flatMap((section) => {
    const set = setFor(section);
    const from = idOf(section, reading);
    if (set?.isLeftOut) return { from, heading: set.heading, items: set.items, isLeftOut: true };
    const shown = standing.shift();
    if (!shown || !isFurther(section.heading.kind)) return [];
    const { text, kind } = shown.heading;
    const items = shown.isTyped ? itemsOf(now, shown) : withCards(itemsOf(now, shown), kind, cards);
    const heading = shown.isTyped ? text : capitalised(headingWithoutCapitals(text));
    return items.length ? { from, heading, items, isLeftOut: false } : [];
  });
}

const MARK = /^[•·▪●◦*–-]\s+/;

/** People type bullets of their own. They mean something only where other lines have none. */
function tidied({ heading, items, ...list }: CareerList): CareerList {
  const lines = items.map((item) => item.replace(/\s+/g, " ").trim()).filter(Boolean);
  const hasHeads = !MARK.test(lines[0] ?? "");
  const texts = lines.map((line) => line.replace(MARK, hasHeads ? POINT : ""));
  return { ...list, heading: heading.trim(), items: texts.filter((text) => text.trim() !== POINT.trim()) };
}

const isSame = (one: CareerList, other: CareerList) => JSON.stringify(one) === JSON.stringify(other);

interface Sent {
  reading: Reading;
  sent: readonly CareerList[];
  /** What its owner had before them. */
  shown: readonly CareerList[];
  /** The same without a word of theirs on whole sections. */
  read: readonly CareerList[];
  before: Pick<Corrections, "lists" | "texts">;
}

/** What a career that came back says of its lists. Single texts of a list that was typed anew are part of it by now. */
export function saidOfLists({ reading, sent, shown, read, before }: Sent): Pick<Corrections, "lists" | "texts"> {
  const setFor = finderIn(reading, before.lists ?? []);
  let texts = before.texts ?? [];
  const lists = (reading.layout ?? []).flatMap((section) => {
    const isIt = ({ from }: CareerList) => from === idOf(section, reading);
    const [now, was, plain] = [sent, shown, read].map((all) => all.find(isIt));
    if (!now || !was || isSame(now, was)) return setFor(section) ?? [];
    const list = tidied(now);
    if (plain && isSame(list, plain)) return [];
    const { heading, items, isLeftOut } = list.items.length ? list : { ...was, isLeftOut: true };
    texts = texts.filter((text) => !isOfList(text, { heading: was.heading, items }));
    return { was: wordsIn(reading, section), heading, items, isLeftOut };
  });
  return { ...(lists.length && { lists }), ...(texts.length && { texts }) };
}

function isOfList(text: OwnText, { heading, items }: Pick<CareerList, "heading" | "items">): boolean {
  if ("under" in text) return typeof text.under === "string" && lettersOf(text.under) === lettersOf(heading);
  if (!("from" in text)) return false;
  const { from } = text;
  return items.some((item) => lettersOf(item) === lettersOf(from) || (isClaim(from) && item.includes(from)));
}
