/*
 * Brings the database up to the schema that the program expects: it joins the areas' steps into
 * one list, runs those whose id is not yet recorded, and records them. Order comes from the list
 * of areas and, inside an area, from its array, while the id alone decides whether a step counts
 * as done. So an id must be unique across the areas, and a renamed one would make its step run
 * again.
 */
import type { Database } from "../engine/database";
import { inTurn } from "../engine/in-turn";
import { guardWorkTables } from "../work";
import { accountWorkSchema } from "./account-work";
import { accountsSchema } from "./accounts";
import { adminSchema } from "./admin";
import { appSettingsSchema } from "./app-settings";
import { atsSchema } from "./ats";
import { builderSchema } from "./builder";
import { caseMailSchema } from "./case-mail";
import { caseSharingSchema } from "./case-sharing";
import { closedKeysSchema } from "./closed-keys";
import { designsSchema } from "./designs";
import { documentsSchema } from "./documents";
import { evidenceSchema } from "./evidence";
import { housekeepingSchema } from "./housekeeping";
import { jobsSchema } from "./jobs";
import { linkedInSchema } from "./linkedin";
import { mailSchema } from "./mail";
import { mailboxesSchema } from "./mailboxes";
import type { Migration } from "./migration";
import { modelSchema } from "./model";
import { opportunitySchema } from "./opportunity";
import { resumesSchema } from "./resumes";
import { signInSchema } from "./sign-in";
import { tailoringSchema } from "./tailoring";
import { voiceSchema } from "./voice";
import { workspaceSchema } from "./workspace";

/** Every area's steps. An area may refer to tables of areas before it. */
const AREAS: readonly (readonly Migration[])[] = [
  accountsSchema,
  closedKeysSchema,
  appSettingsSchema,
  mailSchema,
  signInSchema,
  resumesSchema,
  accountWorkSchema,
  atsSchema,
  documentsSchema,
  designsSchema,
  jobsSchema,
  modelSchema,
  workspaceSchema,
  linkedInSchema,
  tailoringSchema,
  builderSchema,
  evidenceSchema,
  mailboxesSchema,
  opportunitySchema,
  caseMailSchema,
  caseSharingSchema,
  voiceSchema,
  adminSchema,
  housekeepingSchema,
];

/** In turn, because two backends may start on one server. */
export async function migrate(database: Database): Promise<void> {
  await inTurn(database, "migrations", async () => {
    // This table cannot be a step of its own, because it is read to find out which steps are due.
    // On later starts the statement changes nothing.
    await database.script(
      "create table if not exists migrations (id text primary key, done_at timestamptz not null default now())",
    );
    // Read inside the turn, so that a backend that had to wait sees what the one before it
    // recorded.
    const done = new Set((await database.query<{ id: string }>("select id from migrations")).map((row) => row.id));
    // flat and filter both keep the order, so a table is there before a later step refers to it.
    // With mail-1 recorded and nothing else of that area, mail-calendar and then mail-unsubscribe
    // run.
    for (const step of AREAS.flat().filter(({ id }) => !done.has(id))) {
      await database.script(step.sql);
      // Comes after the script, so a step that throws is not recorded: the loop ends there, and
      // the step is due again at the next start.
      await database.query("insert into migrations (id) values ($1)", [step.id]);
    }
    // Runs at each start, even when no step was due, and after the loop, so that newly made tables
    // are there for it.
    await guardWorkTables(database);
  });
}
