// Which of a posting's open demands are worth a question.

import { isPaper } from "../jobs/match/posting-asks";
import { yearsAsked } from "../jobs/match/posting-conditions";
import { sharedWords, tellerOf, tellingWordsOf } from "../jobs/match/tellers";
import { guidesOthers } from "../text/guides-others";
import { type Asked, inState } from "./skills";
import type { Start } from "./start";

/** Those that weigh most; nobody answers twelve. */
const MOST_QUESTIONS = 5;
const MOST_TASKS = 2;
const LONGEST_HEADLINE = 120;

/** What a posting wants to be told again and again: whoever has such figures has them ready. */
const REPORTED =
  /(?<!\p{L})(?:report|record|track)\p{L}* .*(?:numbers?|figures?|statistics|rates?|per \p{L}+|daily|weekly|monthly|each|every)(?!\p{L})|(?<!\p{L})(?:kennzahl|statistik|auswertung)\p{L}*|(?:รายงาน|บันทึก).*(?:สถิติ|ทุก|ยอด|จำนวน)|(?<!\p{L})KPIs?(?!\p{L})/iu;

/** "Two years of experience" stands in the résumé or nowhere. */
const namesYears = (term: string) => yearsAsked([term]) !== undefined;

/** "Excellent communication skills": everybody says yes, and nobody can say where. */
const QUALITY =
  /^(?:(?:an?|very) )?(?:excellent|good|great|strong|outstanding|sound|exceptional) (?:\p{L}+ ){0,3}(?:communication|customer|people|interpersonal|organi[sz]ational|written|service|team)|^(?:sehr )?gute (?:kommunikat|umgangsform)|^(?:identifikation|freude|interesse|passion|love) /iu;

export const isQuality = (term: string) => QUALITY.test(term);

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

/** What somebody does not get the job without comes first: what the post is named after, then papers. The work itself follows, then the rest. */
export function worthAsking(start: Start) {
  const { asked, tasks, demands, posting } = start;
  const isTask = ({ term }: Asked) => demands.some((demand) => demand.isTask && demand.text.startsWith(term));
  const isWelcome = ({ term }: Asked) => posting.asks.some(({ text, isWelcome }) => text === term && isWelcome);
  const askable = inState(asked, "open").filter(
    ({ term }) =>
      (guidesOthers(term) || !namesYears(term)) && !isQuality(term) && !isOfEmployer(term, posting.job.company),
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
  return [...needs, ...work, ...askable.filter((one) => !isTask(one) && isWelcome(one))]
    .filter(({ term }, at, all) => !tellerOf(all.slice(0, at).map((one) => one.term))(term))
    .slice(0, Math.max(0, MOST_QUESTIONS - answeredHere(start).length));
}
