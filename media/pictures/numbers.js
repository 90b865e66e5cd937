/** Random numbers that are the same at every run, so that a picture can be drawn again. */
export function numbers(seed) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Evenly spread pairs in the unit square, in an order of their own for each seed. */
export function spread(count, seed) {
  const side = Math.ceil(Math.sqrt(count));
  const random = numbers(seed);
  const pairs = Array.from({ length: side * side }, (_, cell) => [
    ((cell % side) + random()) / side,
    (Math.floor(cell / side) + random()) / side,
  ]);
  for (let last = pairs.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [pairs[last], pairs[other]] = [pairs[other], pairs[last]];
  }
  return pairs;
}
