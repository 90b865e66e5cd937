/*
 * Shows one question of the review at a time, with dots to jump between questions and an upload
 * that can fill in answers from a file. The parent owns the answers and the current place; this
 * slide only adds the marks that say where an imported answer was read. Typing goes through
 * `answer`, which stores the text and clears that mark, while an import adds marks for the
 * questions it filled. Both the dots and the label of the link onward rely on `answerTo` to tell
 * whether a question is answered.
 */
import { useState } from "react";
import type { LinePurpose } from "../../../../core/contract/answer-line";
import { classNames } from "../../../common/class-names";
import { Button } from "../../../kit/buttons/Button";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { Row } from "../../../kit/page/layout";
import { CeAiField } from "../../../workspace/answer/CeAiField";
import { LineField } from "../../../workspace/answer/LineField";
import { type Answers, answerTo, type ReviewQuestion, type SetAnswers } from "../answers";
import { WzQ } from "../parts/WzQ";
import { type UploadMarks, WzAnswersUpload } from "./WzAnswersUpload";

/** What the field is for, where the résumé gets the answer. */
const ASKED: Record<LinePurpose, string> = {
  deed: "One line, as it shall stand in your resume.",
  work: "A row for each line, as it shall stand in your resume.",
  paper: "As it shall stand in your resume.",
  language: "As it shall stand in your resume.",
  addition: "A few words or a number. They go into that line.",
};

interface Props {
  questions: readonly ReviewQuestion[];
  answers: Answers;
  setAnswers: SetAnswers;
  /** The place of the question to show; nothing shows when there is none at it. */
  at: number;
  /**
   * Jumps to a place counted from 0, whereas `onTurn` moves by a step, -1 or 1.
   */
  onShow: (at: number) => void;
  onTurn: (by: number) => void;
}

export function QuestionSlide({ questions, answers, setAnswers, at, onShow, onTurn }: Props) {
  // By question key, the name to show after "Read out of". The marks are held for all questions
  // together, so turning to another one and back keeps them while the slide stays mounted.
  const [marks, setMarks] = useState<UploadMarks>({});
  const asked = questions[at];
  // Covers an empty list as well as a place beyond its end. It has to stay below `useState`, since
  // hooks must run on every render.
  if (!asked) return null;
  const { key, label, detail, becomes } = asked;
  // Ties the label in `WzQ` to the field through `htmlFor`, so both must get the same id.
  const id = `wzr-q${at}`;

  // Once the person edits the text it is no longer just what the file said, so the mark goes. An
  // empty string is enough, as the hint is drawn only for a mark with text.
  function answer(text: string) {
    setAnswers((last) => ({ ...last, [key]: text }));
    setMarks((last) => ({ ...last, [key]: "" }));
  }

  // Shared by both kinds of field. A question with `becomes` gets `LineField`, any other gets
  // `CeAiField`. The separate `key` on each makes React build a new field for every question, so
  // nothing held inside one carries over to the next.
  const field = {
    id,
    question: label,
    detail,
    optionKey: key,
    rows: 3,
    value: answers[key] ?? "",
    onChange: answer,
  };

  return (
    <>
      {at === 0 && (
        <ZmInfo tone="warn" icon="sparkle" title="Answer only what is true">
          Leave anything you cannot answer empty. The star button drafts from your own resume when the field is empty,
          and sharpens what you wrote when it is not — you decide what stays.
        </ZmInfo>
      )}
      <Dots {...{ questions, answers, at, onShow }} />
      <WzQ label={label} hint={detail} htmlFor={id}>
        {becomes && <p className="wz-hint">{ASKED[becomes]}</p>}
        {becomes ? <LineField key={key} {...field} becomes={becomes} /> : <CeAiField key={key} {...field} />}
        {marks[key] && (
          <p className="wz-hint">
            {"Read out of "}
            <strong translate="no">{marks[key]}</strong>
            {". Check it answers this question — change or clear it if it doesn't."}
          </p>
        )}
        <Row className="wz-question-links">
          {at > 0 && (
            <Button variant="link" onClick={() => onTurn(-1)}>
              Previous question
            </Button>
          )}
          {at < questions.length - 1 && (
            <Button variant="link" onClick={() => onTurn(1)}>
              {answerTo(asked, answers) ? "Next question" : "I can't answer this one"}
            </Button>
          )}
        </Row>
      </WzQ>
      <WzAnswersUpload
        {...{ questions, answers, setAnswers }}
        onImported={(added) => setMarks((last) => ({ ...last, ...added }))}
      />
    </>
  );
}

/**
 * Counts from 0 inside and from 1 for the reader: `at` 0 of 6 reads "Question 1 of 6". The count
 * is a live region, so a turn is announced. The dots have no text and depend on their
 * `aria-label`, which also says when a question is answered.
 */
function Dots({ questions, answers, at, onShow }: Pick<Props, "questions" | "answers" | "at" | "onShow">) {
  return (
    <Row gap={2} justify="space-between">
      <span className="wz-hint" aria-live="polite">{`Question ${at + 1} of ${questions.length}`}</span>
      <fieldset className="wz-dots" aria-label="Questions">
        {questions.map((asked, place) => {
          // The same test as for "Next question" below the field, so the dot and the link agree.
          const isAnswered = Boolean(answerTo(asked, answers));
          return (
            <button
              key={asked.key}
              type="button"
              className={classNames(isAnswered && "answered")}
              aria-label={isAnswered ? `Question ${place + 1}, answered` : `Question ${place + 1}`}
              aria-current={place === at}
              onClick={() => onShow(place)}
            />
          );
        })}
      </fieldset>
    </Row>
  );
}
