import type { Content, DynamicContent } from "pdfmake/interfaces";
import type { RunningText } from "../../../core/contract/resume";
import { whyNotPrinted } from "../../../core/pages/paper-copy";
import { type Column, PAGE_HEIGHT, PAGE_WIDTH, roomFor, textOf } from "./look";

const WORK_MODEL_NOTE_POINTS = 8;
const TEXT_SIZE = 0.78;
/** Of the type size, with the font's own height in it. */
const LINE_HEIGHT = 1.65;
const TALLEST_BAND = PAGE_HEIGHT / 3;

function isShown(running: RunningText | undefined): running is RunningText {
  return running?.show === true && Boolean(running.left || running.center || running.right);
}

interface Place {
  column: Column;
  /** From the page's edges. */
  left: number;
  right: number;
  /** From the top of the band above or below the text. */
  down: { note: number; texts: number };
  /** How tall that band is at least. */
  least: number;
}

const cellWidth = ({ left, right }: Place, cells: number) => (PAGE_WIDTH - left - right) / cells;

/** The margin that a header or footer needs: the generator drops the lines that pass it. */
export function runningSpace(running: RunningText | undefined, name: string, place: Place): number {
  if (!isShown(running)) return 0;
  const { look } = place.column;
  const [texts, size, down] = running.workModelNote
    ? [[running.left], WORK_MODEL_NOTE_POINTS / look.size, place.down.note]
    : [[running.left, running.center, running.right], TEXT_SIZE, place.down.texts];
  const widest = Math.max(
    ...texts.map((text) =>
      roomFor(
        text.replaceAll("{name}", () => name),
        size,
        look,
      ),
    ),
  );
  const lines = Math.ceil(widest / cellWidth(place, texts.length));
  const space = down + lines * size * look.size * look.leading * LINE_HEIGHT;
  if (space > TALLEST_BAND) throw new Error(whyNotPrinted("room"));
  return Math.max(place.least, space);
}

/** The header or footer of every page. */
export function runningText(running: RunningText | undefined, name: string, place: Place): DynamicContent | undefined {
  if (!isShown(running)) return undefined;
  const { column, left, right, down } = place;
  return (page, pages): Content => {
    const filled = (text: string) =>
      text
        .replaceAll("{pages}", String(pages))
        .replaceAll("{page}", String(page))
        .replaceAll("{name}", () => name);
    if (running.workModelNote) {
      const size = WORK_MODEL_NOTE_POINTS / column.look.size;
      return textOf(column, filled(running.left), { size, margin: [left, down.note, right, 0] });
    }
    const cells = (["left", "center", "right"] as const).map((side) =>
      textOf(column, filled(running[side]), { size: TEXT_SIZE, alignment: side, width: cellWidth(place, 3) }),
    );
    return { columns: cells, margin: [left, down.texts, right, 0] };
  };
}
