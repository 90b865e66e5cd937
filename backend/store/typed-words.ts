// The words of a job search, as the feed is asked for them.
import { countryOf, kmBetweenTowns, MOST_KM_A_DAY, placeWords } from "../../core/jobs/places";
import { isThai } from "../../core/text/thai";
import { stem } from "../../core/trades/forms";
import { occupationMark, type TitleInSearch, titleAmong } from "../../core/trades/marks";
import { meantTitleWord } from "../../core/trades/slips";
import type { Database } from "./engine/database";

const SHORTEST_BEGINNING = 3;
const SHORTEST_ANYWHERE = 5;
/** Each word can stand for hundreds of compounds, and each of those is looked for in every job. */
const MOST_WORDS = 10;

/** Short words are looked for whole, longer ones as a beginning. */
export const wholeOrBeginning = (word: string) => (word.length < SHORTEST_BEGINNING ? `'${word}'` : `'${word}':*`);

interface TypedWord {
  word: string;
  /** A search query for the words of jobs. */
  query: string;
  /** The same for places; empty for a word that names none. */
  place: string;
}

export interface TypedWords {
  words: readonly TypedWord[];
  title: TitleInSearch | undefined;
}

export async function readTyped(database: Database, typed: readonly string[]): Promise<TypedWords> {
  const given = typed.slice(0, MOST_WORDS);
  if (!given.length) return { words: [], title: undefined };
  const [found, places] = [await wordsWith(database, given), await placesAmong(database, given)];
  const isKnown = (word: string) => {
    if (!isLookedForInside(word) || countryOf(word) !== "" || places.has(word)) return true;
    // "Metzgerei" is no slip of "Metzger".
    if (titleAmong([word])?.isWorkplace) return true;
    // A Thai title that lacks its last letter stands in the whole one.
    return found.some((one) => one.part === word && (!isThai(word) || one.word === word));
  };
  const words = given.map((word) => (isKnown(word) ? word : (meantTitleWord(word) ?? word)));
  const title = titleAmong(words);
  return {
    title,
    words: words.map((word, at) => {
      const isOfTitle = title !== undefined && at >= title.at && at < title.at + title.length;
      const isTitle = isOfTitle && !title.isWork;
      const longer = found
        .filter((one) => one.part === word && one.at > 1 && (!isTitle || (endsIn(one) && isOfTrade(one.word, title))))
        .map((one) => `'${one.word}'`);
      const forms = isTitle ? formsOfTitle(word, longer) : [wholeOrBeginning(word), ...longer];
      const place =
        places.get(word) ?? (countryOf(word) && !found.some(({ part }) => part === word) ? placeQuery(word) : "");
      return { word, query: `(${forms.join("|")})`, place: isOfTitle ? "" : place };
    }),
  };
}

/** "Bautischlerin" is a joiner, and "statutory" no tutor. */
const endsIn = ({ part, word, at }: { part: string; word: string; at: number }) =>
  stem(word.slice(at - 1)) === stem(part);

/** An "IT-Supporter" is no porter. */
const isOfTrade = (word: string, { mark, closeMarks, widerMarks }: TitleInSearch) =>
  [mark, ...closeMarks, ...widerMarks].includes(occupationMark(word));

/**
 * A title is whole as it stands: a nurse looks for no work in a nursery. Thai goes on without a space, and its titles come
 * first: a nurse looks for no other work in a hospital, whose name ends so.
 */
const formsOfTitle = (word: string, longer: readonly string[]) =>
  isThai(word) ? [wholeOrBeginning(word)] : [`'${word}'`, ...longer];

const isLookedForInside = (word: string) => word.length >= SHORTEST_ANYWHERE || (word.length > 1 && isThai(word));

/** Typed words have lost their accents. */
const ACCENTED: Readonly<Record<string, string>> = {
  ...{ a: "[aàáâäãåÀÁÂÄÃÅ]", e: "[eèéêëÈÉÊË]", i: "[iìíîïÌÍÎÏ]", o: "[oòóôöõøÒÓÔÖÕØ]", u: "[uùúûüÙÚÛÜ]" },
  ...{ c: "[cçÇ]", n: "[nñÑ]" },
};
const NO_LETTER = /[^\p{L}\p{M}\p{N}]/gu;

/** A pattern for words in the text of a posting, by the rules that words of titles follow. */
export function inText(phrase: string): string {
  const words = phrase.split(" ").map((word) => {
    const plain = (isThai(word) ? word : stemIn(word)).replace(NO_LETTER, "");
    const letters = [...plain].map((letter) => ACCENTED[letter] ?? letter).join("");
    if (isLookedForInside(word)) return letters;
    return word.length < SHORTEST_BEGINNING ? `\\m${letters}\\M` : `\\m${letters}`;
  });
  return words.join("[^.!?;]{0,3}");
}

/** Without the ending that one and many differ by. */
const stemIn = (word: string) => (word.startsWith(stem(word)) ? stem(word) : word);

/** The feed's words that hold a long one of the search, and where in them it begins. */
async function wordsWith(database: Database, words: readonly string[]) {
  const parts = words.filter(isLookedForInside);
  if (!parts.length) return [];
  return database.query<{ part: string; word: string; at: number }>(
    `select part, word, strpos(word, part) as at
     from unnest($1::text[]) as part join job_words on strpos(word, part) > 0`,
    [parts],
  );
}

const placeQuery = (word: string) =>
  placeWords(word)
    .map((part) => `'${part}'`)
    .join("&");

/** Which words name a place where there are jobs, each with its query: "nurse leeds", "Lehrerin München". */
async function placesAmong(database: Database, words: readonly string[]): Promise<Map<string, string>> {
  const queries = words.map((word) => ({ word, query: placeQuery(word) }));
  const found = await database.query<{ word: string; query: string }>(
    `select word, query from jsonb_to_recordset($1) as asked (word text, query text)
     where exists (select from job_places where words @@ query::tsquery)`,
    [JSON.stringify(queries.filter(({ query }) => query))],
  );
  return new Map(found.map(({ word, query }) => [word, query]));
}

/** Whoever cannot travel so far each day still wants to be nearer. */
const KM_BEYOND = [150, 300, 600, 1_200, 2_400];

interface PlacesAround {
  /** From where people travel to the town each day. */
  near: readonly number[];
  /** Farther and farther: each holds those before it. */
  wider: readonly (readonly number[])[];
}

/** The places with jobs around the town that a search names, or else around the reader's home. */
export async function placesAround(database: Database, { words }: TypedWords, home = ""): Promise<PlacesAround> {
  const named = words.flatMap(({ word, place }) => (place ? word : [])).join(" ");
  const town = countryOf(named) ? named : home;
  const country = countryOf(town);
  if (!country) return { near: [], wider: [] };
  const places = await database.query<{ id: number; location: string }>(
    "select id, location from job_places where country = $1",
    [country],
  );
  const away = places.map(({ id, location }) => ({ id, km: kmBetweenTowns(town, location) }));
  const within = (most: number) => away.filter(({ km }) => km <= most).map(({ id }) => id);
  const near = within(MOST_KM_A_DAY);
  const wider = KM_BEYOND.map(within);
  // A circle that holds no more than the one before it, or all there is, parts nothing.
  return {
    near,
    wider: wider.filter(({ length }, at) => length > (wider[at - 1] ?? near).length && length < places.length),
  };
}
