import type { ResumeDoc } from "../../../core/contract/resume";
import type { PageRequest, RtFrameMessage } from "../../../core/pages/page-data";
import { rtBuildHtml } from "../../../core/pages/page-document";
import { FOR_PAPER, whyNotPrinted } from "../../../core/pages/paper-copy";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { PAGE_SANDBOX } from "./page-frame";

const LONGEST_PRINT_MS = 180_000;
const REMOVE_AFTER_MS = 1_000;

/**
 * Prints a résumé in a design through the browser's dialog. It completes when the dialog has closed, and fails only
 * where the pages would not hold all of the résumé.
 */
export function ceTemplatePrint(doc: ResumeDoc, template?: unknown, title?: string): Promise<void> {
  const id = `rtp${Date.now().toString(36)}`;
  const frame = document.createElement("iframe");
  frame.setAttribute("sandbox", PAGE_SANDBOX);
  frame.setAttribute("aria-hidden", "true");
  frame.tabIndex = -1;
  frame.style.cssText =
    "position:fixed;left:-12000px;top:0;width:794px;height:1123px;border:0;opacity:0;pointer-events:none";
  frame.srcdoc = rtBuildHtml(doc, template ?? rtTemplateOf(doc), { id, title, ...FOR_PAPER });

  return new Promise((resolve, reject) => {
    let isAsked = false;
    const follow = ({ data }: MessageEvent<RtFrameMessage | null>) => {
      if (data?.rt !== id) return;
      if (data.type === "ready" && data.cut) return finish(new Error(whyNotPrinted(data.cut)));
      // A page lays itself out again when a font comes late; the dialog opens once.
      if (data.type === "ready" && !isAsked) {
        isAsked = true;
        const request: PageRequest = { rt: id, type: "print" };
        frame.contentWindow?.postMessage(request, "*");
      }
      if (data.type === "afterprint") finish();
    };
    const finish = (failure?: Error) => {
      clearTimeout(timer);
      window.removeEventListener("message", follow);
      setTimeout(() => frame.remove(), REMOVE_AFTER_MS);
      if (failure) reject(failure);
      else resolve();
    };
    const timer = setTimeout(() => finish(), LONGEST_PRINT_MS);
    window.addEventListener("message", follow);
    document.body.append(frame);
  });
}
