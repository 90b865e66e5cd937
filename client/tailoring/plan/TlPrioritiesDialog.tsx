/*
 * Holds the stage a person has reached in a plan and picks the title, content and buttons that go
 * with it. The choices themselves belong to the caller and are passed through, so closing the
 * dialog does not lose them. Stages move one another through the shared goTo, and both ways of
 * saving are callbacks from outside.
 */
import { useEffect, useRef, useState } from "react";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Notice } from "../../kit/notice/Notice";
import { useWork } from "../../workspace/parts/use-work";
import { ChangesActions, ChangesStage } from "./ChangesStage";
import { nextToAnswer } from "./choices";
import "./plan.css";
import { QuestionActions, QuestionStage } from "./QuestionStage";
import { ReviewStage } from "./ReviewStage";
import type { Stage, StageProps } from "./stage";

interface Props extends Omit<StageProps, "goTo"> {
  /** Where it opens. */
  begin: Stage;
  portalTarget: Element | undefined;
  onClose: () => void;
  onSaveAnswers: () => Promise<void>;
  /** Saves the answers and starts the run. */
  onApply: () => void;
}

/** Leads through a plan: its changes, its questions one at a time, and a last look at both for who wants one. */
export function TlPrioritiesDialog({ begin, portalTarget, onClose, onSaveAnswers, onApply, ...decided }: Props) {
  // The opening stage is read on the first render only; a later change of begin does not move an
  // open dialog.
  const [stage, goTo] = useState(begin);
  const [saveError, setSaveError] = useState("");
  const saving = useWork(setSaveError);
  const body = useStageFocus(stage);
  const shown = { ...decided, goTo };
  const count = decided.plan.questions.length;

  // Closes only if the attempt reports success, so after a failed save the dialog stays open with
  // the message in its notice.
  const saveAndClose = async () => (await saving.attempt(onSaveAnswers)) && onClose();

  // Shared by the last question and the review. It stays disabled while a question is neither
  // answered nor skipped: with the second of three open, nextToAnswer gives 1 and not "review".
  const rewrite = (
    <Button
      variant="coral"
      icon="sparkle"
      disabled={saving.busy || nextToAnswer(decided.plan, decided.choices) !== "review"}
      data-zm-odalie-draft-action="tailor"
      onClick={onApply}
    >
      Save answers & rewrite
    </Button>
  );

  function face() {
    if (stage === "changes") {
      return {
        title: "Review all suggested changes",
        content: <ChangesStage {...shown} />,
        actions: <ChangesActions {...shown} onClose={onClose} />,
      };
    }
    // With "changes" handled above, what is not "review" must be a number, which lets the stage be
    // used as a place. Places start at 0, so the title adds 1.
    if (stage !== "review") {
      return {
        title: `Answer ${stage + 1} of ${count}`,
        content: <QuestionStage {...shown} at={stage} />,
        actions: <QuestionActions {...shown} at={stage} rewrite={rewrite} />,
      };
    }
    return {
      title: "Review your answers",
      content: <ReviewStage {...shown} />,
      actions: (
        <>
          <Button variant="ghost" busy={saving.busy} onClick={saveAndClose}>
            {saving.busy ? "Saving…" : "Save answers & close"}
          </Button>
          {count > 0 && <Button onClick={() => goTo(0)}>Edit answers</Button>}
          {rewrite}
        </>
      ),
    };
  }

  const { title, content, actions } = face();
  return (
    <ZmDialog
      {...{ title, actions, portalTarget, onClose }}
      wide
      className="tl-plan"
      surface="job-tailoring-plan"
      art={typeof stage === "number" ? "evidence" : "tailor"}
    >
      <Notice reveal>{saveError}</Notice>
      <div ref={body} className="lay-stack">
        {content}
      </div>
    </ZmDialog>
  );
}

/** A stage opens at its top, with the focus in its field or else on the way on. */
function useStageFocus(stage: Stage) {
  const body = useRef<HTMLDivElement>(null);
  // Depends on the stage alone: typing renders the dialog again, but must not scroll it back or
  // move the focus.
  useEffect(() => {
    // The scrolling element lies outside this content, so it is found by climbing up; the search
    // for the button starts there too.
    const scroller = body.current?.closest(".zmd-body");
    if (!scroller) return;
    scroller.scrollTop = 0;
    scroller.querySelector<HTMLElement>(typeof stage === "number" ? "textarea" : ".btn-coral")?.focus();
  }, [stage]);
  return body;
}
