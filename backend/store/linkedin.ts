/*
 * Keeps three stages of LinkedIn work: an uploaded draft, the profile its owner confirmed, and an
 * audit that belongs to one resume. Each write is an upsert, so an owner has at most one draft and
 * one profile, and a resume at most one audit. Confirming a profile leaves the draft where it is;
 * removing it takes a separate call.
 */
import type { ConfirmedLinkedInProfile, LinkedInDraft, LinkedInUpdatePack } from "../../core/contract/linkedin";
import type { Database } from "./engine/database";

interface KeptLinkedIn {
  profile: ConfirmedLinkedInProfile;
  text: string;
}

/** The profile that an owner has confirmed. */
export async function linkedInOf(database: Database, ownerKey: string): Promise<KeptLinkedIn | undefined> {
  const [kept] = await database.query<KeptLinkedIn>(
    "select profile, text from linkedin_profiles where owner_key = $1",
    [ownerKey],
  );
  return kept;
}

/**
 * Confirming again overwrites profile, text and time in the same row, so the earlier profile is
 * gone.
 */
export async function keepLinkedIn(
  database: Database,
  ownerKey: string,
  { profile, text }: KeptLinkedIn,
  now: Date,
): Promise<void> {
  await database.query(
    `insert into linkedin_profiles (owner_key, profile, text, confirmed_at) values ($1, $2, $3, $4)
     on conflict (owner_key) do update set profile = $2, text = $3, confirmed_at = $4`,
    [ownerKey, JSON.stringify(profile), text, now],
  );
}

/** The comparison is not kept: it is made against whatever is confirmed when the draft is shown. */
export type KeptDraft = Pick<LinkedInDraft, "id" | "fileName" | "profile" | "text">;

export async function linkedInDraftOf(database: Database, ownerKey: string): Promise<KeptDraft | undefined> {
  const [draft] = await database.query<KeptDraft>(
    `select id, file_name as "fileName", profile, text from linkedin_drafts where owner_key = $1`,
    [ownerKey],
  );
  return draft;
}

/** Replaces an open one. */
export async function keepLinkedInDraft(
  database: Database,
  ownerKey: string,
  draft: KeptDraft,
  now: Date,
): Promise<void> {
  // The id changes with the content, which lets a later drop tell this draft from the one it
  // replaced.
  await database.query(
    `insert into linkedin_drafts (owner_key, id, file_name, profile, text, created_at) values ($1, $2, $3, $4, $5, $6)
     on conflict (owner_key) do update set id = $2, file_name = $3, profile = $4, text = $5, created_at = $6`,
    [ownerKey, draft.id, draft.fileName, JSON.stringify(draft.profile), draft.text, now],
  );
}

/**
 * Owner and id must both match. If draft "a" has been replaced by "b", dropping "a" deletes
 * nothing and "b" stays.
 */
export async function dropLinkedInDraft(database: Database, ownerKey: string, id: string): Promise<void> {
  await database.query("delete from linkedin_drafts where owner_key = $1 and id = $2", [ownerKey, id]);
}

export async function linkedInAuditOf(database: Database, resumeId: string): Promise<LinkedInUpdatePack | undefined> {
  const [audit] = await database.query<{ pack: LinkedInUpdatePack }>(
    "select pack from linkedin_audits where resume_id = $1",
    [resumeId],
  );
  return audit?.pack;
}

/**
 * The conflict is on the resume alone: a second audit replaces the pack, while owner_key stays as
 * first written.
 */
export async function keepLinkedInAudit(
  database: Database,
  ownerKey: string,
  resumeId: string,
  pack: LinkedInUpdatePack,
): Promise<void> {
  await database.query(
    `insert into linkedin_audits (owner_key, resume_id, pack) values ($1, $2, $3)
     on conflict (resume_id) do update set pack = $3`,
    [ownerKey, resumeId, JSON.stringify(pack)],
  );
}

export async function deleteLinkedInAudit(database: Database, resumeId: string): Promise<void> {
  await database.query("delete from linkedin_audits where resume_id = $1", [resumeId]);
}
