import { whyNotPrinted } from "../../../core/pages/paper-copy";
import { BREAK_HERE, THAI } from "./runs";

export type Role =
  "Sect" | "H1" | "H2" | "H3" | "P" | "L" | "LI" | "Lbl" | "LBody" | "Table" | "TR" | "TH" | "TD" | "Figure";

export interface Part {
  role: Role;
  parts: Part[];
  /** Says what a picture shows. */
  alt: string | undefined;
}

/** The generator hands a text's link on to where the text is drawn: it carries the number of the text's part. */
export const PART = "part:";

type Drawn = Part | "decoration";

/** Makes a document write `tree` as its structure and say of everything it draws to which part it belongs. */
export function nameParts(document: PDFKit.PDFDocument, tree: readonly Part[], texts: readonly Part[]): void {
  const elements = new Map<Part, PDFKit.PDFStructureElement>();
  const pages = new Map<Part, PDFKit.PDFPage>();

  const elementOf = (part: Part): PDFKit.PDFStructureElement => {
    const options = { alt: part.alt, scope: part.role === "TH" ? "Column" : undefined };
    const element = document.struct(part.role, options);
    for (const inner of part.parts) element.add(elementOf(inner));
    elements.set(part, element);
    return element;
  };
  const root = document.struct("Document");
  for (const part of tree) root.add(elementOf(part));
  document.addStructure(root);

  let open: Drawn | undefined;
  document.on("pageAdded", () => {
    open = undefined;
  });

  function leave() {
    if (open) document.endMarkedContent();
    open = undefined;
  }

  function enter(drawn: Drawn, spoken?: string) {
    if (drawn === open) return;
    leave();
    open = drawn;
    if (drawn === "decoration") document.markContent("Artifact");
    else elements.get(drawn)?.add(document.markStructureContent(spoken ? "Span" : drawn.role, { actual: spoken }));
  }

  /** The heads of a table come again on every page it goes on, and are read once. */
  function drawnBy(part: Part | undefined): Drawn {
    if (!part) return "decoration";
    const firstPage = pages.get(part) ?? document.page;
    pages.set(part, firstPage);
    return part.role === "TH" && firstPage !== document.page ? "decoration" : part;
  }

  const picture = [...elements.keys()].find(({ role }) => role === "Figure");
  const { text, image, moveTo, rect, addContent } = document;
  let enterThai: (() => void) | undefined;
  Object.assign(document, {
    text(given: string, x: number, y: number, { goTo = "", ...options }: PDFKit.Mixins.TextOptions) {
      if (x >= document.page.width) throw new Error(whyNotPrinted("room"));
      const drawn = drawnBy(goTo.startsWith(PART) ? texts[Number(goTo.slice(PART.length))] : undefined);
      const written = given.replaceAll(BREAK_HERE, "");
      Object.assign(document, { x, y });
      if (drawn !== "decoration" && THAI.test(written)) {
        leave();
        enterThai = () => enter(drawn, written);
        text.call(document, written, options);
        enterThai = undefined;
        enter("decoration");
      } else {
        enter(drawn);
        text.call(document, written, options);
      }
      return document;
    },
    // Thai signs stand above and below each other, and readers take them apart. So each Thai text is marked with the
    // letters it was written in, and that only works between its very first and last command.
    addContent(command: string) {
      if (command === "ET" && enterThai) leave();
      addContent.call(document, command);
      if (command === "BT") enterThai?.();
      return document;
    },
    image(...given: Parameters<typeof image>) {
      enter(drawnBy(picture));
      return image.apply(document, given);
    },
    // Every line and every area begins with one of these.
    moveTo(x: number, y: number) {
      enter("decoration");
      return moveTo.call(document, x, y);
    },
    rect(x: number, y: number, width: number, height: number) {
      enter("decoration");
      return rect.call(document, x, y, width, height);
    },
  });
}
