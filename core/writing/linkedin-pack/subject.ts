// The profile laid beside the facts: which role is which, and which lines may stand in public.

import type { PlainProfile } from "../../contract/linkedin";
import { isJob, newestFirst } from "../../evidence/career";
import { twinsOf } from "../../evidence/contradictions";
import { firstRole } from "../../evidence/demand";
import type { FactEntry, Facts, Statement } from "../../evidence/facts";
import { entriesOfProfile } from "../../evidence/linkedin/entries";
import { isPersonal } from "../../evidence/personal";
import type { Entry } from "../../reading/reading";
import type { LanguageCode } from "../../text/language";
import { lettersOf } from "../../text/words";
import { type Line, linesOf, strongestFirst } from "../lines";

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
  /** Those that the person allows in public, the strongest first. */
  publicLines: Line[];
  /** The same role on the profile. */
  twin?: Entry | undefined;
}

export interface Subject extends Audit {
  /** The newest first. */
  jobs: Job[];
  profileRoles: Entry[];
  targetRole: string;
}

/** Whether a text says no more than the facts; `where` names its place in the pack. */
export type Guard = (text: string, where: string) => boolean;

export const says = (text: string, part: string) => lettersOf(text).includes(lettersOf(part));

export const isCurrent = ({ period }: Pick<Entry, "period">) => Boolean(period?.end.present);

export const isPublicIn =
  ({ language }: Facts) =>
  (statement: Statement) =>
    statement.isPublic && statement.languages.includes(language) && !isPersonal(statement.claim);

export const publicLinesOf = ({ statements, period }: Pick<FactEntry, "statements" | "period">, facts: Facts): Line[] =>
  strongestFirst(linesOf({ period, statements: statements.filter(isPublicIn(facts)) }, facts.language));

export function subjectOf(audit: Audit): Subject {
  const { facts, profile } = audit;
  const jobs = newestFirst(facts.roles.filter((role) => isJob(role) && (role.title || role.organisation))).map(
    (role): Job => ({
      ...role,
      lines: role.statements.map(({ claim }) => ({ text: claim, from: [] })),
      doubts: [],
      from: [],
      publicLines: publicLinesOf(role, facts),
    }),
  );
  const profileRoles = entriesOfProfile(profile).roles;
  for (const [twin, job] of twinsOf(jobs, profileRoles)) job.twin = twin;
  return { ...audit, jobs, profileRoles, targetRole: firstRole(facts.target.roles) };
}
