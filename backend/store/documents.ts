import type { DeliverableKind } from "../../core/contract/deliverable";
import type { ResumeDoc } from "../../core/contract/resume";
import type { Database } from "./engine/database";

interface DocumentRow {
  id: string;
  kind: DeliverableKind;
  title: string;
  content: { doc?: ResumeDoc };
}

export async function findDocument(database: Database, ownerKey: string, id: string): Promise<DocumentRow | undefined> {
  const [found] = await database.query<DocumentRow>(
    "select id, kind, title, content from documents where owner_key = $1 and id = $2",
    [ownerKey, id],
  );
  return found;
}
