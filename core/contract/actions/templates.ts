import { z } from "zod";
import type { TemplateSpec } from "../design";
import { base64File, fileName, id, LONGEST_PORTRAIT, MEGABYTE, recordAsSent } from "../fields";
import type { PhotoBox } from "../original";
import type { ResumeDoc } from "../resume";
import { type ActionTable, reply } from "./table";

const MOST_SOURCE_PAGES = 4;
/** Of all pages together; one full of photographs has a megabyte. */
const MOST_PAGE_BYTES = 6 * MEGABYTE;
const sourcePage = z.object({
  /** A long screenshot is one page too. */
  jpegBase64: base64File(3 * MEGABYTE).min(1),
  width: z.int().positive(),
  height: z.int().positive(),
});

/** Colours with a space between them. */
const colorRow = (colours: number) =>
  z
    .string()
    .length(8 * colours - 1)
    .regex(/^#[0-9a-f]{6}(?: #[0-9a-f]{6})*$/);

const fraction = z.number().min(0).max(1);
const pictureOnPage = z.object({
  box: z.tuple([fraction, fraction, fraction, fraction]).readonly(),
  evenness: fraction,
  colours: z.int().min(0).max(4096),
  edge: z.enum(["filled", "round", "free"]),
});

/** A design that was composed for an owner. */
export type SavedDesign = TemplateSpec & { rowId: string };

/** Designs: printing a résumé in one, and reading one from an uploaded original. */
export const TEMPLATE_ACTIONS = {
  /** Prints a saved résumé in its design. A text or a design that comes along is printed in its place, never kept. */
  ce_resume_pdf: {
    right: "owner",
    load: "print",
    request: z.object({
      id: z.coerce.string().max(100).default(""),
      doc: recordAsSent<ResumeDoc>(8 * MEGABYTE).optional(),
      template: recordAsSent<TemplateSpec>(MEGABYTE).nullish(),
    }),
    /** `pdf` is the whole file in Base64. */
    reply: reply<{ pdf: string; pages: number; filename: string }>(),
  },

  /** Newest first. */
  ce_template_list: { right: "owner", reply: reply<{ templates: SavedDesign[] }>() },

  ce_template_generate: {
    right: "owner",
    request: z.object({ hint: z.string().trim().max(200).default("") }),
    reply: reply<{ template: SavedDesign }>(),
  },

  /** Documents that wear the design keep their copy of it. */
  ce_template_delete: { right: "owner", request: z.object({ id }) },

  /** The originals of the résumé in work, and from which file its text came. */
  ce_sources: {
    right: "owner",
    reply: reply<{
      sources: { id: string; filename: string; hasDesign: boolean; hasPhoto?: true }[];
      resume?: { id: string; fileName: string; fileSha256: string | null } | undefined;
    }>(),
  },

  /** The pages of an uploaded original as pictures, for its design to be read. */
  ce_source_pages: {
    right: "owner",
    load: "pictures",
    request: z.object({
      fileSha256: z.hash("sha256").lowercase().length(64),
      filename: fileName,
      transcript: z.string().max(30_000),
      /** The résumé the file belongs to; null means the one in work. */
      expectedResumeId: z.string().max(100).nullable().default(null),
      pages: z
        .array(sourcePage)
        .min(1)
        .max(MOST_SOURCE_PAGES)
        .refine((pages) => pages.reduce((bytes, page) => bytes + page.jpegBase64.length * 0.75, 0) <= MOST_PAGE_BYTES),
      /** The mean colours of the first page in 16 rows. */
      colorGrid: z.array(colorRow(12)).length(16),
      /** What lies beneath its texts. An older app sends only the means, and loses the colour of a page printed with margins. */
      ground: z.array(colorRow(48)).length(16).optional(),
      /** Those that are set into the first page. */
      pictures: z.array(pictureOnPage).max(20).default([]),
    }),
    reply: reply<{
      sourceId: string;
      /** Missing when the original has no portrait, or it is not certain which picture is one. */
      photoBox?: PhotoBox;
      /** The portrait is there already. */
      hasPhoto: boolean;
    }>(),
  },

  ce_source_photo: {
    right: "owner",
    load: "pictures",
    request: z.object({
      sourceId: id,
      photo: z
        .string()
        .max(LONGEST_PORTRAIT)
        .regex(/^data:image\/(?:jpeg|png);base64,[A-Za-z\d+/]+={0,2}$/),
    }),
  },

  ce_source_get: {
    right: "owner",
    /** Without an id, the latest original of the résumé in work is meant. */
    request: z.object({ sourceId: z.string().max(100).optional() }),
    reply: reply<{ source: { id: string; filename: string; pageUrls: string[] } }>(),
  },
} satisfies ActionTable;
