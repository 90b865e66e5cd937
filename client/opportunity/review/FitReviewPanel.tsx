/*
 * Shows the outcome of the fit review for a case and lets the person run it again or apply against
 * its advice. Everything displayed derives from `detail`, which the parent owns: after a review or
 * an overruling, `onChanged` is called and the panel waits for new props. Messages about a running
 * or failed attempt come from the first review's status, whereas the recommendation and findings
 * come from `standingOf`, so both kinds can appear together.
 */
import type { FitResult } from "../../../core/contract/opportunity";
import { nextStepOf, standingOf } from "../../../core/opportunity/guide";
import { ceCasePill } from "../../../core/opportunity/pills";
import { ceCaseDecision, ceFitFindings, labelIn, type Tone } from "../../../core/opportunity/tables";
import { ceApi } from "../../access/ce-api";
import { Button } from "../../kit/buttons/Button";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { NextStep } from "../case/NextStep";
import type { PanelProps } from "../case/panel-props";
import { OperationButton } from "../OperationButton";
import { useRequestId, useRequests } from "../requests";

/** How the person's evidence meets what the job asks for. */
export function FitReviewPanel({ detail, onChanged, onNavigate }: PanelProps) {
  const { opportunity, reviews, vacancyDossier } = detail;
  const standing = standingOf(detail);
  const { result, isOutdated, isOwn } = standing;
  const { busy, error, request } = useRequests();
  const requestId = useRequestId();
  // Undefined when the case has no review at all, which leads to the hint to run one. Nothing here
  // polls, so a running review stays on view as such until `detail` is read again.
  const state = reviews[0]?.status;
  // Once the guide's next step lies on another tab, the review has nothing left to decide here,
  // and a pointer to that step replaces the offer to apply all the same.
  const isSettled = nextStepOf(standing).tab !== "review";

  // The fields are the same on every press for a case, so a failed attempt goes out again under
  // its id. After a success the id is released, and "Review again" asks for a new review instead
  // of receiving the old one.
  const review = () => {
    const fields = { id: opportunity.id, confirm: true } as const;
    void request(
      () => ceApi("ce_opportunity_review", { ...fields, requestId: requestId.for(fields) }),
      () => {
        // Comes before `onChanged`, which runs inside the same request: should the reload fail,
        // its error is shown, but the id of the finished review is already gone.
        requestId.done();
        return onChanged();
      },
    );
  };

  const overrule = () => {
    // The overruling names the review it sets aside, the first in the list. The offer appears for
    // a result that is not outdated and while the next step is still on this tab.
    const reviewId = reviews[0]?.id ?? "";
    // Returns the promise, which `OperationButton` gets through `onApply`; the case is reloaded
    // after a success only.
    return request(() => ceApi("ce_opportunity_overrule", { id: opportunity.id, reviewId, confirm: true }), onChanged);
  };

  return (
    <>
      <Row justify="space-between">
        <h3>How well do you fit?</h3>
        <Button variant={result ? "ghost" : "coral"} busy={busy} onClick={review}>
          {result ? "Review again" : "Run fit review"}
        </Button>
      </Row>
      <p className="dim">
        Compares the saved job with your captured evidence and constraints. It does not change your documents. Up to 10
        reviews per account in 24 hours.
      </p>
      <Notice>{error}</Notice>
      {state === "RUNNING" && (
        <ZmInfo icon="clock">
          Review running. Reopen the case shortly. If no result appears after three minutes, you can start a new
          attempt.
        </ZmInfo>
      )}
      {state === "FAILED" && (
        <ZmInfo tone="stop" icon="bolt">
          The review did not complete. No recommendation was saved. You can try again.
        </ZmInfo>
      )}
      {!state && !isOwn && (
        <ZmInfo icon="target">No fit review yet. Check the vacancy first, then run the review.</ZmInfo>
      )}
      {result && (
        <>
          <Recommendation decision={result.decision} />
          {isSettled ? (
            <NextStep {...{ detail, onNavigate }} />
          ) : (
            !isOutdated && <TheirDecision busy={busy} onApply={overrule} />
          )}
          {result.documentNeedsReview && (
            <ZmInfo tone="warn" icon="file">
              The selected resume needs a grounding review before it can be used in a prepared package.
            </ZmInfo>
          )}
          {vacancyDossier?.reviewContext?.olderPolicy && (
            <ZmInfo tone="warn" icon="refresh">
              This review used an earlier review policy. Its saved result has not been changed. Run a new review for the
              current policy.
            </ZmInfo>
          )}
          {isOutdated && (
            <ZmInfo tone="warn" icon="refresh">
              A newer vacancy observation is available. Run the review again before relying on this recommendation.
            </ZmInfo>
          )}
          <Findings result={result} />
        </>
      )}
    </>
  );
}

function Recommendation({ decision }: Pick<FitResult, "decision">) {
  // The table may lack a decision. Its raw code is then shown as the label, in the warning tone,
  // so that an unknown outcome does not look like a good one.
  const known = ceCaseDecision[decision];
  return (
    <div className={`oc-card ${known?.tone ?? "warn"}`}>
      <span className="upper dim">Recommendation</span>
      <strong>{known?.label ?? decision}</strong>
      <p>An interpretation by fixed rules, not independent verification. Check the cited context before acting.</p>
    </div>
  );
}

/** The review advises, and whoever wants the job applies. */
function TheirDecision({ busy, onApply }: { busy: boolean; onApply: () => Promise<void> }) {
  return (
    <ZmInfo icon="user">
      <p>This is advice, and the decision is yours. Read what speaks against it below.</p>
      <div>
        <OperationButton small busy={busy} onClick={onApply}>
          Apply all the same
        </OperationButton>
      </div>
    </ZmInfo>
  );
}

/**
 * Typed over all tones, so adding one to `Tone` fails to compile until it has a look here.
 */
const PILLS: Record<Tone, string> = { good: "pill green", warn: "pill amber", stop: "pill coral" };

/**
 * Colour and wording come from separate tables under the same code; a new finding code therefore
 * has to be considered in both.
 */
const CodePill = ({ code }: { code: string }) => (
  <span className={PILLS[ceCasePill(code)]}>{labelIn(ceFitFindings, code)}</span>
);

/**
 * Eligibility checks and requirements are listed in the order received. A requirement with an
 * empty quote is headed by its id. Quotes and notes serve as React keys, so they are expected to
 * differ within their list. Unknowns and warnings share one list, unknowns first: two and one make
 * three entries, and with none of either the heading goes too.
 */
function Findings({ result: { eligibility, requirements, unknowns, warnings } }: { result: FitResult }) {
  return (
    <>
      <h3>Eligibility checks</h3>
      <ul className="oc-findings">
        {eligibility.checks.map(({ field, status, reason, employerQuote, candidateQuote }) => (
          <li key={field}>
            <Row justify="space-between" gap={2}>
              <strong translate="no">{field}</strong>
              <CodePill code={status} />
            </Row>
            <p translate="no">{reason}</p>
            {employerQuote && <blockquote translate="no">{employerQuote}</blockquote>}
            {candidateQuote && (
              <p className="dim" translate="no">
                {candidateQuote}
              </p>
            )}
          </li>
        ))}
      </ul>
      <Stack gap={1}>
        <h3>Requirements and evidence</h3>
        <p className="dim">Missing means not demonstrated in this captured package, not that you lack the skill.</p>
      </Stack>
      <ul className="oc-findings">
        {requirements.map(({ id, requirementQuote, support, priority, reason, evidence }) => (
          <li key={id}>
            <Row justify="space-between" gap={2}>
              <strong translate="no">{requirementQuote || id}</strong>
              <CodePill code={support} />
            </Row>
            <p className="dim" translate="no">
              {priority}
            </p>
            <p translate="no">{reason}</p>
            {evidence.map(({ quote, label }) => (
              <blockquote key={quote} translate="no">
                {quote}
                <small>{label}</small>
              </blockquote>
            ))}
          </li>
        ))}
      </ul>
      {unknowns.length + warnings.length > 0 && (
        <>
          <h3>Unknowns and warnings</h3>
          <ul className="oc-notes" translate="no">
            {[...unknowns, ...warnings].map((text) => (
              <li key={text}>{text}</li>
            ))}
          </ul>
        </>
      )}
    </>
  );
}
