import { useEffect, useState } from "react";
import type { AtsSources, AtsState } from "../../../core/contract/ats";
import { useAuth, ZMAuth } from "../../access/auth";
import { ZM_ATS } from "../pipeline/zm-ats";

const NO_SOURCES: AtsSources = { original: null, documents: [] };

/** Runs work whose late answer nobody hears once the screen has gone. */
function whileHere<Result>(work: Promise<Result>, take: (result: Result) => void): () => void {
  let here = true;
  work.then((result) => {
    if (here) take(result);
  });
  return () => {
    here = false;
  };
}

/** What the account holds: résumés that can be checked again and, for a device without a check, the last one. */
export function useAccountResumes(shown: AtsState | null, onCheck: (state: AtsState) => void) {
  const { ready, account } = useAuth();
  const [sources, setSources] = useState<AtsSources | null>(null);
  const [looked, setLooked] = useState(shown !== null);
  const accountId = account?.id;
  const checkedAt = shown?.check?.checkedAt;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new check can bring a new original
  useEffect(() => {
    if (!accountId) return;
    return whileHere(
      ZM_ATS.resumeSources().catch(() => NO_SOURCES),
      setSources,
    );
  }, [accountId, checkedAt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each account, not again after a deletion
  useEffect(() => {
    if (!accountId || shown) return;
    return whileHere(
      ZM_ATS.hydrateFromAccount().catch(() => null),
      (state) => {
        if (state) onCheck(state);
        setLooked(true);
      },
    );
  }, [accountId]);

  const mayHold = ready ? account !== null : ZMAuth.hint() !== null;
  return { sources: sources ?? NO_SOURCES, looking: mayHold && (!looked || !sources) };
}
