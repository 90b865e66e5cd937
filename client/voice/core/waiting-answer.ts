// What Odalie will save when the person agrees: it can be changed by hand before.
import type { ClientEvent, UnsavedAnswer } from "../../../core/contract/voice-channel";
import { patch, snapshot } from "./call-store";

/** Over the connection that holds the conversation. */
let tell: (event: ClientEvent) => void = () => {};
/** The person has said or done something since it was shown, so it can be theirs. */
let hasReply = false;

export function showWaiting(waitingAnswer: UnsavedAnswer | null, send: typeof tell): void {
  tell = send;
  if (waitingAnswer?.answer !== snapshot().waitingAnswer?.answer) hasReply = false;
  patch({ waitingAnswer });
}

export function replyToWaiting(): void {
  hasReply = true;
}

/** A model or an administrator's test may have written it: it counts as said only when the person has agreed. */
export const agreedAnswer = (): string => (hasReply && snapshot().waitingAnswer?.answer) || "";

export function changeWaiting(answer: string): void {
  const { waitingAnswer } = snapshot();
  if (!waitingAnswer) return;
  replyToWaiting();
  patch({ waitingAnswer: { question: waitingAnswer.question, answer } });
  tell({ type: "session.answer", answer, isAgreed: false });
}

export function agreeToWaiting(answer: string): void {
  replyToWaiting();
  tell({ type: "session.answer", answer, isAgreed: true });
}

/** As if it had been typed. */
export function chooseWaiting(number: number): void {
  tell({ type: "session.input_text", text: `${number}`, isTyped: true });
}
