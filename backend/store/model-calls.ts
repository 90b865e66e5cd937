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

/**
 * Written before the model is asked, and gives the way to add how it went. So whoever deletes their work meanwhile
 * deletes this row too, and the answer does not bring it back.
 */
export async function beginModelCall(
  database: Database,
  { ownerKey, runId, at }: { ownerKey: string; runId: string; at: Date },
  asked: Omit<ModelCallTrace, "latency_ms">,
) {
  const [row] = await database.query<{ id: number }>(
    "insert into model_calls (owner_key, run_id, created_at, trace) values ($1, $2, $3, $4) returning id",
    [ownerKey, runId, at, JSON.stringify({ ...asked, latency_ms: 0 })],
  );
  return async (outcome: Partial<ModelCallTrace>): Promise<void> => {
    const trace = JSON.stringify({ ...asked, ...outcome });
    if (row) await database.query("update model_calls set trace = $2 where id = $1", [row.id, trace]);
  };
}
