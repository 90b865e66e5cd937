// Why a job ended and what it paid, as it stands in the heads and among the duties of many résumés: no name, and nothing for a
// public profile.
import { pattern } from "../../text/pattern";
import { sentencesIn } from "../../text/words";

const LABEL =
  /^\(?(?:reasons? for leaving|grund des (?:ausscheidens|wechsels)|austrittsgrund|(?:เหตุ|เหตุผล|สาเหตุ)ที่(?:ลา)?ออก)(?![\p{L}\p{M}])/iu;

/** Forms ask what each job paid: "Last salary: 24,000", "เงินเดือนปัจจุบัน 27,500 บาท". "Pay 300 invoices a week" is work. */
const PAY = pattern("iu")`
  ^\(?(?:(?:(?:current|present|last|final|starting|monthly|annual) )?salary|
  (?:current|present|last|final|starting|monthly|annual) (?:pay|wages?)|(?:pay|wages?)(?= ?:)|
  (?:(?:aktuelles|derzeitiges|jetziges|letztes) )?(?:monats|jahres|brutto)?gehalt|(?:letzter )?(?:monats|brutto)?lohn|
  (?:เงินเดือน|ค่าจ้าง|รายได้)(?:ปัจจุบัน|ล่าสุด|สุดท้าย|ครั้งสุดท้าย|เริ่มต้น|แรกเข้า)?)
  [^\p{L}\p{M}]*(?:(?:GBP|EUR|USD|CHF|THB|AUD|CAD|NZD) ?)?\d`;

export const tellsPay = (text: string) => PAY.test(text);

/** "Reason for leaving: moved house", "Salary: 24,000": its own label says that it is no part of a name. */
export const isLabelledAside = (text: string) => LABEL.test(text) || tellsPay(text);

const ENDED = [
  "left (?:because|due to|when|after)",
  "(?:the )?(?:company|firm|shop|store|branch|factory|restaurant|business|employer|plant|mill|mine|pit|works|site|yard|hotel|pub|depot|warehouse|practice|home|school) (?:was |has |had )?(?:(?:closed|shut)(?: down| due| because| during| in \\d{4}|$|[.)])|liquidated|went (?:bankrupt|into administration|out of business))",
  "(?:was |were )?(?:made redund[ae]nt|laid off|retrenched)",
  "(?:the |my )?(?:job|post|position) (?:was )?(?:eliminated|abolished|cut(?: due| because|$|[.)]))",
  "(?:(?:die |meine )?stelle (?:wurde |ist )?(?:aufgehoben|gestrichen|abgebaut|weggefallen))",
  "(?:the |my |fixed[- ]term )?contract (?:ended|expired|ran out)",
  "(?:(?:der|die|das) )?(?:betrieb|firma|filiale|geschäft|laden|werk|fabrik|mühle|zeche|standort|hotel|restaurant|unternehmen|praxis|ordination)s? (?:wurde |ist |hat )?(?:(?:wegen|aus) \\p{L}+ )?(?:\\d{4} )?(?:geschlossen|schloss|aufgelöst|insolvent|zugemacht)",
  "(?:austritt|ausgeschieden) wegen",
  "(?:betriebsbedingt|wegen (?:insolvenz|\\p{L}*(?:schließung|schliessung|aufgabe)))",
  "(?:geschäftsaufgabe|betriebsaufgabe|insolvenz|konkurs)(?= (?:wegen|des|der) |(?: \\d{4})?\\)?$)",
  "bis zur \\p{L}*(?:schließung|schliessung|aufgabe)|until (?:it|the (?:company|firm|shop|site|factory)) (?:closed|shut)",
  "(?:der |mein )?(?:zeit)?vertrag (?:lief aus|ist ausgelaufen|ausgelaufen)",
  "(?:ลา)?ออก(?:จากงาน)?(?:เพราะ|เนื่องจาก)",
  "ปิดกิจการ",
  "(?:ร้าน|บริษัท|โรงงาน|โรงแรม|สาขา|กิจการ)(?:ได้)?(?:ปิด(?!บัญชี|งบ|ยอด)|เลิกกิจการ)",
  "(?:หมด|สิ้นสุด)สัญญา|ถูกเลิกจ้าง|ยุบ(?:แผนก|ตำแหน่ง)",
].join("|");
const SENTENCE = new RegExp(`^\\(?(?:${ENDED})(?!\\p{Ll})`, "iu");
/** What a sentence can lose and stay whole: a bracket, what stands behind its semicolon, a piece in Thai. */
const PIECE = new RegExp(
  `[ ,]*\\((?:${ENDED})(?!\\p{Ll})[^()]*\\)|; ?(?:${ENDED})(?!\\p{Ll})[^;]*?(?=\\.?$)|(?<=[\\u0e00-\\u0e7f]) (?:${ENDED}).*$`,
  "iu",
);

/** "Laid off in spring 2020, called back first": who was wanted again did not leave. */
const CAME_BACK =
  /\b(?:called back|recalled|re-?hired|re-?employed|taken back|wieder (?:eingestellt|geholt)|zurückgeholt)\b|(?:เรียก|รับ|จ้าง)กลับ|กลับ(?:มา|เข้า|ไป)ทำงาน/iu;

export function withoutLeaving(line: string): string {
  if (isLabelledAside(line)) return "";
  if (CAME_BACK.test(line)) return line;
  const sentences = sentencesIn(line);
  const kept = sentences.flatMap((sentence) => (SENTENCE.test(sentence) ? [] : sentence.replace(PIECE, "")));
  if (kept.join() === sentences.join()) return line;
  // One that now stands alone needs no stop.
  return kept.length === 1 ? (kept[0] ?? "").replace(/\.$/, "") : kept.join(" ");
}

/** "Reason for leaving: moved house", "(Insolvenz)": the text says nothing else. */
export const saysWhyItEnded = (text: string) => /\p{L}/u.test(text) && !/\p{L}/u.test(withoutLeaving(text));

/** "Made redundant when the mill closed." is a sentence, which stands on a line of its own. */
export const tellsWhyItEnded = (text: string) => /^\p{Lu}[^:]* [^:]*\.$/u.test(text) && saysWhyItEnded(text);
