import { twoPages } from "../ats/ats.bench";
import { readResume } from "./read";
import { hostileTexts } from "./testing/hostile";

export function twoPagesRead(): () => void {
  const text = String(twoPages().text);
  return () => void readResume(text);
}

export function hostileReads(): (() => void)[] {
  return hostileTexts().map((text) => () => void readResume(text));
}
