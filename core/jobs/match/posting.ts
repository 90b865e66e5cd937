import type { JobRecord } from "../../contract/jobs";
import { SENIORITY_LEVELS } from "../../contract/seniority";
import { industriesIn } from "../../reading/words/industries";
import { writtenLanguage } from "../../text/written-language";
import { isLeading, tradeLed } from "../../trades/leading";
import { tradesBeside } from "../../trades/marks";
import { type Occupation, occupationOf, subjectIn } from "../../trades/occupations";
import { contactIn } from "../advert/contact";
import { isOwnPosting } from "../own-posting";
import { type Ask, asksIn, isProvable } from "./posting-asks";
import { asksForPractice, type Education, educationAsked, languagesAskedIn, yearsAsked } from "./posting-conditions";
import { demandsIn, namesHours } from "./posting-parts";
import { eachOnce, papersAskedIn, skillsAskedIn } from "./posting-skills";

/** The fields of a job that scoring looks at. */
export type ScoredJob = Pick<
  JobRecord,
  "id" | "title" | "company" | "location" | "country" | "remote" | "seniority" | "skills" | "desc"
>;

/** What a posting calls some work. */
export interface Work {
  title: string;
  occupation: Occupation | undefined;
  /** As in `tradesBeside`. */
  alsoOf: readonly Occupation[];
  /** As in `subjectIn`. */
  subject: readonly string[];
}

/** What a posting asks for. */
export interface Posting {
  job: ScoredJob;
  occupation: Occupation | undefined;
  /** As in `tradesBeside`. */
  alsoOf: readonly Occupation[];
  /** As in `subjectIn`. */
  subject: readonly string[];
  /** Its demands for practice in some other work than its title names: "five years as a bus driver". */
  backgrounds: readonly string[];
  /** Those it names, as a list of skills would call them. */
  skills: readonly string[];
  /** All that a résumé could show of what it asks for, in its own few words; a board's tags where it has some. */
  asks: readonly Ask[];
  /** Position in `SENIORITY_LEVELS`; null when the posting names none. */
  level: number | null;
  /** Years of experience that it asks for in so many words; 0 when it names none. */
  years: number;
  /** Its own words for shifts, nights and weekends, if the work has them. */
  hours: string | undefined;
  /** The language the posting is written in, which whoever works there needs. */
  writtenIn: string;
  /** Languages it asks for besides. */
  alsoAsks: readonly string[];
  education: Education;
  /** Its demands for a degree or training. */
  studies: readonly string[];
  industries: readonly string[];
  /** Whom it names for applications, as it stands there: "Frau Kolb", "Priya Nair"; "" for nobody. */
  readonly contact: string;
}

const MOST_SKILLS = 12;
const AFTER_DOCTORATE = /post-?doc|professor/i;
/** The position of a level, lowest first; null when it is none. */
export function levelOf(name: string): number | null {
  const levels: readonly string[] = SENIORITY_LEVELS;
  const at = levels.indexOf(name);
  return at < 0 ? null : at;
}

/** By who does it: "bus driving" is a bus driver's work, and "floristische Ausbildung" a florist's training. */
const asDoer = (demand: string) =>
  demand
    .replace(/(?<=eer)ing(?!\p{L})/gu, "")
    .replace(/(?<=\p{L}{3})(?<!train|lead)ing(?!\p{L})/gu, "er")
    .replace(/(?<=\p{L}{4})ische?[mnrs]?(?!\p{L})/gu, "");

export const tradeNamedIn = (demand: string): Occupation | undefined =>
  occupationOf(asDoer(demand)) ?? occupationOf(demand);

/** A demand by itself, as the name of the work that it speaks of. */
export const workNamedIn = (demand: string): Work => ({
  title: asDoer(demand),
  occupation: tradeNamedIn(demand),
  alsoOf: [],
  subject: [],
});

const ALTERNATIVES = /,|\/|\s(?:or|oder)\s|หรือ/;

/** "Experience in operations or platform engineering" asks a platform engineer for their own trade. */
const isOfTrade = (demand: string, occupation: Occupation | undefined) =>
  occupation !== undefined && demand.split(ALTERNATIVES).some((one) => tradeNamedIn(one) === occupation);

const asDemand = (text: string) => ({ text, isTask: false, isWelcome: false, isListed: true });

export function readPosting(job: ScoredJob): Posting {
  const writtenIn = writtenLanguage(job.desc || job.title);
  const demands = demandsIn(job.desc);
  const needs = demands.filter(({ isWelcome }) => !isWelcome).map(({ text }) => text);
  const languages = needs.flatMap(languagesAskedIn);
  const isTagged = job.skills.length > 0 && !isOwnPosting(job.id);
  // A board's tags name skills, and seldom the licence without which nobody is taken.
  const tags = isTagged ? eachOnce([...papersAskedIn(demands, writtenIn), ...job.skills]).slice(0, MOST_SKILLS) : [];
  const skills = isTagged ? tags : skillsAskedIn([...demands, ...job.skills.map(asDemand)], writtenIn);
  const found = isTagged ? tags.map((text) => ({ text, isWelcome: false })) : asksIn(demands);
  // What its owner has set right holds.
  const asks =
    isTagged || !job.skills.length
      ? found
      : job.skills.map((text) => found.find((ask) => ask.text === text) ?? { text, isWelcome: false });
  const occupation =
    occupationOf(job.title) ?? (isLeading(job.title) ? tradeLed(`${job.company}\n${job.desc}`) : undefined);
  return {
    job,
    occupation,
    alsoOf: occupation ? tradesBeside(job.title, occupation) : [],
    subject: subjectIn(job.title),
    backgrounds: (isTagged ? needs : asks.flatMap(({ text, isWelcome }) => (isWelcome ? [] : text))).filter(
      (text) => asksForPractice(text) && !isOfTrade(text, occupation),
    ),
    skills: skills.slice(0, MOST_SKILLS),
    asks: (isTagged ? asks : asks.filter(({ text }) => isProvable(text))).slice(0, MOST_SKILLS),
    level: levelOf(job.seniority),
    years: yearsAsked(needs) ?? 0,
    hours: needs.find(namesHours),
    writtenIn,
    alsoAsks: [...new Set(languages)].filter((language) => language !== writtenIn),
    education: AFTER_DOCTORATE.test(job.title) ? "doctorate" : educationAsked(needs),
    studies: needs.filter((text) => educationAsked([text]) !== "none"),
    industries: industriesIn(`${job.company}\n${job.desc}`),
    // Only a letter wants it.
    get contact() {
      return contactIn(job.desc);
    },
  };
}
