import { RT_GAP, RT_PAGE_H, RT_PAGE_W } from "../../../core/pages/paper";

/** Size of the earlier pages, so that each lies exactly over its new one. */
export function pageSize(width: number): { height: number; gap: number } {
  const scale = width / RT_PAGE_W;
  return { height: RT_PAGE_H * scale, gap: RT_GAP * scale };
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
