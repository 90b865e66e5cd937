/** The steps on the way into the evidence work that the product counts. */
export type FunnelEvent =
  | "evidence_banner_view"
  | "evidence_banner_rotation_view"
  | "evidence_banner_cta_click"
  | "evidence_preview_open"
  | "evidence_example_open"
  | "evidence_generation_started"
  | "evidence_generation_completed"
  | "evidence_job_search_started";

declare module "./surface" {
  interface Surface {
    /** Published by the evidence area. */
    edTrack: (event: FunnelEvent, slide?: string, state?: "none" | "existing") => void;
  }
}
