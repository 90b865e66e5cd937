// People set all entries of a section in one way: how most heads stand shows where the others begin and end.
import { SELF_EMPLOYED, TIME_OFF } from "../../trades/titles";
import { groupsOf } from "../lines/line";
import { type Head, isBareDates, isKnown, isPlaceOnly, type Row } from "./rows";

/** One other entry shows no habit. */
const FEWEST_ALIKE = 2;

/** A row as part of a head: its type, and whether it holds the dates alone. */
const kindOf = (row: Row | undefined) => (row ? `${row.look} ${isBareDates(row) === true}` : "");

const isTimeOff = ({ pieces }: Row) => pieces.some(({ text }) => TIME_OFF.test(text));

/** Gives each head that was cut short the rows that stand around its dates as in most of the others. Plain text has no types that could tell. */
export function alignedHeads(rows: readonly Row[], heads: readonly Head[]): Head[] {
  const shapeOf = ({ from, anchor, to }: Head) => [anchor - from, ...rows.slice(from, to + 1).map(kindOf)].join("\n");
  const shapes = groupsOf(
    heads.filter(({ anchor }) => rows[anchor]?.look),
    shapeOf,
  );
  const [alike = []] = [...shapes.values()].sort((one, other) => other.length - one.length);
  const [model] = alike;
  if (!model || alike.length < FEWEST_ALIKE || alike.length < heads.length / 2) return [...heads];
  /** The rows between the end of a head and the next one. */
  const bodyOf = ({ to }: Head, next: Head | undefined) => rows.slice(to + 1, next?.from);
  const haveBodies = alike.filter((head) => bodyOf(head, heads[heads.indexOf(head) + 1]).length).length > 1;
  return heads.map((head, at) => {
    const { anchor } = head;
    const last = rows[head.to];
    // "Freelance" above "Logos, shirts, labels", where the others have an employer and then what was done
    const isOwnBoss = rows.slice(head.from, head.to).some(({ written }) => SELF_EMPLOYED.test(written));
    if (haveBodies && isOwnBoss && last && head.to > anchor && !isKnown(last) && !bodyOf(head, heads[at + 1]).length)
      return { ...head, to: head.to - 1 };
    const whole = { from: anchor + model.from - model.anchor, anchor, to: anchor + model.to - model.anchor };
    const own = rows.slice(whole.from, whole.to + 1);
    // "Service and flowers" below a head that is whole like the others
    const extra = rows.slice(whole.to + 1, head.to + 1);
    const isLonger =
      whole.from === head.from &&
      whole.to > anchor &&
      extra.length > 0 &&
      !extra.some((row) => isKnown(row) || isPlaceOnly(row));
    if (isLonger && shapeOf(whole) === shapeOf(model)) return whole;
    const isFree = whole.from > (heads[at - 1]?.to ?? -1) && whole.to < (heads[at + 1]?.from ?? rows.length);
    const isWider = whole.from <= head.from && whole.to >= head.to;
    const couldName = own.every((row, nth) => row.isNames && !row.line.mark === !rows[model.from + nth]?.line.mark);
    return isFree && isWider && couldName && !own.some(isTimeOff) && shapeOf(whole) === shapeOf(model) ? whole : head;
  });
}
