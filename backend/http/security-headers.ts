import type { MiddlewareHandler } from "hono";
import { RT_RUNTIME_SHA256 } from "../../core/pages/page-script.generated";
import type { Settings } from "../settings";

const YEAR_S = 365 * 86_400;

/**
 * What a page of the product may load and run. A résumé's page frame is a document of its own inside the page, and
 * such a document also obeys the rules of the page around it. So they name the one script that it carries; no other
 * text runs as a script.
 */
export function securityHeaders({ pageOrigin }: Settings): MiddlewareHandler {
  const policy = [
    "default-src 'self'",
    `script-src 'self' 'wasm-unsafe-eval' 'sha256-${RT_RUNTIME_SHA256}'`,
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
    if (pageOrigin.startsWith("https:")) headers.set("Strict-Transport-Security", `max-age=${YEAR_S}`);
  };
}
