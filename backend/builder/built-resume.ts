/*
 * Fetches a résumé that came from the builder, and can make a résumé on the shelf out of it. Both
 * ways go through builtResume, so a document without a build entry is answered like one that is
 * gone.
 */
import { randomUUID } from "node:crypto";
import { plainTextOf } from "../../core/builder/plain-text";
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import { type Owner, refuseFullShelf } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { fileUnder, isBuilt } from "../store/builds";
import { findResumeDocument, saveRevision } from "../store/documents";
import { changeResumes, insertNew, saveText } from "../store/resumes";
import { SHORTEST_RESUME } from "../workspace/diagnosis";

export async function builtResume({ services: { database }, ownerKey }: Owner, id: string): Promise<ResumeDeliverable> {
  const found = (await isBuilt(database, ownerKey, id)) && (await findResumeDocument(database, ownerKey, id));
  if (!found) throw new Refusal(404, "That resume is not in your account any more.");
  return found;
}

/** Puts a built résumé on the shelf as it reads now. The one in work stays in work. */
export function adopt(owner: Owner, id: string): Promise<void> {
  const { services, ownerKey } = owner;
  const { database, now } = services;
  return changeResumes(database, ownerKey, async () => {
    // Fetched inside changeResumes, so a repeated request sees the adopted mark and adds no second
    // résumé.
    const built = await builtResume(owner, id);
    if (built.content.adopted) return;
    const text = plainTextOf(built.content.doc);
    // Refusals come before insertNew, so none leaves an empty résumé behind.
    if (text.length < SHORTEST_RESUME)
      throw new Refusal(422, "This resume is still empty. Write it first, then keep it.");
    await refuseFullShelf(owner);

    const resumeId = randomUUID();
    await insertNew(database, ownerKey, resumeId, now());
    await saveText(database, resumeId, { text, fileName: built.title });
    await fileUnder(database, ownerKey, id, resumeId);
    const content = { ...built.content, adopted: true, resumeUid: resumeId };
    // The doc itself stays the same. Keeping the revision lets an open tab still save with the
    // baseRevision it has.
    await saveRevision(database, ownerKey, { ...built, content }, { keepRevision: true });
  });
}
