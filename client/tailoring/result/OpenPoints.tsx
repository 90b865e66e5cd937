import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { hasGap } from "../../../core/tailoring/letter/gap";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card, Columns, Stack } from "../../kit/page/layout";
import { CeAiField } from "../../workspace/answer/CeAiField";
import { useWaitingLines } from "../../workspace/answer/use-waiting-lines";
import { WaitingLines } from "../../workspace/answer/WaitingLines";
import { useWork } from "../../workspace/parts/use-work";
import { answerTo, withAnswers } from "../plan/choices";
import { GapField } from "../plan/GapField";
import type { Planning } from "../plan/use-plan";

interface Props {
  jobId: string;
  waiting: readonly WaitingAnswer[];
  planning: Planning;
  /** The lines are saved; the answers are saved with the run. */
  onRewrite: () => void;
}

/** Those that change most come first; more at once look like a form, and nobody fills it in. */
const MOST_QUESTIONS = 3;

/** What the employer wants to be told is a word or two, and the letter is not complete without it. */
const opening = (questions: readonly string[]): string[] => [
  ...questions.filter((question) => !hasGap(question)).slice(0, MOST_QUESTIONS),
  ...questions.filter(hasGap),
];

/** What the copy lacks and only the person can give: their yes to a line, and answers. One press takes all of it. */
export function OpenPoints({ jobId, waiting, planning, onRewrite }: Props) {
  const lines = useWaitingLines(waiting);
  const [error, setError] = useState("");
  const [showsAll, setShowsAll] = useState(false);
  const { busy, attempt } = useWork(setError);
  const { open, choices } = planning;
  if (!waiting.length && !open.length) return null;
  const shown = showsAll ? open : opening(open);
  const more = open.length - shown.length;

  const hasNews = waiting.length > 0 || open.some((question) => answerTo(choices, question));
  async function use() {
    await lines.settle();
    onRewrite();
  }
  const press = (
    <>
      {!lines.isWhole && <p>Choose a place for each line, or leave it out.</p>}
      <Button
        variant={hasNews ? "coral" : undefined}
        busy={busy}
        disabled={!hasNews || !lines.isWhole}
        onClick={() => attempt(use)}
      >
        {open.length ? "Save answers & rewrite" : "Put these lines in my resume"}
      </Button>
      <Notice>{error}</Notice>
    </>
  );
  return (
    <>
      {waiting.length > 0 && (
        <WaitingLines lines={lines} disabled={busy}>
          {!open.length && press}
        </WaitingLines>
      )}
      {open.length > 0 && (
        <Card title="Questions about this job">
          <p>
            Write what is true as one finished line with its employer, like the example in the field. Leave the rest
            empty.
          </p>
          <Columns as="ul" least={320} gap={4}>
            {shown.map((question) => (
              <Question key={question} {...{ jobId, question, planning }} />
            ))}
          </Columns>
          {more > 0 && (
            <Button variant="link" onClick={() => setShowsAll(true)}>
              {oneOrMany(more, "1 more question", `${more} more questions`)}
            </Button>
          )}
          {press}
        </Card>
      )}
    </>
  );
}

type QuestionProps = Pick<Props, "jobId" | "planning"> & { question: string };

function Question({ jobId, question, planning: { plan, choices, setChoices } }: QuestionProps) {
  const answer = (text: string) => setChoices((last) => withAnswers(last, { ...last.answers, [question]: text }));
  if (hasGap(question))
    return (
      <li>
        <GapField sentence={question} value={choices.answers[question] ?? ""} onChange={answer} />
      </li>
    );
  return (
    <li>
      <Stack gap={2}>
        <strong translate="no">{question}</strong>
        <CeAiField
          question={question}
          ariaLabel={<span translate="no">{question}</span>}
          value={choices.answers[question] ?? ""}
          onChange={answer}
          optionKey={`tailor:${jobId}:${plan?.questions.indexOf(question)}`}
          placeholder={plan?.examples[question] ?? ""}
          rows={2}
        />
      </Stack>
    </li>
  );
}
