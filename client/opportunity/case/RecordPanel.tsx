/*
 * Shows what was stored with the case: the resume's title and text, the evidence and the list of
 * events. It reads from the snapshots inside the opportunity, not from the person's present resume
 * or facts, so it tells what this case was made with. It sends no requests and keeps no state, and
 * the longer parts are folded into disclosures.
 */
import { ceOpportunityResumeText } from "../../../core/opportunity/resume-text";
import { ceDate } from "../../kit/career/texts";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Stack } from "../../kit/page/layout";
import { AsIs, Facts } from "./Facts";
import type { PanelProps } from "./panel-props";

/**
 * Characters of `entry_hash` that are shown as the version reference. The cut is for display, so
 * two cases are not to be told apart by this shortened form in code; a shorter hash would be shown
 * whole.
 */
const REFERENCE_LENGTH = 16;

/** What the case has saved, and everything that has happened to it. */
export function RecordPanel({ detail: { opportunity, events } }: PanelProps) {
  const { created_at, entry_hash, artifact_snapshot, evidence_snapshot } = opportunity;
  // An empty list is a normal case: the heading then counts 0 and a sentence replaces the list. An
  // excerpt is optional for each card and leaves no empty quote behind.
  const { evidence } = evidence_snapshot;
  return (
    <>
      <h3>What this case saved</h3>
      <Facts
        facts={[
          { name: "Snapshot saved", value: <AsIs>{ceDate(created_at)}</AsIs> },
          { name: "Selected resume", value: <AsIs>{artifact_snapshot.title}</AsIs> },
          { name: "Version reference", value: <AsIs>{entry_hash.slice(0, REFERENCE_LENGTH)}</AsIs> },
        ]}
      />
      <Disclosure title="Saved resume text">
        <p className="oc-lines" translate="no">
          {ceOpportunityResumeText(artifact_snapshot.content.doc)}
        </p>
      </Disclosure>
      <Disclosure title={`Captured evidence (${evidence.length})`}>
        <p className="dim">Candidate-confirmed evidence is not independent verification.</p>
        {evidence.length ? (
          <Stack as="ul" gap={3} translate="no">
            {evidence.map(({ id, claim, source_excerpt }) => (
              <li key={id}>
                <p>{claim}</p>
                {source_excerpt && <blockquote>{source_excerpt}</blockquote>}
              </li>
            ))}
          </Stack>
        ) : (
          <p>No evidence cards were captured for this tailoring run.</p>
        )}
      </Disclosure>
      <Disclosure title="Case audit">
        <ol className="oc-audit">
          {events.map(({ event_type, created_at: at }, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the record only grows at its end
            <li key={position}>
              <span>{event_type}</span>
              <span translate="no">{` · ${ceDate(at)}`}</span>
            </li>
          ))}
        </ol>
      </Disclosure>
    </>
  );
}
