import type { SourceCredential } from "../../core/contract/jobs";
import { SOURCES } from "../../core/jobs/sources";

/** Boards that give their jobs only to those who sign up for an interface key. */
const SIGN_UP: Readonly<Record<string, string>> = {
  adzuna: "https://developer.adzuna.com/signup",
  reed: "https://www.reed.co.uk/developers/jobseeker",
  usajobs: "https://developer.usajobs.gov/apirequest/",
};

export const SOURCE_CREDENTIALS: SourceCredential[] = Object.entries(SIGN_UP).map(([source, signupUrl]) => ({
  source,
  label: SOURCES[source]?.label ?? source,
  signupUrl,
}));
