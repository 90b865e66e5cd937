// What a note is about. It has few words in common with a posting, but those may be enough.
import { isEveryday } from "../../evidence/note-place";
import { tellingWordsOf } from "../../jobs/match/tellers";
import { isThai } from "../../text/thai";
import { wordsIn } from "../../text/words";

const SHORTEST_TOPIC = 4;
/** "P.Eng." is no pair. */
const SHORTEST_STEM = 3;
/** Whoever jots something down names first what it is about. */
const FIRST_WORDS = 6;
/** "Leerkilometer" and "Leerkilometern", "Dienstplan" and "Dienstplanung", but not "Flachdach" and "Flachdachrichtlinie". */
const SURELY_SAME = 9;
const ENDING = /^(?:[ensr]{1,2}|ung)$/;

const isSame = (one: string, other: string): boolean => {
  const [short, long] = one.length <= other.length ? [one, other] : [other, one];
  return (
    short === long || (short.length >= SURELY_SAME && long.startsWith(short) && ENDING.test(long.slice(short.length)))
  );
};

const wordsAlone = (text: string) => wordsIn(text).filter((word) => !/\d/.test(word) && !isThai(word));
const topicsIn = (words: readonly string[]) =>
  words.filter((word) => word.length >= SHORTEST_TOPIC && !isEveryday(word));

/** Two telling words that stand together: "cell count", "pasture walk". */
function pairsIn(text: string): string[] {
  const stemOf = (word: string) => (isThai(word) ? "" : (tellingWordsOf(word)[0] ?? ""));
  const stems = wordsIn(text).map((word) => (word.length < SHORTEST_STEM ? "" : stemOf(word)));
  return stems.flatMap((stem, at) => (stem && stems[at + 1] ? `${stem} ${stems[at + 1]}` : []));
}

/** Makes ready to be asked which demands surely name what a note is about. */
export function namedBy(note: string): (demand: string) => boolean {
  const [pairs, topics] = [pairsIn(note), topicsIn(wordsAlone(note).slice(0, FIRST_WORDS))];
  return (demand) =>
    pairsIn(demand).some((pair) => pairs.includes(pair)) ||
    topicsIn(wordsAlone(demand)).some((topic) => topics.some((own) => isSame(own, topic)));
}
