/*
 * Checks when the kept file may give its design to the résumé in work: when the digests are equal,
 * or by name where the résumé has no digest. The kept file, the backend's answer and the capture
 * are mocked, so each row varies only the résumé.
 */
import { expect, test, vi } from "vitest";
import { backendDouble } from "../access/testing/backend-double";
import { publish } from "../common/surface";
import { digestOf } from "./digest";
import { ceKeptFile } from "./kept-file";
import { ceEnsureSourceDesign } from "./source-design";

vi.mock("./kept-file");

const kept = new File([], "baker.pdf", { type: "application/pdf" });
// The simulated page's files have no bytes to read.
Object.assign(kept, { arrayBuffer: async () => new Uint8Array([1, 2, 3]) });
/**
 * Taken from the same three bytes that the code under test will read, so it must follow the
 * assignment above.
 */
const sha256 = await digestOf(kept);

test.each([
  ["came from the kept file", { id: "r1", fileName: "renamed.pdf", fileSha256: sha256 }, "read"],
  ["is known by the kept file's name alone", { id: "r1", fileName: "baker.pdf", fileSha256: null }, "read"],
  ["came from another file of that name", { id: "r2", fileName: "baker.pdf", fileSha256: "f".repeat(64) }, "nofile"],
  ["was pasted", { id: "r2", fileName: "", fileSha256: null }, "nofile"],
  ["is not there yet", undefined, "nofile"],
])("the last checked file gives its design to a résumé that %s: %s", async (_what, resume, answer) => {
  vi.mocked(ceKeptFile).mockResolvedValue(kept);
  backendDouble({ ce_sources: { sources: [], resume } });
  const capture = vi.fn(async () => ({}));
  publish({ ceAnalyzeSource: capture });
  expect(await ceEnsureSourceDesign()).toBe(answer);
  // The résumé's id is the last argument of the capture. A refusal must also mean that no capture
  // was started.
  expect(capture.mock.calls.map((given: unknown[]) => given.at(-1))).toEqual(answer === "read" ? ["r1"] : []);
});
