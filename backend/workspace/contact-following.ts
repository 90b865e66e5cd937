// Somebody's name and how to reach them are set right on one page: applications that are ready have them from there too.
import type { CareerPerson } from "../../core/contract/career";
import { withCorrections } from "../../core/resume/corrections";
import { letterFollowing } from "../../core/tailoring/following";
import { withDoc } from "../../core/writing/resume/texts";
import type { Owner } from "../ats/resume-in-work";
import { currentDocumentIds, findDocument, saveRevision } from "../store/documents";
import { inOwnersTurn } from "../store/owner-keys";
import { latestRuns, saveLetter } from "../store/tailoring";

export async function followContact(
  { services: { database }, ownerKey }: Owner,
  resumeId: string,
  before: CareerPerson,
  after: CareerPerson,
): Promise<void> {
  // Only a detail that was there before and is there now can be replaced. A phone number added for
  // the first time has no old text to look for, and one that was emptied leaves the documents as
  // they are.
  const changes = (["email", "phone", "address"] as const).flatMap((field) => {
    const [from = "", to = ""] = [before[field], after[field]];
    return from && to && from !== to ? { role: "contact", from, to } : [];
  });
  const isRenamed = after.name !== "" && before.name !== after.name;
  if (!changes.length && !isRenamed) return;
  await inOwnersTurn(database, ownerKey, async () => {
    const runs = await latestRuns(database, ownerKey, resumeId);
    for (const id of await currentDocumentIds(database, ownerKey, resumeId, ["tailored_resume"])) {
      const document = await findDocument(database, ownerKey, id);
      if (document?.kind !== "tailored_resume") continue;
      const { content, coverLetter } = document;
      const { identity } = content.doc;
      // A document that bears another name than the former one keeps it.
      const named = identity.name === before.name ? { ...identity, name: after.name || identity.name } : identity;
      const { doc, taken } = withCorrections({ ...content.doc, identity: named }, changes);
      // No new revision is saved for a document in which neither name nor details changed.
      if (!taken.length && named.name === identity.name) continue;
      await saveRevision(database, ownerKey, { ...document, ...withDoc(content, doc) });
      const run = runs.find(({ document_id }) => document_id === id);
      if (!run || !coverLetter) continue;
      // The letter gets the document before and after the change, so that it can follow the
      // difference.
      const text = letterFollowing(coverLetter.text, content.doc, doc);
      // Passes the flag on as it was, so following a contact does not change whose letter it
      // counts as.
      await saveLetter(database, run.id, { letter: { text, isOwn: run.has_own_letter } });
    }
  });
}
