import type { Context } from "hono";
import type { z } from "zod";
import { Refusal } from "./refusal";

/** The JSON record of a request. Anything else counts as an empty one, as the clients do with replies. */
export async function jsonBody(c: Context): Promise<Record<string, unknown>> {
  if (!c.req.header("content-type")?.toLowerCase().startsWith("application/json"))
    throw new Refusal(415, "Send this request as JSON.");
  const body = parsed(await c.req.text());
  return typeof body === "object" && body !== null ? { ...body } : {};
}

/** Text read from PDFs may hold zero characters, and text cut short half an emoji. The database takes neither. */
const UNSTORABLE = /\\u(?:0000|d[89a-f])/i;
const storable = (_: string, value: unknown) =>
  typeof value === "string" ? value.replace(/\0|\p{Surrogate}/gu, "") : value;

function parsed(text: string): unknown {
  try {
    return JSON.parse(text, UNSTORABLE.test(text) ? storable : undefined);
  } catch {
    return undefined;
  }
}

/** The fields of a request as its schema gives them. */
export async function bodyOf<Schema extends z.ZodType>(c: Context, schema: Schema): Promise<z.output<Schema>> {
  return fieldsOf(await jsonBody(c), schema);
}

/** The same of a form that one of the backend's own pages sent. */
export async function formOf<Schema extends z.ZodType>(c: Context, schema: Schema): Promise<z.output<Schema>> {
  return fieldsOf(parsed(JSON.stringify(await c.req.parseBody())), schema);
}

export function fieldsOf<Schema extends z.ZodType>(fields: unknown, schema: Schema): z.output<Schema> {
  const read = schema.safeParse(fields);
  if (read.success) return read.data;
  throw new Refusal(400, "Something in this request is missing or wrong. Reload the page and try again.");
}
