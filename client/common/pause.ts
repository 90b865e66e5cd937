/** Waits; for work that is tried again or must not wait longer than this. */
export function pause(ms: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, ms));
}
