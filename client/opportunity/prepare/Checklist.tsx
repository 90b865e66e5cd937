/*
 * Renders what is still open before a package can be created: three rows, each with a mark, a text
 * and the buttons that lead to where the point is settled. The marks come from readinessOf on the
 * case detail and, for the resume row, also from the packages reply. No state is kept here; a
 * click goes straight to the parent's callbacks. Below the rows, a mismatch paragraph and the
 * validation issues appear only when the reply calls for them.
 */
import type { ReactNode } from "react";
import type { PackagesReply } from "../../../core/contract/case-mail";
import { isOwnPosting } from "../../../core/jobs/own-posting";
import { readinessOf } from "../../../core/opportunity/readiness";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Alert } from "../../kit/notice/marks";
import { Row, Stack } from "../../kit/page/layout";
import type { PanelProps } from "../case/panel-props";

interface Props extends Pick<PanelProps, "detail" | "onNavigate"> {
  /**
   * documentMatches counts towards the resume row and decides the mismatch paragraph.
   * validationIssues are listed as they come and do not enter a row's mark here.
   */
  reply: PackagesReply;
  /**
   * Separate from onNavigate because the preview opens in the same panel that renders this list,
   * not in another one.
   */
  onPreview: () => void;
}

/** What has to be settled before a package can be made, with the way to each. */
export function Checklist({ detail, reply, onNavigate, onPreview }: Props) {
  // Mark and text are chosen separately. isOverruled picks the fit review text before isSupported
  // is asked, while the mark follows isSupported alone. With needsReview false and documentMatches
  // false, the resume row stays open with its milder text, and the paragraph below gives the
  // reason.
  const { isVacancyFresh, isSupported, isOverruled, needsReview } = readinessOf(detail);
  return (
    <Stack gap={3}>
      <Stack as="ul" gap={2} className="oc-checks">
        <Line
          isDone={isVacancyFresh}
          text={
            isOwnPosting(detail.opportunity.job_id)
              ? "You brought this posting yourself, so no board can be asked. See for yourself that it is still open."
              : isVacancyFresh
                ? "The vacancy check is current."
                : "Check the vacancy. Unsupported sources stay unverified; opening the posting alone does not verify it."
          }
        >
          <Button small onClick={() => onNavigate("vacancy")}>
            Open vacancy
          </Button>
        </Line>
        <Line
          isDone={isSupported}
          text={
            isOverruled
              ? "You have read the fit review and apply all the same."
              : isSupported
                ? "The fit review supports preparation."
                : "Read the fit review and resolve its eligibility questions, missing evidence and warnings. Run it again after a new vacancy check."
          }
        >
          <Button small onClick={() => onNavigate("review")}>
            Open fit review
          </Button>
        </Line>
        <Line
          isDone={!needsReview && reply.documentMatches}
          text={
            needsReview
              ? "The tailoring run or selected resume needs review. Read the saved validation notes and compare the claims with the captured evidence. Omitted job skills are gaps, not proof that a resume claim is invented."
              : "Read the selected resume before accepting the package."
          }
        >
          <Button small onClick={onPreview}>
            Preview resume
          </Button>
          <Button small onClick={() => onNavigate("record")}>
            Open saved evidence
          </Button>
        </Line>
      </Stack>
      {!reply.documentMatches && (
        <p>
          The selected resume differs from the validated tailoring version. Open the intended document and start a case
          for its current version after reviewing it.
        </p>
      )}
      {reply.validationIssues.length > 0 && (
        <ul className="oc-notes" translate="no">
          {reply.validationIssues.map((issue) => (
            <li key={issue}>{issue}</li>
          ))}
        </ul>
      )}
    </Stack>
  );
}

/**
 * The buttons stay when the point is done, so the person can still go back and look at it.
 */
function Line({ isDone, text, children }: { isDone: boolean; text: string; children: ReactNode }) {
  return (
    <li className={isDone ? "done" : undefined}>
      {isDone ? <Icon.check /> : <Alert />}
      <Stack gap={2}>
        <p>{text}</p>
        <Row gap={2}>{children}</Row>
      </Stack>
    </li>
  );
}
