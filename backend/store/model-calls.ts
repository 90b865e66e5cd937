import type { Database } from "./engine/database";

/** What was asked of the language model and how it went. Never the key. */
export interface ModelCallTrace {
  action: string;
  purpose: string;
  model: string;
  api_endpoint: string;
  system_prompt: string;
  user_prompt: string;
  prompt_hash: string;
  latency_ms: number;
  /** Missing when no answer came. */
  http_status?: number;
  provider_request_id?: string;
  input_tokens?: number;
  output_tokens?: number;
  error_message?: string;
}

export async function addModelCall(
  database: Database,
  { ownerKey, runId, at }: { ownerKey: string; runId: string; at: Date },
  trace: ModelCallTrace,
): Promise<void> {
  await database.query("insert into model_calls (owner_key, run_id, created_at, trace) values ($1, $2, $3, $4)", [
    ownerKey,
    runId,
    at,
    JSON.stringify(trace),
  ]);
}
