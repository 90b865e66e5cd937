import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { hasGap } from "../../../core/tailoring/letter/gap";
import { Button } from "../../kit/buttons/Button";
import { Card, Columns, Stack } from "../../kit/page/layout";
import { LineField } from "../../workspace/answer/LineField";
import { PlainField } from "../../workspace/answer/PlainField";
import { WaitingLines } from "../../workspace/answer/WaitingLines";
import { answerTo, withAnswers } from "../plan/choices";
import { GapField } from "../plan/GapField";
import type { Planning } from "../plan/use-plan";

interface Props {
  waiting: readonly WaitingAnswer[];
  planning: Planning;
  /** Their own resume goes out, and the answers with the letter. */
  hasOwnResume: boolean;
  /** The lines are saved; the answers are saved with the run. */
  onRewrite: () => void;
}

/** Those that change most come first; more at once look like a form, and nobody fills it in. */
const MOST_LINES = 3;

/** What goes into the letter is asked in any case: without what the employer wants to be told it is not complete. */
function asked(questions: readonly string[], plan: Planning["plan"]): string[] {
  const isLine = (question: string) => Boolean(plan?.fields[question]?.becomes);
  const lines = questions.filter(isLine).slice(0, MOST_LINES);
  return questions.filter((question) => !isLine(question) || lines.includes(question));
}

/** What the copy lacks and only the person can give: answers, and lines for what they have told before. */
export function OpenPoints({ waiting, planning, hasOwnResume, onRewrite }: Props) {
  const [hasLines, setHasLines] = useState(false);
  const { open, choices } = planning;
  if (!waiting.length && !open.length) return null;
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
            {asked(open, planning.plan).map((question) => (
              <Question key={question} {...{ question, planning, hasOwnResume }} />
            ))}
          </Columns>
          {press}
        </Card>
      )}
      {!open.length && press}
    </>
  );
}

type QuestionProps = Pick<Props, "planning" | "hasOwnResume"> & { question: string };

function Question({ question, hasOwnResume, planning: { plan, choices, setChoices } }: QuestionProps) {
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
    placeholder: example,
    rows: 2,
  };
  return (
    <li>
      <Stack gap={2}>
        <strong translate="no">{question}</strong>
        {becomes ? (
          <LineField isNews isForLetter={hasOwnResume} {...field} {...{ becomes, thing }} />
        ) : (
          <PlainField {...field} />
        )}
      </Stack>
    </li>
  );
}
