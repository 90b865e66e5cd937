import type { AtsVersion } from "../../core/contract/ats";
import type { Database } from "./engine/database";

/** Stands for everybody who has not chosen a version. */
const EVERYBODY = "";

const FIRST_VERSION: AtsVersion = "v2";

/** The version that an owner's checks run in, and the one of everybody without a choice. */
export async function screeningVersions(
  database: Database,
  ownerKey: string,
): Promise<{ version: AtsVersion; global: AtsVersion }> {
  const rows = await database.query<{ owner_key: string; version: AtsVersion }>(
    "select owner_key, version from screening_versions where owner_key in ($1, $2)",
    [ownerKey, EVERYBODY],
  );
  const of = (key: string) => rows.find(({ owner_key }) => owner_key === key)?.version;
  const global = of(EVERYBODY) ?? FIRST_VERSION;
  return { version: of(ownerKey) ?? global, global };
}

export async function chooseVersion(
  database: Database,
  ownerKey: string | "everybody",
  version: AtsVersion,
): Promise<void> {
  await database.query(
    `insert into screening_versions (owner_key, version) values ($1, $2)
     on conflict (owner_key) do update set version = excluded.version`,
    [ownerKey === "everybody" ? EVERYBODY : ownerKey, version],
  );
}
