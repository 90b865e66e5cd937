import { useState } from "react";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { Button } from "../../kit/buttons/Button";
import { Card, Columns } from "../../kit/page/layout";
import { WaitingLines } from "../../workspace/answer/WaitingLines";
import { answerTo, withAnswers } from "../plan/choices";
import { QuestionField } from "../plan/QuestionField";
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
  const { open, choices, setChoices } = planning;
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
              <li key={question}>
                <QuestionField
                  {...{ plan: planning.plan, question, rows: 2, isForLetter: hasOwnResume }}
                  heading={<strong translate="no">{question}</strong>}
                  value={choices.answers[question] ?? ""}
                  onChange={(text) => setChoices((last) => withAnswers(last, { ...last.answers, [question]: text }))}
                />
              </li>
            ))}
          </Columns>
          {press}
        </Card>
      )}
      {!open.length && press}
    </>
  );
}
