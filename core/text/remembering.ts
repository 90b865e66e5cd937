/** Longer texts are rarely the same again, and would fill the memory. */
const LONGEST_KEPT = 400;

/**
 * Does slow work on a line once, however many of the things made from a résumé ask for it again. What it gives is shared:
 * nobody may change it.
 */
export function remembering<Result>(work: (line: string) => Result, most = 2_000): (line: string) => Result {
  const done = new Map<string, { result: Result }>();
  return (line) => {
    if (line.length > LONGEST_KEPT) return work(line);
    const known = done.get(line);
    if (known) return known.result;
    const result = work(line);
    const [oldest] = done.keys();
    if (done.size >= most && oldest !== undefined) done.delete(oldest);
    done.set(line, { result });
    return result;
  };
}
