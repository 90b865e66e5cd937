import type { LanguageCode } from "../../core/text/language";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { deleteInvitations, insertMail } from "../store/mails";
import { type BookingRow, cancelBookingsAhead } from "../store/voice-bookings";
import { readVoiceSettings } from "../store/voice-settings";
import { invitationMail, type Occasion } from "./invitations";
import { letterLanguage } from "./letters";

export const meetingPath = (invitation?: string) =>
  `/zelmora/?route=meeting${invitation ? `#invite=${invitation}` : ""}`;

/** Tells the guest's calendar about a new, moved or cancelled meeting. */
export async function invite(
  { services, language }: { services: Services; language: LanguageCode },
  occasion: Occasion,
  booking: BookingRow,
  agentName: string,
): Promise<void> {
  const { settings, database, now } = services;
  const meeting = {
    id: booking.id,
    sequence: booking.sequence,
    starts: booking.starts_at,
    ends: booking.ends_at,
    timeZone: booking.time_zone,
    email: booking.email,
    link: settings.pageOrigin + meetingPath(booking.invite_token),
    agentName,
  };
  const mail = invitationMail(occasion, meeting, { language, mailFrom: settings.mailFrom, now: now() });
  await insertMail(database, mail, now());
}

/** Before somebody's work is deleted: invitations that still wait go, and their calendar would go on to remind them of a meeting that nobody knows. */
export async function callOffMeetings(services: Services, { id, owner_key, preferences }: AccountRow): Promise<void> {
  const { database, now } = services;
  const language = letterLanguage(preferences.language);
  await deleteInvitations(database, owner_key);
  const { agent_name } = await readVoiceSettings(database, id);
  for (const booking of await cancelBookingsAhead(database, owner_key, now()))
    await invite({ services, language }, "cancelled", booking, agent_name);
}
