import type { Operation } from "../../../core/wording/operations";
import { rewordByRules } from "../../../core/writing/assistant/by-rules";
import type { Passage } from "../../../core/writing/assistant/passage";
import { tooBusy, workQueue } from "../../heavy/queue";
import { giveWay } from "../../http/give-way";
import type { Sender } from "../../http/sender";
import { dictionary } from "./dictionary";

/** Everybody shares the dictionary's thread. A place is held while a word list loads, so there are many. */
const inTurn = workQueue({ atOnce: 12, mostWaiting: 60, deadlineMs: 30_000, overdue: tooBusy });

export const rewordInTurn = (sender: Sender, passage: Passage, operation: Operation) =>
  inTurn(sender, () =>
    rewordByRules(passage, operation, async (words, language) => {
      const known = await dictionary(words, language);
      // The thread answers for several passages at once.
      await giveWay(sender.network);
      return known;
    }),
  );
