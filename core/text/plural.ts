/** The plural ending: "1 check", "2 checks". */
export function s(count: number): string {
  return count === 1 ? "" : "s";
}

/** One of two words, by number: "1 job fits", "2 jobs fit". */
export function oneOrMany(count: number, one: string, many: string): string {
  return count === 1 ? one : many;
}
