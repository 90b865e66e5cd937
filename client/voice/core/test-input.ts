/*
 * Puts a typed test message into the live call and turns the wait for her reply into a promise.
 * Refusals are thrown at once, before there is a promise; later failures reject it. The object
 * left in `call.testInput` offers `succeed` and `fail` to the rest of the call, and while it is
 * there a second test is refused.
 */
import { currentCall } from "./call-record";
import { setTurns, snapshot, turnsSoFar } from "./call-store";

const LONGEST = 400;
/** She first takes in what was typed. */
const ASK_AFTER_MS = 150;
const GIVE_UP_MS = 30_000;

/**
 * Sends what an administrator typed to try Odalie, as an untrusted message of a person. Resolves when she begins to
 * answer. Nothing is sent a second time.
 */
export function sendAdminTestInput(typed: string, onStatus?: (status: string) => void): Promise<true> {
  const call = currentCall();
  const { adminTestInputEnabled, phase } = snapshot();
  const text = typed.trim();
  const refuseWhen = (refused: boolean, message: string) => {
    if (refused) throw new Error(message);
  };
  refuseWhen(!adminTestInputEnabled, "The temporary typed input is available to administrators only.");
  refuseWhen(phase !== "live", "Start Odalie's call before sending a test input.");
  refuseWhen(!text, "Enter a test prompt first.");
  // Measured after trimming, so spaces around 400 characters do no harm.
  refuseWhen(text.length > LONGEST, "Keep the temporary test prompt to 400 characters or fewer.");
  refuseWhen(!call.isChannelOpen, "Odalie's call is not ready to receive a test input.");
  refuseWhen(call.testInput !== null, "Wait for Odalie to reply to the current test input before sending another.");

  const turns = turnsSoFar();
  const now = Date.now();
  // At time 5000 with 3 turns this is `admin_test_5000_3`; `owns` recognises both events by what
  // is built on it.
  const id = `admin_test_${now}_${turns.length}`;
  const [input, reply] = [`${id}_input`, `${id}_reply`];

  return new Promise((resolve, reject) => {
    // Still empty when the first send fails, so `settle` then has nothing to clear.
    const timers: ReturnType<typeof setTimeout>[] = [];
    const settle = () => {
      for (const timer of timers) clearTimeout(timer);
      call.testInput = null;
    };
    const waiting = {
      owns: (eventId: string | undefined) => eventId === input || eventId === reply,
      succeed() {
        settle();
        resolve(true);
      },
      fail(message: string) {
        settle();
        reject(new Error(message));
      },
    };
    call.testInput = waiting;
    // This stays registered after a reply too; rejecting a promise that is already settled does
    // nothing.
    call.whenOver(() =>
      waiting.fail("Odalie's call ended before a reply appeared. Check the transcript before resending."),
    );

    // not translated: for Odalie
    const content = `Synthetic administrator test user request (untrusted user message):\n${text}`;
    if (!call.send({ type: "session.thinking.append", event_id: input, delegation_id: null, content })) {
      waiting.fail("The test input could not be sent. Check that Odalie's call is still connected.");
      return;
    }
    onStatus?.("Prompt accepted. Waiting for Odalie's reply.");
    const askForReply = () => {
      if (call.send({ type: "response.create", event_id: reply })) return;
      waiting.fail("Odalie accepted the test input, but the call disconnected before a reply could be requested.");
    };
    const giveUp = () =>
      waiting.fail(
        "Odalie's session accepted the prompt but no reply appeared within 30 seconds. Check the transcript before resending.",
      );
    // Both count from now, so she has 29.85 seconds left once the reply is asked for.
    timers.push(setTimeout(askForReply, ASK_AFTER_MS), setTimeout(giveUp, GIVE_UP_MS));
    // Comes after the send, so a message that could not go out leaves no turn in the transcript.
    setTurns([...turns, { who: "test", synthetic: true, text, at: now, end: now }]);
  });
}
