import { singleSpaced } from "../../../core/text/spacing";
import { isDropDown, isTextField } from "./elements";
import { isEditableResume } from "./tailored-frame";

const LONGEST_NAME = 180;

/** Keeps lines from ending inside a word; nobody reads it. */
const WORD_JOINER = /\u2060/g;

/** The page is painted in the person's language; what may be pressed is judged by the English behind it. */
interface Reading {
  text(element: Element): string;
  attribute(element: Element, name: string): string;
}

const asShown: Reading = {
  // What is hidden is no part of a name.
  text(element) {
    // biome-ignore lint/performance/useDomNodeTextContent: it also holds hidden text
    const text = ("innerText" in element && String(element.innerText ?? "")) || (element.textContent ?? "");
    return text.replace(WORD_JOINER, "");
  },
  attribute: (element, name) => element.getAttribute(name) ?? "",
};

const asWritten: Reading = {
  text(element) {
    const nodes = element.ownerDocument.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    const texts: string[] = [];
    while (nodes.nextNode())
      texts.push(window.ZMI18N?.sourceOf(nodes.currentNode) ?? nodes.currentNode.nodeValue ?? "");
    return texts.join(" ");
  },
  attribute: (element, name) => window.ZMI18N?.sourceOf(element, name) ?? asShown.attribute(element, name),
};

/** The rendered text of an element on one line. */
export const shownText = (element: Element) => singleSpaced(asShown.text(element));

const labelsOf = (element: Element) =>
  "labels" in element ? [...((element.labels as NodeListOf<Element>) ?? [])] : [];

function nameBy({ text, attribute }: Reading, element: Element): string {
  if (isEditableResume(element)) return "Tailored resume text";
  const isField = isTextField(element) || isDropDown(element);
  const names = [
    () => attribute(element, "aria-label"),
    () => attribute(element, "title"),
    () => labelsOf(element).map(text).join(" "),
    () => (isField ? attribute(element, "placeholder") : text(element)),
    () => attribute(element, "alt"),
    () => element.getAttribute("name") ?? "",
    () => element.id,
    () => element.tagName,
  ];
  for (const name of names) {
    const found = singleSpaced(name());
    if (found) return found.slice(0, LONGEST_NAME);
  }
  return "";
}

/** What a control is called, as the person reads it. */
export const zmvControlName = (element: Element) => nameBy(asShown, element);

/** What a control is called in the app's own English. */
export const writtenName = (element: Element) => nameBy(asWritten, element);

/** The text on a control, else what stands for it: how a control is known by its picture. */
function faceBy({ text, attribute }: Reading, element: Element): string {
  const value = isTextField(element) ? element.value : "";
  return singleSpaced(text(element)) || singleSpaced(attribute(element, "aria-label")) || singleSpaced(value);
}

export const shownFace = (element: Element) => faceBy(asShown, element);
export const writtenFace = (element: Element) => faceBy(asWritten, element);
