/*
 * Shows a placeholder, an error with a retry, or the story carousel, depending on the evidence
 * status. Opening a story stores it in `slide`, and the preview stays up for as long as that is
 * not null. From the preview the person goes on to the evidence work or to a job search, and both
 * ways close it. Views, openings and searches are tracked with the story or the funnel state they
 * belong to.
 */
import { type ComponentProps, useEffect, useRef, useState } from "react";
import { edTrack } from "../../access/ce-api";
import { local } from "../../common/storage";
import type { Surface } from "../../common/surface";
import { useInView } from "../../common/use-in-view";
import { Button } from "../../kit/buttons/Button";
import { Skeleton } from "../../kit/progress/Skeleton";
import { zmEnterEvidence } from "../enter-evidence";
import "./banner.css";
import { EvidenceBannerCarousel } from "./EvidenceBannerCarousel";
import { EvidencePreviewModal } from "./EvidencePreviewModal";
import { funnelState, useEvidenceDiscoveryStatus } from "./status";
import type { StoryId } from "./stories";

const SEEN_SHARE = 0.3;

/** The guided road will open on its material step, and the diagnosis will be counted for this story. */
function keepEntry(slide: StoryId): void {
  local.writeText("zm_ce_mode", "guided");
  local.writeText("zm_wiz_step", "1");
  local.writeText("zm_evidence_entry", slide);
  // Clears a mark left by an earlier entry, so this one begins without it.
  local.remove("zm_evidence_started");
}

/** Above the jobs: leads into the evidence work or, once there is evidence, to the jobs that fit it. */
export function EvidenceDiscoveryBanner({
  onGo,
  onEvidenceSearch,
}: ComponentProps<Surface["EvidenceDiscoveryBanner"]>) {
  const { loading, error, hasEvidence, terms, retry } = useEvidenceDiscoveryStatus();
  const [slide, setSlide] = useState<StoryId | null>(null);
  const banner = useRef<HTMLDivElement>(null);
  const isInView = useInView(banner, SEEN_SHARE);
  // A ref outlives the effect's reruns and changes without causing a render.
  const wasCounted = useRef(false);
  const state = funnelState(hasEvidence);

  useEffect(() => {
    // The state comes from `hasEvidence`, so a view waits until loading is over. The effect runs
    // again when the banner scrolls in and out or the state changes, and the ref holds it to one
    // count per mount.
    if (loading || !isInView || wasCounted.current) return;
    wasCounted.current = true;
    edTrack("evidence_banner_view", "resume_view", state);
  }, [loading, isInView, state]);

  function openPreview(story: StoryId) {
    setSlide(story);
    edTrack("evidence_preview_open", story, state);
  }

  function enter() {
    setSlide(null);
    void zmEnterEvidence(onGo);
  }

  function searchJobs(story: StoryId) {
    edTrack("evidence_job_search_started", story, "existing");
    // The first term is the query and the full list goes with it: terms of buyer and tenders
    // search for buyer with both attached. Without terms the query is an empty string.
    onEvidenceSearch(terms[0] ?? "", terms);
    setSlide(null);
  }

  return (
    <div ref={banner} className="card ed-banner">
      {loading ? (
        <div className="ed-loading" role="status" aria-label="Loading Evidence status">
          <Skeleton />
        </div>
      ) : error ? (
        <div className="ed-error" role="status">
          <p>Could not check your Evidence right now.</p>
          <Button small onClick={retry}>
            Retry
          </Button>
        </div>
      ) : (
        <EvidenceBannerCarousel hasEvidence={hasEvidence} canSearch={terms.length > 0} onOpen={openPreview} />
      )}
      {slide && (
        <EvidencePreviewModal
          {...{ hasEvidence, terms, slide }}
          onClose={() => setSlide(null)}
          onGenerate={() => {
            // Has to come before `enter`, so that the stored mode, step and story are in place
            // when the evidence work opens. `onOpenEvidence` calls `enter` alone and leaves the
            // stored values as they were.
            keepEntry(slide);
            enter();
          }}
          onOpenEvidence={enter}
          onMatch={() => searchJobs(slide)}
        />
      )}
    </div>
  );
}
