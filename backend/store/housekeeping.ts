import type { Database } from "./database";

const DAY_MS = 86_400_000;
const MAIL_KEPT_MS = 30 * DAY_MS;

/** Deletes what has run out: sessions, links, counted tries, and mail that never found its way. */
export async function tidyUp(database: Database, now: Date): Promise<void> {
  await database.query("delete from sessions where expires_at < $1", [now]);
  await database.query("delete from mailed_links where expires_at < $1", [now]);
  await database.query("delete from pending_sign_ins where expires_at < $1", [now]);
  await database.query("delete from tries where until < $1", [now]);
  await database.query("delete from mails where created_at < $1", [new Date(now.getTime() - MAIL_KEPT_MS)]);
}
