/** What an employer's own sources may say about working across a border, in this order. */
export const BORDER_QUESTIONS = [
  "employer_geography",
  "work_authorization_and_sponsorship",
  "engagement_route",
  "timezone_overlap",
  "onsite_and_travel",
  "unresolved_employment_question",
] as const;
export type BorderQuestion = (typeof BORDER_QUESTIONS)[number];

export const BORDER_STATUSES = [
  "UNKNOWN",
  "SUPPORTED",
  "CONTRADICTED",
  "REQUIRES_CLARIFICATION",
  "REQUIRES_SPECIALIST",
] as const;
export type BorderStatus = (typeof BORDER_STATUSES)[number];

export const LONGEST_EXCERPT = 1_000;
export const LONGEST_BORDER_NOTE = 500;
