import { Hono } from "hono";
import { uploadRequestSchema } from "../../core/contract/account";
import { bodyOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { signedInVisitor } from "../sign-in/sessions";
import { inTurn } from "../store/engine/in-turn";
import {
  bytesOf,
  contentOf,
  deleteFile,
  type FileRow,
  filesOf,
  findFile,
  type NewFile,
  saveFile,
} from "../store/files";

const MOST_BYTES_PER_ACCOUNT = 1_024 ** 3;

/** What a browser shows without running it. Everything else is only ever downloaded. */
const SHOWN = ["application/pdf", "image/png", "image/jpeg", "image/webp", "image/gif", "text/plain"];

/** The files that people keep with their account. */
export function fileCalls(services: Services) {
  const { database } = services;
  return new Hono()
    .get("/uploads", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      return c.json({ files: await filesOf(database, owner_key) });
    })

    .post("/uploads", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const { filename, mime, kind, dataBase64 } = await bodyOf(c, uploadRequestSchema);
      const content = Buffer.from(dataBase64, "base64");
      const { id, bytes, sha256 } = await keepFile(services, { ownerKey: owner_key, filename, mime, kind, content });
      return c.json({ file: { id, filename, bytes, kind, sha256 } });
    })

    .get("/uploads/:id", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const file = await findFile(database, owner_key, c.req.param("id"));
      if (!file) throw new Refusal(404, "This file is not there any more.");
      return new Response(contentOf(database, file.id), { headers: headersFor(file) });
    })

    .delete("/uploads/:id", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      if (!(await deleteFile(database, owner_key, c.req.param("id"))))
        throw new Refusal(404, "This file is not there any more.");
      return c.json({});
    });
}

/** Stores a file while its owner has room for it. */
export function keepFile({ database, now }: Services, file: NewFile): Promise<FileRow> {
  return inTurn(database, file.ownerKey, async () => {
    if ((await bytesOf(database, file.ownerKey)) + file.content.length > MOST_BYTES_PER_ACCOUNT)
      throw new Refusal(413, "Your file storage is full. Delete files on your account page, then try again.");
    return saveFile(database, file, now());
  });
}

/** A file is somebody's text, not a page of ours: whatever stands in it runs nothing here. */
function headersFor({ filename, mime, bytes }: FileRow): Record<string, string> {
  const isShown = SHOWN.includes(mime);
  return {
    "Content-Type": isShown ? `${mime}; charset=utf-8` : "application/octet-stream",
    "Content-Length": String(bytes),
    "Content-Disposition": `${isShown ? "inline" : "attachment"}; filename*=UTF-8''${encodeURIComponent(filename).replaceAll("'", "%27")}`,
    "Content-Security-Policy": "default-src 'none'; sandbox",
  };
}
