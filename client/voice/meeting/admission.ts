// Whether this account may enter, and what the page says when it may not.
import { reopen } from "../../access/session/reopen";
import { headers, signOut } from "../../access/session/session";
import { published } from "../../common/surface";
import { messageOf } from "../../common/texts";
import { askMeeting, isAdminTest, linkOf, type MeetingAccess, MeetingRefusal } from "./access";
import type { MeetingStore } from "./state";

/** Who asks the meeting service, and until when the answer matters. */
export interface Visitor {
  access: MeetingAccess;
  headers: Record<string, string>;
  over: AbortSignal;
}

export const REFUSED = "The meeting invitation could not be validated.";

export async function visitor(access: MeetingAccess, over: AbortSignal): Promise<Visitor> {
  return { access, headers: await headers("ce_voice_meeting_authorize"), over };
}

export async function letIn(by: Visitor, store: MeetingStore): Promise<void> {
  const { meeting } = await askMeeting("validate", by, REFUSED);
  store.set({ meetingId: String(meeting?.id ?? "") });
}

interface Refused {
  access: MeetingAccess;
  store: MeetingStore;
}

export function showRefusal(failure: unknown, otherwise: string, { access, store }: Refused): void {
  const refusal = failure instanceof MeetingRefusal ? failure : null;
  // The app empties the device of who was signed in, asks for the sign-in and comes back here.
  if (refusal?.asksForSignIn) reopen(linkOf(access));
  else if (refusal?.opensAt) store.set({ opensAt: refusal.opensAt });
  else store.set({ error: messageOf(failure, otherwise), isMismatch: refusal?.isMismatch ?? false });
}

/** The page still holds it, so the person can come back. */
export function forgetInvitation(access: MeetingAccess | null): void {
  if (!isAdminTest(access)) published("ZMMeetingInvite")?.clear();
}

export const switchAccount = (access: MeetingAccess) => signOut(false, linkOf(access));
