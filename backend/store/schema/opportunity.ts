/*
 * Builds the tables for application cases and what gathers around them, for replies to repeated
 * requests, and for applications sent outside a case. Deleting a document removes its
 * opportunities, and these take their events, observations and both kinds of review with them. A
 * rescue hangs on a document and on a job application, and ends with whichever goes first. Order
 * matters within the area too: reviews refer to observations, so that table is made before them,
 * and two later steps rewrite and widen the reviews. The documents and job_applications tables
 * must exist beforehand.
 */
import type { Migration } from "./migration";

/**
 * Positions are numbered across a whole table, so those of one case rise but may have gaps: sort
 * by them, do not count with them. A review outlives its observation, with observation_id set to
 * null. Cross-border reviews are keyed by case and revision, so writing revision 3 twice fails
 * unless the writer handles the conflict. The languages step copies an old result R under en, de
 * and th and leaves null as null; a second run would nest the copies, which the record of done
 * steps prevents. In answered_requests, one request_id with other fields has another digest and so
 * gets its own row.
 */
export const opportunitySchema: Migration[] = [
  {
    id: "opportunity-1",
    sql: `
      -- One application: a tailored résumé and its job, as they were when the case was made. It ends with its résumé;
      -- all that gathers around a case refers to it and ends with it.
      create table opportunities (
        id text primary key,
        owner_key text not null,
        document_id text not null references documents on delete cascade,
        run_id text not null,
        job_id text not null,
        status text not null,
        role_title text not null,
        company_name text not null,
        created_at timestamptz not null,
        entry_hash text not null,
        -- json, not jsonb: a digest is made of their texts.
        job json not null,
        resume json not null,
        -- Whole cards, of which the case shows a part.
        cards json not null
      );
      create index opportunities_owner on opportunities (owner_key, created_at);
      create index opportunities_document on opportunities (document_id);

      create table opportunity_events (
        opportunity_id text not null references opportunities on delete cascade,
        position bigint generated always as identity,
        event_type text not null,
        created_at timestamptz not null,
        primary key (opportunity_id, position)
      );

      create table opportunity_observations (
        id text primary key,
        opportunity_id text not null references opportunities on delete cascade,
        position bigint generated always as identity,
        status text not null,
        reason text not null,
        source_url text,
        -- Of the posting that was found; null when none was.
        content_hash text,
        -- Only where it differs from the saved one.
        description text,
        checked_at timestamptz not null
      );
      create index opportunity_observations_case on opportunity_observations (opportunity_id, position);

      create table opportunity_reviews (
        id text primary key,
        opportunity_id text not null references opportunities on delete cascade,
        position bigint generated always as identity,
        status text not null,
        -- The newest observation when it began.
        observation_id text references opportunity_observations on delete set null,
        -- Rises with the rules that decide.
        policy integer not null,
        result json,
        created_at timestamptz not null
      );
      create index opportunity_reviews_case on opportunity_reviews (opportunity_id, position);

      -- What was answered to requests that may come again because their answer got lost.
      create table answered_requests (
        owner_key text not null,
        request_id text not null,
        -- A digest of the action and its fields.
        asked text not null,
        reply json not null,
        until timestamptz not null,
        primary key (owner_key, request_id, asked)
      );
      create index answered_requests_until on answered_requests (until);
    `,
  },
  {
    id: "opportunity-cross-border",
    sql: `
      -- Private: nothing but its own action reads it.
      create table opportunity_cross_border_reviews (
        opportunity_id text not null references opportunities on delete cascade,
        revision integer not null,
        payload json not null,
        -- A digest of the posting as it stood then.
        posting_hash text not null,
        created_at timestamptz not null,
        primary key (opportunity_id, revision)
      );
    `,
  },
  {
    id: "opportunity-rescues",
    sql: `
      -- Applications that were sent outside a case, with what the latest look at each found.
      create table application_rescues (
        id text primary key,
        owner_key text not null,
        application_id text not null references job_applications on delete cascade,
        document_id text not null references documents on delete cascade,
        job_id text not null,
        revision integer not null,
        intake json not null,
        evaluation json,
        created_at timestamptz not null
      );
      create index application_rescues_job on application_rescues (owner_key, job_id, revision);
    `,
  },
  {
    id: "opportunity-reviews-in-three-languages",
    sql: `
      -- From now on a result for each language. The earlier ones say the same in each, in the language of their day.
      update opportunity_reviews set result = json_build_object('en', result, 'de', result, 'th', result)
      where result is not null;
    `,
  },
  {
    id: "opportunity-reviews-overruled",
    sql: `
      -- When its person decided to apply all the same.
      alter table opportunity_reviews add column overruled_at timestamptz;
    `,
  },
];
