import type { MiddlewareHandler } from "hono";

/** One line a request. Queries, bodies and headers hold keys and personal data: they are never written. */
export function requestLog(write: (line: string) => void): MiddlewareHandler {
  return async (c, next) => {
    const start = performance.now();
    await next();
    const took = Math.round(performance.now() - start);
    write(`${c.req.method} ${new URL(c.req.url).pathname} ${c.res.status} ${took} ms`);
  };
}
