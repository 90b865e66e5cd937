import { useEffect } from "react";
import type { AuthState, ResumeAnswer, ResumeSummary } from "../../core/contract/session";
import { useStore } from "../common/store";
import { publish } from "../common/surface";
import { ZmDialog } from "../kit/dialog/ZmDialog";
import { ZmExample } from "../kit/notes/ZmExample";
import "./access.css";
import { answerChoice, type ChoiceView, choiceView, goToStep, startResumeChoice } from "./settle-resumes";

type OpenView = Exclude<ChoiceView, { step: "closed" }>;

const checkedOn = new Intl.DateTimeFormat(undefined, { day: "numeric", month: "short", year: "numeric" });

/** "cv.pdf, ATS score 74, checked 12 May 2026" */
export function describeResume({ fileName, score, checkedAt }: Partial<ResumeSummary>): string {
  const checked = checkedAt ? new Date(checkedAt) : null;
  return [
    fileName || "Your resume",
    typeof score === "number" && `ATS score ${score}`,
    checked && !Number.isNaN(checked.valueOf()) && `checked ${checkedOn.format(checked)}`,
  ]
    .filter(Boolean)
    .join(", ");
}

/** Two résumés met at a sign-in: nothing goes on before the person has decided. */
export function ResumeChoice({ auth }: { auth: AuthState }) {
  const accountId = auth.account?.id;
  const view = useStore(choiceView);
  useEffect(() => (accountId ? startResumeChoice() : undefined), [accountId]);
  if (view.step === "closed") return null;
  return view.step === "ask" ? <AskStep {...view} /> : <ConfirmStep {...view} />;
}

const Failure = ({ error }: { error: string }) =>
  error && (
    <p className="notice error" role="alert">
      {error}
    </p>
  );

function AnswerButton({
  answer,
  running,
  children,
  kind = "",
}: {
  answer: ResumeAnswer;
  running: ResumeAnswer | null;
  children: string;
  kind?: string;
}) {
  return (
    <button
      type="button"
      className={`btn ${kind}`}
      disabled={running !== null}
      onClick={() => void answerChoice(answer)}
    >
      {running === answer ? "One moment…" : children}
    </button>
  );
}

function AskStep({ saved, local, running, error }: OpenView) {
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
          <button type="button" className="btn" disabled={running !== null} onClick={() => goToStep("confirm")}>
            Replace it with the new one
          </button>
          <AnswerButton answer="keep-both" running={running} kind="btn-coral">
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
      <Failure error={error} />
    </ZmDialog>
  );
}

/** The dialog's first focus goes to a coral button: none here, so that a second Enter deletes nothing. */
function ConfirmStep({ saved, running, error }: OpenView) {
  return (
    <ZmDialog
      className="au-choice"
      art="reset"
      title="Delete your saved resume for good?"
      actions={
        <>
          <button type="button" className="btn" disabled={running !== null} onClick={() => goToStep("ask")}>
            Go back
          </button>
          <button
            type="button"
            className="btn btn-primary"
            disabled={running !== null}
            onClick={() => void answerChoice("use-new")}
          >
            {running ? "Deleting…" : "Delete it and use the new resume"}
          </button>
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
      <Failure error={error} />
    </ZmDialog>
  );
}

declare module "../common/surface" {
  interface Surface {
    ResumeChoice: typeof ResumeChoice;
  }
}
publish({ ResumeChoice });
