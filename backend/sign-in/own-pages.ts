import type { MiddlewareHandler } from "hono";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { hasSessionCookie } from "./sessions";

const READS = ["GET", "HEAD", "OPTIONS"];

/**
 * A browser sends the session cookie along with requests that other sites make it send. So whoever changes something
 * must come from a page of ours; an app names no origin, and shows its bearer token or has no cookie at all.
 */
export function ownPagesOnly({ settings }: Services): MiddlewareHandler {
  return async (c, next) => {
    const origin = c.req.header("origin");
    const isOwn =
      origin === undefined
        ? !hasSessionCookie(c) || c.req.header("authorization")?.startsWith("Bearer ")
        : origin === settings.pageOrigin || (URL.canParse(origin) && new URL(origin).host === c.req.header("host"));
    if (!isOwn && !READS.includes(c.req.method))
      throw new Refusal(403, "This request did not come from a Zelmora page.");
    await next();
  };
}
