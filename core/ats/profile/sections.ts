/*
 * Sorts the lines of a résumé into sections in a single pass. A heading switches the current
 * section and is itself dropped; other lines go to the section that is open, which is the header
 * until the first heading appears.
 */
import { skillsNamedIn } from "../../reading/skills/vocabulary";
import { languagesIn } from "../../reading/words/languages";
import { type ProfileSection, sectionOf } from "./section-headings";

export type ProfileSections = Record<ProfileSection, string[]>;

/** "Dortmund, den 02.12.2024": where German résumés are signed. */
const SIGNATURE = /^\p{Lu}[\p{L} ()-]+,\s*(?:den\s+)?\d{1,2}\.\s?(?:\d{1,2}\.|\p{L}+)\s?\d{4}$/u;
/**
 * Matches "Seite 2 von 3" as well as a bare "2/3".
 */
const PAGE_NUMBER = /^(?:page |seite |หน้า )?\d+ ?(?:\/|of|von) ?\d+$/i;
const INLINE_HEADING = /^([^:]{3,40}):\s+(\S.*)$/;

export function profileSections(lines: readonly string[]): ProfileSections {
  const sections: ProfileSections = {
    header: [],
    summary: [],
    experience: [],
    education: [],
    skills: [],
    certifications: [],
    languages: [],
    projects: [],
    activities: [],
    other: [],
  };
  // Takes at least three known headings in capitals as proof of the style; only then may an
  // unknown line in capitals close a list.
  const inCapitals = lines.filter((line) => isCapitals(line) && sectionOf(line)).length > 2;
  let current: ProfileSection = "header";
  for (const line of lines) {
    const [, label = "", content = ""] = INLINE_HEADING.exec(line) ?? [];
    const section = sectionOf(line);
    const labelled = sectionOf(label);
    // "Languages: Thai, English" adds its content to the languages without closing the section
    // around it.
    if (section) current = section;
    else if (labelled === "languages" && languagesIn(content).length) sections.languages.push(content);
    else if (inCapitals && LISTS.has(current) && isCapitals(line) && !skillsNamedIn(line).length) current = "other";
    else if (!SIGNATURE.test(line) && !PAGE_NUMBER.test(line)) sections[current].push(line);
  }
  return sections;
}

/** Where a line in capitals, in a résumé that sets its headings so, is a heading nobody knows, or "MATLAB". */
const LISTS: ReadonlySet<ProfileSection> = new Set(["skills", "languages", "certifications"]);

/**
 * Six characters are the least, so "MATLAB" passes and "EXCEL" does not; a digit rules a line out.
 */
function isCapitals(line: string): boolean {
  return line.length > 5 && line === line.toUpperCase() && /^\p{Lu}[\p{Lu} &]+$/u.test(line);
}
