// Who leads a trade: whoever looks for a cook's job does not mean the head of a kitchen.
import { isThai } from "../text/thai";
import { fold, stem, wordsIn } from "./forms";
import { LEADING_WORDS, MANAGERS_OF_NOBODY, NO_TITLES } from "./general-words";
import { type Occupation, occupationOf } from "./occupations";
import { partsOf } from "./title-parts";
import { titlesIn } from "./trade";

const { de, th, en, fr, es } = LEADING_WORDS;
const foldedIn = (list = "") => titlesIn(list).map(fold);
const WORDS = new Set([en, fr, es, de].flatMap(foldedIn));
const GERMAN_ENDINGS = foldedIn(de);
const THAI_BEGINNINGS = foldedIn(th);
const MANAGE_NOBODY = foldedIn(MANAGERS_OF_NOBODY);
const ONLY_LIKE_LEADING = foldedIn(NO_TITLES);

const LONGEST_TITLE = 200;

/** Which of these words a title has. */
function leadingWordsIn(title: string): string[] {
  const folded = fold(title.slice(0, LONGEST_TITLE));
  if (isThai(folded)) return THAI_BEGINNINGS.filter((word) => folded.includes(word));
  const words = wordsIn(folded);
  const text = words.join(" ");
  if (MANAGE_NOBODY.some((phrase) => text.includes(phrase))) return [];
  return words.flatMap((word) => {
    if (WORDS.has(word)) return [word];
    if (ONLY_LIKE_LEADING.some((ending) => word.endsWith(ending))) return [];
    return GERMAN_ENDINGS.find((ending) => word.endsWith(ending)) ?? [];
  });
}

/** A "Head Grader" leads graders, of whom no list knows: no other trade is led. */
const HEAD_OF_OWN = /^head \p{L}+(?:er|or|ist|ian)$/iu;

/** Whether a title names who leads its trade. A site manager's whole trade is called so, and leads nothing more. */
export function isLeading(title: string): boolean {
  const found = leadingWordsIn(title);
  if (!found.length) return false;
  const trade = occupationOf(title);
  if (!trade && HEAD_OF_OWN.test(title.trim())) return false;
  const usual = [trade?.en, trade?.de, trade?.th].flatMap((titles) => leadingWordsIn(titlesIn(titles)[0] ?? ""));
  return found.some((word) => !usual.map(stem).includes(stem(word)));
}

/** "Head of Supply Chain", "Bereichsleiterin": others who lead answer to them. */
const HEAD =
  /(?<!\p{L})(?:head of|director|chief|vice president|vp|bereichs?leit\p{L}*|direktor(?:in)?|(?:haupt)?abteilungsleit\p{L}*|leiter(?:in)? (?:der|des))(?!\p{L})|ผู้อำนวยการ/iu;
/** They lead those who do the work, and nobody who leads. */
const FIRST_LINE =
  /(?<!\p{L})(?:(?:shift|team|section|line|crew) ?(?:lead(?:er)?|manager|supervisor)|supervisor|foreman|forewoman|charge ?hand|(?:schicht|team|gruppen)leit\p{L}*|vorarbeiter(?:in)?)(?!\p{L})|หัวหน้า(?:กะ|ทีม)/iu;

export const isHead = (title: string): boolean => HEAD.test(title.slice(0, LONGEST_TITLE));
export const isFirstLine = (title: string): boolean => !isHead(title) && FIRST_LINE.test(title.slice(0, LONGEST_TITLE));

const LONGEST_TOLD = 2_000;

/**
 * "Shift Leader" does not say of whom. It is the trade for which most speaks, and more than one thing does: each word for
 * it in what is told of the work, and each time that the person `cameFrom` it.
 */
export function tradeLed(told: string, cameFrom: readonly Occupation[] = []): Occupation | undefined {
  const named = partsOf(fold(told.slice(0, LONGEST_TOLD))).flatMap(({ known }) => known?.trade ?? known?.work ?? []);
  const signs = new Map<Occupation, number>();
  for (const trade of [...named, ...cameFrom]) signs.set(trade, (signs.get(trade) ?? 0) + 1);
  const [most, next] = [...signs].toSorted(([, one], [, other]) => other - one);
  return most && most[1] > Math.max(1, next?.[1] ?? 0) ? most[0] : undefined;
}
