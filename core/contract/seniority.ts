/** The levels a posting can name, lowest first, as filters offer them. */
export const SENIORITY_LEVELS = ["Junior", "Mid", "Senior", "Staff", "Lead"] as const;
export type Seniority = (typeof SENIORITY_LEVELS)[number];
