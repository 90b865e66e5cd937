import { Refusal } from "../http/refusal";
import { countDocuments } from "../store/documents";
import type { Database } from "../store/engine/database";

/** With all earlier versions. Every load of the workspace lists them. */
export const MOST_DOCUMENTS = 1_000;

/** Call it in the owner's turn, before a document is added. */
export async function refuseWithoutRoom(database: Database, resumeId: string): Promise<void> {
  if ((await countDocuments(database, resumeId)) >= MOST_DOCUMENTS)
    throw new Refusal(409, "This evidence holds too many documents. Delete some, or start a new one.");
}
