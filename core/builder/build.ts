// What the builder adds to the writer: nobody is asked anything, so what is unclear is kept and pointed out.

import type { ResumeDoc } from "../contract/resume";
import { isJob } from "../evidence/career";
import { nameOf } from "../evidence/entries";
import type { Facts } from "../evidence/facts";
import { lackingIn } from "../evidence/lacking";
import { listed, quoted } from "../evidence/quoting";
import type { Reading } from "../reading/reading";
import { changedWords } from "../text/changed-words";
import { ATS_RANGE } from "../text/dates";
import type { LanguageCode } from "../text/language";
import { sentencesIn } from "../text/words";
import { coverageOf, hasFigure, statesResult } from "../writing/lines";
import { textsOfDoc, textsOfSection } from "../writing/resume/texts";
import type { Written } from "../writing/written";
import { BUILD_NOTES } from "./notes";
import { BETWEEN_CELLS, isBareLabel } from "./old-layout";

const unplacedIn = ({ unplaced }: Reading) => [
  ...new Set(unplaced.map(({ text }) => text).filter((text) => !isBareLabel(text))),
];

/** Lines that the reader could not place stand in a section of their own, word for word. */
export function withUnplaced(facts: Facts, reading: Reading, language: LanguageCode): Facts {
  const lines = unplacedIn(reading);
  if (!lines.length) return facts;
  const section = { kind: "other" as const, heading: BUILD_NOTES[language].unplacedHeading, lines, entries: [] };
  // The longer ones have become statements of no role, which the writer would call achievements.
  const further = facts.further.filter(({ excerpt }) => !lines.some((line) => line.includes(excerpt)));
  return { ...facts, further, sections: [...facts.sections, section] };
}

/** With fewer words it is a heading or a label, and those are written anew. */
const isStatement = (text: string) => (text.match(/\p{L}+/gu)?.length ?? 0) >= 8;
const RANGES = new RegExp(ATS_RANGE.source, "gi");
const MARKS_AROUND = /^[•“„"] ?|[”“".]$/g;

type Mended = Facts["mended"];

/** The person is told of every statement that is gone, since their text is not kept. */
function leftOutOf(doc: ResumeDoc, { summary, furniture, lines }: Reading, mended: Mended): string[] {
  const whole = textsOfDoc(doc).join("\n");
  const opening = doc.sections.filter(({ role }) => role === "summary").flatMap(textsOfSection);
  // The single words of a summary come up all over a résumé, which proves nothing.
  const [covers, isInSummary] = [coverageOf(whole), coverageOf(opening.join("\n"))];
  const isMended = (cell: string) =>
    [...(mended ?? [])].some(([text, { typed }]) => cell.includes(typed) && covers(text));
  const isInResume = (cell: string) => covers(cell) || isMended(cell);
  const settled = new Set([...summary, ...furniture].flatMap(({ from }) => from));
  const cells = lines.flatMap((line, at) => (settled.has(at) ? [] : line.split(BETWEEN_CELLS)));
  return [
    ...summary
      .flatMap(({ text }) => sentencesIn(text))
      .filter((sentence) => !isInSummary(sentence) && !isMended(sentence)),
    ...cells.filter((cell) => isStatement(cell) && !isInResume(cell.replace(RANGES, ""))),
  ]
    .map((text) => text.replace(MARKS_AROUND, ""))
    .filter((text) => !whole.includes(text));
}

const MOST_NAMED = 4;
const LEAST_TELLING_SHARE = 0.25;

interface BuildOf {
  /** Which texts were set right before the writing. */
  mended?: Mended;
  /** Of the résumé. */
  language: LanguageCode;
  /** Of the person's screen. */
  reader: LanguageCode;
}

/** What the text did not say, or not clearly, the most pressing first. */
export function buildNotes(
  reading: Reading,
  { quality, content }: Written,
  { mended, language, reader }: BuildOf,
): string[] {
  const notes = BUILD_NOTES[reader];
  const unplaced = unplacedIn(reading);
  const lacking = lackingIn(reading);

  const named = (texts: string[]) =>
    listed(
      texts.slice(0, MOST_NAMED).map((text) => quoted(text, reader)),
      reader,
    );
  const jobs = reading.roles.filter(isJob);
  const about = (sentence: (names: string) => string, holds: (job: (typeof jobs)[number]) => boolean) => {
    const names = jobs.filter(holds).map((job) => nameOf(job) || (job.period?.written ?? ""));
    return names.length > 0 && sentence(named(names));
  };
  const lines = jobs.flatMap((job) => job.lines);
  const telling = lines.filter(({ text }) => hasFigure(text) || statesResult(text)).length;
  const leftOut = "doc" in content ? leftOutOf(content.doc, reading, mended) : [];
  const corrections = [...(mended ?? [])].flatMap(([text, { typed }]) =>
    changedWords(typed, text).map(([old, now]) =>
      now ? `${quoted(old, reader)} → ${quoted(now, reader)}` : quoted(old, reader),
    ),
  );
  const warning = (check: string) => quality[check]?.status === "warn" && quality[check].note;

  return [
    warning("languageQuality"),
    unplaced.length > 0 && notes.unplaced(unplaced.length, quoted(BUILD_NOTES[language].unplacedHeading, reader)),
    leftOut.length > 0 && notes.leftOut(leftOut.length, named(leftOut)),
    corrections.length > 0 && notes.mended(corrections.join(", ")),
    lacking.length > 0 && notes.notFound(lacking.map((part) => notes[part]).join(", ")),
    about(notes.noTitle, ({ doubts }) => doubts.includes("title")),
    about(notes.noEmployer, ({ doubts }) => doubts.includes("organisation")),
    about(notes.noDates, ({ period }) => !period),
    about(notes.unsure, ({ doubts }) => doubts.includes("section")),
    telling < LEAST_TELLING_SHARE * lines.length && notes.fewResults(telling, lines.length),
    warning("targetRoleRelevance"),
  ].filter((note) => note !== false);
}
