/*
 * Sums up what a run will be given: the titles of the selected changes, then each question with
 * its answer and a link back to its place. It changes nothing itself; editing happens at the
 * question's own stage. The answer is shown in the form that suits its question, whether ticked
 * lines, a filled sentence, a line of one's own or plain text.
 */
import { ownLineIn, typedIn } from "../../../core/evidence/own-line";
import { completed, hasGap } from "../../../core/tailoring/letter/gap";
import { chosenOf } from "../../../core/tailoring/letter/ticked-points";
import { unbroken } from "../../common/unbroken";
import { Button } from "../../kit/buttons/Button";
import { Card } from "../../kit/page/layout";
import { Lines } from "../Lines";
import { answerTo, chosenChanges, isResolved } from "./choices";
import type { StageProps } from "./stage";

export function ReviewStage({ plan, choices, goTo }: StageProps) {
  const { questions } = plan;
  const titles = chosenChanges(plan, choices).map(({ title }) => title);
  // Skipped questions count as resolved too: with one answered, one skipped and one open, the
  // title says 2 of 3.
  const resolved = questions.filter((question) => isResolved(choices, question)).length;
  return (
    <>
      <p>
        Check the answers and selected changes. Your lines stand in the resume as you write them. Empty answers are
        ignored.
      </p>
      <Card title={`Selected changes (${titles.length})`}>
        <Lines lines={titles} />
        {!titles.length && <p>No optional changes selected. The resume will still be tailored to the role.</p>}
      </Card>
      <Card title={`Your answers (${resolved} of ${questions.length} resolved)`}>
        {!questions.length && <p>There are no questions for you to answer.</p>}
        <ul className="tl-rows">
          {questions.map((question, at) => (
            <li key={question}>
              <div className="tl-row-head">
                <strong translate="no">{unbroken(question)}</strong>
                <Button variant="link" onClick={() => goTo(at)}>
                  Edit answer
                </Button>
              </div>
              <Answer {...{ plan, choices, question }} />
            </li>
          ))}
        </ul>
      </Card>
    </>
  );
}

function Answer({ plan, choices, question }: Pick<StageProps, "plan" | "choices"> & { question: string }) {
  const answer = answerTo(choices, question);
  const field = plan.fields[question];
  // Has to come before the check for an answer, because with points an empty answer still stands
  // for the proposed lines.
  if (field?.points) return <Lines lines={chosenOf(field.points, answer)} />;
  if (answer) {
    // An answer to a question with choices is shown as typed, without looking for a line of one's
    // own in it.
    const line = field?.choices ? undefined : ownLineIn(answer);
    return (
      <p className="tl-answer" translate="no">
        {hasGap(question) ? completed(question, answer) : (line ?? typedIn(answer))}
      </p>
    );
  }
  const isIgnored = choices.ignoredQuestions.includes(question);
  return <p className="tl-note">{isIgnored ? "Ignored — this will not be used." : "Not answered yet."}</p>;
}
