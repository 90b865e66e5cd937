// Which piece of a head is the title and which the organisation. Words are evidence; what the same position holds in
// the other entries decides where they say nothing.

import { tellsDeed } from "../../text/deeds";
import { anyOf } from "../../text/plain";
import { isThai } from "../../text/thai";
import { APPRENTICE, isJobTitle, TIME_OFF, titleEvidence } from "../../trades/titles";
import { groupsOf } from "../lines/line";
import { wordsFor } from "../patterns/patterns";
import { isPlace, splitAroundPlace, splitPlace } from "../place";
import { smallWordsIn } from "../words/capitals";
import { saysWhyItEnded } from "../words/leaving";
import { isDegree, isEmployer, isFirmOfATrade, isSchool, isSchoolForRank } from "../words/organisations";
import { isRiver } from "../words/places";
import { PLACEMENT } from "../words/terms";
import { areNamesEvident, type Leaning } from "./evident";
import {
  DURATION,
  isRemark,
  isSameEmployer,
  OPENS_WITH_ORGANISATION,
  opensWithTitle,
  type Piece,
  pieceOf,
} from "./pieces";
import type { HeadWithBody } from "./positions";

export interface Names {
  title: string;
  organisation: string;
  place: string;
  notes: string[];
  /** Both are evident; else the head stands as it was written. */
  areSure: boolean;
  /** The organisation stands above the title, where it may hold for further titles. */
  isAbove: boolean;
}

/** How surely a text is a title matters where it hardly is one; of two titles the first in the head counts. */
const asTitle = (text: string) =>
  APPRENTICE.test(text)
    ? 0.9
    : isJobTitle(text) || opensWithTitle(text)
      ? 0.9 + titleEvidence(text) / 10
      : titleEvidence(text);

export const OF_WORK: Leaning = (text) =>
  TIME_OFF.test(text) || PLACEMENT.test(text)
    ? 1
    : OPENS_WITH_ORGANISATION.test(text) || isSameEmployer(text) || isFirmOfATrade(text)
      ? -0.8
      : asTitle(text) - (isEmployer(text) && !tellsDeed(text) ? 0.8 : 0);
/** "Valley High School" is one, "High School Diploma" a degree. */
const NAMED_SCHOOL = /\p{L} (?:high|secondary|grammar|primary|middle) school$/iu;
/** "Grundkurs Einkauf", "First aid course" */
const COURSE = /(?:kurs|lehrgang|schulung|seminar|(?<!\p{L})course)(?!\p{L})/iu;
// A trade is learned under the name of the job.
export const OF_STUDY: Leaning = (text) =>
  NAMED_SCHOOL.test(text)
    ? -1
    : isSchoolForRank(text)
      ? 0.3
      : (isDegree(text) ? 1 : isJobTitle(text) || COURSE.test(text) ? 0.5 : 0) -
        (isSchool(text) ? 0.9 : isEmployer(text) ? 0.4 : 0);

interface Slotted extends Piece {
  row: number;
  /** Row, order within the row and look: the same for the same thing in every entry. */
  slot: string;
  /** It stands behind another name in its row. */
  isBehind: boolean;
}

/** Only Thai sets no comma before a grade. */
const [THAI_GRADES, GRADES] = [true, false].map((isOfThai) =>
  anyOf(wordsFor("grades").filter((word) => isThai(word) === isOfThai)),
);
const REMARK_BEHIND = new RegExp(
  `^((?:[^(]|\\([^()]*\\))+?)(?:, (?=(?:${GRADES})\\b|${DURATION}$|[\\d.,]+ ?%$)|,? (?=${THAI_GRADES}|gpa\\b))(.+)$`,
  "i",
);
/** A comma, unless it belongs to the company's name or stands in brackets. */
const COMMA = /(?:,|:)\s+(?!(?:inc|ltd|llc|llp|plc|corp|co|gmbh|p\.[ac]|pllc)\b(?!-))(?![^(]*\))/i;

/** What the text itself calls a title. */
const SURE = 3;
/** "(parental leave June 2024 – June 2025)" is a time within a job. */
const isTimeOff = ({ text }: Piece) => TIME_OFF.test(text) && !/^\(.*\d{4}.*\)$/.test(text);
/** "Travelling": "New Zealand and Chile, with work on two farms" tells about it, and employed nobody. */
const tellsOfTimeOff = (title: Piece | undefined, { text, organisation }: Piece) =>
  title !== undefined && isTimeOff(title) && !organisation && smallWordsIn(text.split(", ")[0] ?? "") > 0;

/** One other entry says less than the words themselves, many say more. */
const WEIGHT_OF_OTHERS = 1.6;

const lastWordOf = (text: string) => text.split(" ").at(-1) ?? "";

/** By how much the other entries have to tell the place of a title from that of an employer. */
const CLEARLY = 0.3;

type Named = Pick<HeadWithBody, "head" | "anchor" | "isFurtherPosition">;

/** What the entries of a section show together: what stands in each place of their heads. */
function evidenceIn(sorted: readonly ReturnType<typeof sortedPieces>[], leaning: Leaning) {
  const slots = groupsOf(
    sorted.flatMap(({ names, places }) => [...names, ...places]),
    ({ slot }) => slot,
  );
  const own = (piece: Slotted) =>
    piece.label ? (piece.label === "title" ? SURE : -SURE) : piece.place ? 0 : leaning(piece.text);
  const mean = (pieces: readonly Slotted[], value: (piece: Slotted) => number) =>
    pieces.reduce((sum, piece) => sum + value(piece), 0) / pieces.length;
  const usual = new Map([...slots].map(([slot, pieces]) => [slot, mean(pieces, own)]));
  const placeSlots = new Set(
    [...slots].filter(([, pieces]) => mean(pieces, ({ place }) => Number(place)) >= 0.3).map(([slot]) => slot),
  );
  /** What the same place holds in the other entries. */
  const elsewhere = (piece: Slotted) => {
    const alike = slots.get(piece.slot)?.length ?? 1;
    return alike > 1 ? ((usual.get(piece.slot) ?? 0) * alike - own(piece)) / (alike - 1) : 0;
  };
  const shareOfOthers = ({ slot }: Slotted) => 1 - 1 / (slots.get(slot)?.length ?? 1);
  const pointsOf = (piece: Slotted) =>
    isTimeOff(piece) ? SURE : own(piece) + WEIGHT_OF_OTHERS * shareOfOthers(piece) * elsewhere(piece);

  /** "Senior Conductor" is a title where "Train Conductor" is one. */
  const trades = new Set(
    sorted.flatMap(({ names }) => names.filter(({ title }) => title).map(({ text }) => lastWordOf(text))),
  );

  return { own, elsewhere, pointsOf, placeSlots, trades };
}

export function namesOf(heads: readonly Named[], leaning: Leaning): Names[] {
  const sorted = heads.map((head) => sortedPieces(head, leaning));
  const { own, elsewhere, pointsOf, placeSlots, trades } = evidenceIn(sorted, leaning);

  const isFirm = ({ text, title, organisation, label }: Slotted) =>
    organisation && !title && label !== "title" && !smallWordsIn(text) && !tellsDeed(text);
  const isSmall = ({ text }: Slotted) => /^\p{Ll}/u.test(text);

  const areEvident = (
    title: Slotted | undefined,
    organisation: Slotted | undefined,
    name: string,
    left: readonly Slotted[],
  ): boolean => {
    // "Off work, shoulder operation": what it was is one.
    if (!title || !organisation) return !(title && isTimeOff(title) && left.some(({ row }) => row === title.row));
    const isAlike = !title.title && trades.has(lastWordOf(title.text));
    const names = {
      title: title.text,
      organisation: name,
      isLabelled: Boolean(title.label || organisation.label),
      isBehindComma: title.slot.startsWith(`${organisation.slot}/`),
      isAsElsewhere: isAlike || elsewhere(title) > elsewhere(organisation) + CLEARLY,
      others: left.map(({ text }) => text),
    };
    return areNamesEvident(names, leaning);
  };

  return sorted.map(({ names: all, places, notes }) => {
    const towns = all.length > 2 ? all.filter((piece) => placeSlots.has(piece.slot) && !own(piece)).slice(-1) : [];
    const names = all.filter((piece) => !towns.includes(piece));
    // What comes first in its row and its head is likelier a name than what trails.
    const early = (piece: Slotted) => -0.05 * names.indexOf(piece) - (piece.isBehind ? 0.1 : 0);
    const best = (pieces: readonly Slotted[], sign: number) =>
      pieces.toSorted((a, b) => sign * (pointsOf(b) - pointsOf(a)) + early(b) - early(a))[0];
    const likeliest = best(names, 1);
    const first =
      likeliest && (names.length > 1 || (pointsOf(likeliest) >= 0 && !isFirm(likeliest))) ? likeliest : undefined;
    // A line about the employer has more of an employer's words than its name, and is written like a sentence.
    const rivals = names.filter((piece) => piece !== first && !tellsOfTimeOff(first, piece));
    const proper = rivals.filter(
      ({ text }) => !/^\S+ (?:\p{Ll}\S* )*\p{Ll}\S{3,}$|^(?:\S+ ){0,2}\p{Ll}{6,} /u.test(text),
    );
    const second = best(proper.length ? proper : rivals, -1);
    // However the other entries have it, a known trade employs nobody.
    const areSwapped =
      first && second && !first.label && leaning(first.text) <= 0 && leaning(second.text) >= 0.5 && !isSmall(second);
    const [title, organisation] = areSwapped ? [second, first] : [first, second];
    const chosen = [title, organisation];
    const left = names.filter((piece) => !chosen.includes(piece));
    /** Of what is left, so much stands before the employer. */
    const before = left.filter((piece) => organisation && names.indexOf(piece) < names.indexOf(organisation)).length;
    const [name = "", ...units] = organisation ? withoutUnits(organisation.text) : [];
    const [place = "", ...morePlaces] = [...places, ...towns].map(({ text }) => text);
    const town =
      !place && units.length === 1 && /^\p{Lu}\S+$/u.test(units[0] ?? "") && !isDegree(units[0] ?? "")
        ? units.pop()
        : "";
    return {
      title: title?.text ?? "",
      organisation: name,
      place: town || [place, ...morePlaces].join(", "),
      notes: [
        ...left.slice(0, before).map(({ text }) => text),
        ...units,
        ...left.slice(before).map(({ text }) => text),
        ...notes,
      ],
      areSure: areEvident(title, organisation, name, left),
      isAbove: Boolean(organisation && (!title || organisation.row < title.row)),
    };
  });
}

/** "Office Administration – Executive (diploma)": the brackets end a name, and the dash stands within it. */
function withDegreeBehind(pieces: readonly Piece[]): readonly Piece[] {
  const at = pieces.findIndex(({ text }) => /^\(.*\)$/.test(text) && isDegree(text));
  const [first, degree] = [pieces[0], pieces[at]];
  if (!first || !degree || at < 1) return pieces;
  const name = pieces.slice(0, at).map(({ text }) => text);
  return [pieceOf(`${name.join(" – ")} ${degree.text}`, first.look), ...pieces.slice(at + 1)];
}

/** The pieces of a head as names, places and remarks. Commas part names only where nothing else does. */
function sortedPieces({ head, anchor, isFurtherPosition }: Named, leaning: Leaning) {
  const slotted = head.flatMap(({ pieces }, at) =>
    withDegreeBehind(pieces).map((piece, order): Slotted => {
      const row = at - anchor;
      return { ...piece, row, slot: `${row}/${piece.label ?? order}/${piece.look}`, isBehind: order > 0 };
    }),
  );
  const part = (whole: Slotted, text: string, name: string | number): Slotted => ({
    ...whole,
    ...pieceOf(text, whole.look),
    label: name === 0 ? whole.label : null,
    slot: name === 0 ? whole.slot : `${whole.slot}/${name}`,
    isBehind: whole.isBehind || name !== 0,
  });
  /** "Lindau, Gasthof Okapi: Koch" */
  const townFirst = (piece: Slotted): Slotted[] | undefined => {
    const [, town = "", behind = ""] = /^([^,]+), (.+)$/.exec(piece.text) ?? [];
    if (!isPlace(town) || leaning(town) !== 0 || leaning(behind) === 0) return undefined;
    return [part(piece, behind, 0), { ...part(piece, town, "place"), place: true }];
  };
  const partsOf = (piece: Slotted): Slotted[] => {
    const [, named = "", why = ""] = /^(.+) (\([^()]+\))$/.exec(piece.text) ?? [];
    // "Okapi Foods, Boise, ID (frozen potatoes)": what the brackets say is no part of the place before them.
    const isPlaceAt = (at: number) => isPlace(named.slice(at).replace(/^, /, ""));
    const isBehindPlace =
      leaning === OF_WORK &&
      !isPlace(piece.text) &&
      !isRiver(why.slice(1, -1)) &&
      [0, ...commasIn(named)].some(isPlaceAt);
    if (named && (isBehindPlace || saysWhyItEnded(why)))
      return [...partsOf(part(piece, named, 0)), part(piece, why, "remark")];
    if (piece.place || piece.label === "place") return [{ ...piece, place: true }];
    const [, before, remark = ""] = REMARK_BEHIND.exec(piece.text) ?? [];
    if (before) return [...partsOf(part(piece, before, 0)), part(piece, remark, "remark")];
    // "Travels and a language course in New Zealand" are one.
    const [name, place] = isTimeOff(piece) && !piece.text.includes(",") ? [piece.text, ""] : splitPlace(piece.text);
    if (place) return [part(piece, name, 0), { ...part(piece, place, "place"), place: true }];
    const around = splitAroundPlace(piece.text);
    if (!around) return townFirst(piece) ?? [piece];
    const [first, amid, second] = around;
    const behind = part(piece, second, first ? "behind place" : 0);
    return [...(first ? [part(piece, first, 0)] : []), behind, { ...part(piece, amid, "place"), place: true }];
  };
  const pieces = slotted.flatMap(partsOf);
  const notes = pieces.filter(({ text, label }) => label === "remark" || (!label && isRemark(text)));
  const places = pieces.filter((piece) => piece.place && !notes.includes(piece));
  const whole = pieces.filter((piece) => !piece.place && !notes.includes(piece));
  const hasOrganisation = (piece: Slotted) =>
    whole.some(
      (other) =>
        other !== piece &&
        other.label !== "title" &&
        (leaning(other.text) < 0 || (!other.isBehind && leaning(other.text) === 0)),
    );
  const names = whole.flatMap((piece) => {
    const [first = "", ...later] = piece.text.split(COMMA);
    const isMixed = later.some((text) => leaning(text) * leaning(first) < 0) && !hasOrganisation(piece);
    if (!later.length || ((whole.length > 1 || isFurtherPosition) && !isMixed)) return piece;
    const parts = [first, ...later];
    // "History, MA, Leeds College" has its subject first.
    const known = parts.findIndex((text) => leaning(text) < 0);
    const hasTitle = parts.slice(0, Math.max(1, known)).some((text) => leaning(text) > 0);
    // "Stadt Augsburg, Amt für Soziales, Praktikant"
    const title = leaning === OF_WORK ? parts.findIndex((text) => leaning(text) > 0) : 1;
    const cut = Math.max(1, hasTitle ? organisationAt(parts, leaning) : title);
    if (cut === parts.length) return piece;
    const rest = piece.text.slice(piece.text.indexOf(parts[cut] ?? "", parts.slice(0, cut).join("").length));
    const start = piece.text.slice(0, -rest.length).replace(/[,:]\s+$/, "");
    return [part(piece, start, 0), part(piece, rest.replace(/^Abschluss: /, ""), 1)];
  });
  return { names, places, notes: notes.map(({ text }) => text) };
}

const commasIn = (text: string) => [...text.matchAll(/, /g)].map(({ index }) => index);

/** "Trainee, then Ocularist, Mersey Eyes" */
const NEXT_TITLE = new RegExp(`^(?:${anyOf(wordsFor("opensNextTitle"))}) `, "i");

/** In "Manager, Purchasing, Kestrel Ltd" it begins where its words do, in "Clerk, Hale, Roe & Finch LLP" at a partner. */
function organisationAt(parts: readonly string[], leaning: Leaning): number {
  const known = parts.findIndex((text) => leaning(text) < 0);
  const at = known < 0 ? parts.findLastIndex((text) => NEXT_TITLE.test(text)) + 1 : known;
  const isPartnership = /^\S+ & \S+ (?:LLP|Partners|Associates)$/.test(parts[at] ?? "");
  return isPartnership ? parts.slice(0, at).findLastIndex((text) => text.includes(" ") || leaning(text) > 0) + 1 : at;
}

/** "Filiale Bahnhof", "Leeds branch" */
const BRANCH = new RegExp(`(?<![\\p{L}\\p{M}])(?:${anyOf(wordsFor("branches"))})(?!\\p{Ll})`, "iu");

/** "Okapi Shoes, Leeds, from 2007 as manager": its name, where it is, and what else is said. */
export function organisationIn(text: string, known = ""): Pick<Names, "organisation" | "place" | "notes"> {
  // "Okapi Dairies, Co. Cork": of two words that no list has as a town, where the others have their employer.
  const [, name = "", region = ""] = /^(\S+ \S+), ([^,]+)$/.exec(text) ?? [];
  if (name && !known && isPlace(text) && !isPlace(name) && isPlace(region))
    return { organisation: name, place: region, notes: [] };
  if (isPlace(text) && !isEmployer(text))
    return { organisation: "", place: [text, known].filter(Boolean).join(", "), notes: [] };
  const [named, behind] = known ? [text, known] : splitPlace(text);
  const [before, place, more] = (!behind && splitAroundPlace(named)) || [named, behind, ""];
  const [organisation = "", ...units] = withoutUnits(before);
  return { organisation, place, notes: [...units, more].filter(Boolean) };
}

/** An organisation's name, then what follows it: "European Commission", "Youth Unit". */
function withoutUnits(text: string): string[] {
  const parts = text.split(COMMA);
  const last = Math.max(
    0,
    parts.findLastIndex((part, at) => (isEmployer(part) && !isPlace(part)) || (at > 0 && BRANCH.test(part))),
  );
  return [parts.slice(0, last + 1).join(", "), ...parts.slice(last + 1)];
}
