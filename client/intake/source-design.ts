import { ceApi } from "../access/ce-api";
import { published } from "../common/surface";
import { digestOf } from "./digest";
import { isPdf } from "./file-kinds";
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
    const read = await published("ceAnalyzeSource")?.(file, isPdf(file), await digestOf(file), "", onNote);
    if (!read) return "failed";
    void ceForgetFile();
    return "read";
  } catch {
    onNote("failed");
    return "failed";
  }
}
