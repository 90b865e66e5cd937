import type { ResumeDoc } from "../contract/resume";
import { rtTemplateOf } from "./worn-design";

export const hasSidebar = (doc: ResumeDoc) => doc.variant !== "ats" && rtTemplateOf(doc).layout !== "single";

/** A photo that was just added is meant to be seen. */
export function withPhoto(doc: ResumeDoc, photo: string): ResumeDoc {
  const pictured = { ...doc, identity: { ...doc.identity, photo } };
  if (!photo || doc.theme?.photoPosition !== "none") return pictured;
  return { ...pictured, theme: { ...doc.theme, photoPosition: hasSidebar(doc) ? "sidebar" : "header" } };
}
