import { useEffect } from "react";
import { useAuth, ZMAuth } from "../access/auth";
import { cvApi } from "../access/cv-api";
import { listen } from "../common/events";
import { isTextList, local } from "../common/storage";
import { createStore, useStore } from "../common/store";
import { toggled } from "../common/toggled";

// A saved job stays the person's until they take it out, whichever of their résumés is in work. The device shows a press
// at once; the backend keeps the list for their other devices.

const KEY = "zm_saved";
/** The list as the backend gave it last: what differs from it was changed here, and is still to be sent. */
const SHARED_KEY = "zm_saved_shared";

const read = (key: string): readonly string[] => local.readJson(key, isTextList) ?? [];
const without = (ids: readonly string[], others: readonly string[]) => ids.filter((id) => !others.includes(id));

const savedJobs = createStore(read(KEY));
const readAgain = () => savedJobs.set(read(KEY));

function keep(ids: readonly string[]): void {
  local.writeJson(KEY, ids);
  savedJobs.set(ids);
}

async function share(): Promise<void> {
  // Until it is settled who is here, the list may be somebody else's.
  await ZMAuth.headers();
  const owner = ZMAuth.ownerKey();
  const [sent, shared] = [read(KEY), read(SHARED_KEY)];
  const [save, remove] = [without(sent, shared), without(shared, sent)];
  // Only an account has other devices that may have changed it.
  if (!save.length && !remove.length && !ZMAuth.signedIn()) return;
  const { jobIds } = await cvApi("bookmark_jobs", { save, remove });
  // The person did not wait for the reply: they may have left, or saved more.
  if (ZMAuth.ownerKey() !== owner) return;
  const now = read(KEY);
  local.writeJson(SHARED_KEY, jobIds);
  keep([...without(jobIds, without(sent, now)), ...without(without(now, sent), jobIds)]);
}

let sharing = Promise.resolve();

/** Brings this device's list and the backend's together. What cannot be sent now goes with the next change or visit. */
export function shareSavedJobs(): Promise<void> {
  sharing = sharing.then(share).catch(() => {});
  return sharing;
}

export function toggleSavedJob(id: string): void {
  keep(toggled(savedJobs.get(), id));
  void shareSavedJobs();
}

/** Takes out jobs that have no card to press any more. */
export function forgetSavedJobs(ids: readonly string[]): void {
  keep(without(savedJobs.get(), ids));
  void shareSavedJobs();
}

/** The ids of the saved jobs, the latest last. */
export function useSavedJobs(): readonly string[] {
  const accountId = useAuth().account?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another account has other saved jobs
  useEffect(() => void shareSavedJobs(), [accountId]);

  useEffect(() => {
    // Everything was deleted here, or another tab has changed the list.
    const stopListening = listen("zm:evidence-cleared", readAgain);
    const changed = ({ key }: StorageEvent) => {
      if (key === KEY) readAgain();
    };
    window.addEventListener("storage", changed);
    return () => {
      stopListening();
      window.removeEventListener("storage", changed);
    };
  }, []);
  return useStore(savedJobs);
}
