/*
 * Turns a chosen file into the text, and for an export also the profile, from which a draft is
 * made. The ending of the name picks a reader, and size is checked before that reader runs, so an
 * oversized or empty file is never parsed. The length of the text is checked afterwards, whichever
 * reader gave it.
 */
import { type LinkedInExport, LONGEST_PROFILE_TEXT, SHORTEST_PROFILE_TEXT } from "../../../../core/contract/linkedin";
import { ceReadFile } from "../../../intake/read-file";
import { ceReadLinkedInCsv, ceReadLinkedInZip, MORE_THAN_A_PROFILE } from "./export";

const MEBIBYTE = 1_048_576;
export const CE_LI_MAX = 8 * MEBIBYTE;

export const CE_LI_ACCEPT =
  ".pdf,.docx,.csv,.zip,application/pdf,application/vnd.openxmlformats-officedocument.wordprocessingml.document,text/csv,application/zip";

type Reader = (file: File) => Promise<{ text: string; profile?: LinkedInExport }>;

/**
 * In a Map, an ending such as "constructor" finds nothing, whereas a plain object would return an
 * inherited member.
 */
const READERS = new Map<string, Reader>([
  ["pdf", ceReadFile],
  ["docx", ceReadFile],
  ["csv", ceReadLinkedInCsv],
  ["zip", ceReadLinkedInZip],
]);

/**
 * "export.ZIP" gives "zip" and "a.tar.gz" gives "gz". A name without a dot gives "", for which
 * there is no reader.
 */
export const endingOf = ({ name }: File) => /\.([^.]*)$/.exec(name)?.[1]?.toLowerCase() ?? "";

/** What the backend needs to make a draft of a file. A file that cannot be a profile fails with the reason. */
export async function readProfileFile(file: File) {
  const ending = endingOf(file);
  const reader = READERS.get(ending);
  if (!reader) {
    throw new Error(
      "Upload a PDF, a DOCX, a CSV, or the ZIP of your LinkedIn data export. LinkedIn's profile PDF works best.",
    );
  }
  if (file.size > CE_LI_MAX)
    throw new Error(`That file is ${(file.size / MEBIBYTE).toFixed(1)} MB. The limit is 8 MB.`);
  if (!file.size) throw new Error("That file is empty.");

  const read = await reader(file);
  const text = read.text.trim();
  if (text.length > LONGEST_PROFILE_TEXT) throw new Error(MORE_THAN_A_PROFILE);
  if (text.length < SHORTEST_PROFILE_TEXT) {
    throw new Error(
      "There was almost no readable text in that file. If it is a scan, export your profile from LinkedIn as a PDF again.",
    );
  }
  return { text, fileName: file.name, export: ending === "csv" || ending === "zip", profile: read.profile };
}
