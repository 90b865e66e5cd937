import type { Context } from "hono";

/** Bytes from the first up to and with the last. */
export interface Stretch {
  start: number;
  end: number;
}

interface Content {
  /** Another one when the content is another. */
  tag: string;
  bytes: number;
  read(stretch: Stretch): ReadableStream;
}

/** Content that the browser may have already, or want only a part of: films are played from the middle. */
export function rangedReply(c: Context, headers: Headers, { tag, bytes, read }: Content): Response {
  headers.set("Accept-Ranges", "bytes");
  headers.set("ETag", tag);
  if (c.req.header("if-none-match") === tag) return new Response(null, { status: 304, headers });

  const range = c.req.header("range");
  const part = range && !isStale(c.req.header("if-range"), tag) ? readRange(range, bytes) : undefined;
  if (part === "outside") {
    headers.set("Content-Range", `bytes */${bytes}`);
    return new Response(null, { status: 416, headers });
  }
  const stretch = part ?? { start: 0, end: bytes - 1 };
  if (part) headers.set("Content-Range", `bytes ${part.start}-${part.end}/${bytes}`);
  headers.set("Content-Length", String(stretch.end - stretch.start + 1));
  const hasBody = c.req.method !== "HEAD" && stretch.end >= stretch.start;
  return new Response(hasBody ? read(stretch) : null, { status: part ? 206 : 200, headers });
}

function isStale(ifRange: string | undefined, tag: string): boolean {
  return ifRange !== undefined && ifRange !== tag;
}

/** The part that "bytes=…" asks for. Several parts at once are answered with the whole file, as the standard allows. */
function readRange(range: string, bytes: number): Stretch | "outside" | undefined {
  const [, first = "", last = ""] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!first && !last) return undefined;
  const start = first ? Number(first) : Math.max(0, bytes - Number(last));
  const end = first && last ? Math.min(Number(last), bytes - 1) : bytes - 1;
  return start > end || start >= bytes ? "outside" : { start, end };
}
