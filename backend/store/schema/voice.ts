import type { Migration } from "./migration";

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
];
