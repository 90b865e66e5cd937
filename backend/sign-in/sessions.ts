import type { Services } from "../services";
import { insertSession } from "../store/sessions";
import { hashOfToken, newKey, newToken } from "./tokens";

const DAY_MS = 86_400_000;
export const SESSION_LIFETIME_MS = 60 * DAY_MS;

/** Signs one browser in. Its token is given away here and kept only as a hash. */
export async function startSession({ database, now }: Services, accountId: string) {
  const session = { id: newKey("s_"), token: newToken() };
  const created = now();
  await insertSession(database, {
    id: session.id,
    account_id: accountId,
    token_hash: hashOfToken(session.token),
    created_at: created,
    expires_at: new Date(created.getTime() + SESSION_LIFETIME_MS),
  });
  return session;
}
