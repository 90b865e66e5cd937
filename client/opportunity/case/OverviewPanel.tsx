/*
 * Draws the first tab of a case from what the guide works out. `standingOf` condenses the loaded
 * detail once, and the steps, the flags and the question of how it ended are derived from that one
 * standing, so they agree with each other. Nothing is stored here: a reload replaces `detail` and
 * the whole panel is worked out anew. Presses either go to another tab through `onNavigate` or,
 * inside `HowItEnded`, change the case and load it again.
 */
import { type CaseTab, flagsOf, nextStepOf, progressOf, standingOf } from "../../../core/opportunity/guide";
import { endsOf, isClosed, isPrepared } from "../../../core/opportunity/status";
import { ceCaseStatus, labelIn } from "../../../core/opportunity/tables";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Card, Row, Stack } from "../../kit/page/layout";
import { Stepper } from "../../kit/stepper/Stepper";
import { AsIs, Facts } from "./Facts";
import { HowItEnded } from "./HowItEnded";
import { NextStep } from "./NextStep";
import type { PanelProps } from "./panel-props";

/**
 * Shortcuts in the order they are shown. The interview entry is dropped further down once the case
 * is closed; the other three stay.
 */
const TOOLS: readonly { tab: CaseTab; label: string }[] = [
  { tab: "crossborder", label: "Open cross-border review" },
  { tab: "proof", label: "Open proof pack" },
  { tab: "record", label: "Open the record" },
  { tab: "interview", label: "Open interview" },
];

/** Where the case stands and what comes next. */
export function OverviewPanel({ detail, onChanged, onNavigate }: PanelProps) {
  const standing = standingOf(detail);
  const { opportunity, observations, reviews } = detail;
  const steps = progressOf(standing);
  const isOver = isClosed(opportunity.status);
  // The number of ends picks the wording of the disclosure: with two or more it asks how the case
  // ended, with exactly one it asks whether this is the wrong job. With none the disclosure is
  // left out.
  const ends = endsOf(opportunity.status);
  const { asksHowItEnded } = nextStepOf(standing);
  const flags = flagsOf(standing);
  // Advice wins if there is some. Without it the first review decides: RUNNING reads "Running",
  // while another status or an empty list reads "Not reviewed".
  const review = standing.advice ?? (reviews[0]?.status === "RUNNING" ? "Running" : "Not reviewed");

  // `HowItEnded` has two possible places that exclude each other: inside the next step when the
  // guide asks for it, otherwise folded away below the stepper. The stepper marks the first step
  // not yet done, so with done, done, open it is the third. A closed case, or one with every step
  // done, passes an empty id instead. Flags use their text as the key, so two flags must not read
  // the same.
  return (
    <>
      <NextStep {...{ detail, onNavigate }}>{asksHowItEnded && <HowItEnded {...{ detail, onChanged }} />}</NextStep>
      <Stepper label="Progress" steps={steps} current={isOver ? "" : (steps.find(({ done }) => !done)?.id ?? "")} />
      {ends.length > 0 && !asksHowItEnded && (
        <Disclosure title={ends.length > 1 ? "Do you know already how it ended?" : "Not the right job for you?"}>
          <HowItEnded {...{ detail, onChanged }} />
        </Disclosure>
      )}
      {flags.length > 0 && (
        <Stack as="section" gap={2} aria-label="Needs your attention">
          <h3>Needs your attention</h3>
          <Stack as="ul" gap={2}>
            {flags.map(({ tone, text, tab }) => (
              <li key={text} className={`oc-flag ${tone}`}>
                <span>{text}</span>
                <Button small onClick={() => onNavigate(tab)}>
                  Open
                </Button>
              </li>
            ))}
          </Stack>
        </Stack>
      )}
      <Facts
        facts={[
          { name: "Vacancy", value: standing.vacancy },
          { name: "Last vacancy check", value: <AsIs>{ceDate(observations[0]?.observation.checkedAt)}</AsIs> },
          { name: "Fit review", value: review },
          { name: "Case status", value: labelIn(ceCaseStatus, opportunity.status) },
          { name: "Evidence captured", value: opportunity.evidence_snapshot.evidence.length },
          { name: "Saved", value: <AsIs>{ceDate(opportunity.created_at)}</AsIs> },
        ]}
      />
      <Card title="Case tools">
        {!isPrepared(opportunity.status) && !isOver && (
          <p className="dim">
            Cross-border review, proof packs and the saved record are available while you resolve the fit review.
            Interview preparation opens after you accept a package and confirm an invitation.
          </p>
        )}
        <Row gap={2}>
          {TOOLS.filter(({ tab }) => tab !== "interview" || !isOver).map(({ tab, label }) => (
            <Button key={tab} small onClick={() => onNavigate(tab)}>
              {label}
            </Button>
          ))}
        </Row>
      </Card>
      <ZmInfo icon="briefcase" title="What is an opportunity case?">
        A saved copy of this tailored resume and this job. Work through the tabs: check the vacancy, review your fit,
        then prepare the application. Nothing is sent without your approval.
      </ZmInfo>
    </>
  );
}
