/*
 * Checks that applicationDraft takes its greeting from the letter, or falls back on the one of its
 * language, and still names the role and the applicant.
 */
import { expect, test } from "vitest";
import type { OpportunityCase } from "../contract/opportunity";
import { applicationDraft } from "./follow-up-draft";

const caseIn = (language: string): OpportunityCase => ({
  id: "",
  artifact_id: "",
  job_id: "",
  generated_cv_id: "",
  status: "REVIEWED",
  role_title: "Florist",
  company_name: "",
  created_at: "",
  entry_hash: "",
  job_snapshot: { location: "", description: "" },
  artifact_snapshot: {
    title: "",
    content: {
      doc: { variant: "", language, identity: { name: "Ida Brook", headline: "" }, sections: [], template: null },
    },
  },
  evidence_snapshot: { evidence: [] },
});

// The first two letters open with a company name, so the greeting has to be found on a later line.
test.each([
  ["en", "Petal & Stem\n\nDear Ms Vale,\n\nI am applying …", "Dear Ms Vale,"],
  ["de", "Blumen Kolb\n\nSehr geehrter Herr Kolb,\n\nich bewerbe mich …", "Sehr geehrter Herr Kolb,"],
  ["en", "I grow roses and would love to grow yours.", "Hello,"],
])("an e-mail in %s greets as its letter does", (language, letter, greeting) => {
  const [first, ...rest] = applicationDraft(caseIn(language), letter).split("\n\n");
  expect(first).toBe(greeting);
  // The name follows a single line break, which the dot crosses only with the s flag.
  expect(rest.join(" ")).toMatch(/Florist.*Ida Brook$/s);
});
