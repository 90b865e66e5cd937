import type { MiddlewareHandler } from "hono";
import { Refusal } from "../refusal";
import type { Services } from "../services";
import { hasSessionCookie } from "./sessions";

const READS = ["GET", "HEAD", "OPTIONS"];

/**
 * A browser sends the session cookie along with requests that other sites make it send. So whoever changes something
 * must come from a page of ours; an app that shows its bearer token has proved itself.
 */
export function ownPagesOnly({ settings }: Services): MiddlewareHandler {
  return async (c, next) => {
    const origin = c.req.header("origin");
    const isOwn = origin === settings.pageOrigin || (origin !== undefined && hostOf(origin) === c.req.header("host"));
    const isApp = c.req.header("authorization") !== undefined;
    if (!READS.includes(c.req.method) && !isOwn && !isApp && (origin !== undefined || hasSessionCookie(c)))
      throw new Refusal(403, "This request did not come from a Zelmora page.");
    await next();
  };
}

function hostOf(origin: string): string | undefined {
  return URL.canParse(origin) ? new URL(origin).host : undefined;
}
