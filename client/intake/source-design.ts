import { ceApi } from "../access/ce-api";
import { published } from "../common/surface";
import { digestOf } from "./digest";
import { isPdf } from "./file-kinds";
import { ceForgetFile, ceKeptFile } from "./kept-file";
import type { DesignCaptureState } from "./read-file";

interface DesignCapture {
  file: File;
  isPdf: boolean;
  sha256: string;
  transcript: string;
  onState?: ((state: DesignCaptureState) => void) | undefined;
  /** The résumé that the design belongs to; null leaves it to the backend. */
  resumeId: string | null;
}

declare module "../common/surface" {
  interface Surface {
    /** Reads the page design of a file; resolves to nothing when that did not work. */
    ceAnalyzeSource: (capture: DesignCapture) => Promise<unknown>;
  }
}

/** Makes sure that the design of the person's own résumé is known, from the kept file when it is not. */
export async function ceEnsureSourceDesign(
  onNote: (state: DesignCaptureState) => void = () => {},
): Promise<"have" | "nofile" | "read" | "failed"> {
  const { sources = [] } = await ceApi<{ sources?: { hasDesign?: boolean }[] }>("ce_sources").catch(() => ({
    sources: [],
  }));
  if (sources.some(({ hasDesign }) => hasDesign)) return "have";
  const file = await ceKeptFile();
  if (!file) return "nofile";
  onNote("working");
  try {
    const sha256 = await digestOf(file);
    const capture = published("ceAnalyzeSource");
    const read = await capture?.({ file, isPdf: isPdf(file), sha256, transcript: "", onState: onNote, resumeId: null });
    if (!read) return "failed";
    void ceForgetFile();
    return "read";
  } catch {
    onNote("failed");
    return "failed";
  }
}
