import type { AnswerOption } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { listen } from "../../common/events";

export interface AskedQuestion {
  /** Fields with the same key share one list; without one it is the question. */
  key?: string | undefined;
  question: string;
  detail: string;
  cardId: string | null;
}

interface Waiting {
  asked: AskedQuestion & { key: string };
  settle: (options: AnswerOption[]) => void;
}

/** A vault shows many fields at once; they wait this long for each other. */
const GATHER_MS = 140;
const BATCH_SIZE = 8;

const queue: Waiting[] = [];
const cache = new Map<string, Promise<AnswerOption[]>>();

// The lists quote one evidence's material, which must not be offered in another or outlive its deletion.
listen("zm:evidence-cleared", () => cache.clear());

async function sendBatch(): Promise<void> {
  const batch = queue.splice(0, BATCH_SIZE);
  if (queue.length) setTimeout(sendBatch, GATHER_MS);
  // The lists are an extra: a field does without, and the next one asks again.
  const reply = await ceApi("ce_answer_options", { questions: batch.map(({ asked }) => asked) }).catch(() => null);
  for (const { asked, settle } of batch) {
    if (!reply) cache.delete(asked.key);
    settle(reply?.options[asked.key] ?? []);
  }
}

/** The ready answers to a question, fetched once. It never fails. */
export function ceAnswerOptions(asked: AskedQuestion): Promise<AnswerOption[]> {
  const key = asked.key || asked.question;
  if (!key) return Promise.resolve([]);
  const options =
    cache.get(key) ??
    new Promise<AnswerOption[]>((settle) => {
      if (!queue.length) setTimeout(sendBatch, GATHER_MS);
      queue.push({ asked: { ...asked, key }, settle });
    });
  cache.set(key, options);
  return options;
}
