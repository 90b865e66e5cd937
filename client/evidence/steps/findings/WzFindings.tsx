/*
 * Shows what the check found and takes the person through it in a review dialog that can open by
 * itself. `useReview` holds the answers and decisions, and the page and the dialog both draw from
 * it, so their counts agree. Closing the dialog, Back, Save and Continue all save through
 * `persist`; they differ in whether a failed save holds the person up. Without a diagnosis there
 * is only a page that leads back to the resume.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { LEAST_SCORE } from "../../../../core/ats/grades";
import type { CareerTarget, Diagnosis } from "../../../../core/contract/workspace";
import { session } from "../../../common/storage";
import { Button } from "../../../kit/buttons/Button";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { useWork } from "../../../workspace/parts/use-work";
import { AgentCard } from "../parts/AgentCard";
import { StepPage } from "../parts/StepPage";
import { WzFoot } from "../parts/WzFoot";
import { ThenContinue, type Todo, WzTodo } from "../parts/WzTodo";
import type { FindingsProps } from "../props";
import { answeredOf } from "./questions";
import { ConfirmedAnswers, Tiles } from "./Summary";
import { useReview } from "./use-review";
import { type ReviewTab, WzReviewDialog } from "./WzReviewDialog";

/**
 * Only whether something is stored under this key counts, not what it says.
 */
const REVIEWED_KEY = "zm_wiz_reviewed";

/** What the check found, and the questions that only the person can answer. */
export function WzFindings(props: FindingsProps) {
  const { ws, onBack, goMaterial } = props;
  // `Findings` is a component of its own because its hooks need a diagnosis from the first draw
  // on.
  if (ws?.diagnosis) return <Findings {...props} diagnosis={ws.diagnosis} target={ws.target} />;
  return (
    <StepPage
      title="Check your profile first"
      lead="Add your resume on the previous page and run the check. The results appear here."
    >
      <WzFoot onBack={onBack}>
        <Button variant="coral" icon="upload" onClick={goMaterial}>
          Add my resume
        </Button>
      </WzFoot>
    </StepPage>
  );
}

function Findings(props: FindingsProps & { diagnosis: Diagnosis; target: CareerTarget }) {
  const { diagnosis, target, onKept, onSaved, onBack, setError } = props;
  // What is taken out here stays with the page; the rest is handed to the dialog as it is.
  const { persist, keepAnswers, hasUnsaved, hasDecided, ...review } = useReview(diagnosis, target, onKept);
  const { questions, answers } = review;
  const [openAt, setOpenAt] = useState<ReviewTab | null>(null);

  // Once in a browser tab, and where it was left unsaved. Not with the first draw, after which the shell takes the
  // focus to the heading.
  const openByItself = useEffectEvent(() => {
    // A draft opens the review even if it was seen before, and unsaved answers come ahead of
    // unsaved decisions. With neither, it opens on the strengths, once.
    if (hasUnsaved || hasDecided) setOpenAt(hasUnsaved ? "questions" : "fix");
    else if (!session.readText(REVIEWED_KEY)) setOpenAt("good");
    // Written in every case, so a visit that opened on a draft counts as seen too.
    session.writeText(REVIEWED_KEY, "1");
  });
  useEffect(() => openByItself(), []);

  // The shell's line lies behind the dialog.
  const [failure, setFailure] = useState("");
  // Puts the same message in both places, as the person may be in the dialog or on the page when a
  // save fails.
  function tell(text: string) {
    setFailure(text);
    setError(text);
  }
  // `busy` follows only the saves that the person waits for, Continue and Save. Those through
  // `aside` run without marking these buttons busy.
  const { busy, attempt } = useWork(tell);
  const aside = useWork(tell);
  const hasChanges = hasUnsaved || hasDecided;

  // Closes without waiting for the save. If it fails, the message appears on the page, and the
  // unsaved words stay in the review's state.
  function close() {
    setOpenAt(null);
    if (hasChanges) void aside.attempt(persist);
  }

  async function goBack() {
    // Leaves at once when there is nothing to save, and otherwise only after a save that worked.
    // Leaving after a failed one would take the person away from the message.
    if (!hasChanges || (await aside.attempt(persist))) onBack();
  }

  const answered = answeredOf(questions, answers);
  const todo: Todo[] = [["Read what we found", true]];
  // One answer is enough to turn the second value true: 1 of 6 does it, 0 of 6 does not. No
  // questions, no entry.
  if (questions.length) {
    todo.push([`Answer the questions you can (${answered.length} of ${questions.length})`, answered.length > 0, true]);
  }

  return (
    <StepPage
      title="Here's what we found"
      lead={
        questions.length
          ? "Your resume was read the way an application system reads it, and then for what it proves. Work through the short parts and answer what you can: every document after this treats your answers as facts."
          : "Your resume was read the way an application system reads it, and then for what it proves."
      }
    >
      <WzTodo items={todo}>
        <ThenContinue />
      </WzTodo>
      <Tiles
        diagnosis={diagnosis}
        decisions={review.decisions}
        asked={questions.length}
        answered={answered.length}
        onOpen={setOpenAt}
      />
      {diagnosis.ats && (
        <ZmInfo
          tone={diagnosis.ats.score >= LEAST_SCORE.good ? "good" : "warn"}
          title={`ATS check: ${diagnosis.ats.score} of 100`}
        >
          This is how an application system reads your file. What keeps it from reading is in the review, marked
          “measured”. All that was checked stands under “ATS check”.
        </ZmInfo>
      )}
      <ConfirmedAnswers questions={answered} answers={answers} isSaved={!hasUnsaved} />
      <AgentCard {...props} />
      <WzFoot onBack={goBack} note={questions.length ? `${answered.length} of ${questions.length} answered` : ""}>
        <Button variant="coral" busy={busy} onClick={() => attempt(async () => onSaved(await persist()))}>
          Continue
        </Button>
      </WzFoot>
      {openAt && (
        <WzReviewDialog
          {...review}
          diag={diagnosis}
          startAt={openAt}
          busy={busy}
          error={failure}
          onTurn={() => hasUnsaved && aside.attempt(keepAnswers)}
          onClose={close}
          onSave={async () => (await attempt(persist)) && setOpenAt(null)}
        />
      )}
    </StepPage>
  );
}
