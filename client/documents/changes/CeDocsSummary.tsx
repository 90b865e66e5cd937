/*
 * Turns the documents of a run into one dialog. The function summarise reduces them to counts and
 * two lists of checks: the counts fill the opening sentence and the table, the lists go to Checks.
 * The ids of the resumes go to CeTraceOverview, which fetches its own data, so the rest of the
 * dialog does not wait for a reply.
 */
import type { Deliverable, DeliverableSummary } from "../../../core/contract/deliverable";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import "../../kit/career/career.css";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { ZmExample } from "../../kit/notes/ZmExample";
import { CeTraceOverview } from "./CeTraceOverview";
import { type CheckSummary, summarise } from "./summary";

/**
 * Limits the list alone: with six flagged checks the table still says 6, while four are written
 * out.
 */
const SERIOUS_SHOWN = 4;
const HANDLED_SHOWN = 3;

/**
 * With namesDocuments, the titles of the documents that flagged the check follow its note, as in
 * "Stiff. (Second)". The note is that of the first document that flagged it, even when several
 * titles stand behind it.
 */
function Checks({
  title,
  checks,
  namesDocuments,
}: {
  title: string;
  checks: CheckSummary[];
  namesDocuments?: boolean;
}) {
  // An empty list leaves out the heading too.
  if (!checks.length) return null;
  return (
    <section className="ce-summary-checks">
      <h3>{title}</h3>
      <ul>
        {checks.map(({ label, note, flaggedBy }) => (
          <li key={label}>
            <strong>
              <span>{label}</span>:
            </strong>{" "}
            <span translate="no">{namesDocuments ? `${note} (${flaggedBy.join(", ")})` : note}</span>
          </li>
        ))}
      </ul>
    </section>
  );
}

interface Props {
  /** What the run has written. */
  dels: readonly (Deliverable | DeliverableSummary)[];
  onClose: () => void;
  /**
   * Without it the dialog has no button to open a document, just the one to close.
   */
  onOpen?: (() => void) | undefined;
}

/** After a run: what was rewritten, which facts reached the text, and what still needs the person. */
export function CeDocsSummary({ dels, onClose, onOpen }: Props) {
  const { rewritten, toCheck, serious, handled } = summarise(dels);
  const actions = (
    <>
      <Button variant="ghost" onClick={onClose}>
        Close
      </Button>
      {onOpen && (
        <Button variant="coral" onClick={onOpen}>
          Open the first document
        </Button>
      )}
    </>
  );
  // Goes by the ending of the kind, so "ats_resume" and "recruiter_resume" are traced and
  // "work_model" is not. With no match the trace is not mounted and no request is made.
  const resumes = dels.filter(({ kind }) => kind.endsWith("_resume"));
  // The title promises work for the person when a check was flagged; rewrites that wait for
  // approval do not change it.
  const title = serious.length ? "What changed, and what still needs you" : "What changed in your documents";
  return (
    <ZmDialog wide art="tailor" title={title} actions={actions} onClose={onClose}>
      <p>
        {rewritten
          ? `We rewrote ${rewritten} line${s(rewritten)} across ${dels.length} document${s(dels.length)}. Everything else is your own wording, carried over unchanged.`
          : "Your documents were built from what you confirmed. Nothing was invented."}
      </p>
      {resumes.length > 0 && <CeTraceOverview ids={resumes.map(({ id }) => id)} />}
      <ZmExample
        title="Summary"
        rows={[
          ["Documents created", dels.length],
          ["Lines rewritten", rewritten],
          ["Rewrites that need your say-so", toCheck],
          ["Checks that flagged something", serious.length],
        ]}
      />
      <Checks title="Worth your attention" checks={serious.slice(0, SERIOUS_SHOWN)} namesDocuments={dels.length > 1} />
      <Checks title="Handled for you" checks={handled.slice(0, HANDLED_SHOWN)} />
      <p className="ce-small">
        Every rewritten line is tinted in the document itself, so you can see exactly what we touched.
      </p>
    </ZmDialog>
  );
}
