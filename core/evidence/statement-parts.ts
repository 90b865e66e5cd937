// What one statement says about its why, its size and its outcome. Every part is a piece of the statement, word for word.
import { tellsDeed } from "../text/deeds";
import { remembering } from "../text/remembering";
import { isThai } from "../text/thai";
import { anyWord, sentencesIn } from "../text/words";
import { mentionsIn } from "../trades/skills/vocabulary";
import { openingForm } from "../wording/english/verb-phrase";
import { countsIn, measuresIn } from "./amounts";

interface StatementParts {
  context: string;
  role: string;
  actions: string[];
  technology: string[];
  scale: string;
  result: string;
  metric: string;
}

const CHANGED = anyWord(`
  cut(?=_(?!and|or|out)\\S) cutting(?=_(?!and|or|out)\\S)
  reduced reducing increased increasing improved improving raised raising grew growing saved saving lowered lowering
  boosted boosting doubled doubling tripled halved halving shortened shortening accelerated sped_up speeding_up
  eliminated eliminating decreased decreasing exceeded exceeding(?!_[\\d$€£]) achieved achieving won winning generated generating
  lifted lifting awarded brought(?=[^,;]{1,40}_down)
  senkte steigerte reduzierte verbesserte erhöhte verkürzte halbierte verdoppelte sparte gewann erreichte übertraf
  gesenkt gesteigert reduziert verbessert erhöht verkürzt halbiert verdoppelt eingespart gewonnen erreicht
  senkung steigerung reduzierung reduktion erhöhung verkürzung einsparung(?:en)? ersparnis(?:se)? umsatzsteigerung kostensenkung`);
/** Thai sets no blank between words: "ลด" also stands inside "ผลดี", "เพิ่มเติม" only means "further", and taxes have both in their names. */
const CHANGE = new RegExp(`${CHANGED}|(?<![ผป]|ส่วน)ลด(?!หย่อน)|(?<!ภาษีมูลค่า)เพิ่ม(?!เติม)|ประหยัด|ได้รับรางวัล`, "iu");
/** With these the thing itself is the subject, so the whole clause is the result. A fell is a hill, too. */
const MOVED = new RegExp(
  `${anyWord(
    `rose fell(?=$|[.,;]|_(?:by|from|to|below|under|\\d|\\w+ly)) went_from went_(?:up|down)_from (?:dropped|came_down)_(?:from|to)
    sank sanken stieg stiegen ging(?:en)?(?=_[^,;]{1,60}_zurück)`,
  )}|\\d ?%? ?(?:→|➔|➝|->) ?\\d`,
  "iu",
);
const LEADS_TO = new RegExp(
  `${anyWord("resulting_in resulted_in leading_to which_led_to so_that wodurch sodass dadurch")}|ส่งผลให้|ทำให้`,
  "iu",
);
/** "…, mainly by checking": the word belongs to the means, and the result would end torn. */
const MAINLY = `(?:${anyWord(`mainly mostly largely chiefly primarily partly simply just only above_all especially in_part
  hauptsächlich vor_allem überwiegend größtenteils vorwiegend insbesondere teilweise teils nur`)} )?`;
const MEANS = new RegExp(
  `,? ${MAINLY}${anyWord("by through via durch mithilfe indem")} (?![\\d$€£฿~]|(?:a |one )?(?:half|third|quarter|factor|about|over|almost|nearly|more than|up to))|โดย(?!เฉลี่ย)`,
  "iu",
);
const REASON = new RegExp(
  `${anyWord("because due_to in_response_to to_replace to_address to_solve in_order_to wegen aufgrund weil")}|เนื่องจาก|เพื่อแก้`,
  "iu",
);
const OWNED = new RegExp(
  `^(?:I )?(?:${anyWord("responsible_for in_charge_of accountable_for own(?:ed)? led lead(?=_a) headed managed? ran run supervised? oversaw oversee verantwortlich_für zuständig_für verantwortung_für leitung leitete verantwortete führung")}|รับผิดชอบ)`,
  "iu",
);
/** How long something took, and who else was there, say nothing of its size. */
const NO_SIZE = /^\S+ (?:other |(?:weeks|months|thirds|wochen|monaten?)$)/i;
/** "…, open rate up from 21% to 38%" has no verb at all. */
const BEFORE_AND_AFTER = /\b(?:up|down) from \S?\d|\bfrom \S{1,12}% to \d/;
const CLAUSE_END = /[,;] |\. /;
/** What may stand between a deed and its outcome. An adverb belongs to the outcome: "…, which clearly improved". */
const JOINT = /(?:,? (?:and|which|that|und) |[,;:–-] |(?:และ|ซึ่ง|ช่วย) ?)(?<adverb>(?:\p{Ll}+ly|thereby|also) )?$/u;
/** "Visits rose by half after I moved the opening hours" */
const OWN_DEED = /,? (?:after|since|because|when|once) (?=(?:I|we) )/;
const SPEAKS_OF_SELF = /^(?:I|We|Ich|Wir) /;
/** Whoever speaks of themselves, or opens with what they did, tells a deed; "In the first year" does not. */
const isDeed = (text: string) => SPEAKS_OF_SELF.test(text) || openingForm(text) !== null || tellsDeed(text);

function outcomeOf(text: string): { deed: string; result: string } {
  const sentences = sentencesIn(text).map((sentence) => deedAndResult(sentence.replace(/\.$/, "")));
  // "The pump ran day and night. I reduced the pressure": that is no outcome of the pump's running.
  const isOutcome = ({ result }: { result: string }, at: number) =>
    result !== "" && (at === 0 || !SPEAKS_OF_SELF.test(result));
  const outcome = sentences.find(isOutcome)?.result;
  const isParted = outcome || !sentences.some(({ result }) => result);
  return isParted ? { deed: sentences[0]?.deed ?? "", result: outcome ?? "" } : { deed: text, result: "" };
}

const withoutEnd = (statement: string) => statement.replace(/[.;]$/, "");

/** The result alone, for those who ask it of every line: the other parts take much longer to find. */
export const resultOf = (statement: string) => outcomeOf(withoutEnd(statement)).result;

export const partsOf = remembering((statement): Readonly<StatementParts> => {
  const text = withoutEnd(statement);
  const { deed, result } = outcomeOf(text);
  const metric = measuresIn(result || text).join(", ") || (countsIn(result).find((count) => /\d/.test(count)) ?? "");
  return {
    context: clauseFrom(text, text.search(REASON)),
    role: OWNED.test(text) ? clauseFrom(deed || text, 0) : "",
    actions: [result ? deed || text : text],
    technology: toolsIn(text),
    scale: countsIn(text)
      .filter((count) => !metric.includes(count) && !NO_SIZE.test(count))
      .join(", "),
    result,
    metric,
  };
});

/** Names only: "billing" in a sentence is a word, and a capital at its start says nothing. */
function toolsIn(text: string): string[] {
  const names = mentionsIn(text).filter(({ written }) =>
    /\p{Lu}/u.test(text.startsWith(written) ? written.slice(1) : written),
  );
  return [...new Map(names.map(({ skill, written }) => [skill, written])).values()];
}

/** "Cut cost by moving jobs" and "Moved jobs, cutting cost" both say what was done and what came of it. */
function deedAndResult(text: string): { deed: string; result: string } {
  const whole = { deed: "", result: text };
  const moved = text.search(MOVED);
  if (moved >= 0) {
    const own = OWN_DEED.exec(text);
    if (own && own.index > moved)
      return { deed: text.slice(own.index + own[0].length), result: text.slice(0, own.index) };
    return lastClauseOf(text, moved) ?? whole;
  }
  const leads = LEADS_TO.exec(text);
  const at = leads?.index ?? text.search(CHANGE);
  if (at < 0) {
    const shift = text.search(BEFORE_AND_AFTER);
    return (shift >= 0 && (lastClauseOf(text, shift) ?? (!isDeed(text) && whole))) || { deed: text, result: "" };
  }
  // A German participle closes its clause: "Kosten um 20 % gesenkt".
  const closes = /^\p{L}+(?:[,;] |$)/u.test(text.slice(at)) && !isThai(text);
  if (closes) return lastClauseOf(text, at) ?? whole;
  const joint = JOINT.exec(text.slice(0, at));
  const before = text.slice(0, joint?.index ?? at).replace(/[ ,;:–-]{1,4}$/, "");
  if (/\s\S/.test(before) || before.length > 15) {
    // In "Our new tracker reduced the calls" the deed has no words of its own.
    const isParted = joint || leads || isThai(text) || /^\p{Ll}+ing\b/u.test(text.slice(at));
    if (isParted) return { deed: before, result: text.slice(at - (joint?.groups?.adverb?.length ?? 0)) };
  }
  // "Kosten gesenkt durch neue Verträge"
  const means = MEANS.exec(text);
  if (!means || means.index < at) return whole;
  return { deed: text.slice(means.index + means[0].length).trim(), result: text.slice(0, means.index).trim() };
}

/** "Started a falls diary, falls went from 14 to 6": the outcome is a clause of its own, behind a deed. */
function lastClauseOf(text: string, at: number): { deed: string; result: string } | undefined {
  const before = text.slice(0, at);
  const end = Math.max(before.lastIndexOf("; "), before.lastIndexOf(", "));
  const [deed, result] = [text.slice(0, end), text.slice(end + 2)];
  return end > 0 && (text[end] === ";" || (isDeed(deed) && measuresIn(result).length)) ? { deed, result } : undefined;
}

const clauseFrom = (text: string, at: number) => (at < 0 ? "" : (text.slice(at).split(CLAUSE_END)[0] ?? ""));
