import type { Database } from "./database";
import { inTurn } from "./in-turn";
import { accountWorkSchema } from "./schema/account-work";
import { accountsSchema } from "./schema/accounts";
import { administrationSchema } from "./schema/administration";
import { appSettingsSchema } from "./schema/app-settings";
import { atsSchema } from "./schema/ats";
import { documentsSchema } from "./schema/documents";
import { jobsSchema } from "./schema/jobs";
import { mailSchema } from "./schema/mail";
import { resumesSchema } from "./schema/resumes";
import { signInSchema } from "./schema/sign-in";

/** One step of the schema. It runs once, so a step that has been released never changes: add another. */
export interface Migration {
  id: string;
  sql: string;
}

/** Every area's steps. An area may refer to tables of areas before it. */
const AREAS: readonly (readonly Migration[])[] = [
  accountsSchema,
  appSettingsSchema,
  mailSchema,
  signInSchema,
  administrationSchema,
  resumesSchema,
  accountWorkSchema,
  atsSchema,
  documentsSchema,
  jobsSchema,
];

/** In turn, because two backends may start on one server. */
export async function migrate(database: Database): Promise<void> {
  await inTurn(database, "migrations", async () => {
    await database.script(
      "create table if not exists migrations (id text primary key, done_at timestamptz not null default now())",
    );
    const done = new Set((await database.query<{ id: string }>("select id from migrations")).map((row) => row.id));
    for (const step of AREAS.flat().filter(({ id }) => !done.has(id))) {
      await database.script(step.sql);
      await database.query("insert into migrations (id) values ($1)", [step.id]);
    }
  });
}
