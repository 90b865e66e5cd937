// No résumé has more; a file that does is read from its plain text.
export const MOST_RUNS = 8_000;
export const LONGEST_RUN = 500;

/** A run is up to nine values of a request, and one with more than 25,000 is refused. */
export const MOST_RUNS_SENT = 2_700;
