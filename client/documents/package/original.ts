import type { ApplicationPackage } from "../../../core/contract/package";
import { s } from "../../common/texts";
import { isPdf } from "../../intake/file-kinds";
import { originalFile } from "../../intake/original-file";
import { ceB64Bytes } from "../../kit/career/bytes";
import { ceSlug } from "../../kit/career/texts";
import { say } from "../say";
import { type Archive, bareName } from "./archive";

const FOLDER = "resume/original";

/** An account's file that does not arrive is as good as none. */
async function broughtFile(sha256: string) {
  const file = await originalFile(sha256);
  const blob = await file?.load().catch(() => null);
  return file && blob ? { name: file.name, bytes: await blob.arrayBuffer() } : null;
}

export const UNCHANGED = "Your original resume, unchanged";

/** The résumé that the person brought: the file itself where it still exists, else its pictures and its text. Gives back a PDF. */
export async function addOriginal(
  archive: Archive,
  original: ApplicationPackage["original"],
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const { sha256, filename, pages, text } = original;
  // A pasted résumé has no digest, and any file would be that of another.
  const found = sha256 && (await broughtFile(sha256));
  if (found) {
    const name = bareName(found.name) || bareName(filename) || "resume.pdf";
    const bytes = new Uint8Array(found.bytes);
    archive.add(`${FOLDER}/${name}`, bytes, say(UNCHANGED));
    return isPdf({ name, type: "" }) ? bytes : undefined;
  }
  for (const [at, address] of pages.entries()) {
    archive.add(`${FOLDER}/${ceSlug(filename || "original")}-page-${at + 1}.jpg`, ceB64Bytes(address.split(",", 2)[1]));
  }
  if (pages.length) {
    archive.inside.push(say(`Your original resume, as ${pages.length} page image${s(pages.length)}`));
  }
  if (text)
    archive.add(`${FOLDER}/original-resume.txt`, text, pages.length ? "" : say("Your original resume, as text"));
  return undefined;
}
