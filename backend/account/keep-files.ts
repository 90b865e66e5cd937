import { createHash } from "node:crypto";
import { MEGABYTE } from "../../core/contract/fields";
import { giveWay } from "../http/give-way";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { addPart, beginFile, bytesOf, dropUnfinished, type FileRow, finishFile, type NewFile } from "../store/files";
import { inOwnersTurn } from "../store/owner-keys";

const MOST_BYTES_PER_ACCOUNT = 1_024 * MEGABYTE;
/** Large enough to need few queries, small enough that other requests get their turn in between. Whole groups of four. */
const PART_CHARACTERS = 700_000;

export const fileIsGone = () => new Refusal(404, "This file is not there any more.");

type SentFile = Omit<NewFile, "ownerKey" | "bytes"> & { dataBase64: string };

/**
 * Stores files while their owner has room: all of them together with what `finish` writes, or nothing. Only that last
 * step is a transaction, since the embedded database serves nobody else during one.
 */
export async function keepFiles<Result>(
  { database, now }: Services,
  { ownerKey, network }: { ownerKey: string; network: string },
  files: readonly SentFile[],
  finish: (kept: FileRow[]) => Promise<Result> | Result,
): Promise<Result> {
  const begun = new Map<string, NewFile & { sha256: string }>();
  const ids: string[] = [];
  try {
    for (const { dataBase64, ...named } of files) {
      const file = { ...named, ownerKey, bytes: Buffer.byteLength(dataBase64, "base64") };
      const id = await inOwnersTurn(database, ownerKey, async () => {
        if ((await bytesOf(database, ownerKey)) + file.bytes > MOST_BYTES_PER_ACCOUNT)
          throw new Refusal(413, "Your file storage is full. Delete files on your account page, then try again.");
        return beginFile(database, file, now());
      });
      ids.push(id);
      const digest = createHash("sha256");
      for (let part = 0; part * PART_CHARACTERS < dataBase64.length; part++) {
        await giveWay(network);
        const content = Buffer.from(dataBase64.slice(part * PART_CHARACTERS, (part + 1) * PART_CHARACTERS), "base64");
        digest.update(content);
        await addPart(database, id, part, content);
      }
      begun.set(id, { ...file, sha256: digest.digest("hex") });
    }
    return await inOwnersTurn(database, ownerKey, async () => {
      const kept: FileRow[] = [];
      for (const [id, file] of begun) {
        const finished = await finishFile(database, id, file, now());
        if (!finished) throw fileIsGone();
        kept.push(finished);
      }
      return finish(kept);
    });
  } finally {
    await dropUnfinished(database, ids);
  }
}
