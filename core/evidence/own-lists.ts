// Skills, languages, hobbies and the like as their owner has typed them, in the place of what was read there.
import { readResume } from "../reading/read";
import type { FurtherSection, Reading, SectionKind, SetSection } from "../reading/reading";
import { knownHeading } from "../reading/sections/heading-words";
import { remembering } from "../text/remembering";
import { lettersOf } from "../text/words";
import type { SetList } from "./corrections";
import { furtherIn, isFurther, itemsOf, POINT, partOf } from "./further-sections";
import { isGathered, withOwnGathered } from "./gathered";

export const wordsIn = (reading: Reading, section: SetSection) =>
  lettersOf([section.heading.text, ...itemsOf(reading, section)].join(" "));

/** Finds what its owner said of a section, as long as that says the same. */
export const finderIn = (reading: Reading, lists: readonly SetList[]) => (section: SetSection) => {
  const words = lists.length ? wordsIn(reading, section) : "";
  return lists.find(({ was }) => was === words);
};

export function withOwnLists(reading: Reading, lists: readonly SetList[] = []): Reading {
  if (!lists.length) return reading;
  const setFor = finderIn(reading, lists);
  return furtherIn(reading).reduce((now, section) => {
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
  if (isGathered(section)) return withOwnGathered(reading, section, isLeftOut ? undefined : typed);
  const told = isLeftOut ? NOTHING : toldIn(heading.kind, items, heading);
  const { layout = [] } = reading;
  const at = layout.indexOf(section);
  const place = at < 0 ? placeOf(section, layout) : at;
  return {
    ...reading,
    skills: [...reading.skills.filter(isOther), ...told.skills],
    languages: [...reading.languages.filter(isOther), ...told.languages],
    certificates: [...reading.certificates.filter(isOther), ...told.certificates],
    sections: [...reading.sections.filter((one) => isOther(one.heading)), ...told.sections],
    replaced: [...(reading.replaced ?? []), ...reading.sections.filter((one) => isPart(one.heading))],
    unplaced: reading.unplaced.filter((line) => isOther(line) || !shown.includes(lettersOf(line.text))),
    layout: layout.toSpliced(place, at < 0 ? 0 : 1, ...(isLeftOut ? [] : [typed])),
  };
}

/** What had no heading follows the section that it stood in. */
function placeOf({ heading, items }: SetSection, layout: readonly SetSection[]): number {
  const start = Math.min(...items.flatMap(({ from }) => from));
  const above = heading.from.length ? -1 : layout.findLastIndex((one) => Math.min(...one.heading.from) <= start);
  return above < 0 ? layout.length : above + 1;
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

/** A career's lists hold less, and these are read in a tenth of a second. */
const MOST_TYPED = { lines: 300, characters: 20_000 };

export function areEndless(lists: readonly SetList[] = []): boolean {
  const items = lists.flatMap((list) => (list.isLeftOut ? [] : list.items));
  return items.length > MOST_TYPED.lines || items.join("\n").length > MOST_TYPED.characters;
}

const readTyped = remembering((text) => readResume(text), { longest: 2 * MOST_TYPED.characters, most: 100 });

/** What the typed lines say, for matching and for other languages. A line that says nothing known stays a line. */
function toldIn(kind: SectionKind, items: readonly string[], heading: FurtherSection["heading"]): Told {
  const hasPoints = items.some((item) => item.startsWith(POINT));
  const lines = items.map((item) => (hasPoints || item.startsWith(POINT) ? item : `${POINT}${item}`));
  const read = readTyped([...WORK_ABOVE, NAMES[kind] ?? "Other", ...lines].join("\n"));
  const start = read.lines.length - lines.length;
  const known = [
    ...read.skills,
    ...read.languages,
    ...read.certificates,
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
