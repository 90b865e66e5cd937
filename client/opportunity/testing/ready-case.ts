import type { OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { RT_SAMPLE_DOC } from "../../../core/pages/catalogue/sample-document";

/** A case from which an application can be prepared. */
export const READY: OpportunityCaseDetail = {
  opportunity: {
    id: "case",
    artifact_id: "a",
    job_id: "j",
    generated_cv_id: "g",
    status: "PREPARED",
    role_title: "Engineer",
    company_name: "Harbourlight",
    created_at: "2026-03-02T09:00:00Z",
    entry_hash: "e",
    job_snapshot: { location: "", description: "" },
    artifact_snapshot: { title: "", content: { doc: RT_SAMPLE_DOC } },
    evidence_snapshot: { evidence: [] },
  },
  events: [],
  observations: [],
  reviews: [
    {
      id: "review",
      status: "SUCCEEDED",
      result: { decision: "PREPARE", eligibility: { checks: [] }, requirements: [], unknowns: [], warnings: [] },
    },
  ],
  vacancyDossier: { timeline: [], historyTruncated: false, reviewContext: { sourceFresh: true } },
  relatedListings: [],
};
