// Every input that the page can point at carries `data-de`, a key that names its field within the section.
import type { ResumeDoc, SectionType } from "../../../../core/contract/resume";
import type { PagePart } from "../../../../core/resume/doc-path";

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

/** The other way round: the place on the page that shows the text of an input. */
export function partOfInput(input: Element): PagePart | null {
  const [kind, i = null, field = null, l = null] = input.getAttribute("data-de")?.split(":") ?? [];
  if (!kind) return null;
  const section = input.closest("[data-de-section]")?.getAttribute("data-de-section");
  if (!section) return { f: kind, s: null, i, l, k: null };
  // The page prints an entry's location with its organisation, and knows a table by its rows.
  const k = field === "location" ? "org" : field;
  return { f: null, s: Number(section), i, l, k: l || kind === "row" ? null : k };
}
