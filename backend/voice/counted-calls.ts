// Calls that use up the day's minutes, also in meetings.
import type { Services } from "../services";
import { closeCall, countCallSeconds, insertCall, type NewCall } from "../store/voice-calls";
import { type CallPlan, secondsOfCall, startCall } from "./calls";

/** Also while it runs, so that one whose process is killed has still used its minutes. */
const COUNT_EVERY_MS = 15_000;

export async function startCountedCall(
  { database }: Services,
  call: NewCall,
  plan: CallPlan,
): Promise<{ sdp: string }> {
  await insertCall(database, call);
  const counting = setInterval(() => {
    countCallSeconds(database, call.id, secondsOfCall(call.id) ?? 0).catch(console.error);
  }, COUNT_EVERY_MS);
  const close = (seconds: number, reason: string) => {
    clearInterval(counting);
    return closeCall(database, call, { seconds, reason });
  };
  try {
    return await startCall(call.id, {
      ...plan,
      ended(seconds, reason) {
        close(seconds, reason).catch(console.error);
        plan.ended?.(seconds, reason);
      },
    });
  } catch (failure) {
    await close(0, "it could not be connected");
    throw failure;
  }
}
