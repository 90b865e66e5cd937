// Personal data of other people, as far as a text shows it for certain: numbers with a check digit, and people who are
// named as somebody's patient or customer together with what concerns only them.

/** Both ends of a run of digits. */
const ALONE = (pattern: string) => new RegExp(`(?<![\\p{L}\\d])(?:${pattern})(?![\\p{L}\\d])`, "gu");

const IBAN = ALONE("[A-Z]{2}\\d{2}(?: ?[A-Z\\d]{4}){2,7}(?: ?[A-Z\\d]{1,3})?");
/** In its groups: every tenth order number would pass the sum. */
const CARD = ALONE("[3-6]\\d{3}([ -])\\d{4}\\1\\d{4}\\1\\d{4}");
const THAI_ID = ALONE("[1-8]([ -])\\d{4}\\1\\d{5}\\1\\d{2}\\1\\d");

const digitsOf = (text: string) => [...text.replace(/\D/g, "")].map(Number);

/** Letters stand for two digits, and the whole leaves 1 when it is divided by 97. */
function isIban(text: string): boolean {
  const plain = text.replace(/ /g, "");
  const moved = plain.slice(4) + plain.slice(0, 4);
  const digits = moved.replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55));
  return [...digits].reduce((rest, digit) => (rest * 10 + Number(digit)) % 97, 0) === 1;
}

function isCard(text: string): boolean {
  const sum = digitsOf(text)
    .reverse()
    .map((digit, at) => (at % 2 ? digit * 2 - (digit > 4 ? 9 : 0) : digit))
    .reduce((total, digit) => total + digit, 0);
  return sum % 10 === 0;
}

function isThaiId(text: string): boolean {
  const digits = digitsOf(text);
  const sum = digits.slice(0, 12).reduce((total, digit, at) => total + digit * (13 - at), 0);
  return (11 - (sum % 11)) % 10 === digits[12];
}

const holds = (pattern: RegExp, isValid: (found: string) => boolean) => (text: string) =>
  (text.match(pattern) ?? []).some(isValid);

export const namesAccount = holds(IBAN, isIban);
export const namesCard = holds(CARD, isCard);
export const namesThaiId = holds(THAI_ID, isThaiId);

const DAY = "\\d{1,2}(?:[./-]\\d{1,2}[./-]|\\.? \\p{L}{3,12}\\.? )\\d{2,4}";
const BORN = `(?:(?<!\\p{L})(?:born|dob|d\\.o\\.b\\.|date of birth|geb(?:oren|\\.)?|geburtsdatum)(?!\\p{L})|เกิด)[^\\d\\n]{0,20}(${DAY})`;

/** One of them is the résumé's owner. */
export function namesBirthdays(text: string): boolean {
  const days = [...text.matchAll(new RegExp(BORN, "giu"))].map(([, day = ""]) => day.replace(/\D+/g, " "));
  return new Set(days).size > 1;
}

const NAME = "\\p{Lu}[\\p{Ll}'’-]+ \\p{Lu}[\\p{L}'’-]+";
const IN_CARE =
  "(?:[Pp]atient(?:in)?|[Rr]esident|[Cc]lient|[Cc]ustomer|[Pp]upil|[Tt]enant|Bewohner(?:in)?|Klient(?:in)?|Kund(?:e|in)|Schüler(?:in)?|Mieter(?:in)?)";
const NAMED = `${IN_CARE},? (?:(?:named|called|namens|Mr|Mrs|Ms|Miss|Herrn?|Frau)\\.? )?(?:${NAME}|(?<=(?:Mr|Mrs|Ms|Miss|Herrn?|Frau)\\.? )\\p{Lu}\\p{Ll}+)|(?:ผู้ป่วย|คนไข้|ลูกค้า|นักเรียน)(?:ชื่อ)? ?(?:นาย|นางสาว|นาง|คุณ|ด\\.[ชญ]\\.) ?[\\u0e00-\\u0e7f]+`;
const ILLNESS =
  "diabet|cancer|tumou?r|dementia|alzheimer|parkinson|epilep|schizo|depressi|stroke|asthma|hepatitis|leuk[ae]|autis|addict|pregnan|diagnos|suffer|(?<!\\p{L})hiv(?!\\p{L})|krebs|demenz|schlaganfall|sucht|schwanger|erkrank|leidet|เบาหวาน|มะเร็ง|ความดัน|ซึมเศร้า|โรค|ตั้งครรภ์";
const NUMBERED =
  "(?:insurance|policy|nhs|patient|social security|versicher\\p{L}{0,12}|patienten)[ -]?(?:no\\.?|number|nr\\.?|nummer|id)\\W{0,3}\\w*\\d{3}";
/** What concerns only them, close behind their name. */
const PRIVATE = new RegExp(`${BORN}|${NUMBERED}|${ILLNESS}`, "iu");
const NAMED_WITH_MORE = new RegExp(`(?:${NAMED})([^\\n]{0,160})`, "gu");

export const namesSomebodyInCare = (text: string): boolean =>
  [...text.matchAll(NAMED_WITH_MORE)].some(([, more = ""]) => PRIVATE.test(more));

/** A statement that tells such things is no evidence of anybody's work. */
export const tellsOfOthers = (text: string): boolean =>
  [namesAccount, namesCard, namesThaiId, namesSomebodyInCare].some((names) => names(text));
