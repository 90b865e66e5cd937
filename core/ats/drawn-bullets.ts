// Where a browser's page has no tags, the bullets of a list are only dots that it draws. They stand where their text begins.
import { actsOf, type Drawing, partsDrawn } from "../reading/print/borders";
import type { PdfTextItem } from "../reading/print/pdf-lines";
import { bulletBefore } from "./tagged-bullets";

interface Dot {
  left: number;
  right: number;
  middle: number;
}

/** In letter heights: the size of a bullet, how far before its text it stands, and how far from the middle of small letters. */
const [SMALLEST, LARGEST, FURTHEST, BESIDE_MIDDLE] = [0.15, 0.6, 1.5, 0.3];
const MIDDLE = 0.3;
/** In points: rounder shapes are dots, longer ones rules. */
const ROUND = 0.5;
const MOST_DOTS = 500;
/** In points. */
const MOST_APART = 30;

const xOf = ({ transform }: PdfTextItem) => transform[4] ?? 0;

function dotsIn(drawing: Drawing): Dot[] {
  const dots: Dot[] = [];
  for (const act of actsOf(drawing)) {
    const parts = partsDrawn(act);
    for (const { left, right, bottom, top } of parts.slice(0, 1)) {
      const isRound = Math.abs(right - left - (top - bottom)) < ROUND && right > left;
      if (isRound && dots.length < MOST_DOTS) dots.push({ left, right, middle: (top + bottom) / 2 });
    }
  }
  return dots;
}

/** The items of a page with a bullet before each text that has a single dot drawn before it. */
export function withDrawnBullets(items: readonly PdfTextItem[], drawing: Drawing | undefined): PdfTextItem[] {
  const dots = drawing ? dotsIn(drawing) : [];
  const texts = items.filter(({ str }) => str.trim());
  if (!dots.length || texts.some(({ isDrawn }) => isDrawn)) return [...items];
  const marked = new Set(dots.flatMap((dot) => textBehind(dot, texts, dots) ?? []));
  return items.flatMap((item) => (marked.has(item) ? [bulletBefore(item), item] : [item]));
}

function textBehind(dot: Dot, texts: readonly PdfTextItem[], dots: readonly Dot[]): PdfTextItem | undefined {
  const { left, right, middle } = dot;
  const near = texts.filter(({ transform: [, , , scale = 0, x = 0, y = 0] }) => {
    const size = Math.abs(scale);
    const isBeside = Math.abs(middle - y - MIDDLE * size) < BESIDE_MIDDLE * size;
    const isSmall = right - left > SMALLEST * size && right - left < LARGEST * size;
    return isBeside && isSmall && right <= x && x - right < FURTHEST * size;
  });
  const [first] = near.sort((one, other) => xOf(one) - xOf(other));
  // "●●●○○" before a text says how much of something there is.
  const isOneOfMany = dots.some(
    (other) => other !== dot && Math.abs(other.middle - middle) < ROUND && Math.abs(other.left - left) < MOST_APART,
  );
  return isOneOfMany ? undefined : first;
}
