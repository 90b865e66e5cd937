import { send } from "../common/events";
import { local, session } from "../common/storage";
import type { LanguageCode } from "../common/window";

/** "guided" step by step, or "pro" with the full tool set. */
type WorkMode = "guided" | "pro";

let mode: WorkMode = "guided";
export const ceMode = () => mode;
export function ceSetMode(next: WorkMode): void {
  mode = next;
}

const RUN_KEY = "zm_run_id";
const EVIDENCE_KEY = "zm_evidence_id";
/** Names a person's first evidence until its own id is known. */
const FIRST_EVIDENCE = "primary";

/** Device keys of what was done with one résumé. */
export const KEYS_OF_WORK = [
  "zm_wiz_run",
  "zm_jobpicks",
  "zm_jobcount",
  "zm_open_del",
  "zm_run_id",
  "zm_wiz_auth_package",
];

/** Device keys that belong to one evidence. */
export const CE_EVIDENCE_LOCAL = [...KEYS_OF_WORK, "zm_wiz_step", "zm_quick_cv", "zm_quick_name", "zm_quick_check"];

/** Begins the tab keys of what was typed for an evidence and is not saved yet. */
export const DRAFT_KEY_START = "zm_draft_";

export const ceRunId = () => local.readText(RUN_KEY) ?? "";

/** Starts a new run; every request carries its id until the next one. */
export function ceNewRun(): string {
  // Pages on a plain network address have no random UUIDs.
  const run = crypto.randomUUID?.() ?? `run_${Date.now().toString(36)}`;
  local.writeText(RUN_KEY, run);
  return run;
}

export const ceUiLang = (): LanguageCode => window.ZMI18N?.lang ?? "en";

declare global {
  interface Window {
    /** The evidence in work, once this page has heard of it. */
    __zmEvidenceId?: string | null;
  }
}

export const ceEvidenceId = () => window.__zmEvidenceId || null;

export function ceSetEvidenceId(id: string | null): void {
  window.__zmEvidenceId = id || null;
}

export function ceClearEvidenceState(): void {
  for (const key of CE_EVIDENCE_LOCAL) local.remove(key);
  for (const key of session.keys()) if (key.startsWith(DRAFT_KEY_START)) session.remove(key);
  local.writeText("zm_wiz_step", "0");
  send("zm:evidence-cleared");
}

/**
 * Makes an evidence the one in work and says whether that changed it. The first evidence keeps its device keys when its
 * real id replaces "primary"; a fresh one never takes over those of another.
 */
export function ceAdoptEvidence(id: string | null | undefined, fresh = false): boolean {
  if (!id) return false;
  const last = local.readText(EVIDENCE_KEY);
  const changed = Boolean(last) && last !== id && (fresh || last !== FIRST_EVIDENCE);
  if (changed) ceClearEvidenceState();
  local.writeText(EVIDENCE_KEY, id);
  ceSetEvidenceId(id);
  return changed;
}

/** Refuses a package that belongs to another evidence than the one in work. */
export function ceCheckPackage<Package extends { evidenceId?: string | null }>(pkg: Package): Package {
  const active = ceEvidenceId();
  if (!pkg.evidenceId || !active || pkg.evidenceId === active) return pkg;
  send("zm:evidence-changed", { activeEvidenceId: pkg.evidenceId });
  throw new Error("This package belongs to a different Evidence. The page was reloaded; nothing was mixed.");
}
