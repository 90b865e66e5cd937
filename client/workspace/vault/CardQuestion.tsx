import { useState } from "react";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { ceApplyAnswer, ceNextQuestion } from "../../../core/evidence/card-questions";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Button } from "../../kit/buttons/Button";
import { Row, Stack } from "../../kit/page/layout";
import { CeAiField } from "../answer/CeAiField";
import type { Saves } from "./use-card-saving";

/** The one question that would make a card more complete now. */
export function CardQuestion({ card, saves }: { card: EvidenceCard; saves: Saves }) {
  const asked = ceNextQuestion(card);
  // Kept with its question: it stays after a failed save, and is gone when the next one is asked.
  const [typed, setTyped] = useState({ question: "", text: "" });
  useLeaveWarning(typed.question === asked?.question && typed.text.trim() !== "");
  if (!asked) return null;

  const { question } = asked;
  const answer = typed.question === question ? typed.text : "";
  const answers =
    (text: string, skipped = false) =>
    () =>
      ceApplyAnswer(card, asked, text, skipped);
  const saveAnswer = saves("answer", answers(answer.trim()));

  return (
    <Stack gap={2} className="ce-card-question">
      <strong aria-live="polite">{question}</strong>
      {asked.field === "approved_for_public_use" ? (
        <Row gap={2}>
          <Button small {...saves("yes", answers("yes"))}>
            Yes, it can be public
          </Button>
          <Button small {...saves("no", answers("no"))}>
            No, keep it private
          </Button>
        </Row>
      ) : (
        <>
          <CeAiField
            key={question}
            question={question}
            detail={card.claim}
            cardId={card.id}
            optionKey={`${card.id}:${question}`}
            placeholder="In your own words — only what is true."
            value={answer}
            onChange={(text) => setTyped({ question, text })}
          />
          <Row gap={2} justify="end">
            <Button small variant="ghost" {...saves("skip", answers("", true))}>
              Skip
            </Button>
            <Button small {...saveAnswer} disabled={saveAnswer.disabled || !answer.trim()}>
              Save answer
            </Button>
          </Row>
        </>
      )}
    </Stack>
  );
}
