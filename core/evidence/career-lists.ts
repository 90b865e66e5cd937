// Skills, languages, hobbies and the like as their owner sees them, and what they say of them in what they send back.
import type { CareerList } from "../contract/career";
import type { Reading } from "../reading/reading";
import { headingWithoutCapitals } from "../reading/words/capitals";
import { singleSpaced } from "../text/spacing";
import { lettersOf } from "../text/words";
import { capitalised } from "../wording/rule";
import type { KeptCard } from "./cards";
import type { Corrections } from "./corrections";
import { isClaim } from "./entries";
import { furtherIn, itemsOf, POINT } from "./further-sections";
import { isGathered } from "./gathered";
import { finderIn, wordsIn } from "./own-lists";
import { type OwnText, retelling } from "./own-texts";
import { isEntry } from "./statements";

/** A line whose card was corrected or taken out is printed so. */
export function withCards(items: readonly string[], cards: readonly KeptCard[]): string[] {
  const own = cards.filter(({ source }) => source === "Resume");
  const lines = new Set(items.map(lettersOf));
  return items.flatMap((item) => {
    const letters = lettersOf(item);
    const about = own.filter(({ source_excerpt }) => {
      const excerpt = lettersOf(source_excerpt);
      // "Trained staff" has a line of its own beside "Trained staff and wrote the rota".
      return lines.has(excerpt) ? excerpt === letters : letters.includes(excerpt);
    });
    const stands = ({ active, isLeftOut }: KeptCard) => active || isLeftOut;
    if (about.every((card) => stands(card) && card.claim === card.source_excerpt)) return item;
    const mark = item.startsWith(POINT) ? POINT : "";
    return about.filter(stands).map(({ claim }) => `${mark}${claim}`);
  });
}

interface Shown {
  /** With all that its owner has set right but whole lists. */
  reading: Reading;
  /** As it was read. */
  read: Reading;
  corrections: Pick<Corrections, "lists" | "texts">;
  cards?: readonly KeptCard[] | undefined;
}

const idOf = (at: number) => `list ${at}`;

export function listsOf({ reading, read, corrections, cards = [] }: Shown): CareerList[] {
  const { lists = [], texts = [] } = corrections;
  const setFor = finderIn(read, lists);
  const retold = retelling(texts);
  const now = furtherIn(reading);
  return furtherIn(read).flatMap((section, at) => {
    const [set, from, shown] = [setFor(section), idOf(at), now[at] ?? section];
    if (set) {
      const { heading, isLeftOut } = set;
      const added = texts.flatMap((one) => (isUnder(one, heading) && "to" in one ? one.to : []));
      return { from, heading, items: [...set.items.map(retold), ...added].filter(lettersOf), isLeftOut };
    }
    const { text, kind } = shown.heading;
    const own = cards.filter(({ home }) =>
      isGathered(section) ? home === null : isEntry(home) && home.section === kind,
    );
    const items = withCards(itemsOf(reading, shown), own).filter(lettersOf);
    const heading = capitalised(headingWithoutCapitals(text));
    return items.length ? { from, heading, items, isLeftOut: false } : [];
  });
}

const MARK = /^[•·▪●◦*–-]\s+/;

/** Lines as they were typed, with ours for marks of their own. */
export const typedLinesIn = (lines: readonly string[], mark = ""): string[] =>
  lines.map((line) => singleSpaced(line).replace(MARK, mark)).filter((line) => lettersOf(line));

/** People type bullets of their own. They mean something only where other lines have none. */
function tidied({ heading, items, ...list }: CareerList): CareerList {
  const hasHeads = !MARK.test(items.map(singleSpaced).find(lettersOf) ?? "");
  return { ...list, heading: singleSpaced(heading), items: typedLinesIn(items, hasHeads ? POINT : "") };
}

const isSame = (...lists: [CareerList, CareerList]) =>
  new Set(lists.map(({ heading, items, isLeftOut }) => JSON.stringify([heading, items, isLeftOut]))).size === 1;

interface Sent {
  reading: Reading;
  sent: readonly CareerList[];
  /** What its owner had before them. */
  shown: readonly CareerList[];
  /** The same without a word of theirs on whole sections. */
  read: readonly CareerList[];
  before: Pick<Corrections, "lists" | "texts">;
}

/** What a career that came back says of its lists. Single texts of a list that was typed anew are part of it by now. */
export function saidOfLists({ reading, sent, shown, read, before }: Sent): Pick<Corrections, "lists" | "texts"> {
  const setFor = finderIn(reading, before.lists ?? []);
  let texts = before.texts ?? [];
  const lists = furtherIn(reading).flatMap((section, at) => {
    const isIt = ({ from }: CareerList) => from === idOf(at);
    const [now, was, plain] = [sent, shown, read].map((all) => all.find(isIt));
    if (!now || !was || isSame(now, was)) return setFor(section) ?? [];
    const list = tidied({ ...now, heading: now.heading.trim() || was.heading });
    if (plain && isSame(list, plain)) return [];
    const { heading, items, isLeftOut } = list.items.length ? list : { ...was, isLeftOut: true };
    texts = texts.filter((text) => !isOfList(text, { heading: was.heading, items }));
    return { was: wordsIn(reading, section), heading, items, isLeftOut };
  });
  return { ...(lists.length && { lists }), ...(texts.length && { texts }) };
}

const isUnder = (text: OwnText, heading: string) =>
  "under" in text && typeof text.under === "string" && lettersOf(text.under) === lettersOf(heading);

export function isOfList(text: OwnText, { heading, items }: Pick<CareerList, "heading" | "items">): boolean {
  if (!("from" in text)) return isUnder(text, heading);
  const { from } = text;
  return items.some((item) => lettersOf(item) === lettersOf(from) || (isClaim(from) && item.includes(from)));
}
