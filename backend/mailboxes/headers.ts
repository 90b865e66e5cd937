import { z } from "zod";

export const headersSchema = z.array(z.object({ name: z.string(), value: z.string() })).default([]);
type Headers = z.infer<typeof headersSchema>;

export const headerIn = (headers: Headers, name: string): string =>
  headers.find((header) => header.name.toLowerCase() === name)?.value ?? "";

/** By these a mail says that a machine wrote it. Mail of people may ask for no automatic answer; that is another header. */
const SIGNS: [header: string, value: RegExp][] = [
  ["auto-submitted", /^(?!\s*no\b)\s*\S/i],
  ["x-autoreply", /\S/],
  ["x-autorespond", /\S/],
  ["precedence", /^\s*auto_reply/i],
  ["x-failed-recipients", /\S/],
  ["content-type", /^\s*multipart\/report/i],
];

export const isMachineMail = (headers: Headers) => SIGNS.some(([name, value]) => value.test(headerIn(headers, name)));

/** "Ada <ada@mail.example>" as "ada@mail.example". */
export const addressIn = (text: string) => (/<([^<>]+)>\s*$/.exec(text)?.[1] ?? text).trim();
