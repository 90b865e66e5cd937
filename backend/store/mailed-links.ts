/*
 * Keeps links sent by mail, found by the hash of their token, until they are used once or deleted
 * with the others of their account.
 */
import type { Database } from "./engine/database";

export type LinkPurpose = "confirm" | "reset" | "signin_link";

export async function insertLink(
  database: Database,
  link: { token_hash: string; account_id: string; purpose: LinkPurpose; expires_at: Date },
): Promise<void> {
  await database.query(
    "insert into mailed_links (token_hash, account_id, purpose, expires_at) values ($1, $2, $3, $4)",
    [link.token_hash, link.account_id, link.purpose, link.expires_at],
  );
}

/** Spends a link: of two that come at once, only one gets the account. */
export async function takeLink(
  database: Database,
  tokenHash: string,
  purpose: LinkPurpose,
  now: Date,
): Promise<string | undefined> {
  // Check and removal are one statement, so no second request can slip between them. A wrong
  // purpose or a passed expiry gives undefined and leaves the row; a link expiring exactly now no
  // longer counts.
  const [link] = await database.query<{ account_id: string }>(
    "delete from mailed_links where token_hash = $1 and purpose = $2 and expires_at > $3 returning account_id",
    [tokenHash, purpose, now],
  );
  return link?.account_id;
}

export async function deleteLinksOf(database: Database, accountId: string): Promise<void> {
  await database.query("delete from mailed_links where account_id = $1", [accountId]);
}
