/** Links of mails and other apps: what they carry would be lost with a plain return to the start page. */
const LINK_PARAMETERS = ["confirm", "reset", "signin_link", "auth", "desktop"];
const LINK_FRAGMENTS = ["invite", "test"];

function carriesLink({ searchParams, hash }: URL): boolean {
  const fragment = new URLSearchParams(hash.slice(1));
  return LINK_PARAMETERS.some((name) => searchParams.has(name)) || LINK_FRAGMENTS.some((name) => fragment.has(name));
}

/** Read before the app takes invitations and tokens out of the address. */
const openedAt = new URL(location.href);

/** The mailed or shared link with which this page was opened. */
export const openedLink = carriesLink(openedAt) ? openedAt.href : null;

/** Names a phone's sign-in that is to be completed in this browser. */
export const phoneTicket = openedAt.searchParams.get("mobile_ticket")?.match(/^[\w-]{43}$/)?.[0];
