import { createReadStream } from "node:fs";
import { readFile, stat } from "node:fs/promises";
import { extname, join } from "node:path";
import { Readable } from "node:stream";
import type { Context } from "hono";

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".mjs": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".webmanifest": "application/manifest+json; charset=utf-8",
  ".txt": "text/plain; charset=utf-8",
  ".vtt": "text/vtt; charset=utf-8",
  ".xml": "application/xml; charset=utf-8",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".avif": "image/avif",
  ".gif": "image/gif",
  ".ico": "image/x-icon",
  ".woff2": "font/woff2",
  ".woff": "font/woff",
  ".ttf": "font/ttf",
  ".mp4": "video/mp4",
  ".webm": "video/webm",
  ".mp3": "audio/mpeg",
  ".m4a": "audio/mp4",
  ".wasm": "application/wasm",
  ".pdf": "application/pdf",
  ".zip": "application/zip",
};

/** Smaller siblings that the build writes beside a file, best first. */
const ENCODINGS = [
  { name: "br", ending: ".br" },
  { name: "gzip", ending: ".gz" },
] as const;

/** The build puts a hash of the content into these names, so they never change. Others are asked for with "?v=…". */
const HASHED = /\/assets\/.*-[\w-]{8,}\.\w+$/;
const FONT = /\.(woff2?|ttf)$/;

function cachingOf(path: string, version: string | undefined): string {
  if (HASHED.test(path) || version) return "public, max-age=31536000, immutable";
  // Every page of a résumé asks for its fonts again, and they change hardly ever.
  return FONT.test(path) ? "public, max-age=604800" : "no-cache";
}

/**
 * One of the built files below `folder`, or nothing when there is none: a missing file is never answered with the app
 * page, because a script element would take that for its script.
 */
export async function staticFile(c: Context, folder: string, path: string): Promise<Response | undefined> {
  const file = await findFile(folder, path);
  if (!file) return undefined;

  const headers = new Headers({
    "Content-Type": TYPES[extname(file.path)] ?? "application/octet-stream",
    "Cache-Control": cachingOf(path, c.req.query("v")),
    "Accept-Ranges": "bytes",
    Vary: "Accept-Encoding",
  });
  // Sandboxed page frames have an origin of their own and load the fonts all the same.
  if (FONT.test(path)) headers.set("Access-Control-Allow-Origin", "*");

  const range = c.req.header("range");
  const packed = range ? undefined : await packedSibling(file.path, c.req.header("accept-encoding") ?? "");
  const sent = packed ?? file;
  if (packed) headers.set("Content-Encoding", packed.encoding);
  const tag = `"${sent.bytes.toString(36)}-${Math.floor(sent.changedAt).toString(36)}"`;
  headers.set("ETag", tag);
  if (c.req.header("if-none-match") === tag) return new Response(null, { status: 304, headers });

  const part = range && !isStale(c.req.header("if-range"), tag) ? readRange(range, sent.bytes) : undefined;
  if (part === "outside") {
    headers.set("Content-Range", `bytes */${sent.bytes}`);
    return new Response(null, { status: 416, headers });
  }
  const { start, end } = part ?? { start: 0, end: sent.bytes - 1 };
  if (part) headers.set("Content-Range", `bytes ${start}-${end}/${sent.bytes}`);
  headers.set("Content-Length", String(end - start + 1));
  const hasBody = c.req.method !== "HEAD" && end >= start;
  return new Response(hasBody ? fileStream(sent.path, start, end) : null, { status: part ? 206 : 200, headers });
}

/** True for a folder with a page, named without its closing "/". */
export async function isPageFolder(folder: string, path: string): Promise<boolean> {
  return (await findFile(folder, `${path}/`)) !== undefined;
}

/** What a person sees at an address without a page; nothing while the pages are not built. */
export function notFoundPage(folder: string): Promise<string | undefined> {
  return readFile(join(folder, "not-found", "index.html"), "utf8").catch(() => undefined);
}

interface FoundFile {
  path: string;
  bytes: number;
  changedAt: number;
}

async function findFile(folder: string, path: string): Promise<FoundFile | undefined> {
  const parts = decoded(path)?.split("/");
  // No way out of the folder, and nothing hidden.
  if (!parts || parts.some((part) => part.startsWith(".") || part.includes("\\"))) return undefined;
  const wanted = join(folder, ...parts);
  return fileAt(path.endsWith("/") ? join(wanted, "index.html") : wanted);
}

function decoded(path: string): string | undefined {
  try {
    return decodeURIComponent(path);
  } catch {
    return undefined;
  }
}

async function fileAt(path: string): Promise<FoundFile | undefined> {
  const found = await stat(path).catch(() => undefined);
  return found?.isFile() ? { path, bytes: found.size, changedAt: found.mtimeMs } : undefined;
}

async function packedSibling(path: string, accepted: string) {
  for (const { name, ending } of ENCODINGS) {
    const found = accepted.includes(name) ? await fileAt(path + ending) : undefined;
    if (found) return { ...found, encoding: name };
  }
  return undefined;
}

function isStale(ifRange: string | undefined, tag: string): boolean {
  return ifRange !== undefined && ifRange !== tag;
}

/** The part that "bytes=…" asks for. Several parts at once are answered with the whole file, as the standard allows. */
function readRange(range: string, bytes: number): { start: number; end: number } | "outside" | undefined {
  const [, first = "", last = ""] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!first && !last) return undefined;
  const start = first ? Number(first) : Math.max(0, bytes - Number(last));
  const end = first && last ? Math.min(Number(last), bytes - 1) : bytes - 1;
  return start > end || start >= bytes ? "outside" : { start, end };
}

function fileStream(path: string, start: number, end: number): ReadableStream {
  return Readable.toWeb(createReadStream(path, { start, end })) as ReadableStream;
}
