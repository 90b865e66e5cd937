import { z } from "zod";
import { BORDER_QUESTIONS, BORDER_STATUSES, LONGEST_BORDER_NOTE, LONGEST_EXCERPT } from "./border-questions";

/** Two letters, or none yet. */
const country = z.string().max(2);

const finding = z.object({
  field: z.enum(BORDER_QUESTIONS),
  status: z.enum(BORDER_STATUSES),
  sourceUrl: z.string().max(2_000),
  sourceExcerpt: z.string().max(LONGEST_EXCERPT),
  note: z.string().max(LONGEST_BORDER_NOTE),
});
export type BorderFinding = z.infer<typeof finding>;

/** What somebody has found out for themselves about working across a border. It stays with their account. */
export const crossBorderReview = z.object({
  schema: z.literal("zelmora.cross-border-review.v1"),
  corridor: z.object({ candidateBaseCountry: country, targetCountry: country }),
  candidateDeclarations: z.object({
    residenceCountry: country,
    citizenshipCountries: z.array(z.string().max(60)).max(20),
    workAuthorization: z.enum(["NOT_SHARED", "HAS_RIGHT_TO_WORK", "NEEDS_SPONSORSHIP", "UNSURE"]),
    sponsorshipNeed: z.enum(["NOT_SHARED", "YES", "NO", "UNSURE"]),
    engagementPreference: z.enum(["NOT_SHARED", "DIRECT_EMPLOYEE", "CONTRACTOR", "EITHER", "UNSURE"]),
    relocation: z.enum(["NOT_SHARED", "WILLING", "NOT_WILLING", "UNSURE"]),
  }),
  /** Nobody draws one: not the system, and not for the person. */
  overallConclusion: z.null(),
  privacy: z.literal("OWNER_PRIVATE_NOT_SHARED"),
  employerFindings: z.array(finding).length(BORDER_QUESTIONS.length),
});
export type CrossBorderReview = z.infer<typeof crossBorderReview>;

export interface SavedCrossBorderReview {
  payload: CrossBorderReview;
  revision: number;
  created_at: string;
}

export interface CrossBorderState {
  /** It may be edited and saved. */
  eligible: boolean;
  /** The posting has changed since it was saved. */
  stale: boolean;
  latest?: SavedCrossBorderReview;
}
