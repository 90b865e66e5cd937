// Titles that say what somebody is in a firm and nothing of the work, and the titles that stand in a Thai text.
import { fold, stem } from "./forms";
import { GENERAL_TITLES, POSITIONS } from "./general-words";
import { titlesIn } from "./trade";
import { TRADES } from "./trades";

type Position = (typeof POSITIONS)[number];

const longestFirst = (one: string, other: string) => other.length - one.length;

const titlesOf = POSITIONS.flatMap((position) =>
  [position.en, position.de, position.th].flatMap((list) =>
    titlesIn(list).map((title) => ({ position, title, word: stem(fold(title)), isGerman: list === position.de })),
  ),
).toSorted((one, other) => longestFirst(one.title, other.title));

/** The same for "Managing Director" and "Direktorin"; none for a cook. A Thai title begins with it, a German one may end so. */
export function positionOf(title: string): Position | undefined {
  const words = fold(title).split(" ").map(stem);
  const isNamed = ({ title: name, word, isGerman }: (typeof titlesOf)[number]) =>
    title.startsWith(name) || words.some((one) => one === word || (isGerman && one.endsWith(word)));
  return titlesOf.find(isNamed)?.position;
}

export const isPositionAlone = (title: string) => titlesOf.some(({ word }) => word === stem(fold(title)));

/** Wherever one begins in a text. */
export const THAI_POSITIONS = new RegExp(POSITIONS.flatMap(({ th }) => titlesIn(th)).join("|"), "g");

/** They work there, as everybody does. */
const EVERYBODY = /^(?:พนักงาน(?:ทั่วไป)?|ลูกจ้าง|นัก|ช่าง|(?:เด็ก)?ฝึกงาน|อาสาสมัคร)$/;

let thaiTitles: readonly string[] | undefined;

/** The longest Thai title that a text begins with, every mark as it is written: "จาก" is no sergeant. */
export function thaiTitleAtStart(text: string): string | undefined {
  thaiTitles ??= [...TRADES, GENERAL_TITLES, ...POSITIONS]
    .flatMap(({ th }) => titlesIn(th))
    .filter((title) => !EVERYBODY.test(title))
    .toSorted(longestFirst);
  return thaiTitles.find((title) => text.startsWith(title));
}
