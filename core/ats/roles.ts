import { ATS_RANGE } from "../text/dates";
import { linesOf, textOf } from "../text/plain";
import { isThai } from "../text/thai";
import { isJobTitle, TIME_OFF } from "../trades/titles";
import { atsSections } from "./headings";
import { withPresent } from "./range-style";

export interface RoleInText {
  title: string;
  org: string;
  /** As written. */
  start: string;
  end: string;
}

const EDGE = /^[\s:·|,–-]+|(?<![\s:·|,–-])[\s:·|,–-]+$/g;
const BETWEEN_TITLE_AND_EMPLOYER = /(?:(?<!\s)\s+)?[,·|@]\s*|(?<!\s)\s+at\s+/i;

/** "ปี 2562 ถึงตอนนี้", "Seasons 2008–2012", "seit 2019": they belong to the dates. */
const OF_DATES = /^(?:ปี|พ\.ศ\.|years?|seasons?|jahre?|saisons?|from|since|von|seit)$/i;

/** "Elternzeit", "นักบัญชี": a whole name where other languages take several words. */
const isOneWord = (text: string) => TIME_OFF.test(text) || (isThai(text) && isJobTitle(text));

export function atsRolesFromText(text: string): RoleInText[] {
  return rolesFromLines(atsSections(linesOf(textOf(text))).experience ?? []);
}

/**
 * The role stands beside its dates, or, where there is at most a place beside them, on the line above; on the one below in a
 * section that begins with dates.
 */
export function rolesFromLines(written: readonly string[]): RoleInText[] {
  const lines = written.map(withPresent);
  const besideDates = (line: string) => line.replace(ATS_RANGE, "").replace(EDGE, "").replace(OF_DATES, "");
  const away = besideDates(lines[0] ?? "-") === "" ? 1 : -1;
  return lines.flatMap((line, i) => {
    const [range] = line.matchAll(ATS_RANGE);
    if (!range) return [];
    const [matched, start = "", end = ""] = range;
    const beside = line.replace(matched, "").replace(EDGE, "");
    const role = /\S\s+\S/.test(beside) || isOneWord(beside) ? beside : (lines[i + away] ?? "");
    const [title, org = ""] = role.replace(EDGE, "").split(BETWEEN_TITLE_AND_EMPLOYER);
    return [{ title: title || role, org, start, end }];
  });
}
