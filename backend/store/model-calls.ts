import type { ModelCallTrace } from "../../core/contract/ats-runs";
import type { Database } from "./engine/database";

/** A row has a time of its own. */
export type KeptTrace = Omit<ModelCallTrace, "created_at">;

/**
 * Written before the model is asked, and gives the way to add how it went. So whoever deletes their work meanwhile
 * deletes this row too, and the answer does not bring it back.
 */
export async function beginModelCall(
  database: Database,
  { ownerKey, runId, at }: { ownerKey: string; runId: string; at: Date },
  asked: KeptTrace,
) {
  const [row] = await database.query<{ id: number }>(
    "insert into model_calls (owner_key, run_id, created_at, trace) values ($1, $2, $3, $4) returning id",
    [ownerKey, runId, at, JSON.stringify(asked)],
  );
  return async (outcome: Partial<KeptTrace>): Promise<void> => {
    const trace = JSON.stringify({ ...asked, ...outcome });
    if (row) await database.query("update model_calls set trace = $2 where id = $1", [row.id, trace]);
  };
}
