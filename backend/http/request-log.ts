import type { MiddlewareHandler } from "hono";

declare module "hono" {
  interface ContextVariableMap {
    /** Which of an address's many actions a request ran: one of our names, never the sender's text. */
    action?: string;
  }
}

/**
 * One line a request, except for the files of the pages that were found. Queries, bodies and headers hold keys and
 * personal data: they are never written.
 */
export function requestLog(write: (line: string) => void): MiddlewareHandler {
  return async (c, next) => {
    const start = performance.now();
    await next();
    const { pathname } = new URL(c.req.url);
    if (pathname.startsWith("/zelmora/") && c.res.status < 400) return;
    const took = `${Math.round(performance.now() - start)} ms`;
    write([c.req.method, pathname, c.get("action"), c.res.status, took].filter(Boolean).join(" "));
  };
}
