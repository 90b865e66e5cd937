import { clamp } from "../../core/clamp";
import type { SkillCoverage, TailoringStatus, TailorReport } from "../../core/contract/tailoring";

const CHANCE_COLOURS = [
  { from: 40, colour: "var(--green)" },
  { from: 20, colour: "var(--teal)" },
  { from: 10, colour: "var(--amber)" },
];

export function tlColor(chance: number | undefined): string {
  if (chance === undefined) return "var(--ink-3)";
  return CHANCE_COLOURS.find(({ from }) => chance >= from)?.colour ?? "var(--coral-ink)";
}

export const tlPct = ({ coverage }: SkillCoverage) =>
  coverage === undefined ? undefined : clamp(Math.round(coverage), 0, 100);

/** What the person has confirmed beside the résumé raises the chance. */
export const tlLifted = ({ chance, chanceHeld = 0 }: TailoringStatus) => chance !== undefined && chanceHeld > chance;

export function addedSkills({ coverageBefore, coverageAfter }: TailorReport): string[] {
  const before = new Set(coverageBefore.matched.map((skill) => skill.toLowerCase()));
  return coverageAfter.matched.filter((skill) => !before.has(skill.toLowerCase()));
}
