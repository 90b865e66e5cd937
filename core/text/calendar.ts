// biome-ignore format: one row a month: English, German, Thai, then French, Spanish and Italian
export const MONTHS = [
  ["january", "jan", "januar", "jänner", "jän", "มกราคม", "ม.ค", "janvier", "janv", "enero", "gennaio"],
  ["february", "feb", "februar", "febr", "กุมภาพันธ์", "ก.พ", "février", "févr", "febrero", "febbraio"],
  ["march", "mar", "märz", "maerz", "mär", "mrz", "มีนาคม", "มี.ค", "mars", "marzo"],
  ["april", "apr", "เมษายน", "เม.ย", "avril", "avr", "abril", "aprile"],
  ["may", "mai", "พฤษภาคม", "พ.ค", "mayo", "maggio"],
  ["june", "jun", "juni", "มิถุนายน", "มิ.ย", "juin", "junio", "giugno"],
  ["july", "jul", "juli", "กรกฎาคม", "ก.ค", "juillet", "juil", "julio", "luglio"],
  ["august", "aug", "สิงหาคม", "ส.ค", "août", "agosto"],
  ["september", "sep", "sept", "กันยายน", "ก.ย", "septembre", "septiembre", "settembre"],
  ["october", "oct", "oktober", "okt", "ตุลาคม", "ต.ค", "octobre", "octubre", "ottobre"],
  ["november", "nov", "พฤศจิกายน", "พ.ย", "novembre", "noviembre"],
  ["december", "dec", "dezember", "dez", "ธันวาคม", "ธ.ค", "décembre", "déc", "diciembre", "dicembre"],
];

export const MONTH_NUMBERS: ReadonlyMap<string, number> = new Map(
  MONTHS.flatMap((names, at) => names.map((name) => [name, at + 1] as const)),
);

/** So many years the Thai calendar is ahead. */
export const BUDDHIST_ERA = 543;

/** Parts of a year that name no month. */
// biome-ignore format: a list to read
export const SEASONS = [
  "spring", "summer", "summers", "autumn", "fall", "winter", "winters", "early", "mid", "late", "q1", "q2", "q3", "q4",
  "frühjahr", "frühling", "sommer", "herbst", "anfang", "mitte", "ende", "wintersemester", "sommersemester",
  "ws", "ss", "wise", "sose", "ต้นปี", "กลางปี", "ปลายปี",
];

/** The end of a period that lasts. */
// biome-ignore format: a list to read
export const ATS_PRESENT = [
  "present", "the present", "present day", "current", "currently", "now", "today", "date", "ongoing", "pres.",
  "to date", "up to date", "till date", "till now", "until now",
  "heute", "jetzt", "dato", "aktuell", "derzeit", "zurzeit", "laufend", "fortlaufend", "gegenwart", "gegenwärtig",
  "bis heute", "bis dato",
  // Some Thai fonts lose marks on the way into a text.
  "ตอนนี้", "จนถึงตอนนี้", "ปัจจุบัน", "ปจจุบัน", "ปัจจุบน", "ปจจุบน",
  "présent", "aujourd'hui", "aujourd’hui", "presente", "actualidad", "oggi",
];
