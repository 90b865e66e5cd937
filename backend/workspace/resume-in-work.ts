import { randomUUID } from "node:crypto";
import { isSameResume } from "../../core/ats/same-resume";
import { Refusal } from "../refusal";
import type { Services } from "../services";
import { findInWork, findNew, insertNew, putInWork, type ResumeRow, savedCount } from "../store/resumes";

export const MOST_RESUMES = 10;

export interface Owner {
  services: Services;
  ownerKey: string;
}

/** Puts an empty résumé in work: the one that waits already, else another one if the shelf has room for it. */
export async function startResume({ services: { database, now }, ownerKey }: Owner): Promise<string> {
  let id = (await findNew(database, ownerKey))?.id;
  if (!id) {
    if ((await savedCount(database, ownerKey)) >= MOST_RESUMES) {
      throw new Refusal(
        409,
        `Your shelf holds ${MOST_RESUMES} resumes. Delete one that you no longer need, then add this one.`,
        { code: "shelf_full" },
      );
    }
    id = randomUUID();
    await insertNew(database, ownerKey, id, now());
  }
  await putInWork(database, ownerKey, id);
  return id;
}

/**
 * The résumé that a text belongs to: the one in work, unless that already holds another résumé's text. Nobody's work is
 * ever written over by a text that came at the wrong moment.
 */
export async function resumeForText(owner: Owner, text: string): Promise<TextsResume> {
  const inWork = await findInWork(owner.services.database, owner.ownerKey);
  if (inWork && fits(inWork, text)) return { id: inWork.id, isEmpty: !inWork.text, startedNewResume: false };
  return { id: await startResume(owner), isEmpty: true, startedNewResume: inWork !== undefined };
}

interface TextsResume {
  id: string;
  isEmpty: boolean;
  /** Another résumé was in work. */
  startedNewResume: boolean;
}

function fits({ text: held }: ResumeRow, text: string): boolean {
  return !held || held === text || isSameResume(held, text);
}
