import type { AtsVersion } from "../../core/contract/ats";
import type { Database } from "./engine/database";

/** Stands for everybody who has not chosen a version. */
const EVERYBODY = "";

export async function chosenVersions(
  database: Database,
  ownerKey: string,
): Promise<{ own?: AtsVersion; everybody?: AtsVersion }> {
  const rows = await database.query<{ owner_key: string; version: AtsVersion }>(
    "select owner_key, version from screening_versions where owner_key in ($1, $2)",
    [ownerKey, EVERYBODY],
  );
  const of = (key: string) => rows.find(({ owner_key }) => owner_key === key)?.version;
  return { own: of(ownerKey), everybody: of(EVERYBODY) };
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
