/*
 * Marks each rating or level and the name on its left as one table span, so that the two can be
 * kept together. Rows come from rowsOf; a name that already has a table, or tells a level itself,
 * forms no pair.
 */
import { isLevelOfLanguage } from "../sections/languages";
import { isLevel } from "../skills/listed";
import { type Box, rowsOf } from "./boxes";

const RATING = /^[●○•◦★☆■□▪▫◆◇]{3,10}$/;
const FEWEST = 2;
const LONGEST = 40;

const tellsLevel = ({ text }: Box) =>
  text.length < LONGEST && (RATING.test(text.replaceAll(" ", "")) || isLevel(text) || isLevelOfLanguage(text));

/** "German   native" above "English   B2": how well somebody knows a thing is no column of its own, however the file draws it. */
export function withLevelsBeside(boxes: readonly Box[]): Box[] {
  const pairs = rowsOf(boxes).flatMap((row) =>
    row.flatMap((level, at) => {
      const name = row[at - 1];
      return name && !name.table && tellsLevel(level) && !tellsLevel(name) ? [{ name, level }] : [];
    }),
  );
  // The count includes the pair itself, so FEWEST asks for one other pair whose name and level
  // both begin within 1 of these.
  const isOneOfSeveral = ({ name, level }: (typeof pairs)[number]) =>
    pairs.filter((other) => Math.abs(other.name.x - name.x) < 1 && Math.abs(other.level.x - level.x) < 1).length >=
    FEWEST;
  const spans = new Map(
    pairs.filter(isOneOfSeveral).flatMap(({ name, level }) => {
      const table = { x: name.x, end: level.end };
      return [[name, table] as const, [level, table] as const];
    }),
  );
  return boxes.map((box) => (spans.has(box) ? { ...box, table: spans.get(box) } : box)) as Box[];
}
