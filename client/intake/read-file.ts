import { ceActiveResumeId, ceApi } from "../access/ce-api";
import { untilDeletion } from "../access/until-deletion";
import { CE_MAX_UPLOAD, ceFileToBase64 } from "../access/upload";
import { whenPublished } from "../common/surface";
import { digestIfPossible } from "./digest";
import { kindOf } from "./file-kinds";
import { ceImageToPdfBase64 } from "./pictures";
import { ceReadDocx } from "./read-docx";
import { extractFileText } from "./text-layer";

export type DesignCaptureState = "working" | "done" | "failed";

interface ReadOptions {
  /** Also captures the page design of the file, in the background. */
  layout?: boolean;
  /** The backend reads the file without remembering its text for the next time. */
  keepsNoText?: boolean;
  onLayout?: (state: DesignCaptureState) => void;
  /** Gets the text before the read returns and may name the résumé that a captured design belongs to. */
  onTextReady?: (text: string) => Promise<string | null | undefined>;
}

interface ResumeReadResult {
  text: string;
  method: "text" | "csv" | "docx" | "ocr" | "ocr_reused" | "text_layer";
  /** The running design capture; nobody has to wait for it. */
  layout?: Promise<unknown>;
}

/** A text layer this short is a page number or a watermark, not a résumé. */
const LEAST_TEXT_LAYER = 40;

/** The text of whatever the person brought: text files on the device, PDFs and photos through recognition. */
export async function ceReadFile(file: File, options: ReadOptions = {}): Promise<ResumeReadResult> {
  const kind = kindOf(file);
  switch (kind) {
    case "text":
    case "csv": {
      const text = await file.text();
      await options.onTextReady?.(text);
      return { text, method: kind };
    }
    case "docx": {
      const read = await ceReadDocx(file);
      await options.onTextReady?.(read.text);
      return read;
    }
    case "pdf":
    case "picture":
      return recognise(file, kind, options);
    default:
      throw new Error("Use a PDF, a DOCX, a CSV, a photo (JPG or PNG) or a text file.");
  }
}

async function recognise(file: File, kind: "pdf" | "picture", options: ReadOptions): Promise<ResumeReadResult> {
  const signal = untilDeletion();
  if (file.size > CE_MAX_UPLOAD) {
    throw new Error("That file is over 8 MB. Export a smaller PDF, or paste the text.");
  }
  const fileBase64 = await (kind === "pdf" ? ceFileToBase64(file) : ceImageToPdfBase64(file));
  const fileSha256 = options.keepsNoText ? "" : ((await digestIfPossible(file)) ?? "");
  const name = file.name || "resume";
  const filename = kind === "pdf" ? name : `${name.replace(/\.\w+$/, "")}.pdf`;

  const { text, method } = await ceApi("ce_ocr", { fileBase64, fileSha256, filename }).then(
    (reply) => ({ text: reply.text, method: reply.reused ? "ocr_reused" : "ocr" }) as const,
    async (failure) => {
      const own = kind === "pdf" ? await extractFileText(file).catch(() => "") : "";
      if (own.trim().length <= LEAST_TEXT_LAYER) throw failure;
      return { text: own, method: "text_layer" } as const;
    },
  );

  signal.throwIfAborted();
  const resumeId = options.onTextReady ? await options.onTextReady(text) : ceActiveResumeId();
  if (!options.layout || !fileSha256) return { text, method };
  const layout = whenPublished("ceAnalyzeSource").then(
    (capture) => capture(file, kind === "pdf", fileSha256, text, options.onLayout, resumeId),
    () => options.onLayout?.("failed"),
  );
  return { text, method, layout };
}
