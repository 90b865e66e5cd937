import type { Database } from "./engine/database";

/** The latest connection of a meeting; Odalie waits until she is called into it. */
export async function openRoom(
  database: Database,
  room: { id: string; owner_key: string; call_id: string },
): Promise<void> {
  await database.query(
    `insert into voice_rooms (id, owner_key, call_id) values ($1, $2, $3)
     on conflict (id) do update set owner_key = $2, call_id = $3, is_agent_called = false`,
    [room.id, room.owner_key, room.call_id],
  );
}

/** False when nobody is connected to the room. */
export async function callAgentInto(database: Database, roomId: string): Promise<boolean> {
  const called = await database.query("update voice_rooms set is_agent_called = true where id = $1 returning 1", [
    roomId,
  ]);
  return called.length > 0;
}

/** The call that somebody's meeting is held in. */
export async function callInRoom(database: Database, ownerKey: string, roomId: string): Promise<string | undefined> {
  const [room] = await database.query<{ call_id: string }>(
    "select call_id from voice_rooms where owner_key = $1 and id = $2",
    [ownerKey, roomId],
  );
  return room?.call_id;
}

/** Undefined when the connection has ended, or another has taken its place. */
export async function isAgentCalled(database: Database, callId: string): Promise<boolean | undefined> {
  const [room] = await database.query<{ is_agent_called: boolean }>(
    "select is_agent_called from voice_rooms where call_id = $1",
    [callId],
  );
  return room?.is_agent_called;
}

export async function closeRoom(database: Database, callId: string): Promise<void> {
  await database.query("delete from voice_rooms where call_id = $1", [callId]);
}
