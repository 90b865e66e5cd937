import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { hasGap } from "../../../core/tailoring/letter/gap";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Card, Columns, Stack } from "../../kit/page/layout";
import { CeAiField } from "../../workspace/answer/CeAiField";
import { LineField } from "../../workspace/answer/LineField";
import { WaitingLines } from "../../workspace/answer/WaitingLines";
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

/** Without what the employer wants to be told the letter is not complete. */
function opening(questions: readonly string[], plan: Planning["plan"]): string[] {
  const isForLetter = (question: string) => !plan?.fields[question];
  const lines = questions.filter((question) => !isForLetter(question));
  return [...questions.filter(isForLetter), ...lines.slice(0, MOST_QUESTIONS)];
}

/** What the copy lacks and only the person can give: answers, and lines for what they have told before. */
export function OpenPoints({ jobId, waiting, planning, onRewrite }: Props) {
  const [hasLines, setHasLines] = useState(false);
  const [showsAll, setShowsAll] = useState(false);
  const { open, choices } = planning;
  if (!waiting.length && !open.length) return null;
  const shown = showsAll ? open : opening(open, planning.plan);
  const more = open.length - shown.length;
  const hasNews = hasLines || open.some((question) => answerTo(choices, question));
  const press = (
    <Button variant={hasNews ? "coral" : undefined} disabled={!hasNews} onClick={onRewrite}>
      {open.length ? "Save answers & rewrite" : "Put these lines in my resume"}
    </Button>
  );
  return (
    <>
      <WaitingLines waiting={waiting} onUsed={() => setHasLines(true)} />
      {open.length > 0 && (
        <Card title="Questions about this job">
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
      {!open.length && press}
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
  const { example = "", becomes, thing } = plan?.fields[question] ?? {};
  const field = {
    question,
    ariaLabel: <span translate="no">{question}</span>,
    value: choices.answers[question] ?? "",
    onChange: answer,
    optionKey: `tailor:${jobId}:${plan?.questions.indexOf(question)}`,
    placeholder: example,
    rows: 2,
  };
  return (
    <li>
      <Stack gap={2}>
        <strong translate="no">{question}</strong>
        {becomes ? <LineField {...field} {...{ becomes, thing }} /> : <CeAiField {...field} />}
      </Stack>
    </li>
  );
}
