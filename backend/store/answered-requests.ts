/*
 * Keeps the reply to a request for a while, so that the same request sent again can be given it.
 * Reading and writing both go by owner, request id and digest together.
 */
import type { Database } from "./engine/database";

interface AskedRequest {
  ownerKey: string;
  requestId: string;
  /** A digest of the action and its fields. */
  asked: string;
}

export async function earlierReply<Reply extends object>(
  database: Database,
  { ownerKey, requestId, asked }: AskedRequest,
  now: Date,
): Promise<Reply | undefined> {
  // A request id reused with other fields has another digest, so it finds nothing.
  const [found] = await database.query<{ reply: Reply }>(
    "select reply from answered_requests where owner_key = $1 and request_id = $2 and asked = $3 and until > $4",
    [ownerKey, requestId, asked, now],
  );
  return found?.reply;
}

export async function rememberReply(
  database: Database,
  { ownerKey, requestId, asked }: AskedRequest,
  reply: object,
  until: Date,
): Promise<void> {
  // A row past its time still holds its key, so the new reply and time overwrite it.
  await database.query(
    `insert into answered_requests (owner_key, request_id, asked, reply, until) values ($1, $2, $3, $4, $5)
     on conflict (owner_key, request_id, asked) do update set reply = excluded.reply, until = excluded.until`,
    [ownerKey, requestId, asked, JSON.stringify(reply), until],
  );
}
