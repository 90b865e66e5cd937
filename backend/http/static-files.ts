import { createReadStream } from "node:fs";
import { readFile, stat } from "node:fs/promises";
import { extname, join } from "node:path";
import { Readable } from "node:stream";
import type { Context } from "hono";
import { rangedReply, type Stretch } from "./ranged-reply";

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
    Vary: "Accept-Encoding",
  });
  // Sandboxed page frames have an origin of their own and load the fonts all the same.
  if (FONT.test(path)) headers.set("Access-Control-Allow-Origin", "*");

  // A part is one of the file itself.
  const packed = c.req.header("range")
    ? undefined
    : await packedSibling(file.path, c.req.header("accept-encoding") ?? "");
  const sent = packed ?? file;
  if (packed) headers.set("Content-Encoding", packed.encoding);
  return rangedReply(c, headers, {
    tag: `"${sent.bytes.toString(36)}-${Math.floor(sent.changedAt).toString(36)}"`,
    bytes: sent.bytes,
    read: (stretch) => fileStream(sent.path, stretch),
  });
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

function fileStream(path: string, stretch: Stretch): ReadableStream {
  return Readable.toWeb(createReadStream(path, stretch)) as ReadableStream;
}
