/*
 * Lists the tracked runs, each in a fold with its facts, its model calls and, on request, its full
 * evidence. The hook useAtsRuns supplies the runs, the loaded details and the two loading actions;
 * the components here only turn records into text. Details are looked up by run id, so a run shows
 * its load button until its own detail is there. Importing the module also publishes the component
 * under its name on the shared surface.
 */
import type { AtsRun, AtsRunDetail, EvidenceCounts } from "../../../core/contract/ats-runs";
import { localDate, localMoment, sayNow, useLang } from "../../common/lang";
import { publish } from "../../common/surface";
import { dotted, oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Notice } from "../../kit/notice/Notice";
import { Card } from "../../kit/page/layout";
import { Facts } from "./Facts";
import { ModelCall } from "./ModelCall";
import { Printed } from "./Printed";
import "./runs.css";
import { useAtsRuns } from "./use-ats-runs";

interface Props {
  onError: (text: string) => void;
}

/** What happened between a résumé's check and its package, with everything that a model was asked. It only reads. */
export function AdminAtsRuns({ onError }: Props) {
  // A falsy runs means not loaded yet, an empty list means that there are none. opening holds the
  // id of the run whose detail is loading, or an empty string: any id disables the load button of
  // every run, while only the matching one shows as busy.
  const { runs, busy, problem, details, opening, refresh, open } = useAtsRuns(onError);
  return (
    <Card
      title="Run tracking and evidence"
      actions={
        <Button small icon="refresh" busy={busy} onClick={() => void refresh()}>
          {busy ? "Refreshing…" : "Refresh runs"}
        </Button>
      }
    >
      <p className="dim">
        Each run keeps the source fingerprint, V2 rule revisions, evidence snapshot, score history and document
        revisions through package generation. Model traces include system and user prompts, request settings, returned
        tool calls, timing, tokens and errors. Resume and job text in prompts is visible here to admins.
      </p>
      {problem && <Notice>{`Could not load runs: ${problem}`}</Notice>}
      {!runs && <p role="status">Loading runs…</p>}
      {runs?.length === 0 && !problem && (
        <p className="dim">No tracked runs yet. A saved ATS check or generated document creates one.</p>
      )}
      {runs?.map((run) => (
        <Disclosure key={run.id} title={<RunHead run={run} />}>
          <div className="run">
            <RunFacts run={run} />
            {details[run.id] ? (
              <RunTexts detail={details[run.id]} />
            ) : (
              <Button small disabled={opening !== ""} busy={opening === run.id} onClick={() => void open(run.id)}>
                {opening === run.id ? "Loading evidence…" : "Load full evidence and documents"}
              </Button>
            )}
            {run.calls.length === 0 && (
              <p className="dim">
                No model-call trace has this run key. Older and standalone runs may predate call tracing.
              </p>
            )}
            {run.calls.map((call) => (
              <ModelCall key={`${call.created_at} ${call.prompt_hash}`} call={call} />
            ))}
          </div>
        </Disclosure>
      ))}
    </Card>
  );
}

/**
 * Puts a phrase into the current language with n in its {n} slot. Needed wherever text is
 * assembled by hand inside a block marked translate="no".
 */
const said = (text: string, n: string | number = "") => sayNow(text, { n });

function RunHead({ run }: { run: AtsRun }) {
  useLang();
  const { effective_ats_version, stage, updated_at, created_at, owner_key, entry_point, attempt_count } = run;
  // A run that was never updated shows when it was created.
  const at = localMoment(updated_at ?? created_at);
  return (
    <span className="run-head" translate="no">
      <strong>{dotted(effective_ats_version?.toUpperCase() ?? "ATS", stage)}</strong>
      <small>{dotted(at, said("account {n}", owner_key), entry_point, said("attempt {n}", attempt_count))}</small>
    </span>
  );
}

/**
 * Takes singular or plural before translation, so both forms need to be known phrases: one card
 * and three answers pick "{n} card" and "{n} answers".
 */
function countsOf({ cards, answers, contradictions, open_items }: EvidenceCounts): string[] {
  return [
    said(oneOrMany(cards, "{n} card", "{n} cards"), cards),
    said(oneOrMany(answers, "{n} answer", "{n} answers"), answers),
    said(oneOrMany(contradictions, "{n} contradiction", "{n} contradictions"), contradictions),
    said(oneOrMany(open_items, "{n} open item", "{n} open items"), open_items),
  ];
}

function RunFacts({ run }: { run: AtsRun }) {
  const { rules, promptHash } = run.rule_revision;
  const used = rules.map(({ slug, revision }) => `${slug} r${revision}`).join(", ");
  // The counts are added even when the snapshot id is missing, so the line can read "missing"
  // followed by numbers.
  const evidence = [
    run.evidence_snapshot_id ?? said("missing"),
    ...(run.evidence_counts ? countsOf(run.evidence_counts) : []),
  ];
  // No artifacts give an empty string, which is why the fallback below uses || and not ??; the
  // same goes for the rules and the scores.
  const made = run.artifact_lineage.map(({ kind, id }) => `${kind} ${id}`).join(" · ");
  const scores = run.score_history.map(({ score, version, stage, revision, at }) => {
    // Compared with undefined so that a revision of 0 still reads "doc r0".
    const about = dotted(version, stage, revision !== undefined && `doc r${revision}`);
    return `${score} (${about}, ${localDate(at)})`;
  });
  return (
    <>
      <Facts
        facts={[
          ["Run key", run.idempotency_key],
          ["source", run.source_key ?? said("not linked")],
          ["terminal state", run.terminal_state ?? said("open")],
        ]}
      />
      <Facts
        facts={[
          ["Rules", used || said("none")],
          ["prompt hash", promptHash ?? "—"],
        ]}
      />
      <Facts facts={[["Evidence snapshot", evidence.join(" · ")]]} />
      <Facts facts={[["Artifacts", made || said("none linked yet")]]} />
      <Facts facts={[["Scores", scores.join(" · ") || said("none")]]} />
    </>
  );
}

/**
 * Accepts undefined because a lookup by run id may find nothing.
 */
function RunTexts({ detail }: { detail: AtsRunDetail | undefined }) {
  if (!detail) return null;
  const { evidence, deliverables, matchRuns, matchResults, packages, packageArtifacts } = detail;
  // Related lists are wrapped in one object, so Printed shows them as a single JSON block with
  // runs and results, or packages and artifacts, as its keys.
  return (
    <>
      <strong>Captured evidence and generated documents</strong>
      <Printed label="Evidence snapshot: " value={evidence} height={420} />
      <Printed label="Generated documents: " value={deliverables} height={420} />
      <Printed label="Match runs and results: " value={{ runs: matchRuns, results: matchResults }} height={360} />
      <Printed label="Package runs and artifacts: " value={{ packages, artifacts: packageArtifacts }} height={360} />
    </>
  );
}

/**
 * Merges the component into the Surface type, so the name given to publish below is a known one.
 */
declare module "../../common/surface" {
  interface Surface {
    AdminAtsRuns: typeof AdminAtsRuns;
  }
}
publish({ AdminAtsRuns });
