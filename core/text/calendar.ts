// biome-ignore format: one row a month: English, German, Thai, then French, Spanish and Italian
export const MONTHS = [
  ["january", "jan", "januar", "jänner", "jän", "มกราคม", "มกรา", "ม.ค", "janvier", "janv", "enero", "ene", "gennaio"],
  ["february", "feb", "februar", "febr", "กุมภาพันธ์", "กุมภา", "ก.พ", "février", "févr", "febrero", "febbraio"],
  ["march", "mar", "märz", "maerz", "mär", "mrz", "มีนาคม", "มีนา", "มี.ค", "mars", "marzo"],
  ["april", "apr", "เมษายน", "เมษา", "เม.ย", "avril", "avr", "abril", "abr", "aprile"],
  ["may", "mai", "พฤษภาคม", "พฤษภา", "พ.ค", "mayo", "maggio"],
  ["june", "jun", "juni", "มิถุนายน", "มิถุนา", "มิ.ย", "juin", "junio", "giugno", "giu"],
  ["july", "jul", "juli", "กรกฎาคม", "กรกฎา", "ก.ค", "juillet", "juil", "julio", "luglio", "lug"],
  ["august", "aug", "สิงหาคม", "สิงหา", "ส.ค", "août", "agosto"],
  ["september", "sep", "sept", "กันยายน", "กันยา", "ก.ย", "septembre", "septiembre", "settembre"],
  ["october", "oct", "oktober", "okt", "ตุลาคม", "ตุลา", "ต.ค", "octobre", "octubre", "ottobre", "ott"],
  ["november", "nov", "พฤศจิกายน", "พฤศจิกา", "พ.ย", "novembre", "noviembre"],
  ["december", "dec", "dezember", "dez", "ธันวาคม", "ธันวา", "ธ.ค", "décembre", "déc", "diciembre", "dicembre", "dic"],
];

export const MONTH_NUMBERS: ReadonlyMap<string, number> = new Map(
  MONTHS.flatMap((names, at) => names.map((name) => [name, at + 1] as const)),
);

/** So many years the Thai calendar is ahead. */
export const BUDDHIST_ERA = 543;

/** Parts of a year that name no month. */
// biome-ignore format: a list to read
export const SEASONS = [
  "spring", "springs", "summer", "summers", "summer season", "summer seasons", "autumn", "autumns", "fall", "winter", "winters", "winter season", "winter seasons",
  "season", "seasons", "saison", "saisons", "saisonen", "spielzeit", "early", "mid", "late", "q1", "q2", "q3", "q4",
  "term 1", "term 2", "term 3", "term 4", "semester 1", "semester 2",
  "frühjahr", "frühling", "sommer", "herbst", "wintersaison", "wintersaisonen", "wintersaisons", "sommersaison", "sommersaisonen", "sommersaisons", "anfang", "mitte", "ende", "wintersemester", "sommersemester",
  "ws", "ss", "wise", "sose", "ต้นปี", "กลางปี", "ปลายปี",
  "ฤดูกาล", "ฤดูร้อน", "ฤดูฝน", "ฤดูหนาว", "หน้าร้อน", "หน้าฝน", "หน้าหนาว", "ปิดเทอม",
];

/** The end of a period that lasts. */
// biome-ignore format: a list to read
export const ATS_PRESENT = [
  "present", "the present", "present day", "current", "currently", "now", "today", "date", "ongoing", "pres.",
  "to date", "up to date", "till date", "till now", "until now",
  "heute", "jetzt", "dato", "aktuell", "derzeit", "zurzeit", "laufend", "fortlaufend", "gegenwart", "gegenwärtig",
  "bis heute", "bis dato",
  // Some Thai fonts lose marks on the way into a text.
  "ตอนนี้", "จนถึงตอนนี้", "วันนี้", "ทุกวันนี้", "ปัจจุบัน", "ปจจุบัน", "ปัจจุบน", "ปจจุบน",
  "présent", "aujourd'hui", "aujourd’hui", "presente", "actualidad", "oggi",
];

const BUDDHIST_YEAR = /(?<!\d)25[4-7]\d(?!\d)/g;

/** Our dates by the calendar that the person's own text keeps to. */
export function calendarLike(own: string): (text: string) => string {
  const isCommon = /(?<!\d)20[0-3]\d(?!\d)/.test(own) && !own.match(BUDDHIST_YEAR);
  return (text) => (isCommon ? text.replace(BUDDHIST_YEAR, (year) => String(Number(year) - BUDDHIST_ERA)) : text);
}
