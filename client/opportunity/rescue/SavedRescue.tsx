/*
 * Shows one saved rescue with its latest advice and a button to check it again. It sends nothing
 * itself: the parent passes `busy` and `onCheck`, and a new result arrives as a changed `rescue`.
 * Codes from the backend are turned into sentences by lookup tables.
 */
import type { RescueCheck } from "../../../core/contract/rescue";
import { ceRescueChannels, ceRescueOutcome, ceRescueReason } from "../../../core/opportunity/rescue-tables";
import { safeHref } from "../../common/links";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Stack } from "../../kit/page/layout";

/**
 * Partial on purpose of the type: a status without an entry gives undefined, and the advice then
 * falls back to "Vacancy status unknown".
 */
const VACANCY_FOUND: Partial<Record<string, string>> = {
  OPEN_OBSERVED: "Posting observed on employer board",
  CLOSED_OBSERVED: "Posting no longer published at this endpoint",
  SOURCE_UNAVAILABLE: "Vacancy source unavailable",
};

/**
 * In the dialog one `busy` is shared by all saved rescues and the start button, so a running
 * request disables the check on every one of them.
 */
interface SavedRescueProps {
  rescue: RescueCheck;
  busy: boolean;
  onCheck: () => void;
}

/** A rescue that was begun, and the one next step that its last check suggests. */
export function SavedRescue({ rescue, busy, onCheck }: SavedRescueProps) {
  // This `created_at` is when the rescue was begun. A rescue without an evaluation says that it
  // has not been checked yet.
  const { revision, created_at, intake, latestEvaluation } = rescue;
  return (
    <Stack as="section" gap={2} className="rescue-saved" aria-label="Saved rescue">
      <p>
        <strong>{`Rescue ${revision}`}</strong>
        {" · "}
        <span translate="no">{ceDate(created_at)}</span>
        {" · "}
        <span>{ceRescueChannels[intake.channel]}</span>
      </p>
      {latestEvaluation ? <Advice {...latestEvaluation} /> : <p>Not checked yet.</p>}
      <Button small disabled={busy} onClick={onCheck}>
        Check now
      </Button>
    </Stack>
  );
}

/**
 * Gets the evaluation's own fields spread as props, so `created_at` here is the time of the check
 * and not of the rescue.
 */
function Advice({ created_at, vacancy, result }: NonNullable<RescueCheck["latestEvaluation"]>) {
  // `dueAt` may be missing, in which case no follow-up date is shown; an empty `alternatives`
  // hides the whole disclosure.
  const { recommendation, reason, dueAt, alternatives } = result;
  return (
    <>
      <strong className="rescue-advice">{ceRescueOutcome[recommendation]}</strong>
      <p>{ceRescueReason[reason]}</p>
      {dueAt && (
        <p>
          <span>Earliest follow-up:</span> <span translate="no">{ceDate(dueAt)}</span>
        </p>
      )}
      <p className="dim">
        <span>Vacancy check:</span> <span>{VACANCY_FOUND[vacancy.status] ?? "Vacancy status unknown"}</span>
        {" · "}
        <span translate="no">{ceDate(created_at)}</span>
      </p>
      {alternatives.length > 0 && (
        <Disclosure look="inline" title="Other listings from this company (catalog only, not checked as open)">
          <ul className="rescue-others" translate="no">
            {alternatives.map(({ jobId, title, url }) => {
              // The address comes with the listing, so it passes through `safeHref` first. If that
              // gives nothing usable, the title stands as plain text and the listing is still
              // shown.
              const href = safeHref(url);
              return (
                <li key={jobId}>
                  {href ? (
                    <a href={href} target="_blank" rel="noopener noreferrer">
                      {title}
                    </a>
                  ) : (
                    title
                  )}
                </li>
              );
            })}
          </ul>
        </Disclosure>
      )}
      <p className="dim">
        Nothing was sent. The application tracker is your own record, not proof the employer received it.
      </p>
    </>
  );
}
