import { randomBytes } from "node:crypto";
import { closeSync, openSync, statfsSync, statSync, truncateSync, writeSync } from "node:fs";
import { join } from "node:path";

const MEGABYTE = 1_024 * 1_024;
/** A start may need two new files of the engine's log, 16 MB each. */
const SPARE_BYTES = 64 * MEGABYTE;
/** What has to be free before some of it is taken for the spare room. */
const PLENTY_BYTES = 4 * SPARE_BYTES;

export interface SpareRoom {
  /** Takes the room, unless it is there or the disk has too little. */
  fill(): void;
  /** Gives a piece of it back to the disk. False when nothing is left. */
  giveUpSome(): boolean;
}

/** A file that holds some of the disk, so that on a full one the database still starts, and people read and delete. */
export function spareRoom(dataFolder: string): SpareRoom {
  const path = join(dataFolder, "spare-room");
  const held = () => statSync(path, { throwIfNoEntry: false })?.size ?? 0;
  return {
    fill() {
      const { bavail, bsize } = statfsSync(dataFolder);
      if (held() === SPARE_BYTES || bavail * bsize < PLENTY_BYTES) return;
      // Some disks give no room to zeros, or to what repeats within a short piece.
      const megabyte = randomBytes(MEGABYTE);
      const file = openSync(path, "w");
      try {
        for (let written = 0; written < SPARE_BYTES; written += MEGABYTE) writeSync(file, megabyte);
      } catch {
        // This user may have less than the disk. Others need it more than a spare file.
        truncateSync(path);
      } finally {
        closeSync(file);
      }
    },
    giveUpSome() {
      const left = held() - MEGABYTE;
      if (left < 0) return false;
      truncateSync(path, left);
      return true;
    },
  };
}
