/*
 * Shows the package versions: the latest with all its materials and the controls to accept or
 * reject it, the earlier ones as a status and a date. The ticks, the busy flag and decide come
 * from the shared preparation state, so a decision made here travels through that state and
 * returns as a new status on the same package. Once the status is no longer REVIEW_REQUIRED, the
 * controls go and the materials stay readable.
 */
import type { OpportunityPackage } from "../../../core/contract/opportunity";
import { ceOpportunityResumeText } from "../../../core/opportunity/resume-text";
import { cePackageStatus, labelIn } from "../../../core/opportunity/tables";
import { ceDate } from "../../kit/career/texts";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Tick } from "../../kit/fields/Tick";
import { Row, Stack } from "../../kit/page/layout";
import { ForExperts } from "../ForExperts";
import { OperationButton } from "../OperationButton";
import type { PreparationState } from "./use-preparation";

interface Props {
  latest: OpportunityPackage;
  state: PreparationState;
  /**
   * Holds back accepting only. Rejecting stays possible while checks are open or ticks are
   * missing.
   */
  isReady: boolean;
}

/** The version that counts, with everything in it, and the person's word on it. */
export function LatestPackage({ latest, state, isReady }: Props) {
  // The ticks live in the shared state because decide sends them along and clears them after
  // success. setTicks replaces the whole pair, so each handler spreads the current one first: from
  // claims true and sharing false, ticking the second gives both true.
  const { busy, ticks, setTicks, decide } = state;
  return (
    <Stack as="section" gap={3} className="oc-sheet">
      <h4>Latest package version</h4>
      <p>
        <span>{labelIn(cePackageStatus, latest.status)}</span>
        {" · "}
        <span translate="no">{ceDate(latest.created_at)}</span>
      </p>
      <PackageMaterials payload={latest.payload} />
      <ForExperts>
        <p className="oc-hash" translate="no">{`SHA-256: ${latest.payload_hash}`}</p>
      </ForExperts>
      {latest.status === "REVIEW_REQUIRED" && (
        <>
          <Tick
            label="I reviewed the complete package and confirm its claims are accurate."
            checked={ticks.claims}
            disabled={busy}
            onChange={(claims) => setTicks({ ...ticks, claims })}
          />
          <Tick
            label="I approve these exact materials for the selected destination. Sending needs a separate approval."
            checked={ticks.sharing}
            disabled={busy}
            onChange={(sharing) => setTicks({ ...ticks, sharing })}
          />
          <Row gap={2}>
            <OperationButton busy={busy} onClick={() => decide(false)}>
              Reject package
            </OperationButton>
            <OperationButton
              variant="primary"
              busy={busy}
              disabled={!isReady || !ticks.claims || !ticks.sharing}
              onClick={() => decide(true)}
            >
              Accept package
            </OperationButton>
          </Row>
        </>
      )}
    </Stack>
  );
}

/**
 * Reads the package's own payload and not the live case, so the person judges what this version
 * contains even if the resume or the letter has changed since.
 */
function PackageMaterials({ payload }: Pick<OpportunityPackage, "payload">) {
  const { resume, coverLetter, hiringPath, outreach, evidence, unresolvedQuestions } = payload;
  // A package without a letter gives three entries, one with a letter gives four. The names double
  // as React keys below, so they have to differ from each other.
  const texts = [
    { name: "Selected resume", text: ceOpportunityResumeText(resume.content.doc) },
    ...(coverLetter.content ? [{ name: "Cover letter", text: coverLetter.content }] : []),
    { name: "Application page", text: hiringPath.destination },
    { name: "Outreach draft", text: outreach },
  ];
  // The headings for evidence and questions stay even when their lists are empty, while a claim
  // without a source excerpt gets no quote.
  return (
    <Disclosure title="Package materials">
      <Stack gap={3}>
        {texts.map(({ name, text }) => (
          <div key={name}>
            <h5>{name}</h5>
            <p className="oc-lines" translate="no">
              {text}
            </p>
          </div>
        ))}
        <h5>Included evidence</h5>
        <ul className="oc-notes" translate="no">
          {evidence.map(({ id, claim, source_excerpt }) => (
            <li key={id}>
              {claim}
              {source_excerpt && <blockquote>{source_excerpt}</blockquote>}
            </li>
          ))}
        </ul>
        <h5>Unresolved questions</h5>
        <ul className="oc-notes" translate="no">
          {unresolvedQuestions.map((question) => (
            <li key={question}>{question}</li>
          ))}
        </ul>
      </Stack>
    </Disclosure>
  );
}

/**
 * Takes the packages after the first, in the order given. They have no controls, which fits
 * decide: it acts on the first package of the reply.
 */
export function EarlierPackages({ packages }: { packages: readonly OpportunityPackage[] }) {
  return (
    <Disclosure title="Earlier package versions">
      <p className="dim">Showing up to 20 recent versions. Earlier versions cannot be accepted here.</p>
      <ul className="oc-notes">
        {packages.map(({ id, status, created_at }) => (
          <li key={id}>
            <span>{labelIn(cePackageStatus, status)}</span>
            <span translate="no">{` · ${ceDate(created_at)}`}</span>
          </li>
        ))}
      </ul>
    </Disclosure>
  );
}
