import { ZMAuth } from "../access/auth";
import { publish } from "../common/surface";
import { hasConsent } from "../head/phone/consent";

const CE_FILE_DB = "zm_files";
const CE_FILE_STORE = "files";
const CE_FILE_KEY = "quick_resume";
const KEPT_MS = 86_400_000;
const MAX_ACCOUNT_COPY_BYTES = 12 * 1_048_576;

/** The one résumé file that the device keeps. */
interface KeptResumeFile {
  /** Earlier releases kept the file itself, which Safari refuses in private windows. */
  blob: Blob | ArrayBuffer;
  name: string;
  type: string;
  at: number;
}

function answerOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** Does one thing with the device's file store and closes it again. */
async function withStore<T>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  const opening = indexedDB.open(CE_FILE_DB, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(CE_FILE_STORE);
  const database = await answerOf(opening);
  try {
    return await answerOf(work(database.transaction(CE_FILE_STORE, mode).objectStore(CE_FILE_STORE)));
  } finally {
    database.close();
  }
}

/** A file can be chosen before the page knows who is here, and before its owner has agreed that it leaves the device. */
async function copyToAccount(file: File, asked: Promise<unknown>): Promise<void> {
  if (!hasConsent()) await asked.catch(() => {});
  if (!hasConsent() || file.size > MAX_ACCOUNT_COPY_BYTES) return;
  const { account } = ZMAuth.state.ready ? ZMAuth.state : await ZMAuth.boot();
  if (account) await ZMAuth.uploadFile(file, "resume");
}

/**
 * Keeps the chosen résumé on the device for a day and copies it to the account. The check never waits for either; by the
 * end of `asked` its owner has been asked for their consent.
 */
export async function ceKeepFile(file: File, asked: Promise<unknown>): Promise<void> {
  copyToAccount(file, asked).catch(() => {});
  try {
    const kept: KeptResumeFile = { blob: await file.arrayBuffer(), name: file.name, type: file.type, at: Date.now() };
    await withStore("readwrite", (store) => store.put(kept, CE_FILE_KEY));
  } catch {
    // Without a copy of its own the product writes from what it has read.
  }
}

/** The kept résumé file, unless it is older than a day. */
export async function ceKeptFile(): Promise<File | null> {
  try {
    const kept = await withStore<KeptResumeFile | undefined>("readonly", (store) => store.get(CE_FILE_KEY));
    if (!kept?.blob || Date.now() - (kept.at || 0) > KEPT_MS) return null;
    if (kept.blob instanceof File) return kept.blob;
    return new File([kept.blob], kept.name || "resume.pdf", { type: kept.type || "application/pdf" });
  } catch {
    return null;
  }
}

export async function ceForgetFile(): Promise<void> {
  await withStore("readwrite", (store) => store.delete(CE_FILE_KEY)).catch(() => {});
}

declare module "../common/surface" {
  interface Surface {
    ceKeepFile: typeof ceKeepFile;
    ceKeptFile: typeof ceKeptFile;
    ceForgetFile: typeof ceForgetFile;
  }
}
publish({ ceKeepFile, ceKeptFile, ceForgetFile });
