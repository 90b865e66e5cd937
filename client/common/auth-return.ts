import { isRecord, session } from "./storage";

/** Where a person goes on after signing in, and what they were about to do there. */
export interface AuthReturn {
  route: string;
  intent: string;
  at: number;
}

const KEY = "zm_auth_return";
const VALID_MS = 1_800_000;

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

/** Takes the hand-off, once; an old one is forgotten. */
export function zmTakeAuthReturn(): AuthReturn | null {
  const kept = session.readJson(KEY, isAuthReturn);
  session.remove(KEY);
  return kept?.route && Date.now() - kept.at < VALID_MS ? kept : null;
}
