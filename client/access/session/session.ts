import type { Account, AuthState, ResumeAnswer, Session } from "../../../core/contract/session";
import { pause } from "../../common/pause";
import { settings } from "../../common/settings";
import { isRecord, local } from "../../common/storage";
import { initialsOf } from "../../common/texts";
import { authState } from "./auth-state";
import { localWorkSummary } from "./local-work";
import { openedLink } from "./opened-link";
import { anonKey } from "./owner-key";
import { ownerOf, ownerStep } from "./owner-step";
import { applyPreferences } from "./preferences";
import { reopen } from "./reopen";
import { createGate, pendingChoice } from "./resume-gate";
import { callService } from "./service";
import { answerOrder, stillValid } from "./session-clock";
import { SESSION_TOKEN_KEY, sessionToken } from "./session-token";
import { endOwedSession, endSession, forgetOwedSignOut } from "./sign-out";
import { clearOwnedKeys, hasLocalData, wipeLocal } from "./wipe";

const OWNER_KEY = "zm_data_owner";
const HINT_KEY = "zm_account_hint";

/** A laptop that wakes up needs a moment to find its network. */
const ASK_AGAIN_AFTER_MS = 2_000;

/** Signing out does not wait for a network that has gone: the service is told later. */
const SIGN_OUT_WAIT_MS = 5_000;

const NOBODY: Session = { account: null, caps: [] };

/** What the top bar shows of the account until the session is known. */
export interface AccountHint {
  initials: string;
  admin: boolean;
}

const isHint = (value: unknown): value is AccountHint => isRecord(value) && typeof value.initials === "string";

const order = answerOrder();
const gate = createGate();
let wipeRuns = false;
/** Cleared by the first answer: later the link is spent. */
let linkToKeep = openedLink;

/** The local data is on its way out: nobody may write any more of it. */
export const wiping = () => wipeRuns;

export const hint = () => local.readJson(HINT_KEY, isHint);

export const signedIn = () => authState.get().account !== null;

export const can = (capability: string) => authState.get().caps.some((held) => held === capability);

export const ownerKey = () => authState.get().account?.ownerKey ?? anonKey();

/** A device with data but without an owner keeps it for the first account; a fresh one belongs to nobody. */
export function claimFreshDevice(): void {
  if (!local.readText(OWNER_KEY) && !hasLocalData()) local.writeText(OWNER_KEY, "anon");
}

/** Another tab changed the owner, or settled the choice that this one still shows. */
export function followOtherTabs(): void {
  window.addEventListener("storage", ({ key, oldValue, newValue }) => {
    const ownerChanged = key === OWNER_KEY && oldValue && newValue && oldValue !== newValue;
    const choiceSettled = key === pendingChoice.key && !newValue && gate.held();
    if (ownerChanged || choiceSettled) reopen();
  });
}

async function emptyDeviceFor(account: Account | null, link: string | null): Promise<never> {
  wipeRuns = true;
  await wipeLocal([SESSION_TOKEN_KEY]);
  local.writeText(OWNER_KEY, ownerOf(account));
  // Scripts of this page run until the next one arrives; what they still write belongs to the last owner.
  window.addEventListener("pagehide", () => clearOwnedKeys([SESSION_TOKEN_KEY, "zm_owner"]));
  reopen(account ? location.href : (link ?? settings.appPath));
  // Whoever waits for this answer must not go on with the last owner's data in hand.
  return new Promise(() => {});
}

async function settleOwner(account: Account | null): Promise<void> {
  const link = linkToKeep;
  linkToKeep = null;
  const now = ownerOf(account);
  const step = ownerStep(local.readText(OWNER_KEY), now, hasLocalData());
  if (step === "keep") return;
  if (step === "wipe") await emptyDeviceFor(account, link);
  if (step === "ask") pendingChoice.write({ anonKey: anonKey(), local: localWorkSummary(), at: Date.now() });
  local.writeText(OWNER_KEY, now);
}

function show({ account, caps, accessToken, expiresIn }: Session): void {
  applyPreferences(account);
  if (!account) gate.release();
  else if (pendingChoice.read()) gate.hold();
  if (account) {
    const initials = initialsOf(account.displayName || account.email);
    local.writeJson(HINT_KEY, { initials, admin: account.role === "admin" } satisfies AccountHint);
  } else local.remove(HINT_KEY);
  authState.set({
    ready: true,
    account,
    caps,
    accessToken: accessToken ?? null,
    expiresAt: expiresIn ? Date.now() + expiresIn * 1_000 : 0,
  });
}

async function take(session: Session, question: number): Promise<void> {
  if (!order.take(question)) return;
  if (session.sessionToken || !session.account) await sessionToken.set(session.sessionToken ?? "");
  await settleOwner(session.account);
  show(session);
}

/** Answers are applied one after the other; each may have to wait for the device's stores. */
let taken = Promise.resolve();

function adopt(session: Session, question: number): Promise<void> {
  const adoption = taken.then(() => take(session, question));
  taken = adoption.catch(() => {});
  return adoption;
}

/** Takes over what a sign-in or sign-out has just made true. */
async function adoptChange(session: Session): Promise<void> {
  linkToKeep = null;
  await adopt(session, order.next());
}

export async function adoptSignIn(session: Session): Promise<Session> {
  forgetOwedSignOut();
  await adoptChange(session);
  return session;
}

async function askWhoIsHere(): Promise<Session> {
  await endOwedSession();
  return callService<Session>("/auth/session");
}

/** Reads the session. One that cannot be read leaves the local data alone, and the person signed out for now. */
async function readSession(): Promise<void> {
  const question = order.next();
  try {
    const session = await askWhoIsHere().catch(() => pause(ASK_AGAIN_AFTER_MS).then(askWhoIsHere));
    await adopt(session, question);
  } catch {
    if (order.take(question)) show(NOBODY);
  }
}

let booted: Promise<AuthState> | null = null;
let renewal: Promise<void> | null = null;

/** The shared start of the session. */
export function boot(force = false): Promise<AuthState> {
  if (!booted || force) booted = readSession().then(authState.get);
  return booted;
}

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
 * The header that says to the backend's functions who asks. It comes when the session is known and no résumé choice is
 * pending, so a request builds its body after it: only then the owner key is the right one.
 */
export async function headers(_action?: string): Promise<Record<string, string>> {
  if (!authState.get().ready) await boot();
  await gate.passed();
  const accessToken = await token();
  return accessToken ? { "x-zm-auth": accessToken } : {};
}

/** Signs out here, or with `all` in every browser. The device is emptied even when the service cannot be reached. */
export async function signOut(all = false): Promise<void> {
  await Promise.race([endSession(all).catch(() => {}), pause(SIGN_OUT_WAIT_MS)]);
  await adoptChange(NOBODY);
}

export const pendingResumeChoice = () => (signedIn() ? pendingChoice.read() : null);

export const resumeChoiceOpen = () => gate.held();

export function resumeChoice<Reply>(action: "status" | ResumeAnswer, extra?: { confirm: string }): Promise<Reply> {
  const pending = pendingResumeChoice();
  const about = { anonOwnerKey: pending?.anonKey ?? "", localNew: Boolean(pending?.local) };
  return callService<Reply>("/auth/resume-choice", "POST", { action, ...about, ...extra });
}

/** Ends the choice: with the work of this device, or without it. */
export async function finishResumeChoice(keepLocal: boolean): Promise<void> {
  pendingChoice.remove();
  if (keepLocal) {
    gate.release();
    return;
  }
  wipeRuns = true;
  await wipeLocal([SESSION_TOKEN_KEY, HINT_KEY]);
  gate.renew();
}
