import { base64Url, randomBytes } from "../../common/random";
import { settings } from "../../common/settings";
import { isRecord, parseRecord } from "../../common/storage";
import { postJson } from "../post-json";
import { acceptedLink } from "./auth-links";
import type { PhoneShell } from "./phone-shell";
import type { SecureStore } from "./secure-store";

const VALID_MS = 600_000;

/** A provider sign-in that was opened in the in-app browser and waits for its deep link. */
interface PendingSignIn {
  verifier: string;
  state: string;
  at: number;
}

function readPending(text: string): PendingSignIn | undefined {
  const { verifier, state, at } = parseRecord(text);
  return typeof verifier === "string" && typeof state === "string" && typeof at === "number"
    ? { verifier, state, at }
    : undefined;
}

/** Opens the provider's page in the in-app browser; the answer comes back as a deep link. PKCE with S256. */
export async function startProviderSignIn(
  shell: PhoneShell | undefined,
  store: SecureStore,
  provider: string,
  link: boolean,
): Promise<void> {
  if (!shell) {
    throw new Error("Browser sign-in is available in the installed Android app. Use email sign-in for this preview.");
  }
  if (shell.platform === "ios" || link) {
    throw new Error("Use your email and password or an email sign-in link in this app.");
  }
  const pending: PendingSignIn = {
    verifier: base64Url(randomBytes(48)),
    state: base64Url(randomBytes(32)),
    at: Date.now(),
  };
  const digest = await crypto.subtle.digest("SHA-256", new TextEncoder().encode(pending.verifier));
  await store.write("oauth", JSON.stringify(pending));
  const query = new URLSearchParams({
    provider,
    state: pending.state,
    challenge: base64Url(new Uint8Array(digest)),
    anon: window.ZMAuth?.anonKey() ?? "",
  });
  await shell.Browser.open({ url: `${settings.signInService}/auth/mobile/start?${query}` });
}

/** Trades the provider's code for a session token, once. */
async function exchange(code: string, verifier: string): Promise<string> {
  const address = `${settings.signInService}/auth/mobile/exchange`;
  const { reply, refusal } = await postJson(address, { code, verifier });
  const token = !refusal && isRecord(reply.session) ? reply.session.sessionToken : undefined;
  if (typeof token === "string" && token) return token;
  throw new Error(refusal?.error || "Sign-in could not be completed.");
}

/**
 * Opens a confirmation, reset or sign-in link, or finishes a provider sign-in.
 * Gives the address at which the app page goes on.
 */
export async function followAuthLink(shell: PhoneShell | undefined, store: SecureStore, text: string): Promise<string> {
  const link = acceptedLink(text, settings);
  if (!link) throw new Error("Use a Zelmora confirmation, password reset, or sign-in link.");
  if (link.kind === "email") return `/zelmora/index.html?${link.query}`;

  const pending = readPending(await store.read("oauth"));
  if (!pending || Date.now() - pending.at > VALID_MS || link.state !== pending.state) {
    throw new Error("This sign-in has expired. Please try again.");
  }
  await store.write("session", await exchange(link.code, pending.verifier));
  await store.write("oauth", "");
  await shell?.Browser.close().catch(() => {}); // iOS and some Android browsers close by themselves
  return "/zelmora/index.html?route=account";
}
