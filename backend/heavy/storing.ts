import { statfs } from "node:fs/promises";
import { MEGABYTE } from "../../core/contract/fields";
import { countUse, type Limit, refuseWhenUsedUp } from "../http/rate-limits";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import type { Services } from "../services";
import type { Observer, Parameter } from "../store/engine/database";

const KILOBYTE = 1_024;
const WRITES = /\b(?:insert into|update \w+ set)\b/;
/** A mark, a state or a date on what is there takes no room, and reading or deleting often sets one. */
const LARGEST_FREE_UPDATE_BYTES = 200;
/** Of the embedded database's disk. Strangers from however many networks leave this much to those with an account. */
const RESERVED_BYTES = 512 * MEGABYTE;

/**
 * Runs work whose writes count against the sender's day. They are measured at the database, so that no action has to
 * say whether it stores; when the day's room is used up its first write is refused, and reading and deleting go on.
 */
export async function storing<Result>(
  services: Services,
  sender: Sender,
  work: () => Promise<Result> | Result,
): Promise<Result> {
  let hasRoom: Promise<void> | undefined;
  let kilobytes = 0;
  const count: Observer = async (sql, parameters) => {
    const bytes = WRITES.test(sql) ? bytesOf(parameters) : 0;
    if (bytes <= (sql.includes("insert into") ? 0 : LARGEST_FREE_UPDATE_BYTES)) return;
    hasRoom ??= refuseWithoutRoom(services, sender);
    await hasRoom;
    kilobytes += Math.ceil(bytes / KILOBYTE);
  };
  try {
    return await services.database.observed(count, work);
  } finally {
    // Outside the work's transactions: in them, the people of one network would wait for each other's count.
    if (kilobytes) for (const [limit, subject] of limitsOf(sender)) await countUse(services, limit, subject, kilobytes);
  }
}

function limitsOf({ network, ownerKey, isSignedIn }: Sender): [Limit, string][] {
  return [
    [isSignedIn ? "stored" : "storedAnonymously", ownerKey ?? network],
    [isSignedIn ? "storedFrom" : "storedAnonymouslyFrom", network],
  ];
}

async function refuseWithoutRoom(services: Services, sender: Sender): Promise<void> {
  for (const [limit, subject] of limitsOf(sender)) await refuseWhenUsedUp(services, limit, subject);
  const { databaseUrl, dataFolder } = services.settings;
  if (sender.isSignedIn || databaseUrl) return;
  // A database in memory has no folder.
  const disk = await statfs(dataFolder).catch(() => undefined);
  if (disk && disk.bavail * disk.bsize < RESERVED_BYTES)
    throw new Refusal(507, "Nothing more can be saved without an account just now. Sign in to go on.");
}

function bytesOf(parameters: readonly Parameter[]): number {
  const sizes = parameters.map((value) => Buffer.byteLength(value instanceof Uint8Array ? value : String(value)));
  return sizes.reduce((sum, size) => sum + size, 0);
}
