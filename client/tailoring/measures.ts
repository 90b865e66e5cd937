import { clamp } from "../../core/clamp";
import type { SkillCoverage, TailoringStatus } from "../../core/contract/tailoring";
import { jmColor } from "../jobs/parts/score";

/** The chance is the match score of the job lists, and has its colours. */
export const tlColor = (chance: number | undefined) => (chance === undefined ? "var(--ink-3)" : jmColor(chance));

export const tlPct = ({ coverage }: SkillCoverage) =>
  coverage === undefined ? undefined : clamp(Math.round(coverage), 0, 100);

/** What the person has confirmed beside the résumé raises the chance. */
export const tlLifted = ({ chance, chanceHeld = 0 }: TailoringStatus) => chance !== undefined && chanceHeld > chance;
