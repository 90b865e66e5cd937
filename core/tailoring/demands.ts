// What of a posting a document may repeat. A posting is a stranger's text.

import { anyWord } from "../evidence/words";
import type { ScoredJob } from "../jobs/match/posting";
import { type Demand, demandsIn } from "../jobs/match/posting-parts";
import { singleSpaced } from "../spacing";
import { withoutStop } from "../writing/sentences";

export type { Demand };

const MOST_DEMANDS = 30;
const LONGEST_DEMAND = 260;
const LONGEST_NAME = 100;

/** Markup, addresses, and words meant for a machine that reads along. */
const HOSTILE = new RegExp(
  `[<>{}\`]|https?:|www\\.|javascript:|@|${anyWord(`ignore disregard instructions? prompt language_model llm chatgpt
    ai_(?:assistant|model|system) the_(?:candidate|applicant) cover_letter r[eé]sum[eé] cv ignorier\\p{L}{0,2} anweisungen
    sprachmodell anschreiben lebenslauf`)}|เพิกเฉย|คำสั่งก่อนหน้า|เรซูเม่`,
  "iu",
);

export const demandsOf = ({ desc }: Pick<ScoredJob, "desc">): Demand[] =>
  demandsIn(desc)
    .filter(({ text }) => text.length <= LONGEST_DEMAND && !HOSTILE.test(text))
    .slice(0, MOST_DEMANDS)
    .map(({ text, isTask }) => ({ text: withoutStop(text), isTask }));

const GENDERS = /\((?:[mwfdx](?: ?[/|] ?[mwfdx]){1,3}|all genders|gn)\)/gi;

/** A job's title or its company as a document may say it; "" when it is no name. */
export function nameIn(written: string): string {
  const name = singleSpaced(written.replace(GENDERS, ""));
  const isName = name.length <= LONGEST_NAME && !/[<>{}`]|https?:|javascript:|\bignor[ei]|\bdisregard/i.test(name);
  return isName ? name : "";
}

const AFTER_TITLE = /(?= [-–—|] | \(|, | in (?:Voll|Teil))/;
const CONDITIONS =
  /^ \||(?:full|part).?time|\b(?:hybrid|remote|on.?site|permanent|temporary|fixed.term)\b|[£$€฿%]|voll(?:zeit|-)|teilzeit|befristet|ab sofort|ด่วน/i;

/** Boards add hours, pay and place to a title; a letter applies for the work. */
export function titleIn(written: string): string {
  const pieces = nameIn(written).split(AFTER_TITLE);
  const end = pieces.findIndex((piece, at) => at > 0 && CONDITIONS.test(piece));
  const title = (end < 0 ? pieces : pieces.slice(0, end)).join("");
  return title.replace(/ \([^)]*$/, "");
}
