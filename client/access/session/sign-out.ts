import type { Session } from "../../../core/contract/session";
import { local } from "../../common/storage";
import { callService } from "./service";

/** Not one of the owner's keys: it has to outlive the wipe that follows a sign-out. */
const OWED_KEY = "zelmora_sign_out";

/** Ends the session at the service, or remembers that this is still to be done. */
export async function endSession(all: boolean): Promise<void> {
  local.writeText(OWED_KEY, all ? "all" : "this");
  await callService("/auth/logout", "POST", { all });
  local.remove(OWED_KEY);
}

/**
 * Delivers a sign-out that the service never received. Without it the next person on this device would be signed in
 * as the last one.
 */
export async function endOwedSession(): Promise<void> {
  const owed = local.readText(OWED_KEY);
  if (owed) await endSession(owed === "all");
}

/** The session of this browser, which is nobody's once a sign-out has been asked for. */
export async function askWhoIsHere(): Promise<Session> {
  await endOwedSession();
  return callService("/auth/session");
}

export const forgetOwedSignOut = () => local.remove(OWED_KEY);
