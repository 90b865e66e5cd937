// A promotion: one employer with several positions, each with dates of its own.
import { monthsOf } from "../../text/dates";
import { isJobTitle } from "../../trades/titles";
import { isSince } from "../dates";
import { wordsOf } from "../lines/line";
import type { Period } from "../reading";
import { isEmployer } from "../words/organisations";
import { hasEmployer, hasTitle, namesIn, type Row } from "./rows";

/** The rows that name an entry, and those below it. */
export interface HeadWithBody {
  head: readonly Row[];
  /** Which row of the head has its dates. */
  anchor: number;
  period: Period | null;
  body: readonly Row[];
  /** It names a position only: the employer stands above an earlier one. */
  isFurtherPosition: boolean;
  /** The dates of the employer, where it has some beside those of the positions. */
  employed: string;
}

export function isWithin(inner: Period, outer: Period): boolean {
  return monthsOf(inner.start, 12) >= monthsOf(outer.start, 1) && monthsOf(inner.end, 1) <= monthsOf(outer.end, 12);
}

/** "2017 – 2020" below "2020 – present", December below January: without a gap between them somebody hardly was elsewhere. */
export const leadsTo = ({ end }: Period, { start }: Period): boolean =>
  end.y === start.y || (end.m === 12 && start.m === 1 && end.y !== null && start.y === end.y + 1);

/** "Since 1998" at an employer until 2026 ended there with the rest. */
function withEndThere(one: HeadWithBody, house: HeadWithBody | undefined): HeadWithBody {
  const [own, whole] = [one.period, house?.period];
  const isOpen = own && whole && isSince(own.written) && !whole.end.present;
  const isThere = isOpen && isWithin({ ...own, end: own.start }, whole);
  return isThere ? { ...one, period: { ...own, end: whole.end } } : one;
}

/** "Okapi Shipbuilding" has the words of a trade. */
const asEmployer = (row: Row): Row => ({ ...row, pieces: row.pieces.map((piece) => ({ ...piece, title: false })) });

/** "Okapi Yards   2014 – now", "Foreman", "2021 – now": the title between two times goes with the one below, where the first is only its employer's. */
function withTitlesAtTheirDates(heads: readonly HeadWithBody[]): HeadWithBody[] {
  const isMoved = (one: HeadWithBody | undefined, next: HeadWithBody | undefined) => {
    const last = one?.head.at(-1);
    if (!one?.period || !next?.period || !last || one.head.length < 2 || one.anchor === one.head.length - 1)
      return false;
    return (
      !one.body.length &&
      hasTitle(last) &&
      !last.line.mark &&
      namesIn(next.head) === 0 &&
      isWithin(next.period, one.period)
    );
  };
  return heads.map((one, at) => {
    const before = heads[at - 1];
    const title = isMoved(before, one) ? (before?.head.slice(-1) ?? []) : [];
    const head = isMoved(one, heads[at + 1]) ? one.head.slice(0, -1).map(asEmployer) : one.head;
    return { ...one, head: [...title, ...head], anchor: one.anchor + title.length };
  });
}

/** An employer's line with dates that hold those of the position right below it. */
function isOnlyEmployer(one: HeadWithBody, next: HeadWithBody | undefined): next is HeadWithBody {
  if (!next || !one.period || !next.period || one.body.length || one.head.some(hasTitle)) return false;
  const isPosition = namesIn(next.head) === 1 || (next.head.some(hasTitle) && !next.head.some(hasEmployer));
  // Two courses of one year are two.
  return isPosition && next.period.written !== one.period.written && isWithin(next.period, one.period);
}

/** The dates show what the first name is, whatever its words. */
function labelled([first, ...others]: readonly Row[], label: "title" | "organisation"): readonly Row[] {
  const [name, ...behind] = first?.pieces ?? [];
  return first && name && !name.label && !name.place
    ? [{ ...first, pieces: [{ ...name, label }, ...behind] }, ...others]
    : [...(first ? [first] : []), ...others];
}

/** Each position with its employer's rows where these stand right above it. */
export function withPositions(found: readonly HeadWithBody[], isOfWork: boolean): HeadWithBody[] {
  const heads = isOfWork ? withTitlesAtTheirDates(found) : found;
  const whole: HeadWithBody[] = [];
  let above: HeadWithBody | undefined;
  /** The employer whose dates hold those of several positions. */
  let house: HeadWithBody | undefined;
  /** The position that stands right below it. */
  let first: HeadWithBody | undefined;
  heads.forEach((written, at) => {
    const one = isOfWork ? withEndThere(written, above ?? house) : written;
    // "Notary Public since 2018" above "Probate Workshop 2022": only a school holds a course.
    const couldHold = isOfWork || one.head.some(hasEmployer);
    const next = heads[at + 1];
    if (!above && couldHold && isOnlyEmployer(one, next && isOfWork ? withEndThere(next, one) : next)) above = one;
    else if (above) {
      const position = isOfWork ? withoutNamesBelow(one, above) : one;
      const head = isOfWork
        ? [...labelled(above.head, "organisation"), ...labelled(position.head, "title")]
        : [...above.head, ...one.head];
      whole.push({ ...position, head, anchor: above.head.length + one.anchor, employed: above.period?.written ?? "" });
      house = above;
      first = position;
      above = undefined;
    } else {
      const position =
        house && !one.head.slice(one.anchor + 1).some(isInCapitals) ? withoutNamesBelow(one, house) : one;
      const isFurther = house !== undefined && isSetLikeFirst(position, house, first);
      whole.push({ ...position, isFurtherPosition: isFurther || repeatsLowerPart(position, whole) });
    }
  });
  return whole;
}

/** Within the time at that employer, row by row in the type of the first position. */
function isSetLikeFirst(one: HeadWithBody, { period }: HeadWithBody, first: HeadWithBody | undefined): boolean {
  const looksOf = ({ head }: HeadWithBody) => head.map(({ look }) => look).join();
  const isThere = period !== null && one.period !== null && isWithin(one.period, period);
  return isThere && first !== undefined && looksOf(one) === looksOf(first) && !one.head.some(namesEmployer);
}

/** "Kettle & Moss" below "Treasurer": somebody else may have employed them at the same time. */
const isInCapitals = ({ line }: Row) =>
  wordsOf(line)
    .split(" ")
    .every((word) => /^[\p{Lu}&]/u.test(word));

/** "First-level support by phone" below "Help Desk Technician", at an employer who is known: it tells of the work. */
function withoutNamesBelow(one: HeadWithBody, { period }: HeadWithBody): HeadWithBody {
  const { head, anchor, body } = one;
  const isThere = period !== null && one.period !== null && isWithin(one.period, period);
  if (!isThere || head.some(namesEmployer)) return one;
  return { ...one, head: head.slice(0, anchor + 1), body: [...head.slice(anchor + 1), ...body] };
}

/** "Clerk at the registry office" is a title, however much its last word looks like an employer's. */
const namesEmployer = ({ pieces }: Row) =>
  pieces.some(({ text }) => text.split(", ").some((name) => isEmployer(name) && !isJobTitle(name)));

/** It is set like the lower rows of the head that last had an employer above its dates. */
function repeatsLowerPart({ head, anchor }: HeadWithBody, earlier: readonly HeadWithBody[]): boolean {
  const model = earlier.findLast(({ isFurtherPosition }) => !isFurtherPosition);
  const [row, dated] = [head[anchor], model?.head[model.anchor]];
  if (!model || !row || !dated || anchor > 0 || model.anchor === 0 || head.some(namesEmployer)) return false;
  const isAlike = row.look === dated.look && namesIn([row]) >= 1 && namesIn([dated]) >= 1;
  return (
    isAlike && head.length <= model.head.length - model.anchor && !model.head.slice(0, model.anchor).some(hasTitle)
  );
}
