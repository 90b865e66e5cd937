/** The steps from the banner on the jobs screen to a diagnosis. */
export const EVIDENCE_EVENTS = [
  "evidence_banner_view",
  "evidence_banner_rotation_view",
  "evidence_banner_cta_click",
  "evidence_preview_open",
  "evidence_example_open",
  "evidence_generation_started",
  "evidence_generation_completed",
  "evidence_job_search_started",
] as const;

export type FunnelEvent = (typeof EVIDENCE_EVENTS)[number];

/** Whether the person had evidence at that step. */
export type FunnelState = "none" | "existing";
