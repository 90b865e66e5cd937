interface Memory {
  /** Longer texts are rarely the same again, and would fill the memory. */
  longest?: number;
  most?: number;
}

/**
 * Does slow work on a text once, however many of the things made from it ask for it again. What it gives is shared: nobody
 * may change it.
 */
export function remembering<Result>(
  work: (text: string) => Result,
  { longest = 400, most = 2_000 }: Memory = {},
): (text: string) => Result {
  const done = new Map<string, { result: Result }>();
  return (text) => {
    if (text.length > longest) return work(text);
    const known = done.get(text);
    if (known) return known.result;
    const result = work(text);
    const [oldest] = done.keys();
    if (done.size >= most && oldest !== undefined) done.delete(oldest);
    done.set(text, { result });
    return result;
  };
}
