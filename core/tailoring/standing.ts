// Where a résumé stands for a job. The figures are the matcher's own, as in the job lists.
import { atsProfileFromText } from "../ats/profile/profile";
import type { AtsProfile } from "../contract/ats";
import type { SkillCoverage } from "../contract/tailoring";
import { compare, matchJob } from "../jobs/match/match-job";
import { readPerson } from "../jobs/match/person";
import type { Posting } from "../jobs/match/posting";

export interface Standing {
  coverage: SkillCoverage;
  chance: number;
  /** The job's skills that the résumé shows, by their name or in other words. */
  shown: string[];
  /** What it has instead of others. */
  close: { skill: string; to: string }[];
}

interface Read {
  text: string;
  profile?: AtsProfile | null;
}

/** Reading takes longest, and whoever has checked a résumé has its profile already. */
export const withProfile = <Original extends Read>(original: Original, today: Date) => ({
  ...original,
  profile: original.profile ?? atsProfileFromText(original.text, { today }),
});

interface Circumstances {
  ownSkills: readonly string[];
  /** What the person's own answers say in it, by the terms that they were asked for. */
  settled?: readonly string[];
  today: Date;
}

export function standingOf(
  resume: Read,
  posting: Posting,
  { ownSkills, settled = [], today }: Circumstances,
): Standing {
  const { text, profile } = withProfile(resume, today);
  const person = readPerson(profile, text, today, ownSkills, settled);
  const findings = compare(person, posting);
  const { told } = findings.skills;
  const {
    score,
    matchedSkills: matched,
    relatedSkills: related,
    closeSkills: close,
    missingSkills: missing,
  } = matchJob(person, posting, findings);
  const partial = [...related, ...told, ...close.map(({ skill }) => skill)];
  const total = posting.asks.length;
  const coverage = total ? Math.round((100 * (matched.length + partial.length / 2)) / total) : 0;
  return {
    chance: score,
    coverage: { matched, partial, missing, total, coverage },
    shown: [...matched, ...related, ...told],
    close,
  };
}
