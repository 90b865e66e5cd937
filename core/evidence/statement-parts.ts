// What one statement says about its why, its size and its outcome. Every part is a piece of the statement, word for word.
import { mentionsIn } from "../reading/skills/vocabulary";

export interface StatementParts {
  context: string;
  role: string;
  actions: string[];
  technology: string[];
  scale: string;
  result: string;
  metric: string;
}

const words = (list: string) =>
  `(?<![\\p{L}-])(?:${list.trim().split(/\s+/).join("|").replaceAll("_", " ")})(?![\\p{L}-])`;

const CHANGED = words(`
  cut cutting reduced reducing increased increasing improved improving raised raising grew growing saved saving lowered
  lowering boosted boosting doubled doubling tripled halved halving shortened shortening accelerated sped_up speeding_up
  eliminated eliminating decreased decreasing exceeded exceeding achieved achieving won winning generated generating
  lifted lifting brought_down rose fell dropped awarded
  senkte steigerte reduzierte verbesserte erhöhte verkürzte halbierte verdoppelte sparte gewann erreichte übertraf
  gesenkt gesteigert reduziert verbessert erhöht verkürzt halbiert verdoppelt eingespart gewonnen erreicht sank stieg
  senkung steigerung reduzierung reduktion erhöhung verkürzung einsparung umsatzsteigerung kostensenkung`);
/** Thai sets no blank between words: "ลด" also stands inside "ผลดี", and "เพิ่มเติม" only means "further". */
const CHANGE = new RegExp(`${CHANGED}|(?<![ผป])ลด|เพิ่ม(?!เติม)|ประหยัด|ได้รับรางวัล`, "iu");
const LEADS_TO = new RegExp(
  `${words("resulting_in resulted_in leading_to which_led_to so_that wodurch sodass dadurch")}|ส่งผลให้|ทำให้`,
  "iu",
);
const MEANS = new RegExp(
  ` ${words("by through via durch mithilfe indem")} (?![\\d$€£฿~]|(?:a |one )?(?:half|third|quarter|factor|about|over|almost|nearly|more than|up to))|โดย(?!เฉลี่ย)`,
  "iu",
);
const REASON = new RegExp(
  `${words("because due_to in_response_to to_replace to_address to_solve in_order_to wegen aufgrund weil")}|เนื่องจาก|เพื่อแก้`,
  "iu",
);
const OWNED = new RegExp(
  `^(?:I )?(?:${words("responsible_for in_charge_of accountable_for owned led headed managed ran supervised oversaw verantwortlich_für zuständig_für verantwortung_für leitung leitete verantwortete führung")}|รับผิดชอบ)`,
  "iu",
);
const CLAUSE_END = /[,;] |\. /;

const NUMBER = "\\d(?:[\\d.,]{0,14}\\d)?";
const LARGE = "(?: ?(?:k|m|bn|mio\\.?|mrd\\.?|million(?:en)?|billion|ล้าน)(?![a-z]))?";
const MEASURE = new RegExp(
  `(?<![\\p{Script=Latin}\\d.,])(?:(?:from|von|จาก) ?[$€£฿]?${NUMBER}[^\\d,;]{1,20}(?:to|auf|เป็น|เหลือ) ?[$€£฿]?${NUMBER}(?: ?%| \\p{L}{1,12})?|(?:[$€£฿]|EUR |USD |THB )${NUMBER}${LARGE}|${NUMBER}${LARGE} ?(?:%|percent|prozent|€|euro?(?![a-z])|บาท|x(?![a-z])))`,
  "giu",
);
const SPELT = words(`two three four five six seven eight nine ten eleven twelve
  zwei drei vier fünf sechs sieben acht neun zehn elf zwölf`);
const COUNT = new RegExp(
  `(?:team of|team von|team mit) (?:${NUMBER}|${SPELT})(?: \\p{L}{3,20})?|(?<![\\p{Script=Latin}\\d.,/:#-])(?:${NUMBER}${LARGE}\\+?|${SPELT})[ -](?!(?:years?|jahren?|ปี|and|or|to|in|for|with|by|of|on|at|und|oder|bis|mit|für|im|von|auf)(?!\\p{L}))(?:(?:new|active|daily|monthly|regional|junior|neuen?) )?[\\p{L}\\p{M}-]{2,24}(?:(?<=-) und \\p{L}{2,24})?(?: (?:a|per|pro|im|am) (?:day|week|month|year|shift|Tag|Woche|Monat|Jahr|Schicht))?`,
  "giu",
);
const YEAR_FIRST = /^(?:from |von |จาก ?)?(?:19|20|25)\d\d\b/i;
/** "ISO 9001 audits" and "Windows 10 clients" count nothing. */
const NAMES_A_NUMBER =
  /(?:\b(?:ISO|DIN|IATF|EN|Windows|Office|Microsoft|Level|Grade|Year|Klasse|Python|Java|Angular|Vue|Tier)|§) $/;

export function partsOf(statement: string): StatementParts {
  const text = statement.replace(/[.;]$/, "");
  const { deed, result } = deedAndResult(text);
  const metric = measuresIn(result || text).join(", ") || (countsIn(result)[0] ?? "");
  return {
    context: clauseFrom(text, text.search(REASON)),
    role: OWNED.test(text) ? clauseFrom(deed || text, 0) : "",
    actions: [deed || text],
    technology: toolsIn(text),
    scale: countsIn(text)
      .filter((count) => !metric.includes(count))
      .join(", "),
    result,
    metric,
  };
}

/** Names only: "billing" in a sentence is a word, and a capital at its start says nothing. */
function toolsIn(text: string): string[] {
  const names = mentionsIn(text).filter(({ written }) =>
    /\p{Lu}/u.test(text.startsWith(written) ? written.slice(1) : written),
  );
  return [...new Map(names.map(({ skill, written }) => [skill, written])).values()];
}

/** "Cut cost by moving jobs" and "Moved jobs, cutting cost" both say what was done and what came of it. */
function deedAndResult(text: string): { deed: string; result: string } {
  const leads = LEADS_TO.exec(text);
  const at = leads?.index ?? text.search(CHANGE);
  if (at < 0) return { deed: text, result: "" };
  const before = text.slice(0, at).replace(/[ ,;:–-]{0,4}(?:(?:and|which|that|und|และ|ซึ่ง|ช่วย) ?)?$/, "");
  // A German participle closes its clause: "Kosten um 20 % gesenkt".
  const closes = /^\p{L}+(?:[,;] |$)/u.test(text.slice(at)) && !/[\u0e00-\u0e7f]/.test(text);
  if (closes) return { deed: "", result: text };
  if (/\s\S/.test(before) || before.length > 15) return { deed: before, result: text.slice(at) };
  const means = MEANS.exec(text);
  if (!means) return { deed: "", result: text };
  return { deed: text.slice(means.index + means[0].length).trim(), result: text.slice(0, means.index).trim() };
}

const clauseFrom = (text: string, at: number) => (at < 0 ? "" : (text.slice(at).split(CLAUSE_END)[0] ?? ""));

/** Shares, amounts, and a before with its after. */
export const measuresIn = (text: string): string[] =>
  (text.match(MEASURE) ?? []).filter((one) => !YEAR_FIRST.test(one));

/** How many of something: "40 customers". */
export function countsIn(text: string): string[] {
  const rest = text.replace(MEASURE, ";");
  return [...rest.matchAll(COUNT)]
    .filter(
      ({ 0: count, index }) =>
        !YEAR_FIRST.test(count) && !NAMES_A_NUMBER.test(rest.slice(Math.max(0, index - 12), index)),
    )
    .map(([count]) => count);
}

export const hasFigure = (text: string) => measuresIn(text).length + countsIn(text).length > 0;
