import "../../common/window";
import { local } from "../../common/storage";

/** Where a page without the phone bridge keeps the session token. */
export const SESSION_TOKEN_KEY = "zm_session";

/** The token that the sign-in service gave this device: with the phone bridge in its secure store. */
export const sessionToken = {
  async get(): Promise<string> {
    return window.ZMMobile ? window.ZMMobile.session.get() : (local.readText(SESSION_TOKEN_KEY) ?? "");
  },
  async set(token: string): Promise<void> {
    // Optional: a store that fails costs a sign-in at the next start, no more; the service has ended a removed session.
    if (window.ZMMobile) await window.ZMMobile.session.set(token).catch(() => {});
    else local.keep(SESSION_TOKEN_KEY, token);
  },
};
