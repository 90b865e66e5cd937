// Nothing that we do to a document may cost it points.

/**
 * Writes a document with all `changes`. Where it would score lower than without any, it leaves out those that cost
 * points. `write` gets the changes to leave out, and then keeps what stood there before: nothing comes in for the score.
 */
export function neverWorse<Change, Version>(
  changes: readonly Change[],
  write: (left: readonly Change[]) => Version,
  scoreOf: (version: Version) => number,
): Version {
  const unchanged = write(changes);
  const least = scoreOf(unchanged);
  let left: readonly Change[] = [];
  let best = write(left);
  let score = scoreOf(best);
  for (const change of changes) {
    if (score >= least) return best;
    const version = write([...left, change]);
    const other = scoreOf(version);
    if (other > score) [left, best, score] = [[...left, change], version, other];
  }
  return score >= least ? best : unchanged;
}
