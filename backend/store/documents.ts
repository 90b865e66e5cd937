import type { Deliverable } from "../../core/contract/deliverable";
import type { Database } from "./engine/database";

export async function findDocument(database: Database, ownerKey: string, id: string): Promise<Deliverable | undefined> {
  const [found] = await database.query<Deliverable>(
    "select id, kind, title, content from documents where owner_key = $1 and id = $2",
    [ownerKey, id],
  );
  return found;
}
