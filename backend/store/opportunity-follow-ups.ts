/*
 * Keeps what the follow-ups of a case depend on: the person's preference, the date by which a
 * reply is due with its source, and the campaign itself. A campaign starts as ACTIVE, at most once
 * per case, and moves on only from a status that the caller expects, so the boolean results tell
 * who won when two calls meet. Everything but activeCampaigns is looked up by case id alone; the
 * owner plays no part in those queries.
 */
import type { FollowupPreference, ManagedCampaign } from "../../core/contract/case-mail";
import type { Database } from "./engine/database";

/**
 * A case without a saved preference counts as switched off with no follow-ups, so callers need not
 * handle a missing row.
 */
export async function followupPreference(database: Database, caseId: string): Promise<FollowupPreference> {
  const [found] = await database.query<FollowupPreference>(
    "select enabled, max_followups from opportunity_follow_ups where opportunity_id = $1",
    [caseId],
  );
  return found ?? { enabled: false, max_followups: 0 };
}

export async function saveFollowupPreference(
  database: Database,
  caseId: string,
  { enabled, max_followups }: FollowupPreference,
): Promise<void> {
  // One row per case: a second save overwrites both values instead of adding a row or failing.
  await database.query(
    `insert into opportunity_follow_ups (opportunity_id, enabled, max_followups) values ($1, $2, $3)
     on conflict (opportunity_id) do update set enabled = excluded.enabled, max_followups = excluded.max_followups`,
    [caseId, enabled, max_followups],
  );
}

/**
 * The date together with the passage and address it was taken from, so that it can be shown with
 * its grounds.
 */
export interface ReplyDate {
  ends_at: Date;
  source_kind: string;
  source_excerpt: string;
  source_url: string;
}

/**
 * Undefined means that no date is known for the case, which is also the state after saveReplyDate
 * was given null.
 */
export async function replyDateOf(database: Database, caseId: string): Promise<ReplyDate | undefined> {
  const [found] = await database.query<ReplyDate>(
    "select ends_at, source_kind, source_excerpt, source_url from opportunity_reply_dates where opportunity_id = $1",
    [caseId],
  );
  return found;
}

/** Replaces the date that was there; without one there is none any more. */
export async function saveReplyDate(database: Database, caseId: string, date: ReplyDate | null): Promise<void> {
  // Goes first for two reasons: it is all that null needs, and the insert below then cannot meet
  // the old row.
  await database.query("delete from opportunity_reply_dates where opportunity_id = $1", [caseId]);
  if (date)
    await database.query(
      `insert into opportunity_reply_dates (opportunity_id, ends_at, source_kind, source_excerpt, source_url)
       values ($1, $2, $3, $4, $5)`,
      [caseId, date.ends_at, date.source_kind, date.source_excerpt, date.source_url],
    );
}

/**
 * The stored side of a campaign. The e-mail it started from stays with it, and stop_reason is null
 * unless the last move gave one.
 */
export interface CampaignRow extends Pick<ManagedCampaign, "status" | "followup_count" | "max_followups"> {
  opportunity_id: string;
  email_id: string;
  ends_at: Date;
  stop_reason: string | null;
}

/**
 * Undefined when no campaign was ever started; one that has stopped is still found, with its
 * status and reason.
 */
export async function campaignOf(database: Database, caseId: string): Promise<CampaignRow | undefined> {
  const [found] = await database.query<CampaignRow>("select * from opportunity_campaigns where opportunity_id = $1", [
    caseId,
  ]);
  return found;
}

/** False when the case has one already. */
export async function startCampaign(
  database: Database,
  { opportunity_id, email_id, max_followups, ends_at }: Omit<CampaignRow, "status" | "followup_count" | "stop_reason">,
): Promise<boolean> {
  // "returning 1" gives a row only when one was inserted. On a conflict the list is empty, and the
  // campaign that was there keeps its status, count and end. The count is not set here, so a new
  // row takes the column's default.
  const started = await database.query(
    `insert into opportunity_campaigns (opportunity_id, email_id, status, max_followups, ends_at)
     values ($1, $2, 'ACTIVE', $3, $4) on conflict do nothing returning 1`,
    [opportunity_id, email_id, max_followups, ends_at],
  );
  return started.length > 0;
}

/** True when it stood where it was expected. */
export async function moveCampaign(
  database: Database,
  caseId: string,
  from: readonly CampaignRow["status"][],
  to: CampaignRow["status"],
  reason: string | null = null,
): Promise<boolean> {
  // The status is tested and changed in one statement. If two callers both move from ACTIVE to
  // another status, the second finds it changed, updates no row and gets false. The reason is
  // written on each successful move, so leaving it out clears an earlier one.
  const moved = await database.query(
    `update opportunity_campaigns set status = $3, stop_reason = $4
     where opportunity_id = $1 and status = any($2) returning 1`,
    [caseId, from, to, reason],
  );
  return moved.length > 0;
}

export async function countCampaignDraft(database: Database, caseId: string): Promise<void> {
  // Adds in the database rather than reading and writing back, so two counts at the same moment
  // make 2 and not 1. Neither the status nor max_followups is looked at: the caller has to compare
  // them before it makes a draft.
  await database.query(
    "update opportunity_campaigns set followup_count = followup_count + 1 where opportunity_id = $1",
    [caseId],
  );
}

/** With the account that each belongs to. */
export const activeCampaigns = (database: Database) =>
  database.query<{ opportunity_id: string; account_id: string }>(
    `select opportunity_id, accounts.id as account_id from opportunity_campaigns
       join opportunities on opportunities.id = opportunity_id
       join accounts on accounts.owner_key = opportunities.owner_key
     where opportunity_campaigns.status = 'ACTIVE' order by opportunity_id`,
  );
