// What decides a hiring and stands in a résumé only by a shared word: leading people, practice, a paper that must be recent.

import type { Facts } from "../evidence/facts";
import { showsGuiding } from "../jobs/match/guiding";
import { tellerOf } from "../jobs/match/tellers";
import { guidesOthers } from "../text/guides-others";

/** "Renewed within the last three years", "nicht älter als 2 Jahre" */
const RECENT =
  /,? ?(?:(?:renewed|obtained|issued|completed|taken|dated) )?(?:(?:with)?in the (?:last|past)|not older than|nicht älter als|(?:in|innerhalb) (?:den|der) letzten|ไม่เกิน) ?(\S+) (?:years?|jahren?|ปี)/iu;
const NUMBERS = ["one", "two", "three", "four", "five"];
const PRACTICE =
  /^(?:(?:proven|some|previous|recent|erste|mehrjährige|einschlägige) )*(?:experience|erfahrung(?:en)?|praxis|berufserfahrung) (?:(?:of|in|with|as|im|mit|als|bei) )?|^(?:มี)?ประสบการณ์/iu;

/** An employer who wants a team led looks first for how large the last one was. */
export const LEADS_A_TEAM =
  /(?<!\p{L})(?:lead(?:ing)?|manag(?:e|ing)|supervis(?:e|ing)|führ(?:en|st|ung)|leit(?:en|est|ung))(?!\p{L}).*(?<!\p{L})(?:teams?|staff|crews?|people|employees|aides|personen|mitarbeit\p{L}*|leuten?)(?!\p{L})|führungserfahrung|(?:ดูแล|ควบคุม|บริหาร)ทีม/iu;
const YEAR = /(?<!\d)(?:19|20|25)\d\d(?!\d)/g;
const saysHowMany = (line: string) => guidesOthers(line) && /\d/.test(line.replace(YEAR, ""));

/** Whether the career shows it for certain. In doubt the person is asked. */
export function isSurelyShown(term: string, { roles, sections, certificates, education }: Facts, today: Date): boolean {
  const jobs = [...roles, ...sections.flatMap(({ entries }) => entries)];
  const work = jobs.flatMap(({ title, statements }) => [title, ...statements.map(({ claim }) => claim)]);
  const [recent, within = ""] = RECENT.exec(term) ?? [];
  if (recent) {
    const years = Number(within) || NUMBERS.indexOf(within.toLowerCase()) + 1;
    const dates = certificates
      .filter((paper) => tellerOf([paper])(term.replace(recent, "")))
      .flatMap((paper) => (paper.match(/(?<!\d)20\d\d(?!\d)/g) ?? []).map(Number));
    return !years || Math.max(0, ...dates) > today.getFullYear() - years;
  }
  if (guidesOthers(term)) {
    const isShown = showsGuiding(term, { titles: jobs.map(({ title }) => title), lines: work });
    return isShown && (!LEADS_A_TEAM.test(term) || work.some(saysHowMany));
  }
  const asked = term.replace(PRACTICE, "");
  if (asked === term || !asked) return true;
  // A course of two days is no practice.
  const courses = [...certificates, ...education.map(({ title }) => title)];
  return tellerOf(work)(asked) || !tellerOf(courses)(asked);
}
