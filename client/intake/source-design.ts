import { ceApi } from "../access/ce-api";
import { whenPublished } from "../common/surface";
import { digestIfPossible } from "./digest";
import { kindOf } from "./file-kinds";
import { ceKeptFile } from "./kept-file";
import type { DesignCaptureState } from "./read-file";

declare module "../common/surface" {
  interface Surface {
    /** Reads the page design of a file; resolves to null when that did not work. Without an id it belongs to the résumé in work. */
    ceAnalyzeSource: (
      file: File,
      isPdf: boolean,
      fileSha256: string,
      transcript: string,
      onLayout?: (state: DesignCaptureState) => void,
      expectedResumeId?: string | null,
    ) => Promise<unknown>;
  }
}

type Report = (state: DesignCaptureState) => void;

/**
 * Makes sure that the design of the résumé in work is known, from the kept file when it is not. The device keeps the
 * last file that was checked; it may be another résumé's, and then its design is left alone.
 */
export async function ceEnsureSourceDesign(onNote: Report = () => {}): Promise<"have" | "nofile" | "read" | "failed"> {
  const { sources = [], resume } = await ceApi("ce_sources").catch(() => ({ sources: [], resume: undefined }));
  if (sources.some(({ hasDesign }) => hasDesign)) return "have";
  const file = await ceKeptFile();
  const kind = file && kindOf(file);
  // A text has no design to read.
  if (!resume || !file || (kind !== "pdf" && kind !== "picture")) return "nofile";
  const digest = await digestIfPossible(file);
  if (!digest || (resume.fileSha256 ? digest !== resume.fileSha256 : file.name !== resume.fileName)) return "nofile";

  const note: Report = (state) => {
    try {
      onNote(state);
    } catch {
      // A screen that has gone cannot stop the capture.
    }
  };
  note("working");
  try {
    const capture = await whenPublished("ceAnalyzeSource");
    if (await capture(file, kind === "pdf", digest, "", note, resume.id)) return "read";
  } catch {
    // The kept file stays, so that the person can try again.
  }
  note("failed");
  return "failed";
}
