import type { Deliverable, DeliverableKind } from "../../core/contract/deliverable";
import type { Owner } from "../ats/resume-in-work";
import { giveWay } from "../http/give-way";
import type { Sender } from "../http/sender";
import { currentDocumentIds, findDocument } from "../store/documents";

/**
 * One by one, whole and the newest first. Each may hold a portrait, so others get their turn in between: not for
 * transactions.
 */
export async function* eachCurrentDocument(
  { services: { database }, ownerKey, sender }: Owner & { sender: Sender },
  resumeId: string,
  kinds?: readonly DeliverableKind[],
): AsyncGenerator<Deliverable> {
  for (const id of await currentDocumentIds(database, ownerKey, resumeId, kinds)) {
    await giveWay(sender.network);
    const found = await findDocument(database, ownerKey, id);
    if (found) yield found;
  }
}

export async function currentDocuments(
  owner: Owner & { sender: Sender },
  resumeId: string,
  kinds: readonly DeliverableKind[],
): Promise<Deliverable[]> {
  const documents: Deliverable[] = [];
  for await (const document of eachCurrentDocument(owner, resumeId, kinds)) documents.push(document);
  return documents;
}
