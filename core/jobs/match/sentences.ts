/*
 * Puts a match into words for the person whose resume it is: what fits, what does not, how level
 * and place compare, and what to improve. `sentencesOf` turns the obstacles into sentences first,
 * through a table with one builder for each kind, and then asks the other builders for the rest.
 * Several builders serve more than one field, so one sentence can turn up twice, and repeats are
 * found by their exact text. Nothing is scored or stored here; wording depends on the findings and
 * obstacles alone.
 */
import type { JobMatch } from "../../contract/jobs";
import { SENIORITY_LEVELS } from "../../contract/seniority";
import { oneOrMany } from "../../text/plural";
import type { Findings } from "./findings";
import { isSureOfLanguages } from "./languages";
import { missingPapers, type Obstacle } from "./obstacles";
import { mayKnowWorkOf } from "./own-title";

/**
 * `Required` takes away any optional mark these fields have in `JobMatch`, so a builder with
 * nothing to say still has to give a string or an empty list.
 */
type Sentences = Required<
  Pick<
    JobMatch,
    | "experienceAlignment"
    | "reasoning"
    | "whyMatches"
    | "whyNotMatch"
    | "improvementTips"
    | "seniorityFit"
    | "locationFit"
  >
>;

const MOST_TIPS = 4;
/**
 * The comparison is strict: a gap of exactly 24 months is not yet long ago.
 */
const LONG_AGO_MONTHS = 24;

/** What a careful recruiter would say about a match: facts of both sides, and nothing that neither of them shows. */
export function sentencesOf(findings: Findings, obstacles: readonly Obstacle[]): Sentences {
  // A builder may return "" for nothing to say, as `fewSkills` does; `|| []` lets `flatMap` drop
  // it. The order of the obstacles is kept, so the first one with a sentence becomes the
  // reasoning.
  const inTheWay = obstacles.flatMap((obstacle) => ABOUT_OBSTACLE[obstacle](findings) || []);
  // Without any obstacle sentence the reasoning falls back to the skill count. The filter on
  // `whatDoesNot` compares with the bare sentences in `inTheWay`, not with the two-line ones, or
  // no repeat would be found.
  return {
    experienceAlignment: experience(findings),
    reasoning: inTheWay[0] ?? skillCount(findings),
    whyMatches: whatFits(findings),
    whyNotMatch: [
      // In a line of its own: each sentence is translated by itself.
      ...inTheWay.map((sentence) => [sentence, "That holds the score down."].join("\n")),
      ...whatDoesNot(findings).filter((sentence) => !inTheWay.includes(sentence)),
    ],
    improvementTips: tips(findings, obstacles).slice(0, MOST_TIPS),
    seniorityFit: seniority(findings),
    locationFit: location(findings),
  };
}

/**
 * Rounds down, so that nobody is credited with a year they have not finished: 2.9 gives "2 years",
 * 1.5 "1 year" and 0.5 "less than a year". Zero also reads as "less than a year", so callers leave
 * out a demand of zero.
 */
const duration = (years: number) =>
  years < 1 ? "less than a year" : `${Math.floor(years)} ${oneOrMany(Math.floor(years), "year", "years")}`;

const named = (items: readonly string[]) => items.join(", ");

const shows = (skills: readonly string[]) => `Your resume shows these skills: ${named(skills)}.`;

/** A title may have two trades, and only the person knows whether theirs is this one: so it is named, and nothing claimed. */
const closestWork = ({ title }: { title: string }) => `Closest to it in your resume: ${title}.`;

const NO_SUCH_WORK = "Your resume shows no work of this kind yet.";
/**
 * No close work on record is not enough: a title that may include this work keeps us from calling
 * it new.
 */
const isNewWork = ({ person, posting, record }: Findings) => !record.closest && !mayKnowWorkOf(person, posting);

/**
 * Goes from the least known to the most: no close work, close work without dates, work whose
 * length is uncertain, and only then a number of years. The first entry of the work history is
 * taken as the latest, and an empty history ends in `NO_SUCH_WORK`.
 */
function experience(findings: Findings): string {
  const { closest, isOpenSince, years } = findings.record;
  const { person, posting } = findings;
  if (!closest) {
    const [latest] = person.profile.workHistory;
    return latest?.title && !isNewWork(findings) ? `Most recently in your resume: ${latest.title}.` : NO_SUCH_WORK;
  }
  if (!closest.time) return `Your resume names work as ${closest.title}, but no dates for it.`;
  // Their years may be more.
  if (isOpenSince) return closestWork(closest);
  // With 3.6 years as a cook and 5 asked: "3 years of work, most recently as Cook. The posting
  // asks for 5 years."
  const done = `Closest to it in your resume: ${duration(years)} of work, most recently as ${closest.title}`;
  return posting.years ? `${done}. The posting asks for ${duration(posting.years)}.` : `${done}.`;
}

/** What is close, or told in other words, may be the same: then nobody can count. */
const isCountable = ({ skills, lacking }: Findings) =>
  !skills.told.length && !skills.close.length && lacking.length === skills.missing.length;

const notFound = (skills: readonly string[]) => `Not found in your resume: ${named(skills)}.`;

/** Of papers another sentence speaks. */
function lackingSkills(findings: Findings): string[] {
  // These are the same papers that the "paper" obstacle names, so they are kept out of the list of
  // skills.
  const papers = missingPapers(findings);
  return findings.lacking.filter((skill) => !papers.includes(skill));
}

/**
 * Gives a count where one can be given, else the names of what is lacking. If only papers are
 * lacking it returns "", and `sentencesOf` leaves the sentence out.
 */
function fewSkills(findings: Findings): string {
  if (isCountable(findings)) return skillCount(findings);
  const missing = lackingSkills(findings);
  return missing.length ? notFound(missing) : "";
}

function skillCount(findings: Findings): string {
  const { skills, posting } = findings;
  if (!posting.asks.length) return "The posting names no skills to compare.";
  const shown = [...skills.matched, ...skills.related];
  if (!isCountable(findings)) return shown.length ? shows(shown) : experience(findings);
  // Of 8 demands with 5 matched and 2 related, it says 5 of the 8, "and 2 in other words". The
  // related ones are not in the 5.
  const [asked, found, inOtherWords] = [posting.asks.length, skills.matched.length, skills.related.length];
  // The tailoring counts them apart too.
  return inOtherWords
    ? `Your resume shows ${found} of the ${asked} ${oneOrMany(asked, "skill", "skills")} the posting names, and ${inOtherWords} in other words.`
    : `Your resume shows ${found} of the ${asked} ${oneOrMany(asked, "skill", "skills")} the posting names.`;
}

/**
 * `Record` makes the compiler ask for a sentence for each new kind of obstacle. `seniority` and
 * `location` are read here while the module loads, which works because function declarations are
 * hoisted; as `const` arrows further down they would throw.
 */
const ABOUT_OBSTACLE: Record<Obstacle, (findings: Findings) => string> = {
  licence: () => "This work needs a licence that your resume does not show.",
  doctorate: () => "Such a post needs a doctorate, and your resume shows none.",
  language: ({ posting }) => `The posting is in ${posting.writtenIn}, which your resume does not list.`,
  paper: (findings) =>
    `The posting requires this, and your resume does not show it: ${named(missingPapers(findings))}.`,
  education: ({ posting }) =>
    posting.education === "degree"
      ? "It asks for a degree, and your resume shows none."
      : "It asks for completed training, and your resume shows none.",
  "further language": ({ posting, missingLanguages }) =>
    `The posting also asks for ${named(missingLanguages.filter((language) => language !== posting.writtenIn))}.`,
  "other subject": () => "This post is in a subject that your resume does not name.",
  leading: () => "This job leads others, and none of your titles in this work does.",
  "level above": seniority,
  "level below": seniority,
  abroad: location,
  "other trade": () => "This job would be a change of trade for you.",
  "few skills": fewSkills,
};

/**
 * The sentences appear in the order in which they are pushed.
 */
function whatFits(findings: Findings): string[] {
  const { record, skills, posting, place, listedLanguages, person } = findings;
  const { closest, isSame, years } = record;
  const found = [...skills.matched, ...skills.related];
  const fits: string[] = [];
  if (closest) fits.push(closestWork(closest));
  if (found.length) fits.push(shows(found));
  // Whoever sold bread may well know retail sales.
  const others = skills.close.filter(({ to }) => !person.profile.workHistory.some(({ title }) => title === to));
  if (others.length) {
    const pairs = others.map(({ skill, to }) => `${skill} (${to})`);
    fits.push(`Close to what it asks for, though not the same: ${named(pairs)}.`);
  }
  // Worded as the person's own claim, since the resume itself does not name these skills.
  if (skills.claimed.length) fits.push(`You say that you have these skills: ${named(skills.claimed)}.`);
  // A posting that asks for no years must not get this sentence: any record would meet it, and
  // `duration(0)` would name a demand that is not there.
  if (isSame && posting.years && years >= posting.years) {
    fits.push(
      `The posting asks for ${duration(posting.years)} of experience, and the closest work in your resume comes to ${duration(years)}.`,
    );
  }
  // "same country" is told in `whatDoesNot` instead; "abroad" and "unknown" are no reason for a
  // match.
  if (place === "same town" || place === "nearby" || place === "anywhere") fits.push(location(findings));
  const asked = [posting.writtenIn, ...posting.alsoAsks];
  // Where English is the only language asked for, listing it is not worth a sentence.
  if (listedLanguages.length && isSureOfLanguages(findings) && asked.some((language) => language !== "English")) {
    fits.push(`Your resume lists the languages that it asks for: ${named(listedLanguages)}.`);
  }
  // Takes the first industry of the posting that the profile names in the same words.
  const [industry] = posting.industries.filter((name) => person.profile.industries.includes(name));
  if (industry && closest) fits.push(`You know the industry: ${industry}.`);
  return fits;
}

function whatDoesNot(findings: Findings): string[] {
  const { record, posting, place, stepsUp } = findings;
  const { closest, isOpenSince, years, monthsAway } = record;
  const against: string[] = [];
  if (isNewWork(findings)) against.push(NO_SUCH_WORK);
  const missing = lackingSkills(findings);
  if (missing.length) against.push(notFound(missing));
  // Work with no dates or an uncertain length is passed over, because a shortfall could not be
  // proven. With 2.5 years against 5 it reads "5 years" and "2 years".
  if (closest?.time && !isOpenSince && years < posting.years) {
    against.push(
      `The posting asks for ${duration(posting.years)} of such work, and your resume shows ${duration(years)}.`,
    );
  }
  // 30 months away gives 30 / 12 = 2.5, so "2 years ago".
  if (monthsAway > LONG_AGO_MONTHS && !isOpenSince)
    against.push(`You last did such work ${duration(monthsAway / 12)} ago.`);
  // Only a gap of exactly one step is told here; `seniorityFit` has the sentence for any gap.
  if (stepsUp === 1) against.push(seniority(findings));
  if (place === "same country") against.push(location(findings));
  if (posting.hours) against.push("It has shifts, nights or weekends. Make sure that they suit you.");
  if (findings.againstWorkMode) against.push("You look for remote work, and this job is on site.");
  return against;
}

/**
 * The order is the ranking: `sentencesOf` keeps the first `MOST_TIPS`, so a tip pushed late is the
 * first to fall away.
 */
function tips(
  { skills, lacking, person, place, record, missingLanguages: [language] }: Findings,
  obstacles: readonly Obstacle[],
): string[] {
  const [claimed] = skills.claimed;
  // Skips claimed skills, so that one skill does not get both "Add it" and "If not, leave it out".
  // With Excel claimed and Excel and SQL lacking, this is SQL.
  const first = lacking.find((skill) => !skills.claimed.includes(skill));
  const advice: string[] = [];
  if (obstacles.includes("licence")) advice.push("If you hold the licence, name it with its year near the top.");
  if (language) advice.push(`If you speak ${language}, list it with your level.`);
  if (place === "abroad") advice.push("Say in your summary whether you may work in that country.");
  if (claimed) advice.push(`You have ${claimed}, but your resume does not name it. Add it, and say where you used it.`);
  if (first) advice.push(`If you have experience with ${first}, name it and say where. If not, leave it out.`);
  if (skills.related.length) advice.push(`Where it is true, use the posting's own words: ${named(skills.related)}.`);
  if (!person.profile.location) advice.push("Write your town beside your contact details.");
  if (place === "same country") advice.push("Say in your summary whether you would move or commute.");
  if (record.closest && !record.closest.time) {
    advice.push("Give each role its month and year, so that your experience can be counted.");
  }
  return advice;
}

function seniority({ posting, stepsUp, record, person }: Findings): string {
  // Compared with null and not by truthiness, as the level is an index and 0 is a real one.
  if (posting.level === null) return "The posting names no level.";
  const level = SENIORITY_LEVELS[posting.level];
  if (!record.closest) return `The job is at ${level} level. In a new trade most people begin as juniors.`;
  if (person.level === null || !person.profile.seniority)
    return `The job is at ${level} level. Your resume does not tell yours.`;
  // `stepsUp` can be above zero although the levels are equal, so the levels are compared again
  // before the resume is said to show a lower one.
  if (stepsUp > 0)
    // By their title they may have reached it in other work.
    return posting.level > person.level
      ? `The job is at ${level} level, above the one your resume shows.`
      : `The job is at ${level} level. It usually takes more years of this work than your resume shows.`;
  return stepsUp < 0
    ? `The job is at ${level} level, below the one your resume shows.`
    : `The job is at ${level} level, like your resume.`;
}

function location({ place, posting, person }: Findings): string {
  const { job } = posting;
  const home = person.profile.location;
  // There is no default, so under strict checks a new kind of place does not compile until it has
  // its sentence.
  switch (place) {
    case "anywhere":
      return "You can do this job from where you live.";
    case "same town":
      return `The job is where you live: ${job.location}.`;
    case "nearby":
      return `The job is in ${job.location}, which is not far from ${home}.`;
    case "same country":
      return `The job is in ${job.location}, and you live in ${home}.`;
    case "abroad":
      return job.remote
        ? `The job is remote, but tied to one country: ${job.country}. Ask whether they hire where you live.`
        : `The job is abroad: ${job.location}. Find out early whether you need a permit.`;
    case "unknown":
      return "Your resume or the posting does not say where.";
  }
}
