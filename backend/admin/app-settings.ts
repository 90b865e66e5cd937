/*
 * Reads the app's shared settings and changes them one at a time. Reads go through a short memory
 * kept for each database. A change takes its turn, is compared with what is stored, writes its one
 * field and drops that memory. Stored and sent values pass the same schema, so the comparison is
 * between like and like.
 */
import { isDeepStrictEqual } from "node:util";
import { z } from "zod";
import { type AppSettings, appSettings } from "../../core/contract/app-settings";
import { rtOfficialConfig } from "../../core/pages/catalogue/catalogue";
import { action, adminAct } from "../actions/action";
import { Refusal } from "../http/refusal";
import { readAppSettings, writeAppSetting } from "../store/app-settings";
import type { Database } from "../store/engine/database";
import { inTurn } from "../store/engine/in-turn";
import { savedMeanwhile } from "./saved-meanwhile";

const DEFAULTS: AppSettings = { iconSet: "v2" };
// A choice of designs never leaves everybody without one.
const cleanSettings = appSettings.extend({ templates: z.unknown().transform(rtOfficialConfig) }).partial();

// Every visible page asks every few seconds. Short enough for a change made through another process.
const REMEMBERED_MS = 2_000;
const remembered = new WeakMap<Database, { settings: AppSettings; until: number }>();

async function currentSettings(database: Database): Promise<AppSettings> {
  const known = remembered.get(database);
  // `performance.now()` does not follow corrections of the system time, so these neither stretch
  // nor cut the two seconds.
  if (known && performance.now() < known.until) return known.settings;
  // What is stored wins over the defaults: without a stored `iconSet` the answer says "v2".
  const settings = { ...DEFAULTS, ...cleanSettings.parse(await readAppSettings(database)) };
  remembered.set(database, { settings, until: performance.now() + REMEMBERED_MS });
  return settings;
}

const AUDIT_LINES: Record<keyof AppSettings, string> = {
  buttonSet: "Button set changed",
  iconSet: "Image style changed",
  templates: "Official templates changed",
  ads: "Advertising changed",
};

const auditLine = (change: object) =>
  Object.entries(AUDIT_LINES)
    .filter(([field]) => field in change)
    .map(([, line]) => line)
    .join(", ");

export const appSettingsActions = [
  action("ce_app_settings", (_, { services }) => currentSettings(services.database)),

  adminAct("ce_app_settings_set", auditLine, ({ replaces, ...change }, { services: { database } }) =>
    inTurn(database, "app settings", async () => {
      const kept = cleanSettings.parse(change);
      const [first, ...more] = Object.entries(kept);
      // No field is refused like two, since the comparison and the write below handle exactly one.
      if (!first || more.length) throw new Refusal(400, "Change one setting at a time.");
      const [field, value] = first;
      const { [field]: stored } = await readAppSettings(database);
      const current = cleanSettings.parse(stored === undefined ? {} : { [field]: stored });
      // A page that sends `replaces` writes only if the stored value is still the one it started
      // from; otherwise the refusal carries the current value. Without `replaces` the change is
      // written unconditionally.
      if (replaces && !isDeepStrictEqual(current, cleanSettings.parse(replaces))) throw savedMeanwhile({ current });
      await writeAppSetting(database, field, value);
      // The next read in this process goes to the database again; other processes follow when
      // their own two seconds are over.
      remembered.delete(database);
      return kept;
    }),
  ),
];
