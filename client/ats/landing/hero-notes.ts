/**
 * Pairs a title with one line of text; the claims below are a fixed, ordered list of such pairs.
 */
export interface HeroNote {
  title: string;
  text: string;
}

/**
 * Shared with the list below by reference.
 */
export const FINDS_JOBS = { title: "Finds jobs that already fit", text: "With the skills it found and missed" };

export const HERO_CLAIMS: readonly HeroNote[] = [
  { title: "Reads your resume like hiring software", text: "Fifteen checks, weighted like an ATS" },
  FINDS_JOBS,
  { title: "Writes only facts you confirmed", text: "Nothing invented, ever" },
];
