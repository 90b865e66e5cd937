/*
 * Shows the state of a case's posting in two forms: a plain note for a posting the person brought,
 * and for the others the check button, the latest result, the timeline and related listings.
 * Everything shown comes from the case detail in the props. A new check is not written into local
 * state; its success calls `onChanged`, and the panel shows whatever detail it is given next. Only
 * older timeline entries are held here, in `Dossier`, bound to the dossier object they extend.
 */
import { useState } from "react";
import type { RelatedListing, VacancyDossier, VacancyObservation } from "../../../core/contract/opportunity";
import { SOURCES } from "../../../core/jobs/sources";
import { standingOf } from "../../../core/opportunity/guide";
import { withOlderChecks } from "../../../core/opportunity/history";
import { ceCaseVacancy, labelIn } from "../../../core/opportunity/tables";
import { ceApi } from "../../access/ce-api";
import { safeHref } from "../../common/links";
import { dotted } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { AsIs, Facts } from "../case/Facts";
import { NextStep } from "../case/NextStep";
import type { PanelProps } from "../case/panel-props";
import { useRequestId, useRequests } from "../requests";

/** Whether the posting is still there, what earlier checks saw, and where else it is listed. */
export function VacancyPanel(props: PanelProps) {
  // The choice is made between two components rather than inside one, so the request hooks of
  // `Checks` are mounted only where a check can be asked for.
  return standingOf(props.detail).isOwn ? <OwnPosting {...props} /> : <Checks {...props} />;
}

/**
 * Has no button and sends no request itself; `NextStep` carries the case on from here.
 */
function OwnPosting({ detail, onNavigate }: PanelProps) {
  return (
    <>
      <h3>Is the posting still live?</h3>
      <p>You brought this posting yourself, so no board can be asked. See for yourself that it is still open.</p>
      <NextStep {...{ detail, onNavigate }} />
    </>
  );
}

function Checks({ detail, onChanged, onNavigate }: PanelProps) {
  // `observations` has to be ordered newest first, because entry 0 is shown as the latest check.
  // With an empty list the note about no recorded check appears and the button takes the stronger
  // "coral" look.
  const { opportunity, observations, vacancyDossier, relatedListings } = detail;
  const { busy, error, request } = useRequests();
  const requestId = useRequestId();

  const check = () => {
    const ofCase = { id: opportunity.id };
    // The same `ofCase` goes into the body and into `requestId.for`. `done` runs only on success,
    // so a check that failed is pressed again without its id having been given up.
    void request(
      () => ceApi("ce_opportunity_recheck", { ...ofCase, requestId: requestId.for(ofCase) }),
      () => {
        requestId.done();
        return onChanged();
      },
    );
  };

  return (
    <>
      <Row justify="space-between">
        <h3>Is the posting still live?</h3>
        <Button variant={observations.length ? "ghost" : "coral"} busy={busy} onClick={check}>
          Check vacancy
        </Button>
      </Row>
      <p className="dim">
        Zelmora reads the employer's own job board where it supports one. Other sources stay "not verifiable".
      </p>
      <Notice>{error}</Notice>
      {observations[0] ? (
        <>
          <LatestCheck observation={observations[0].observation} />
          <NextStep {...{ detail, onNavigate }} />
        </>
      ) : (
        <ZmInfo tone="warn" icon="clock">
          No live vacancy check has been recorded for this case yet.
        </ZmInfo>
      )}
      {vacancyDossier && <Dossier caseId={opportunity.id} dossier={vacancyDossier} />}
      {relatedListings.length > 0 && <RelatedListings listings={relatedListings} />}
    </>
  );
}

/**
 * Statuses not listed here fall back to "warn" in `LatestCheck`: `OPEN_OBSERVED` gives the class
 * "oc-card good", any other than these two "oc-card warn".
 */
const TONES: Partial<Record<string, string>> = { OPEN_OBSERVED: "good", CLOSED_OBSERVED: "stop" };

/**
 * The note about a changed posting depends on `changed` alone, so it can stand under a card of any
 * tone.
 */
function LatestCheck({ observation }: Pick<VacancyObservation, "observation">) {
  const { status, reason, checkedAt, sourceUrl, changed } = observation;
  // When `safeHref` gives nothing usable, the separator and the link are both left out and the
  // date stands alone.
  const source = safeHref(sourceUrl);
  return (
    <>
      <div className={`oc-card ${TONES[status] ?? "warn"}`}>
        <strong>{labelIn(ceCaseVacancy, status)}</strong>
        <p>{reason}</p>
        <p className="dim" translate="no">
          {ceDate(checkedAt)}
          {source && (
            <>
              {" · "}
              <a href={source} target="_blank" rel="noopener noreferrer">
                {source}
              </a>
            </>
          )}
        </p>
      </div>
      {changed && (
        <ZmInfo tone="warn" icon="refresh">
          The posting differs from the saved copy. Compare it in the job posting panel before you continue.
        </ZmInfo>
      )}
    </>
  );
}

/**
 * `loaded` is what the case brought, while the inner `dossier` may also hold older checks fetched
 * here. The two are told apart by object identity, so the parent has to pass the same object for
 * as long as the extension should last.
 */
function Dossier({ caseId, dossier: loaded }: { caseId: string; dossier: VacancyDossier }) {
  // A case that is loaded again begins with its newest checks.
  const [extended, setExtended] = useState({ loaded, dossier: loaded });
  // Choosing during the render needs no effect to reset the state. If A was extended from 20 to 40
  // checks and the case then arrives with B, `extended.loaded` is still A, so B is shown in that
  // very render.
  const dossier = extended.loaded === loaded ? extended.dossier : loaded;
  const { sourceBasis, provider, firstPublishedAt, lastPublishedAt, lastCheckedAt, timeline } = dossier;
  const { busy, error, request } = useRequests();

  // The last entry is the cursor, which requires the timeline to end with its oldest check. The
  // button appears only beside a non-empty timeline, so the empty fallback is not reached from it.
  // The reply is stored under the `loaded` of the render in which the button was pressed; if the
  // case has been loaded again meanwhile, the identity check above ignores it.
  const loadOlder = () =>
    request(
      () => ceApi("ce_opportunity_history", { id: caseId, beforeId: timeline.at(-1)?.id ?? "" }),
      (older) => setExtended({ loaded, dossier: withOlderChecks(dossier, older) }),
    );

  // The button for older checks follows `historyTruncated` of the merged dossier, so it goes once
  // `withOlderChecks` returns a dossier where that is false. An entry without `checkedAt` shows
  // the time it was recorded.
  return (
    <Stack as="section" gap={3} aria-label="Source and history">
      <h3>Source and history</h3>
      {sourceBasis === "SUPPORTED_EMPLOYER_BOARD" ? (
        <p className="dim">
          Checks use a supported employer-board endpoint. Publication does not prove active hiring or source
          completeness.
        </p>
      ) : (
        <p className="dim">
          No supported employer-board endpoint is available. Catalog presence alone does not verify the vacancy.
        </p>
      )}
      <Facts
        facts={[
          { name: "Source provider", value: provider ?? "—" },
          { name: "First publication observed", value: <AsIs>{ceDate(firstPublishedAt)}</AsIs> },
          { name: "Last publication observed", value: <AsIs>{ceDate(lastPublishedAt)}</AsIs> },
          { name: "Last checked", value: <AsIs>{ceDate(lastCheckedAt)}</AsIs> },
        ]}
      />
      {timeline.length > 0 && (
        <Disclosure title={`All checks (${timeline.length})`}>
          <ol className="oc-timeline">
            {timeline.map((entry) => (
              <li key={entry.id}>
                <span className="dim" translate="no">
                  {ceDate(entry.checkedAt ?? entry.recordedAt)}
                </span>
                <strong>{labelIn(ceCaseVacancy, entry.status)}</strong>
                <p>{entry.reason}</p>
                {entry.changedSincePrevious && (
                  <p>Posting content changed since the previous successful check shown here.</p>
                )}
                {entry.publishedAgain && (
                  <p>
                    The posting was observed again after an unpublished response at the same endpoint. This does not
                    establish a new vacancy or a repost elsewhere.
                  </p>
                )}
              </li>
            ))}
          </ol>
          <Notice>{error}</Notice>
          {dossier.historyTruncated && (
            <Button small busy={busy} onClick={loadOlder}>
              Load older checks
            </Button>
          )}
        </Disclosure>
      )}
    </Stack>
  );
}

/**
 * Expects at least one listing, since the heading is drawn regardless; `Checks` leaves the section
 * out for an empty list. A source that `SOURCES` does not know is shown by its raw key.
 */
function RelatedListings({ listings }: { listings: readonly RelatedListing[] }) {
  return (
    <Stack as="section" gap={2} aria-label="Also listed elsewhere">
      <h3>Also listed elsewhere</h3>
      <p className="dim">
        Same employer and the same job title in the Zelmora catalogue. It may be this vacancy on another board or a
        repost; Zelmora has not confirmed that.
      </p>
      <Stack as="ul" gap={2}>
        {listings.map(({ jobId, source, location, postedAt, url }) => {
          // An unusable address costs only the link; the listing keeps its row with source, place
          // and date.
          const href = safeHref(url);
          return (
            <li key={jobId}>
              <strong translate="no">{dotted(SOURCES[source]?.label ?? source, location)}</strong>
              <p className="dim">
                <AsIs>{ceDate(postedAt)}</AsIs>
                {href && (
                  <>
                    {" · "}
                    <a href={href} target="_blank" rel="noopener noreferrer nofollow">
                      Open listing
                    </a>
                  </>
                )}
              </p>
            </li>
          );
        })}
      </Stack>
    </Stack>
  );
}
