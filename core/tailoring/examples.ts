// What kind of work a demand speaks of, so that an example of it can stand in the field for the answer.

import { guidesOthers } from "../text/guides-others";

export type Deed =
  "leads" | "teaches" | "sells" | "saves" | "improves" | "serves" | "mends" | "checks" | "records" | "plans";

/** Each by the very thing that its example speaks of: a line about machines helps nobody who nurses. */
const DEEDS: readonly [Deed, RegExp][] = [
  [
    "teaches",
    /apprentice|trainee|(?:new|junior) (?:staff|starters|colleagues)|azubi|auszubildende|lernende|lehrling|einarbeit|สอนงาน|นักศึกษาฝึกงาน/iu,
  ],
  [
    "sells",
    /(?<!\p{L})(?:sales|turnover|revenue|upselling|margins?)(?!\p{L})|umsatz|umsätze|ยอดขาย|รายได้|ยอด ?upsell/iu,
  ],
  [
    "saves",
    /(?<!\p{L})(?:costs?|costing|budgets?|purchasing)(?!\p{L})|kosten|kalkulation|budget|einkauf|ต้นทุน|งบประมาณ|จัดซื้อ/iu,
  ],
  ["improves", /waste|scrap|reject|ausschuss|abfall|ของเสีย/iu],
  [
    "mends",
    /(?:maint[ae]|repair|servic).*(?:machine|equipment|plant)|(?:wartung|reparatur|instandhaltung).*(?:maschine|anlage)|maschinen(?:wartung|reparatur)|(?:ซ่อม|บำรุง).*เครื่องจักร/iu,
  ],
  [
    "plans",
    /(?:shift|staff|duty) ?(?:plan|rota|roster|schedul)|(?<!\p{L})rotas?(?!\p{L})|dienstpl|schichtpl|personaleinsatz|จัด(?:ตาราง)?(?:กะ|เวร)|จัดตารางงาน/iu,
  ],
  [
    "checks",
    /(?:inspect|check|quality).*(?:parts|components|products)|(?:prüf|kontroll).*(?:teile|bauteil|produkt)|ตรวจ.*ชิ้นงาน/iu,
  ],
  ["records", /(?:weekly|monthly|daily|regular) (?:\p{L}+ )?reports?|(?:wochen|monats|tages)bericht|รายงานประจำ/iu],
  [
    "serves",
    /(?:advis|advice|consult|help|serv).*(?:customer|client|shopper)|kundenberatung|(?:berat|bedien).*kund|(?:แนะนำ|ให้คำปรึกษา|บริการ)ลูกค้า/iu,
  ],
];

/** A group of children is no team. */
const CARED_FOR =
  /child|pupil|student|resident|patient|(?<!\p{L})kind(?:er|ern)?(?!\p{L})|schüler|bewohner|เด็ก|นักเรียน|ผู้ป่วย/iu;

/** Nothing where no example fits. */
export const deedIn = (asked: string): Deed | undefined =>
  DEEDS.find(([, words]) => words.test(asked))?.[0] ??
  (guidesOthers(asked) && !CARED_FOR.test(asked) ? "leads" : undefined);
