// How far each résumé gets, for the administrators' run traces.
import { createHash } from "node:crypto";
import { z } from "zod";
import {
  type EvidenceCounts,
  RUN_STAGES,
  type RunArtifact,
  type RunProgress,
  type RunScore,
  type RunStage,
} from "../../core/contract/ats-runs";
import type { Services } from "../services";
import { findRun, runKeyFor, saveRun } from "../store/ats-runs";
import { cardsOfResume } from "../store/cards";
import type { Database } from "../store/engine/database";
import { evidenceOf } from "../store/evidences";
import { inOwnersTurn } from "../store/owner-keys";
import { resumeInWork } from "../store/resumes";
import { screeningVersions } from "../store/screening-versions";

/** The id of a run as the page sends it; an odd one loses its meaning, not the request. */
export const sentRunId = z.string().max(100).catch("");

/** What has just been done. */
interface RunNote {
  stage: RunStage;
  /** The text that was read. */
  text?: string;
  score?: Omit<RunScore, "version" | "stage" | "at">;
  artifact?: RunArtifact;
  /** Scored against the résumé. */
  jobIds?: string[];
  /** What a package holds. */
  packed?: RunArtifact[];
}

/** Scoring jobs for a visitor whose check is not kept, or packing old documents again, is no run. */
const BEGIN_NO_RUN: readonly RunStage[] = ["matches", "package"];
/** The page chooses a run's key, so a run must not grow without end. */
const MOST_KEPT = 60;

const digestOf = (text: string) => createHash("sha256").update(text).digest("hex").slice(0, 16);
const added = <Item>(list: readonly Item[], item: Item | undefined): Item[] =>
  item === undefined ? [...list] : [...list, item].slice(-MOST_KEPT);

/** A run after what was noted. */
function advanced(before: RunProgress, { stage, ...note }: RunNote, at: string): RunProgress {
  const score = note.score && { ...note.score, version: before.effective_ats_version, stage, at };
  const isKnown = before.artifact_lineage.some(({ id }) => id === note.artifact?.id);
  const isAttempt = before.attempt_count === 0 || (stage === before.entry_point && note.text !== undefined);
  return {
    ...before,
    stage: RUN_STAGES.findLast((one) => one === stage || one === before.stage) ?? stage,
    attempt_count: before.attempt_count + (isAttempt ? 1 : 0),
    ...(note.text && { source_key: digestOf(note.text) }),
    terminal_state: stage === "package" ? "packed" : undefined,
    artifact_lineage: isKnown ? before.artifact_lineage : added(before.artifact_lineage, note.artifact),
    score_history: added(before.score_history, score),
    match_runs: added(before.match_runs, note.jobIds && { at, jobIds: note.jobIds }),
    packages: added(before.packages, note.packed && { at, artifacts: note.packed }),
  };
}

interface Noter {
  services: Services;
  ownerKey: string;
  runId: string;
}

/** Call it when the work is done, outside its transaction. */
export async function noteInRun({ services, ownerKey, runId }: Noter, note: RunNote): Promise<void> {
  const { database, now } = services;
  const resumeId = await resumeInWork(database, ownerKey);
  const runKey = await runKeyFor(database, ownerKey, runId);
  if (!resumeId || !runKey) return;
  // Whatever reads the confirmed evidence leaves a copy of how it was at that moment.
  const usesEvidence = note.stage === "diagnosis" || note.artifact !== undefined;
  const evidence = usesEvidence ? await snapshotOf(database, resumeId) : undefined;
  await inOwnersTurn(database, ownerKey, async () => {
    const known = await findRun(database, ownerKey, runKey);
    if (!known && BEGIN_NO_RUN.includes(note.stage)) return;
    const { version } = await screeningVersions(database, ownerKey);
    const before = known?.progress ?? newRun(note.stage);
    const progress = advanced(
      { ...before, effective_ats_version: version, ...evidence?.about },
      note,
      now().toISOString(),
    );
    await saveRun(database, { ownerKey, runKey, resumeId, progress, evidence: evidence?.content }, now());
  });
}

const newRun = (stage: RunStage): Omit<RunProgress, "effective_ats_version"> => ({
  stage,
  entry_point: stage,
  attempt_count: 0,
  artifact_lineage: [],
  score_history: [],
  match_runs: [],
  packages: [],
});

async function snapshotOf(database: Database, resumeId: string) {
  const cards = (await cardsOfResume(database, resumeId)).filter(({ active }) => active);
  const { target, answers, diagnosis } = await evidenceOf(database, resumeId);
  const { contradictions = [], missingEvidence = [] } = diagnosis ?? {};
  const content = { target, cards, answers, contradictions, openItems: missingEvidence };
  const evidence_counts: EvidenceCounts = {
    cards: cards.length,
    answers: answers.length,
    contradictions: contradictions.length,
    open_items: missingEvidence.length,
  };
  return { content, about: { evidence_snapshot_id: digestOf(JSON.stringify(content)), evidence_counts } };
}
