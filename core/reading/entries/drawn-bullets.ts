import { SAME_EDGE } from "../lines/full-lines";
import { groupsOf, type Line, leftOf, middleOf } from "../lines/line";
import { BULLET } from "../lines/marks";
import { isBareDates, isKnown, type Row } from "./rows";

/** In points: less may be the width of a letter. */
const LEAST_INDENT = 6;

/**
 * Many bullets are drawn and not written. Their texts stand further in than whatever names an entry. Gives the lines of
 * the rows with those bullets, or none where there are no such texts.
 */
export function withDrawnBullets(rows: readonly Row[]): Line[] {
  const names = (row?: Row) => row?.isNames === true && isKnown(row);
  // Below dates stand the names, unless these stand above them.
  const isOfHead = (row: Row, at: number) => row.isDated || (isBareDates(rows[at - 1]) && !names(rows[at - 2]));
  const edges = rows.filter(isOfHead).flatMap(({ line }) => line.cells.map(({ x }) => x));
  const outermost = Math.min(...edges);
  const [first, ...others] = rows.filter(isOfHead);
  // Centred heads begin anywhere.
  const isCentred = ({ line }: Row) => first !== undefined && Math.abs(middleOf(line) - middleOf(first.line)) < 1;
  const areCentred = others.length > 0 && others.every(isCentred);
  const isInside = (row: Row) => {
    const x = leftOf(row.line);
    return (
      row.look !== "" &&
      !row.line.mark &&
      !(areCentred && isCentred(row)) &&
      x > outermost + LEAST_INDENT &&
      edges.every((edge) => Math.abs(edge - x) > SAME_EDGE)
    );
  };
  const inside = [...groupsOf(rows.filter(isInside), ({ line }) => Math.round(leftOf(line))).values()];
  const points = new Set(inside.filter((alike) => alike.length > 1).flat());
  return points.size ? rows.map((row) => (points.has(row) ? { ...row.line, mark: BULLET } : row.line)) : [];
}
