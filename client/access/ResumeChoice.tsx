/*
 * Draws the dialog in which a signed-in person decides between the saved resume and the one just
 * checked. The state lives in choiceView, outside the components: the buttons change it through
 * goToStep and answerChoice, and its step selects nothing, the question or the confirmation.
 * Keeping the saved resume or both is answered in the first step; the answer that deletes the
 * saved one can be given only in the second.
 */
import { useEffect } from "react";
import type { AuthState, ResumeAnswer, ResumeSummary } from "../../core/contract/session";
import { localDate } from "../common/lang";
import { useStore } from "../common/store";
import { publish } from "../common/surface";
import { Button, type ButtonProps } from "../kit/buttons/Button";
import { ZmDialog } from "../kit/dialog/ZmDialog";
import { ZmExample } from "../kit/notes/ZmExample";
import { Notice } from "../kit/notice/Notice";
import "./access.css";
import { answerChoice, type ChoiceView, choiceView, goToStep, startResumeChoice } from "./settle-resumes";

/**
 * Leaves out the closed view, so both steps can rely on having the resumes, the running answer and
 * the error.
 */
type StepProps = Exclude<ChoiceView, { step: "closed" }>;

/** "cv.pdf, ATS score 74, checked 12 May 2026" */
function describeResume({ fileName, score, checkedAt }: Partial<ResumeSummary>): string {
  // Missing parts drop out of the sentence. A date that cannot be read becomes NaN and is left out
  // too, while a score of 0 stays because its type is tested: no name and score 0 give "Your
  // resume, ATS score 0".
  const checked = checkedAt ? new Date(checkedAt) : null;
  return [
    fileName || "Your resume",
    typeof score === "number" && `ATS score ${score}`,
    checked && !Number.isNaN(checked.valueOf()) && `checked ${localDate(checked)}`,
  ]
    .filter(Boolean)
    .join(", ");
}

/** Two résumés met at a sign-in: nothing goes on before the person has decided. */
export function ResumeChoice({ auth }: { auth: AuthState }) {
  const accountId = auth.account?.id;
  const view = useStore(choiceView);
  // Depends on the id alone, so a new auth object for the same account does not start the choice
  // again.
  useEffect(() => (accountId ? startResumeChoice() : undefined), [accountId]);
  if (view.step === "closed") return null;
  return view.step === "ask" ? <AskStep {...view} /> : <ConfirmStep {...view} />;
}

interface AnswerButtonProps extends ButtonProps {
  answer: ResumeAnswer;
  /**
   * The answer now under way, whichever button gave it; null while none is.
   */
  running: ResumeAnswer | null;
  busyLabel?: string;
}

function AnswerButton({ answer, running, busyLabel = "One moment…", children, ...button }: AnswerButtonProps) {
  // A running answer disables the buttons of the others too, but only its own turns busy and
  // changes its label. The spread comes last, so a busy, disabled or onClick passed by a caller
  // would replace the ones set here.
  return (
    <Button busy={running === answer} disabled={running !== null} onClick={() => void answerChoice(answer)} {...button}>
      {running === answer ? busyLabel : children}
    </Button>
  );
}

function AskStep({ saved, local, running, error }: StepProps) {
  return (
    <ZmDialog
      wide
      className="au-choice"
      art="account"
      title="You already have a saved resume"
      actions={
        <>
          <AnswerButton answer="keep-saved" running={running}>
            Keep my saved resume
          </AnswerButton>
          <Button disabled={running !== null} onClick={() => goToStep("confirm")}>
            Replace it with the new one
          </Button>
          <AnswerButton answer="keep-both" running={running} variant="coral">
            Keep both
          </AnswerButton>
        </>
      }
    >
      <p>
        You're signed in. This account already keeps a resume, and you have just checked another one. Which one should
        Zelmora work with?
      </p>
      <ZmExample
        title="Your two resumes"
        rows={[
          ["Saved in your account", describeResume(saved)],
          ["Just checked", describeResume(local)],
        ]}
      />
      <p className="au-small">Keeping the saved resume discards the one you just checked.</p>
      <Notice>{error}</Notice>
    </ZmDialog>
  );
}

/** The dialog's first focus goes to a coral button: none here, so that a second Enter deletes nothing. */
function ConfirmStep({ saved, running, error }: StepProps) {
  // Going back is disabled while the deletion runs, so the question cannot return with an answer
  // still under way.
  return (
    <ZmDialog
      className="au-choice"
      art="reset"
      title="Delete your saved resume for good?"
      actions={
        <>
          <Button disabled={running !== null} onClick={() => goToStep("ask")}>
            Go back
          </Button>
          <AnswerButton answer="use-new" running={running} variant="danger" busyLabel="Deleting…">
            Delete it and use the new resume
          </AnswerButton>
        </>
      }
    >
      <p>
        {
          "Your saved resume and everything made from it will be deleted: its ATS check, your confirmed evidence, tailored resumes and documents. "
        }
        <strong>This cannot be undone, and nothing can be restored afterwards.</strong>
      </p>
      <ZmExample title="Deleted for good" rows={[["Saved resume", describeResume(saved)]]} />
      <Notice>{error}</Notice>
    </ZmDialog>
  );
}

/**
 * This adds the type and publish below adds the value; a new name has to be changed in both.
 */
declare module "../common/surface" {
  interface Surface {
    ResumeChoice: typeof ResumeChoice;
  }
}
publish({ ResumeChoice });
