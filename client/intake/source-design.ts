import { ceApi } from "../access/ce-api";
import { whenPublished } from "../common/surface";
import { digestOf } from "./digest";
import { kindOf } from "./file-kinds";
import { ceForgetFile, ceKeptFile } from "./kept-file";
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

/** Makes sure that the design of the person's own résumé is known, from the kept file when it is not. */
export async function ceEnsureSourceDesign(onNote: Report = () => {}): Promise<"have" | "nofile" | "read" | "failed"> {
  const { sources = [] } = await ceApi("ce_sources").catch(() => ({ sources: [] }));
  if (sources.some(({ hasDesign }) => hasDesign)) return "have";
  const file = await ceKeptFile();
  const kind = file && kindOf(file);
  // A text has no design to read.
  if (!file || (kind !== "pdf" && kind !== "picture")) return "nofile";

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
    if (await capture(file, kind === "pdf", await digestOf(file), "", note)) {
      void ceForgetFile();
      return "read";
    }
  } catch {
    // The kept file stays, so that the person can try again.
  }
  note("failed");
  return "failed";
}
