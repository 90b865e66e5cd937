import type { AtsCheckItem, AtsGrade, AtsParseMap } from "../contract/ats";

/** The least score of each grade, best first. A match with a job is graded alike. */
export const LEAST_SCORE: Readonly<Record<AtsGrade, number>> = { ready: 85, good: 70, needs_work: 50, at_risk: 0 };

const GRADES: readonly AtsGrade[] = ["ready", "good", "needs_work"];

export const gradeOf = (score: number): AtsGrade => GRADES.find((grade) => score >= LEAST_SCORE[grade]) ?? "at_risk";

/** Every field came out as it was meant: then no verdict says that a system loses something. */
export const isReadWhole = (map: Pick<AtsParseMap, "readable" | "total"> | null | undefined): boolean =>
  Boolean(map?.total) && map?.readable === map?.total;

/** How much of a check's weight its outcome earns. */
export const CREDIT: Readonly<Record<AtsCheckItem["status"], number>> = { pass: 1, warn: 0.5, fail: 0 };
