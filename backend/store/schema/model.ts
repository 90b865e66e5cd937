/*
 * Sets up two tables around the language model, a log of its calls and a store of wordings, and
 * indexes both by age as well as by owner.
 */
import type { Migration } from "./migration";

/**
 * An owner can have a digest once in model_wordings, so a row whose wording is still null already
 * holds the place of its answer. Neither table declares a foreign key, so no cascade written here
 * removes their rows.
 */
export const modelSchema: Migration[] = [
  {
    id: "model-1",
    sql: `
      -- One row a call of the language model. Its prompt holds the owner's texts, so it goes with their work.
      create table model_calls (
        id bigint generated always as identity primary key,
        owner_key text not null,
        run_id text not null,
        created_at timestamptz not null,
        trace json not null
      );
      create index model_calls_owner on model_calls (owner_key, run_id);
      create index model_calls_age on model_calls (created_at);
    `,
  },
  {
    id: "model-wordings",
    sql: `
      create table model_wordings (
        owner_key text not null,
        -- A digest of text and task.
        key text not null,
        created_at timestamptz not null,
        -- Null until the model has answered.
        wording json,
        primary key (owner_key, key)
      );
      create index model_wordings_age on model_wordings (created_at);
    `,
  },
];
