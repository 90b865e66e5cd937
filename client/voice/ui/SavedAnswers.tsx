/*
 * Lists saved questions with their replies in a folding row, and draws nothing while the list is
 * missing or empty.
 */
import type { SavedVoiceAnswer } from "../../../core/contract/voice";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import "./saved-answers.css";

interface Props {
  title: string;
  answers: readonly SavedVoiceAnswer[] | undefined;
}

/** What the person told Odalie, folded away. */
export function SavedAnswers({ title, answers }: Props) {
  if (!answers?.length) return null;
  return (
    <Disclosure look="row" title={title}>
      <dl className="zmv-answers">
        {answers.map((saved) => (
          <div key={saved.key}>
            <dt translate="no">{saved.question}</dt>
            <Answer {...saved} />
          </div>
        ))}
      </dl>
    </Disclosure>
  );
}

function Answer({ answer, decision }: SavedVoiceAnswer) {
  // Words win over the decision: an entry with an answer and "ignored" shows the answer. Without
  // words, any other decision, or none, ends in the last sentence.
  if (answer) return <dd translate="no">{answer}</dd>;
  if (decision === "ignored") return <dd>You chose to leave this as it is.</dd>;
  return <dd>You asked us to handle this from the evidence already available.</dd>;
}
