// Which lines of a résumé answer which demands of a posting.
import type { EntryItem, ResumeDoc } from "../contract/resume";
import { closenessOf, topicOf } from "../jobs/match/closeness";
import { sharedWords, tellerOf } from "../jobs/match/tellers";
import { wordsIn } from "../text/words";
import { type Skill, skillOf, skillsNamedIn } from "../trades/skills/vocabulary";
import { hasFigure, statesResult, termsIn } from "../writing/lines";
import type { Demand } from "./demands";
import { entriesIn } from "./document";
import { deedIn } from "./examples";
import { withoutTerms } from "./terms-of-work";

/** A line, and what it does for this job. */
export interface Proof {
  text: string;
  entry: EntryItem;
  /** The job's skills that it shows. */
  terms: string[];
  /** The demands that it answers, the closest first. */
  answers: Demand[];
  /** 0 when it has nothing to do with the job. */
  fit: number;
  /** What else speaks for it: figures, a result, single words of the posting, not long ago. */
  weight: number;
}

const POINTS = {
  term: 3,
  /** A posting in one long paragraph shares many words with every line. */
  mostOfDemand: 3,
  result: 4,
  figure: 2,
  brief: -3,
  labelled: -10,
  wordOfPosting: 0.5,
  eachEarlierRole: -1,
  /** What came of somebody's work speaks for them in any words; a mere duty only where the posting asks for it. */
  fitting: 3,
};
/** A line that lists much says no more for it. */
const MOST_COUNTED = 2;
const MOST_LINES = 200;

/** Whether a line names what is new in a post for somebody with that title, also inside a compound. */
export function subjectTellerOf(post: string, ownTitle: string): (line: string) => boolean {
  const known = topicOf(ownTitle).words;
  const words = topicOf(post).words.filter((word) => !known.includes(word));
  return (line) => {
    const told = topicOf(line).words;
    return sharedWords(words, told).length > 0 || words.some((word) => told.some((own) => isAboutSame(word, own)));
  };
}

const DONE_WITH_IT =
  /(?:versorgung|behandlung|dokumentat\p{L}*|manage\p{L}*|beratung|betreuung|verwaltung|wartung|bedienung|montage|planung)$/u;
const thingIn = (word: string) => (DONE_WITH_IT.test(word) ? word.replace(DONE_WITH_IT, "") : "");

/** "Wundversorgung" is no "Wunddokumentation", but both are about wounds. */
const isAboutSame = (one: string, other: string) => thingIn(one).length > 3 && thingIn(one) === thingIn(other);

/** Those of the terms that a text shows, under whichever of their names. */
export function termsShownIn(
  text: string,
  terms: readonly string[],
  skills: ReadonlySet<Skill | undefined> = new Set(skillsNamedIn(text)),
): string[] {
  const named = termsIn(text, terms);
  return terms.filter((term) => named.includes(term) || skills.has(skillOf(term)));
}

/** "One week in six" measures nothing. */
export const isMeasured = (text: string) => /\d/.test(text) && hasFigure(text);

/**
 * Whether a line tells of a demand for certain: of what people have figures of, only one with a figure does, or what they
 * have just `chosen` to tell.
 */
export function sureTellerOf(lines: readonly string[], chosen: readonly string[]): (demand: string) => boolean {
  const [tells, measures] = [lines, [...lines.filter(hasFigure), ...chosen]].map(tellerOf);
  return (demand) => (deedIn(demand) ? measures : tells)?.(demand) === true;
}

const WORDS_OF_A_DEED = 5;
/** German says as much in two words: "Verbandswechsel, Wunddokumentation". */
const LETTERS_OF_A_DEED = 32;

/** "Documents in Epic" names a skill and tells nothing of it. */
export const isBrief = (text: string) =>
  wordsIn(text).length < WORDS_OF_A_DEED && text.length < LETTERS_OF_A_DEED && !isMeasured(text);

/** "Tools: plane, saw" belongs to a list that was read as work. */
export const LABELLED = /^\p{L}[\p{L}\p{M}&/ -]{1,30}: /u;

type Reading = Pick<Proof, "terms" | "answers" | "fit" | "weight">;
type Reader = (text: string, asked: readonly string[]) => Reading;

/** Each step of a run looks at all lines anew, and most of them have not changed. */
const readers = new WeakMap<readonly Demand[], Reader>();

function readerFor(demands: readonly Demand[]): Reader {
  const known = readers.get(demands);
  if (known) return known;
  const topics = demands.map((demand) => ({ demand, topic: topicOf(demand.text) }));
  const allWords = new Set(topics.flatMap(({ topic }) => topic.words));
  const read: Reader = (line, asked) => {
    const text = withoutTerms(line);
    const own = topicOf(text);
    const close = topics
      .map(({ demand, topic }) => ({ demand, closeness: closenessOf(topic, own) }))
      .filter(({ closeness }) => closeness)
      .sort((one, other) => other.closeness - one.closeness);
    const terms = termsShownIn(text, asked, own.skills);
    return {
      terms,
      answers: close.map(({ demand }) => demand),
      fit: POINTS.term * Math.min(MOST_COUNTED, terms.length) + Math.min(POINTS.mostOfDemand, close[0]?.closeness ?? 0),
      weight:
        POINTS.result * Number(statesResult(text)) +
        POINTS.figure * Number(isMeasured(text)) +
        POINTS.brief * Number(isBrief(text)) +
        POINTS.labelled * Number(LABELLED.test(text)) +
        POINTS.wordOfPosting * Math.min(MOST_COUNTED, own.words.filter((word) => allWords.has(word)).length),
    };
  };
  const readings = new Map<string, Reading>();
  const reader: Reader = (text, asked) => {
    const key = [text, ...asked].join("\n");
    const reading = readings.get(key) ?? read(text, asked);
    readings.set(key, reading);
    return reading;
  };
  readers.set(demands, reader);
  return reader;
}

/** By the roles of their sections. Voluntary work stands among the others. */
export const WORK = ["experience", "projects", "other"];

export const rankOf = ({ fit, weight }: Proof) => fit + weight;

/** All lines of the person's work, those that do most for the job first. */
export function proofsIn(doc: ResumeDoc, demands: readonly Demand[], asked: readonly string[]): Proof[] {
  const read = readerFor(demands);
  const lines = entriesIn(doc, WORK).flatMap((entry, age) => entry.lines.map((text) => ({ text, entry, age })));
  const proofs = lines.slice(0, MOST_LINES).map(({ text, entry, age }): Proof => {
    const reading = read(text, asked);
    return { ...reading, text, entry, weight: reading.weight + POINTS.eachEarlierRole * age };
  });
  const placeOf = (proof: Proof) => rankOf(proof) + POINTS.fitting * Number(proof.fit > 0);
  return proofs.sort((one, other) => placeOf(other) - placeOf(one));
}
