// Jobs are found by their trade as well as by their words, whatever their titles say and in whatever language.
import type { LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { fold, stem, wordsIn } from "./forms";
import { isLeading } from "./leading";
import { KINSHIP, kinship, occupationOf, subjectIn } from "./occupations";
import { withoutOtherForms } from "./read-title";
import { SUBJECTS } from "./subjects";
import { partsOf } from "./title-parts";
import { titlesIn } from "./trade";
import { TRADES, type Trade } from "./trades";

const slug = (name: string) => fold(name).replace(/[^a-z0-9]+/g, "-");
/** A shorter word of a kind stands by itself. */
const SHORTEST_BEGINNING = 4;

/** A word that all jobs of a trade are stored with. Nobody can type it. */
export const markOf = ({ name }: Trade): string => `@${slug(name)}`;

/** Whoever leads a trade has this mark beside its own. */
export const LEADING_MARK = "@@leading";

/** The marks of the trades that anybody can begin in. */
export const UNTRAINED_MARKS: readonly string[] = TRADES.filter(({ untrained }) => untrained).map(markOf);

/** All marks of a job that its title tells. */
export function marksOf(title: string): string[] {
  const occupation = occupationOf(title);
  return [
    ...(occupation
      ? [
          markOf(occupation),
          ...besideMarks(title, occupation),
          ...subjectMarks(title),
          ...kindsIn(title, occupation).map(({ mark }) => mark),
        ]
      : []),
    ...(isLeading(title) ? [LEADING_MARK] : []),
  ];
}

/** A title in physics and chemistry has both marks; one in science has those of all that belongs to it. */
function subjectMarks(title: string): string[] {
  const named = new Set(subjectIn(title));
  if (!named.size) return [];
  return SUBJECTS.flatMap(([name = ""]) => (named.has(fold(name)) ? [`@in-${slug(name)}`] : []));
}

interface Neighbour {
  trade: Trade;
  /** What makes this trade of a title near it. */
  beside: readonly string[];
}
const neighbours = new Map<Trade, readonly Neighbour[]>();

function neighboursOf(trade: Trade): readonly Neighbour[] {
  const known =
    neighbours.get(trade) ??
    TRADES.filter((other) => other !== trade && kinship(trade, other) >= KINSHIP.near).map((other) => ({
      trade: other,
      beside: LANGUAGES.flatMap((language) => titlesIn(other.beside?.[language])).map((word) =>
        isThai(word) ? fold(word) : ` ${wordsIn(fold(word)).map(stem).join(" ")} `,
      ),
    }));
  neighbours.set(trade, known);
  return known;
}

const besideMarks = (title: string, trade: Trade) => tradesBeside(title, trade).map(markOf);

/** A "Marketing Manager (Social Media)" is a social media manager too, and an "HR Advisor, Recruitment" recruits. */
export function tradesBeside(title: string, trade: Trade): Trade[] {
  const parts = partsOf(fold(withoutOtherForms(title))).filter(({ known }) => known?.trade !== trade);
  if (!parts.length) return [];
  const text = ` ${parts.map((part) => part.text).join(" ")} `;
  return neighboursOf(trade)
    .filter(
      (other) =>
        parts.some(({ known }) => known?.work === other.trade) || other.beside.some((word) => text.includes(word)),
    )
    .map((other) => other.trade);
}

const kindsOf = new Map<Trade, readonly { mark: string; words: readonly string[] }[]>();

/** "Pflegefachkraft OP" and "theatre nurse" name the same kind of nurse, each by its own word. */
function kindsIn(title: string, trade: Trade): { mark: string; word: string }[] {
  if (!trade.kinds) return [];
  const kinds =
    kindsOf.get(trade) ??
    trade.kinds.map((kind) => {
      const [name = "", ...others] = titlesIn(kind).map(fold);
      const words = [name, ...others].map((word) => {
        if (isThai(word)) return word;
        return word.length < SHORTEST_BEGINNING ? ` ${word} ` : ` ${word}`;
      });
      return { mark: `${markOf(trade)}/${slug(name)}`, words };
    });
  kindsOf.set(trade, kinds);
  const text = ` ${wordsIn(fold(title)).join(" ")} `;
  return kinds.flatMap(({ mark, words }) => {
    const word = words.find((one) => text.includes(one));
    return word ? { mark, word: word.trim() } : [];
  });
}

/** The mark of the trade that a title names, or nothing. */
export function occupationMark(title: string): string {
  const occupation = occupationOf(title);
  return occupation ? markOf(occupation) : "";
}

/** Half of all jobs have a "senior" or a "team leader": such a word says little of the work. */
export function isTelling(word: string): boolean {
  const { isGeneral, isRank, isLink, trade, work } = partsOf(fold(word))[0]?.known ?? {};
  return Boolean(trade || work || !(isGeneral || isRank || isLink));
}

/** Which words of a search name a trade: "care assistant" in "care assistant leeds". */
export interface TitleInSearch {
  at: number;
  length: number;
  /** They name the work, "nursing", and not who does it. */
  isWork: boolean;
  /** They name only where it is done: "shop". */
  isWorkplace: boolean;
  /** They ask for who leads the trade: "store manager". */
  isLeading: boolean;
  language: LanguageCode;
  mark: string;
  /** Of trades that belong to it: whoever looks for a teacher's job may teach at a primary school. */
  closeMarks: readonly string[];
  /** Of trades that it belongs to. They help where it has no jobs itself. */
  widerMarks: readonly string[];
  /** A job has to be in one of these subjects; empty when none is named. */
  subjectMarks: readonly string[];
  /** Kinds of the work that are named: "pediatric nurse". */
  kindMarks: readonly string[];
  /** Which words beside the title name the subject or the kind. */
  narrowing: ReadonlySet<string>;
}

const LONGEST_TITLE = 80;

export function titleAmong(words: readonly string[]): TitleInSearch | undefined {
  const meant = occupationOf(words.join(" "));
  const stretches = stretchesOf(words);
  for (const { at, length, text } of stretches) {
    const parts = text.length > LONGEST_TITLE ? [] : partsOf(fold(text));
    // Thai has no space between "nurse" and "operating theatre".
    const isThaiWord = length === 1 && isThai(text);
    const part = isThaiWord ? parts.find(({ known }) => (known?.trade ?? known?.work) === meant) : parts[0];
    const { trade, work, language } = part?.known ?? {};
    const isWhole = parts.length === 1 || isThaiWord;
    if (!meant || (trade ?? work) !== meant || !isWhole) continue;
    const workplace = trade ? undefined : workplaceIn({ at, length, text });
    if (workplace) return workplace;
    const search = words.join(" ");
    const subjects = subjectIn(search).flatMap((name) => name.split(" "));
    const kinds = kindsIn(search, meant);
    // Who works in a nursing home need not be a nurse.
    const isOfKind = (word: string) =>
      kinds.some((kind) => kind.word.split(" ").some((part) => fold(word).startsWith(part)));
    const besideIn = (text: readonly string[]) => besideMarks(text.filter((word) => !isOfKind(word)).join(" "), meant);
    const beside = words.filter((_, word) => word < at || word >= at + length);
    return {
      ...{ at, length, isWork: !trade, isWorkplace: false, isLeading: isLeading(text) },
      language: isThai(text) ? "th" : language === "de" ? "de" : "en",
      mark: markOf(meant),
      closeMarks: TRADES.filter(({ name }) => meant.close?.includes(name)).map(markOf),
      widerMarks: TRADES.filter(({ close }) => close?.includes(meant.name)).map(markOf),
      subjectMarks: subjectMarks(search),
      kindMarks: [...kinds.map(({ mark }) => mark), ...besideIn(words)],
      narrowing: new Set(
        beside.filter((word) => subjects.includes(fold(word)) || isOfKind(word) || besideIn([word]).length),
      ),
    };
  }
  return stretches.flatMap((stretch) => workplaceIn(stretch) ?? [])[0];
}

interface Stretch {
  at: number;
  length: number;
  text: string;
}

/** Words that stand together, the most first and then the last: a "pub kitchen" is a kitchen. */
const stretchesOf = (words: readonly string[]): Stretch[] =>
  words.flatMap((_, less) => {
    const length = words.length - less;
    return Array.from({ length: less + 1 }, (_, fromLast) => {
      const at = less - fromLast;
      return { at, length, text: words.slice(at, at + length).join(" ") };
    });
  });

const LANGUAGES = ["en", "de", "th"] as const satisfies readonly LanguageCode[];
let workplaces: ReadonlyMap<string, { language: LanguageCode; trades: readonly Trade[] }> | undefined;

/** Who asks for a shop and not for its craft more often wants to sell there. */
const isSelling = (mark: string) => mark.startsWith("@shop-assistant");

function workplaceIn({ at, length, text }: Stretch): TitleInSearch | undefined {
  workplaces ??= new Map(
    // What English has too is typed everywhere.
    LANGUAGES.toReversed().flatMap((language) =>
      TRADES.flatMap(({ workplace }) => titlesIn(workplace?.[language])).map((name) => {
        const trades = TRADES.filter(({ workplace }) =>
          LANGUAGES.some((other) => titlesIn(workplace?.[other]).map(fold).includes(fold(name))),
        );
        return [fold(name), { language, trades }] as const;
      }),
    ),
  );
  const found = workplaces.get(fold(text).replace(/^(?:พนักงาน|คนงาน)/, ""));
  if (!found) return undefined;
  const { language, trades } = found;
  const kinds = trades.map((trade) => kindsIn(text, trade).map(({ mark }) => mark));
  const isOfOne = trades.length === 1;
  // A bakery needs bakers, and of those who sell only the ones that sell bread.
  const marks = trades.flatMap((trade, at) => (isOfOne || !kinds[at]?.length ? markOf(trade) : kinds[at]));
  const [first = "", ...others] = marks.toSorted((one, other) => Number(isSelling(other)) - Number(isSelling(one)));
  const kindMarks = isOfOne ? kinds.flat() : [];
  return {
    ...{ at, length, isWork: true, isWorkplace: true, isLeading: false, language, mark: first, closeMarks: others },
    ...{ widerMarks: [], subjectMarks: [], kindMarks, narrowing: new Set() },
  };
}
