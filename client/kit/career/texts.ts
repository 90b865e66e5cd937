import type { Deliverable } from "../../../core/contract/deliverable";
import { localDate } from "../../common/lang";

/** Text made safe for the content of an element, never for an attribute. */
export function ceEsc(text: unknown): string {
  return String(text ?? "")
    .replaceAll("&", "&amp;")
    .replaceAll("<", "&lt;")
    .replaceAll(">", "&gt;");
}

const LONGEST_NAME = 60;

/** The stem of a file name. */
export function ceSlug(text: string | null | undefined): string {
  const stem = (text || "document").replace(/[^\p{L}\p{M}\p{N}]+/gu, "_").replace(/^_|_$/g, "");
  if (stem.length <= LONGEST_NAME) return stem || "document";
  // No word is cut in two, unless it is longer than the whole name may be.
  return stem
    .slice(0, LONGEST_NAME + 1)
    .replace(/_[^_]*$/, "")
    .slice(0, LONGEST_NAME);
}

export function ceDate(iso: string | null | undefined): string {
  return iso ? localDate(new Date(iso)) : "";
}

export function ceIsResume(kind: string): boolean {
  return ["ats_resume", "recruiter_resume", "tailored_resume"].includes(kind);
}

export function ceHasThai(text: string | null | undefined): boolean {
  return /[\u0e00-\u0e7f]/.test(text ?? "");
}

export function ceLetterText({ coverLetter }: Pick<Deliverable, "coverLetter">): string {
  return coverLetter?.text?.trim() ?? "";
}

/** A document's Markdown behind its cover letter, when it has one. */
export function ceMdWithLetter(deliverable: Pick<Deliverable, "coverLetter">, markdown: string): string {
  const letter = ceLetterText(deliverable);
  return letter ? `# Cover letter\n\n${letter}\n\n---\n\n${markdown}` : markdown;
}

/** A page that word processors open: the document's own, else its Markdown as written. */
export function ceWordHtml({ html, title }: Pick<Deliverable, "html" | "title">, markdown: string): string {
  if (html) return html;
  const font = "font:11pt/1.5 Arial,'Leelawadee UI',Tahoma,sans-serif;white-space:pre-wrap";
  return `<!doctype html><html><head><meta charset="utf-8"><title>${ceEsc(title)}</title></head><body><pre style="${font}">${ceEsc(markdown)}</pre></body></html>`;
}
