// Each person's meetings with Odalie, who meets many at once. Every change is mailed with a calendar file.
import { randomUUID } from "node:crypto";
import { isFree, isTimeZone, lasting, type Period, startsBetween } from "../../../core/agent/slots";
import { MEETING_MINUTES } from "../../../core/contract/voice-bounds";
import type { VoiceSettings } from "../../../core/contract/voice-settings";
import { DAY_MS } from "../../../core/day";
import type { LanguageCode } from "../../../core/text/language";
import { rateLimit } from "../../http/rate-limits";
import { Refusal } from "../../http/refusal";
import { invite } from "../../mail/meetings";
import type { Services } from "../../services";
import { isEmailAddress } from "../../sign-in/link-requests";
import { newToken } from "../../sign-in/tokens";
import type { AccountRow } from "../../store/accounts";
import {
  type BookingRow,
  bookingOfRequest,
  bookingsEndingAfter,
  changeBooking,
  findBooking,
  inCalendarsTurn,
  insertBooking,
} from "../../store/voice-bookings";
import { readVoiceSettings } from "../../store/voice-settings";

interface Guest {
  services: Services;
  account: AccountRow;
  language: LanguageCode;
}

/** No list of free times reaches further. */
const LONGEST_SEARCH_MS = 31 * DAY_MS;
const FURTHEST_AHEAD_MS = 90 * DAY_MS;
const LONGEST_MEETING_MS = MEETING_MINUTES.most * 60_000;
const MOST_AHEAD = 5;

/** The page then takes a new request id for its next try. */
const timeRefused = (sentence: string) => new Refusal(409, sentence, { code: "cal_rejected" });

const unknownZone = () => new Refusal(400, "This time zone is not known. Choose another one.");
const notFound = () => new Refusal(404, "This meeting is not in your calendar any more. Reload the page.");

async function openSettings({ services, account }: Guest): Promise<VoiceSettings> {
  const settings = await readVoiceSettings(services.database, account.id);
  if (!settings.enabled) throw new Refusal(403, "Meetings are switched off at the moment.");
  return settings;
}

interface Range {
  from: Date;
  to: Date;
  timeZone: string;
}

/** Somebody's times without the meetings that they have already. */
export async function freeStarts(guest: Guest, range: Range): Promise<Date[]> {
  const { meeting_minutes: minutes } = await openSettings(guest);
  const starts = startsWithin(guest.services.now(), minutes, range);
  const taken = await meetingsOf(guest);
  return starts.filter((start) => isFree(lasting(start, minutes), taken));
}

/** When a meeting of so many minutes can begin, whoever asks. */
export function startsWithin(now: Date, minutes: number, { from, to, timeZone }: Range): Date[] {
  if (!isTimeZone(timeZone)) throw unknownZone();
  const first = new Date(Math.max(from.getTime(), now.getTime() + 1));
  const last = new Date(Math.min(to.getTime(), first.getTime() + LONGEST_SEARCH_MS));
  return startsBetween(first, last, { timeZone, minutes });
}

/** The periods that somebody has booked, without the one that is to move. */
async function meetingsOf({ services, account }: Guest, moved?: string): Promise<Period[]> {
  const ahead = await bookingsEndingAfter(services.database, account.owner_key, services.now());
  return ahead.filter(({ id }) => id !== moved).map(({ starts_at, ends_at }) => ({ starts: starts_at, ends: ends_at }));
}

interface Wanted {
  start: Date;
  timeZone: string;
}

/** A time at which somebody can meet her, beside the meetings that they have. */
function timeOf({ start, timeZone }: Wanted, { minutes, now, taken }: { minutes: number; now: Date; taken: Period[] }) {
  if (!isTimeZone(timeZone)) throw unknownZone();
  if (start <= now) throw timeRefused("This time has passed. Choose a later one.");
  if (start.getTime() > now.getTime() + FURTHEST_AHEAD_MS)
    throw timeRefused("Odalie's calendar does not reach that far. Choose an earlier time.");
  if (!startsBetween(start, start, { timeZone, minutes }).length)
    throw timeRefused("No meeting can begin at this minute. Choose one of the free times.");
  const period = lasting(start, minutes);
  if (!isFree(period, taken))
    throw timeRefused("You have another meeting with Odalie at this time. Choose another one.");
  return { starts_at: period.starts, ends_at: period.ends, time_zone: timeZone };
}

const changeCalendar = <Result>({ services, account }: Guest, change: () => Promise<Result>): Promise<Result> =>
  inCalendarsTurn(services.database, account.owner_key, change);

interface NewMeeting extends Wanted {
  /** The same meeting asked for again. */
  requestId: string;
  /** Without one the invitation goes to the account's address. */
  email?: string | undefined;
  /** Of a meeting that was made on an outside booking page, which keeps its own clock. */
  ends?: Date | undefined;
}

/** When a meeting is to be that does not exist yet. */
async function timeOfNew(guest: Guest, wanted: NewMeeting, { meeting_minutes: minutes }: VoiceSettings) {
  const now = guest.services.now();
  const taken = await meetingsOf(guest);
  if (taken.length >= MOST_AHEAD)
    throw new Refusal(409, "You have several meetings ahead already. Cancel one to book another.");
  const { start, ends, timeZone } = wanted;
  if (!ends) return timeOf(wanted, { minutes, now, taken });
  if (!isTimeZone(timeZone)) throw unknownZone();
  if (start <= now || ends <= start || ends.getTime() - start.getTime() > LONGEST_MEETING_MS)
    throw timeRefused("This time cannot be booked. Choose another one.");
  return { starts_at: start, ends_at: ends, time_zone: timeZone };
}

export async function book(guest: Guest, wanted: NewMeeting): Promise<BookingRow> {
  const { services, account } = guest;
  const { database } = services;
  const settings = await openSettings(guest);
  if (settings.scheduler === "off") throw new Refusal(403, "Meetings cannot be booked at the moment.");
  const email = wanted.email || account.email;
  if (!isEmailAddress(email)) throw new Refusal(400, "Enter a complete email address.", { code: "invalid_email" });
  await rateLimit(services, "invitations", account.id);

  return changeCalendar(guest, async () => {
    const before = await bookingOfRequest(database, account.owner_key, wanted.requestId);
    if (before?.cancelled_at) throw timeRefused("This meeting was cancelled. Choose its time again.");
    if (before && before.email === email) return before;
    const booking = before
      ? // The first try came through unnoticed, and the address was corrected since.
        await changeBooking(database, before.id, { email })
      : await insertBooking(database, {
          ...(await timeOfNew(guest, wanted, settings)),
          id: randomUUID(),
          owner_key: account.owner_key,
          request_id: wanted.requestId,
          email,
          invite_token: newToken(),
        });
    if (!booking) throw notFound();
    await invite(guest, "booked", booking, settings.agent_name);
    return booking;
  });
}

/** The meeting keeps its id and its link. */
export async function move(guest: Guest, id: string, wanted: Wanted): Promise<BookingRow> {
  const { services, account } = guest;
  const { database, now } = services;
  const settings = await openSettings(guest);
  await rateLimit(services, "invitations", account.id);
  return changeCalendar(guest, async () => {
    const before = await findBooking(database, account.owner_key, id);
    if (!before || before.cancelled_at || before.ends_at <= now()) throw notFound();
    const taken = await meetingsOf(guest, id);
    const time = timeOf(wanted, { minutes: settings.meeting_minutes, now: now(), taken });
    if (before.starts_at.getTime() === time.starts_at.getTime()) return before;
    const moved = await changeBooking(database, id, time);
    if (!moved) throw notFound();
    await invite(guest, "moved", moved, settings.agent_name);
    return moved;
  });
}

export async function cancel(guest: Guest, id: string): Promise<BookingRow> {
  const { database, now } = guest.services;
  const { agent_name } = await readVoiceSettings(database, guest.account.id);
  return changeCalendar(guest, async () => {
    const before = await findBooking(database, guest.account.owner_key, id);
    if (!before) throw notFound();
    // What is cancelled already is what was asked for.
    if (before.cancelled_at) return before;
    if (before.ends_at <= now()) throw notFound();
    const cancelled = await changeBooking(database, id, { cancelled_at: now() });
    if (!cancelled) throw notFound();
    await invite(guest, "cancelled", cancelled, agent_name);
    return cancelled;
  });
}
