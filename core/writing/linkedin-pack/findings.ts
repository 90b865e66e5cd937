// What the profile does well and what holds it back. Every finding names or quotes something of this person.

import type { Contradiction, Severity } from "../../contract/findings";
import type { LinkedInUpdatePack } from "../../contract/linkedin";
import { statesAmount } from "../../evidence/amounts";
import { nameOf } from "../../evidence/entries";
import { listed, quoted } from "../../evidence/quoting";
import { gravestFirst } from "../../evidence/severity";
import { wordsStandingIn } from "../../text/terms";
import { lettersOf, likeness, sentencesIn, stemsOf } from "../../text/words";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { type Disagreement, thereIn } from "./decided";
import { highlightsOf } from "./introduction";
import type { SkillAdvice } from "./skills";
import { isCurrentOn, type Job, type Subject, says } from "./subject";
import { ADVICE } from "./words/advice";

/**
 * A finding stays readable however many jobs or skills it is about: of six names, the first four
 * are told and the other two dropped without a remark.
 */
const MOST_NAMED = 4;
/**
 * In characters. It parts praise from complaint: from 200 on, strengthsOf quotes the opening
 * sentence; up to 199, ofIntroduction may ask for more. Both must use the same bound, or one text
 * could be praised and faulted at once.
 */
const SHORT_ABOUT = 200;
/**
 * From this likeness on, a highlight counts as already told by a line of the profile.
 */
const SAME_STATEMENT = 0.6;

export interface Compared extends Subject {
  skills: SkillAdvice;
  contradictions: Contradiction[];
  /** Those of them that nobody has decided yet. */
  open: Disagreement[];
  /** Decided: the profile is to be corrected. */
  outdated: Disagreement[];
  surelyAgreeing: Job[];
  /**
   * Their order matters: advice on the headline points to an option by its place, counted from 1.
   */
  headlineOptions: string[];
  /** The new About text; "" without any work that may be shown. */
  newAbout: string;
}

/** How a finding names things: in quotes, the first few. */
export function naming({ language }: Subject) {
  const quote = (text: string) => quoted(text, language);
  return { quote, named: (texts: readonly string[]) => listed(texts.slice(0, MOST_NAMED).map(quote), language) };
}

/**
 * A job with two disagreements, say over its dates and its title, comes once, at the place of its
 * first. Jobs are told apart by identity, so copies of one would count as two.
 */
export const jobsOf = (disagreements: readonly Disagreement[]): Job[] => [
  ...new Set(disagreements.map(({ role }) => role)),
];

/** "“Cook, Hotel Rigg”: “2019 – 2023” instead of “2019 – Present”" */
export function correctionsIn(compared: Compared): string {
  const { outdated, facts, language } = compared;
  const { quote } = naming(compared);
  const { instead } = ADVICE[language];
  // Grouped by job, so that two corrections to one role stand behind a single name, parted by
  // commas; semicolons part the jobs. "" when nothing is outdated.
  return jobsOf(outdated)
    .map((job) => {
      const changes = outdated
        .filter(({ role }) => role === job)
        .map((found) => instead(quote(found.inResume), quote(thereIn(facts, found))));
      return `${quote(nameOf(job))}: ${changes.join(", ")}`;
    })
    .join("; ");
}

export const linesOnProfile = ({ profile, profileRoles }: Subject) => [
  ...profileRoles.flatMap(({ lines }) => lines.map(({ text }) => text)),
  ...sentencesIn(profile.about),
];

const FEWEST_ALIKE = 4;
const SURELY_ALIKE = 6;

/** "Tech" and "Technician", "Buchhandel" and "Buchhandlung" */
function isAlike(one: string, other: string): boolean {
  // Shorter first, since only the shorter can be the beginning of the longer.
  const [short = "", long = ""] = [one, other].sort((first, second) => first.length - second.length);
  const isBeginning = short.length >= FEWEST_ALIKE && long.startsWith(short);
  // "Buchhandel" does not begin "Buchhandlung", but both share "Buchha", their first six letters.
  // A word under four letters matches only itself.
  return (
    one === other || isBeginning || (short.length >= SURELY_ALIKE && long.startsWith(short.slice(0, SURELY_ALIKE)))
  );
}

/** Whoever searches for a role finds it however its words stand; only what stands there as it is can be quoted. */
function isAbout(text: string, role: string): boolean {
  // Stems under four letters are not asked for, so the "of" in a role never counts against a
  // headline. Each longer one needs its like somewhere in the text, in any order.
  const stems = [...stemsOf(text)];
  return (
    says(text, role) ||
    [...stemsOf(role)]
      .filter(({ length }) => length >= FEWEST_ALIKE)
      .every((stem) => stems.some((other) => isAlike(stem, other)))
  );
}

export function strengthsOf(compared: Compared): string[] {
  const { profile, jobs, skills, targetRole, surelyAgreeing, language } = compared;
  const { strengths: words } = ADVICE[language];
  const { quote, named } = naming(compared);
  // Only a claim with a metric that can be read on the profile too is a strength; one that the
  // résumé alone tells is left to ofRoles.
  const proven = jobs
    .flatMap(({ statements }) => statements)
    .find(({ claim, metric }) => metric && linesOnProfile(compared).some((line) => says(line, claim)));
  // The role that somebody wants goes before the title of their first job, where the headline has
  // both.
  const role = [targetRole, jobs[0]?.title].find((title) => title && wordsStandingIn(profile.headline)(title));
  const listedSkills = skills.ranked.filter((name) => profile.skills.includes(name));
  // What does not apply yields something falsy and is filtered out at the end. Skills make one
  // strength at most: those for the wanted role, or else the best that are listed.
  return [
    role && words.headline(quote(role)),
    profile.about.length >= SHORT_ABOUT && words.about(quote(sentencesIn(profile.about)[0] ?? "")),
    surelyAgreeing.length > 0 && words.agreeing(named(surelyAgreeing.map(nameOf))),
    proven && words.result(quote(proven.claim)),
    targetRole && skills.wanted.listed.length > 0
      ? words.wantedSkills(quote(targetRole), named(skills.wanted.listed))
      : listedSkills.length > 0 && words.skills(named(listedSkills)),
  ].filter((text): text is string => Boolean(text));
}

type Problem = LinkedInUpdatePack["criticalProblems"][number];

const problem = (severity: Severity, [issue, fix]: [string, string]): Problem => ({ severity, issue, fix });

function ofIntroduction(compared: Compared): Problem[] {
  const { profile, jobs, targetRole, skills, headlineOptions, newAbout, language } = compared;
  const { problems: words } = ADVICE[language];
  const { quote, named } = naming(compared);
  const { headline, about } = profile;
  const found: Problem[] = [];
  const role = targetRole || jobs[0]?.title;
  // A skill is held up as lacking only if some option would bring it in.
  const offered = skills.telling.filter((name) => headlineOptions.some((option) => says(option, name)));
  // Takes each job's title out once, where it is written exactly so, so that what is left shows
  // whether the headline says more.
  const withoutTitles = jobs.reduce((text, { title }) => text.replace(title, ""), headline);
  // Whoever says more than their title has chosen what: "Lead HVAC Tech | NATE certified".
  const known = stemsOf(jobs.map(nameOf).join(" "));
  // A skill may share its words with a job's name and so bring no new stem; the vocabulary and the
  // ranked skills are therefore asked as well.
  const namesSkill =
    [...stemsOf(withoutTitles)].some((stem) => !known.has(stem)) ||
    mentionsIn(withoutTitles).length > 0 ||
    skills.ranked.some((name) => lettersOf(name).length > 2 && says(withoutTitles, name));
  // What no option mends is no advice.
  const mending = role ? headlineOptions.findIndex((option) => says(option, role)) + 1 : 0;
  if (!headline) found.push(problem("critical", words.noHeadline()));
  else if (role && !isAbout(headline, role)) {
    // Somebody headed "Cook" who was one and now wants to be "Sous Chef" gets "medium"; a headline
    // that fits none of their jobs gets "high".
    const isOfOtherJob = jobs.some(({ title }) => title && isAbout(headline, title));
    const told = words.headlineLacksRole(quote(headline), quote(role), mending);
    // Without such an option nothing is said of the headline at all, as the branch for bare
    // headlines is passed over too.
    if (mending) found.push(problem(isOfOtherJob ? "medium" : "high", told));
  } else if (offered.length && !namesSkill)
    found.push(problem("medium", words.bareHeadline(quote(headline), named(offered.slice(0, 3)))));

  // The issue stands either way; only the advice changes, since there is no new text to point to
  // when newAbout is "".
  const mended = ([issue, fix]: [string, string]): [string, string] => [issue, newAbout ? fix : words.aboutWaits()];
  if (!about) found.push(problem("high", mended(words.noAbout())));
  // Where the new text proves no more, the person's own words are better.
  else if (about.length < SHORT_ABOUT && !statesAmount(about) && (!newAbout || statesAmount(newAbout)))
    found.push(problem("medium", mended(words.shortAbout(quote(about)))));
  return found;
}

function ofRoles(compared: Compared): Problem[] {
  const { jobs, absent, open, outdated, language } = compared;
  const isCurrent = isCurrentOn(compared.now);
  const { problems: words } = ADVICE[language];
  const { quote, named } = naming(compared);
  // Only jobs that the profile has, but without a line below them; those it lacks are told as
  // absent.
  const bare = jobs.filter(({ twin }) => twin && !twin.lines.length);
  const published = linesOnProfile(compared).map(stemsOf);
  // The first highlight with both a result and a figure that no published line resembles. On a
  // profile without lines, the first such highlight is taken.
  const untold = highlightsOf(compared).find(
    ({ text, hasResult, hasFigure }) =>
      hasResult && hasFigure && published.every((line) => likeness(line, stemsOf(text)) < SAME_STATEMENT),
  );
  const names = (some: Job[]) => named(some.map(nameOf));
  // A gap in a current job weighs more: absent, it is "critical" instead of "medium"; bare, "high"
  // instead of "low". One current job among several lifts the whole finding.
  return [
    open.length > 0 && problem("high", words.disputed(names(jobsOf(open)))),
    outdated.length > 0 && problem("high", words.outdated(names(jobsOf(outdated)))),
    absent.length > 0 && problem(absent.some(isCurrent) ? "critical" : "medium", words.absentRoles(names(absent))),
    bare.length > 0 &&
      problem(
        bare.some(isCurrent) ? "high" : "low",
        words.bareRoles(
          names(bare),
          bare.every(({ publicLines }) => publicLines.length > 0),
        ),
      ),
    untold !== undefined && problem("medium", words.untoldResult(quote(untold.text))),
  ].filter((found) => found !== false);
}

function ofSkills(compared: Compared): Problem[] {
  const { profile, skills, targetRole, language } = compared;
  const { problems: words } = ADVICE[language];
  const { quote, named } = naming(compared);
  // Skills lacking for the wanted role displace the general advice, so at most one problem comes
  // from here.
  if (targetRole && skills.wanted.unlisted.length)
    return [problem("high", words.wantedSkills(quote(targetRole), named(skills.wanted.unlisted)))];
  return !profile.skills.length && skills.add.length ? [problem("high", words.noSkills(named(skills.add)))] : [];
}

export function problemsOf(compared: Compared): Problem[] {
  // Without a résumé to hold against the profile, one remark takes the place of all findings on
  // roles and skills.
  const ofLists = compared.isProfileOnly
    ? [problem("medium", ADVICE[compared.language].problems.profileOnly())]
    : [...ofRoles(compared), ...ofSkills(compared)];
  // Sorted only here, over everything together, so the functions above need not order by severity.
  return gravestFirst([...ofIntroduction(compared), ...ofLists]);
}
