// Why a job ended, as it stands in the heads and among the duties of many résumés. That recommends nobody.

const LABEL =
  /^\(?(?:reasons? for leaving|grund des (?:ausscheidens|wechsels)|austrittsgrund|(?:เหตุผล|สาเหตุ)ที่(?:ลา)?ออก)(?![\p{L}\p{M}])/iu;

const ENDED = [
  "left (?:because|due to|when|after)",
  "(?:the )?(?:company|firm|shop|store|branch|factory|restaurant|business|employer) (?:was |has |had )?(?:(?:closed|shut)(?: down| due| because| during| in \\d{4}|$|[.)])|liquidated|went (?:bankrupt|into administration|out of business))",
  "(?:was |were )?(?:made redund[ae]nt|laid off|retrenched)",
  "(?:the |my |fixed[- ]term )?contract (?:ended|expired|ran out)",
  "(?:(?:der|die|das) )?(?:betrieb|firma|filiale|geschäft|laden|werk|unternehmen)s? (?:wurde |ist |hat )?(?:wegen \\p{L}+ )?(?:\\d{4} )?(?:geschlossen|schloss|aufgelöst|insolvent|zugemacht)",
  "(?:betriebsbedingt|wegen (?:insolvenz|\\p{L}*(?:schließung|schliessung|aufgabe)))",
  "(?:geschäftsaufgabe|betriebsaufgabe|insolvenz|konkurs)(?= (?:wegen|des|der) |\\)?$)",
  "(?:der |mein )?(?:zeit)?vertrag (?:lief aus|ist ausgelaufen|ausgelaufen)",
  "(?:ลา)?ออก(?:จากงาน)?(?:เพราะ|เนื่องจาก)",
  "(?:ร้าน|บริษัท|โรงงาน|สาขา|กิจการ)(?:ได้)?(?:ปิด(?!บัญชี|งบ|ยอด)|เลิกกิจการ)",
  "(?:หมด|สิ้นสุด)สัญญา|ถูกเลิกจ้าง",
].join("|");
/** It begins a piece of the line, and goes on to the end of the sentence. Thai parts its pieces by spaces. */
const LEAVING = new RegExp(`(?:^|[.;,:(–-] ?|(?<=[\\u0e00-\\u0e7f]) )(?:${ENDED})(?![\\p{Ll}])[^.]*(?:\\.|$)`, "iu");

/** "Laid off in spring 2020, called back first": who was wanted again did not leave. */
const CAME_BACK =
  /\b(?:called back|recalled|re-?hired|re-?employed|taken back|wieder (?:eingestellt|geholt)|zurückgeholt)\b|(?:เรียก|รับ|จ้าง)กลับ|กลับ(?:มา|เข้า|ไป)ทำงาน/iu;

export const withoutLeaving = (line: string) =>
  LABEL.test(line) ? "" : CAME_BACK.test(line) ? line : line.replace(LEAVING, "").trim();

/** "Reason for leaving: moved house", "(Insolvenz)": the text says nothing else. */
export const saysWhyItEnded = (text: string) => /\p{L}/u.test(text) && !/\p{L}/u.test(withoutLeaving(text));
