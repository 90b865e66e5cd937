import type { ResumeDraft } from "../../../core/contract/voice";
import { isDocPath, valueAt } from "../../../core/resume/doc-path";

/** What a tool says of a path that it cannot use. */
export interface FieldRefusals {
  /** It names no text that can be changed. */
  path: string;
  gone: string;
  noText: string;
}

/** The text of a field, as the draft has it now. */
export function fieldIn({ content }: ResumeDraft, path: string, refusals: FieldRefusals): string {
  if (!isDocPath(path)) throw new Error(refusals.path);
  const value = valueAt(content.doc, path);
  if (value === undefined) throw new Error(refusals.gone);
  if (typeof value !== "string") throw new Error(refusals.noText);
  return value;
}
