import { z } from "zod";

/** Stored documents and designs can be older than today's shape, so they are made clean where they are drawn. */
const stored = z.record(z.string(), z.unknown());

/** A saved résumé by its id; what comes along is printed in place of what is saved. */
export const resumePdfRequestSchema = z.object({
  id: z.coerce.string().max(100).default(""),
  doc: stored.optional(),
  template: stored.optional(),
});

export interface ResumePdfReply {
  /** The whole file in Base64. */
  pdf: string;
  pages: number;
  filename?: string;
}

const MOST_SOURCE_PAGES = 4;
const MOST_TRANSCRIPT = 30_000;

/** The pages of an uploaded original as pictures, for its design to be read. */
export const sourcePagesRequestSchema = z.object({
  fileSha256: z.string().regex(/^[0-9a-f]{64}$/),
  filename: z.string().max(300),
  transcript: z.string().max(MOST_TRANSCRIPT),
  /** The résumé the file belongs to; null means the one in work. */
  expectedResumeId: z.string().max(100).nullable().default(null),
  pages: z
    .array(z.object({ jpegBase64: z.base64().min(1), width: z.int().positive(), height: z.int().positive() }))
    .min(1)
    .max(MOST_SOURCE_PAGES),
  /** The mean colours of the first page in 16 rows of 12. */
  colorGrid: z.array(z.string().regex(/^#[0-9a-f]{6}(?: #[0-9a-f]{6}){11}$/)).length(16),
});

export type SourcePagesRequest = z.infer<typeof sourcePagesRequestSchema>;

/** Where a portrait stands on a page of the original. */
export interface PhotoBox {
  /** Counted from 1. */
  page?: number;
  /** Left, top, right and bottom edge as fractions of the page. */
  box: readonly [number, number, number, number];
  /** "square", "circle" or anything else for rounded corners. */
  shape: string;
}

export interface SourcePagesReply {
  sourceId: string;
  /** Missing when the original has no portrait. */
  photoBox?: PhotoBox;
  /** The portrait is there already. */
  hasPhoto?: boolean;
}

export const sourcePhotoRequestSchema = z.object({
  sourceId: z.string().max(100),
  photo: z.string().regex(/^data:image\/(?:jpeg|png);base64,[A-Za-z\d+/]+={0,2}$/),
});

export const sourceRequestSchema = z.object({
  /** Without one, the latest original of the résumé in work is meant. */
  sourceId: z.string().max(100).optional(),
});

export interface SourceReply {
  source: { id: string; filename: string; pageUrls: string[] };
}

export interface SourcesReply {
  sources: { id: string; filename: string; hasDesign: boolean }[];
}
