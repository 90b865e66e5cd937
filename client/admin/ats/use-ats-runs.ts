/*
 * Loads the tracked runs when the hook mounts and on each `refresh`, and fetches the detail of one
 * run when it is opened. Both requests go through a watchdog that gives up after 30 seconds, and
 * both turn a failure into a message for `onError`. Details collect by run id beside the list, so
 * a refresh leaves them in place.
 */
import { useCallback, useEffect, useState } from "react";
import type { AtsRun, AtsRunDetail } from "../../../core/contract/ats-runs";
import { type Example, whole } from "../../../core/contract/whole";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";

const WATCHDOG_MS = 30_000;
const MOST_RUNS = 30;

/** A page may be newer than the backend that it speaks to, and than the runs that it kept. */
const RUN: Example<AtsRun> = {
  owner_key: "",
  attempt_count: 1,
  idempotency_key: "",
  rule_revision: { rules: [] },
  artifact_lineage: [{ kind: "item", id: "" }],
  score_history: [{ version: "v1" }],
  calls: [{ action: "" }],
};

/** Cancels a request that takes too long, and fails with the message. */
async function watched<Reply>(ask: (signal: AbortSignal) => Promise<Reply>, message: string): Promise<Reply> {
  const clock = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Never resolves, so it can end the race only by failing when the time is up.
  const overdue = new Promise<never>((_, fail) => {
    timer = setTimeout(() => {
      // Fails before it aborts, so that the race settles on this message and not on the error that
      // the abort causes in the request.
      fail(new Error(message));
      clock.abort();
    }, WATCHDOG_MS);
  });
  try {
    return await Promise.race([ask(clock.signal), overdue]);
  } finally {
    // Needed when the request ends first, in success or failure; the timer would otherwise still
    // fire and abort.
    clearTimeout(timer);
  }
}

/**
 * A backend without the action says so in its error text; that case gets the `missing` message in
 * place of its own.
 */
const problemOf = (failure: unknown, missing: string, otherwise: string) =>
  /unknown career action/i.test(messageOf(failure, "")) ? missing : messageOf(failure, otherwise);

/** The tracked runs, and the texts behind those that were looked into. */
export function useAtsRuns(onError: (text: string) => void) {
  const [runs, setRuns] = useState<readonly AtsRun[] | null>(null);
  const [busy, setBusy] = useState(false);
  const [problem, setProblem] = useState("");
  const [details, setDetails] = useState<Readonly<Record<string, AtsRunDetail>>>({});
  const [opening, setOpening] = useState("");

  const refresh = useCallback(async () => {
    setBusy(true);
    setProblem("");
    onError("");
    try {
      const ask = (signal: AbortSignal) => ceApi("ce_ats_admin_runs", { limit: MOST_RUNS }, { signal });
      const { runs: tracked } = await watched(ask, "Loading ATS runs timed out. Refresh to try again.");
      setRuns(whole(tracked, [RUN]));
    } catch (failure) {
      const message = problemOf(
        failure,
        "The deployed career API is missing ATS run tracking actions. Deploy the updated merkavo-cv function, then refresh.",
        "Could not load ATS runs.",
      );
      // Null means that no load has ended yet, so a failure leaves an empty list, even where runs
      // were shown before.
      setRuns([]);
      setProblem(message);
      onError(message);
    }
    setBusy(false);
  }, [onError]);

  // `refresh` changes only with `onError`. A caller has to pass a stable function, or each new one
  // starts another load.
  useEffect(() => void refresh(), [refresh]);

  async function open(id: string) {
    setOpening(id);
    try {
      const ask = (signal: AbortSignal) => ceApi("ce_ats_admin_run_detail", { id }, { signal });
      const detail = await watched(ask, "Loading run evidence timed out. Try again.");
      setDetails((known) => ({ ...known, [id]: detail }));
    } catch (failure) {
      onError(
        problemOf(
          failure,
          "The deployed career API is missing ATS run detail support. Deploy the updated merkavo-cv function, then refresh.",
          "Could not load run evidence.",
        ),
      );
    }
    setOpening("");
  }

  return { runs, busy, problem, details, opening, refresh, open };
}
