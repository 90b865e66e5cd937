// Every input that the page can point at carries `data-de`, a key that names its field within the section.
import type { ResumeDoc, SectionType } from "../../../../core/contract/resume";
import { type DocPath, isDocPath, type PagePart } from "../../../../core/resume/doc-path";

/** Asks for one input to be shown. Every request is a record of its own, so the same input can be asked for again. */
export interface FocusRequest {
  /** Null for the name and the headline. */
  section: number | null;
  key: string;
}

function fieldKey(type: SectionType, { i, l, k }: PagePart): string {
  if (i === null) return "title";
  switch (type) {
    case "entries":
      return l === null ? `e:${i}:${k === "dates" || k === "org" ? k : "title"}` : `e:${i}:l:${l}`;
    case "pairs":
      return `pair:${i}:${k === "label" ? k : "value"}`;
    case "levels":
      return `lvl:${i}:label`;
    case "table":
      return `row:${i}:0`;
    default:
      return `line:${i}`;
  }
}

/** The input behind a place on the page. */
export function focusRequestOf(doc: ResumeDoc, part: PagePart): FocusRequest | null {
  if (part.f) return { section: null, key: part.f };
  const section = part.s === null ? undefined : doc.sections[part.s];
  return section ? { section: part.s, key: fieldKey(section.type, part) } : null;
}

/** The other way round: the path by which the page knows the text of an input. */
export function pathOfInput(input: Element): DocPath | null {
  const [kind, item, field, line] = input.getAttribute("data-de")?.split(":") ?? [];
  const index = input.closest("[data-de-section]")?.getAttribute("data-de-section");
  const section = `sections.${index}`;
  let path = `${section}.items.${item}`;
  if (!index) path = `identity.${kind}`;
  else if (kind === "title") path = `${section}.title`;
  else if (kind === "row") path = `${section}.rows.${item}.0`;
  else if (line) path += `.lines.${line}`;
  // The page prints an entry's location with its organisation.
  else if (field) path += `.${field === "location" ? "org" : field}`;
  return isDocPath(path) ? path : null;
}
