import { skillsNamedIn } from "../../ats/profile/vocabulary";
import { industriesIn } from "../../ats/profile/words/industries";
import { languagesIn } from "../../ats/profile/words/languages";
import type { JobRecord } from "../../contract/jobs";
import { SENIORITY_LEVELS } from "../sources";
import { type Occupation, occupationOf } from "./occupations";
import { writtenLanguage } from "./written-language";

/** The fields of a job that scoring looks at. */
export type ScoredJob = Pick<
  JobRecord,
  "id" | "title" | "company" | "location" | "country" | "remote" | "seniority" | "skills" | "desc"
>;

/** What a posting asks for. */
export interface Posting {
  job: ScoredJob;
  occupation: Occupation | undefined;
  skills: readonly string[];
  /** Position in `SENIORITY_LEVELS`; null when the posting names none. */
  level: number | null;
  /** Years of experience; 0 when none are asked for. */
  years: number;
  /** The language the posting is written in, which whoever works there needs. */
  writtenIn: string;
  /** Languages it asks for besides. */
  alsoAsks: readonly string[];
  education: "degree" | "training" | "none";
  industries: readonly string[];
}

const MOST_SKILLS = 12;
const MOST_YEARS = 15;
/** What a level usually takes when the posting gives no number. */
const USUAL_YEARS = [0, 2, 5, 8, 6];

const EXPERIENCE =
  /experience|worked|at least|minimum|erfahrung|praxis|mindestens|ประสบการณ์|expérience|au moins|experiencia|mínimo/i;
const YEARS = /(\d{1,2})\s*\+?\s*(?:or more years|or more|years?|jahren?|ปี|ans|años)/i;
/** These lines name a language that is welcome, not needed. */
const OPTIONAL =
  /a plus|welcome|helps|advantage|von vorteil|wünschenswert|willkommen|est un plus|se valora|พิจารณาเป็นพิเศษ/i;
const DEGREE = /\b(?:degree|bachelor|master'?s)\b|studium|staatsexam|approbation|hochschul|ปริญญา|diplôme|\bgrado en\b/i;
const TRAINING =
  /apprenticeship|qualification|certificate|vocational|completed training|trained as|ausbildung|gesellenbrief|ปวช|ปวส|วุฒิ|\bcap\b|formación en/i;

/** The position of a level, lowest first; null when it is none. */
export function levelOf(name: string): number | null {
  const levels: readonly string[] = SENIORITY_LEVELS;
  const at = levels.indexOf(name);
  return at < 0 ? null : at;
}

export function readPosting(job: ScoredJob): Posting {
  const lines = job.desc.split(/[\n;]|(?<=\.)\s/);
  const level = levelOf(job.seniority);
  const writtenIn = writtenLanguage(job.desc || job.title);
  const languages = lines.filter((line) => !OPTIONAL.test(line)).flatMap((line) => languagesIn(apart(line)));
  return {
    job,
    occupation: occupationOf(job.title),
    skills: (job.skills.length ? job.skills : skillsNamedIn(job.desc).map(({ name }) => name)).slice(0, MOST_SKILLS),
    level,
    years: yearsAsked(lines) ?? USUAL_YEARS[level ?? 1] ?? 0,
    writtenIn,
    alsoAsks: [...new Set(languages)].filter((language) => language !== writtenIn),
    education: DEGREE.test(job.desc) ? "degree" : TRAINING.test(job.desc) ? "training" : "none",
    industries: industriesIn(`${job.company}\n${job.desc}`),
  };
}

function yearsAsked(lines: readonly string[]): number | undefined {
  const numbers = lines
    .filter((line) => EXPERIENCE.test(line))
    .map((line) => Number(YEARS.exec(line)?.[1] ?? Number.NaN));
  return numbers.find((years) => years <= MOST_YEARS);
}

/**
 * "Deutschkenntnisse" names a language too, and so does "ภาษาอังกฤษ" inside a Thai sentence. A small letter tells the verb
 * "polish" from the language.
 */
function apart(line: string): string {
  return line
    .replace(/(?<!\p{L})\p{Ll}+/gu, " ")
    .replace(/(\p{L}+)kenntnisse/giu, "$1")
    .replace(/ภาษา(?:อังกฤษ|ไทย|เยอรมัน|จีน|ญี่ปุ่น)/g, " $& ");
}
