/*
 * Shows the intro dialog and remembers in local storage that it was seen. GuideHost asks for that
 * mark before it opens the dialog, and the dialog writes it on the way out, whether the person
 * closes it or goes on to the guide. A visit that ends with the dialog still open is therefore
 * greeted again.
 */
import { local } from "../../common/storage";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { GuideStyle } from "./GuideStyle";
import { ZM_EVIDENCE_GUIDE } from "./guide";
import { ZmegReel } from "./player/ZmegReel";

/**
 * Any value that is not empty counts as seen; the time stored under it is not read here. Another
 * key would greet everybody once more.
 */
const ZMEG_INTRO_KEY = "zm_evidence_intro_v1";
const INTRO_HOLD_MS = 4_200;

const FLOW = [
  { title: "Your material + target job", line: "Your resume, your LinkedIn and the role you want" },
  { title: "Structured evidence", line: "Every claim sorted: what works, what to fix, what to ask" },
  { title: "Verified facts", line: "Only what you confirm counts" },
  { title: "A stronger tailored application", line: "Documents and tailored resumes from your facts only" },
];

/** A device that can remember nothing would be greeted on every visit, so there it counts as seen. */
export function zmegIntroSeen(): boolean {
  // Blocked storage throws, while a missing entry gives null and so false; the two need opposite
  // answers.
  try {
    return Boolean(window.localStorage.getItem(ZMEG_INTRO_KEY));
  } catch {
    return true;
  }
}

const zmegIntroDone = () => local.writeText(ZMEG_INTRO_KEY, String(Date.now()));

/** Greets the first visit to the guided road. */
export function ZmEvidenceIntro({ onClose, onOpenGuide }: { onClose: () => void; onOpenGuide: () => void }) {
  // Returns a handler, so calling it during rendering writes nothing. On the press the mark is
  // stored before the caller's callback takes the dialog away.
  const leaveBy = (way: () => void) => () => {
    zmegIntroDone();
    way();
  };
  return (
    <ZmDialog
      wide
      className="zmeg-intro"
      title="What Evidence does for you"
      onClose={leaveBy(onClose)}
      media={
        <>
          <GuideStyle />
          <ZmegReel
            ids={ZM_EVIDENCE_GUIDE.intro}
            hold={INTRO_HOLD_MS}
            controls={false}
            small
            label="What Evidence does, in four scenes"
          />
        </>
      }
      actions={
        <>
          <Button onClick={leaveBy(onOpenGuide)}>How Evidence works</Button>
          <Button variant="coral" onClick={leaveBy(onClose)}>
            Start
          </Button>
        </>
      }
    >
      <p>
        Evidence turns what you already have into facts an employer can check, then writes your application from those
        facts only.
      </p>
      <ol className="zmeg-flow">
        {FLOW.map(({ title, line }, at) => (
          <li key={title} style={{ "--part": at }}>
            <span className="zmeg-marker num">{at + 1}</span>
            <b>{title}</b>
            <small>{line}</small>
          </li>
        ))}
      </ol>
    </ZmDialog>
  );
}
