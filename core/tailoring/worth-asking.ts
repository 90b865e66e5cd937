// Which of a posting's open demands are worth a question.

import { isPaper } from "../jobs/match/posting-asks";
import { asksForPractice, educationAsked, languagesAskedIn, yearsAsked } from "../jobs/match/posting-conditions";
import { namesDegree } from "../jobs/match/schooling";
import { sharedWords, tellerOf, tellingWordsOf } from "../jobs/match/tellers";
import { guidesOthers } from "../text/guides-others";
import { mentionsIn } from "../trades/skills/vocabulary";
import { type Asked, inState, isBelonging } from "./skills";
import type { Start } from "./start";
import { LEADS_A_TEAM } from "./surely-shown";

/** Those that decide the hiring; nobody answers twelve. */
const MOST_QUESTIONS = 3;
const MOST_TASKS = 2;
const LONGEST_HEADLINE = 120;

/** What a posting wants to be told again and again: whoever has such figures has them ready. */
const REPORTED =
  /(?<!\p{L})(?:report|record|track)\p{L}* .*(?:numbers?|figures?|statistics|rates?|per \p{L}+|daily|weekly|monthly|each|every)(?!\p{L})|(?<!\p{L})(?:kennzahl|statistik|auswertung)\p{L}*|(?:รายงาน|บันทึก).*(?:สถิติ|ทุก|ยอด|จำนวน)|(?<!\p{L})KPIs?(?!\p{L})/iu;

/** "Two years of experience" stands in the résumé or nowhere. */
const namesYears = (term: string) => yearsAsked([term]) !== undefined || MANY_YEARS.test(term);
const MANY_YEARS = /^(?:several|many|some|mehrere|viele) (?:years|jahre)(?!\p{L})|^(?:mehr|lang)jährige/iu;

/** "GDC", "3Shape", "NFPA 99", "Koha", and what somebody has done in Thai */
const CODE = /^เคย|^[\p{Script=Latin}\d.+#-]+$|\p{Lu}{3}|\d\p{Lu}|\p{Ll}\p{Lu}|\p{Lu}\d/u;

/**
 * What can be had and shown: a paper, practice, a language, a program, people who were led. Of "calm when three phones ring"
 * everybody says yes, and nobody can say where.
 */
const namesAThing = (term: string) =>
  isPaper(term) ||
  isBelonging(term) ||
  educationAsked([term]) !== "none" ||
  asksForPractice(term) ||
  guidesOthers(term) ||
  languagesAskedIn(term).length > 0 ||
  CODE.test(term) ||
  mentionsIn(term).some(({ skill }) => skill.field !== "strengths");

export const isQuality = (term: string) => !namesAThing(term);

/** Everybody's, so that it decides nothing: "Sicherer Umgang mit MS Office". */
const OF_EVERY_OFFICE =
  /^(?:(?:ms|microsoft) )?(?:office|word|excel|outlook|powerpoint|365)$|^(?:computer|it|edv|pc)|คอมพิวเตอร์/iu;
const isEverydays = (term: string) => {
  const mentions = mentionsIn(term);
  return mentions.length > 0 && mentions.every(({ written }) => OF_EVERY_OFFICE.test(written));
};

/** "One of our nurses is moving home": the employer tells of itself. */
const TELLS_OF_ITSELF =
  /(?<!\p{L})(?:our (?:\p{L}+ )?\p{L}+ (?:is|are|has|have|was|were)|we(?:['’]re| are| have| make| offer)|wir (?:sind|haben|bieten|suchen|wachsen)|unsere? (?:\p{L}+ )?\p{L}+ (?:ist|sind|hat|haben|wächst))(?!\p{L})/iu;
/** "Larkmoor Boxes make trays for the whole north" */
const NAME_AND_VERB =
  /^(?:\p{Lu}\S* |& |of )+(?:is|are|was|has|have|makes?|provides?|offers?|runs?|ist|sind|hat|bietet)(?!\p{L})/u;

/** "Nursing experience" is no word of "Nursing Partners Ltd" on itself. */
function isOfEmployer(term: string, company: string): boolean {
  const [name = ""] = company.split(" ");
  const isNamed = company !== "" && (term.includes(company) || (term.startsWith(name) && NAME_AND_VERB.test(term)));
  return isNamed || TELLS_OF_ITSELF.test(term);
}

/** What was asked for this job and has an answer. */
export const answeredHere = ({ asked, tasks }: Start): Asked[] =>
  [...tasks, ...asked].filter((one) => one.state !== "open" && "question" in one && one.question !== "");

/** What somebody does not get the job without comes first: what the post is named after, then papers. Then come the work that decides, what is welcome, and other work. */
export function worthAsking(start: Start) {
  const { asked, tasks, demands, posting } = start;
  const isTask = ({ term }: Asked) => demands.some((demand) => demand.isTask && demand.text.startsWith(term));
  const isWelcome = ({ term }: Asked) => posting.asks.some(({ text, isWelcome }) => text === term && isWelcome);
  const askable = inState(asked, "open").filter(
    ({ term }) =>
      (guidesOthers(term) || !namesYears(term)) && namesAThing(term) && !isOfEmployer(term, posting.job.company),
  );
  // The line above an advert says more than the title alone: "Nurse (m/f/d) for our wound clinic".
  const [headline = ""] = posting.job.desc.split("\n", 1);
  const nameOfPost = tellingWordsOf(`${posting.job.title} ${headline.length <= LONGEST_HEADLINE ? headline : ""}`);
  const isOfName = ({ term }: Asked) => sharedWords(nameOfPost, tellingWordsOf(term)).length > 0;
  const weightOf = (one: Asked) => 2 * Number(isOfName(one)) + Number(isPaper(one.term));
  const needs = askable
    .filter((one) => !isTask(one) && !isWelcome(one))
    .toSorted((one, other) => weightOf(other) - weightOf(one));
  // What is to be reported comes next.
  const rankOf = (one: Asked) => 2 * Number(isOfName(one)) + Number(REPORTED.test(one.term));
  const work = [
    ...askable.filter(isTask),
    ...inState(tasks, "open")
      .filter(({ term }) => !isOfEmployer(term, posting.job.company))
      .toSorted((one, other) => rankOf(other) - rankOf(one)),
  ].slice(0, MOST_TASKS);
  const decides = (one: Asked) => isTask(one) && (rankOf(one) > 0 || guidesOthers(one.term));
  // Whoever has a degree has written so, and is asked only where nobody is taken without.
  const welcome = askable.filter((one) => !isTask(one) && isWelcome(one) && !namesDegree(one.term));
  const isEverybodys = ({ term }: Asked) => isEverydays(term);
  const [first = [], ...further] = work.filter(decides);
  const inOrder = [
    ...needs.filter((one) => !isEverybodys(one)),
    first,
    ...welcome,
    ...further,
    ...work.filter((one) => !decides(one)),
    ...needs.filter(isEverybodys),
  ].flat();
  // How many people somebody has led is what an employer looks for first.
  const leading = inOrder.find(({ term }) => LEADS_A_TEAM.test(term));
  if (leading) inOrder.unshift(...inOrder.splice(inOrder.indexOf(leading), 1));
  // "Implant experience" and "Implants from single units to full arch" are one question.
  const isSaidBefore = ({ term }: Asked, at: number) => {
    const before = inOrder.slice(0, at).map((one) => one.term);
    const isOfLeading = LEADS_A_TEAM.test(term) && before.some((one) => LEADS_A_TEAM.test(one));
    return isOfLeading || tellerOf(before)(term) || before.some(tellerOf([term]));
  };
  return inOrder
    .filter((one, at) => !isSaidBefore(one, at))
    .slice(0, Math.max(0, MOST_QUESTIONS - answeredHere(start).length));
}
