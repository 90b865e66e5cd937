import type { ProofPack, SharedProofPack, ShareLink } from "../../core/contract/proof-pack";
import type { Database } from "./engine/database";

type PackRow = Pick<ProofPack, "id" | "version" | "payload_hash" | "payload"> & { approved_at: Date | null };

/** The newest first. */
export async function packsOfCase(database: Database, caseId: string): Promise<ProofPack[]> {
  const rows = await database.query<PackRow>(
    `select id, version, payload_hash, payload, approved_at from proof_packs
     where opportunity_id = $1 order by version desc`,
    [caseId],
  );
  return rows.map(({ approved_at, ...row }) => ({
    ...row,
    ...(approved_at && { approvedAt: approved_at.toISOString() }),
  }));
}

interface NewPack {
  id: string;
  /** The JSON text that the digest is made of. */
  payload: string;
  payloadHash: string;
  /** The parts of each card that have to stay as they are, by its id. */
  evidence: Readonly<Record<string, object>>;
}

/** Call it in the owner's turn: versions are counted. */
export async function insertPack(database: Database, caseId: string, pack: NewPack, now: Date): Promise<void> {
  await database.query(
    `insert into proof_packs (id, opportunity_id, version, payload, payload_hash, evidence, created_at)
     values ($1, $2, (select coalesce(max(version), 0) + 1 from proof_packs where opportunity_id = $2), $3, $4, $5, $6)`,
    [pack.id, caseId, pack.payload, pack.payloadHash, JSON.stringify(pack.evidence), now],
  );
}

/** A card of the version `pack` is not what it was when the version was made. */
const HAS_CHANGED = `exists (
  select 1 from jsonb_each(pack.evidence) as shown
  where not exists (select 1 from cards where cards.id = shown.key and cards.card::jsonb @> shown.value))`;

export async function hasChangedCard(database: Database, packId: string): Promise<boolean> {
  const changed = await database.query(`select 1 from proof_packs as pack where id = $1 and ${HAS_CHANGED}`, [packId]);
  return changed.length > 0;
}

/** A newer version takes the place of those before it, and their links end. */
export async function approvePack(database: Database, caseId: string, packId: string, now: Date): Promise<void> {
  await database.query("update proof_packs set approved_at = coalesce(approved_at, $2) where id = $1", [packId, now]);
  await database.query(
    `update proof_links set revoked_at = $3 from proof_packs as pack
     where pack.id = pack_id and pack.opportunity_id = $1 and pack.id <> $2 and revoked_at is null`,
    [caseId, packId, now],
  );
}

/** Ends the links to versions with a card that has changed. For good: changing it back revives none. */
export async function endLinksOfChangedCards(database: Database, ownerKey: string): Promise<void> {
  await database.query(
    `update proof_links set revoked_at = now()
     from proof_packs as pack join opportunities on opportunities.id = pack.opportunity_id
     where pack.id = pack_id and owner_key = $1 and revoked_at is null and ${HAS_CHANGED}`,
    [ownerKey],
  );
}

/** The newest first. */
export async function linksOfCase(database: Database, caseId: string): Promise<ShareLink[]> {
  const rows = await database.query<
    Omit<ShareLink, "expires_at" | "revoked_at"> & { expires_at: Date; revoked_at: Date | null }
  >(
    `select link.id, pack_id, expires_at, revoked_at, views, refused
     from proof_links as link join proof_packs as pack on pack.id = pack_id
     where opportunity_id = $1 order by position desc`,
    [caseId],
  );
  return rows.map(({ expires_at, revoked_at, ...row }) => ({
    ...row,
    expires_at: expires_at.toISOString(),
    ...(revoked_at && { revoked_at: revoked_at.toISOString() }),
  }));
}

interface NewLink {
  id: string;
  packId: string;
  tokenHash: string;
  expiresAt: Date;
}

/** False when the same link was made already. */
export async function insertLink(
  database: Database,
  { id, packId, tokenHash, expiresAt }: NewLink,
  now: Date,
): Promise<boolean> {
  const stored = await database.query(
    `insert into proof_links (id, pack_id, token_hash, expires_at, created_at) values ($1, $2, $3, $4, $5)
     on conflict (token_hash) do nothing returning 1`,
    [id, packId, tokenHash, expiresAt, now],
  );
  return stored.length > 0;
}

/** False for one that is not of this case. */
export async function revokeLink(database: Database, caseId: string, id: string, now: Date): Promise<boolean> {
  const revoked = await database.query(
    `update proof_links set revoked_at = coalesce(revoked_at, $3) from proof_packs as pack
     where pack.id = pack_id and pack.opportunity_id = $1 and proof_links.id = $2 returning 1`,
    [caseId, id, now],
  );
  return revoked.length > 0;
}

/** Counts a visit and gives what it may see: null when the link has ended, nothing when there never was one. */
export async function visitLink(
  database: Database,
  tokenHash: string,
  now: Date,
): Promise<{ payload: ProofPack["payload"]; expiresAt: SharedProofPack["expiresAt"] } | null | undefined> {
  const [link] = await database.query<{ works: boolean; payload: ProofPack["payload"]; expires_at: Date }>(
    `update proof_links set
       views = views + case when revoked_at is null and expires_at > $2 then 1 else 0 end,
       refused = refused + case when revoked_at is null and expires_at > $2 then 0 else 1 end
     from proof_packs as pack where pack.id = pack_id and token_hash = $1
     returning revoked_at is null and expires_at > $2 as works, payload, expires_at`,
    [tokenHash, now],
  );
  if (!link) return undefined;
  return link.works ? { payload: link.payload, expiresAt: link.expires_at.toISOString() } : null;
}
