// Skills and languages under their names in a document's language. These are words of a list, not the person's sentences.

import { skillName } from "../evidence/demand";
import { type Skill, skillOf } from "../reading/skills/vocabulary";
import { twoLetterCodes } from "../reading/words/codes";
import type { LanguageCode } from "../text/language";
import { atsNorm } from "../text/plain";

/** A product has one name everywhere. */
export const isProduct = (skill: Skill) => skill.de === skill.name && skill.th === skill.name;

/** Nothing for a term that is only a near word of a skill: "valuation" is not "Finanzmodellierung". */
export function skillIn(term: string, language: LanguageCode): string | undefined {
  const skill = skillOf(term);
  if (!skill) return undefined;
  if (isProduct(skill)) return term;
  const isItsName = [skill.name, skill.de, skill.th].some((name) => atsNorm(name) === atsNorm(term));
  return isItsName ? skillName(skill, language) : undefined;
}

let codes: Map<string | undefined, string> | undefined;

export function languageIn(englishName: string, language: LanguageCode): string | undefined {
  const names = (of: LanguageCode) => new Intl.DisplayNames([of], { type: "language", fallback: "none" });
  if (!codes) {
    const english = names("en");
    codes = new Map(twoLetterCodes().map((code) => [english.of(code.toLowerCase()), code.toLowerCase()]));
  }
  const code = codes.get(englishName);
  return code && names(language).of(code);
}

const LEVELS: Record<LanguageCode, string>[] = [
  { en: "native", de: "Muttersprache", th: "ภาษาแม่" },
  { en: "mother tongue", de: "Muttersprache", th: "ภาษาแม่" },
  { en: "fluent", de: "fließend", th: "คล่องแคล่ว" },
  { en: "business fluent", de: "verhandlungssicher", th: "ระดับเจรจาธุรกิจ" },
  { en: "very good", de: "sehr gut", th: "ดีมาก" },
  { en: "good", de: "gut", th: "ดี" },
  { en: "advanced", de: "fortgeschritten", th: "ระดับสูง" },
  { en: "intermediate", de: "Mittelstufe", th: "ปานกลาง" },
  { en: "basic", de: "Grundkenntnisse", th: "พื้นฐาน" },
];

export function levelIn(level: string, language: LanguageCode): string | undefined {
  if (/^[ABC][12]$/.test(level)) return level;
  return LEVELS.find((row) => Object.values(row).some((name) => atsNorm(name) === atsNorm(level)))?.[language];
}
