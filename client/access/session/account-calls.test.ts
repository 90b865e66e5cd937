/*
 * Checks the requests that account calls make, using a double that records what was asked. One
 * test pins the exact addresses, the other follows a file from its bytes to the request body and
 * through two cases that must send nothing.
 */
import { afterEach, expect, test, vi } from "vitest";
import { ZMAuth } from "../auth";
import { backendDouble } from "../testing/backend-double";

afterEach(() => vi.unstubAllGlobals());

test("empty search words still have their places in the address", async () => {
  const backend = backendDouble();
  await ZMAuth.jobPicks();
  await ZMAuth.adminAccounts();
  await ZMAuth.adminAccounts("Ann & Co");
  expect(backend.asked.map(({ what }) => what)).toEqual([
    "/account/job-picks?title=&place=",
    "/admin/accounts?limit=100",
    "/admin/accounts?limit=100&q=Ann%20%26%20Co",
  ]);
});

test("a file goes up with its bytes, and not at all when it cannot be read", async () => {
  const backend = backendDouble({ "/uploads": { file: { id: "f1" } } });
  expect(await ZMAuth.uploadFile(new File(["Hi"], "cv.txt", { type: "text/plain" }), "resume")).toEqual({
    file: { id: "f1" },
  });
  expect(backend.last("/uploads")?.body).toEqual({
    filename: "cv.txt",
    mime: "text/plain",
    kind: "resume",
    dataBase64: btoa("Hi"),
  });
  // Makes each later read fail by firing the reader's error handler without reading anything.
  vi.spyOn(FileReader.prototype, "readAsDataURL").mockImplementation(function (this: FileReader) {
    this.onerror?.(new ProgressEvent("error") as ProgressEvent<FileReader>);
  });
  await expect(ZMAuth.uploadFile(new File(["Hi"], "cv.txt"))).rejects.toThrow("That file could not be read.");
  expect(await ZMAuth.saveExport("cv.pdf", new Blob(["Hi"])), "signed out").toBeNull();
  // Still the one upload from the start: neither the unreadable file nor the signed-out export
  // sent a request.
  expect(backend.times("/uploads")).toBe(1);
});
