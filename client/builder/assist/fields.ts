// The page names what it drew; a rewrite needs the one text of the document behind it.
import type { ResumeDoc } from "../../../core/contract/resume";
import { type DocPath, type PagePart, pathOfPart, textAt } from "../../../core/resume/doc-path";

/** The path by which the page knows a place, as in its marks. */
export function pagePathOf(doc: ResumeDoc, part: PagePart): DocPath | null {
  return pathOfPart(part, part.s !== null && doc.sections[part.s]?.type === "table");
}

export interface TextField {
  path: string;
  text: string;
}

/**
 * The written field behind a path of the page: a skill's name for the skill, a plain line for the label or value that
 * a design draws from it. Nothing where a record stands, so that no text is ever written over one.
 */
export function fieldAt(doc: ResumeDoc, pagePath: string | null): TextField | null {
  if (!pagePath) return null;
  const isSkill = doc.sections[Number(pagePath.split(".")[1])]?.type !== "pairs";
  const paths = [pagePath, pagePath.replace(/\.(?:label|value)$/, ""), ...(isSkill ? [`${pagePath}.label`] : [])];
  return paths.map((path) => ({ path, text: textAt(doc, path) })).find(({ text }) => text) ?? null;
}
