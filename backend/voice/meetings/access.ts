// Who may enter which meeting, and when.
import type { Context } from "hono";
import { z } from "zod";
import { Refusal } from "../../http/refusal";
import type { Services } from "../../services";
import { callerOf } from "../../sign-in/caller";
import { signedPass, subjectOfPass } from "../../sign-in/signed-pass";
import { type AccountRow, accountWithId } from "../../store/accounts";
import { secretNamed } from "../../store/secrets";
import { type BookingRow, bookingOfInvitation, findBooking } from "../../store/voice-bookings";
import { readVoiceSettings } from "../../store/voice-settings";
import { allowanceOf, minutesUsed } from "../brief";
import { isTestTicketOf } from "../test-ticket";

const MINUTE_MS = 60_000;
const OPEN_BEFORE_MS = 15 * MINUTE_MS;
/** How long the room stays open afterwards. */
export const OPEN_AFTERWARDS_MS = 15 * MINUTE_MS;
/** The page connects at once. */
const ROOM_TOKEN_S = 120;
/**
 * Both the writing and the reading of room tokens need the secret of this name.
 */
const SECRET_NAME = "meeting-rooms";

/**
 * Told apart by their key: `meetingFor` asks whether `testTicket` is in it.
 */
export const meetingRequest = z.union([
  z.object({ invite: z.string().min(40).max(50) }),
  z.object({ testTicket: z.string().min(80).max(4_096) }),
]);

/** A meeting that its visitor may enter now. */
export interface Meeting {
  id: string;
  account: AccountRow;
  timeZone: string;
  closesAt: Date;
  /** An administrator tries her out: nothing is saved. */
  isTest: boolean;
}

/** Only for somebody without a valid sign-in: the page answers it by loading itself anew. */
const signInFirst = () => new Refusal(401, "Sign in to enter your meeting.", { code: "signin_required" });

/**
 * A refused sign-in becomes the 401 that the page knows how to answer. Other failures pass through
 * unchanged, so that a broken database does not send anybody to sign in again.
 */
async function visitorOf(services: Services, c: Context): Promise<AccountRow> {
  const { account } = await callerOf(services, c.req.header("x-zm-auth"), undefined).catch((failure: unknown) => {
    throw failure instanceof Refusal ? signInFirst() : failure;
  });
  if (!account) throw signInFirst();
  return account;
}

/**
 * Looks at the switch first and then at the minutes left today; with exactly 0 seconds left nobody
 * gets in.
 */
async function refuseWhenOff(services: Services, { id, owner_key: ownerKey }: AccountRow): Promise<void> {
  const settings = await readVoiceSettings(services.database, id);
  if (!settings.enabled) throw new Refusal(403, "Meetings are switched off at the moment.");
  const { secondsRemainingToday } = await allowanceOf({ services, ownerKey }, settings);
  if (secondsRemainingToday === 0) throw minutesUsed();
}

/**
 * Has no booking behind it, so the id is made from the account: all tests of one account share it.
 */
const testOf = (account: AccountRow, closesAt: Date): Meeting => ({
  id: `test ${account.id}`,
  account,
  timeZone: "UTC",
  closesAt,
  isTest: true,
});

/**
 * The room outlasts the booked end: a meeting until 10:30 closes at 10:45.
 */
function meetingOf({ id, time_zone, ends_at }: BookingRow, account: AccountRow): Meeting {
  const closesAt = new Date(ends_at.getTime() + OPEN_AFTERWARDS_MS);
  return { id, account, timeZone: time_zone, closesAt, isTest: false };
}

const inAnHour = (now: Date) => new Date(now.getTime() + 60 * MINUTE_MS);

/** The meeting of an invitation or a test ticket, or the reason why its visitor stays outside. */
export async function meetingFor(services: Services, c: Context, asked: z.output<typeof meetingRequest>) {
  const { database, now } = services;
  const account = await visitorOf(services, c);
  if ("testTicket" in asked) {
    if (!(await isTestTicketOf(services, asked.testTicket, account)))
      throw new Refusal(403, "This test has run out. Start a new one from the administration.");
    // Leaves before `refuseWhenOff` and the opening hours, which therefore hold back no test here.
    return testOf(account, inAnHour(now()));
  }
  const booking = await bookingOfInvitation(database, asked.invite);
  if (!booking)
    throw new Refusal(404, "This invitation is not known. Open the link in your latest invitation.", {
      code: "meeting_unknown",
    });
  // Compared by owner key, so the invitation alone is not enough: its visitor must be signed in as
  // the owner of the booking.
  if (booking.owner_key !== account.owner_key)
    throw new Refusal(403, "This meeting belongs to another Zelmora account. Switch to the one that booked it.", {
      code: "meeting_owner_mismatch",
    });
  if (booking.cancelled_at)
    throw new Refusal(410, "This meeting was cancelled. You can book another one.", { code: "meeting_cancelled" });
  // Comes after the checks of the invitation, so that somebody with a wrong or cancelled one
  // learns that first.
  await refuseWhenOff(services, account);
  const meeting = meetingOf(booking, account);
  if (meeting.closesAt <= now())
    throw new Refusal(410, "This meeting is over. You can book another one.", { code: "meeting_over" });
  // For a meeting from 10:00 to 10:30 the room is open from 9:45, that minute included, until just
  // before 10:45.
  const opensAt = new Date(booking.starts_at.getTime() - OPEN_BEFORE_MS);
  if (opensAt > now())
    throw new Refusal(403, "The room opens 15 minutes before your meeting. Come back then.", {
      code: "meeting_not_open",
      opensAt: opensAt.toISOString(),
    });
  return meeting;
}

/** Lets this one person into this one room, for as long as it takes to connect. */
export async function roomToken({ database, now }: Services, { id, account, isTest }: Meeting): Promise<string> {
  const secret = await secretNamed(database, SECRET_NAME);
  // The subject is the account and the booking with a slash between them, as in "a7/b3". A test
  // leaves the second part empty, as in "a7/", and `meetingOfToken` knows it by that.
  return signedPass(secret, `${account.id}/${isTest ? "" : id}`, ROOM_TOKEN_S, now());
}

/**
 * The way back from `roomToken`. The booking is read anew, so a cancellation or a changed time
 * since then counts; the opening hours and the allowance were checked by `meetingFor` and are not
 * checked again.
 */
export async function meetingOfToken({ database, now }: Services, token: string): Promise<Meeting> {
  const subject = subjectOfPass(await secretNamed(database, SECRET_NAME), token, now());
  const [accountId = "", bookingId = ""] = subject?.split("/") ?? [];
  const account = await accountWithId(database, accountId);
  // The hour of a test is counted from this reading, not from when the token was written.
  if (account && !bookingId) return testOf(account, inAnHour(now()));
  const booking = account && (await findBooking(database, account.owner_key, bookingId));
  // A pass without a subject, an unknown booking and a cancelled one all get the same answer.
  if (!booking || booking.cancelled_at) throw new Refusal(403, "This room has closed. Join your meeting again.");
  return meetingOf(booking, account);
}
