import { useEffect, useEffectEvent, useState } from "react";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import type { Workspace } from "../../../core/contract/workspace";
import { messageOf } from "../../common/texts";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { wzCheckGenerated } from "../recheck/check";
import { isCurrent, isScored } from "./rows";

/** A score counts only for the revision that was checked. */
export const isStale = (del: DeliverableSummary) => isScored(del) && del.atsRevision !== del.revision;

const versionOf = ({ id, revision }: DeliverableSummary) => `${id}:${revision}`;

export type Scoring = ReturnType<typeof useScoring>;

interface Options {
  ws: Workspace | undefined;
  /** Documents are being written or changed. */
  isPaused: boolean;
  onScored: () => Promise<unknown>;
}

/** Has each written résumé read by the ATS check: one at a time, and each version once. */
export function useScoring(dels: readonly DeliverableSummary[], { ws, isPaused, onScored }: Options) {
  /** By version: why its check failed, or "" when it did not. */
  const [attempts, setAttempts] = useState<Readonly<Record<string, string>>>({});
  const [checking, setChecking] = useState<DeliverableSummary>();
  const due = isPaused
    ? undefined
    : dels.find((del) => isCurrent(del) && isStale(del) && !(versionOf(del) in attempts));

  const score = useEffectEvent(async (del: DeliverableSummary) => {
    setChecking(del);
    const failure = await wzCheckGenerated(del, ws).then(
      () => "",
      (thrown) => messageOf(thrown, DID_NOT_WORK),
    );
    await onScored();
    setAttempts((before) => ({ ...before, [versionOf(del)]: failure }));
    setChecking(undefined);
  });
  useEffect(() => {
    if (due && !checking) void score(due);
  }, [due, checking]);

  return { checkingId: (checking ?? due)?.id, failureOf: (del: DeliverableSummary) => attempts[versionOf(del)] };
}
