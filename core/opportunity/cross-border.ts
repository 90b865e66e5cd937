import { BORDER_QUESTIONS, type BorderQuestion } from "../contract/border-questions";
import type { BorderFinding, CrossBorderReview } from "../contract/cross-border";

const emptyFinding = (field: BorderQuestion): BorderFinding => ({
  field,
  status: "UNKNOWN",
  sourceUrl: "",
  sourceExcerpt: "",
  note: "",
});

export const EMPTY_REVIEW: CrossBorderReview = {
  schema: "zelmora.cross-border-review.v1",
  corridor: { candidateBaseCountry: "", targetCountry: "" },
  candidateDeclarations: {
    residenceCountry: "",
    citizenshipCountries: [],
    workAuthorization: "NOT_SHARED",
    sponsorshipNeed: "NOT_SHARED",
    engagementPreference: "NOT_SHARED",
    relocation: "NOT_SHARED",
  },
  overallConclusion: null,
  privacy: "OWNER_PRIVATE_NOT_SHARED",
  employerFindings: BORDER_QUESTIONS.map(emptyFinding),
};

/** A saved review as a form: with every question in its place, also those that it was saved without. */
export function reviewToEdit(saved: CrossBorderReview | undefined): CrossBorderReview {
  if (!saved) return EMPTY_REVIEW;
  return {
    ...saved,
    candidateDeclarations: { ...EMPTY_REVIEW.candidateDeclarations, ...saved.candidateDeclarations },
    employerFindings: BORDER_QUESTIONS.map(
      (question) => saved.employerFindings.find(({ field }) => field === question) ?? emptyFinding(question),
    ),
  };
}

/** "th" as it is typed becomes "TH". */
export const countryCode = (typed: string) => typed.toUpperCase().slice(0, 2);

/** "th, de,TH" names two countries. */
export function countryCodes(typed: string): string[] {
  const codes = typed.split(",").map((code) => code.trim().toUpperCase());
  return [...new Set(codes.filter(Boolean))];
}
