import { emailIn, phoneIn } from "../../text/contact";
// A résumé document as the texts that it shows.

import type { ResumeContent } from "../../contract/deliverable";
import type { ResumeDoc, ResumeSection } from "../../contract/resume";
import { cvOfDoc } from "../../resume/cv-of-document";
import { cvPage } from "../../resume/cv-page";
import { drawableDoc } from "../../resume/drawable";
import { isShown } from "../../resume/sections";

export function textsOfSection(section: ResumeSection): string[] {
  if (section.type === "table") return [...section.columns, ...section.rows.flat()];
  return section.items.flatMap((item) => {
    if (typeof item === "string") return item;
    if ("lines" in item) return [item.title, item.org, item.location, item.dates, ...item.lines];
    return [item.label, "value" in item ? item.value : item.note];
  });
}

/** Of the visible sections, one text a field. */
export function textsOfDoc(doc: ResumeDoc): string[] {
  const { identity, sections } = drawableDoc(doc);
  const visible = sections.filter(isShown);
  const texts = visible.flatMap((section) => [section.title, ...textsOfSection(section)]);
  return [identity.name, identity.headline, ...texts].filter(Boolean);
}

/** A résumé's content and page with this document in them: the plain record and the page follow from it. */
export function withDoc(content: Omit<ResumeContent, "doc" | "cv">, doc: ResumeDoc) {
  const drawable = drawableDoc(doc);
  const cv = cvOfDoc(drawable);
  return { content: { ...content, doc, cv }, html: cvPage(cv, drawable.language) };
}

export const pageOfDoc = (doc: ResumeDoc) => cvPage(cvOfDoc(drawableDoc(doc)), doc.language);

/** "ann@example.com · 07700 900123": how to reach the person, in one line. */
export function reachedAt({ sections }: Pick<ResumeDoc, "sections">): string {
  const contact = sections.filter(({ role }) => role === "contact").flatMap(textsOfSection);
  return [emailIn, phoneIn].flatMap((find) => contact.map(find).find(Boolean) ?? []).join(" · ");
}
