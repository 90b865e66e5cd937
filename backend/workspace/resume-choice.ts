import { MOST_RESUMES, type Owner, startResume } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import type { Database } from "../store/engine/database";
import { moveBookmarks } from "../store/job-bookmarks";
import {
  deleteNew,
  deleteResume,
  markUsed,
  releaseInWork,
  resumeInWork,
  type ShelfRow,
  savedCount,
  shelfRows,
} from "../store/resumes";
import { deleteWork, moveWork } from "../store/work";

/**
 * What a person worked on before signing in, and the account it may go to. Whoever settles that holds the turn of both
 * and closes the anonymous key first, so that nothing is added meanwhile.
 */
interface TwoWorks {
  /** The key of the device's anonymous work. */
  anonymousKey: string;
  ownerKey: string;
}

interface SavedResume {
  fileName: string;
  score?: number;
  checkedAt?: string;
}

/** Whether the person has to choose between the account's saved résumé and the one just checked. */
export async function resumeConflict(
  database: Database,
  works: TwoWorks,
  hasLocalWork: boolean,
): Promise<{ conflict: boolean; saved?: SavedResume }> {
  const saved = savedResume(await shelfRows(database, works.ownerKey));
  const brings = hasLocalWork || (await savedCount(database, works.anonymousKey)) > 0;
  if (!saved || !brings) return { conflict: false };
  const { file_name, score, checked_at } = saved;
  return {
    conflict: true,
    saved: { fileName: file_name, score: score ?? undefined, checkedAt: checked_at ?? undefined },
  };
}

/**
 * A check that only the device holds is sent after the answer. It needs a résumé of its own to arrive in: else it would
 * count as a newer version of a saved one, and be written over it.
 */
export async function holdPlace(anonymous: Owner): Promise<void> {
  const { database } = anonymous.services;
  if ((await savedCount(database, anonymous.ownerKey)) > 0) return;
  await startResume(anonymous);
  await markUsed(database, anonymous.ownerKey);
}

export async function keepSavedResume(database: Database, { anonymousKey, ownerKey }: TwoWorks): Promise<void> {
  // Saved jobs are the person's, not the discarded résumé's.
  await moveBookmarks(database, anonymousKey, ownerKey);
  await deleteWork(database, anonymousKey);
}

/** Deletes the account's résumé in work with everything made from it, and puts the new one in its place. */
export async function replaceSavedResume(database: Database, works: TwoWorks): Promise<void> {
  const saved = savedResume(await shelfRows(database, works.ownerKey));
  if (saved) await deleteResume(database, works.ownerKey, saved.id);
  await keepBothResumes(database, works);
}

/** The résumé that the choice is about: the account's one in work. */
function savedResume(shelf: readonly ShelfRow[]): ShelfRow | undefined {
  return shelf.find(({ in_work }) => in_work) ?? shelf[0];
}

export async function keepBothResumes(database: Database, { anonymousKey, ownerKey }: TwoWorks): Promise<void> {
  await deleteNew(database, anonymousKey);
  if ((await savedCount(database, anonymousKey)) + (await savedCount(database, ownerKey)) > MOST_RESUMES) {
    throw new Refusal(
      409,
      `Your account has no room for another resume: it keeps ${MOST_RESUMES}. Replace the saved one, or keep it and leave the new one out.`,
    );
  }
  if (await resumeInWork(database, anonymousKey)) await releaseInWork(database, ownerKey);
  await moveWork(database, anonymousKey, ownerKey);
}
