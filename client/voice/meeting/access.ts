// Who may enter which meeting is the meeting service's to say: the page shows it an invitation or a test ticket.
import { reach } from "../../access/reach";
import { readAnswer } from "../../common/answer";
import { testTicketIn } from "../../common/meeting-links";
import { settings } from "../../common/settings";
import { published } from "../../common/surface";

/** What opens a meeting, as the service asks for it. An administrator's test has a ticket and no invitation. */
export type MeetingAccess = { invite: string } | { testTicket: string };

export const isAdminTest = (access: MeetingAccess | null) => access !== null && "testTicket" in access;

export function readAccess(): MeetingAccess | null {
  const testTicket = testTicketIn(new URL(location.href));
  if (testTicket) return { testTicket };
  const invite = published("ZMMeetingInvite")?.read();
  return invite ? { invite } : null;
}

/** Opens the meeting again on a device that has forgotten it. */
export function linkOf(access: MeetingAccess): string {
  const carried = "invite" in access ? `invite=${access.invite}` : `test=${encodeURIComponent(access.testTicket)}`;
  return `${settings.appPath}?route=meeting#${carried}`;
}

/** A ticket that has been read stays out of the history and of pictures of the screen. */
export function hideTestTicket(): void {
  if (testTicketIn(new URL(location.href)))
    history.replaceState(history.state, "", location.pathname + location.search);
}

export class MeetingRefusal extends Error {
  constructor(
    message: string,
    /** Nobody is signed in any more. */
    readonly asksForSignIn: boolean,
    /** The meeting belongs to another account. */
    readonly isMismatch: boolean,
    /** When the room opens, for somebody who is early. */
    readonly opensAt: string | null,
  ) {
    super(message);
  }
}

interface Replies {
  validate: { meeting?: { id?: string } };
  join: { serverUrl: string; token: string };
  start: object;
}

/** One request to the meeting service, as whoever the headers name. */
export async function askMeeting<Path extends keyof Replies>(
  path: Path,
  { access, headers, over }: { access: MeetingAccess; headers: Record<string, string>; over: AbortSignal },
  otherwise: string,
): Promise<Replies[Path]> {
  return postToMeeting(`${settings.meetingService}/${path}`, access, { headers, over }, otherwise);
}

export async function postToMeeting<Reply>(
  address: string,
  body: object,
  { headers, over }: { headers: Record<string, string>; over: AbortSignal },
  otherwise: string,
): Promise<Reply> {
  const response = await reach(address, {
    method: "POST",
    credentials: "same-origin",
    headers: { "Content-Type": "application/json", ...headers },
    body: JSON.stringify(body),
    signal: over,
  });
  const { reply, refusal } = await readAnswer<Reply>(response);
  over.throwIfAborted();
  if (!refusal) return reply;
  const { error, code, authRequired, opensAt } = refusal;
  const asksForSignIn = code === "signin_required" || authRequired === true;
  const isMismatch = code === "meeting_owner_mismatch";
  throw new MeetingRefusal(error || otherwise, asksForSignIn, isMismatch, typeof opensAt === "string" ? opensAt : null);
}
