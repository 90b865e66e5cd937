import type { AtsSectionKey } from "../../contract/ats";
import { isJobTitle } from "../../reading/words/job-titles";
import { atsHeadingOf, headingText } from "../headings";

/**
 * "header" is what introduces the person. No field of the profile is read from the last two: "activities" stand in the
 * course of a résumé as jobs do, "other" at its edge.
 */
export type ProfileSection = AtsSectionKey | "header" | "activities" | "other";

/** Headings that people use beside the standard ones. */
// biome-ignore format: one row a section
const MORE_HEADINGS: { section: ProfileSection; names: string[] }[] = [
  { section: "header", names: [
    "contact", "contact details", "contact information", "personal details", "personal information", "personal data",
    "kontakt", "kontaktdaten", "persönliche daten", "persönliche angaben", "persönliches", "zur person",
    "ข้อมูลติดต่อ", "ข้อมูลส่วนตัว", "ประวัติส่วนตัว", "ติดต่อ",
  ] },
  { section: "summary", names: [
    "personal profile", "executive summary", "career summary", "profile summary", "summary of qualifications",
    "berufliches profil", "berufsziel", "จุดมุ่งหมายในอาชีพ", "เป้าหมายในอาชีพ", "ข้อมูลโดยสรุป",
  ] },
  { section: "experience", names: [
    "appointments", "academic appointments", "positions", "positions held", "professional background",
    "relevant positions", "where i have worked", "where i've worked", "my journey", "internships",
    "berufliche stationen", "berufliche tätigkeiten", "berufstätigkeit", "stationen", "praktika",
    "ประวัติการทำงาน", "การทำงาน", "ประวัติการฝึกงาน",
  ] },
  { section: "skills", names: [
    "toolbox", "software", "it skills", "computer skills", "professional skills", "hard skills", "soft skills",
    "what i bring", "skill set", "edv", "it", "weitere kenntnisse", "besondere kenntnisse", "stärken",
  ] },
  { section: "education", names: ["schooling", "studies", "academic history", "schule", "schule und studium", "aus- und weiterbildung"] },
  { section: "languages", names: ["language", "sprache", "ทักษะภาษา", "ทักษะทางภาษา", "ความสามารถทางภาษา"] },
  { section: "certifications", names: ["certification", "qualifications and certificates", "ประกาศนียบัตร", "ใบประกาศนียบัตร"] },
  { section: "activities", names: [
    "activities", "awards", "honours", "honors", "honors and awards", "grants", "grants and awards", "publications",
    "selected publications", "patents", "talks", "conference talks", "presentations", "conferences", "teaching",
    "volunteering", "volunteer work", "military service",
    "auszeichnungen", "publikationen", "veröffentlichungen", "vorträge", "ehrenamt", "ehrenamtliches engagement",
    "engagement", "wehrdienst", "zivildienst",
    "กิจกรรม", "รางวัล", "จิตอาสา",
  ] },
  { section: "other", names: [
    "references", "referees", "interests", "hobbies", "hobbies and interests", "hobbies & interests", "memberships",
    "professional memberships", "declaration", "additional information",
    "referenzen", "interessen", "hobbys", "mitgliedschaften", "sonstiges",
    "บุคคลอ้างอิง", "งานอดิเรก", "ความสนใจ",
  ] },
];

const MORE = new Map(
  MORE_HEADINGS.flatMap(({ section, names }) => names.map((name) => [headingText(name), section] as const)),
);

/** "Experience with SQL", "Ausbildung zum Tischler": words that go on with a sentence. */
const GOES_ON = /\s(?:with|in|at|as|for|of|to|der|des|zum|zur|als|bei|im|mit|für)\s/i;

/** The section that a line opens. Stricter than the check's reading: a list, a sentence or a job opens none. */
export function sectionOf(line: string): ProfileSection | null {
  if (/^[•*·▪◦-]|[,;.]/.test(line)) return null;
  const more = MORE.get(headingText(line).replace(/^[^\p{L}]+|[^\p{L}\p{M}]+$/gu, ""));
  if (more) return more;
  return GOES_ON.test(line) || isJobTitle(line) ? null : atsHeadingOf(line);
}
