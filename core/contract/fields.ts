// What requests are made of. Every text has a longest length and every list a longest count.
import { z } from "zod";
import { LANGUAGE_CODES } from "../text/language";

/** An id that the backend gave out. */
export const id = z.string().min(1).max(100);

/** Chosen by the page, and sent again with every repeat of the same request. */
export const requestId = z.uuid().max(36);

/** Job ids come from the boards. */
export const jobId = z.string().min(1).max(300);

export const language = z.enum(LANGUAGE_CODES);

export const fileName = z.string().max(300);

/** A text whose end tells nothing new: a longer one is cut, not refused. */
export const cutText = (longest: number) =>
  z
    .string()
    .overwrite((text) => text.slice(0, longest))
    .max(longest);

/** A list whose end tells nothing new. */
export const cutList = <Item extends z.ZodType>(item: Item, most: number) =>
  z
    .array(item)
    .overwrite((items) => items.slice(0, most))
    .max(most);

/** A long academic résumé has 60,000 characters. */
export const resumeText = cutText(200_000);

export const MEGABYTE = 1_048_576;

/** As a data address. The page cuts it to 480 by 600 dots at most, and every version of a résumé holds its own copy. */
export const LONGEST_PORTRAIT = MEGABYTE;

/** A file of at most so many bytes. */
export const base64File = (mostBytes: number) =>
  z
    .string()
    .max(Math.ceil(mostBytes / 3) * 4)
    .refine(isBase64);

/** Ten times as fast as zod's own check, which decodes the whole file. */
function isBase64(text: string): boolean {
  const padding = text.includes("=") ? text.slice(text.indexOf("=")) : "";
  return text.length % 4 === 0 && ["", "=", "=="].includes(padding) && !/[^A-Za-z\d+/=]/.test(text);
}

/**
 * A record that goes on as it came, its keys in their order; `longest` counts the characters of its JSON. Only what
 * `read` names is checked, so whoever uses the rest makes it clean first.
 */
export const recordAsSent = <Shape extends object>(longest: number, read: z.ZodType = z.object({})) =>
  z
    .custom<Shape>((value) => read.safeParse(value).success && JSON.stringify(value).length <= longest)
    .meta({ longestJson: longest });
