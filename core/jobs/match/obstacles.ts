import { isLeading } from "../../trades/leading";
import { skillOf } from "../../trades/skills/vocabulary";
import type { Findings } from "./findings";

/** A job this far from the level somebody has reached is hardly theirs. */
const MOST_STEPS = 2;
const LEAST_SHARE_OF_SKILLS = 0.25;

const isTrained = ({ posting: { occupation }, person }: Findings) =>
  person.trainedFor.some((trained) => trained === occupation);

/** Biologists run a PCR whatever they call their subject; statistics are everybody's, and lesson plans every teacher's. */
const hasSkillsOfTrade = ({ skills, posting: { occupation } }: Findings) =>
  [...skills.matched, ...skills.related].some((written) => {
    const skill = skillOf(written);
    return skill && skill.field === occupation?.field && !occupation.shows?.includes(skill.name);
  });

/**
 * What stands between somebody and a job whatever else fits, the gravest first, with the share of the points that it
 * leaves. Shares, not ceilings: jobs behind the same obstacle keep their order.
 */
const OBSTACLES = [
  {
    name: "licence",
    leaves: 0.5,
    holds: (findings) =>
      findings.posting.occupation?.licensed === true && !findings.record.everDone && !isTrained(findings),
  },
  {
    name: "doctorate",
    leaves: 0.5,
    holds: ({ posting, person }) => posting.education === "doctorate" && !person.hasDoctorate,
  },
  {
    name: "language",
    leaves: 0.55,
    holds: ({ missingLanguages, posting }) => missingLanguages.includes(posting.writtenIn),
  },
  {
    name: "other subject",
    leaves: 0.7,
    holds: (findings) => {
      const { subject } = findings.posting;
      return subject.length > 0 && !findings.person.speaksOf(subject) && !hasSkillsOfTrade(findings);
    },
  },
  {
    name: "leading",
    leaves: 0.75,
    holds: ({ posting, record }) => record.closest !== undefined && !record.hasLed && isLeading(posting.job.title),
  },
  { name: "level above", leaves: 0.65, holds: ({ stepsUp }) => stepsUp >= MOST_STEPS },
  { name: "level below", leaves: 0.72, holds: ({ stepsUp }) => stepsUp <= -MOST_STEPS },
  { name: "abroad", leaves: 0.76, holds: ({ place, person }) => place === "abroad" && !person.wouldMove },
  {
    name: "other trade",
    leaves: 0.85,
    holds: (findings) => findings.record.closest !== undefined && !findings.record.everDone && !isTrained(findings),
  },
  {
    name: "few skills",
    leaves: 0.9,
    holds: ({ skills, posting }) => skills.had < posting.asks.length * LEAST_SHARE_OF_SKILLS,
  },
] as const satisfies readonly { name: string; leaves: number; holds: (findings: Findings) => boolean }[];

export type Obstacle = (typeof OBSTACLES)[number]["name"];

export const obstaclesTo = (findings: Findings) => OBSTACLES.filter(({ holds }) => holds(findings));
