import type { ResumeAnswer, ResumeChoiceStatus } from "../../../core/contract/session";
import { ZM_BUILDER_HANDOFF } from "../../common/auth-return";
import { HINT_KEY } from "./account-hint";
import { authState } from "./auth-state";
import { localWorkText } from "./local-work";
import { createGate, pendingChoice } from "./resume-gate";
import { callService } from "./service";
import { SESSION_TOKEN_KEY } from "./session-token";
import { wipeLocal } from "./wipe";

/** Every request to the backend's functions passes here. */
export const gate = createGate();

export const resumeChoiceOpen = () => gate.held();

/** The device's anonymous work that waits for the signed-in person's decision. */
export const pendingResumeChoice = () => (authState.get().account ? pendingChoice.read() : null);

export function resumeChoice(
  action: "status" | ResumeAnswer,
  extra?: { confirm: string },
): Promise<ResumeChoiceStatus> {
  const pending = pendingResumeChoice();
  const about = { anonOwnerKey: pending?.anonKey ?? "", localNew: Boolean(pending?.local) };
  const answered = action !== "status" && pending?.local && { localText: localWorkText() };
  return callService("/auth/resume-choice", "POST", { action, ...about, ...answered, ...extra });
}

/** Ends the choice with the device's work, or without it; then the page has to be loaded again. */
export async function finishResumeChoice(keepLocal: boolean): Promise<void> {
  pendingChoice.remove();
  if (keepLocal) gate.release();
  else {
    await wipeLocal([SESSION_TOKEN_KEY, HINT_KEY, ZM_BUILDER_HANDOFF]);
    gate.renew();
  }
}
