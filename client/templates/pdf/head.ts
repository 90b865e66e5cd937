/*
 * Builds the top of a résumé as pieces for the generator: the name, the headline under it and, if
 * there is one, a photo beside them. Name and headline are tagged with roles and the photo with a
 * spoken text, from which the structure tree is made.
 */
import type { Content, ContentImage } from "pdfmake/interfaces";
import type { ResumeIdentity } from "../../../core/contract/resume";
import { type Column, textOf } from "./look";
import { as, asPicture } from "./structure";

/** The name and the line under it. */
export function nameLines(identity: ResumeIdentity, column: Column): Content[] {
  const alignment = column.isSide ? "left" : column.look.nameAlign;
  const size = column.isSide ? 2.05 : 2.5;
  const name = textOf(column, identity.name, { isHeading: true, bold: true, size, lineHeight: 1.05, alignment });
  const headline = textOf(column, identity.headline, { size: 1.2, color: column.soft, alignment, marginTop: 3 });
  return [as("H1", name), ...(identity.headline ? [as("P", headline)] : [])];
}

/** The generator reads no other pictures. */
const PHOTO = /^data:image\/(?:jpeg|png);base64,/;

interface PhotoBox {
  width: number;
  height: number;
}

/**
 * Undefined tells the layouts to go on without a photo.
 */
export function photoOf({ photo, name }: ResumeIdentity, { width, height }: PhotoBox): ContentImage | undefined {
  if (!photo || !PHOTO.test(photo)) return undefined;
  return asPicture(name || "Portrait", { image: photo, fit: [width, height] });
}

/** The head with the photo at its right. */
export function besidePhoto(
  column: Column,
  head: Content[],
  photo: ContentImage,
  { width, gap }: { width: number; gap: number },
): Content {
  // Both widths and the gap add up to the column: of 499.28 points, a photo of 92 and a gap of 16
  // leave 391.28 for the head.
  return {
    columns: [
      { width: column.width - width - gap, stack: head },
      { width, stack: [photo], alignment: "right" },
    ],
    columnGap: gap,
  };
}
