// No résumé has more; a file that does is read from its plain text.
export const MOST_RUNS = 8_000;
export const LONGEST_RUN = 500;
