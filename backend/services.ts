import type { Proofreader } from "../core/wording/proofread";
import type { Settings } from "./settings";
import type { Database } from "./store/engine/database";
import { migrate } from "./store/schema/migrations";
import { shipRules } from "./store/screening-rules/rules";
import { secretNamed } from "./store/secrets";

/** What every part of the backend works with. Handed down, never global, so that a test brings its own. */
export interface Services {
  settings: Settings;
  database: Database;
  /** Proves the access tokens of this installation. */
  tokenSecret: string;
  now(): Date;
  /** Word lists and grammar; without them only our own rules are kept. */
  proofreader: Proofreader | null;
}

export async function startServices(settings: Settings, database: Database, now = () => new Date()): Promise<Services> {
  await migrate(database);
  await shipRules(database, now());
  return { settings, database, tokenSecret: await secretNamed(database, "access-tokens"), now, proofreader: null };
}
