/*
 * Closes an open "since" period where the same organisation has a later start, and hands back
 * copies so that the input stays unchanged.
 */
import type { DateValue } from "../../text/dates";
import { isSince } from "../dates";
import type { Entry } from "../reading";

/**
 * A missing month counts as 0, so a bare 2015 (24180) sorts before January 2015 (24181).
 */
const monthOf = ({ y, m }: DateValue) => (y ?? 0) * 12 + (m ?? 0);

/** "Since 2015" lasts until today, or until a later position with the same employer begins. */
export function withEndsAtNext(entries: readonly Entry[]): Entry[] {
  return entries.map((entry) => {
    const { period, organisation } = entry;
    if (!period || !organisation || !isSince(period.written)) return entry;
    // Strictly later, so an entry never ends at its own start.
    const [next] = entries
      .filter((other) => other.organisation === organisation)
      .flatMap((other) => other.period?.start ?? [])
      .filter((start) => monthOf(start) > monthOf(period.start))
      .sort((one, other) => monthOf(one) - monthOf(other));
    return next ? { ...entry, period: { ...period, end: next } } : entry;
  });
}
