import type { AtsVersion } from "./ats";

/** How far somebody gets with one résumé, from its check to the package. */
export const RUN_STAGES = ["check", "matches", "diagnosis", "documents", "tailoring", "package"] as const;
export type RunStage = (typeof RUN_STAGES)[number];

export interface RunArtifact {
  kind: string;
  id: string;
}

export interface RunScore {
  score: number;
  version: AtsVersion;
  /** What was checked: "check" is the résumé as it was brought, "documents" one that was written here. */
  stage: RunStage;
  /** Of the written document. */
  revision?: number;
  at: string;
}

export interface EvidenceCounts {
  cards: number;
  answers: number;
  contradictions: number;
  open_items: number;
}

/** What is kept of a run while it goes on. */
export interface RunProgress {
  effective_ats_version: AtsVersion;
  /** The furthest so far. */
  stage: RunStage;
  entry_point: RunStage;
  /** How often it began anew where it started. */
  attempt_count: number;
  /** A digest of the text that was read. */
  source_key?: string;
  /** Missing while more can follow. */
  terminal_state?: "packed";
  evidence_snapshot_id?: string;
  evidence_counts?: EvidenceCounts;
  artifact_lineage: RunArtifact[];
  score_history: RunScore[];
  match_runs: { at: string; jobIds: string[] }[];
  packages: { at: string; artifacts: RunArtifact[] }[];
}

export interface AtsRun extends Omit<RunProgress, "match_runs" | "packages"> {
  id: string;
  owner_key: string;
  created_at: string;
  updated_at: string;
  /** The key that the page sends with every request of the run. */
  idempotency_key: string;
  /** What the model was given along with the run's calls; empty when none was asked. */
  rule_revision: { rules: UsedRule[]; promptHash?: string };
  calls: ModelCallTrace[];
}

interface UsedRule {
  slug: string;
  revision: number;
}

/** What was asked of the language model and how it went. Never the key. */
export interface ModelCallTrace {
  created_at: string;
  action: string;
  purpose: string;
  model: string;
  api_endpoint: string;
  system_prompt: string;
  user_prompt: string;
  prompt_hash: string;
  /** The administrators' rules in the prompt. */
  rules?: UsedRule[];
  rules_hash?: string;
  /** Missing while the answer is awaited. */
  latency_ms?: number;
  /** Missing when no answer came. */
  http_status?: number;
  provider_request_id?: string;
  input_tokens?: number;
  cached_tokens?: number;
  output_tokens?: number;
  reasoning_tokens?: number;
  /** Known only where the server's prices are. */
  cost_known?: boolean;
  cost_usd?: number;
  response_format?: string;
  request_parameters?: object;
  tool_names?: string[];
  tool_call_count?: number;
  response_tool_calls?: object[];
  error_message?: string;
}

/** The texts behind a run. Shown as they are, so their shape is not part of the agreement. */
export interface AtsRunDetail {
  evidence?: object;
  deliverables: object[];
  matchRuns: object[];
  matchResults: object[];
  packages: object[];
  packageArtifacts: object[];
}
