const LONGEST_READING_MS = 3_600_000;
const MOST_READERS = 10_000;

/**
 * When somebody began to read a list. Its later pages show the feed of that moment, so that jobs which arrive meanwhile
 * push nothing from one page to the next. The client only names an offset; two readers who look alike here share the
 * later beginning, and at worst see a job again.
 */
export function readingTimes() {
  const begun = new Map<string, Date>();
  return {
    begin(reader: string, now: Date): Date {
      begun.delete(reader);
      begun.set(reader, now);
      const [oldest] = begun.keys();
      if (begun.size > MOST_READERS && oldest !== undefined) begun.delete(oldest);
      return now;
    },
    begun(reader: string, now: Date): Date {
      const at = begun.get(reader);
      return at && now.getTime() - at.getTime() < LONGEST_READING_MS ? at : now;
    },
  };
}
