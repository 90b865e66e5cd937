// What the editor does to a résumé. Nothing is changed in place: undo keeps the earlier documents.

import type { TemplateSpec } from "../../../core/contract/design";
import type { ResumeDoc, ResumeSection, ResumeTheme } from "../../../core/contract/resume";
import { columnIn } from "../../../core/resume/sections";

export type Change = (doc: ResumeDoc) => ResumeDoc;

export const isAts = (doc: ResumeDoc) => doc.variant === "ats";

export const withTheme = (doc: ResumeDoc, look: ResumeTheme): ResumeDoc => ({
  ...doc,
  theme: { ...doc.theme, ...look },
});

/** The design read from the upload is kept the first time, so that it stays on offer. */
export function withDesign(doc: ResumeDoc, template: TemplateSpec, original?: TemplateSpec | null): ResumeDoc {
  if (doc.templateOriginal || !original) return { ...doc, template };
  return { ...doc, template, templateOriginal: { ...original, source: "original" } };
}

export function arranged(arrange: (sections: ResumeSection[]) => ResumeSection[]): Change {
  return (doc) => ({ ...doc, sections: arrange(doc.sections) });
}

/** Puts a section into a column. The others stay where they are drawn, whether or not anybody has placed them. */
export function placed(sections: ResumeSection[], index: number, column: ResumeSection["column"]): ResumeSection[] {
  const columnOf = columnIn(sections);
  return sections.map((section, at) => ({ ...section, column: at === index ? column : columnOf(section) }));
}

export type Step = -1 | 1;

/** An item changes places with its neighbour; at either end nothing happens. */
export function moved<Item>(items: Item[], index: number, step: Step): Item[] {
  const [item, neighbour] = [items[index], items[index + step]];
  if (item === undefined || neighbour === undefined) return items;
  return items.with(index, neighbour).with(index + step, item);
}
