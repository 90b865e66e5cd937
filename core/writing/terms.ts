// Skills and languages under their names in a document's language. These are words of a list, not the person's sentences.

import type { PairItem } from "../contract/resume";
import { isNameInOtherScript } from "../reading/person/scripts";
import { twoLetterCodes } from "../reading/words/codes";
import type { LanguageCode } from "../text/language";
import { atsNorm } from "../text/plain";
import { isThai } from "../text/thai";
import { lettersOf } from "../text/words";
import { occupationOf } from "../trades/occupations";
import { skillName, skillOf } from "../trades/skills/vocabulary";
import { titlesIn } from "../trades/trade";
import { capitalised } from "../wording/rule";

/** As it is where the language has this very word for the skill, and nothing for a term that no table knows. */
export function skillIn(term: string, language: LanguageCode): string | undefined {
  const skill = skillOf(term);
  const isOfLanguage = skill?.names[language].some((name) => atsNorm(name) === atsNorm(term));
  return isOfLanguage ? term : skill && skillName(skill, language);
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

/** Only the commonest title of a trade has a surely equal one. A German one would have to know whether it is a man's. */
function titleIn(title: string, language: LanguageCode): string | undefined {
  const trade = language === "de" ? undefined : occupationOf(title);
  const spellings = [title, title.replace(/in$/, "")].map(lettersOf);
  const isItsName = [trade?.en, trade?.de, trade?.th].some((list) =>
    spellings.includes(lettersOf(titlesIn(list)[0] ?? "")),
  );
  return trade && isItsName ? capitalised(titlesIn(trade[language])[0] ?? title) : undefined;
}

/** What a résumé says of the person besides their work. */
const DETAILS: Record<LanguageCode, string>[] = [
  { en: "Date of birth", de: "Geburtsdatum", th: "วันเกิด" },
  { en: "Place of birth", de: "Geburtsort", th: "สถานที่เกิด" },
  { en: "Age", de: "Alter", th: "อายุ" },
  { en: "Gender", de: "Geschlecht", th: "เพศ" },
  { en: "Nationality", de: "Staatsangehörigkeit", th: "สัญชาติ" },
  { en: "Religion", de: "Religion", th: "ศาสนา" },
  { en: "Marital status", de: "Familienstand", th: "สถานภาพ" },
  { en: "single", de: "ledig", th: "โสด" },
  { en: "married", de: "verheiratet", th: "สมรส" },
  { en: "Height", de: "Größe", th: "ส่วนสูง" },
  { en: "Weight", de: "Gewicht", th: "น้ำหนัก" },
  { en: "Address", de: "Anschrift", th: "ที่อยู่" },
  { en: "Driving licence", de: "Führerschein", th: "ใบขับขี่" },
];

const MARITAL_STATUS =
  /^(?:single|married|divorced|widowed|ledig|verheiratet|geschieden|verwitwet|getrennt lebend|โสด|สมรส|แต่งงาน|หย่า|หม้าย)(?![\p{L}])/iu;

interface OfWhom {
  name: string;
  isSwiss: boolean;
  language: LanguageCode;
}

/** Among details with a label "ledig" wants one too, and so does a Thai name in Latin letters. A Swiss form has its own word for the status. */
export function labelOfDetail(text: string, { name, isSwiss, language }: OfWhom): string {
  if (language === "th" && !isThai(text) && isNameInOtherScript(name, text)) return "ชื่อภาษาอังกฤษ";
  if (!MARITAL_STATUS.test(text)) return "";
  return isSwiss && language === "de" ? "Zivilstand" : (detailIn("Marital status", language) ?? "");
}

const CHILDREN =
  /^(?:(?:\p{L}+|\d{1,2}) )?(?:child(?:ren)?|sons?|daughters?|kind(?:er)?|söhne?|sohn|töchter|tochter)(?!\p{L})|^(?:ไม่มี|มี)?(?:บุตร|ลูก)/iu;

/** "1 child" without a label of its own goes on behind "married". */
export const goesOnStatus = ({ label, value }: PairItem, before: PairItem | undefined): before is PairItem =>
  label === "" && CHILDREN.test(value) && before !== undefined && MARITAL_STATUS.test(before.value);

/** "ส่วนสูง / น้ำหนัก" names two of them. */
function detailIn(text: string, language: LanguageCode): string | undefined {
  const rows = text
    .split(" / ")
    .map((part) => DETAILS.find((row) => Object.values(row).some((name) => atsNorm(name) === atsNorm(part))));
  return rows.includes(undefined) ? undefined : rows.map((row) => row?.[language]).join(" / ");
}

/** What our tables call it, be it a skill, a level, a title or a detail of the person. */
export const labelIn = (text: string, language: LanguageCode): string | undefined =>
  skillIn(text, language) ?? levelIn(text, language) ?? titleIn(text, language) ?? detailIn(text, language);

/** A level that nobody is hired for. */
export const BEGINNER = /basic|beginner|grund|พื้นฐาน|เบื้องต้น|พอใช้|เล็กน้อย|นิดหน่อย/i;
