/*
 * Explains what a call does with the person's words and minutes, then lets them start it or step
 * back. It holds no state: the allowance decides whether the start button can be pressed, and
 * mustType swaps the microphone wording for the typing one. Pressing start runs onStart alone, so
 * the caller must take the dialog away itself.
 */
import type { VoiceAllowance } from "../../../../core/contract/voice";
import { useLang } from "../../../common/lang";
import { s } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { Notice } from "../../../kit/notice/Notice";
import { isTimeUp, minutesUsed } from "./panel-model";

interface Props {
  name: string;
  /**
   * At 0 the text no longer announces questions, but offers to change or add to the answers.
   */
  open: number;
  allowance: VoiceAllowance;
  mustType: boolean;
  onClose: () => void;
  onStart: () => void;
}

/** Asked before every call, because it opens the microphone. */
export function ConsentDialog({ name, open, allowance, mustType, onClose, onStart }: Props) {
  useLang();
  // Disables the start button only. "Not now" still works, and the last point of the list gives
  // the reason.
  const timeIsUp = isTimeUp(allowance);
  const used = `It uses up to ${allowance.minutesPerDay} minutes a day. You've used ${minutesUsed(allowance)} today.`;
  return (
    <ZmDialog
      art="voice"
      title={mustType ? "Talk to Odalie" : `${name} needs your microphone`}
      onClose={onClose}
      actions={
        <>
          <Button onClick={onClose}>Not now</Button>
          <Button variant="coral" disabled={timeIsUp} onClick={onStart}>
            Start the call
          </Button>
        </>
      }
    >
      <p>
        <span>
          She has read your resume, what an applicant tracking system pulled out of it, and the evidence you confirmed.
        </span>{" "}
        <span>
          {open
            ? `She asks about the ${open} thing${s(open)} still open, and nothing else.`
            : "Everything she asked is answered. You can change something or add to it."}
        </span>
      </p>
      {mustType && <Notice kind="info">This browser cannot hear you: Odalie speaks, and you type.</Notice>}
      <ul className="zmv-consent">
        <li>
          What you say is written down as text and saved with your answers, so your resumes can be written from it.
        </li>
        {!mustType && <li>The recording is not kept — only the text.</li>}
        <li>
          <span>{used}</span>
          {timeIsUp && " "}
          {timeIsUp && <span>Today's allowance is used.</span>}
        </li>
      </ul>
    </ZmDialog>
  );
}
