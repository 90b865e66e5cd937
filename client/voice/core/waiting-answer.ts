// What Odalie will save when the person agrees: it can be changed by hand before.
import type { ClientEvent, UnsavedAnswer } from "../../../core/contract/voice-channel";
import { patch, snapshot } from "./call-store";

/** Over the connection that holds the conversation. */
let tell: (event: ClientEvent) => void = () => {};

export function showWaiting(waitingAnswer: UnsavedAnswer | null, send: typeof tell): void {
  tell = send;
  patch({ waitingAnswer });
}

export function changeWaiting(answer: string): void {
  const { waitingAnswer } = snapshot();
  if (!waitingAnswer) return;
  patch({ waitingAnswer: { ...waitingAnswer, answer } });
  tell({ type: "session.answer", answer, isAgreed: false });
}

export const agreeToWaiting = (answer: string) => tell({ type: "session.answer", answer, isAgreed: true });
