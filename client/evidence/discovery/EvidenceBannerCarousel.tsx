import { useEffect, useState } from "react";
import { edTrack } from "../../access/ce-api";
import { usePageHidden } from "../../common/use-page-hidden";
import { useReducedMotion } from "../../common/use-reduced-motion";
import { artPath } from "../../kit/art/use-zm-art";
import { Button } from "../../kit/buttons/Button";
import { funnelState } from "./status";
import { ED_SLIDES, type StoryId } from "./stories";

const STORY_MS = 6_000;

interface Props {
  hasEvidence: boolean;
  /** There are confirmed terms to search by. */
  canSearch: boolean;
  onOpen: (story: StoryId) => void;
}

/** The four stories in turn. It rests under the pointer and while it has the focus. */
export function EvidenceBannerCarousel({ hasEvidence, canSearch, onOpen }: Props) {
  const [index, setIndex] = useState(0);
  const [isHovered, setHovered] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const prefersStill = useReducedMotion();
  // Every turn is counted as a view, which it is not in a tab left in the background.
  const isHidden = usePageHidden();
  const isTurning = !(isHovered || isFocused || prefersStill || isHidden);
  const story = ED_SLIDES[index] ?? ED_SLIDES[0];
  const { title, body } = hasEvidence ? story.ready : story;
  const readyAction = canSearch ? "Find Matching Jobs" : "Review Evidence";
  const state = funnelState(hasEvidence);

  useEffect(() => {
    if (!isTurning) return;
    const timer = setTimeout(() => setIndex((index + 1) % ED_SLIDES.length), STORY_MS);
    return () => clearTimeout(timer);
  }, [isTurning, index]);

  useEffect(() => edTrack("evidence_banner_rotation_view", story.id, state), [story, state]);

  function open() {
    edTrack("evidence_banner_cta_click", story.id, state);
    onOpen(story.id);
  }

  return (
    <section
      className="ed-stories"
      aria-label="Discover Zelmora Evidence"
      aria-roledescription="carousel"
      onPointerEnter={() => setHovered(true)}
      onPointerLeave={() => setHovered(false)}
      onFocus={() => setFocused(true)}
      onBlur={(event) => setFocused(event.currentTarget.contains(event.relatedTarget))}
    >
      <img key={story.id} src={artPath(story.picture)} alt="" decoding="async" />
      {/* Turning by itself, it would speak into the list of jobs every few seconds. */}
      <div className="ed-copy" aria-live={isTurning ? "off" : "polite"}>
        <div key={story.id}>
          <b>{title}</b>
          <p>{body}</p>
        </div>
      </div>
      <div className="ed-actions">
        <Button small variant="primary" onClick={open}>
          <span>{hasEvidence ? readyAction : story.action}</span>
          <span aria-hidden="true">↗</span>
        </Button>
        <Button small variant="ghost" onClick={open}>
          {hasEvidence ? "Open Evidence" : "See what you get"}
        </Button>
      </div>
      {/* biome-ignore lint/a11y/useSemanticElements: it holds no fields */}
      <div className="ed-dots" role="group" aria-label="Evidence stories">
        {ED_SLIDES.map((other, at) => (
          <button
            key={other.id}
            type="button"
            aria-label={`Show ${other.title}`}
            aria-current={at === index}
            onClick={() => setIndex(at)}
          />
        ))}
      </div>
    </section>
  );
}
