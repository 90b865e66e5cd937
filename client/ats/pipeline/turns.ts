let latest = 0;

/** Ends every check under way: its résumé was deleted, or another one takes its place. */
export function endChecks(): void {
  latest++;
}

/** Begins a check and gives the test whether it still is the latest: a new file ends every earlier one, wherever it was chosen. */
export function beginCheck(): () => boolean {
  endChecks();
  const own = latest;
  return () => own === latest;
}
