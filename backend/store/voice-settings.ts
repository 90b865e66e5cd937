import { EVERYBODY } from "../../core/contract/voice-bounds";
import { type SavedVoiceSettings, type VoiceSettings, voiceSettings } from "../../core/contract/voice-settings";
import type { Database } from "./engine/database";

/** What holds for an account's calls: its own record, else the one for everybody. Without an account, the latter. */
export async function readVoiceSettings(database: Database, accountId?: string): Promise<SavedVoiceSettings> {
  const [saved] = await database.query<{ settings: unknown; revision: number }>(
    "select settings, revision from voice_settings where scope in ($1, $2) order by scope = $1 limit 1",
    [EVERYBODY, accountId ?? EVERYBODY],
  );
  return { ...voiceSettings.parse(saved?.settings ?? {}), revision: saved?.revision ?? 0 };
}

/** The scope is `EVERYBODY` or an account's id. */
export async function writeVoiceSettings(
  database: Database,
  scope: string,
  settings: VoiceSettings,
): Promise<SavedVoiceSettings> {
  const [saved] = await database.query<{ revision: number }>(
    `insert into voice_settings (scope, account_id, settings, revision) values ($1, nullif($1, $2), $3, 1)
     on conflict (scope) do update set settings = excluded.settings, revision = voice_settings.revision + 1
     returning revision`,
    [scope, EVERYBODY, JSON.stringify(settings)],
  );
  return { ...settings, revision: saved?.revision ?? 1 };
}

/** Whether an account tries settings of its own. */
export async function hasOwnVoiceSettings(database: Database, accountId: string): Promise<boolean> {
  return (await database.query("select from voice_settings where scope = $1", [accountId])).length > 0;
}

export async function deleteOwnVoiceSettings(database: Database, accountId: string): Promise<void> {
  await database.query("delete from voice_settings where scope = $1", [accountId]);
}
