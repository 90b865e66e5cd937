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
  if (guidesOthers(term)) return showsGuiding(term, { titles: jobs.map(({ title }) => title), lines: work });
  const asked = term.replace(PRACTICE, "");
  if (asked === term || !asked) return true;
  // A course of two days is no practice.
  const courses = [...certificates, ...education.map(({ title }) => title)];
  return tellerOf(work)(asked) || !tellerOf(courses)(asked);
}
