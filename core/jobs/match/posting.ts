import type { JobRecord } from "../../contract/jobs";
import { SENIORITY_LEVELS } from "../../contract/seniority";
import { industriesIn } from "../../reading/words/industries";
import { languagesIn } from "../../reading/words/languages";
import { writtenLanguage } from "../../text/written-language";
import { type Occupation, occupationOf, subjectIn } from "../../trades/occupations";
import { contactIn } from "../advert/contact";
import { demandsIn, namesHours } from "./posting-parts";
import { eachOnce, papersAskedIn, skillsAskedIn } from "./posting-skills";

/** The fields of a job that scoring looks at. */
export type ScoredJob = Pick<
  JobRecord,
  "id" | "title" | "company" | "location" | "country" | "remote" | "seniority" | "skills" | "desc"
>;

/** What a posting asks for. */
export interface Posting {
  job: ScoredJob;
  occupation: Occupation | undefined;
  /** As in `subjectIn`. */
  subject: readonly string[];
  skills: readonly string[];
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
  education: "doctorate" | "degree" | "training" | "none";
  industries: readonly string[];
  /** Whom it names for applications, as it stands there: "Frau Kolb", "Priya Nair"; "" for nobody. */
  readonly contact: string;
}

const MOST_SKILLS = 12;
const MOST_YEARS = 15;

const EXPERIENCE =
  /experience|worked|years['’]? (?:in|of|as|on|with)(?!\p{L})|erfahrung|praxis|ประสบการณ์|expérience|ans ou plus|experiencia|años o más/iu;
/** They have years of their own: "held for at least three years", "at least 18 years old". */
const OTHER_YEARS =
  /licen[cs]e|years old|years of age|führerschein|fahrerlaubnis|jahre alt|(?<!\p{L})alter|อายุ(?!งาน)|ใบขับขี่/iu;
const YEARS =
  /(\d{1,2}|one|two|three|four|five|six|seven|eight|ten|ein(?:em)?|zwei|drei|vier|fünf|sechs|sieben|acht|zehn)\s*(?:\+\s*)?(?:or more years|or more|years?|jahren?|ปี|ans|años)/i;
/** A language a row, as they are counted. */
const NUMBERS = [
  "",
  "one ein einem",
  "two zwei",
  "three drei",
  "four vier",
  "five fünf",
  "six sechs",
  "seven sieben",
  "eight acht",
  "",
  "ten zehn",
].map((words) => words.split(" "));
const AFTER_DOCTORATE = /post-?doc|professor/i;
const DEGREE = /\bdegree\b|studium|staatsexam|approbation|hochschul(?!reife)|ปริญญา|diplôme|\bgrado en\b/i;
const TRAINING =
  /apprenticeship|(?:teaching|professional|recogni[sz]ed|formal|trade) qualification|vocational|completed training|trained as|\bNVQ\b|ausbildung|gesellenbrief|meisterbrief|ปวช|ปวส|วุฒิวิชาชีพ|\bcap\b|formación en/i;
/** Beside a degree these offer another way in. */
const INSTEAD = /training|diploma|techni(?:cian|ker)|meister|praxis/i;

/** The position of a level, lowest first; null when it is none. */
export function levelOf(name: string): number | null {
  const levels: readonly string[] = SENIORITY_LEVELS;
  const at = levels.indexOf(name);
  return at < 0 ? null : at;
}

export function readPosting(job: ScoredJob): Posting {
  const writtenIn = writtenLanguage(job.desc || job.title);
  const demands = demandsIn(job.desc);
  const needs = demands.filter(({ isWelcome }) => !isWelcome).map(({ text }) => text);
  const languages = needs.flatMap(languagesAskedIn);
  // A board's tags name skills, and seldom the licence without which nobody is taken.
  const skills = job.skills.length
    ? eachOnce([...papersAskedIn(demands, writtenIn), ...job.skills])
    : skillsAskedIn(demands, writtenIn);
  return {
    job,
    occupation: occupationOf(job.title),
    subject: subjectIn(job.title),
    skills: skills.slice(0, MOST_SKILLS),
    level: levelOf(job.seniority),
    years: yearsAsked(needs) ?? 0,
    hours: needs.find(namesHours),
    writtenIn,
    alsoAsks: [...new Set(languages)].filter((language) => language !== writtenIn),
    education: AFTER_DOCTORATE.test(job.title) ? "doctorate" : educationAsked(needs),
    industries: industriesIn(`${job.company}\n${job.desc}`),
    // Only a letter wants it.
    get contact() {
      return contactIn(job.desc);
    },
  };
}

export function educationAsked(needs: readonly string[]): Posting["education"] {
  if (needs.some((line) => DEGREE.test(line) && !TRAINING.test(line) && !INSTEAD.test(line))) return "degree";
  return needs.some((line) => DEGREE.test(line) || TRAINING.test(line)) ? "training" : "none";
}

export function yearsAsked(lines: readonly string[]): number | undefined {
  const numbers = lines
    .filter((line) => EXPERIENCE.test(line) && !OTHER_YEARS.test(line))
    .map((line) => {
      const written = YEARS.exec(line)?.[1]?.toLowerCase() ?? "";
      return Number(written || Number.NaN) || NUMBERS.findIndex((words) => written && words.includes(written));
    });
  return numbers.find((years) => years > 0 && years <= MOST_YEARS);
}

export const languagesAskedIn = (line: string) => languagesIn(apart(line));

/**
 * "Deutschkenntnisse" names a language too, and so does "ภาษาอังกฤษ" inside a Thai sentence. A small letter tells the verb
 * "polish" from the language.
 */
function apart(line: string): string {
  return line
    .replace(/(?<!\p{L})\p{Ll}+/gu, " ")
    .replace(/(?<=\p{L})kenntnisse/giu, "")
    .replace(/ภาษา(?:อังกฤษ|ไทย|เยอรมัน|จีน|ญี่ปุ่น)/g, " $& ");
}
