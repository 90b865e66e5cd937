import type { ApplicationPackage } from "../../../core/contract/package";
import { ZMAuth } from "../../access/auth";
import { s } from "../../common/texts";
import { digestIfPossible } from "../../intake/digest";
import { ceKeptFile } from "../../intake/kept-file";
import { ceB64Bytes } from "../../kit/career/bytes";
import { ceSlug } from "../../kit/career/texts";
import { say } from "../say";
import { type Archive, bareName } from "./archive";

const FOLDER = "resume/original";

interface Found {
  name: string;
  bytes: ArrayBuffer;
}

async function onAccount(sha256: string): Promise<Found | null> {
  if (!ZMAuth.signedIn()) return null;
  const { files } = await ZMAuth.listFiles();
  const upload = files.find((file) => file.kind === "resume" && file.sha256 === sha256);
  return upload ? { name: upload.filename, bytes: await (await ZMAuth.fileBlob(upload.id)).arrayBuffer() } : null;
}

async function onDevice(sha256: string): Promise<Found | null> {
  const file = await ceKeptFile();
  if (!file || sha256 !== (await digestIfPossible(file))) return null;
  return { name: file.name, bytes: await file.arrayBuffer() };
}

/** The résumé that the person brought: the file itself where it still exists, else its pictures and its text. */
export async function addOriginal(archive: Archive, original: ApplicationPackage["original"]): Promise<void> {
  const { sha256, filename, pages, text } = original;
  // A pasted résumé has no digest, and any file would be that of another. A place that cannot be read is passed over.
  const found = sha256 && ((await onAccount(sha256).catch(() => null)) ?? (await onDevice(sha256).catch(() => null)));
  if (found) {
    const name = bareName(found.name) || bareName(filename) || "resume.pdf";
    return archive.add(`${FOLDER}/${name}`, new Uint8Array(found.bytes), say("Your original resume, unchanged"));
  }
  for (const [at, address] of pages.entries()) {
    archive.add(`${FOLDER}/${ceSlug(filename || "original")}-page-${at + 1}.jpg`, ceB64Bytes(address.split(",", 2)[1]));
  }
  if (pages.length) {
    archive.inside.push(say(`Your original resume, as ${pages.length} page image${s(pages.length)}`));
  }
  if (text)
    archive.add(`${FOLDER}/original-resume.txt`, text, pages.length ? "" : say("Your original resume, as text"));
}
