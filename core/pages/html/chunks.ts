import type { TemplateSpec } from "../../contract/design";
import type { ResumeDoc } from "../../contract/resume";
import { isContactDetails } from "./contact";
import { headerHtml, photoHtml } from "./header";
import { columnsOf, type PlacedSection, sectionChunks } from "./sections";

interface PageContent {
  /** Each piece is one element. Pages break between pieces, and inside one only where they must. */
  main: string[];
  side: string[];
  /** Stands above the columns of the first page. */
  head: string;
  /** Pictures to wait for before anything is measured. */
  images: string[];
}

function photoInSidebar({ layout, header, photo }: TemplateSpec): boolean {
  if (layout === "single" || photo.position === "header") return false;
  return photo.position === "side" || header === "plain";
}

/** A résumé cut into what each column of the page takes, in order. */
export function rtChunks(doc: ResumeDoc, design: TemplateSpec): PageContent {
  const columns = columnsOf(doc.sections, design);
  const isContact = ({ section }: PlacedSection) => isContactDetails(section);
  const picture = design.photo.shape !== "none" && doc.identity.photo ? doc.identity.photo : "";
  const photo = picture && photoHtml(picture, design.photo);
  const atSide = photoInSidebar(design);
  const { head, intro } = headerHtml(doc.identity, columns.main.filter(isContact), atSide ? "" : photo, design);
  const main = columns.main
    .filter((placed) => !isContact(placed))
    .flatMap((placed) => sectionChunks(placed, design, false));
  const side = columns.side.flatMap((placed) => sectionChunks(placed, design, true));
  return {
    main: intro ? [intro, ...main] : main,
    side: atSide && photo ? [`<div class="rt-sec rt-photo-chunk">${photo}</div>`, ...side] : side,
    head,
    images: picture ? [picture] : [],
  };
}
