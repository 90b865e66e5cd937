import { giveWay } from "../http/give-way";
import type { Database } from "../store/engine/database";
import { deleteAnyFile } from "../store/files";

/** A gigabyte of files in the one transaction that deletes the rest would keep everybody waiting for seconds. */
export async function deleteFilesFirst(database: Database, ownerKey: string, network: string): Promise<number> {
  let files = 0;
  for (; await deleteAnyFile(database, ownerKey); files++) await giveWay(network);
  return files;
}
