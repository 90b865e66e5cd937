let latest = 0;

/** Begins a check and gives the test whether it still is the latest: a new file ends every earlier one, wherever it was chosen. */
export function beginCheck(): () => boolean {
  const own = ++latest;
  return () => own === latest;
}
