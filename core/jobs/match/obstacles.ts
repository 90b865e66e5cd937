import { guidesOthers } from "../../text/guides-others";
import { isLeading } from "../../trades/leading";
import { mentionsIn, skillOf } from "../../trades/skills/vocabulary";
import type { Findings } from "./findings";
import type { WorkRecord } from "./person";
import type { Posting } from "./posting";
import { insteadOfWill } from "./posting-asks";
import { educationAsked } from "./posting-conditions";

/** A job this far from the level somebody has reached is hardly theirs. */
const MOST_STEPS = 2;
const LEAST_SHARE_OF_SKILLS = 0.25;

/**
 * Somebody whose own trade no list knows, and who did this work before it: where nobody needs training they begin again as
 * everybody does, at its first level and with what they still know.
 */
export const isReturn = ({ isSame, isOpenSince }: WorkRecord, { occupation }: Posting): boolean =>
  isSame && isOpenSince && occupation?.untrained === true;

const isTrained = ({ posting: { occupation }, person }: Findings) =>
  person.trainedFor.some((trained) => trained === occupation);

/** Biologists run a PCR whatever they call their subject; statistics are everybody's, and lesson plans every teacher's. */
const hasSkillsOfTrade = ({ skills, posting: { occupation } }: Findings) =>
  [...skills.matched, ...skills.related].some((written) => {
    const skill = skillOf(written);
    return skill && skill.field === occupation?.field && !occupation.shows?.includes(skill.name);
  });

const MOST_WORDS_OF_A_PAPER = 12;

/** A licence, certificate or diploma that a posting demands for certain. */
const isPaper = (text: string) =>
  text.split(" ").length <= MOST_WORDS_OF_A_PAPER &&
  (mentionsIn(text).some(({ skill }) => skill.isPaper) || educationAsked([text]) !== "none");

/** The papers that a posting demands and the résumé does not show. */
export function missingPapers({ posting, skills, unnamed }: Findings): string[] {
  // Of two papers that are kin one may hold the other; a lower level or another trade's does not.
  const tooLittle = skills.close.flatMap(({ skill }) => (skillOf(skill) ? [] : skill));
  const lacks = new Set([...unnamed, ...tooLittle]);
  const open = posting.asks.filter(
    ({ text, isWelcome }) => !isWelcome && lacks.has(text) && insteadOfWill(text) === undefined,
  );
  return open.map(({ text }) => text).filter((text) => !skills.claimed.includes(text) && isPaper(text));
}

/** The posting names the licence that its work needs, and the résumé has it. */
const holdsItsPapers = (findings: Findings): boolean =>
  !missingPapers(findings).length &&
  findings.posting.asks.some(({ text }) => isPaper(text) && findings.skills.matched.includes(text));

/** Its work needs a licence, and nothing tells that the person has it. */
export const lacksLicence = (findings: Findings): boolean =>
  findings.posting.occupation?.licensed === true &&
  !findings.record.everDone &&
  !isTrained(findings) &&
  !holdsItsPapers(findings);

/** Where the posting names it among its demands, it is judged there. */
export function lacksEducation({ posting, person, skills }: Findings): boolean {
  const { education, asks } = posting;
  if (education === "doctorate") return !person.hasDoctorate;
  if (education === "none") return false;
  const asked = asks.filter(({ text, isWelcome }) => !isWelcome && educationAsked([text]) !== "none");
  if (asked.length) return !asked.every(({ text }) => skills.matched.includes(text));
  return !person.hasDegree && (education === "degree" || !person.studies.length);
}

/** A demand of the posting for somebody who leads others is met. */
const isKnownToLead = ({ person, skills }: Findings) =>
  [...person.confirmed, ...skills.matched].some((demand) => guidesOthers(demand));

/** They have the years or the training that the posting wants to see. */
const comesFromRightTrade = ({ posting, skills }: Findings) =>
  posting.backgrounds.some((demand) => skills.matched.includes(demand));

/**
 * What stands between somebody and a job whatever else fits, the gravest first, with the share of the points that it
 * leaves. Shares, not ceilings: jobs behind the same obstacle keep their order.
 */
const OBSTACLES = [
  {
    name: "licence",
    leaves: 0.5,
    holds: lacksLicence,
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
  { name: "paper", leaves: 0.8, holds: (findings) => missingPapers(findings).length > 0 },
  {
    name: "education",
    leaves: 0.75,
    // The paper that is named is mostly the training.
    holds: (findings) =>
      findings.posting.education !== "doctorate" && lacksEducation(findings) && !missingPapers(findings).length,
  },
  {
    name: "further language",
    leaves: 0.8,
    holds: ({ missingLanguages, posting }) => missingLanguages.some((language) => language !== posting.writtenIn),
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
    holds: (findings) =>
      findings.record.closest !== undefined &&
      !findings.record.hasLed &&
      isLeading(findings.posting.job.title) &&
      !isKnownToLead(findings),
  },
  { name: "level above", leaves: 0.65, holds: ({ stepsUp }) => stepsUp >= MOST_STEPS },
  { name: "level below", leaves: 0.8, holds: ({ stepsUp }) => stepsUp <= -MOST_STEPS },
  { name: "abroad", leaves: 0.76, holds: ({ place, person }) => place === "abroad" && !person.wouldMove },
  {
    name: "other trade",
    leaves: 0.85,
    holds: (findings) =>
      findings.record.closest !== undefined &&
      !findings.isOwnTitle &&
      !findings.record.everDone &&
      !isTrained(findings) &&
      !comesFromRightTrade(findings),
  },
  {
    name: "few skills",
    leaves: 0.9,
    holds: ({ skills, posting, record }) =>
      skills.had < posting.asks.length * LEAST_SHARE_OF_SKILLS && !isReturn(record, posting),
  },
] as const satisfies readonly { name: string; leaves: number; holds: (findings: Findings) => boolean }[];

export type Obstacle = (typeof OBSTACLES)[number]["name"];

export const obstaclesTo = (findings: Findings) => OBSTACLES.filter(({ holds }) => holds(findings));
