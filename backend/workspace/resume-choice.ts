import { versionOf } from "../../core/ats/same-resume";
import type { ResumeChoiceStatus, ResumeSummary } from "../../core/contract/session";
import { type Owner, placeNewResume } from "../ats/resume-in-work";
import type { Database } from "../store/engine/database";
import {
  deleteNew,
  deleteResume,
  markUsed,
  releaseInWork,
  resumeInWork,
  type ShelfRow,
  savedTexts,
  shelfRows,
} from "../store/resumes";
import { moveWork } from "../store/work";

/**
 * What a person worked on before signing in, and the account it may go to. Whoever settles that holds the turn of both
 * and closes the anonymous key first, so that nothing is added meanwhile.
 */
interface TwoWorks {
  /** The key of the device's anonymous work. */
  anonymousKey: string;
  ownerKey: string;
  /** Of the résumé that the device has just checked, as far as the device still holds it. */
  checkedText?: string;
}

/** Whether the person has to choose between the account's saved résumé and the one just checked. */
export async function resumeConflict(
  database: Database,
  works: TwoWorks,
  hasLocalWork: boolean,
): Promise<ResumeChoiceStatus> {
  const saved = latestResume(await shelfRows(database, works.ownerKey));
  const brought = latestResume(await shelfRows(database, works.anonymousKey));
  if (!saved || !(hasLocalWork || brought)) return { conflict: false };
  return { conflict: true, saved: summaryOf(saved), brought: brought && summaryOf(brought) };
}

const summaryOf = ({ file_name, score, checked_at }: ShelfRow): ResumeSummary => ({
  fileName: file_name,
  score,
  checkedAt: checked_at,
});

/** The résumé that the choice is about: the one in work. */
function latestResume(shelf: readonly ShelfRow[]): ShelfRow | undefined {
  return shelf.find(({ in_work }) => in_work) ?? shelf[0];
}

/** The anonymous résumé that was just checked. There is none when only the device holds that check. */
async function checkedResume(database: Database, { anonymousKey, checkedText }: TwoWorks): Promise<string | undefined> {
  const found = checkedText
    ? versionOf(checkedText, await savedTexts(database, anonymousKey))
    : latestResume(await shelfRows(database, anonymousKey));
  return found?.id;
}

/**
 * A check that only the device holds is sent after the answer. It needs a résumé of its own to arrive in: else it would
 * count as a newer version of a saved one, and be written over it.
 */
export async function holdPlace({ services }: Pick<Owner, "services">, works: TwoWorks): Promise<void> {
  const { database } = services;
  if (await checkedResume(database, works)) return;
  await placeNewResume({ services, ownerKey: works.anonymousKey });
  await markUsed(database, works.anonymousKey);
}

/** Discards the résumé that was just checked, with what was made from it. All else is the person's and goes along. */
export async function keepSavedResume(database: Database, works: TwoWorks): Promise<void> {
  const { anonymousKey, ownerKey } = works;
  const discarded = await checkedResume(database, works);
  if (discarded) await deleteResume(database, anonymousKey, discarded);
  await deleteNew(database, anonymousKey);
  await releaseInWork(database, anonymousKey);
  await moveWork(database, anonymousKey, ownerKey);
}

/** Deletes the account's résumé in work with everything made from it, and puts the new one in its place. */
export async function replaceSavedResume(database: Database, works: TwoWorks): Promise<void> {
  const saved = latestResume(await shelfRows(database, works.ownerKey));
  if (saved) await deleteResume(database, works.ownerKey, saved.id);
  await keepBothResumes(database, works);
}

/** Nobody can tidy up before they have answered, so a shelf may get fuller by this than by adding to it. */
export async function keepBothResumes(database: Database, { anonymousKey, ownerKey }: TwoWorks): Promise<void> {
  await deleteNew(database, anonymousKey);
  if (await resumeInWork(database, anonymousKey)) await releaseInWork(database, ownerKey);
  await moveWork(database, anonymousKey, ownerKey);
}
