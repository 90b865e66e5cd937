import type { JobToTailor } from "../../core/contract/jobs";
import { isRecord, local, session } from "./storage";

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

const PLACE = "zm_auth_place";

/** The screen that somebody left to sign in, with what they searched for there. */
interface SignInPlace {
  route: string;
  query: string;
  /** The job whose tailored résumé was open there. */
  job?: JobToTailor;
  at: number;
}

const isPlace = (value: unknown): value is SignInPlace =>
  isRecord(value) && typeof value.route === "string" && typeof value.query === "string" && typeof value.at === "number";

/** The device's, since a mailed link opens another tab. Nobody has begun anything on an empty start page. */
export function keepSignInPlace(job?: JobToTailor): void {
  const route = local.readText("zm_route") ?? "home";
  if (route === "home" && local.readText("zm_resume") !== "1") return;
  local.writeJson(PLACE, { route, query: location.search, job, at: Date.now() });
}

/** Takes the place, once; an old one is forgotten. */
export function takeSignInPlace(): SignInPlace | null {
  const kept = local.readJson(PLACE, isPlace);
  local.remove(PLACE);
  return kept && Date.now() - kept.at < AUTH_RETURN_VALID_MS ? kept : null;
}

/** Whatever somebody was about to do when they went to sign in. */
export interface WaitingWork {
  handOff: AuthReturn | null;
  /** The guided steps were asked for the package; they take that up themselves. */
  hasPackage: boolean;
  place: SignInPlace | null;
}

export const takeWaitingWork = (): WaitingWork => ({
  handOff: zmTakeAuthReturn(),
  hasPackage: local.readText("zm_wiz_auth_package") !== null,
  place: takeSignInPlace(),
});
