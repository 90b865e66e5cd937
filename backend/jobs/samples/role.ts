import type { Seniority } from "../../../core/contract/seniority";
import type { SkillName } from "../../../core/trades/skills/skill-table";
import type { EmployerKind } from "./employers";
import type { SampleLanguage } from "./language";

/** What a posting of one trade is written from. Each list is drawn from, so every line stands on its own. */
export interface Role {
  employers: readonly EmployerKind[];
  /** Thousand euros a year for the middle level at German prices. */
  pay: number;
  /** Share of the jobs that can be done from anywhere, 0 to 1; also offered to freelancers when above 0. */
  remote?: number;
  /** People begin as they are and learn it at work: no years are asked for, and beginners are paid like the others. */
  untrained?: true;
  /** Share of the jobs that are for some hours of the week only, where it is not the usual one. */
  partTime?: number;
  skills: readonly SkillName[];
  /** Where in the trade the job is. Each makes another job of the same title. */
  areas: readonly RoleArea[];
  texts: { en: RoleText } & Partial<Record<SampleLanguage, RoleText>>;
}

export type RoleArea = {
  /** Where this area exists; everywhere the role does when absent. */
  at?: readonly EmployerKind[];
  skills: readonly SkillName[];
} & Partial<Record<SampleLanguage, AreaText>>;

export interface AreaText {
  /** Stands behind the title; empty when the title says it all. */
  name: string;
  opening: string;
  tasks: readonly string[];
}

export interface RoleText {
  /** Levels without a title are not hired for. */
  titles: Partial<Record<Seniority, string>>;
  /** What the years of experience are in, as it continues the language's sentence about them. */
  field: string;
  tasks: readonly string[];
  /** Added for senior levels. */
  leading: readonly string[];
  needs: readonly string[];
}
