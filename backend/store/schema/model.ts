import type { Migration } from "./migration";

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
];
