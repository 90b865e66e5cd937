/*
 * Builds the storage of the job feed, of the boards it is read from and of what people do with
 * jobs. The foreign keys set the order of writing: the jobs row and the place come first, then the
 * group, then the open_jobs row, and last its board posting. Removing an open_jobs row takes the
 * posting along but leaves the job itself. Applications, matches and bookmarks hold job_id without
 * a foreign key, so they do not depend on the feed or on a jobs row.
 */
import type { Migration } from "./migration";

/**
 * The count in job_groups is a plain column that no constraint ties to open_jobs, so whoever adds,
 * moves or removes an open job must adjust it in the same transaction. If a job turns remote, it
 * changes group: one count goes from 5 to 4, the other from 1 to 2. In both feed indexes number
 * breaks ties, so of two jobs posted at the same moment 7 comes before 9 on every page, and a
 * yearly_pay of 0 sorts last. With fastupdate off, new words go straight into the index, which
 * makes writes dearer but leaves searches no pending list to scan.
 */
export const jobsSchema: Migration[] = [
  {
    id: "jobs-1",
    sql: `
      -- Every job ever seen, also after it left the feed: people keep it, and its description stays readable.
      create table jobs (
        number integer generated always as identity primary key,
        id text not null unique,
        record jsonb not null,
        description text not null
      );

      create table job_places (
        id integer generated always as identity primary key,
        location text not null,
        country text not null,
        words tsvector not null,
        unique (location, country)
      );

      -- Open jobs that agree in everything the feed can be filtered by, and how many there are: the counts beside the
      -- filters are sums over a few thousand of these instead of over every job.
      create table job_groups (
        id integer generated always as identity primary key,
        place_id integer not null references job_places,
        source text not null,
        seniority text not null,
        remote boolean not null,
        freelance boolean not null,
        special boolean not null,
        open_jobs integer not null,
        unique (place_id, source, seniority, remote, freelance, special)
      );

      -- The feed itself, kept narrow so that it can be walked quickly.
      create table open_jobs (
        number integer primary key references jobs on delete cascade,
        group_id integer not null references job_groups,
        posted_at timestamptz not null,
        -- When we first saw it: a page already begun leaves later ones out.
        arrived_at timestamptz not null,
        -- Euros a year, so that pay in different currencies can be ordered; 0 when the posting names none.
        yearly_pay integer not null,
        words tsvector not null
      );
      -- Searches are planned by how common a word is, so all words are counted.
      alter table open_jobs alter column words set statistics 1000;
      create index open_jobs_recent on open_jobs (posted_at desc, number) include (group_id, arrived_at);
      create index open_jobs_pay on open_jobs (yearly_pay desc, posted_at desc, number) include (group_id, arrived_at);
      create index open_jobs_group on open_jobs (group_id);
      create index open_jobs_words on open_jobs using gin (words) with (fastupdate = off);

      -- The words of the feed, so that "buchhalter" also finds "Finanzbuchhalter".
      create table job_words (word text primary key);

      create table job_applications (
        id text primary key,
        owner_key text not null,
        job_id text not null,
        status text not null,
        applied_on timestamptz,
        sent_cv boolean not null,
        link text not null,
        title text not null,
        company text not null,
        unique (owner_key, job_id)
      );

      -- What scoring gave an owner for a job; picks and reports join it later.
      create table job_matches (
        owner_key text not null,
        job_id text not null,
        match jsonb not null,
        scored_at timestamptz not null,
        primary key (owner_key, job_id)
      );
    `,
  },
  { id: "jobs-2", sql: "create index job_matches_age on job_matches (scored_at)" },
  {
    id: "jobs-3",
    sql: `
      -- One row: which table of trades the feed's words were marked by.
      create table job_marking (trades text not null);
    `,
  },
  {
    id: "jobs-4",
    sql: `
      -- How far the reading of each public board has come. A process that dies in the middle leaves the rest to others.
      create table board_readings (
        board text primary key,
        due_at timestamptz not null,
        -- Of the list that is being read: when that began, its next page, how many were read, and whether something in
        -- them could not be.
        begun_at timestamptz,
        next_page text,
        pages integer not null default 0,
        has_gaps boolean not null default false,
        failures integer not null default 0
      );

      -- What stands on which board. It goes with the open job.
      create table board_postings (
        number integer primary key references open_jobs on delete cascade,
        board text not null references board_readings on delete cascade,
        fingerprint text not null,
        seen_at timestamptz not null,
        leaves_at timestamptz not null
      );
      create index board_postings_seen on board_postings (board, seen_at);
      create index board_postings_leave on board_postings (leaves_at);

      -- When each host may be asked again, whichever process asks.
      create table board_hosts (host text primary key, free_at timestamptz not null);
    `,
  },
  {
    id: "jobs-5",
    sql: `
      -- Jobs that have left the feed, and when that was noticed.
      create table closed_jobs (number integer primary key references jobs on delete cascade, since timestamptz not null);
      create index closed_jobs_since on closed_jobs (since);
    `,
  },
  {
    id: "jobs-6",
    sql: `
      -- The jobs that somebody saved. They are the person's, whichever of their résumés is in work.
      create table job_bookmarks (
        owner_key text not null,
        job_id text not null,
        saved_at timestamptz not null,
        primary key (owner_key, job_id)
      );
    `,
  },
];
