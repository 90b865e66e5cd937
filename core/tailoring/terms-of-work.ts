// What a line says of the terms of a job and not of the work: "32 Betten, Teilzeit 75 %".
import { anyOf } from "../wording/rule";

const SHARE = "(?:[ (]*\\d[\\d.,]* ?(?:%|prozent|h|hours|hrs|std\\.?|stunden|ชั่วโมง)[^,;]{0,12}\\)?)?";
const KINDS =
  anyOf(`part[-_]time full[-_]time casual permanent temporary fixed[-_]term(?:_contract)? zero[-_]hours(?:_contract)?
  (?:temporary|permanent|fixed[-_]term)_(?:contract|post|position)
  (?:in_)?teilzeit (?:in_)?vollzeit minijob geringfügig(?:_beschäftigt)? (?:un)?befristet(?:e_(?:anstellung|stelle))?
  พาร์ทไทม์ งานประจำ สัญญาจ้าง(?:ชั่วคราว|รายปี)?`).replaceAll("_", " ");
/** "40 hours weekly", "3 days a week", "25 Std./Woche", "สัปดาห์ละ 6 วัน" */
const HOURS =
  "(?:\\d[\\d.,]*(?: ?(?:[–-]|to|bis) ?\\d[\\d.,]*)? ?(?:h|hours?|hrs|days?|std\\.?|stunden|tage?|ชั่วโมง|วัน) ?(?:(?:/|an? |per |pro |die |in der |ต่อ)? ?(?:week|woche|สัปดาห์)|weekly|wöchentlich)|(?:ทำงาน)?(?:สัปดาห์|อาทิตย์)ละ ?\\d ?วัน)";
/** "3-Schicht-Betrieb", "Wechselschicht", "rotating shifts" */
const SHIFTS =
  "(?:(?:im )?(?:(?:\\d|zwei|drei|vier|fünf|wechsel|voll|teil)-?)?schicht(?:-?(?:betrieb|dienst|arbeit|system|modell)|(?<=\\d-?schicht|wechselschicht))|(?:(?:rotating|alternating|night|day|early|late|split|\\d+[- ]hours?) )+shifts?|shift[- ]work(?:ing)?|(?:ทำ)?งาน(?:เป็น)?กะ|เข้ากะ)";
const BEDS = "(?:(?:ward|unit|station) (?:of|with|mit) )?\\d+[- ](?:beds?|betten|เตียง)";
const TERM = `(?:${KINDS}${SHARE}|${HOURS}|${SHIFTS}|${BEDS})`;
const AT_END = new RegExp(`(?:^|[,;] ?| [–-] )${TERM}\\.?$| \\((?:${TERM}|\\d{1,3} ?%)\\)\\.?$`, "iu");

const LONGEST_TERM = 80;

/** The line without those at its end; "" where there is nothing else. */
export function withoutTerms(line: string): string {
  const start = Math.max(0, line.length - LONGEST_TERM);
  const end = line.slice(start);
  const left = end.replace(AT_END, "");
  return left === end ? line : withoutTerms(line.slice(0, start) + left);
}
