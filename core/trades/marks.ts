// Jobs are found by their trade as well as by their words, whatever their titles say and in whatever language.
import { fold } from "./forms";
import { KINSHIP, kinship, occupationOf } from "./occupations";
import { partsOf } from "./title-parts";
import { TRADES, type Trade } from "./trades";

/** A word that all jobs of a trade are stored with. Nobody can type it. */
export const markOf = ({ name }: Trade): string => `@${fold(name).replace(/[^a-z0-9]+/g, "-")}`;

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
  mark: string;
  /** Of trades whose people can do that work too: whoever looks for a teacher's job may teach at a primary school. */
  closeMarks: readonly string[];
}

const LONGEST_TITLE = 80;

export function titleAmong(words: readonly string[]): TitleInSearch | undefined {
  const meant = occupationOf(words.join(" "));
  if (!meant) return undefined;
  for (let length = words.length; length > 0; length--) {
    for (let at = 0; at + length <= words.length; at++) {
      const text = words.slice(at, at + length).join(" ");
      const [part, ...others] = text.length > LONGEST_TITLE ? [] : partsOf(fold(text));
      const { trade, work } = part?.known ?? {};
      if ((trade ?? work) === meant && !others.length) {
        const close = TRADES.filter((trade) => kinship(trade, meant) === KINSHIP.close);
        return { at, length, isWork: !trade, mark: markOf(meant), closeMarks: close.map(markOf) };
      }
    }
  }
  return undefined;
}
