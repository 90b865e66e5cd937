import { z } from "zod";
import { LONGEST_RUN, MOST_RUNS } from "./print-limits";

const points = z.number().min(-100_000).max(100_000);

/**
 * How a text stands at the end of its line, where the file tells it. "over": its owner ended it there. "space": a space
 * stands behind it, as where a page's width cuts a text. "cut": it is one text with the next line. "tight" has no space,
 * whether it goes on or not.
 */
export const LINE_ENDS = ["over", "space", "cut", "tight"] as const;
export type LineEnd = (typeof LINE_ENDS)[number];

/** Text as it stands on the pages of a PDF, in the order in which the file draws it. */
export const printSchema = z
  .array(
    z.object({
      text: z.string().max(LONGEST_RUN),
      page: z.int().min(0).max(1_000),
      x: points,
      /** The baseline; heights grow upwards. */
      y: points,
      width: points,
      size: points.min(0),
      /** Runs in one font have one number. */
      font: z.int(),
      /** Of a table with borders: its row in hundreds, and its place there. */
      cell: z.int().min(0).optional(),
      /** Of the last run of its line. */
      lineEnd: z.enum(LINE_ENDS).optional(),
    }),
  )
  .min(1)
  .max(MOST_RUNS);

export type Print = z.infer<typeof printSchema>;
export type Run = Print[number];
