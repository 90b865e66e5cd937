// Jobs are found by their trade as well as by their words, whatever their titles say and in whatever language.
import type { LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { fold } from "./forms";
import { isLeading } from "./leading";
import { KINSHIP, kinship, occupationOf } from "./occupations";
import { partsOf } from "./title-parts";
import { titleEvidence } from "./titles";
import { titlesIn } from "./trade";
import { TRADES, type Trade } from "./trades";

/** A word that all jobs of a trade are stored with. Nobody can type it. */
export const markOf = ({ name }: Trade): string => `@${fold(name).replace(/[^a-z0-9]+/g, "-")}`;

/** Marks of any trade's jobs: its leaders, and those of shorter hours. */
export const LEADING_MARK = "@@leading";
export const PART_TIME_MARK = "@@part-time";

/** All marks of a job. */
export function marksOf({ title, type }: { title: string; type: string }): string[] {
  const occupation = occupationOf(title);
  return [
    ...(occupation ? [markOf(occupation)] : []),
    ...(isLeading(title) ? [LEADING_MARK] : []),
    ...(/part.?time/i.test(type) ? [PART_TIME_MARK] : []),
  ];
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
  /** Of trades whose people can do that work too: whoever looks for a teacher's job may teach at a primary school. */
  closeMarks: readonly string[];
}

const LONGEST_TITLE = 80;

export function titleAmong(words: readonly string[]): TitleInSearch | undefined {
  const meant = occupationOf(words.join(" "));
  const stretches = stretchesOf(words);
  if (!meant) return stretches.flatMap((stretch) => workplaceIn(stretch) ?? [])[0];
  for (const { at, length, text } of stretches) {
    const [part, ...others] = text.length > LONGEST_TITLE ? [] : partsOf(fold(text));
    const { trade, work, language } = part?.known ?? {};
    // Thai has no space between "teacher" and "of English".
    const isWhole = !others.length || (length === 1 && isThai(text) && titleEvidence(text) === 1);
    if ((trade ?? work) !== meant || !isWhole) continue;
    const workplace = trade ? undefined : workplaceIn({ at, length, text });
    if (workplace) return workplace;
    const close = TRADES.filter((trade) => kinship(trade, meant) === KINSHIP.close);
    return {
      ...{ at, length, isWork: !trade, isWorkplace: false, isLeading: isLeading(text) },
      language: isThai(text) ? "th" : language === "de" ? "de" : "en",
      mark: markOf(meant),
      closeMarks: close.map(markOf),
    };
  }
  return undefined;
}

interface Stretch {
  at: number;
  length: number;
  text: string;
}

/** Words that stand together, the most first. */
const stretchesOf = (words: readonly string[]): Stretch[] =>
  words.flatMap((_, less) => {
    const length = words.length - less;
    return Array.from({ length: less + 1 }, (_, at) => ({ at, length, text: words.slice(at, at + length).join(" ") }));
  });

const LANGUAGES = ["en", "de", "th"] as const satisfies readonly LanguageCode[];
let workplaces: ReadonlyMap<string, { language: LanguageCode; trades: readonly Trade[] }> | undefined;

function workplaceIn({ at, length, text }: Stretch): TitleInSearch | undefined {
  workplaces ??= new Map(
    LANGUAGES.flatMap((language) =>
      TRADES.flatMap(({ workplace }) => titlesIn(workplace?.[language])).map((name) => {
        const trades = TRADES.filter(({ workplace }) => titlesIn(workplace?.[language]).includes(name));
        return [fold(name), { language, trades }] as const;
      }),
    ),
  );
  const found = workplaces.get(fold(text).replace(/^(?:พนักงาน|คนงาน)/, ""));
  const [first, ...others] = found?.trades.map(markOf) ?? [];
  if (!found || !first) return undefined;
  const { language } = found;
  return { at, length, isWork: true, isWorkplace: true, isLeading: false, language, mark: first, closeMarks: others };
}
