import { useState } from "react";
import { messageOf } from "../../common/texts";

/** Writes the host's notice line; the empty text clears it. */
export type SetError = (text: string) => void;

export const DID_NOT_WORK = "That did not work. Try again.";

/**
 * Work that a person starts: `attempt` clears the notice line, puts a failure there and says whether it went well;
 * `otherwise` is for a failure without words.
 */
export function useWork(setError: SetError, otherwise = DID_NOT_WORK) {
  const [running, setRunning] = useState(0);

  async function attempt(work: () => Promise<unknown>): Promise<boolean> {
    setError("");
    setRunning((count) => count + 1);
    try {
      await work();
      return true;
    } catch (failure) {
      setError(messageOf(failure, otherwise));
      return false;
    } finally {
      setRunning((count) => count - 1);
    }
  }
  return { busy: running > 0, attempt };
}
