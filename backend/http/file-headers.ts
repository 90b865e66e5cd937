/** What a browser shows without running it. Everything else is only ever downloaded. */
const SHOWN = ["application/pdf", "image/png", "image/jpeg", "image/webp", "image/gif", "text/plain"];

interface ServedFile {
  filename: string;
  mime: string;
  bytes: number;
}

/** A file is somebody's text, not a page of ours: whatever stands in it runs nothing here. */
export function fileHeaders({ filename, mime, bytes }: ServedFile): Record<string, string> {
  const isShown = SHOWN.includes(mime);
  return {
    "Content-Type": isShown ? `${mime}; charset=utf-8` : "application/octet-stream",
    "Content-Length": String(bytes),
    "Content-Disposition": `${isShown ? "inline" : "attachment"}; filename*=UTF-8''${encodeURIComponent(filename).replaceAll("'", "%27")}`,
    "Content-Security-Policy": "default-src 'none'; sandbox",
  };
}
