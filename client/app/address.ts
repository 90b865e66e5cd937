import { type AuthView, isAuthView } from "./routes";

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
];

const INVITE = /^[A-Za-z0-9_-]{40,50}$/;
const DESKTOP_REQUEST = /^[A-Za-z0-9_-]{20,100}$/;
const TEST_TICKET_LENGTH = { least: 80, most: 4_096 };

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

export const withoutJobFilters = (address: URL): URL => without(address, "route", ...JOB_FILTERS);

export function asksForTalk(address: URL): boolean {
  return address.searchParams.get("talk") === "1";
}

function fragmentValue(address: URL, name: string): string {
  return new URLSearchParams(address.hash.slice(1)).get(name) ?? "";
}

export function inviteIn(address: URL): string {
  const invite = fragmentValue(address, "invite");
  return INVITE.test(invite) ? invite : "";
}

export function isMeetingLink(address: URL): boolean {
  const { length } = fragmentValue(address, "test");
  return inviteIn(address) !== "" || (length >= TEST_TICKET_LENGTH.least && length <= TEST_TICKET_LENGTH.most);
}

export function desktopRequestIn(address: URL): string {
  const request = address.searchParams.get("desktop") ?? "";
  return DESKTOP_REQUEST.test(request) ? request : "";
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
  const asked = address.searchParams.get("auth");
  return isAuthView(asked) ? { mode: asked, token: "" } : null;
}

/** Shows another address without a new history entry. */
export function rewriteAddress(next: URL): void {
  if (next.href !== location.href) history.replaceState(history.state, "", next);
}
