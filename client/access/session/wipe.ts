import { local, session } from "../../common/storage";

/** Device settings and "seen" marks: they say nothing about a person and outlive a change of owner. */
const KEPT_KEYS = [
  "zm_data_owner",
  "zm_intro_seen",
  "zm_ats_explained",
  "zm_murmuro_promo_closed",
  "mur_tour_seen",
  "zm_lang",
  "zm_device_id",
  "zm_btn_set",
  "zm_icon_set",
  "zm_tpl_official",
  "zm_tpl_cols",
];

const FILE_DATABASE = "zm_files";

/** An open tab can block the deletion for as long as it lives; the page does not wait for that. */
const DELETION_WAIT_MS = 800;

function ownedKeys(): string[] {
  return local.keys().filter((key) => /^(zm_|cv_edited_|cv_sent_)/.test(key) && !KEPT_KEYS.includes(key));
}

/** Work of a person on this device; an anonymous owner key alone is none. */
export function hasLocalData(): boolean {
  return ownedKeys().some((key) => key !== "zm_owner");
}

/** What this tab alone keeps: no other tab's wipe reaches it. */
export function clearTabKeys(): void {
  for (const key of session.keys()) if (key.startsWith("zm_")) session.remove(key);
}

function clearOwnedKeys(spared: readonly string[]): void {
  for (const key of ownedKeys()) if (!spared.includes(key)) local.remove(key);
  clearTabKeys();
}

function deleteFiles(): Promise<void> {
  return new Promise((resolve) => {
    setTimeout(resolve, DELETION_WAIT_MS);
    try {
      const deletion = indexedDB.deleteDatabase(FILE_DATABASE);
      deletion.onsuccess = deletion.onerror = deletion.onblocked = () => resolve();
    } catch {
      // No device database in this browser, so no file in it either.
      resolve();
    }
  });
}

/** Removes the owner's work from the device: keys and files. */
export async function wipeLocal(spared: readonly string[]): Promise<void> {
  clearOwnedKeys(spared);
  await deleteFiles();
  // Work that was still running may have written in the meantime.
  clearOwnedKeys(spared);
}
