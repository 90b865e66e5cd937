/*
 * Stores booked meetings and finds them by owner, by request or by invitation. A cancelled meeting
 * keeps its row and gets a time in `cancelled_at`. Every update here also raises `sequence`, so a
 * later state of a meeting has a higher number than an earlier one. The queries do not wait for
 * each other by themselves: a caller that reads the meetings and then writes by what it saw should
 * do both inside `inCalendarsTurn`.
 */
import type { Database } from "./engine/database";
import { inTurn } from "./engine/in-turn";

/** A booked meeting with Odalie. */
export interface BookingRow {
  id: string;
  owner_key: string;
  starts_at: Date;
  ends_at: Date;
  time_zone: string;
  /** Where the invitation went. */
  email: string;
  invite_token: string;
  /**
   * Goes up by one with each change or cancellation; a new booking gets the column's default.
   */
  sequence: number;
  cancelled_at: Date | null;
}

type Time = Pick<BookingRow, "starts_at" | "ends_at" | "time_zone">;

/**
 * Used for `select` and `returning` alike, so reads and writes hand back the same full row. A
 * field added to `BookingRow` has to be added here too.
 */
const COLUMNS = "id, owner_key, starts_at, ends_at, time_zone, email, invite_token, sequence, cancelled_at";

/** Changes of one person's meetings, one after the other. */
export const inCalendarsTurn = <Result>(
  database: Database,
  ownerKey: string,
  work: () => Promise<Result>,
): Promise<Result> => inTurn(database, `voice-calendar ${ownerKey}`, work);

export async function insertBooking(
  database: Database,
  booking: Omit<BookingRow, "sequence" | "cancelled_at"> & { request_id: string },
): Promise<BookingRow | undefined> {
  const [row] = await database.query<BookingRow>(
    `insert into voice_bookings (id, owner_key, request_id, starts_at, ends_at, time_zone, email, invite_token)
     values ($1, $2, $3, $4, $5, $6, $7, $8) returning ${COLUMNS}`,
    [
      booking.id,
      booking.owner_key,
      booking.request_id,
      booking.starts_at,
      booking.ends_at,
      booking.time_zone,
      booking.email,
      booking.invite_token,
    ],
  );
  return row;
}

export async function bookingOfRequest(
  database: Database,
  ownerKey: string,
  requestId: string,
): Promise<BookingRow | undefined> {
  // Finds what `insertBooking` stored under this request id, so a repeated request can be answered
  // with its first booking.
  const [row] = await database.query<BookingRow>(
    `select ${COLUMNS} from voice_bookings where owner_key = $1 and request_id = $2`,
    [ownerKey, requestId],
  );
  return row;
}

export async function findBooking(database: Database, ownerKey: string, id: string): Promise<BookingRow | undefined> {
  const [row] = await database.query<BookingRow>(
    `select ${COLUMNS} from voice_bookings where owner_key = $1 and id = $2`,
    [ownerKey, id],
  );
  return row;
}

/** Whoever booked it. */
export async function bookingOfInvitation(database: Database, invitation: string): Promise<BookingRow | undefined> {
  // No owner key is asked for: the token alone picks the booking, and the row tells whose it is.
  const [row] = await database.query<BookingRow>(`select ${COLUMNS} from voice_bookings where invite_token = $1`, [
    invitation,
  ]);
  return row;
}

/** Somebody's meetings that have not ended by then, the next one first. */
export function bookingsEndingAfter(database: Database, ownerKey: string, time: Date): Promise<BookingRow[]> {
  // A meeting that is under way still counts. One from 10:00 to 10:30 is listed at 10:15 and no
  // longer at 10:30, as the comparison is strict.
  return database.query(
    `select ${COLUMNS} from voice_bookings
     where owner_key = $1 and cancelled_at is null and ends_at > $2 order by starts_at`,
    [ownerKey, time],
  );
}

/** Each change is a new invitation to the same meeting. */
export async function changeBooking(
  database: Database,
  id: string,
  change: Partial<Time & Pick<BookingRow, "email" | "cancelled_at">>,
): Promise<BookingRow | undefined> {
  // Fields left out or null keep their stored value, so a cancellation cannot be undone here by
  // passing null. The sequence rises even when no field is given. An unknown id updates nothing
  // and gives undefined.
  const [row] = await database.query<BookingRow>(
    `update voice_bookings set
       starts_at = coalesce($2, starts_at), ends_at = coalesce($3, ends_at), time_zone = coalesce($4, time_zone),
       email = coalesce($5, email), cancelled_at = coalesce($6, cancelled_at), sequence = sequence + 1
     where id = $1 returning ${COLUMNS}`,
    [
      id,
      change.starts_at ?? null,
      change.ends_at ?? null,
      change.time_zone ?? null,
      change.email ?? null,
      change.cancelled_at ?? null,
    ],
  );
  return row;
}

/** Cancels all that have not ended by now, and tells which they were. */
export function cancelBookingsAhead(database: Database, ownerKey: string, now: Date): Promise<BookingRow[]> {
  // Meetings cancelled before are skipped, which keeps their first time and their sequence. A
  // second call therefore returns only what was booked since. The rows come in no set order.
  return database.query(
    `update voice_bookings set cancelled_at = $2, sequence = sequence + 1
     where owner_key = $1 and cancelled_at is null and ends_at > $2 returning ${COLUMNS}`,
    [ownerKey, now],
  );
}
