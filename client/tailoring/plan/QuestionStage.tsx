/*
 * Shows one question of the plan with its field, and apart from it the buttons that lead on, so
 * that a dialog can place the two separately. Both halves get their state from the same helper and
 * therefore agree on what is ignored and which question is last. Everything typed, found in a file
 * or skipped goes into the shared choices through updater functions, and the buttons move the
 * stage.
 */
import type { ReactNode, SetStateAction } from "react";
import { useFetched } from "../../common/surface";
import { unbroken } from "../../common/unbroken";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Row, Stack } from "../../kit/page/layout";
import { Progress } from "../../kit/progress/Progress";
import { answerTo, type Choices, isResolved, toggleQuestionIgnore, withAnswers, withFound } from "./choices";
import { QuestionField } from "./QuestionField";
import type { StageProps } from "./stage";

interface Props extends StageProps {
  at: number;
}

/** The question at a place, and the ways on from it. */
function questionAt({ plan: { questions }, choices, setChoices, goTo, at }: Props) {
  const question = questions[at] ?? "";
  const isIgnored = choices.ignoredQuestions.includes(question);
  const isLast = at === questions.length - 1;
  const next = () => goTo(isLast ? "review" : at + 1);
  // Ignoring also empties the answer, and moves on; undoing stays at the question so that it can
  // be answered. The test below uses the value from before the toggle, so it is true to what the
  // person saw when pressing.
  function toggleIgnore() {
    setChoices((last) => toggleQuestionIgnore(last, question));
    if (!isIgnored) next();
  }
  // A field that is left empty is skipped.
  const goOn = isResolved(choices, question) ? next : toggleIgnore;
  return { question, isIgnored, isLast, goOn, toggleIgnore };
}

export function QuestionStage(props: Props) {
  const { plan, choices, setChoices, at } = props;
  const { question, isIgnored, toggleIgnore } = questionAt(props);
  const WzAnswersUpload = useFetched("WzAnswersUpload");
  // Serves as the React key too: each place gets a freshly mounted field, so nothing held inside
  // one question's field carries over to the next.
  const id = `tl-question-${at}`;

  /** What is ticked there holds, whether somebody has touched it or not. */
  const hasPoints = (asked: string) => plan.fields[asked]?.points !== undefined;
  // Going on from untouched points marks the question as ignored, since its answer is still "".
  // The proposed lines count all the same, so neither the note nor the undo link may appear.
  const isLeftOut = isIgnored && !hasPoints(question);

  // Text from a file that matched none of the choices. It fills the field only while there is no
  // answer, and the note below says that it does not count yet.
  const undecided = choices.undecided?.[question] ?? "";

  // Takes a value or an updater, as a state setter does, and resolves it against the latest
  // answers inside setChoices. Going through withFound turns free text into one of the choices
  // where a question has them.
  const setFound = (change: SetStateAction<Choices["answers"]>) =>
    setChoices((last) => withFound(last, plan, typeof change === "function" ? change(last.answers) : change));

  return (
    <>
      <p>Skip what does not apply: only what you write is used.</p>
      <Progress label={`Question ${at + 1} of ${plan.questions.length}`} value={at + 1} max={plan.questions.length} />
      {WzAnswersUpload && (
        <WzAnswersUpload
          questions={plan.questions.flatMap((text) => (hasPoints(text) ? [] : { key: text, label: text }))}
          answers={choices.answers}
          setAnswers={setFound}
        />
      )}
      <Stack gap={2}>
        <QuestionField
          key={id}
          {...{ id, plan, question, rows: 4 }}
          heading={
            <p className="tl-question" translate="no">
              {unbroken(question)}
            </p>
          }
          value={choices.answers[question] || undecided}
          onChange={(text) => setChoices((last) => withAnswers(last, { ...last.answers, [question]: text }))}
        />
        <Row justify="space-between" gap={2}>
          <p className="tl-note" role="status">
            {answerTo(choices, question)
              ? "Answer captured — check it before continuing."
              : isLeftOut
                ? "Ignored — this question will not be used in tailoring."
                : undecided && "Choose an answer above: this text is not used on its own."}
          </p>
          {isLeftOut && (
            <Button variant="link" onClick={toggleIgnore}>
              Undo ignore
            </Button>
          )}
        </Row>
      </Stack>
    </>
  );
}

/**
 * The rewrite button is handed in and appears only at the last question. Back from the first
 * question, place 0, leads to the changes.
 */
export function QuestionActions({ rewrite, ...props }: Props & { rewrite: ReactNode }) {
  const { goTo, at } = props;
  const { isIgnored, isLast, goOn, toggleIgnore } = questionAt(props);
  return (
    <>
      <Button variant="ghost" onClick={() => goTo(at ? at - 1 : "changes")}>
        Back
      </Button>
      <Button disabled={isIgnored} onClick={toggleIgnore}>
        Skip question
      </Button>
      <Button variant={isLast ? undefined : "coral"} onClick={goOn}>
        <span>{isLast ? "Review answers" : "Next question"}</span>
        <Icon.arrowR />
      </Button>
      {isLast && rewrite}
    </>
  );
}
