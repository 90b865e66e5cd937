/*
 * Translates the values of a check into what its screens show: words and colours for grades,
 * scores and statuses, and a list of options for the resumes that can be checked again. These are
 * plain lookups and functions without state.
 */
import { gradeOf, isReadWhole } from "../../../core/ats/grades";
import type { AtsCheckItem, AtsGrade, AtsParseMap, AtsSources } from "../../../core/contract/ats";
import { ATS_SOURCE_NAME } from "../pipeline/source-names";
import type { ResumeSource } from "../pipeline/sources";

interface GradeWords {
  title: string;
  text: string;
}

const ATS_GRADE: Readonly<Record<AtsGrade, GradeWords>> = {
  ready: {
    title: "Ready for application systems",
    text: "A system reads this resume the way you wrote it.",
  },
  good: {
    title: "Good, with a few fixes left",
    text: "It reads well. The fixes below make it safer with stricter systems.",
  },
  needs_work: {
    title: "Needs work before you apply",
    text: "A system reads most of it, but misses or misfiles some parts.",
  },
  at_risk: {
    title: "At risk of being misread",
    text: "A system is likely to lose important parts of this resume.",
  },
};

/** A grade of a later engine reads like the cautious one. */
export function gradeWords(grade: AtsGrade, map?: AtsParseMap): GradeWords {
  // Only the two lower outcomes can be softened. A grade of at_risk with a map that was read whole
  // gets the title of needs_work and the text of good.
  const isFine = grade === "ready" || grade === "good";
  // Where each field was read, it is the content that costs the points.
  if (!isFine && isReadWhole(map)) return { ...ATS_GRADE.needs_work, text: ATS_GRADE.good.text };
  return ATS_GRADE[grade] ?? ATS_GRADE.needs_work;
}

const COLORS: Readonly<Record<AtsGrade, string>> = {
  ready: "var(--green)",
  good: "var(--teal)",
  needs_work: "var(--amber)",
  at_risk: "var(--coral)",
};

/**
 * Goes from score to grade to colour, so the limits between colours are those of gradeOf.
 */
export const atsColor = (score: number): string => COLORS[gradeOf(score)];

export const atsStatusColor: Readonly<Record<AtsCheckItem["status"], string>> = {
  fail: "var(--coral)",
  warn: "var(--amber-mark)",
  pass: "var(--green)",
};

/** One résumé that can be checked without a new upload. */
export type AtsSourceOption = ResumeSource & {
  /**
   * Identifies the option in the picker: a document's id, or the fixed "original".
   */
  key: string;
  title: string;
  /** The file's or document's own name, and what is checked of it. */
  name: string;
  what: string;
};

/**
 * The original goes in front of the documents, which makes it the picker's default. With neither,
 * the list is empty and the callers offer an upload instead.
 */
export function sourceOptions({ original, documents }: AtsSources): AtsSourceOption[] {
  const options: AtsSourceOption[] = documents.map(({ id, kind, title }) => ({
    key: id,
    kind,
    id,
    title: ATS_SOURCE_NAME[kind],
    name: title,
    what: "checked as the PDF you would send",
  }));
  if (!original) return options;
  const { filename, isKept } = original;
  // Both a file name and a kept file are needed to promise the file itself. Otherwise the option
  // speaks of the text, and its empty name keeps the picker from showing one.
  const checked =
    filename && isKept
      ? { name: filename, what: "the file as you uploaded it" }
      : { name: "", what: "The text of the resume you uploaded" };
  return [{ key: "original", kind: "original", title: ATS_SOURCE_NAME.original, ...checked }, ...options];
}
