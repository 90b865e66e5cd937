import type { JobRecord } from "../../contract/jobs";
import { SENIORITY_LEVELS } from "../../contract/seniority";
import { industriesIn } from "../../reading/words/industries";
import { languagesIn } from "../../reading/words/languages";
import { writtenLanguage } from "../../text/written-language";
import { type Occupation, occupationOf, subjectIn } from "../../trades/occupations";
import { demandsIn } from "./posting-parts";
import { skillsAskedIn } from "./posting-skills";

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
  /** The language the posting is written in, which whoever works there needs. */
  writtenIn: string;
  /** Languages it asks for besides. */
  alsoAsks: readonly string[];
  education: "doctorate" | "degree" | "training" | "none";
  industries: readonly string[];
}

const MOST_SKILLS = 12;
const MOST_YEARS = 15;

const EXPERIENCE =
  /experience|worked|at least|minimum|erfahrung|praxis|mindestens|ประสบการณ์|expérience|au moins|ou plus|experiencia|mínimo|o más/i;
const YEARS = /(\d{1,2})\s*(?:\+\s*)?(?:or more years|or more|years?|jahren?|ปี|ans|años)/i;
const OPTIONAL =
  /a plus|welcome|helps|advantage|do not need|von vorteil|wünschenswert|willkommen|est un plus|se valora|พิจารณาเป็นพิเศษ/i;
const AFTER_DOCTORATE = /post-?doc|professor/i;
const DEGREE = /\bdegree\b|studium|staatsexam|approbation|hochschul|ปริญญา|diplôme|\bgrado en\b/i;
const TRAINING =
  /apprenticeship|qualification|certificate|vocational|completed training|trained as|ausbildung|gesellenbrief|ปวช|ปวส|วุฒิ(?! ?ปริญญา)|\bcap\b|formación en/i;
/** Beside a degree these offer another way in. */
const INSTEAD = /training|diploma|techni(?:cian|ker)|meister|praxis/i;

/** The position of a level, lowest first; null when it is none. */
export function levelOf(name: string): number | null {
  const levels: readonly string[] = SENIORITY_LEVELS;
  const at = levels.indexOf(name);
  return at < 0 ? null : at;
}

export function readPosting(job: ScoredJob): Posting {
  // A pasted posting is whole: its payroll benefits and its Spanish lessons ask for nothing.
  const demands = job.skills.length ? undefined : demandsIn(job.desc);
  const lines = (demands?.map(({ text }) => text).join("\n") ?? job.desc).split(/[\n;]|(?<=\.)\s/);
  const writtenIn = writtenLanguage(job.desc || job.title);
  const needs = lines.filter((line) => !isOptional(line));
  const languages = needs.flatMap(languagesAskedIn);
  return {
    job,
    occupation: occupationOf(job.title),
    subject: subjectIn(job.title),
    skills: (demands ? skillsAskedIn(demands, writtenIn) : job.skills).slice(0, MOST_SKILLS),
    level: levelOf(job.seniority),
    years: yearsAsked(lines) ?? 0,
    writtenIn,
    alsoAsks: [...new Set(languages)].filter((language) => language !== writtenIn),
    education: AFTER_DOCTORATE.test(job.title) ? "doctorate" : educationAsked(needs),
    industries: industriesIn(`${job.company}\n${job.desc}`),
  };
}

/** These lines name what is welcome, not needed. */
export const isOptional = (line: string) => OPTIONAL.test(line);

export function educationAsked(needs: readonly string[]): Posting["education"] {
  if (needs.some((line) => DEGREE.test(line) && !TRAINING.test(line) && !INSTEAD.test(line))) return "degree";
  return needs.some((line) => DEGREE.test(line) || TRAINING.test(line)) ? "training" : "none";
}

export function yearsAsked(lines: readonly string[]): number | undefined {
  const numbers = lines
    .filter((line) => EXPERIENCE.test(line))
    .map((line) => Number(YEARS.exec(line)?.[1] ?? Number.NaN));
  return numbers.find((years) => years <= MOST_YEARS);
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
