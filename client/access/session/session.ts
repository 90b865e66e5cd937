import type { AuthState, Session } from "../../../core/contract/session";
import { listen } from "../../common/events";
import { pause } from "../../common/pause";
import { settings } from "../../common/settings";
import { keepHint } from "./account-hint";
import { authState } from "./auth-state";
import { settleOwner } from "./device-owner";
import { openedLink, phoneTicket } from "./opened-link";
import { anonKey } from "./owner-key";
import { applyPreferences } from "./preferences";
import { gate } from "./resume-choice";
import { pendingChoice } from "./resume-gate";
import { ServiceError } from "./service";
import { answerOrder, stillValid } from "./session-clock";
import { sessionToken } from "./session-token";
import { askWhoIsHere, endSession, forgetOwedSignOut } from "./sign-out";

/** A laptop that wakes up needs a moment to find its network. */
const ASK_AGAIN_AFTER_MS = 2_000;

/** Signing out does not wait for a network that has gone: the service is told later. */
const SIGN_OUT_WAIT_MS = 5_000;

const NOBODY: Session = { account: null, caps: [] };

export const signedIn = () => authState.get().account !== null;

export const can = (capability: string) => authState.get().caps.some((held) => held === capability);

/** The key under which the backend keeps the work of who is here now. */
export const ownerKey = () => authState.get().account?.ownerKey ?? anonKey();

function show({ account, caps, accessToken, expiresIn }: Session): void {
  applyPreferences(account);
  keepHint(account);
  // Before anybody hears of the account: their first requests already wait for the choice.
  if (account && pendingChoice.read()) gate.hold();
  else gate.release();
  authState.set({
    ready: true,
    account,
    caps,
    accessToken: accessToken ?? null,
    expiresAt: expiresIn ? Date.now() + expiresIn * 1_000 : 0,
  });
}

const order = answerOrder();
let link = openedLink;

/** Applies what the service said. No answer at all shows the person signed out, but settles nothing. */
async function take(session: Session | null, question: number): Promise<void> {
  if (!order.take(question)) return;
  if (session) {
    if (session.sessionToken || !session.account) await sessionToken.set(session.sessionToken ?? "");
    await settleOwner(session.account, link);
    link = null;
  }
  show(session ?? NOBODY);
}

let taken = Promise.resolve();

/** Answers are applied one after the other: each may have to wait for the device's stores. */
function adopt(session: Session | null, question: number): Promise<void> {
  const adoption = taken.then(() => take(session, question));
  taken = adoption.catch(() => {});
  return adoption;
}

/** Takes over what a sign-in or sign-out has just made true; the link that opened the page is spent by then. */
function adoptChange(session: Session, next: string | null = null): Promise<void> {
  link = next;
  return adopt(session, order.next());
}

export async function adoptSignIn(session: Session): Promise<Session> {
  forgetOwedSignOut();
  await adoptChange(session);
  return session;
}

async function askOnceMore(failure: unknown): Promise<Session> {
  // A service that has answered would only say the same again.
  if (failure instanceof ServiceError && failure.status < 500) throw failure;
  await pause(ASK_AGAIN_AFTER_MS);
  return askWhoIsHere();
}

async function readSession(): Promise<void> {
  const question = order.next();
  const session = await askWhoIsHere()
    .catch(askOnceMore)
    .catch(() => null);
  await adopt(session, question);
}

/** A phone that waits for this browser's sign-in names itself in the address. With the bridge, the page is the phone. */
function completePhoneSignIn(): void {
  if (phoneTicket && !window.ZMMobile && signedIn())
    location.replace(`${settings.signInService}/auth/mobile/complete?ticket=${phoneTicket}`);
}

let booted: Promise<AuthState> | null = null;

/** The shared start of the session. */
export function boot(force = false): Promise<AuthState> {
  if (!booted || force) booted = readSession().then(completePhoneSignIn).then(authState.get);
  return booted;
}

/** A page that the browser brings back from its history may show somebody who has signed out since. */
export function followReturns(): void {
  window.addEventListener("pageshow", ({ persisted }) => {
    if (persisted) void boot(true);
  });
}

/**
 * Somebody whose request was refused may have been signed out, deleted or given another role elsewhere. The page then
 * shows it at once; it asks once, however many requests were refused.
 */
export function followRefusals(): void {
  let isAsking = false;
  listen("zm:refused", async () => {
    if (isAsking || !signedIn()) return;
    isAsking = true;
    await boot(true);
    isAsking = false;
  });
}

let renewal: Promise<void> | null = null;

/** The access token for the backend's functions; empty when nobody is signed in. */
export async function token(): Promise<string> {
  const { account, accessToken, expiresAt } = authState.get();
  if (!account) return "";
  if (accessToken && stillValid(expiresAt, Date.now())) return accessToken;
  renewal ??= readSession().finally(() => {
    renewal = null;
  });
  await renewal;
  return authState.get().accessToken ?? "";
}

/**
 * The header that tells the backend's functions who asks. It comes when the session is known and no résumé choice is
 * pending. A request builds its body after it: only then the owner key is the right one.
 */
export async function headers(_action?: string): Promise<Record<string, string>> {
  if (!authState.get().ready) await boot();
  await gate.passed();
  const accessToken = await token();
  return accessToken ? { "x-zm-auth": accessToken } : {};
}

/**
 * Signs out here, or with `all` in every browser. The device is emptied even when the service cannot be reached, and
 * the page opens `next`, or the app's start: what follows the call may never run.
 */
export async function signOut(all = false, next: string | null = null): Promise<void> {
  await Promise.race([endSession(all).catch(() => {}), pause(SIGN_OUT_WAIT_MS)]);
  // Who signs out leaves nothing behind, not even work that still waited for a decision.
  pendingChoice.remove();
  await adoptChange(NOBODY, next);
}
