// Where each entry opens with a line in a type of its own and a space above, these lines show how many there are.
import type { Row } from "./rows";

const FEWEST_ALIKE = 3;
/** In empty lines: so much more stands above an entry than between its lines. */
const APART = 0.3;

const isAtTop = ({ line }: Row, above: Row | undefined) =>
  line.page !== above?.line.page || line.column !== above.line.column;

/** The first row of each entry, whatever it has below; none where the page does not show them all. */
export function openingsIn(rows: readonly Row[], anchors: readonly number[]): number[] {
  const [first] = rows;
  if (!first?.look || !first.isSetApart) return [];
  const widest = Math.max(...rows.filter(({ isSetApart }, at) => at > 0 && !isSetApart).map(({ line }) => line.gap));
  const isOpening = (row: Row, at: number) =>
    row.isSetApart &&
    !row.line.mark &&
    row.pieces.length > 0 &&
    (isAtTop(row, rows[at - 1]) || row.line.gap > widest + APART);
  const found = rows.flatMap((row, at) => (isOpening(row, at) ? at : []));
  // Thai and Latin letters come from two fonts.
  const looks = new Set(found.map((at) => rows[at]?.look));
  const areAll = rows.every(({ look }, at) => !looks.has(look) || found.includes(at));
  const dates = found.map((from, nth) => anchors.filter((at) => at >= from && at < (found[nth + 1] ?? rows.length)));
  const areDatedOnce = dates.every(({ length }) => length < 2) && anchors.length > found.length / 2;
  return found.length >= FEWEST_ALIKE && areAll && areDatedOnce ? found : [];
}
