import { StringDecoder } from "node:string_decoder";
import type { Context } from "hono";
import type { z } from "zod";
import { giveWay } from "./give-way";
import { jsonGauge } from "./json-gauge";
import { Refusal } from "./refusal";
import { bodyBytes, bodyParts, type Room, USUAL_BODY_BYTES } from "./request-body";
import { networkOf } from "./sender";

const MOST_FORM_BYTES = 16 * 1_024;

/** The JSON record of a request. Anything else counts as an empty one, as the clients do with replies. */
export async function jsonBody(c: Context, room: Room = USUAL_BODY_BYTES): Promise<Record<string, unknown>> {
  if (!c.req.header("content-type")?.toLowerCase().startsWith("application/json"))
    throw new Refusal(415, "Send this request as JSON.");
  const [gauge, decoder] = [jsonGauge(), new StringDecoder()];
  const pieces: string[] = [];
  for await (const part of bodyParts(c, room)) {
    gauge(part);
    pieces.push(decoder.write(part));
  }
  const text = pieces.join("");
  const pause = () => text.length > USUAL_BODY_BYTES && giveWay(networkOf(c));
  await pause();
  const body = parsedJson(text);
  await pause();
  return typeof body === "object" && body !== null ? { ...body } : {};
}

/** Text read from PDFs may hold zero characters, and text cut short half an emoji. The database takes neither. */
const UNSTORABLE = /\\u(?:0000|d[89a-f])/i;
const withoutUnstorable = (text: string) => text.replace(/\0|\p{Surrogate}/gu, "");

/** A field with such a sign in its name is left out. */
function storable(key: string, value: unknown): unknown {
  if (key !== withoutUnstorable(key)) return undefined;
  return typeof value === "string" ? withoutUnstorable(value) : value;
}

/** The value of a stranger's JSON, fit to be stored; nothing when it is none. */
export function parsedJson(text: string): unknown {
  try {
    return JSON.parse(text, UNSTORABLE.test(text) ? storable : undefined);
  } catch {
    return undefined;
  }
}

/** The fields of a request as its schema gives them. Whoever gives it more room has made sure of its sender before. */
export async function bodyOf<Schema extends z.ZodType>(
  c: Context,
  schema: Schema,
  room?: number,
): Promise<z.output<Schema>> {
  return fieldsOf(await jsonBody(c, room), schema);
}

/** The same of a form that one of the backend's own pages sent. */
export async function formOf<Schema extends z.ZodType>(c: Context, schema: Schema): Promise<z.output<Schema>> {
  const form = new URLSearchParams((await bodyBytes(c, MOST_FORM_BYTES)).toString());
  return fieldsOf(parsedJson(JSON.stringify(Object.fromEntries(form))), schema);
}

export function fieldsOf<Schema extends z.ZodType>(fields: unknown, schema: Schema): z.output<Schema> {
  const read = schema.safeParse(fields);
  if (read.success) return read.data;
  throw new Refusal(400, "Something in this request is missing or wrong. Reload the page and try again.");
}
