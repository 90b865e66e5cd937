// The fit review: holds a posting against what the person can show, and says what a recruiter would.
import { atsProfileFromText } from "../../ats/profile/profile";
import type { AtsProfile } from "../../contract/ats";
import type { FitDecision, FitResult, VacancyStatus } from "../../contract/opportunity";
import type { ResumeDoc } from "../../contract/resume";
import type { CareerTarget } from "../../contract/workspace";
import { listed } from "../../evidence/quoting";
import { compare } from "../../jobs/match/match-job";
import { readPerson } from "../../jobs/match/person";
import { readPosting, type ScoredJob } from "../../jobs/match/posting";
import { copyAsRead } from "../../tailoring/copy-profile";
import { demandsOf } from "../../tailoring/demands";
import type { LanguageCode } from "../../text/language";
import { type Check, eligibilityOf } from "./eligibility";
import { type Requirement, requirementsOf } from "./requirements";
import { ENGLISH } from "./words/english";
import { GERMAN } from "./words/german";
import { THAI } from "./words/thai";
import type { ReviewWords } from "./words/words";

/** Rises when the rules below would judge the same case otherwise. */
export const REVIEW_POLICY = 5;

export interface Application {
  job: ScoredJob;
  /** The résumé that the case has saved: nothing else counts as shown. */
  doc: ResumeDoc;
  /** The person's own résumé, for their years, languages and studies. */
  original: { text: string; profile: AtsProfile | null };
  ownSkills: readonly string[];
  /** What of the posting's demands the person's answers have met in it. */
  settled?: readonly string[];
  target: CareerTarget;
  /** What the saved résumé says and the person's own does not. */
  ungrounded: readonly string[];
  /** By the latest look at the vacancy; nothing when nobody has looked. */
  vacancy: VacancyStatus | undefined;
  reader: LanguageCode;
  today: Date;
}

const WORDS: Record<LanguageCode, ReviewWords> = { en: ENGLISH, de: GERMAN, th: THAI };

/**
 * How much may be missing of what can be judged. Somebody who does this very work has more of it than their résumé
 * says. For anybody else, so much is another job.
 */
const MISSING = { asks: 1 / 3, asksInSameWork: 1 / 2, stops: 3 / 4 };
const FEWEST_TO_STOP = 4;

export function reviewFit(application: Application): FitResult {
  const { job, doc, original, ownSkills, settled, target, ungrounded, vacancy, reader, today } = application;
  const words = WORDS[reader];
  const posting = readPosting(job);
  const demands = demandsOf(job);
  const profile = original.profile ?? atsProfileFromText(original.text, { today });
  const wanted = [target.residence, target.preferredLocation].flatMap((place) => place || []);
  const read = copyAsRead(doc, { text: original.text, profile });
  const locations = [...wanted, ...profile.locations];
  const person = readPerson({ ...read.profile, locations }, read.text, today, ownSkills, settled);
  const findings = compare(person, posting);
  const checks = eligibilityOf({ findings, demands, target, words, reader });
  const requirements = requirementsOf({ findings, demands, doc, checks, reader, words });
  const missing = [...new Set(requirements.flatMap((requirement) => requirement.missing))];
  const decision = decisionOf({ checks, requirements, vacancy, isSameWork: findings.record.isSame });

  return {
    decision,
    documentNeedsReview: ungrounded.length > 0,
    // What speaks against it comes first: it is why the recommendation is no plain yes.
    eligibility: {
      checks: inOrder(checks, ({ status }) => ["NOT_MET", "UNKNOWN", "MET"].indexOf(status)).map(
        ({ name, weight, ...check }) => check,
      ),
    },
    requirements: inOrder(requirements, ({ support }) =>
      ["MISSING", "UNKNOWN", "PARTIAL", "SUPPORTED"].indexOf(support),
    ).map(({ weight, missing: _, ...requirement }) => requirement),
    unknowns: [
      ...(missing.length ? [words.confirm(listed(missing, reader))] : []),
      decision === "MANUAL_REVIEW" ? words.noRequirements : words.leftOut,
    ],
    warnings: [
      ...(vacancy === "CLOSED_OBSERVED" ? [words.closed] : []),
      ...(vacancy === "SOURCE_UNAVAILABLE" || vacancy === "UNKNOWN" ? [words.notReached] : []),
      ...ungrounded,
    ],
  };
}

const inOrder = <Item>(items: readonly Item[], rank: (item: Item) => number): Item[] =>
  items.toSorted((one, other) => rank(one) - rank(other));

interface Grounds extends Pick<Application, "vacancy"> {
  checks: readonly Check[];
  requirements: readonly Requirement[];
  isSameWork: boolean;
}

function decisionOf({ checks, requirements, vacancy, isSameWork }: Grounds): FitDecision {
  const open = checks.filter(({ status, weight }) => status !== "MET" && weight !== "theirs");
  if (open.some(({ status, weight }) => status === "NOT_MET" && weight === "stops")) return "SKIP";

  const sumOf = (some: readonly Requirement[]) => some.reduce((sum, { weight }) => sum + weight, 0);
  const lacking =
    sumOf(requirements.filter(({ support }) => support === "MISSING" || support === "UNKNOWN")) / sumOf(requirements);
  if (Number.isNaN(lacking)) return "MANUAL_REVIEW";
  if (!isSameWork && requirements.length >= FEWEST_TO_STOP && lacking >= MISSING.stops) return "SKIP";
  const isTooMuch = lacking > (isSameWork ? MISSING.asksInSameWork : MISSING.asks);
  return open.length || isTooMuch || vacancy === "CLOSED_OBSERVED" ? "CLARIFY" : "PREPARE";
}
