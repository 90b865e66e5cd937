// Which trades a search comes near to that names none with open jobs: "drywall guy", "someone who fixes lifts".
import { isThai } from "../text/thai";
import { fold, stem, wordsIn } from "./forms";
import { KINSHIP, kinship, occupationOf } from "./occupations";
import { titlesIn } from "./trade";
import { TRADES, type Trade } from "./trades";

const LANGUAGES = ["en", "de", "th"] as const;
const SHORTEST_WORD = 3;
/** A word that more trades share, such as "driver" or "medical", says too little of any. */
const MOST_TRADES = 4;
const LONGEST_COMPOUND = 40;

interface TellingWords {
  /** How many of its names each trade has the word in. */
  trades: ReadonlyMap<string, ReadonlyMap<Trade, number>>;
  /** What the name of a place of work ends with, in Thai begins with: a "toyshop" is a shop. */
  places: readonly { name: string; trade: Trade }[];
}
let built: TellingWords | undefined;

function tellingWords(): TellingWords {
  if (built) return built;
  const trades = new Map<string, Map<Trade, number>>();
  const places: { name: string; trade: Trade }[] = [];
  for (const trade of TRADES) {
    for (const language of LANGUAGES) {
      for (const name of [trade, trade.work, trade.workplace].flatMap((names) => titlesIn(names?.[language]))) {
        for (const word of new Set(piecesOf(name))) {
          const having = trades.get(word) ?? new Map<Trade, number>();
          trades.set(word, having.set(trade, (having.get(trade) ?? 0) + 1));
        }
      }
      for (const name of titlesIn(trade.workplace?.[language])) places.push({ name: fold(name), trade });
    }
  }
  built = { trades, places };
  return built;
}

const THAI_WORDS = new Intl.Segmenter("th", { granularity: "word" });

/** Stems; Thai, which parts no words, as a dictionary parts it. */
const piecesOf = (text: string): string[] =>
  wordsIn(fold(text))
    .flatMap((word) => (isThai(word) ? Array.from(THAI_WORDS.segment(word), ({ segment }) => segment) : stem(word)))
    .filter((word) => word.length >= SHORTEST_WORD);

const isPlace = (word: string, name: string) =>
  word.length > name.length && (isThai(word) ? word.startsWith(name) : word.endsWith(name));

const SHORTEST_END = 4;

/** A "Spitalskoch" is a cook. */
function tradeAtEnd(word: string): Trade | undefined {
  for (let at = SHORTEST_WORD; at <= Math.min(word.length, LONGEST_COMPOUND) - SHORTEST_END; at++) {
    const trade = occupationOf(word.slice(at));
    if (trade) return trade;
  }
  return undefined;
}

/** "Fork lift" is written in one word too. */
const withJoined = (words: readonly string[]) => [...words, ...words.slice(1).map((word, at) => `${words[at]}${word}`)];

/** The likeliest first: the fewer trades have a word of the search in their names, the more it tells. */
export function nearestTrades(words: readonly string[]): Trade[] {
  const { trades, places } = tellingWords();
  const signs = new Map<Trade, number>();
  const add = (trade: Trade, weight: number) => signs.set(trade, (signs.get(trade) ?? 0) + weight);
  for (const word of withJoined(words).flatMap(piecesOf)) {
    const having = trades.get(word) ?? new Map<Trade, number>();
    if (having.size > MOST_TRADES) continue;
    const names = [...having.values()].reduce((sum, count) => sum + count, 0);
    for (const [trade, count] of having) add(trade, 1 / having.size + count / names);
  }
  for (const word of words) {
    const place = places.find(({ name }) => isPlace(fold(word), name));
    const named = occupationOf(word) ?? (place ? undefined : tradeAtEnd(word));
    if (named) add(named, 1 / 2);
    else if (place) add(place.trade, 1 / MOST_TRADES);
  }
  return [...signs].toSorted(([, one], [, other]) => other - one).map(([trade]) => trade);
}

/** The trades that people change into: those that its own row names come first, in their order. */
export function tradesNear(trade: Trade): Trade[] {
  const own = [...(trade.close ?? []), ...(trade.near ?? [])];
  const placeOf = ({ name }: Trade) => (own.includes(name) ? own.indexOf(name) : own.length);
  return TRADES.filter((other) => other !== trade && kinship(trade, other) >= KINSHIP.near).toSorted(
    (one, other) => placeOf(one) - placeOf(other),
  );
}
