import type { AtsSeniority } from "../../contract/ats";

/** What a title says about the level; the first that applies. */
const IN_TITLE: { level: AtsSeniority; words: RegExp }[] = [
  {
    level: "Staff",
    words: /\b(?:staff (?:software |data |product )?(?:engineer|designer|scientist|developer)|principal)\b/i,
  },
  {
    level: "Lead",
    words:
      /\b(?:head|lead|leader|director|chief|vp|vice president|supervisor|c[efto]o)\b|(?<!an)(?:leiter|leitung)|direktor|(?<=\p{L})(?<!sous)chef(?:in)?(?!\p{L})|หัวหน้า|ผู้อำนวยการ/iu,
  },
  { level: "Senior", words: /\b(?:senior|sr)\b|อาวุโส/i },
  {
    level: "Junior",
    words:
      /\b(?:junior|jr|intern|trainee|apprentice|graduate|working student)\b|praktikant|werkstudent|auszubildende|azubi|ฝึกงาน/i,
  },
];
const YEARS_TO_SENIOR = 6;
const YEARS_TO_MID = 2;

/** The level that a title names; empty where it names none. */
export const levelNamedIn = (title: string): AtsSeniority | "" =>
  IN_TITLE.find(({ words }) => words.test(title))?.level ?? "";

/** The level by the present title, else by the years worked, as jobs are compared; empty when neither is known. */
export function seniorityOf(title: string, years: number | null): AtsSeniority | "" {
  const named = levelNamedIn(title);
  if (named || years === null) return named;
  if (years >= YEARS_TO_SENIOR) return "Senior";
  return years >= YEARS_TO_MID ? "Mid" : "Junior";
}
