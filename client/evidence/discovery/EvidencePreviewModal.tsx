/*
 * Shows a sheet that presents the evidence features and offers one main way onward, chosen by
 * whether evidence exists and whether there are terms to search by. The body switches between the
 * feature grid and a fixed example; that switch is the only state kept here, and the rest comes
 * from the caller. Presses on the other buttons go straight to the caller's callbacks, so closing
 * the sheet or changing the page is the caller's task.
 */
import { useId, useState } from "react";
import { edTrack } from "../../access/ce-api";
import { artPath } from "../../kit/art/use-zm-art";
import { Button } from "../../kit/buttons/Button";
import { Sheet } from "../../kit/dialog/Sheet";
import { Icon } from "../../kit/icons";
import "./preview.css";
import { funnelState } from "./status";
import type { StoryId } from "./stories";

/**
 * Limits only the printed line: of the up to five terms that edConfirmedTerms returns, the first
 * three are shown, while the caller keeps the full list for the search itself.
 */
const SIGNALS_SHOWN = 3;

/**
 * The titles are the React keys of the grid, so they have to differ. Sign holds the icon component
 * and not an element; its capital letter makes JSX render it as a component.
 */
const ED_FEATURES = [
  { title: "Resume Evidence", description: "What your resume actually supports", Sign: Icon.file },
  { title: "ATS View", description: "How hiring software reads it", Sign: Icon.eye },
  { title: "Skills Evidence", description: "Skills linked to real work", Sign: Icon.sparkle },
  { title: "Experience Evidence", description: "Roles, projects and achievements", Sign: Icon.briefcase },
  { title: "Gap Detection", description: "Missing or unclear signals", Sign: Icon.search },
  { title: "Job Matching", description: "Find roles from confirmed facts", Sign: Icon.target },
  { title: "Resume Improvement", description: "Stronger, grounded documents", Sign: Icon.pencil },
  { title: "Application Intelligence", description: "Carry Evidence through each step", Sign: Icon.send },
];

interface Props {
  hasEvidence: boolean;
  /**
   * The strongest come first, since the line of signals is cut from the front.
   */
  terms: readonly string[];
  /** The story that opened it. */
  slide: StoryId;
  onClose: () => void;
  onGenerate: () => void;
  onOpenEvidence: () => void;
  onMatch: () => void;
}

/** What the evidence work gives, with the way into it. */
export function EvidencePreviewModal({
  hasEvidence,
  terms,
  slide,
  onClose,
  onGenerate,
  onOpenEvidence,
  onMatch,
}: Props) {
  // Generated ids, so that the label and the description still point at this sheet when another
  // one is on the page.
  const [titleId, leadId] = [useId(), useId()];
  const [showsExample, setShowsExample] = useState(false);
  // Evidence alone is not enough. With evidence but no terms this is false: the main button
  // becomes "Review Evidence" and the line of signals is left out. One term is enough for "Find
  // Matching Jobs".
  const canSearch = hasEvidence && terms.length > 0;
  const main = canSearch
    ? { label: "Find Matching Jobs", press: onMatch }
    : hasEvidence
      ? { label: "Review Evidence", press: onOpenEvidence }
      : { label: "Generate My Evidence — Free", press: onGenerate };

  // Reports the story that opened the sheet along with "existing" or "none", which funnelState
  // makes of the flag.
  function flip() {
    setShowsExample(!showsExample);
    edTrack("evidence_example_open", slide, funnelState(hasEvidence));
  }

  return (
    <Sheet
      className="ed-preview"
      aria-labelledby={titleId}
      aria-describedby={leadId}
      closeLabel="Close Evidence preview"
      onClose={onClose}
    >
      <div className="ed-hero">
        <div>
          <h2 id={titleId}>
            {hasEvidence
              ? "Your Evidence can guide your next job search"
              : "See your resume the way hiring software sees it"}
          </h2>
          <p id={leadId}>
            {hasEvidence
              ? "Use the facts already confirmed in your Evidence to explore relevant roles."
              : "Turn your resume into structured Evidence and unlock a smarter Zelmora experience."}
          </p>
          <ol className="ed-flow" aria-label="Resume to applications">
            <li>Resume</li>
            <li>Evidence</li>
            <li>Insights</li>
            <li>Jobs</li>
            <li>Applications</li>
          </ol>
        </div>
        <img
          src={artPath("evidence-preview")}
          alt="Professionals reviewing a resume, evidence and job options"
          decoding="async"
        />
      </div>
      <div className="ed-body">
        {showsExample ? <Example /> : <EvidenceFeatureGrid />}
        {canSearch && (
          <p className="ed-signals">
            <span>Confirmed search signals:</span> <b translate="no">{terms.slice(0, SIGNALS_SHOWN).join(" · ")}</b>
          </p>
        )}
      </div>
      <div className="ed-foot">
        <ol className="ed-flow">
          <li>Upload resume</li>
          <li>Generate Evidence</li>
          <li>Explore results</li>
        </ol>
        <div>
          <Button variant="coral" onClick={main.press}>
            {main.label}
          </Button>
          <Button onClick={flip}>{showsExample ? "Show all features" : "See Example Evidence"}</Button>
          {hasEvidence && <Button onClick={onOpenEvidence}>Open Evidence</Button>}
          <Button variant="ghost" onClick={onClose}>
            Not Now
          </Button>
        </div>
      </div>
    </Sheet>
  );
}

/**
 * Takes no props and needs no sheet around it, so it can be shown by itself; area.ts publishes it
 * for that.
 */
export function EvidenceFeatureGrid() {
  return (
    <ul className="ed-features">
      {ED_FEATURES.map(({ title, description, Sign }) => (
        <li key={title}>
          <Sign />
          <b>{title}</b>
          <small>{description}</small>
        </li>
      ))}
    </ul>
  );
}

/**
 * Fixed sample text, the same for everybody: nothing here is read from the person's cards.
 */
function Example() {
  return (
    <section className="ed-example" aria-label="Example Evidence">
      <div>
        <span className="pill green">EXAMPLE EVIDENCE</span>
        <h3>Product analytics, supported by a work example</h3>
        <p>“Built dashboards used by the commercial team to review weekly conversion.”</p>
        <small>Evidence: resume project description · Confidence: confirmed</small>
      </div>
      <div>
        <span className="pill amber">WHAT TO IMPROVE</span>
        <h3>Impact is not yet clear</h3>
        <p>The resume describes the work but does not state what changed for the team.</p>
        <small>Zelmora asks before adding an outcome.</small>
      </div>
    </section>
  );
}
