// What kind of work a demand speaks of, so that an example of it can stand in the field for the answer.

import { guidesOthers } from "../text/guides-others";

export type Deed = "leads" | "improves" | "serves" | "mends" | "checks" | "records" | "plans" | "other";

/** The first that fits: who guides others at a machine guides others. */
const DEEDS: readonly [Deed, RegExp][] = [
  [
    "leads",
    /absence|disciplin|(?<!\p{L})(?:staff|crew)(?!\p{L})|mitarbeitergespräch|personalführung|ดูแลทีม|ดูแลพนักงาน/iu,
  ],
  [
    "improves",
    /improv|reduc|optimi[sz]|waste|target|hitting|verbesser|steiger|senkung|kennzahl|ปรับปรุง|ลดต้นทุน|ลดของเสีย|ยอดขาย/iu,
  ],
  ["mends", /maint[ae]|repair|servic(?:e|ing) |install|wartung|reparatur|instand|montage|inbetriebnahme|ซ่อม|ติดตั้ง/iu],
  [
    "serves",
    /customer|client|patient|guest|visitor|famil(?:y|ies)|advis|kund|gäst|beratung|angehörig|sprechstunde|pflege|versorgung|ลูกค้า|แขก|ผู้ป่วย|ต้อนรับ/iu,
  ],
  ["checks", /quality|safety|audit|inspect|hygiene|qualität|sicherheit|prüf|kontroll|ตรวจ|คุณภาพ|ความปลอดภัย/iu],
  ["records", /document|record|report|minutes|invoice|dokumentation|bericht|protokoll|rechnung|บันทึก|รายงาน|เอกสาร/iu],
  ["plans", /plan|schedul|organi[sz]|coordinat|roster|koordin|einteil|bestell|order|วางแผน|จัดตาราง|ประสาน/iu],
];

export const deedIn = (asked: string): Deed =>
  guidesOthers(asked) ? "leads" : (DEEDS.find(([, words]) => words.test(asked))?.[0] ?? "other");
