import { type AuthView, isAuthView, isRoute, type RouteId } from "./routes";

/** Filters of the job list that live in the address while the jobs route shows. */
const JOB_FILTERS = [
  "q",
  "location",
  "country",
  "sources",
  "seniority",
  "last24",
  "remote",
  "freelanceOnly",
  "special",
  "sort",
  "list",
];

const DESKTOP_REQUEST = /^[A-Za-z0-9_-]{20,100}$/;

/** An address without some of its query parameters; fragment and everything else stay. */
export function without(address: URL, ...names: string[]): URL {
  const next = new URL(address);
  // Deleting rewrites the whole query, so an address without the names must come back as it was.
  for (const name of names) if (next.searchParams.has(name)) next.searchParams.delete(name);
  return next;
}

export function withoutFragment(address: URL): URL {
  const next = new URL(address);
  next.hash = "";
  return next;
}

/** The address on a screen: a reload shows that one, and not the one that the address had opened with. */
export function addressOn(route: RouteId, address = new URL(location.href)): URL {
  if (route === "meeting") return address;
  const named = address.searchParams.get("route");
  const rest = route === "jobs" ? address : without(address, ...JOB_FILTERS);
  return isRoute(named) && named !== route ? without(rest, "route") : rest;
}

/** What an address asks for once, besides a screen. */
export interface Errands {
  /** The conversation with Odalie opens. */
  talk: boolean;
  /** The request of a desktop app that waits for this person to sign in; empty for none. */
  desktop: string;
  /** The person comes back from a provider's sign-in, "new" with an account that it has just made. */
  signedIn: "new" | "known" | null;
}

/** Reads the errands of an address, and the address without them: a reload must not run them again. */
export function takeErrands(address: URL): { errands: Errands; rest: URL } {
  const query = address.searchParams;
  const desktop = query.get("desktop") ?? "";
  const errands: Errands = {
    talk: query.get("talk") === "1",
    desktop: DESKTOP_REQUEST.test(desktop) ? desktop : "",
    signedIn: query.has("signed_in") ? (query.get("welcome") === "1" ? "new" : "known") : null,
  };
  const done = [
    ...(errands.talk ? ["talk"] : []),
    ...(errands.desktop ? ["desktop"] : []),
    ...(errands.signedIn ? ["signed_in", "welcome"] : []),
  ];
  return { errands, rest: done.length ? withoutFragment(without(address, ...done)) : address };
}

export interface SignInLink {
  mode: AuthView;
  token: string;
}

/** The sign-in view an address asks for: a mailed link before a plain request. */
export function signInLinkIn(address: URL): SignInLink | null {
  const mailed = { confirm: "confirm", reset: "reset", signin_link: "signinLink" } as const;
  for (const [name, mode] of Object.entries(mailed)) {
    const token = address.searchParams.get(name);
    if (token) return { mode, token };
  }
  const query = address.searchParams;
  // A provider's refusal needs the form that shows it; the account page shows its own.
  const isRefused = query.has("oauth_error") && query.get("route") !== "account";
  const asked = query.get("auth") ?? (isRefused || query.get("route") === "signin" ? "signin" : null);
  return isAuthView(asked) ? { mode: asked, token: "" } : null;
}

/** Shows another address without a new history entry. */
export function rewriteAddress(next: URL): void {
  if (next.href !== location.href) history.replaceState(history.state, "", next);
}
