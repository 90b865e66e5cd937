import type { Context } from "hono";
import { Refusal } from "./refusal";

/** The JSON record of a request. Anything else counts as an empty one, as the clients do with replies. */
export async function jsonBody(c: Context): Promise<Record<string, unknown>> {
  if (!c.req.header("content-type")?.toLowerCase().startsWith("application/json"))
    throw new Refusal(415, "Send this request as JSON.");
  const body: unknown = await c.req.json().catch(() => undefined);
  return typeof body === "object" && body !== null ? { ...body } : {};
}
