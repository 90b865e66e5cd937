import type { Content, DynamicContent } from "pdfmake/interfaces";
import type { RunningText } from "../../../core/contract/resume";
import { type Column, textOf } from "./look";

const WORK_MODEL_NOTE_POINTS = 8;

export function isShown(running: RunningText | undefined): running is RunningText {
  return running?.show === true && Boolean(running.left || running.center || running.right);
}

interface Place {
  column: Column;
  /** From the page's edges. */
  left: number;
  right: number;
  /** From the top of the band above or below the text. */
  down: { note: number; texts: number };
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
      textOf(column, filled(running[side]), { size: 0.78, alignment: side, width: "*" }),
    );
    return { columns: cells, margin: [left, down.texts, right, 0] };
  };
}
