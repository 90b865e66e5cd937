import { CHECKS_KEPT } from "../../core/ats/limits";
import type { AtsCheck, AtsHistoryEntry, AtsProfile, AtsSource, KeptCheck } from "../../core/contract/ats";
import type { Database } from "../store/engine/database";
import { checkOf, saveCheck } from "../store/resume-checks";

interface NewCheck {
  check: AtsCheck;
  profile?: AtsProfile | null;
  rawText: string;
  source: AtsSource;
  sourceLabel?: string | null;
  sourceKey?: string | null;
}

/** The check of a résumé in the form in which a device takes it over. */
export async function keptCheck(database: Database, resumeId: string | null): Promise<KeptCheck> {
  const kept = resumeId && (await checkOf(database, resumeId));
  if (!kept) return { history: [] };
  const { result, profile, raw_text, source, source_label, history } = kept;
  return { check: { ...result, profile, rawText: raw_text, source, sourceLabel: source_label }, history };
}

/** Keeps a check and gives the résumé's score history with it. */
export async function keepCheck(database: Database, resumeId: string, made: NewCheck): Promise<AtsHistoryEntry[]> {
  const { check, profile, rawText, source, sourceLabel = null, sourceKey = null } = made;
  const before = await checkOf(database, resumeId);
  const sameText = before?.raw_text === rawText ? before : undefined;
  // A quick check comes first without a profile and again with it: that is one check, not two.
  const earlier = sameText?.is_quick ? sameText.history.slice(0, -1) : (before?.history ?? []);
  const entry = { at: check.checkedAt, score: check.score, source, fileName: check.fileName };
  const history = [...earlier.filter(({ at }) => at !== entry.at), entry].slice(-CHECKS_KEPT);
  await saveCheck(database, resumeId, {
    result: check,
    // What was read from the same text before still holds.
    profile: profile ?? sameText?.profile ?? null,
    raw_text: rawText,
    source,
    source_label: sourceLabel,
    source_key: sourceKey,
    is_quick: !profile,
    history,
  });
  return history;
}
