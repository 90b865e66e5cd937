import type { MiddlewareHandler } from "hono";
import { PAGE_FONTS } from "../../core/pages/html/font-faces";
import { RT_RUNTIME_SHA256 } from "../../core/pages/page-script.generated";
import type { Settings } from "../settings";

const YEAR_S = 365 * 86_400;

/** The origins of addresses that a build may leave out, one blank before each. */
const originsOf = (...addresses: (string | undefined)[]) =>
  [...new Set(addresses.flatMap((address) => (address ? ` ${new URL(address).origin}` : [])))].join("");

/**
 * What a page of the product may load and run. A résumé's page frame is a document of its own inside the page, and
 * such a document also obeys the rules of the page around it. So they name the one script that it carries; no other
 * text runs as a script.
 */
export function securityHeaders({ pageOrigin }: Settings): MiddlewareHandler {
  // An outside booking service draws its calendar with a script and a frame of its own.
  const { VITE_BOOKING_WIDGET: widget, VITE_BOOKING_ORIGIN: calendar } = import.meta.env;
  const policyAt = (host: string) =>
    [
      "default-src 'self'",
      `script-src 'self' 'wasm-unsafe-eval' 'sha256-${RT_RUNTIME_SHA256}'${originsOf(widget)}`,
      // Components bring their style rules as text.
      "style-src 'self' 'unsafe-inline'",
      "img-src 'self' data: blob:",
      "media-src 'self' data: blob:",
      // For Safari the page frame is no part of our own origin.
      `font-src 'self' data: http://${host}${PAGE_FONTS}/`,
      "connect-src 'self' data: blob:",
      "worker-src 'self' blob:",
      `frame-src 'self' data: blob:${originsOf(widget, calendar)}`,
      "object-src 'none'",
      "base-uri 'self'",
      "form-action 'self'",
      "frame-ancestors 'self'",
    ].join("; ");

  return async (c, next) => {
    await next();
    const { headers } = c.res;
    // Uploads and the like bring a stricter policy of their own.
    if (!headers.has("Content-Security-Policy"))
      headers.set("Content-Security-Policy", policyAt(new URL(c.req.url).host));
    headers.set("X-Content-Type-Options", "nosniff");
    headers.set("Referrer-Policy", "strict-origin-when-cross-origin");
    headers.set("Permissions-Policy", "camera=(self), microphone=(self), geolocation=(), payment=()");
    if (pageOrigin.startsWith("https:")) headers.set("Strict-Transport-Security", `max-age=${YEAR_S}`);
  };
}
