// People part title and employer in one way all through a section: "Buyer, Okapi Foods – Leeds". What most heads show
// decides where the words of a single one mislead, and a head that has no such names stays as it was written.
import { isJobTitle, SELF_EMPLOYED, TIME_OFF } from "../../trades/titles";
import { commonest, groupsOf } from "../lines/line";
import { isPlace } from "../place";
import { isEmployer } from "../words/organisations";
import { type Leaning, readsAsName } from "./evident";
import { type Names, organisationIn } from "./names";
import type { HeadWithBody } from "./positions";

type Head = Pick<HeadWithBody, "head">;

/** What parts the two names, which one comes first, and what stands before the place. */
interface Way {
  between: string;
  isTitleFirst: boolean;
  beforePlace: string;
}

const FEWEST_ALIKE = 2;
/** Longer than " bei der " it is text. */
const LONGEST_BETWEEN = 10;
const BETWEEN_ROWS = "\n";
const BETWEEN_CELLS = "\t";
const BEGINS_NAME = /^(?:[\p{Lu}\p{Lo}\d"„«]|$)/u;

const textOf = ({ head }: Head) =>
  head
    .map(({ cells }) => cells.filter(Boolean).join(BETWEEN_CELLS))
    .filter(Boolean)
    .join(BETWEEN_ROWS);

function wayOf(text: string, { title, organisation, place }: Names): Way | undefined {
  const [ofTitle, ofEmployer] = [text.indexOf(title), text.indexOf(organisation)];
  if (!title || !organisation || ofTitle < 0 || ofEmployer < 0) return undefined;
  const isTitleFirst = ofTitle < ofEmployer;
  const written = isTitleFirst
    ? text.slice(ofTitle + title.length, ofEmployer)
    : text.slice(ofEmployer + organisation.length, ofTitle);
  const ofPlace = place ? text.lastIndexOf(place) : 0;
  return {
    between: [BETWEEN_ROWS, BETWEEN_CELLS].find((sign) => written.includes(sign)) ?? written,
    isTitleFirst,
    beforePlace: /[^\p{L}\p{M}\p{N})]*$/u.exec(text.slice(0, Math.max(0, ofPlace)))?.[0] ?? "",
  };
}

/** Thai sets a mere space within names too. */
const parts = ({ between }: Way) => between.length <= LONGEST_BETWEEN && between !== " ";

const weightOf = ({ title, organisation }: Names, leaning: Leaning) => leaning(title) - leaning(organisation);

/** The names of a head that is written so, wherever one of them may end. */
function namesBy({ between, isTitleFirst, beforePlace }: Way, text: string, leaning: Leaning): Names | undefined {
  const [tail = ""] = beforePlace ? text.split(beforePlace).slice(-1) : [];
  const place = isPlace(tail) ? tail : "";
  const pieces = (place ? text.slice(0, -place.length - beforePlace.length) : text).split(between);
  const isAbove = !isTitleFirst && between === BETWEEN_ROWS;
  return pieces
    .slice(1)
    .map((_, at): Names => {
      const names = [pieces.slice(0, at + 1), pieces.slice(at + 1)].map((some) => some.join(between));
      const [title = "", employer = ""] = isTitleFirst ? names : names.reverse();
      return { title, ...organisationIn(employer, place), areSure: true, isAbove };
    })
    .filter(({ title, organisation, place, notes }) => {
      const areNames = [title, organisation].every((name) => readsAsName(name) && BEGINS_NAME.test(name));
      return areNames && ![title, organisation, place, ...notes].some((name) => /[\n\t]/.test(name));
    })
    .sort((one, other) => weightOf(other, leaning) - weightOf(one, leaning))[0];
}

const THAI_WORD_FIRST = /^([\u0e00-\u0e7f]+) (.+)$/;

/** "พนักงานพาร์ทไทม์ เซเว่น สาขาหลังมอ": where a space parts title and employer of the others, it does so here. */
function withThaiNamesApart(names: readonly Names[], texts: readonly string[]): Names[] {
  const isParted = (one: Names, at: number) => {
    const way = wayOf(texts[at] ?? "", one);
    return way?.between === " " && way.isTitleFirst;
  };
  if (names.filter(isParted).length < Math.max(FEWEST_ALIKE, names.length / 2)) return [...names];
  return names.map((one) => {
    const [, title = "", employer = ""] = one.organisation ? [] : (THAI_WORD_FIRST.exec(one.title) ?? []);
    return isJobTitle(title) ? { ...one, title, ...organisationIn(employer, one.place), areSure: true } : one;
  });
}

/** The names of all heads, each read in the way of most of them where its own words do not say more. */
export function inOneWay(heads: readonly Head[], given: readonly Names[], leaning: Leaning): Names[] {
  const texts = heads.map(textOf);
  const names = withThaiNamesApart(given, texts);
  const ways = names.map((one, at) => (one.areSure ? wayOf(texts[at] ?? "", one) : undefined));
  const nameOf = ({ between, isTitleFirst }: Way) => `${isTitleFirst} ${between}`;
  const known = ways.flatMap((way) => (way && parts(way) ? way : []));
  const [alike = []] = [...groupsOf(known, nameOf).values()].sort((one, other) => other.length - one.length);
  const [first] = alike;
  if (!first || alike.length < FEWEST_ALIKE || alike.length < names.length / 2) return [...names];
  const usual = { ...first, beforePlace: commonest(alike, ({ beforePlace }) => beforePlace) ?? "" };

  return names.map((one, at) => {
    const [own, text = ""] = [ways[at], texts[at]];
    const { title, organisation, notes } = one;
    if ((own && nameOf(own) === nameOf(usual)) || !(title || organisation) || TIME_OFF.test(text)) return one;
    const read = namesBy(usual, text, leaning);
    if (read && weightOf(read, leaning) >= weightOf(one, leaning)) {
      const isSame = read.organisation === organisation && read.title.startsWith(title);
      return isSame ? { ...one, areSure: true } : read;
    }
    // "Short-time work; beside it harvest hand": nobody's name stands where the others have their employer.
    const isTurned = own?.isTitleFirst === !usual.isTitleFirst && notes.length > 0;
    const isOdd = !title || SELF_EMPLOYED.test(title) || isTurned;
    const isKnown = isEmployer(organisation) || leaning(organisation) < 0;
    return isOdd && !isKnown ? { ...one, areSure: false } : one;
  });
}
