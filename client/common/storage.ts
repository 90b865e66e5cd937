import { isRecord } from "../../core/contract/whole";

export { isRecord };

/** Device storage that never throws: a full, blocked or absent store reads as empty and ignores writes. */
interface GuardedStore {
  readText(key: string): string | null;
  /** Says whether the value is kept, for callers that must not report a lost write as success. */
  writeText(key: string, value: string): boolean;
  readJson<T>(key: string, accept: (value: unknown) => value is T): T | null;
  writeJson(key: string, value: unknown): boolean;
  /** Nothing to keep removes the key. */
  keep(key: string, text: string | null | undefined): void;
  remove(key: string): void;
  keys(): string[];
}

let isSealed = false;

/** From now on this page writes and removes nothing: the device has another owner, and the page is about to go. */
export function sealStorage(): void {
  isSealed = true;
}

export const isStorageSealed = () => isSealed;

function guarded(open: () => Storage): GuardedStore {
  const attempt = <T>(work: (store: Storage) => T, otherwise: T): T => {
    try {
      return work(open());
    } catch {
      return otherwise;
    }
  };
  const store: GuardedStore = {
    readText: (key) => attempt((s) => s.getItem(key), null),
    writeText: (key, value) =>
      !isSealed &&
      attempt((s) => {
        s.setItem(key, value);
        return true;
      }, false),
    readJson(key, accept) {
      const text = store.readText(key);
      if (text === null) return null;
      try {
        const value: unknown = JSON.parse(text);
        return accept(value) ? value : null;
      } catch {
        return null;
      }
    },
    writeJson: (key, value) => store.writeText(key, JSON.stringify(value)),
    keep(key, text) {
      if (text) store.writeText(key, text);
      else store.remove(key);
    },
    remove(key) {
      if (!isSealed) attempt((s) => s.removeItem(key), undefined);
    },
    keys: () => attempt((s) => Array.from({ length: s.length }, (_, i) => s.key(i) ?? ""), []),
  };
  return store;
}

export const local = guarded(() => window.localStorage);
export const session = guarded(() => window.sessionStorage);

export function isTextList(value: unknown): value is string[] {
  return Array.isArray(value) && value.every((item) => typeof item === "string");
}

/** Reads JSON text; anything but a record counts as an empty one. */
export function parseRecord(text: string): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(text);
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}
