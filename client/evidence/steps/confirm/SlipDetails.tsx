/*
 * Shows the facts and the quote of one evidence card, with at most one follow-up question under
 * them. The typed answer belongs to the parent and comes in through `answer`, so it can outlive
 * this component. Saving or skipping both run through `reply`, which builds the changed card and
 * empties the answer only after a successful save. The next question then follows from the updated
 * card.
 */
import type { EvidenceCard } from "../../../../core/contract/workspace";
import { type CardQuestion, ceApplyAnswer, ceNextQuestion } from "../../../../core/evidence/card-questions";
import { hasBlank } from "../../../../core/evidence/topics";
import { Button } from "../../../kit/buttons/Button";
import { Row, Stack } from "../../../kit/page/layout";
import { CeAiField } from "../../../workspace/answer/CeAiField";
import type { SaveCard } from "../../../workspace/vault/use-card-saving";
import { factsOn, wzQuoteAdds, wzSourceName } from "./card-text";

/** Public use is not asked about here: it has its switch. */
export function followUpOf(card: EvidenceCard): CardQuestion | null {
  // When public use is the next question the result is null, and no later question is looked for.
  const asked = ceNextQuestion(card);
  return asked?.field === "approved_for_public_use" ? null : asked;
}

export function Quote({ card: { source, source_excerpt } }: { card: EvidenceCard }) {
  // A card without an excerpt shows no quote at all, not an empty pair of quotation marks.
  if (!source_excerpt) return null;
  return (
    <p className="wz-quote">
      <span>{`From ${wzSourceName(source)}:`}</span> <span translate="no">{`“${source_excerpt}”`}</span>
    </p>
  );
}

interface Props {
  card: EvidenceCard;
  busy: boolean;
  save: SaveCard;
  remove: () => void;
  answer: string;
  onAnswer: (text: string) => void;
  onEdit: () => void;
}

/** What a card holds beside its claim, and the one question that would make it more complete. */
export function SlipDetails({ card, busy, save, remove, answer, onAnswer, onEdit }: Props) {
  const settled = card.confidence === "confirmed";
  const facts = factsOn(card);
  const asked = followUpOf(card);
  // Spaces alone are no answer, and neither is a text in which `hasBlank` still finds a gap.
  const isAnswered = answer.trim() !== "" && !hasBlank(answer);

  async function reply(question: CardQuestion, skipped: boolean) {
    // A failed save keeps the typed words for another try. Skipping takes this path too, so it
    // also clears what was typed.
    if (await save(ceApplyAnswer(card, question, answer.trim(), skipped))) onAnswer("");
  }

  // The quote appears here for a confirmed card, or when it adds nothing to the claim. The answer
  // field is keyed by its question, so a new question mounts a fresh field. `aria-disabled` alone
  // does not stop a click, hence the second test of `isAnswered` in the handler.
  return (
    <Stack gap={3} className="wz-details">
      {facts.length > 0 && (
        <dl>
          {facts.map(({ label, text }) => (
            <div key={label}>
              <dt>{label}</dt>
              <dd translate="no">{text}</dd>
            </div>
          ))}
        </dl>
      )}
      {(settled || !wzQuoteAdds(card)) && <Quote card={card} />}
      {asked && (
        <Stack gap={2} className="wz-follow-up">
          <strong aria-live="polite">{asked.question}</strong>
          <CeAiField
            key={asked.question}
            id={`wz-a-${card.id}`}
            question={asked.question}
            detail={card.claim}
            cardId={card.id}
            optionKey={`${card.id}:${asked.question}`}
            placeholder="As it shall stand in your documents"
            value={answer}
            onChange={onAnswer}
          />
          <Row gap={2}>
            <Button
              small
              variant="primary"
              aria-disabled={busy || !isAnswered}
              onClick={() => isAnswered && reply(asked, false)}
            >
              Save answer
            </Button>
            <Button small variant="ghost" aria-disabled={busy} onClick={() => reply(asked, true)}>
              Skip this question
            </Button>
          </Row>
        </Stack>
      )}
      <Row>
        <Button variant="link" onClick={onEdit}>
          Edit all fields
        </Button>
        {settled && (
          <Button variant="link" aria-disabled={busy} onClick={remove}>
            Not true, remove it
          </Button>
        )}
      </Row>
    </Stack>
  );
}
