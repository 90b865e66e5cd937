/*
 * Tells the person what came of a finished call, from props alone and with no state of its own.
 * Each paragraph depends on its own values, so an empty string, a null closing or a count of 0
 * leaves its part out. The dialog's own close and its one button run the same onClose, so both
 * ways of leaving have the same effect.
 */
import { oneOrMany } from "../../../common/texts";
import { Button } from "../../../kit/buttons/Button";
import { ZmDialog } from "../../../kit/dialog/ZmDialog";
import { savedTitle } from "./panel-model";

interface Props {
  saved: number;
  /** What she said last: the dialog lies over the talk. */
  goodbye: string;
  /** What they had not agreed to yet. */
  leftUnsaved: string;
  /** Odalie's own closing words. */
  closing: string | null;
  open: number;
  onClose: () => void;
}

/** What a call was good for. */
export function AfterCallDialog({ saved, goodbye, leftUnsaved, closing, open, onClose }: Props) {
  // With 2 saved, no closing words and something left unsaved, `!leftUnsaved` drops the sentence
  // that all is saved, and only the one about the next resumes remains.
  return (
    <ZmDialog
      art="tailor"
      title={savedTitle(saved)}
      onClose={onClose}
      actions={
        <Button variant="coral" onClick={onClose}>
          Carry on
        </Button>
      }
    >
      {goodbye && <p translate="no">{goodbye}</p>}
      {leftUnsaved && (
        <p>
          <span>Your last answer is not saved, as you had not agreed to it:</span> <q translate="no">{leftUnsaved}</q>
        </p>
      )}
      {(saved > 0 || closing) && (
        <p>
          {closing ? (
            <span translate="no">{closing}</span>
          ) : (
            !leftUnsaved && <span>What you said is saved with your answers.</span>
          )}{" "}
          <span>
            Your next resumes use what fits as it stands. The rest waits beside them until you have made it a line.
          </span>
        </p>
      )}
      {open > 0 && (
        <ul className="zmv-consent">
          <li>
            <span>{`${open} ${oneOrMany(open, "thing is", "things are")} still open.`}</span>{" "}
            <span>You can talk again any time.</span>
          </li>
        </ul>
      )}
    </ZmDialog>
  );
}
