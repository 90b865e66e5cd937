/** Random numbers that come out the same for the same seed. */
export interface Chance {
  /** From 0 up to, not including, 1. */
  next(): number;
  /** A whole number from `low` to `high`. */
  whole(low: number, high: number): number;
  happens(share: number): boolean;
  one<T>(of: readonly T[]): T;
  /** Up to `count` different entries, in random order. */
  some<T>(of: readonly T[], count: number): T[];
}

export function chance(seed: number): Chance {
  let state = seed;
  // Mulberry32: small, fast and even enough for sample data.
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
  const one = <T>(of: readonly T[]): T => {
    const chosen = of[Math.floor(next() * of.length)];
    if (chosen === undefined) throw new Error("There is nothing to choose from.");
    return chosen;
  };
  return {
    next,
    one,
    whole: (low, high) => low + Math.floor(next() * (high - low + 1)),
    happens: (share) => next() < share,
    some(of, count) {
      const left = [...of];
      const chosen: (typeof left)[number][] = [];
      while (chosen.length < count && left.length) chosen.push(...left.splice(Math.floor(next() * left.length), 1));
      return chosen;
    },
  };
}

/** A drawn number as people would write it: to two leading digits. */
export function roundly(amount: number): number {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(amount)) - 1);
  return Math.round(amount / step) * step;
}
