/*
 * Asks the one question that `ceNextQuestion` picks for a card and turns the reply into a patch.
 * The typed text belongs to the host, which passes it in and receives each change, so nothing is
 * kept here. Every reply, a skip included, goes through `ceApplyAnswer` and is stored by way of
 * `saves`, which also gives the buttons their busy and disabled state.
 */
import type { EvidenceCard } from "../../../core/contract/workspace";
import { ceApplyAnswer, ceNextQuestion } from "../../../core/evidence/card-questions";
import { hasBlank } from "../../../core/evidence/topics";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Button } from "../../kit/buttons/Button";
import { Row, Stack } from "../../kit/page/layout";
import { CeAiField } from "../answer/CeAiField";
import type { Saves } from "./use-card-saving";

interface Props {
  card: EvidenceCard;
  saves: Saves;
  answer: string;
  onAnswer: (text: string) => void;
}

/** The one question that would make a card more complete now. */
export function CardQuestion({ card, saves, answer, onAnswer }: Props) {
  const asked = ceNextQuestion(card);
  // Stands before the early return because hooks must run in the same order on every render.
  useLeaveWarning(answer.trim() !== "");
  if (!asked) return null;

  const { question } = asked;
  // Returns a function, so the patch is built only when its button is pressed.
  const answers =
    (text: string, skipped = false) =>
    () =>
      ceApplyAnswer(card, asked, text, skipped);
  // Kept in a variable because its `disabled` is combined below with the checks of the text.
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
            placeholder="As it shall stand in your documents"
            value={answer}
            onChange={onAnswer}
          />
          <Row gap={2} justify="end">
            <Button small variant="ghost" {...saves("skip", answers("", true))}>
              Skip
            </Button>
            <Button small {...saveAnswer} disabled={saveAnswer.disabled || !answer.trim() || hasBlank(answer)}>
              Save answer
            </Button>
          </Row>
        </>
      )}
    </Stack>
  );
}
