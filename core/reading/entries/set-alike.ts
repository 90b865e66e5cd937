// What is set alike plays the same part: a line that belongs to the names of most entries does so in all of them.
import { SELF_EMPLOYED } from "../../trades/titles";
import { SAME_EDGE } from "../lines/full-lines";
import { leftOf, wordsOf } from "../lines/line";
import type { Head, Row } from "./rows";

const LONGEST_LINE = 90;

/** "Various schools, after parental leave" stands above the points, where each other entry has its employer. */
export function withLinesSetAlike(rows: readonly Row[], heads: readonly Head[]): Head[] {
  const placeOf = ({ from, anchor, to }: Head) => [anchor - from, ...rows.slice(from, to + 1).map(({ look }) => look)];
  const pairs = heads.map((head, at) => {
    const row = rows[head.to + 1];
    const next = heads[at + 1]?.from ?? rows.length;
    return { head, row: row && head.to + 1 < next ? row : undefined, below: rows.slice(head.to + 2, next) };
  });
  return pairs.map(({ head, row, below }) => {
    if (!row || row.line.mark || row.period || !row.look || row.written.length > LONGEST_LINE) return head;
    // Nobody employs them, so that only work stands there.
    if (rows.slice(head.from, head.to + 1).some(({ written }) => SELF_EMPLOYED.test(written))) return head;
    // "Weekly pays and super."
    if (wordsOf(row.line).endsWith(".")) return head;
    const length = head.to + 1 - head.from;
    const place = placeOf(head).join();
    const others = pairs.filter(
      (one) => one.head !== head && placeOf({ ...one.head, to: one.head.from + length - 1 }).join() === place,
    );
    const whole = others.filter((one) => {
      const model = rows[one.head.from + length];
      return (
        one.head.to - one.head.from === length &&
        model?.look === row.look &&
        Math.abs(leftOf(model.line) - leftOf(row.line)) < SAME_EDGE
      );
    });
    // A season's job may have no points at all.
    const points = [below, ...whole.map((one) => [...(one.row ? [one.row] : []), ...one.below])].filter(
      ([first]) => first,
    );
    const arePointsMarked = points.length > 0 && points.every(([first]) => first?.line.mark);
    const isTold = row.isSetApart || arePointsMarked;
    return isTold && whole.length > 0 && whole.length >= others.length - whole.length
      ? { ...head, to: head.to + 1 }
      : head;
  });
}
