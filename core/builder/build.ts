// What the builder adds to the writer: nobody is asked anything, so what is unclear is kept and pointed out.
import type { LanguageCode } from "../contract/language";
import type { ResumeDoc } from "../contract/resume";
import { isJob } from "../evidence/career";
import { nameOf } from "../evidence/entries";
import type { Facts } from "../evidence/facts";
import { languageOfReading } from "../evidence/gather";
import { listed, quoted } from "../evidence/quoting";
import { sentencesIn } from "../evidence/words";
import type { Reading } from "../reading/reading";
import { coverageOf, hasFigure, statesResult } from "../writing/lines";
import { textsOfDoc } from "../writing/resume/texts";
import type { Written } from "../writing/written";
import { BUILD_NOTES } from "./notes";

/** Lines that the reader could not place stand in a section of their own, word for word. */
export function withUnplaced(facts: Facts, { unplaced }: Reading, language: LanguageCode): Facts {
  if (!unplaced.length) return facts;
  const lines = unplaced.map(({ text }) => text);
  const section = { kind: "other" as const, heading: BUILD_NOTES[language].unplacedHeading, lines, entries: [] };
  // The longer ones have become statements of no role, which the writer would call achievements.
  const further = facts.further.filter(({ excerpt }) => !lines.some((line) => line.includes(excerpt)));
  return { ...facts, further, sections: [...facts.sections, section] };
}

function leftOutOfSummary(reading: Reading, doc: ResumeDoc): string[] {
  // A translation cannot be held against its original word by word.
  if (doc.language !== languageOfReading(reading)) return [];
  const isInResume = coverageOf(textsOfDoc(doc).join("\n"));
  return reading.summary.flatMap(({ text }) => sentencesIn(text)).filter((sentence) => !isInResume(sentence));
}

const MOST_NAMED = 4;
const LEAST_TELLING_SHARE = 0.25;

interface Languages {
  /** Of the résumé. */
  language: LanguageCode;
  /** Of the person's screen. */
  reader: LanguageCode;
}

/** What the text did not say, or not clearly, the most pressing first. */
export function buildNotes(reading: Reading, { quality, content }: Written, languages: Languages): string[] {
  const { language, reader } = languages;
  const notes = BUILD_NOTES[reader];
  const { person, roles, education, skills, unplaced } = reading;
  const has = (kind: string) => person.details.some((detail) => detail.kind === kind);
  const found = {
    name: person.name,
    email: has("email"),
    phone: has("phone"),
    work: roles.length,
    education: education.length,
    skills: skills.length,
  };
  const lacking = (["name", "email", "phone", "work", "education", "skills"] as const).filter((part) => !found[part]);

  const named = (texts: string[]) =>
    listed(
      texts.slice(0, MOST_NAMED).map((text) => quoted(text, reader)),
      reader,
    );
  const jobs = roles.filter(isJob);
  const about = (sentence: (names: string) => string, holds: (job: (typeof jobs)[number]) => boolean) => {
    const names = jobs.filter(holds).map((job) => nameOf(job) || (job.period?.written ?? ""));
    return names.length > 0 && sentence(named(names));
  };
  const lines = jobs.flatMap((job) => job.lines);
  const telling = lines.filter(({ text }) => hasFigure(text) || statesResult(text)).length;
  const leftOut = "doc" in content ? leftOutOfSummary(reading, content.doc) : [];
  const warning = (check: string) => quality[check]?.status === "warn" && quality[check].note;

  return [
    warning("languageQuality"),
    unplaced.length > 0 && notes.unplaced(unplaced.length, quoted(BUILD_NOTES[language].unplacedHeading, reader)),
    leftOut.length > 0 && notes.leftOut(named(leftOut)),
    lacking.length > 0 && notes.notFound(lacking.map((part) => notes[part]).join(", ")),
    about(notes.noTitle, ({ title }) => !title),
    about(notes.noEmployer, ({ organisation }) => !organisation),
    about(notes.noDates, ({ period }) => !period),
    about(notes.unsure, ({ doubts }) => doubts.includes("names") || doubts.includes("section")),
    telling < LEAST_TELLING_SHARE * lines.length && notes.fewResults(telling, lines.length),
    warning("targetRoleRelevance"),
  ].filter((note) => note !== false);
}
