/*
 * Recognises section headings in English, German and Thai, and cuts the lines of a résumé into
 * sections by them. Names and lines are brought into one common form, then atsHeadingOf tries ever
 * looser matches: an exact name, a name that opens the line, one that ends it, and last the
 * heading words shared with the reading code. atsSections walks the lines once with that answer
 * and fills the list of the section it is in, while headedSections only collects which sections
 * are headed.
 */
import type { AtsSectionKey } from "../contract/ats";
import type { SectionKind } from "../reading/reading";
import { isInOwnWords, knownHeading } from "../reading/sections/heading-words";
import { atsNorm, withoutThaiMarks } from "../text/plain";

/** The names under which résumés head their sections. The order decides ties. */
// biome-ignore format: one row a section
export const ATS_HEADINGS: { key: AtsSectionKey; names: string[] }[] = [
  { key: "summary", names: [
    "summary", "professional summary", "profile", "professional profile", "career profile", "about me", "about",
    "objective", "career objective", "personal statement",
    "profil", "kurzprofil", "berufsprofil", "über mich", "zusammenfassung", "persönliches profil",
    "berufsziel", "zu meiner person",
    "สรุป", "เกี่ยวกับฉัน", "ประวัติโดยย่อ", "เกี่ยวกับผม", "แนะนำตัว", "โปรไฟล์", "ข้อมูลโดยสรุป", "สรุปประวัติ", "สรุปประสบการณ์",
    "จุดมุ่งหมาย", "จุดมุ่งหมายในการทำงาน", "จุดมุ่งหมายในอาชีพ", "เป้าหมายในการทำงาน", "เป้าหมายในอาชีพ", "วัตถุประสงค์ในการทำงาน",
  ] },
  { key: "experience", names: [
    "experience", "work experience", "professional experience", "employment", "employment history", "work history",
    "career history", "relevant experience", "career",
    "berufserfahrung", "berufliche erfahrung", "beruflicher werdegang", "werdegang", "praxiserfahrung", "berufspraxis",
    "beruflicher hintergrund", "berufserfahrungen", "arbeitserfahrung", "praktische erfahrung", "praktische erfahrungen",
    "berufstätigkeit", "berufliche tätigkeit", "berufliche tätigkeiten", "berufliche stationen", "berufliche laufbahn",
    "beruflicher lebenslauf", "berufsweg", "beruf", "berufliches",
    "ประสบการณ์การทำงาน", "ประสบการณ์ทำงาน", "ประสบการณ์", "ประวัติการทำงาน", "ประวัติการทำงานและฝึกงาน", "ประวัติงาน",
    "การทำงาน", "ประสบการณ์วิชาชีพ", "ประสบการณ์ทางวิชาชีพ", "ประสบการณ์ฝึกงาน", "งาน", "ประสบการณ์การฝึกงาน", "ประวัติการฝึกงาน",
  ] },
  { key: "education", names: [
    "education", "academic background", "education and training", "academic qualifications", "qualifications",
    "education & training",
    "ausbildung", "bildung", "bildungsweg", "studium", "schulbildung", "akademische ausbildung",
    "schule", "schulischer werdegang", "akademischer werdegang", "berufsausbildung", "schul- und berufsausbildung",
    "schul- und hochschulbildung", "hochschulstudium", "hochschulbildung", "aus- und weiterbildung",
    "การศึกษา", "ประวัติการศึกษา", "วุฒิการศึกษา", "ข้อมูลการศึกษา", "ประวัติด้านการศึกษา",
  ] },
  { key: "skills", names: [
    "skills", "technical skills", "key skills", "core skills", "core competencies", "competencies", "expertise",
    "areas of expertise", "skills & tools", "skills and tools", "tools", "technologies", "tech stack",
    "kenntnisse", "fähigkeiten", "kompetenzen", "fachkenntnisse", "it-kenntnisse", "edv-kenntnisse",
    "kernkompetenzen", "skills und tools",
    "qualifikationen", "stärken", "edv", "sonstige kenntnisse", "besondere fähigkeiten",
    "ทักษะ", "ความสามารถ", "ทักษะและความสามารถ", "ทักษะความสามารถ", "ความสามารถพิเศษ", "ทักษะพิเศษ", "ความสามารถและทักษะ",
    "ทักษะวิชาชีพ", "ทักษะทางวิชาชีพ", "ทักษะการทำงาน", "ทักษะคอมพิวเตอร์", "ทักษะด้านคอมพิวเตอร์", "ความสามารถด้านคอมพิวเตอร์",
    "ความเชี่ยวชาญ", "ความรู้ความสามารถ", "ความรู้และทักษะ",
  ] },
  { key: "certifications", names: [
    "certifications", "certificates", "licenses", "licenses & certifications", "licenses and certifications",
    "courses", "training",
    "zertifikate", "zertifizierungen", "weiterbildung", "weiterbildungen", "fortbildungen",
    "fortbildung", "kurse", "lehrgänge", "seminare", "schulungen", "lizenzen",
    "ใบรับรอง", "การฝึกอบรม", "การอบรม", "ประวัติการอบรม", "ประวัติการฝึกอบรม", "ใบรับรองและการอบรม", "ใบรับรองและการฝึกอบรม",
    "ประกาศนียบัตร", "ใบประกาศนียบัตร", "ใบอนุญาต", "ใบอนุญาตประกอบวิชาชีพ",
  ] },
  { key: "languages", names: [
    "languages", "language skills", "sprachen", "sprachkenntnisse",
    "fremdsprachen", "fremdsprachenkenntnisse",
    "ภาษา", "ทักษะภาษา", "ทักษะทางภาษา", "ทักษะด้านภาษา", "ความสามารถทางภาษา", "ความสามารถด้านภาษา",
  ] },
  { key: "projects", names: [
    "projects", "selected projects", "key projects",
    "projekte", "ausgewählte projekte",
    "โครงการ", "ผลงาน", "ผลงานที่ผ่านมา", "โปรเจกต์",
  ] },
];

/**
 * As a Record this must name every AtsSectionKey or it does not compile. ATS_HEADINGS is an array,
 * so a key without a row there goes unnoticed.
 */
export const SECTION_NAMES: Record<AtsSectionKey, string> = {
  experience: "Experience",
  education: "Education",
  skills: "Skills",
  summary: "Summary",
  certifications: "Certifications",
  languages: "Languages",
  projects: "Projects",
};

/** The lines of a résumé by section; "header" holds what stands before the first heading. */
export type SectionMap = { header: string[] } & Partial<Record<AtsSectionKey, string[]>>;

/**
 * Counted in characters of the stripped and normalised text; exactly this many still pass.
 */
const LONGEST_HEADING = 48;
const MOST_WORDS = 6;
/**
 * Brought into the compared form once, at load. Lines lose their Thai marks before they are
 * compared, so a name that kept its own could not equal them.
 */
const HEADINGS = ATS_HEADINGS.map(({ key, names }) => ({ key, names: names.map(headingText) }));
/**
 * The sections that a last word can decide, in the order in which they are tried: "Special
 * Projects & Skills" ends in one name and its first part in another, and goes to skills because
 * that stands before projects.
 */
const ENDING_KEYS: AtsSectionKey[] = ["experience", "skills", "projects", "education", "certifications"];

/** Names and lines in the form in which they are compared. */
function headingText(text: string): string {
  return withoutThaiMarks(atsNorm(text));
}

/** Whether a text is the usual name of a section and nothing more. */
export const isHeading = (text: string): boolean => HEADINGS.some(({ names }) => names.includes(headingText(text)));

export function atsHeadingOf(line: string): AtsSectionKey | null {
  // Takes bullets off the front and colons or dots off the end, so "■ Skills:" is compared as
  // "skills". The lookbehind lets a closing run match from its start only; without it a long row
  // of dots inside a line would be tried again from every dot.
  const text = headingText(line)
    .replace(/^[\s\-–•▪■●:|#]+/, "")
    .replace(/(?<![\s:|.])[\s:|.]+$/, "");
  if (!text || text.length > LONGEST_HEADING) return null;

  // Exact names come before any cutting, since some hold separators themselves: "schul- und
  // berufsausbildung" would be cut to "schul" below.
  const exact = HEADINGS.find(({ names }) => names.includes(text));
  if (exact) return exact.key;
  const words = text.split(" ").length;
  // Six words pass, seven do not. A closing "?" or "!" is still there to be seen, because the
  // trimming above leaves it.
  if (words > MOST_WORDS || /\d\d/.test(text) || /[!?]$/.test(text)) return null;

  // "Education & Certificates" gives "education". A line of separators alone gives the empty text,
  // which equals no name.
  const firstPart = text.split(/\s*(?:[&/+\-–—(]|\b(?:and|und)\b)\s*/).find(Boolean) ?? "";
  // "Training a panel of eight tasters" is work.
  const goesOn = looksLikeHeading(line);
  // Names under five characters, such as "edv", open no line here. The space behind the name keeps
  // "tools" from matching "toolsmith", and where two rows fit, the upper one wins.
  const opening = HEADINGS.find(({ names }) =>
    names.some((name) => name.length >= 5 && (name === firstPart || (goesOn && text.startsWith(`${name} `)))),
  );
  if (opening) return opening.key;

  // From here on the name stands last or the line is only made of known words, which is weaker
  // evidence, so the limit falls from six words to four.
  if (words > 4) return null;
  if (!looksLikeHeading(line)) return wordedHeading(line);
  // The space in front asks for a whole word: "Practical Data Skills" ends in one, "Upskills" does
  // not. The first part is tried too, so "Teaching Experience & Awards" is experience.
  const endsIn = (name: string) => name.length >= 6 && [text, firstPart].some((part) => part.endsWith(` ${name}`));
  return ENDING_KEYS.find((key) => HEADINGS.find((row) => row.key === key)?.names.some(endsIn)) ?? wordedHeading(line);
}

/** "Personal Profile", "Teaching experience": no usual name, but made of nothing but the words of headings. */
function wordedHeading(line: string): AtsSectionKey | null {
  // Looks at the line itself, as its capital counts here. Thai has no capitals, so any character
  // of its block will do; a bullet in front fails.
  const isUsual = /^[\p{Lu}\u0e00-\u0e7f]/u.test(line.trim()) && !isInOwnWords(line);
  const kind = isUsual ? knownHeading(line) : null;
  return kind && sectionOfKind(kind);
}

/** The section under its name here; null for one that the check does not ask for. */
export const sectionOfKind = (kind: SectionKind): AtsSectionKey | null =>
  HEADINGS.find(({ key }) => key === (kind === "certificates" ? "certifications" : kind))?.key ?? null;

/** The sections whose heading stands somewhere in the text, also where another column's text follows it. */
export function headedSections(lines: readonly string[]): Set<AtsSectionKey> {
  // Three spaces or more are taken for the gap between columns: "Skills   Experience" yields both
  // keys.
  const parts = lines.flatMap((line) => line.split(/\s{3,}/));
  return new Set(parts.flatMap((part) => atsHeadingOf(part) ?? []));
}

/** Mostly capitals, or a capital at every longer word. */
function looksLikeHeading(line: string): boolean {
  const letters = line.match(/\p{L}/gu)?.length ?? 0;
  const capitals = line.match(/\p{Lu}/gu)?.length ?? 0;
  // "WORK HISTORY (more)" has 11 capitals among 15 letters and passes. Without letters there is no
  // share to work out, and the words decide.
  if (letters && capitals / letters > 0.6) return true;
  // Short words such as "and" are let through in any case. A Thai word of more than three
  // characters fails for want of a capital, so Thai headings are found by the other steps of
  // atsHeadingOf.
  return line
    .trim()
    .split(/\s+/)
    .every((word) => word.length <= 3 || /^\p{Lu}/u.test(word));
}

/** "LANGUAGES: Marathi, Hindi", "Sprachen   Deutsch": a section of one line, wherever it stands. */
function listIn(line: string, sections: SectionMap): string[] | undefined {
  const [, label = "", list = ""] = /^([^:]{4,30}?)(?::\s*|\s{3,})(\S.*)/.exec(line) ?? [];
  const key = label ? atsHeadingOf(label) : null;
  // Other labels stay where they stand, since "Skills: SQL" may well be a line within a job.
  if (key !== "languages" || atsHeadingOf(list)) return undefined;
  sections[key] ??= [];
  return sections[key];
}

export function atsSections(lines: readonly string[]): SectionMap {
  const sections: SectionMap = { header: [] };
  let current: string[] = sections.header;
  for (const line of lines.map((line) => line.trim()).filter(Boolean)) {
    const key = atsHeadingOf(line);
    if (key) {
      // A heading seen before hands back its old list, so later lines are added and do not replace
      // the earlier ones. The heading itself is pushed nowhere.
      current = sections[key] ?? [];
      sections[key] = current;
    } else {
      // A line of languages goes to its own section, label included, but does not change the
      // current one: the lines after it go on where they were.
      (listIn(line, sections) ?? current).push(line);
    }
  }
  return sections;
}
