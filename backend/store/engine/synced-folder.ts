import { fdatasyncSync, fsyncSync } from "node:fs";
import { open, stat } from "node:fs/promises";
import { NodeFS } from "@electric-sql/pglite/nodefs";
import type { SpareRoom } from "./spare-room";

/** An open file of the engine. PGlite documents neither this nor `stream_ops`, so its version is pinned. */
interface OpenFile {
  nfd: number;
  node: { name: string; mode: number };
}

interface FileSystem {
  /** Turns a failure into one that the engine understands. */
  tryFSOperation(work: () => void): void;
  stream_ops: {
    write(file: OpenFile, ...from: unknown[]): number;
    fsync?(file: OpenFile): number;
  };
}

const NEW_LOG_FILE = "xlogtemp.";
/** One after the other would take five times as long. */
const FILES_AT_ONCE = 64;
/** Windows cares for its folders itself, and refuses the order. */
const SYNCS_FOLDERS = process.platform !== "win32";

/** Returns when the disk has these files, and the names of what lies in these folders. */
export async function bringToDisk(paths: readonly string[]): Promise<void> {
  for (let at = 0; at < paths.length; at += FILES_AT_ONCE)
    await Promise.all(
      paths.slice(at, at + FILES_AT_ONCE).map(async (path) => {
        const isFolder = (await stat(path)).isDirectory();
        if (isFolder && !SYNCS_FOLDERS) return;
        const file = await open(path, isFolder ? "r" : "r+");
        await file.sync().finally(() => file.close());
      }),
    );
}

/**
 * The engine's folder. PGlite's own takes every order to bring a file to the disk for done, so that a power cut would
 * lose what was answered, and could leave files of different moments, which do not start.
 */
export class SyncedFolder extends NodeFS {
  /** Called when the log of changes did not fit into the files that it had. */
  logGrew = () => {};

  constructor(
    folder: string,
    private readonly spare: SpareRoom,
  ) {
    super(folder);
  }

  override async init(...[engine, options]: Parameters<NodeFS["init"]>): ReturnType<NodeFS["init"]> {
    const { emscriptenOpts } = await super.init(engine, options);
    return {
      emscriptenOpts: {
        ...emscriptenOpts,
        preRun: [
          ...(emscriptenOpts.preRun ?? []),
          // Its type leaves out what is replaced here.
          ({ FS, NODEFS }) => this.replace(NODEFS as unknown as FileSystem, ({ mode }) => FS.isDir(mode)),
        ],
      },
    };
  }

  private replace({ tryFSOperation, stream_ops }: FileSystem, isFolder: (node: OpenFile["node"]) => boolean): void {
    stream_ops.fsync = ({ nfd, node }) => {
      tryFSOperation(() => {
        // A file's time of change may get lost, which spares the disk a second write. A folder is nothing but such data.
        if (!isFolder(node)) fdatasyncSync(nfd);
        else if (SYNCS_FOLDERS) fsyncSync(nfd);
      });
      if (node.name.startsWith(NEW_LOG_FILE)) this.logGrew();
      return 0;
    };
    const { write } = stream_ops;
    stream_ops.write = (...written) => {
      for (;;) {
        try {
          return write(...written);
        } catch (failure) {
          if (!this.spare.giveUpSome()) throw failure;
        }
      }
    };
  }
}
