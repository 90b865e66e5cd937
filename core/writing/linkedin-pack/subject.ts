// The profile laid beside the facts: which role is which, and which lines may stand in public.

import { isNoEmployer } from "../../ats/main-job";
import type { PlainProfile } from "../../contract/linkedin";
import { isJob, newestFirst } from "../../evidence/career";
import { matched, missingOn } from "../../evidence/contradictions";
import { firstRole } from "../../evidence/demand";
import { keyOf, nameOf } from "../../evidence/entries";
import type { Facts, Statement } from "../../evidence/facts";
import { entriesOfProfile } from "../../evidence/linkedin/entries";
import { isRunning } from "../../evidence/printed-dates";
import { saidIn } from "../../evidence/same-work";
import type { Entry } from "../../reading/reading";
import type { LanguageCode } from "../../text/language";
import { lettersOf } from "../../text/words";
import { skillName, skillsNamedIn } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { fullest } from "./fullest";
import { isAside, leadingJob } from "./main-job";
import { storiesOf } from "./note-stories";
import { postsWithEmployers } from "./posts";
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
  /** That of the job they apply for, which says what counts; "" while there is none. */
  posting?: string;
  /** What they were asked about and have not confirmed. */
  unconfirmed?: readonly string[];
}

export interface Job extends Entry {
  statements: Statement[];
  /** Those that the person allows in public, as their résumé has them. */
  publicLines: ShownLine[];
  /** Allowed too, but written as people talk. */
  talkedLines: ShownLine[];
  /** One that only the profile had agrees with nothing but itself. */
  isInResume: boolean;
  /** Of their notes, in their own words. */
  stories: ShownLine[];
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
  /** Those of them that may be a job of the facts under another name. */
  unsure: ReadonlySet<Entry>;
  /** Those that are surely not on the profile. */
  absent: Job[];
  targetRole: string;
  /** Those of their notes that can be told, by the note. */
  stories: ReadonlyMap<Statement, ShownLine>;
}

/** Whether a text says no more than the facts; `where` names its place in the pack. */
export type Guard = (text: string, where: string) => boolean;

export const says = (text: string, part: string) => lettersOf(text).includes(lettersOf(part));

export const isCurrentOn =
  (today: Date) =>
  ({ period }: Pick<Entry, "period">) =>
    isRunning(period, today);

/** What somebody did earlier introduces nobody. */
const YEARS_TOLD = 10;

export const isRecent = ({ period }: Pick<Entry, "period">, today: Date) =>
  (period?.end.y ?? today.getFullYear()) > today.getFullYear() - YEARS_TOLD;

const TRAINING = /^(?:ausbildung|lehre|umschulung|schule|studium|apprenticeship)(?!\p{L})/iu;

/** Without an employer it belongs under Education: "Ausbildung: Fachkraft im Fahrbetrieb". */
const isOnlyTraining = ({ title, organisation }: Pick<Entry, "title" | "organisation">) =>
  TRAINING.test(title) && (!organisation || isNoEmployer(organisation));

/** Of the words in a line, so many stand in the title and the employer's name if it says nothing else. */
const OF_HEAD = 0.7;

/** Both halves name something that is done, so each can stand alone. */
const TWO_DUTIES = /^(\p{L}+ing .+) and (\p{L}+ing .+)$|^([\u0e00-\u0e7f ]+)และ([\u0e00-\u0e7f ]+)$/u;

/** A duty whose story is told is told with it: "Answering reviews and managing bookings" keeps its second half. */
function toldOnce(lines: readonly ShownLine[]): ShownLine[] {
  const stories = lines.filter(({ isAnswer }) => isAnswer).map(({ text }) => saidIn(text));
  const isTold = (text: string) => stories.some((tells) => tells(text));
  return lines.flatMap((line) => {
    if (line.isAnswer || !stories.length) return line;
    if (isTold(line.text)) return [];
    const halves = (TWO_DUTIES.exec(line.text) ?? []).slice(1).flatMap((half) => half?.trim() || []);
    const left = halves.filter((half) => !isTold(half));
    return left.length === 1 && left[0] ? { ...line, text: capitalised(left[0]) } : line;
  });
}

export function subjectOf(audit: Audit): Subject {
  const { profile, now } = audit;
  const { posting = "" } = audit;
  const asked = skillsNamedIn(posting).map((skill) => skillName(skill, audit.facts.language));
  const open = withOpenAnswers({ ...audit.facts, targetTerms: [...new Set([...asked, ...audit.facts.targetTerms])] });
  const facts = { ...open, roles: postsWithEmployers(open.roles) };
  const shown = shownOf(facts, now);
  const stories = storiesOf(facts);
  const jobs = newestFirst(
    facts.roles.filter((role) => isJob(role) && (role.title || role.organisation) && !isOnlyTraining(role)),
  ).map((role): Job => {
    const isHead = saidIn(nameOf(role), OF_HEAD);
    const lines = toldOnce(fullest(shown.linesOf(role).filter(({ text }) => !isHead(text))));
    return {
      ...role,
      lines: role.statements.map(({ claim }) => ({ text: claim, from: [] })),
      doubts: [],
      from: [],
      isInResume: role.mark !== undefined,
      publicLines: lines.filter((line) => !line.isTalked),
      stories: [...stories].flatMap(([{ of }, story]) =>
        of && role.mark && keyOf(of) === keyOf(role.mark) ? story : [],
      ),
      talkedLines: lines.filter((line) => line.isTalked),
    };
  });
  const onProfile = entriesOfProfile(profile);
  const profileRoles = onProfile.roles;
  const { twins, unsure } = matched(jobs, profileRoles);
  for (const [twin, job] of twins) job.twin = twin;
  const targetRole = firstRole(facts.target.roles);
  return {
    ...audit,
    facts,
    jobs,
    mainJob: leadingJob(jobs, targetRole, now),
    shown,
    profileRoles,
    unsure,
    stories,
    absent: missingOn(
      jobs.filter((job) => job.isInResume),
      onProfile,
    ).filter((job) => !isAside(job) && isRecent(job, now)),
    targetRole,
  };
}
