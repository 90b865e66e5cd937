import { createHash } from "node:crypto";
import type { MiddlewareHandler } from "hono";

/**
 * What a page of the product may load and run. `frameScripts` are the fixed texts of inline scripts that page frames
 * carry: a srcdoc frame obeys the rules of the page around it, so exactly these scripts, and no others, run inline.
 */
export function pageRules(frameScripts: readonly string[]): MiddlewareHandler {
  const hashes = frameScripts.map((text) => `'sha256-${createHash("sha256").update(text).digest("base64")}'`);
  const policy = [
    "default-src 'self'",
    ["script-src 'self' 'wasm-unsafe-eval'", ...hashes].join(" "),
    // Components bring their style rules as text.
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob:",
    "media-src 'self' data: blob:",
    "font-src 'self' data:",
    "connect-src 'self' data: blob:",
    "worker-src 'self' blob:",
    "frame-src 'self' data: blob:",
    "object-src 'none'",
    "base-uri 'self'",
    "form-action 'self'",
    "frame-ancestors 'self'",
  ].join("; ");

  return async (c, next) => {
    await next();
    const { headers } = c.res;
    // Uploads and the like bring a stricter policy of their own.
    if (!headers.has("Content-Security-Policy")) headers.set("Content-Security-Policy", policy);
    headers.set("X-Content-Type-Options", "nosniff");
    headers.set("Referrer-Policy", "strict-origin-when-cross-origin");
    headers.set("Permissions-Policy", "camera=(self), microphone=(self), geolocation=(), payment=()");
  };
}
