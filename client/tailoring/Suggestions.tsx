/*
 * Shows the advice for one job as a card: claims that were blocked, terms already answered and
 * suggestions still open. It holds no state, and both of its buttons call the same handler and
 * turn busy together while the plan loads.
 */
import { Button } from "../kit/buttons/Button";
import { Card, Stack } from "../kit/page/layout";
import { Lines } from "./Lines";
import { SkillTags } from "./SkillTags";
import type { Advice } from "./use-tailoring";

interface Props {
  advice: Advice;
  /** The plan with the answers is on its way. */
  isLoading: boolean;
  onAnswers: () => void;
}

/**
 * An empty suggestions list is taken to mean that all is answered, and the title and last
 * paragraph say so. The caller must therefore render the card without suggestions only when that
 * holds.
 */
export function Suggestions({ advice, isLoading, onAnswers }: Props) {
  // The blocked and settled boxes depend on their own lists alone, so they can also appear under
  // the closing message.
  const { suggestions, blocked } = advice;
  // One answer may settle several of the job's terms.
  const settled = [...new Set(advice.settled)];
  // The count follows the deduplication: "SQL", "SQL", "Git" reads "2 already answered" and gives
  // two tags with distinct keys.
  return (
    <Card
      aria-label="Ways to strengthen your resume"
      title={suggestions.length ? "What you can clarify next" : "Nothing left to confirm"}
    >
      {blocked.length > 0 && (
        <Stack gap={2} className="tl-box warn">
          <strong>What the rewrite tried to claim, and could not:</strong>
          <Lines lines={blocked} />
          <p>
            Confirm these below if they are true, and they can be used. Nothing is ever written into your resume that
            your own material does not support.
          </p>
        </Stack>
      )}
      {settled.length > 0 && (
        <Stack gap={2} className="tl-box">
          <p>
            <strong>{`${settled.length} already answered`}</strong>
          </p>
          <SkillTags groups={[["settled", settled]]} />
          <Button variant="link" busy={isLoading} onClick={onAnswers}>
            Update these answers
          </Button>
        </Stack>
      )}
      {suggestions.length ? (
        <>
          <p>We kept the strongest verified version. Add only details you can confirm, then run tailoring again.</p>
          <Lines lines={suggestions} />
          <Button small busy={isLoading} onClick={onAnswers}>
            Review my answers
          </Button>
        </>
      ) : (
        <p>Everything this job asks for that you can confirm, you have. Run tailoring again to use it.</p>
      )}
    </Card>
  );
}
