/*
 * Prepares input for timing readResume. Each function builds its texts or print first and hands
 * back functions that do nothing but read, so that the preparation stays out of the measurement.
 */
import { twoPages } from "../ats/ats.bench";
import { readResume } from "./read";
import { hostileTexts } from "./testing/hostile";

export function twoPagesRead(): () => void {
  const text = String(twoPages().text);
  return () => void readResume(text);
}

const LINES_OF_A_PAGE = 40;

/** The same as a PDF gives it at its worst, every word a run of its own. */
export function twoPrintedPagesRead(): () => void {
  const print = String(twoPages().text)
    .split("\n")
    .flatMap((line, at) => {
      const size = at === 0 ? 20 : line.includes(" ") ? 10 : 13;
      const place = { page: Math.floor(at / LINES_OF_A_PAGE), y: 780 - (at % LINES_OF_A_PAGE) * 18, size, font: 0 };
      return [...line.matchAll(/\S+/g)].map(({ 0: text, index }) => ({
        ...place,
        text,
        x: 40 + (index * size) / 2,
        width: (text.length * size) / 2,
      }));
    });
  return () => void readResume(print);
}

export function hostileReads(): (() => void)[] {
  return hostileTexts().map((text) => () => void readResume(text));
}
