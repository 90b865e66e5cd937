import { clamp } from "../../core/clamp";
import type { SkillCoverage, TailoringStatus, TailorReport } from "../../core/contract/tailoring";
import { jmColor } from "../jobs/parts/score";

/** The chance is the match score of the job lists, and has its colours. */
export const tlColor = (chance: number | undefined) => (chance === undefined ? "var(--ink-3)" : jmColor(chance));

export const tlPct = ({ coverage }: SkillCoverage) =>
  coverage === undefined ? undefined : clamp(Math.round(coverage), 0, 100);

/** What the person has confirmed beside the résumé raises the chance. */
export const tlLifted = ({ chance, chanceHeld = 0 }: TailoringStatus) => chance !== undefined && chanceHeld > chance;

export function addedSkills({ coverageBefore, coverageAfter }: TailorReport): string[] {
  const before = new Set(coverageBefore.matched.map((skill) => skill.toLowerCase()));
  return coverageAfter.matched.filter((skill) => !before.has(skill.toLowerCase()));
}
