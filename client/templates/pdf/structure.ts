import type { Content, TableCell } from "pdfmake/interfaces";
import { nameParts, PART, type Part, type Role } from "./drawn-parts";

const roles = new WeakMap<object, Role>();
const pictureTexts = new WeakMap<object, string>();

/** Says what a piece of the description is to somebody who hears it. A piece without a role is decoration. */
export function as<Piece extends object>(role: Role, piece: Piece): Piece {
  roles.set(piece, role);
  return piece;
}

export function asPicture<Piece extends object>(alt: string, piece: Piece): Piece {
  pictureTexts.set(piece, alt);
  return as("Figure", piece);
}

export const isListItem = (piece: Content): boolean => typeof piece === "object" && roles.get(piece) === "LI";

function inside(piece: Content): Content[] {
  if (typeof piece !== "object") return [];
  if (Array.isArray(piece)) return piece;
  const rows = piece.table?.body.map((cells) => as("TR", cells.filter(isContent))) ?? [];
  return [...(piece.stack ?? piece.columns ?? []), ...rows];
}

/** The types allow an empty record for the rest of a joined cell. */
const isContent = (cell: TableCell): cell is Content => typeof cell !== "object" || Object.keys(cell).length > 0;

/** What a text becomes once the generator has measured it. */
interface Measured {
  text?: unknown;
  _inlines?: { font: { document: PDFKit.PDFDocument } }[];
}

/**
 * The structure tree of a document, its pieces given in the order in which they are read.
 *
 * The generator claims a structure but writes none, and has no way to ask for one. A measured text, however, knows its
 * font, and the font the document that is being written: `begin`, called after measuring and before drawing, teaches
 * that document to name what it draws.
 */
export function structureOf(pieces: Content[]): { begin(): void } {
  const texts: Part[] = [];
  let measured: Measured | undefined;

  function partsOf(piece: Content): Part[] {
    const parts = inside(piece).flatMap(partsOf);
    const role = typeof piece === "object" ? roles.get(piece) : undefined;
    if (!role || typeof piece !== "object") return parts;
    const part = { role, parts, alt: pictureTexts.get(piece) };
    if ("text" in piece) {
      Object.assign(piece, { linkToDestination: PART + texts.length });
      measured ??= piece;
      texts.push(part);
    }
    return [part];
  }

  const tree = pieces.flatMap(partsOf);
  let known: PDFKit.PDFDocument | undefined;
  return {
    begin() {
      const document = measured?._inlines?.[0]?.font.document;
      if (document && document !== known) nameParts(document, tree, texts);
      known = document ?? known;
    },
  };
}
