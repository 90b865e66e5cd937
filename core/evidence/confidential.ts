import type { LanguageCode } from "../text/language";
import { namesAccount, namesBirthdays, namesCard, namesSomebodyInCare, namesThaiId } from "./others-data";

type Names = Record<LanguageCode, string>;

/** What should not leave a company. A warning names the kind and never repeats what was found. */
const OF_THE_EMPLOYER: { signs: RegExp; name: Names }[] = [
  {
    // "Password reset: cut tickets by half" is work, not a password.
    signs:
      /(?:\b(?:password|passwd|pwd|passwort|kennwort)|รหัสผ่าน) ?(?:[:=] ?\S{4}|(?:is|ist|lautet|คือ) (?=\S{0,30}\d)\S{6})|:\/\/[^\s:/@]{1,64}:[^\s/@]{1,64}@/i,
    name: { en: "a password", de: "ein Passwort", th: "รหัสผ่าน" },
  },
  {
    signs:
      /-----BEGIN [A-Z ]{0,20}PRIVATE KEY|\b(?:AKIA[A-Z\d]{16}|[sr]k[-_](?:live_|test_|proj-)?[A-Za-z\d]{16}|gh[pousr]_[A-Za-z\d]{20}|xox[abp]-[\w-]{10}|AIza[\w-]{30}|eyJ[\w-]{10,200}\.eyJ)|(?:[Aa][Pp][Ii][ _-]?[Kk][Ee][Yy]|[Ss]ecret|SECRET|[Tt]oken|TOKEN)["']? ?[:=] ?["']?(?=[\w/+-]{0,40}\d)[\w/+-]{12}/,
    name: { en: "an API key or token", de: "ein API-Schlüssel oder Token", th: "คีย์ API หรือโทเคน" },
  },
  {
    signs:
      /[a-z\d]\.(?:internal|intern|intranet|corp|local|lan)(?![\w@-])|\/\/(?:intranet|localhost)\b|(?<![\d.])(?:10\.\d{1,3}|192\.168|172\.(?:1[6-9]|2\d|3[01]))\.\d{1,3}\.\d{1,3}(?!\.?\d)/,
    name: { en: "an internal URL", de: "eine interne Adresse", th: "ลิงก์ภายในองค์กร" },
  },
  {
    // As a mark only: "handled confidential records" is a line of many honest résumés.
    signs:
      /\b(?:CONFIDENTIAL|VERTRAULICH)\b|^[ [(*]{0,4}(?:[Cc]onfidential|[Vv]ertraulich) ?(?:[\]):*–-]|$)|(?:[Ss]trictly|[Cc]ompany) [Cc]onfidential|[Ss]treng vertraulich|[Ii]nternal [Uu]se [Oo]nly|[Dd]o not (?:distribute|share)|[Nn]ur für den internen Gebrauch|เอกสารลับ|ลับเฉพาะ|ห้ามเผยแพร่/m,
    name: { en: "text marked confidential", de: "als vertraulich gekennzeichneter Text", th: "ข้อความที่ระบุว่าเป็นความลับ" },
  },
];

const OF_OTHER_PEOPLE: { isIn: (text: string) => boolean; name: Names }[] = [
  {
    isIn: namesSomebodyInCare,
    name: {
      en: "a patient or customer by name, with private details",
      de: "ein namentlich genannter Patient oder Kunde mit privaten Angaben",
      th: "ชื่อผู้ป่วยหรือลูกค้าพร้อมข้อมูลส่วนตัว",
    },
  },
  {
    isIn: namesBirthdays,
    name: {
      en: "the dates of birth of several people",
      de: "die Geburtsdaten mehrerer Personen",
      th: "วันเกิดของหลายคน",
    },
  },
  { isIn: namesAccount, name: { en: "a bank account number", de: "eine Kontonummer", th: "เลขบัญชีธนาคาร" } },
  { isIn: namesCard, name: { en: "a payment card number", de: "eine Kartennummer", th: "หมายเลขบัตรชำระเงิน" } },
  {
    isIn: namesThaiId,
    name: { en: "a Thai ID number", de: "eine thailändische Ausweisnummer", th: "เลขประจำตัวประชาชน" },
  },
];

export function confidentialWarnings(text: string, language: LanguageCode = "en"): string[] {
  return [
    ...OF_THE_EMPLOYER.filter(({ signs }) => signs.test(text)),
    ...OF_OTHER_PEOPLE.filter(({ isIn }) => isIn(text)),
  ].map(({ name }) => name[language]);
}
