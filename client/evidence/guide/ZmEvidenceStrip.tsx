/*
 * Draws where the stages stand, from a context that GuideHost fills with the step, the standings
 * and the way to open the guide. The strip works nothing out about the evidence itself: it marks
 * each stage and picks one text to show below them.
 */
import { createContext, useContext } from "react";
import { classNames } from "../../common/class-names";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { GuideStyle } from "./GuideStyle";
import type { StageStanding } from "./standing";

/**
 * Null by default, so a strip outside a GuideHost renders nothing instead of failing.
 */
export const ZmEvidenceCtx = createContext<{ step: number; stages: StageStanding[]; openGuide: () => void } | null>(
  null,
);

/** Under a step's heading: what is done, the first thing missing, and the way into the guide. */
export function ZmEvidenceStrip() {
  const road = useContext(ZmEvidenceCtx);
  if (!road) return null;
  // The current stage is found by its position in the list, so stages must stay in step order,
  // counted from 0.
  const { step, stages, openGuide } = road;
  // The first open stage decides, wherever the person is: with stages 1 and 2 done and 3 and 4
  // open, the text of 3 is shown.
  const missing = stages.find(({ done }) => !done)?.missing ?? "Evidence complete: ready for your documents";
  return (
    <div className="zmeg-standing">
      <GuideStyle />
      {/* biome-ignore lint/a11y/useSemanticElements: it holds no fields */}
      <div className="card zmeg-strip" role="group" aria-label="Where your Evidence stands">
        <ol>
          {stages.map(({ id, short, done }, at) => (
            <li key={id} className={classNames(done && "done")} aria-current={at === step ? "step" : undefined}>
              {done ? (
                <span className="zmeg-marker" role="img" aria-label="Done">
                  <Icon.check />
                </span>
              ) : (
                <span className="zmeg-marker num">{at + 1}</span>
              )}
              <span className="zmeg-short">{short}</span>
            </li>
          ))}
        </ol>
        <p title={missing}>{missing}</p>
      </div>
      <Button variant="link" icon="play" onClick={openGuide}>
        <span>
          <b>How Evidence works</b>{" "}
          <span className="zmeg-long">
            · <span>a two-minute walkthrough</span>
          </span>
        </span>
      </Button>
    </div>
  );
}
