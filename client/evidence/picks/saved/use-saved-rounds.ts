import { useEffect, useState } from "react";
import type { JobPicks } from "../../../../core/contract/account";
import { useAuth, ZMAuth } from "../../../access/auth";
import { useStore } from "../../../common/store";
import { roundPhase } from "../rounds/round";
import type { PickTarget } from "../rounds/target";

export type SavedRounds = Pick<JobPicks, "latest" | "hasFound">;

const NONE: SavedRounds = { latest: null, hasFound: false };

/** What the account has kept of the searches for jobs. */
export function useSavedRounds({ title, place }: PickTarget): SavedRounds {
  const accountId = useAuth().account?.id;
  const [saved, setSaved] = useState(NONE);
  // The panel below may save a newer round.
  const isSearching = useStore(roundPhase) !== "";
  useEffect(() => {
    if (!accountId || !title || isSearching) return;
    let here = true;
    ZMAuth.jobPicks(title, place).then(
      (reply) => here && setSaved(reply),
      // What shows them stays away; the panel below says what went wrong.
      () => {},
    );
    return () => {
      here = false;
    };
  }, [accountId, title, place, isSearching]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a round belongs to one person and one target
  useEffect(() => setSaved(NONE), [accountId, title, place]);
  return saved;
}
