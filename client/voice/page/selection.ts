import { documentIn, isTextField, type TextField } from "./elements";
import { zmvInsideSurface } from "./geometry";
import { zmvControlName } from "./names";
import { isEditableResume, tailoredFramesIn } from "./tailored-frame";

const LONGEST_SELECTION = 500;

/** What the person or the agent has marked. */
export interface MarkedText {
  kind: "field" | "document_text";
  /** "" for an element that no snapshot has listed. */
  targetId: string;
  field: string;
  text: string;
  length: number;
}

/** Fields whose content the agent never reads. */
const isPrivate = (field: TextField) => field.matches('[type="password"], [type="file"], [type="hidden"]');

export const readableValue = (field: TextField) => (isPrivate(field) ? undefined : field.value);

/** The marked part of a field; "" when there is none, or none to be read. */
export function markedIn(field: TextField): string {
  const { selectionStart, selectionEnd, value } = field;
  if (isPrivate(field) || selectionStart === null || selectionEnd === null) return "";
  return value.slice(selectionStart, selectionEnd);
}

const marked = (kind: MarkedText["kind"], element: Element, text: string): MarkedText => ({
  kind,
  targetId: element.getAttribute("data-zmv-browser-target") ?? "",
  field: zmvControlName(element),
  text: text.slice(0, LONGEST_SELECTION),
  length: text.length,
});

export function zmvSelectionFor(surface: Element): MarkedText | null {
  for (const page of [document, ...tailoredFramesIn(surface).map(documentIn)]) {
    if (!page) continue;
    const focused = page.activeElement;
    const fields = [...(focused ? [focused] : []), ...page.querySelectorAll("input, textarea")];
    for (const field of fields) {
      const text = isTextField(field) && zmvInsideSurface(surface, field) ? markedIn(field) : "";
      if (text) return marked("field", field, text);
    }
    const text = page.getSelection()?.toString() ?? "";
    if (text.trim() && isEditableResume(page.body)) return marked("document_text", page.body, text);
  }
  return null;
}
