import type { JobMatch } from "../../contract/jobs";
import { oneOrMany } from "../../plural";
import { SENIORITY_LEVELS } from "../sources";
import type { Findings } from "./match-job";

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

const MOST_NAMED = 4;
const MOST_TIPS = 4;
const LONG_AGO_MONTHS = 24;

/** What a careful recruiter would say about a match: facts of both sides, and nothing that neither of them shows. */
export function sentencesOf(findings: Findings): Sentences {
  return {
    experienceAlignment: experience(findings),
    reasoning: reasoning(findings),
    whyMatches: whatFits(findings),
    whyNotMatch: whatDoesNot(findings),
    improvementTips: tips(findings).slice(0, MOST_TIPS),
    seniorityFit: seniority(findings),
    locationFit: location(findings),
  };
}

const duration = (years: number) =>
  years < 1 ? "less than a year" : `${Math.floor(years)} ${oneOrMany(Math.floor(years), "year", "years")}`;

const named = (items: readonly string[]) => items.slice(0, MOST_NAMED).join(", ");

function experience({ record, posting }: Findings): string {
  const { closest: latest, years } = record;
  if (!latest) return "Your resume shows no work of this kind yet.";
  if (!latest.time) return `You describe yourself as ${latest.title}, which is this kind of work.`;
  const done = `${duration(years)} in this kind of work, most recently as ${latest.title}`;
  return posting.years ? `${done}. The posting asks for ${duration(posting.years)}.` : `${done}.`;
}

function reasoning(findings: Findings): string {
  const { skills, obstacle, posting } = findings;
  if (obstacle === "language") return `The posting is in ${posting.writtenIn}, which your resume does not list.`;
  if (obstacle === "licence") return "This work needs a licence that your resume does not show.";
  if (obstacle) return seniority(findings);
  const found = skills.matched.length + skills.related.length;
  const asked = found + skills.missing.length;
  return `Your resume shows ${found} of the ${asked} skills the posting names.`;
}

function whatFits(findings: Findings): string[] {
  const { record, skills, posting, place, missingLanguages, person } = findings;
  const { closest: latest, years } = record;
  const found = [...skills.matched, ...skills.related];
  const fits: string[] = [];
  if (latest && record.isSame) {
    fits.push(
      latest.monthsAgo ? `You have done this work, as ${latest.title}.` : `You do this work today, as ${latest.title}.`,
    );
  } else if (latest) fits.push(`Your work as ${latest.title} is close to this job.`);
  if (found.length) fits.push(`Your resume shows these skills: ${named(found)}.`);
  if (skills.claimed.length) fits.push(`You say that you have these skills: ${named(skills.claimed)}.`);
  if (posting.years && years >= posting.years) {
    fits.push(`You bring ${duration(years)} of such work, and ${duration(posting.years)} are asked for.`);
  }
  if (place === "same town" || place === "anywhere") fits.push(location(findings));
  const asked = [posting.writtenIn, ...posting.alsoAsks];
  if (!missingLanguages.length && asked.some((language) => language !== "English")) {
    fits.push(`You speak what the job needs: ${asked.join(", ")}.`);
  }
  const [industry] = posting.industries.filter((name) => person.profile.industries.includes(name));
  if (industry) fits.push(`You know the industry: ${industry}.`);
  return fits;
}

function whatDoesNot(findings: Findings): string[] {
  const { record, skills, posting, place, missingLanguages, obstacle, stepsUp, person } = findings;
  const against: string[] = [];
  if (obstacle) against.push(`${reasoning(findings)} That holds the score down.`);
  if (!record.closest) against.push("Your resume shows no work of this kind yet.");
  if (skills.missing.length) against.push(`Not found in your resume: ${named(skills.missing)}.`);
  if (record.closest && record.years < posting.years) {
    against.push(
      `${duration(posting.years)} of such work are asked for, and your resume shows ${duration(record.years)}.`,
    );
  }
  const more = missingLanguages.filter((language) => language !== posting.writtenIn);
  if (more.length) against.push(`The posting also asks for ${more.join(", ")}.`);
  if (posting.education === "degree" && !person.hasDegree)
    against.push("It asks for a degree, and your resume shows none.");
  if (record.closest && record.closest.monthsAgo > LONG_AGO_MONTHS) {
    against.push(`You last did such work ${duration(record.closest.monthsAgo / 12)} ago.`);
  }
  if (stepsUp === 1) against.push(seniority(findings));
  if (place === "same country" || place === "abroad") against.push(location(findings));
  if (findings.againstWorkMode) against.push("You look for remote work, and this job is on site.");
  return against;
}

function tips({ skills, person, posting, place, obstacle, record }: Findings): string[] {
  const { profile } = person;
  const [claimed] = skills.claimed;
  const first = skills.missing.find((skill) => !skills.claimed.includes(skill));
  const [other] = skills.related;
  const advice: string[] = [];
  if (obstacle === "licence") advice.push("If you hold the licence, name it with its year near the top.");
  if (claimed) advice.push(`You have ${claimed}, but your resume does not name it. Add it, and say where you used it.`);
  if (first) advice.push(`If ${first} is part of your experience, name it and say where. If not, leave it out.`);
  if (other) advice.push(`Where it is true, use the posting's own words: ${other}.`);
  if (!profile.languages.length) advice.push("List the languages you speak, each with its level.");
  if (!profile.location) advice.push("Write your town beside your contact details.");
  else if (place === "same country" && !posting.job.remote)
    advice.push("Say in your summary whether you would move or commute.");
  if (place === "abroad") advice.push("Say in your summary whether you may work in that country.");
  if (record.closest && !record.closest.time)
    advice.push("Give each role its month and year, so that your experience can be counted.");
  return advice;
}

function seniority({ posting, stepsUp, record }: Findings): string {
  if (posting.level === null) return "The posting names no level.";
  const level = SENIORITY_LEVELS[posting.level];
  if (!record.closest) return `The job is at ${level} level. In a new trade most people begin as juniors.`;
  if (stepsUp > 0) return `The job is at ${level} level, above the one your resume shows.`;
  return stepsUp < 0
    ? `The job is at ${level} level, below the one your resume shows.`
    : `The job is at ${level} level, like your resume.`;
}

function location({ place, posting, person }: Findings): string {
  const { job } = posting;
  const home = person.profile.location;
  switch (place) {
    case "anywhere":
      return "You can do this job from where you live.";
    case "same town":
      return `The job is where you live: ${job.location}.`;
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
