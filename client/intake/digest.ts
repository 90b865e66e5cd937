import { hex } from "../common/random";

/** The SHA-256 digest of a file's bytes as 64 lower-case hexadecimal digits. */
export async function digestOf(file: Blob): Promise<string> {
  return hex(new Uint8Array(await crypto.subtle.digest("SHA-256", await file.arrayBuffer())));
}

/** The same where nothing depends on it: a page on a plain network address cannot make digests. */
export const digestIfPossible = (file: Blob): Promise<string | undefined> => digestOf(file).catch(() => undefined);
