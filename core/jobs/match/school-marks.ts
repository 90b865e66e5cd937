// "GCSE grade C/4 or above in English and Maths", and whether a résumé shows it: "8 GCSEs including English (B), Maths (C)".

/** Letters and their figures, the best first. */
const MARKS = [/^[A789]$/, /^[B65]$/, /^[C4]$/, /^[D3]$/, /^[E2]$/, /^[FG1]$/];
const rankOf = (mark = "") => MARKS.findIndex((one) => one.test(mark));

/** Of "grades 9 to 4" the last is enough. */
const ASKED = /(?<!\p{L})grades? (?:(?:[A-G]|[1-9])\*? ?(?:[-–/]|to) ?)?([A-G]|[1-9])(?![\p{L}\d])/iu;

/** "Grade C or above in English": a subject at school, and neither a language nor shown by its name. */
const GRADE = /(?<!\p{L})(?:grades? [A-G\d]|GCSEs?|notendurchschnitt|mindestnote)|เกรดเฉลี่ย/iu;
export const asksForMarks = (demand: string) => GRADE.test(demand);

export function showsMarks(text: string): (demand: string) => boolean {
  return (demand) => {
    const [, asked] = ASKED.exec(demand) ?? [];
    const names = demand.match(/(?<!\p{L})(?!Grades?)\p{Lu}\p{Ll}{3,}/gu) ?? [];
    return (
      names.length > 0 &&
      names.every((name) => {
        const own = new RegExp(`(?<!\\p{L})${name}(?: \\p{Lu}\\p{Ll}+)?:? \\(?([A-G]|[1-9])(?![\\p{L}\\d])`, "u").exec(
          text,
        )?.[1];
        return rankOf(own) >= 0 && rankOf(own) <= rankOf(asked?.toUpperCase());
      })
    );
  };
}
