/*
 * Sends an action through `sendAction` under a time limit. The limit and the request share one
 * abort signal, so running out of time both rejects the caller's promise and tells the request to
 * stop.
 */
import type { ActionName, ActionReply } from "../../core/contract/actions/all";
import { publish } from "../common/surface";
import { ownerKey } from "./session/session";
import { type ActionArguments, replyOf, sendAction } from "./workspace-request";

interface Limit {
  ms: number;
  message: string;
}

const LIMITS: Partial<Record<string, Limit>> = {
  improve: { ms: 180_000, message: "Tailoring took too long. Your saved answers are still here; please retry." },
  tailor_plan: { ms: 60_000, message: "The job-specific plan took too long to load. Please retry." },
};
const USUAL_LIMIT: Limit = {
  ms: 30_000,
  message: "The request took too long. Check your connection and retry.",
};

/**
 * Sends a tailoring action. Its time covers everything up to the answer, waiting for the sign-in included, but not the
 * question for the person's consent.
 */
export async function cvApi<Name extends ActionName>(
  action: Name,
  ...[fields]: ActionArguments<Name>
): Promise<ActionReply<Name>> {
  await window.ZMMobile?.beforeProcessing(action);
  const { ms, message } = LIMITS[action] ?? USUAL_LIMIT;
  const clock = new AbortController();
  // This promise can only reject, so it never wins the race with a value. The rejection brings the
  // limit's own message instead of a general abort error.
  const timeout = new Promise<never>((_, reject) => {
    clock.signal.addEventListener("abort", () => reject(new Error(message)));
  });
  const timer = setTimeout(() => clock.abort(), ms);
  try {
    return replyOf(await Promise.race([timeout, sendAction(action, fields, { signal: clock.signal })]));
  } finally {
    // Runs after failures too. A timer left behind would abort the signal of a request that is
    // already over.
    clearTimeout(timer);
  }
}

export const ZMCV = { api: cvApi, ownerKey };

declare module "../common/surface" {
  interface Surface {
    ZMCV: typeof ZMCV;
  }
}
publish({ ZMCV });
