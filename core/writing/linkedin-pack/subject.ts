// The profile laid beside the facts: which role is which, and which lines may stand in public.
import type { LanguageCode } from "../../contract/language";
import type { PlainProfile } from "../../contract/linkedin";
import { isJob, newestFirst, proofIn } from "../../evidence/career";
import { twinsOf } from "../../evidence/contradictions";
import { firstRole } from "../../evidence/demand";
import type { FactEntry, Facts, Statement } from "../../evidence/facts";
import { entriesOfProfile } from "../../evidence/linkedin/entries";
import { lettersOf } from "../../evidence/words";
import type { Entry } from "../../reading/reading";
import { tidyLine } from "../wording/tidy";

export interface Audit {
  facts: Facts;
  profile: PlainProfile;
  /** The file held neither roles nor skills, so nothing is known of those on the profile. */
  isProfileOnly: boolean;
  /** Of the advice. What is meant for pasting is in the language of the person's own sentences. */
  language: LanguageCode;
  now: Date;
}

/** A confirmed statement as it could be pasted. */
export interface Line {
  text: string;
  statement: Statement;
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

export const says = (text: string, part: string) => lettersOf(text).includes(lettersOf(part));

export const withoutFullStop = (text: string) => text.replace(/[.;,]$/, "");

export const isCurrent = ({ period }: Pick<Entry, "period">) => Boolean(period?.end.present);

export function lineOf(statement: Statement, { language }: Facts, entry?: Pick<Entry, "period">): Line {
  const { claim, result } = statement;
  const told = result && !says(claim, result) ? [claim, result] : [claim];
  const tense = entry && isCurrent(entry) ? "present" : "past";
  const sentences = told.map((text) => withoutFullStop(tidyLine(text, language, tense).text));
  const capitalised = sentences.map((text, at) => (at ? text.charAt(0).toUpperCase() + text.slice(1) : text));
  return { statement, text: capitalised.join(language === "th" ? " " : ". ") };
}

export const isPublicIn = ({ language }: Facts) => (statement: Statement) => statement.isPublic && statement.languages.includes(language);

export const strongestFirst = <Some extends Line>(lines: readonly Some[]) =>
  lines.toSorted((one, other) => proofIn(other.statement) - proofIn(one.statement));

export function publicLinesOf(entry: FactEntry, facts: Facts): Line[] {
  return strongestFirst(entry.statements.filter(isPublicIn(facts)).map((statement) => lineOf(statement, facts, entry)));
}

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
