// Where a résumé stands for a job. The figures are the matcher's own, as in the job lists.
import { atsProfileFromText } from "../ats/profile/profile";
import type { AtsProfile } from "../contract/ats";
import type { SkillCoverage } from "../contract/tailoring";
import { matchJob } from "../jobs/match/match-job";
import { readPerson } from "../jobs/match/person";
import type { Posting } from "../jobs/match/posting";

interface Standing {
  coverage: SkillCoverage;
  chance: number;
}

export function standingOf(
  { text, profile }: { text: string; profile?: AtsProfile | null },
  posting: Posting,
  { ownSkills, today }: { ownSkills: readonly string[]; today: Date },
): Standing {
  const person = readPerson(profile ?? atsProfileFromText(text, { today }), text, today, ownSkills);
  const {
    score,
    matchedSkills: matched,
    relatedSkills,
    closeSkills,
    missingSkills: missing,
  } = matchJob(person, posting);
  const partial = [...relatedSkills, ...closeSkills.map(({ skill }) => skill)];
  const total = posting.skills.length;
  const coverage = total ? Math.round((100 * (matched.length + partial.length / 2)) / total) : 0;
  return { chance: score, coverage: { matched, partial, missing, total, coverage } };
}
