/*
 * Stores, lists, sends and deletes the files of the signed-in visitor. The owner key comes from
 * the session in every call and goes into each search by id, so an id that belongs to somebody
 * else is answered like one that does not exist. Dates and column names are turned into the agreed
 * record before they leave.
 */
import { Hono } from "hono";
import { type UploadedFile, uploadRequestSchema } from "../../core/contract/account";
import { MEGABYTE } from "../../core/contract/fields";
import { storing } from "../heavy/storing";
import { fileHeaders } from "../http/file-headers";
import { bodyOf } from "../http/json-body";
import { networkOf, senderOfAccount } from "../http/sender";
import { streamOf } from "../http/stream-of";
import type { Services } from "../services";
import { signedInVisitor } from "../sign-in/sessions";
import { deleteFile, type FileRow, filesOf, findFile, partsOf } from "../store/files";
import { fileIsGone, keepFiles } from "./keep-files";

/** The largest file as text, and its name. */
const MOST_REQUEST_BYTES = 65 * MEGABYTE;

type KeptFile = FileRow & Pick<UploadedFile, "kind">;

/**
 * A file without a date of keeping gets null, so the field is there in either case.
 */
const fileRecord = ({ id, filename, bytes, kind, sha256, kept_since }: KeptFile): UploadedFile => ({
  id,
  filename,
  bytes,
  kind,
  sha256,
  keptSince: kept_since?.toISOString() ?? null,
});

/** The files that people keep with their account. */
export function fileCalls(services: Services) {
  const { database } = services;
  return new Hono()
    .get("/uploads", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      return c.json({ files: (await filesOf(database, owner_key)).map(fileRecord) });
    })

    .post("/uploads", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const sent = await bodyOf(c, uploadRequestSchema, MOST_REQUEST_BYTES);
      const sender = senderOfAccount(c, owner_key);
      // The storing step takes a list, so the one file goes in as a list of one and its record is
      // taken out again below.
      const kept = await storing(services, sender, () => keepFiles(services, sender, [sent], (all) => all));
      return c.json({ file: kept.map((file) => fileRecord({ ...file, kind: sent.kind }))[0] });
    })

    .get("/uploads/:id", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      const file = await findFile(database, owner_key, c.req.param("id"));
      if (!file) throw fileIsGone();
      // The parts are sent as a stream under the id just found for this owner, so the file is not
      // put together here first.
      return new Response(streamOf(partsOf(database, file.id), networkOf(c)), { headers: fileHeaders(file) });
    })

    .delete("/uploads/:id", async (c) => {
      const { owner_key } = await signedInVisitor(services, c);
      // Nothing deleted means no such file for this owner, so deleting twice ends in the same
      // refusal as a wrong id.
      if (!(await deleteFile(database, owner_key, c.req.param("id")))) throw fileIsGone();
      return c.json({});
    });
}
