/*
 * Stores the packages made for a case, with their attachments, and the person's decision on each.
 * A package is inserted as REVIEW_REQUIRED, and decidePackage can settle it once, as approved or
 * declined. Reading goes by position, so the newest package is the last one inserted, whatever its
 * status.
 */
import type { OpportunityPackage } from "../../core/contract/opportunity";
import type { Database } from "./engine/database";
import type { MailedFile } from "./stand-in-mails";

/**
 * Limits the list only; older packages stay stored and can still be decided by id.
 */
const MOST_LISTED = 20;

type PackageRow = Omit<OpportunityPackage, "created_at"> & { created_at: Date };

/**
 * Has no where clause: each query adds its own, and takes the case id as $1.
 */
const PACKAGE = "select id, status, created_at, payload_hash, payload from opportunity_packages";

const packageOf = (row: PackageRow): OpportunityPackage => ({ ...row, created_at: row.created_at.toISOString() });

/** The newest first. */
export async function packagesOfCase(database: Database, caseId: string): Promise<OpportunityPackage[]> {
  const rows = await database.query<PackageRow>(
    `${PACKAGE} where opportunity_id = $1 order by position desc limit $2`,
    [caseId, MOST_LISTED],
  );
  return rows.map(packageOf);
}

/** The one that counts: the newest. */
export async function newestPackage(database: Database, caseId: string): Promise<OpportunityPackage | undefined> {
  // Gives undefined for a case without packages. A declined package still counts as the newest, so
  // callers must look at the status.
  const [row] = await database.query<PackageRow>(
    `${PACKAGE} where opportunity_id = $1 order by position desc limit 1`,
    [caseId],
  );
  return row && packageOf(row);
}

interface NewPackage {
  id: string;
  /** The JSON text that the digest is made of. */
  payload: string;
  /**
   * Stored as given. It must belong to exactly the payload text passed with it, for nothing here
   * compares the two.
   */
  payloadHash: string;
  attachments: readonly MailedFile[];
}

export function insertPackage(
  database: Database,
  caseId: string,
  { id, payload, payloadHash, attachments }: NewPackage,
  now: Date,
): Promise<void> {
  // One transaction, so a failing attachment takes the package back too, and no package is left
  // with half its files.
  return database.transaction(async () => {
    await database.query(
      `insert into opportunity_packages (id, opportunity_id, status, payload, payload_hash, created_at)
       values ($1, $2, 'REVIEW_REQUIRED', $3, $4, $5)`,
      [id, caseId, payload, payloadHash, now],
    );
    // The index becomes the position, from 0 on, and attachmentsOf sorts by it; so files come back
    // in the order they were given.
    for (const [position, { filename, mime, content }] of attachments.entries())
      await database.query(
        `insert into opportunity_attachments (package_id, position, filename, mime, content)
         values ($1, $2, $3, $4, $5)`,
        [id, position, filename, mime, content],
      );
  });
}

/** Decides one that waits for it; false when it does not wait any more. */
export async function decidePackage(database: Database, id: string, status: "APPROVED" | "DECLINED"): Promise<boolean> {
  // The status is part of the condition, so a decision is final: after APPROVED, a late DECLINED
  // matches no row and gives false. An unknown id gives false as well.
  const decided = await database.query(
    "update opportunity_packages set status = $2 where id = $1 and status = 'REVIEW_REQUIRED' returning 1",
    [id, status],
  );
  return decided.length > 0;
}

export const attachmentsOf = (database: Database, packageId: string) =>
  database.query<MailedFile>(
    "select filename, mime, content from opportunity_attachments where package_id = $1 order by position",
    [packageId],
  );
