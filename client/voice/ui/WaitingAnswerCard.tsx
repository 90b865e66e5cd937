/*
 * Renders an answer that waits for the person's yes, or a list of saved ones to take one out of.
 * Choices win over the answer when both are given. The card keeps no state: edits go out through
 * changeWaiting, and the new text has to come back in the waiting prop before the field shows it.
 */
import type { LONGEST_SAID, UnsavedAnswer } from "../../../core/contract/voice-channel";
import { Button } from "../../kit/buttons/Button";
import { TextArea } from "../../kit/fields/TextArea";
import { agreeToWaiting, changeWaiting, chooseWaiting } from "../core/waiting-answer";
import { PERSONS_OWN } from "../page/guards";
import "./meeting-action-card.css";

/**
 * Only a type comes from the contract, so nothing of it is loaded at run time; the number is
 * written out here and must fit that type.
 */
const LONGEST: typeof LONGEST_SAID = 2_000;

/** An answer as it will be saved, to be changed by hand or by voice before the yes. */
export function WaitingAnswerCard({ waiting: { question, answer, choices } }: { waiting: UnsavedAnswer }) {
  // Choices are reported by position counted from one: the first button sends 1, not 0.
  if (choices)
    return (
      <section className="zmv-proposal" aria-label="Saved answers" {...PERSONS_OWN}>
        <strong>Which one shall I take out?</strong>
        <ol className="zmv-choices">
          {choices.map((choice, at) => (
            <li key={choice}>
              <Button small onClick={() => chooseWaiting(at + 1)}>
                <span translate="no">{choice}</span>
              </Button>
            </li>
          ))}
        </ol>
      </section>
    );
  // Spaces alone trim to nothing and keep the button disabled, yet what is agreed to is the text
  // as typed, untrimmed.
  return (
    <section className="zmv-proposal" aria-label="Answer to save" {...PERSONS_OWN}>
      <strong translate="no">{question}</strong>
      <TextArea
        label="Odalie will save this"
        hint="Change it here or tell her. Then say yes or press Save answer."
        rows={2}
        maxLength={LONGEST}
        value={answer}
        onChange={changeWaiting}
      />
      <div className="zmv-proposal-actions">
        <Button small variant="primary" disabled={!answer.trim()} onClick={() => agreeToWaiting(answer)}>
          Save answer
        </Button>
      </div>
    </section>
  );
}
