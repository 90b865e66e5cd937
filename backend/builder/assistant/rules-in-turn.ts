import type { Operation } from "../../../core/wording/operations";
import { rewordByRules } from "../../../core/writing/assistant/by-rules";
import type { Passage } from "../../../core/writing/assistant/passage";
import { proofreaderFor } from "../../heavy/proofreader";
import { tooBusy, workQueue } from "../../heavy/queue";
import { inSteps } from "../../http/give-way";
import type { Asker } from "../../model/ask";

/** Everybody shares the processes of the word lists. A place is held while one loads, so there are many. */
const inTurn = workQueue({ atOnce: 12, mostWaiting: 60, deadlineMs: 30_000, overdue: tooBusy });

export const rewordInTurn = ({ services, sender }: Asker, passage: Passage, operation: Operation) =>
  inTurn(sender, () =>
    rewordByRules(passage, operation, services.proofreader && proofreaderFor(sender, services.proofreader), (steps) =>
      inSteps(sender.network, steps),
    ),
  );
