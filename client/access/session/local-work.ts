import type { ResumeSummary } from "../../../core/contract/session";
import { isRecord, local } from "../../common/storage";

const text = (value: unknown) => (typeof value === "string" && value ? value : null);

function summary(fileName: unknown, check: Record<string, unknown>): ResumeSummary {
  return {
    fileName: text(fileName) ?? text(check.fileName),
    score: typeof check.score === "number" ? check.score : null,
    checkedAt: text(check.checkedAt),
  };
}

/** The résumé that was checked on this device: the full check first, then the quick check of the start page, then a text that was only handed over. */
export function localWorkSummary(): ResumeSummary | null {
  const state = local.readJson("zm_ats_state_v4", isRecord);
  if (isRecord(state?.check) && state.profile) return summary(state.fileName, state.check);
  const quick = local.readJson("zm_quick_check", isRecord);
  if (isRecord(quick?.check)) return summary(quick.fileName, quick.check);
  if (local.readText("zm_quick_cv") === null) return null;
  return { fileName: text(local.readText("zm_quick_name")), score: null, checkedAt: null };
}

/** As much of a résumé as it takes to know it again. */
const TEXT_SENT = 30_000;

/** The text of the résumé that the summary speaks of. */
export function localWorkText(): string {
  const state = local.readJson("zm_ats_state_v4", isRecord);
  const full = isRecord(state?.check) && state.profile ? text(state.rawText) : null;
  return (full ?? local.readText("zm_quick_cv") ?? "").slice(0, TEXT_SENT);
}
