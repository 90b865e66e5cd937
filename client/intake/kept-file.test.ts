import { expect, test, vi } from "vitest";
import { ZMAuth } from "../access/auth";
import { ceKeepFile } from "./kept-file";

test("a file that is chosen before the page knows who is here still reaches their account", async () => {
  const upload = vi.spyOn(ZMAuth, "uploadFile").mockRejectedValue(new Error("The line is down"));
  const knownSoon = { ...ZMAuth.state, ready: true, account: { id: "a1" } } as typeof ZMAuth.state;
  vi.spyOn(ZMAuth, "boot").mockResolvedValue(knownSoon);
  expect(ZMAuth.state.ready).toBe(false);
  const file = new File(["Baker"], "baker.pdf");
  // They are asked while it is checked.
  const asked = Promise.resolve().then(() => localStorage.setItem("zm_mobile_ai_consent_v1", "yes"));
  await ceKeepFile(file, asked);
  await expect.poll(() => upload.mock.calls).toEqual([[file, "resume"]]);
});
