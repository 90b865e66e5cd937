import { PAGE_GAP_PX, PAGE_HEIGHT_PX, PAGE_WIDTH_PX } from "../../../core/pages/paper";

/** Size of the earlier pages, so that each lies exactly over its new one. */
export function pageSize(width: number): { height: number; gap: number } {
  const scale = width / PAGE_WIDTH_PX;
  return { height: PAGE_HEIGHT_PX * scale, gap: PAGE_GAP_PX * scale };
}

const percent = (value: number) => Math.min(Math.max(value, 0), 100);

/** The divider's place under a pointer, in percent of the width. */
export function placeAt(x: number, { left, width }: { left: number; width: number }): number {
  return percent(((x - left) / width) * 100);
}

const STEP = 2;
const LEAP = 10;

/** The divider's place after a key, or nothing for keys that do not move it. */
export function placeAfterKey(place: number, key: string, shift: boolean): number | undefined {
  const step = shift ? LEAP : STEP;
  const moves: Record<string, number> = {
    ArrowLeft: place - step,
    ArrowDown: place - step,
    ArrowRight: place + step,
    ArrowUp: place + step,
    PageDown: place - LEAP,
    PageUp: place + LEAP,
    Home: 0,
    End: 100,
  };
  const moved = moves[key];
  return moved === undefined ? undefined : percent(moved);
}
