// The profile laid beside the facts: which role is which, and which lines may stand in public.

import { isNoEmployer } from "../../ats/main-job";
import type { PlainProfile } from "../../contract/linkedin";
import { isJob, mainJobOf, newestFirst } from "../../evidence/career";
import { twinsOf } from "../../evidence/contradictions";
import { firstRole } from "../../evidence/demand";
import type { Facts, Statement } from "../../evidence/facts";
import { entriesOfProfile } from "../../evidence/linkedin/entries";
import type { Entry } from "../../reading/reading";
import type { LanguageCode } from "../../text/language";
import { lettersOf } from "../../text/words";
import { withOpenAnswers } from "./publishable";
import { type Shown, type ShownLine, shownOf } from "./shown";

export interface Audit {
  facts: Facts;
  profile: PlainProfile;
  /** The file held neither roles nor skills, so nothing is known of those on the profile. */
  isProfileOnly: boolean;
  /** Of the advice. What is meant for pasting is in the language of the person's own sentences. */
  language: LanguageCode;
  now: Date;
}

export interface Job extends Entry {
  statements: Statement[];
  /** Those that the person allows in public, as their résumé has them. */
  publicLines: ShownLine[];
  /** One that only the profile had agrees with nothing but itself. */
  isInResume: boolean;
  /** The same role on the profile. */
  twin?: Entry | undefined;
}

export interface Subject extends Audit {
  /** The newest first. */
  jobs: Job[];
  /** The one that says what they are. */
  mainJob: Job | undefined;
  /** What their résumé shows of the facts that may be public. */
  shown: Shown;
  profileRoles: Entry[];
  targetRole: string;
}

/** Whether a text says no more than the facts; `where` names its place in the pack. */
export type Guard = (text: string, where: string) => boolean;

export const says = (text: string, part: string) => lettersOf(text).includes(lettersOf(part));

export const isCurrent = ({ period }: Pick<Entry, "period">) => Boolean(period?.end.present);

const TRAINING = /^(?:ausbildung|lehre|umschulung|schule|studium|apprenticeship)(?!\p{L})/iu;

/** Without an employer it belongs under Education: "Ausbildung: Fachkraft im Fahrbetrieb". */
const isOnlyTraining = ({ title, organisation }: Pick<Entry, "title" | "organisation">) =>
  TRAINING.test(title) && (!organisation || isNoEmployer(organisation));

export function subjectOf(audit: Audit): Subject {
  const { profile, now } = audit;
  const facts = withOpenAnswers(audit.facts);
  const shown = shownOf(facts, now);
  const jobs = newestFirst(
    facts.roles.filter((role) => isJob(role) && (role.title || role.organisation) && !isOnlyTraining(role)),
  ).map(
    (role): Job => ({
      ...role,
      lines: role.statements.map(({ claim }) => ({ text: claim, from: [] })),
      doubts: [],
      from: [],
      isInResume: role.mark !== undefined,
      publicLines: shown.linesOf(role),
    }),
  );
  const profileRoles = entriesOfProfile(profile).roles;
  for (const [twin, job] of twinsOf(jobs, profileRoles)) job.twin = twin;
  const targetRole = firstRole(facts.target.roles);
  return { ...audit, facts, jobs, mainJob: mainJobOf(jobs), shown, profileRoles, targetRole };
}
