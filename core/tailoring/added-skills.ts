import type { TailorReport } from "../contract/tailoring";
import { tellerOf } from "../jobs/match/tellers";

interface Copy {
  report: Pick<TailorReport, "coverageBefore" | "coverageAfter">;
  /** As they stand now, also after the person has edited them. */
  resume: string;
  letter: string;
}

/** What the job asks for and the original did not show: now in the copy, or told only in the letter that goes with it. */
export function addedSkills({ report, resume, letter }: Copy): { inResume: string[]; inLetter: string[] } {
  const before = new Set(report.coverageBefore.matched.map((skill) => skill.toLowerCase()));
  const added = report.coverageAfter.matched.filter((skill) => !before.has(skill.toLowerCase()));
  const [isInResume, isInLetter] = [resume, letter].map((text) => tellerOf(text.split("\n")));
  // A résumé may show a skill under another name: only what the letter is seen to tell is said to stand there alone.
  const isOnlyInLetter = (skill: string) => Boolean(isInLetter?.(skill) && !isInResume?.(skill));
  return {
    inResume: added.filter((skill) => !isOnlyInLetter(skill)),
    inLetter: added.filter(isOnlyInLetter),
  };
}
