import type { ResumeSummary } from "../../../core/contract/session";
import { isRecord, local } from "../../common/storage";

const KEY = "zm_resume_choice";

/** Anonymous work of this device that has met an account and waits for the person's decision. */
interface PendingResumeChoice {
  anonKey: string;
  local: ResumeSummary | null;
  at: number;
}

const isPending = (value: unknown): value is PendingResumeChoice =>
  isRecord(value) && typeof value.anonKey === "string";

export const pendingChoice = {
  key: KEY,
  read: () => local.readJson(KEY, isPending),
  write: (choice: PendingResumeChoice) => local.writeJson(KEY, choice),
  remove: () => local.remove(KEY),
};

/** Holds the requests to the backend until the person has decided which résumé they work with. */
export function createGate() {
  let open: (() => void) | null = null;
  let opened: Promise<void> = Promise.resolve();
  return {
    held: () => open !== null,
    hold(): void {
      if (open) return;
      opened = new Promise((resolve) => {
        open = resolve;
      });
    },
    /** Lets everything through. */
    release(): void {
      open?.();
      open = null;
    },
    /** Lets only new requests through: those that waited carry discarded work and end with the page. */
    renew(): void {
      open = null;
      opened = Promise.resolve();
    },
    passed: () => opened,
  };
}
