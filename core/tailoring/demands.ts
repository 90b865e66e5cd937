// What of a posting a document may repeat. A posting is a stranger's text.

import type { Posting, ScoredJob } from "../jobs/match/posting";
import { isProvable } from "../jobs/match/posting-asks";
import { type Demand, demandsIn } from "../jobs/match/posting-parts";
import { anyWord } from "../text/words";
import { withoutStop } from "../writing/sentences";

export type { Demand };

const MOST_DEMANDS = 30;
const LONGEST_DEMAND = 260;

/** Markup, addresses, and what is to be sent in. */
const HOSTILE = new RegExp(
  `[<>{}\`]|https?:|www\\.|javascript:|@|${anyWord(`the_(?:candidate|applicant) cover_letter r[eé]sum[eé] cv anschreiben
    lebenslauf`)}|เรซูเม่`,
  "iu",
);

const TALES = [
  /(?:tell(?:ing)?|write to) us(?: in [\w ]{3,25})? ((?:why|how|about (?!you(?:r|rself)?\b)) ?[^.;\n]{5,140})/i,
  /(?:schreiben|erzählen|schildern|sagen) Sie uns(?: [\p{L} ]{3,25})?, ((?:warum|wieso|weshalb|wie|was) [^.;,\n]{5,140})/iu,
  /เล่าให้(?:เรา)?ฟัง(?:ว่า|ถึง|เรื่อง) ?([^.\n]{5,100})/,
];

/** "Please tell us why you would like to cook for older people": what a letter shall tell, and no demand. */
export const taleAskedIn = (advert: string): string =>
  TALES.map((tale) => tale.exec(advert)?.[1]?.trim() ?? "").find((asked) => asked && !HOSTILE.test(asked)) ?? "";

/** What is asked of the person, needed things first. */
export const termsAsked = ({ asks }: Posting): string[] =>
  asks.flatMap(({ text }) => (text.length <= LONGEST_DEMAND && !HOSTILE.test(text) && !taleAskedIn(text) ? text : []));

export const demandsOf = ({ desc }: Pick<ScoredJob, "desc">): Demand[] =>
  demandsIn(desc)
    .filter(({ text }) => text.length <= LONGEST_DEMAND && !HOSTILE.test(text) && !taleAskedIn(text))
    .slice(0, MOST_DEMANDS)
    .map((demand) => ({ ...demand, text: withoutStop(demand.text) }));

/** "It's a proper kitchen", "Write to us": no work of whoever has the job. */
const NO_WORK =
  /^(?:it|this|that|there|we|our|the|expect|es|das|wir|unser\p{L}*)(?!\p{L})|(?<!\p{L})(?:to|tell|write) us(?!\p{L})|^\p{L}+ uns(?!\p{L})|[!?]$/iu;

/** The work itself, in the posting's order, as far as a résumé could show it. */
export const tasksAsked = (job: Pick<ScoredJob, "desc">): string[] =>
  demandsOf(job).flatMap(({ text, isTask }) => (isTask && !NO_WORK.test(text) && isProvable(text) ? text : []));
