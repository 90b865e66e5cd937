import { isRecord, session } from "./storage";

/** Where a person goes on after signing in, and what they were about to do there. */
export interface AuthReturn {
  route: string;
  intent: string;
  at: number;
}

const KEY = "zm_auth_return";
export const AUTH_RETURN_VALID_MS = 1_800_000;

/** What was entered in the builder before the sign-in. It is the device's, since a mailed link opens another tab. */
export const ZM_BUILDER_HANDOFF = "zm_builder_handoff";

function isAuthReturn(value: unknown): value is AuthReturn {
  return (
    isRecord(value) &&
    typeof value.route === "string" &&
    typeof value.intent === "string" &&
    typeof value.at === "number"
  );
}

export function zmSetAuthReturn(route: string, intent = ""): void {
  session.writeJson(KEY, { route, intent, at: Date.now() });
}

/** Takes the hand-off, once; an old one is forgotten. With `route`, another route's is left where it is. */
export function zmTakeAuthReturn(route?: string): AuthReturn | null {
  const kept = session.readJson(KEY, isAuthReturn);
  if (route && kept?.route !== route) return null;
  session.remove(KEY);
  return kept?.route && Date.now() - kept.at < AUTH_RETURN_VALID_MS ? kept : null;
}
