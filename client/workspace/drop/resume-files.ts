/*
 * Decides by name, type and size whether a file may be read, and names its format for the card.
 * The accept list is built from the same endings and types, so chooser and check agree.
 */
import { CE_MAX_UPLOAD } from "../../access/upload";

const ENDINGS = [".pdf", ".txt", ".png", ".jpg", ".jpeg", ".webp"];
const TYPES = ["application/pdf", "text/plain", "image/png", "image/jpeg", "image/webp"];

export const RESUME_ACCEPT = [...ENDINGS, ...TYPES].join();

const endingOf = (fileName: string) => ENDINGS.find((ending) => fileName.toLowerCase().endsWith(ending));

/** Why a file is not even read; empty for one that is. */
export function refusalOf({ name, type, size }: Pick<File, "name" | "type" | "size">): string {
  // Either is enough: "scan" passes as image/webp, "CV.PDF" by its ending.
  if (!endingOf(name) && !TYPES.includes(type)) {
    return "This file type can't be read. Use a PDF, a photo (JPG, PNG or WebP) or a TXT file.";
  }
  if (size > CE_MAX_UPLOAD) return "That file is over 8 MB. Export a smaller PDF, or paste the text.";
  return "";
}

export function ceFormatOf(fileName: string): string {
  return endingOf(fileName)?.slice(1).replace("jpeg", "jpg").toUpperCase() ?? "TEXT";
}
