/*
 * Splits a profile into ten equal parts and returns the filled ones as a percentage, with 0 for no
 * profile.
 */
import type { AtsProfile } from "../contract/ats";

/**
 * Below this the part counts for nothing: four skills score like none.
 */
const ENOUGH_SKILLS = 5;

/** The share, in percent, of the fields that recruiters' searches filter on. */
export function atsCompleteness(profile: Partial<AtsProfile> | null | undefined): number {
  if (!profile) return 0;
  const { workHistory = [], skills = [] } = profile;
  // Each part is worth 10 points. Headline and job titles share one, and work history counts once
  // any entry has a start date.
  const parts = [
    isFilled(profile.name),
    isFilled(profile.email),
    isFilled(profile.phone),
    isFilled(profile.location),
    isFilled(profile.headline) || isFilled(profile.jobTitles),
    isFilled(profile.summary),
    workHistory.some(({ startDate }) => startDate),
    isFilled(profile.education),
    skills.length >= ENOUGH_SKILLS,
    isFilled(profile.languages),
  ];
  return Math.round((parts.filter(Boolean).length / parts.length) * 100);
}

/**
 * Text of spaces trims to nothing and a missing value becomes an empty list, so neither is filled.
 */
function isFilled(value: string | readonly unknown[] | undefined): boolean {
  return (typeof value === "string" ? value.trim() : (value ?? [])).length > 0;
}
