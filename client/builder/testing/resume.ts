/*
 * Builds a small résumé document and the deliverable that wraps it, all from constant values. Each
 * call of `smallResume` makes a new object, so a test can change one without touching another, and
 * its result can go straight into `deliverableOf`.
 */
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { ResumeDoc } from "../../../core/contract/resume";

const place = { role: "other", column: "main" } as const;

/** A short résumé with a section of every type. */
export function smallResume(changes: Partial<ResumeDoc> = {}): ResumeDoc {
  const lines = ["Responsible for planning the routes", "Helped with the audit", "Cut costs by 12%"];
  const job = { title: "Planner", org: "Nordwind", location: "Kiel", dates: "2019 – 2024", lines };
  // `changes` is spread last and only at the top level: passing `sections` replaces all six, not
  // one. Among them are a level of null and a table with a row but no columns.
  return {
    variant: "recruiter",
    language: "en",
    identity: { name: "Ada Brook", headline: "Logistics planner" },
    theme: {},
    template: null,
    sections: [
      { ...place, id: "profile", title: "Profile", type: "text", items: ["Plans routes, and plans them well."] },
      { ...place, id: "work", title: "Experience", type: "entries", items: [job] },
      { ...place, id: "spoken", title: "Languages", type: "levels", items: [{ label: "Thai", level: null, note: "" }] },
      { ...place, id: "free", title: "Availability", type: "pairs", items: [{ label: "From", value: "May" }] },
      { ...place, id: "fleet", title: "Fleet", type: "table", items: [], columns: [], rows: [["Vans", "12", "Kiel"]] },
      { ...place, id: "tools", title: "Tools", type: "tags", items: [{ label: "SQL", level: 80, note: "daily" }] },
    ],
    ...changes,
  };
}

export function deliverableOf(doc: ResumeDoc, revision = 1): ResumeDeliverable {
  // Every variant but "ats" becomes a recruiter résumé. The id is the same each time, so two calls
  // with revisions 1 and 2 stand for two states of one résumé. `doc` is held by reference, not
  // copied.
  return {
    id: "resume-1",
    kind: doc.variant === "ats" ? "ats_resume" : "recruiter_resume",
    title: "Ada's resume",
    language: "en",
    created_at: "2026-01-01T00:00:00Z",
    revision,
    quality: {},
    content: { doc, cv: {}, claims: [], answers: [] },
    evidence_ids: [],
    blocked: [],
    change_log: [],
  };
}
