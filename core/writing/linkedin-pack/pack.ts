// The LinkedIn update pack: the profile held against the facts, and new texts from those that may be public.
import type { Quality } from "../../contract/deliverable";
import type { LinkedInUpdatePack } from "../../contract/linkedin";
import { conflictsOf, isSurelySame } from "../../evidence/contradictions";
import { profileGaps } from "../../evidence/diagnosis/profile-gaps";
import { statementsOf } from "../../evidence/facts";
import { Pen } from "../pen";
import { spokenTitle } from "../titles";
import type { Written } from "../written";
import { isDecidedIn, isForResume } from "./decided";
import { experienceUpdates, projectsToAdd } from "./entries";
import { type Compared, problemsOf, strengthsOf } from "./findings";
import { aboutText, headlineOptions } from "./introduction";
import { isAside } from "./main-job";
import { isPublicIn } from "./publishable";
import { featuredOf, itemsToConfirm, manualSteps, type Texts } from "./publishing";
import { skillAdvice } from "./skills";
import { type Audit, type Guard, isRecent, subjectOf } from "./subject";
import { ADVICE } from "./words/advice";
import type { Advice } from "./words/english";
import { INTRODUCTION } from "./words/introduction";

/**
 * The cut falls on the suggested order alone: skills.add and skills.remove are passed on whole.
 */
const MOST_REORDERED = 10;

/**
 * Gathers what the headline and the about text are written from. Those two are left out of the
 * type because they need this result first; writeLinkedInPack adds them.
 */
function compare(audit: Audit): Omit<Compared, "headlineOptions" | "newAbout"> {
  const subject = subjectOf(audit);
  const conflicts = conflictsOf(subject.jobs, subject.profileRoles, audit.language);
  // The open conflicts are whatever is not in this list, found by object identity, so both lists
  // must be filtered from the same conflicts array. The outdated ones are a further cut of the
  // decided, and the contradictions keep all of them, settled or not.
  const decided = conflicts.filter(isDecidedIn(subject.facts));
  return {
    ...subject,
    skills: skillAdvice(subject),
    contradictions: conflicts.map(({ contradiction }) => contradiction),
    open: conflicts.filter((conflict) => !decided.includes(conflict)),
    outdated: decided.filter(isForResume(subject.facts)),
    surelyAgreeing: subject.jobs.filter((job) => job.isInResume && job.twin && isSurelySame(job, job.twin)),
  };
}

/**
 * Works in stages that build on each other: the comparison, then the headline and about text, then
 * the other texts, and last the questions and steps that speak of those texts. What goes on the
 * profile is in the language of the facts, the advice around it in the language of the audit; the
 * two may differ.
 */
export function writeLinkedInPack(audit: Audit): Written<"linkedin_pack"> {
  const { profile, language, now } = audit;
  const subject = compare(audit);
  const { facts, skills, contradictions, targetRole } = subject;
  const ownWords = INTRODUCTION[facts.language];
  // One pen serves the whole pack. Its quality and blocked texts are read in the return at the
  // end, after the headlines and projects have been given its check.
  const pen = new Pen(facts, { language: facts.language, reader: language, today: now });
  // How their owner names themselves and their skills on the profile.
  const titles = [
    ...subject.jobs.map(({ title }) => spokenTitle(title, facts.language)),
    ...subject.profileRoles.map(({ title }) => title),
  ];
  // These strings go to the pen with each text, because a headline may repeat the profile's own
  // wording or say what role somebody is open to, which need not stand in the facts.
  const alsoTrue = [ownWords.openTo(targetRole), profile.headline, ...profile.skills, ...titles];
  const passes: Guard = (text, where) => pen.passes(text, where, { alsoTrue });
  // Compared place by place with the profile's list below. Where it already begins with these
  // names in this order, the suggestion is empty, whatever follows: twelve skills whose first ten
  // match need no reordering. With A, B on the profile and B, A here, both names are suggested.
  const reorder = skills.ordered.slice(0, MOST_REORDERED);
  const compared: Compared = {
    ...subject,
    headlineOptions: headlineOptions(subject, skills.telling, passes),
    newAbout: aboutText(subject, skills.telling),
  };
  // The same object is spread into the content and handed to itemsToConfirm and manualSteps, so
  // that questions and steps match what the pack really offers.
  const texts: Texts = {
    headlineOptions: compared.headlineOptions,
    about: compared.newAbout,
    experienceUpdates: experienceUpdates(compared),
    projectsToAdd: projectsToAdd(compared, passes),
    skills: {
      add: skills.add,
      remove: skills.remove,
      reorder: reorder.every((name, at) => name === profile.skills[at]) ? [] : reorder,
    },
    featured: featuredOf(compared),
  };
  const content: LinkedInUpdatePack = {
    createdAt: now.toISOString(),
    currentStrengths: strengthsOf(compared),
    criticalProblems: problemsOf(compared),
    ...texts,
    itemsRequiringConfirmation: itemsToConfirm(compared, texts),
    manualSteps: manualSteps(compared, texts),
    contradictions,
    linkedinGaps: audit.isProfileOnly
      ? []
      : profileGaps(
          profile,
          {
            jobs: compared.jobs.filter((job) => job.isInResume && !isAside(job) && isRecent(job, now)),
            skills: skills.add,
            education: facts.education,
          },
          language,
        ),
    platformNote: ADVICE[language].platformNote,
  };
  return {
    kind: "linkedin_pack",
    title: ADVICE[language].title,
    language: facts.language,
    content,
    quality: { ...pen.quality(), ...qualityOf(content, ADVICE[language].quality) },
    evidence_ids: statementsOf(facts)
      .filter(isPublicIn(facts))
      .flatMap(({ cardId }) => cardId ?? []),
    blocked: pen.blocked,
    change_log: [],
  };
}

/**
 * One finding is enough for a warning, and nothing here fails a pack. The note is also asked for
 * at zero, so its wording must suit that count. A conflict that is already decided still counts
 * for linkedinConsistency.
 */
function qualityOf(pack: LinkedInUpdatePack, words: Advice["quality"]): Quality {
  const check = (count: number, note: (count: number) => string) => ({
    status: count ? ("warn" as const) : ("pass" as const),
    note: note(count),
  });
  return {
    linkedinConsistency: check(pack.contradictions.length, words.contradictions),
    unresolvedDecisions: check(pack.itemsRequiringConfirmation.length, words.open),
  };
}
