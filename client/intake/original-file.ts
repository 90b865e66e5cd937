import { ZMAuth } from "../access/auth";
import { digestIfPossible } from "./digest";
import { ceKeptFile } from "./kept-file";

/** The very file that a résumé came from. An account's is fetched only when it is asked for. */
export interface OriginalFile {
  name: string;
  load: () => Promise<Blob>;
}

async function onDevice(sha256: string): Promise<OriginalFile | null> {
  const file = await ceKeptFile();
  return file && sha256 === (await digestIfPossible(file)) ? { name: file.name, load: async () => file } : null;
}

async function onAccount(sha256: string): Promise<OriginalFile | null> {
  if (!ZMAuth.signedIn()) return null;
  const { files } = await ZMAuth.listFiles();
  const upload = files.find((file) => file.kind === "resume" && file.sha256 === sha256);
  return upload ? { name: upload.filename, load: () => ZMAuth.fileBlob(upload.id) } : null;
}

/** Where it still exists: on this device, else in the account. A place that cannot be read is passed over. */
export const originalFile = async (sha256: string): Promise<OriginalFile | null> =>
  (await onDevice(sha256)) ?? (await onAccount(sha256).catch(() => null));
