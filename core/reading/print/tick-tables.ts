// A form may print every answer once, as the name of a column, and tick the one that holds: "English | ✓ | | ✓".
import { withText } from "../lines/line";
import { BULLET } from "../lines/marks";
import { type Box, rowsOf } from "./boxes";

const TICK = new RegExp(`^(?:${BULLET}|[✓✔√●xX/])$`, "u");
const FEWEST_ANSWERS = 2;
const LONGEST_ANSWER = 20;
const ROWS_OF_NAMES = 3;

const isTick = ({ text }: Box) => TICK.test(text.trim());
const middleOf = ({ x, end }: Box) => (x + end) / 2;
const nearestTo = (box: Box, others: readonly Box[]) =>
  others.toSorted(
    (one, other) => Math.abs(middleOf(one) - middleOf(box)) - Math.abs(middleOf(other) - middleOf(box)),
  )[0];

const isNear = (box: Box, [answer]: readonly Box[]) =>
  answer !== undefined && box.size === answer.size && box.y - answer.y < 2 * box.size;

interface TickTable {
  answers: Box[];
  /** "Speaking", "Reading": above the same answers again and again, so many below each. */
  groups: Box[];
  share: number;
  /** "Language", which heads the first column. */
  names: Box[];
}

/** The row above, with an answer over every tick. */
function tableOver(ticks: readonly Box[], above: readonly Box[][]): TickTable | undefined {
  const answers = above.at(-1)?.filter(({ text }) => text.length < LONGEST_ANSWER) ?? [];
  const isOver = (tick: Box) => {
    const answer = nearestTo(tick, answers);
    return answer !== undefined && Math.abs(middleOf(answer) - middleOf(tick)) < tick.size;
  };
  if (answers.length < FEWEST_ANSWERS || answers.some(isTick) || !ticks.every(isOver)) return undefined;
  const share = new Set(answers.map(({ text }) => text)).size;
  const count = answers.length / share;
  const start = answers[0]?.x ?? 0;
  // What heads the first column may stand halfway between their two rows.
  const head = above.slice(0, -1).flat();
  const groups = head.filter((box) => middleOf(box) > start);
  if (count === 1 || groups.length !== count) return { answers, groups: [], share, names: [] };
  return { answers, groups, share, names: head.filter((box) => !groups.includes(box) && isNear(box, answers)) };
}

/** The answers that were ticked, behind what each row asks for. */
export function withTickTablesRead(boxes: readonly Box[]): Box[] {
  if (!boxes.some(isTick)) return [...boxes];
  const rows = rowsOf(boxes);
  const read = new Map<Box, Box | null>();
  let table: TickTable | undefined;
  rows.forEach((row, at) => {
    const [name, ...ticks] = row;
    if (!name || isTick(name) || !ticks.length || !ticks.every(isTick)) {
      table = undefined;
      return;
    }
    const found = table ?? tableOver(ticks, rows.slice(Math.max(0, at - ROWS_OF_NAMES), at));
    if (!found) return;
    table = found;
    const { answers, groups, share, names } = found;
    const told = ticks.flatMap((tick) => {
      const answer = nearestTo(tick, answers);
      if (!answer) return [];
      const group = groups[Math.floor(answers.indexOf(answer) / share)];
      return group ? `${group.text} ${answer.text}` : answer.text;
    });
    for (const box of [...answers, ...groups, ...names, ...ticks]) read.set(box, null);
    read.set(name, { ...withText(name, `${name.text}: ${told.join(", ")}`), end: ticks.at(-1)?.end ?? name.end });
  });
  return boxes.flatMap((box) => (read.has(box) ? (read.get(box) ?? []) : box));
}
