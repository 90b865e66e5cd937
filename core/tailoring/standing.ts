// Where a résumé stands for a job. The figures are the matcher's own, as in the job lists.
import { atsProfileFromText } from "../ats/profile/profile";
import type { AtsProfile } from "../contract/ats";
import type { SkillCoverage } from "../contract/tailoring";
import { matchJob } from "../jobs/match/match-job";
import { readPerson } from "../jobs/match/person";
import type { Posting } from "../jobs/match/posting";
import { termFinder } from "../text/terms";
import { provingText, tellerOf } from "./proofs";
import { showsMarks } from "./school-marks";
import { isLoose, withoutRemark } from "./skills";
import { toldIn } from "./told";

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

interface Circumstances {
  ownSkills: readonly string[];
  /** What the person's own answers say in it, by the terms that they were asked for. */
  settled?: readonly string[];
  today: Date;
}

const MOST_LINES = 300;

export function standingOf(
  resume: Read,
  posting: Posting,
  { ownSkills, settled = [], today }: Circumstances,
): Standing {
  const { text, profile } = resume;
  const person = readPerson(profile ?? atsProfileFromText(text, { today }), text, today, ownSkills);
  const { score, matchedSkills: matched, relatedSkills, closeSkills, missingSkills } = matchJob(person, posting);
  const kin = closeSkills.map(({ skill }) => skill);
  // Whoever lists "First Aid at Work" among their certificates has a first aid certificate.
  const certificates = person.profile.certifications.map((name) => `${name} certificate Zertifikat`);
  const lines = provingText([text, ...certificates].join("\n"));
  const tells = tellerOf(lines.split("\n").slice(0, MOST_LINES));
  // Years, papers and skills were looked up for certain; what else a demand says may be told in other words.
  const [presenceIn, hasMarks] = [termFinder(lines), showsMarks(lines)];
  // "Cooked staff meals" names cooking, and the plan does not ask for it.
  const isNamed = (term: string) => presenceIn(withoutRemark(term)) === "matched";
  const inOtherWords = missingSkills.filter(
    (term) => settled.includes(term) || (isLoose(term) && tells(term)) || isNamed(term) || hasMarks(term),
  );
  const told = [...new Set([...toldIn(lines, [...kin, ...missingSkills], kin), ...inOtherWords])];
  const shown = [...relatedSkills, ...told];
  const close = closeSkills.filter(({ skill }) => !told.includes(skill));
  const partial = [...shown, ...close.map(({ skill }) => skill)];
  const missing = missingSkills.filter((skill) => !told.includes(skill));
  const total = posting.asks.length;
  const coverage = total ? Math.round((100 * (matched.length + partial.length / 2)) / total) : 0;
  return {
    chance: score,
    coverage: { matched, partial, missing, total, coverage },
    shown: [...matched, ...shown],
    close,
  };
}
