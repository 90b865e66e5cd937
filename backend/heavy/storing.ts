import { statfsSync } from "node:fs";
import { MEGABYTE } from "../../core/contract/fields";
import { countUses, refuseWhenUsedUp, type Use } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Services } from "../services";
import type { Observer, Parameter } from "../store/engine/database";
import { roomOfDeleted } from "../store/engine/vacuum";

const KILOBYTE = 1_024;
/** Not the tries that are counted for a limit. */
const WRITES = /\b(?:insert into(?! tries\b)|update \w+ set)\b/;
const DELETES = /\bdelete from\b/;
/**
 * A mark, a state or a date on what is there takes no room, and reading or deleting often sets one. Nor does a line that
 * notes what was deleted.
 */
const LARGEST_MARK_BYTES = 200;
/**
 * Of the embedded database's disk. Strangers from however many networks leave this much to those with an account, and
 * these leave enough for everybody to read and delete.
 */
const LEFT_BY_STRANGERS_BYTES = 512 * MEGABYTE;
const LEFT_BY_ALL_BYTES = 256 * MEGABYTE;
/** Also when the database has room of its own: it may be in other tables than those that grow. */
const LEFT_ANYWAY_BYTES = 128 * MEGABYTE;

/**
 * Runs work whose writes count against the sender's day. They are measured at the database, so that no action has to
 * say whether it stores; when the day's room is used up its first write is refused, and reading and deleting go on.
 */
export async function storing<Result>(
  services: Services,
  sender: Sender,
  work: () => Promise<Result> | Result,
): Promise<Result> {
  let isWithinDay: Promise<void> | undefined;
  let hasDeleted = false;
  let kilobytes = 0;
  const count: Observer = async (sql, parameters) => {
    hasDeleted ||= DELETES.test(sql);
    const bytes = WRITES.test(sql) ? bytesOf(parameters) : 0;
    if (bytes <= (hasDeleted || !sql.includes("insert into") ? LARGEST_MARK_BYTES : 0)) return;
    isWithinDay ??= refuseWhenUsedUp(services, limitsOf(sender));
    await isWithinDay;
    await refuseOnFullDisk(services, sender);
    kilobytes += Math.ceil(bytes / KILOBYTE);
  };
  try {
    return await services.database.observed(count, work);
  } finally {
    // Outside the work's transactions: in them, the people of one network would wait for each other's count.
    if (kilobytes) await countUses(services, limitsOf(sender), kilobytes);
  }
}

function limitsOf({ network, ownerKey, isSignedIn }: Sender): Use[] {
  return [
    [isSignedIn ? "stored" : "storedAnonymously", ownerKey ?? network],
    [isSignedIn ? "storedFrom" : "storedAnonymouslyFrom", network],
  ];
}

/** Asked before each write: one request may store a hundred parts of a file, beside others that do the same. */
async function refuseOnFullDisk({ database, settings }: Services, { isSignedIn }: Sender): Promise<void> {
  if (settings.databaseUrl) return;
  const free = freeBytesOf(settings.dataFolder);
  if (free >= LEFT_BY_STRANGERS_BYTES) return;
  const room = free < LEFT_ANYWAY_BYTES ? 0 : free + (await roomOfDeleted(database));
  if (room < LEFT_BY_ALL_BYTES)
    throw new Refusal(507, "This server's disk is full, so nothing more can be saved. You can still read and delete.");
  if (!isSignedIn && room < LEFT_BY_STRANGERS_BYTES)
    throw new Refusal(507, "Nothing more can be saved without an account just now. Sign in to go on.");
}

/** At once: within a transaction everybody else would wait for an answer that comes later. */
function freeBytesOf(folder: string): number {
  try {
    const { bavail, bsize } = statfsSync(folder);
    return bavail * bsize;
  } catch {
    // A database in memory has no folder.
    return Number.POSITIVE_INFINITY;
  }
}

function bytesOf(parameters: readonly Parameter[]): number {
  const sizes = parameters.map((value) => Buffer.byteLength(value instanceof Uint8Array ? value : String(value)));
  return sizes.reduce((sum, size) => sum + size, 0);
}
