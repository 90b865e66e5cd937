/*
 * Answers requests around meetings: the schedule with its next booking, the free starts, the list
 * of bookings, and booking, moving or cancelling one. Handlers leave the work to the calendar or
 * the store and turn the row that comes back into a Booking. One of two wrappers does that, and
 * the choice decides whether the link carries the row's invite token: the schedule, a new booking
 * and a moved one have it, the list and a cancellation do not.
 */
import { agendaCounts } from "../../core/agent/agenda";
import type { Booking, VoiceSchedule } from "../../core/contract/voice";
import { bookingMode } from "../../core/contract/voice-settings";
import { action } from "../actions/action";
import { meetingPath } from "../mail/meetings";
import { type BookingRow, bookingsEndingAfter } from "../store/voice-bookings";
import { readVoiceSettings } from "../store/voice-settings";
import { agendaInWork } from "./agenda";
import { allowanceOf } from "./brief";
import { OPEN_AFTERWARDS_MS } from "./meetings/access";
import { book, cancel, freeStarts, move } from "./meetings/calendar";

/**
 * Both times leave as UTC text, which no longer tells the zone, so time_zone goes along.
 */
const bookingOf = ({ id, starts_at, ends_at, time_zone }: BookingRow, meeting_url: string): Booking => ({
  id,
  starts_at: starts_at.toISOString(),
  ends_at: ends_at.toISOString(),
  time_zone,
  meeting_url,
});

/** For the person's own screens. */
const withLink = (row: BookingRow) => bookingOf(row, meetingPath(row.invite_token));
/** A model's service gets no key to the room. */
const withoutInvitation = (row: BookingRow) => bookingOf(row, meetingPath());

export const bookingActions = [
  action("ce_voice_scheduler", async (_, context): Promise<VoiceSchedule> => {
    const { services, ownerKey, account } = context;
    const { database, now } = services;
    const settings = await readVoiceSettings(database, account?.id);
    const { agenda, savedAnswers } = await agendaInWork(context);
    // Reaching back by OPEN_AFTERWARDS_MS also fetches meetings that have already ended; read from
    // now() on, the fallback to the last entry would find none.
    const lately = new Date(now().getTime() - OPEN_AFTERWARDS_MS);
    const bookings = account ? await bookingsEndingAfter(database, ownerKey, lately) : [];
    // Only who has none ahead is still shown the way back into the one that has just ended.
    const next = bookings.find(({ ends_at }) => ends_at > now()) ?? bookings.at(-1);
    return {
      enabled: settings.enabled,
      agentName: settings.agent_name,
      ...agendaCounts(agenda),
      savedAnswers,
      // A meeting belongs to an account.
      mode: account ? bookingMode(settings) : "off",
      ...(settings.cal_link && { calLink: settings.cal_link }),
      meetingMinutes: settings.meeting_minutes,
      ...(await allowanceOf(context, settings)),
      booking: next ? withLink(next) : null,
    };
  }),

  action("ce_voice_slots", async ({ from, to, timeZone }, context) => {
    const starts = await freeStarts(context, { from: new Date(from), to: new Date(to), timeZone });
    return { slots: starts.map((start) => start.toISOString()) };
  }),

  action("ce_voice_booking_list", async (_, { services: { database, now }, ownerKey }) => ({
    bookings: (await bookingsEndingAfter(database, ownerKey, now())).map(withoutInvitation),
  })),

  action("ce_voice_book", async ({ start, end, uid, requestId, email, timeZone }, context) => {
    // Only a request without a requestId may set its own end; otherwise end is dropped. Its id is
    // then made up: uid "u7" gives "outside u7", and without a uid the text of start takes its
    // place.
    const isFromOutside = !requestId;
    const booking = await book(context, {
      start: new Date(start),
      timeZone,
      requestId: requestId ?? `outside ${uid ?? start}`,
      email,
      ...(isFromOutside && end && { ends: new Date(end) }),
    });
    return { booking: withLink(booking) };
  }),

  action("ce_voice_booking_reschedule", async ({ bookingId, start, timeZone }, context) => ({
    booking: withLink(await move(context, bookingId, { start: new Date(start), timeZone })),
  })),

  action("ce_voice_booking_cancel", async ({ id }, context) => ({
    booking: withoutInvitation(await cancel(context, id)),
  })),
];
