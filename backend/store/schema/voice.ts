/*
 * Creates the tables for voice calls, booked meetings and joined rooms, and then lifts a limit
 * that bookings began with. The last step needs the second to have run, since it drops a
 * constraint that was made there.
 */
import type { Migration } from "./migration";

/**
 * The exclusion constraint was given no name, so PostgreSQL formed voice_bookings_tstzrange_excl
 * itself, and the last step drops it by that name. While it stands, two bookings that are not
 * cancelled may not overlap. A tstzrange holds its start but not its end, so 10:00 to 10:30 and
 * 10:30 to 11:00 go together. Afterwards the table accepts overlapping times, and a limit on them
 * has to come from the code that books. The unique pair of owner and request_id stays, so a
 * booking that is sent again meets its first row.
 */
export const voiceSchema: Migration[] = [
  {
    id: "voice-1",
    sql: `
      -- A conversation with Odalie. Its sound is never stored.
      create table voice_calls (
        id text primary key,
        owner_key text not null,
        mode text not null,
        voice text not null,
        started_at timestamptz not null,
        -- Raised while the call runs, so that a page that closes gives back no minutes.
        seconds integer not null default 0,
        -- "" while it runs.
        close_reason text not null default '',
        agenda_total integer not null,
        answers_saved integer not null default 0,
        transcript json not null default '[]'
      );
      create index voice_calls_owner on voice_calls (owner_key, started_at);
    `,
  },
  {
    id: "voice-bookings",
    sql: `
      -- Booked meetings with Odalie. She holds one at a time, whoever booked it and through whichever process.
      create table voice_bookings (
        id text primary key,
        owner_key text not null,
        -- The same booking sent twice is one.
        request_id text not null,
        starts_at timestamptz not null,
        ends_at timestamptz not null,
        time_zone text not null,
        -- Where the invitation goes.
        email text not null,
        -- In the meeting's link.
        invite_token text not null unique,
        -- Counts the invitations, so that a calendar knows the latest.
        sequence integer not null default 0,
        cancelled_at timestamptz,
        unique (owner_key, request_id),
        exclude using gist (tstzrange(starts_at, ends_at) with &&) where (cancelled_at is null)
      );
    `,
  },
  {
    id: "voice-rooms",
    sql: `
      -- Meetings that somebody has joined. The process that holds the connection reads here when Odalie is to come.
      create table voice_rooms (
        id text primary key,
        owner_key text not null,
        call_id text not null,
        is_agent_called boolean not null default false
      );
    `,
  },
  {
    id: "voice-own-calendars",
    sql: `
      -- She is software and meets many people at once: a time is taken for the person alone who booked it.
      alter table voice_bookings drop constraint voice_bookings_tstzrange_excl;
    `,
  },
];
