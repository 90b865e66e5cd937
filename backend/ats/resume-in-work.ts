import { randomUUID } from "node:crypto";
import { isSameResume, versionOf } from "../../core/ats/same-resume";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { findInWork, findNew, insertNew, putInWork, type ResumeRow, savedCount, savedTexts } from "../store/resumes";

export const MOST_RESUMES = 10;

export interface Owner {
  services: Services;
  ownerKey: string;
}

export async function refuseFullShelf({ services: { database }, ownerKey }: Owner): Promise<void> {
  if ((await savedCount(database, ownerKey)) >= MOST_RESUMES) {
    throw new Refusal(
      409,
      `Your shelf holds ${MOST_RESUMES} resumes. Delete one that you no longer need, then add this one.`,
      { code: "shelf_full" },
    );
  }
}

/** Puts an empty résumé in work: the one that waits already, else another one. A full shelf has room for neither. */
export async function startResume(owner: Owner): Promise<string> {
  await refuseFullShelf(owner);
  return placeNewResume(owner);
}

/** The same for what has to find room. */
export async function placeNewResume({ services, ownerKey }: Owner): Promise<string> {
  const { database, now } = services;
  const waiting = await findNew(database, ownerKey);
  const id = waiting?.id ?? randomUUID();
  if (!waiting) await insertNew(database, ownerKey, id, now());
  await putInWork(database, ownerKey, id);
  return id;
}

interface TextsResume {
  id: string;
  isEmpty: boolean;
  /** Another résumé was in work. */
  startedNewResume: boolean;
}

/**
 * Puts the résumé in work that a text belongs to: the one that is there already, else the saved one that the text is a
 * version of, else a new one. Nobody's work is ever written over by a text that came at the wrong moment, and a résumé
 * that comes back improved goes on where it was. `apart` names one that the text is to leave alone.
 */
export async function resumeForText(owner: Owner, text: string, apart?: string | null): Promise<TextsResume> {
  const { database } = owner.services;
  const inWork = await findInWork(database, owner.ownerKey);
  const known = await resumeOfText(owner, text, apart);
  if (known && known.id === inWork?.id) return { id: known.id, isEmpty: !known.text, startedNewResume: false };

  if (known) await putInWork(database, owner.ownerKey, known.id);
  const id = known?.id ?? (await startResume(owner));
  return { id, isEmpty: !known, startedNewResume: inWork !== undefined && inWork.id !== id };
}

/** The résumé that a text belongs to, when there is one. */
export async function resumeOfText(
  { services: { database }, ownerKey }: Owner,
  text: string,
  apart?: string | null,
): Promise<Pick<ResumeRow, "id" | "text"> | undefined> {
  const inWork = await findInWork(database, ownerKey);
  // A new one only waits for a text: it has no claim on this one.
  if (inWork && !inWork.is_new && fits(inWork, text)) return inWork;
  return versionOf(
    text,
    (await savedTexts(database, ownerKey)).filter(({ id }) => id !== apart),
  );
}

function fits({ text: held }: ResumeRow, text: string): boolean {
  return !held || held === text || isSameResume(held, text);
}
