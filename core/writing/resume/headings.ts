/*
 * Holds the fixed wording of a résumé in English, German and Thai: the headings of its sections
 * and the names of its kinds. The tables are typed as full records, so a new part, kind or
 * language does not compile until it has its words everywhere. Whether a section tells something
 * is judged by its id and not by its printed heading, so the answer does not change with the words
 * of the heading.
 */
import type { ResumeKind } from "../../contract/deliverable";
import { NAMED } from "../../evidence/further-sections";
import { GATHERED } from "../../evidence/gathered";
import type { SectionKind } from "../../reading/reading";
import type { LanguageCode } from "../../text/language";

/**
 * A section read as "other" has no fixed heading here; three parts that are no kind of section in
 * a reading are added instead.
 */
export type Part = Exclude<SectionKind, "other"> | "further" | "additional" | "personal";

/**
 * The role stays the same in every language while the words change. It does not identify a part:
 * awards, publications and volunteering, among others, share "other".
 */
interface Heading extends Record<LanguageCode, string> {
  /** What the designs know the section by. */
  role: string;
}

/** The headings that hiring software knows best. */
export const HEADINGS: Record<Part, Heading> = {
  contact: { role: "contact", en: "Contact", de: "Kontakt", th: "ข้อมูลติดต่อ" },
  summary: { role: "summary", en: "Summary", de: "Profil", th: "ประวัติโดยย่อ" },
  experience: { role: "experience", en: "Experience", de: "Berufserfahrung", th: "ประสบการณ์การทำงาน" },
  further: { role: "other", en: "Further Achievements", de: "Weitere Leistungen", th: "ผลงานอื่น ๆ" },
  additional: { role: "other", ...GATHERED.additional },
  education: { role: "education", en: "Education", de: "Ausbildung", th: "การศึกษา" },
  skills: { role: "skills", ...NAMED.skills },
  languages: { role: "languages", ...NAMED.languages },
  certificates: { role: "certifications", ...NAMED.certificates },
  projects: { role: "projects", en: "Projects", de: "Projekte", th: "โครงการ" },
  volunteering: { role: "other", en: "Volunteering", de: "Ehrenamt", th: "งานอาสาสมัคร" },
  awards: { role: "other", en: "Awards", de: "Auszeichnungen", th: "รางวัล" },
  publications: { role: "other", en: "Publications", de: "Veröffentlichungen", th: "ผลงานตีพิมพ์" },
  interests: { role: "interests", en: "Interests", de: "Interessen", th: "ความสนใจ" },
  references: { role: "references", en: "References", de: "Referenzen", th: "บุคคลอ้างอิง" },
  personal: { role: "other", ...GATHERED.personal },
};

/** People head these themselves; no résumé has to have them. */
export const OTHER_HEADINGS: Record<LanguageCode, string>[] = [
  { en: "Internship", de: "Praktikum", th: "การฝึกงาน" },
  { en: "Internships", de: "Praktika", th: "การฝึกงาน" },
  { en: "Activities", de: "Aktivitäten", th: "กิจกรรม" },
  { en: "Training", de: "Schulungen", th: "การฝึกอบรม" },
  { en: "Other", de: "Sonstiges", th: "อื่น ๆ" },
  { en: "Others", de: "Sonstiges", th: "อื่น ๆ" },
];

/**
 * Whether a section tells something, by its id. The others name people, papers and places, which are no model's to word;
 * neither are pastimes, unless in another language.
 */
export const isTold = (section: string, isForeign: boolean): boolean =>
  /^(?:summary|further|additional|projects|volunteering)\b/.test(section) || (isForeign && section === "interests");

/**
 * Also the second half of the title that resumeTitle builds.
 */
export const RESUME_NAMES: Record<ResumeKind, Record<LanguageCode, string>> = {
  ats_resume: { en: "ATS resume", de: "ATS-Lebenslauf", th: "เรซูเม่สำหรับ ATS" },
  recruiter_resume: { en: "Resume", de: "Lebenslauf", th: "เรซูเม่" },
  tailored_resume: { en: "Tailored resume", de: "Angepasster Lebenslauf", th: "เรซูเม่ที่ปรับตามงาน" },
};

/**
 * A blank name is dropped together with its dash: "Ada Example" gives "Ada Example – Resume" for
 * an English recruiter_resume, and a name of spaces gives just "Resume".
 */
export const resumeTitle = (name: string, kind: ResumeKind, language: LanguageCode) =>
  [name.trim(), RESUME_NAMES[kind][language]].filter(Boolean).join(" – ");
