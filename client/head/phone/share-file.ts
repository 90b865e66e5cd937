import { fileToBase64 } from "../../common/files";
import type { PhoneShell } from "./phone-shell";

const MAX_BYTES = 33_554_432;
const MAX_NAME = 120;
export const SHARED_FILES = { path: "exports", directory: "CACHE", recursive: true } as const;

function sharedName(name: string): string {
  return (name || "zelmora-document").replace(/[^a-zA-Z0-9._-]/g, "_").slice(0, MAX_NAME);
}

/** Hands a file to the phone's share sheet, from where the person saves or sends it. */
export async function shareFile(shell: PhoneShell | undefined, file: Blob, name: string): Promise<void> {
  if (!shell) throw new Error("Native file sharing requires the installed app.");
  if (file.size > MAX_BYTES) throw new Error("This file is too large to share from the app.");
  const title = sharedName(name);
  const { uri } = await shell.Filesystem.writeFile({
    ...SHARED_FILES,
    path: `${SHARED_FILES.path}/${crypto.randomUUID()}/${title}`,
    data: await fileToBase64(file, "That file could not be read."),
  });
  await shell.Share.share({ title, files: [uri] }).catch((failure: unknown) => {
    if (!(failure instanceof Error && failure.message === "Share canceled")) throw failure;
  });
}
