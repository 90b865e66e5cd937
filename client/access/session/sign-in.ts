import type { Provider, Providers, Session } from "../../../core/contract/session";
import { settings } from "../../common/settings";
import { anonKey } from "./owner-key";
import { callService } from "./service";
import { adoptSignIn, boot } from "./session";
import { endOwedSession } from "./sign-out";

/** Instead of a session: the account has no password yet, and a link to choose one was mailed. */
interface SetupLinkSent {
  setupLinkSent: true;
}

const post = (path: string, body: object) => callService(path, "POST", body);

async function openSession(path: string, body: object): Promise<Session | SetupLinkSent> {
  // An undelivered sign-out from everywhere would end the new session too. When it fails again, signing in replaces it.
  await endOwedSession().catch(() => {});
  const answer = await callService<{ session: Session } | SetupLinkSent>(path, "POST", body);
  return "setupLinkSent" in answer ? answer : adoptSignIn(answer.session);
}

const running = new Map<string, Promise<unknown>>();

/**
 * Signs in with the token of a mailed link. It works once, so a screen that is drawn twice shares one request, and the
 * session is read first: that may empty the device and load the page again.
 */
function spendLink(path: string, token: string): Promise<unknown> {
  const attempt =
    running.get(token) ??
    boot()
      .then(() => openSession(path, { token, anonOwnerKey: anonKey() }))
      .finally(() => running.delete(token));
  running.set(token, attempt);
  return attempt;
}

/** Makes an account; it is ready when the mailed link was opened. */
export const signUp = (email: string, password: string, displayName: string) =>
  post("/auth/signup", { email, password, displayName, anonOwnerKey: anonKey() });

export const resendConfirmation = (email: string) => post("/auth/resend-confirmation", { email });

export const confirm = (token: string) => spendLink("/auth/confirm", token);

export const signIn = (email: string, password: string) =>
  openSession("/auth/login", { email, password, anonOwnerKey: anonKey() });

export const forgotPassword = (email: string) => post("/auth/password/forgot", { email });

export const sendSignInLink = (email: string) => post("/auth/login-link", { email, anonOwnerKey: anonKey() });

export const consumeSignInLink = (token: string) => spendLink("/auth/login-link/consume", token);

export const resetPassword = (token: string, password: string) =>
  openSession("/auth/password/reset", { token, password });

let offered: Promise<Providers> | null = null;

/** In a browser the app's pages leave for real providers only. */
export const isOpenInBrowser = (state: Providers[Provider]) => state === "real" && !window.ZMMobile?.native;

/** The outside accounts that can be used here, asked for once a page. */
export async function providers(): Promise<Providers> {
  const { platform, native } = window.ZMMobile ?? {};
  if (platform === "ios" && native) return {};
  const all = await offeredProviders();
  if (platform !== "ios") return all;
  return Object.fromEntries(Object.entries(all).filter(([, state]) => isOpenInBrowser(state)));
}

function offeredProviders(): Promise<Providers> {
  offered ??= callService<{ providers?: Providers }>("/auth/providers").then(
    (answer) => answer.providers ?? {},
    // Optional: without an answer the form offers e-mail alone.
    () => ({}),
  );
  return offered;
}

/** The page to come back to from a provider. */
function returnPath(): string {
  if (!location.pathname.startsWith(settings.appPath)) return settings.appPath;
  const toMeeting = new URLSearchParams(location.search).get("route") === "meeting";
  return location.pathname + (toMeeting ? "?route=meeting" : "");
}

/** Leaves for the provider's own sign-in page; `link` connects it to the account that is signed in. */
export async function startOAuth(provider: Provider, { link = false } = {}): Promise<void> {
  if (window.ZMMobile && !isOpenInBrowser((await offeredProviders())[provider]))
    return window.ZMMobile.signIn(provider, { link });
  const query = new URLSearchParams({ provider, next: returnPath(), anon: anonKey(), ...(link && { link: "1" }) });
  location.assign(`${settings.signInService}/auth/oauth/start?${query}`);
}
