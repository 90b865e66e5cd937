/*
 * Asks for a check of the original when the account holds only a different résumé, and expects the
 * stored text to be checked in its place.
 */
import { afterEach, expect, test, vi } from "vitest";
import { authState } from "../../access/session/auth-state";
import { accountNamed, backendDouble } from "../../access/testing/backend-double";
import { analyzeSource } from "./sources";
import { wholeProfile } from "./whole-records";

afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

test("another file of the account never stands in for the original resume", async () => {
  const text = Array.from({ length: 80 }, (_, at) => `word${at}`).join(" ");
  const backend = backendDouble({
    "/uploads": { files: [{ id: "f1", kind: "resume", filename: "other.pdf", sha256: "bb" }] },
    ce_get_workspace: { workspace: { source_text: text } },
    ce_ats_version: { version: "v2" },
    parse_text: { profile: wholeProfile({ name: "Ann" }) },
  });
  const account = accountNamed("ann");
  authState.set({ ready: true, account, caps: [], accessToken: "token", expiresAt: Date.now() + 900_000 });
  // The hash "aa" differs from the "bb" of the one file listed, so that file is ruled out although
  // it is a résumé and a PDF.
  const original = { sha256: "aa", filename: "mine.pdf", isKept: false };
  const state = await analyzeSource({ kind: "original" }, { original, documents: [] }, undefined, { match: false });
  expect(state).toMatchObject({ rawText: text, source: "text", sourceLabel: "Your original resume, as text" });
  expect(backend.times("/uploads")).toBe(1);
  // The list is read, but the other file's content is never fetched: the hash decides before any
  // download.
  expect(backend.times("/uploads/f1")).toBe(0);
});
