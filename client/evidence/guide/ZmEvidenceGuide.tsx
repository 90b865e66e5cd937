/*
 * Renders the guide as a sheet with a row of links, a list of stages that each have a scene
 * player, and on request a second sheet that plays the scenes of all stages in one run. Everything
 * about the stages is drawn from ZM_EVIDENCE_GUIDE. The links only move focus and scroll within
 * the sheet, whereas a stage's button and the walkthrough's call to action share one handler,
 * which changes the page behind and closes the guide.
 */
import { type MouseEvent, useId, useState } from "react";
import { smoothly } from "../../common/media";
import { Button } from "../../kit/buttons/Button";
import { Sheet } from "../../kit/dialog/Sheet";
import { Icon } from "../../kit/icons";
import { GuideStyle } from "./GuideStyle";
import { type Stage, ZM_EVIDENCE_GUIDE } from "./guide";
import { ZmegReel } from "./player/ZmegReel";

const STAGE_HOLD_MS = 4_800;
/**
 * The walkthrough does not loop, so its last scene stays on view after its hold.
 */
const WALKTHROUGH_HOLD_MS = 5_600;

/**
 * Each field is a key of a stage's texts. `as const` keeps the keys literal, so stage[field] is
 * typed and a misspelt one fails to compile.
 */
const EXPLANATIONS = [
  { label: "What Zelmora analyzes", field: "analyzes" },
  { label: "What you provide", field: "provides" },
  { label: "What you get", field: "produces" },
  { label: "Why it matters", field: "why" },
] as const;

/**
 * The link's href, the entry's id and the lookup in showStage all use this; if they differed, a
 * press would find no element and do nothing.
 */
const anchorOf = ({ id }: Stage) => `zmeg-stage-${id}`;

/** Leaves the address alone, which belongs to the routes. The keyboard goes on from the stage. */
function showStage(press: MouseEvent, stage: Stage): void {
  press.preventDefault();
  const element = document.getElementById(anchorOf(stage));
  // Focusing would otherwise scroll at once and spoil the smooth scroll that follows. The list
  // item can take the focus only because StageEntry gives it a tabIndex of -1.
  element?.focus({ preventScroll: true });
  element?.scrollIntoView({ behavior: smoothly() });
}

interface Props {
  /** The page of the guided road that lies behind. */
  step: number;
  onGoStep: (step: number) => void;
  onClose: () => void;
}

/** "How Evidence works": the whole journey stage by stage, and as one walkthrough. */
export function ZmEvidenceGuide({ step, onGoStep, onClose }: Props) {
  const { stages, scenes } = ZM_EVIDENCE_GUIDE;
  const titleId = useId();
  const [isPlaying, setPlaying] = useState(false);
  // Undefined when no stage has this step, and then no stage is marked. The comparisons with it
  // below go by identity, which works because both sides come from the same array.
  const current = stages.find((stage) => stage.step === step);
  // Moves the page first and closes afterwards; the walkthrough goes away together with the guide
  // that holds it.
  const follow = (next: Stage["next"]) => {
    onGoStep(next.step);
    onClose();
  };

  return (
    <Sheet
      className="zmeg-sheet"
      aria-labelledby={titleId}
      closeLabel="Close How Evidence works"
      onClose={onClose}
      isReading
    >
      <GuideStyle />
      <div className="zmeg-head">
        <span className="upper">How Evidence works</span>
        <h2 id={titleId}>From your material to an application you can defend</h2>
        <p>
          Six stages, each with one job. You bring your material and your decisions; Zelmora reads, sorts and writes,
          and uses only what you confirm.
        </p>
        <Button variant="coral" icon="play" onClick={() => setPlaying(true)}>
          Play the walkthrough
        </Button>
      </div>
      <nav className="zmeg-journey" aria-label="The Evidence journey">
        {stages.map((stage, at) => (
          <a
            key={stage.id}
            href={`#${anchorOf(stage)}`}
            aria-current={stage === current ? "step" : undefined}
            onClick={(press) => showStage(press, stage)}
          >
            <span className="zmeg-marker num">{at + 1}</span>
            <span>{stage.title}</span>
          </a>
        ))}
      </nav>
      <ol className="zmeg-timeline">
        {stages.map((stage, at) => (
          <StageEntry key={stage.id} stage={stage} number={at + 1} isCurrent={stage === current} onNext={follow} />
        ))}
      </ol>
      {isPlaying && (
        <Sheet
          className="zmeg-walkthrough"
          aria-label="Evidence walkthrough"
          closeLabel="Close the walkthrough"
          onClose={() => setPlaying(false)}
          isReading
        >
          <ZmegReel
            ids={scenes.map(({ id }) => id)}
            hold={WALKTHROUGH_HOLD_MS}
            loop={false}
            label="Full Evidence walkthrough"
            onCta={follow}
          />
        </Sheet>
      )}
    </Sheet>
  );
}

interface EntryProps {
  stage: Stage;
  /**
   * The place in the list plus one, for display only. Which stage is current is decided by its
   * step.
   */
  number: number;
  isCurrent: boolean;
  onNext: (next: Stage["next"]) => void;
}

function StageEntry({ stage, number, isCurrent, onNext }: EntryProps) {
  return (
    <li id={anchorOf(stage)} className="zmeg-stage" aria-current={isCurrent ? "step" : undefined} tabIndex={-1}>
      <span className="zmeg-marker num">{number}</span>
      <div className="zmeg-stage-text">
        <div>
          <h3>{stage.title}</h3>
          {isCurrent && <span className="pill coral">You are here</span>}
        </div>
        <p>{stage.human}</p>
        <dl>
          {EXPLANATIONS.map(({ label, field }) => (
            <div key={field}>
              <dt>{label}</dt>
              <dd>{stage[field]}</dd>
            </div>
          ))}
        </dl>
        <Button onClick={() => onNext(stage.next)}>
          <span>{stage.next.label}</span>
          <Icon.arrowR />
        </Button>
      </div>
      <ZmegReel ids={stage.scenes} hold={STAGE_HOLD_MS} label={`${stage.title}: scenes`} />
    </li>
  );
}
