import { closeSync, fdatasyncSync, fsyncSync, openSync, statSync } from "node:fs";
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

/** A file's time of change may get lost, which spares the disk a second write. A folder is nothing but such data. */
function sync(opened: number, isFolder: boolean): void {
  if (!isFolder) fdatasyncSync(opened);
  // Windows cares for its folders itself, and refuses the order.
  else if (process.platform !== "win32") fsyncSync(opened);
}

/** Returns when the disk has this file, or the names of what lies in this folder. */
export function bringToDisk(path: string): void {
  const isFolder = statSync(path).isDirectory();
  const opened = openSync(path, isFolder ? "r" : "r+");
  try {
    sync(opened, isFolder);
  } finally {
    closeSync(opened);
  }
}

const NEW_LOG_FILE = "xlogtemp.";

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
      tryFSOperation(() => sync(nfd, isFolder(node)));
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
