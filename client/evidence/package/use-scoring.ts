import { useEffect, useEffectEvent, useState } from "react";
import type { DeliverableSummary } from "../../../core/contract/deliverable";
import type { Workspace } from "../../../core/contract/workspace";
import { messageOf } from "../../common/texts";
import { isCurrent } from "../../workspace/parts/replaced";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { wzCheckGenerated } from "../recheck/check";
import { isScored } from "./rows";

/** A score counts only for the revision that was checked. */
export const isStale = (deliverable: DeliverableSummary) =>
  isScored(deliverable) && deliverable.atsRevision !== deliverable.revision;

const versionOf = ({ id, revision }: DeliverableSummary) => `${id}:${revision}`;

export type Scoring = ReturnType<typeof useScoring>;

interface Options {
  ws: Workspace | undefined;
  /** Documents are being changed. */
  isPaused: boolean;
  onScored: () => Promise<unknown>;
}

/**
 * Has each written résumé read by the ATS check, each version once and at once, while others are still being written:
 * the backend prints the designed ones while the device writes the plain ones.
 */
export function useScoring(dels: readonly DeliverableSummary[], { ws, isPaused, onScored }: Options) {
  /** By version: why its check failed, or "" when it did not. */
  const [attempts, setAttempts] = useState<Readonly<Record<string, string>>>({});
  const [checking, setChecking] = useState<readonly DeliverableSummary[]>([]);
  const begun = new Set([...Object.keys(attempts), ...checking.map(versionOf)]);
  const due = isPaused
    ? []
    : dels.filter(
        (deliverable) => isCurrent(deliverable) && isStale(deliverable) && !begun.has(versionOf(deliverable)),
      );

  const failureIn = (deliverable: DeliverableSummary) =>
    wzCheckGenerated(deliverable, ws).then(
      () => "",
      (thrown) => messageOf(thrown, DID_NOT_WORK),
    );
  const scoreDue = useEffectEvent(async () => {
    setChecking((before) => [...before, ...due]);
    const made = await Promise.all(
      due.map(async (deliverable) => [versionOf(deliverable), await failureIn(deliverable)]),
    );
    await onScored();
    setAttempts((before) => ({ ...before, ...Object.fromEntries(made) }));
    setChecking((before) => before.filter((deliverable) => !due.includes(deliverable)));
  });
  const dueVersions = due.map(versionOf).join();
  useEffect(() => {
    if (dueVersions) void scoreDue();
  }, [dueVersions]);

  return {
    checkingIds: [...checking, ...due].map(({ id }) => id),
    failureOf: (deliverable: DeliverableSummary) => attempts[versionOf(deliverable)],
  };
}
