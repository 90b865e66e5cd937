import type { CallRecord } from "../core/call-record";
import type { MeetingAction } from "../core/call-state";
import { patch } from "../core/call-store";

/** A tool's call that waits for the person's decision. */
interface Proposal {
  answer(result: object): void;
}

/** At most one in the whole page. */
let waiting: Proposal | null = null;

export const waitingProposal = () => waiting;

/** Shows the change to the person. The tool's answer waits until they decide, or until the call is over. */
export function propose(call: CallRecord, action: MeetingAction): Promise<object> {
  patch({ meetingAction: action, meetingStatus: "" });
  return new Promise((resolve) => {
    const own = { answer: resolve };
    waiting = own;
    call.whenOver(() => {
      const error = "The call ended before the meeting change was confirmed. No booking was changed.";
      settleMeetingProposal({ ok: false, cancelled: true, error }, own);
    });
  });
}

/** Answers the waiting tool and takes the card away, unless the proposal was settled before. */
export function settleMeetingProposal(result: object, proposal = waiting): void {
  if (!proposal || proposal !== waiting) return;
  waiting = null;
  patch({ meetingAction: null });
  proposal.answer(result);
}

/** Takes the card away without a decision. */
export const withdrawProposal = (): void => settleMeetingProposal({ ok: true, isWithdrawn: true });
