/*
 * Checks how the brief and scheduler requests are shared, dropped and repeated, by counting what
 * reaches a doubled backend. What a reply leaves in local storage is read back through hint.
 */
import { beforeEach, expect, test } from "vitest";
import { ZMAuth } from "../../access/auth";
import { backendDouble, NOBODY } from "../../access/testing/backend-double";
import { zmvBookingChanged, zmvBrief, zmvScheduler } from "./brief";

let backend: ReturnType<typeof backendDouble>;
const hint = () => JSON.parse(localStorage.getItem("zm_odalie_hint") ?? "{}");

beforeEach(async () => {
  backend = backendDouble({ "/auth/session": NOBODY });
  await ZMAuth.boot(true);
});

test("screens share one request, and a failed one is asked again", async () => {
  backend.replies.ce_voice_brief = { status: 503, error: "Odalie is away." };
  // Both calls are made before the reply comes, so the second gets the first one's promise and
  // both fail together. The failure clears it, which is why the next pair adds one request and
  // makes two.
  await expect(Promise.all([zmvBrief(), zmvBrief()])).rejects.toThrow("Odalie is away.");
  expect(backend.times("ce_voice_brief")).toBe(1);

  backend.replies.ce_voice_brief = { counts: { open: 4 } };
  await Promise.all([zmvBrief(), zmvBrief()]);
  expect(backend.times("ce_voice_brief")).toBe(2);
  expect(hint()).toMatchObject({ enabled: true, open: 4 });

  backend.replies.ce_voice_brief = { enabled: false };
  // Passing true skips the held reply. This one has no counts, so the number of open questions
  // falls back to 0.
  await zmvBrief(true);
  expect(hint()).toMatchObject({ enabled: false, open: 0 });
});

test("a changed booking is asked for anew", async () => {
  await zmvScheduler();
  await zmvScheduler();
  zmvBookingChanged();
  await zmvScheduler();
  expect(backend.times("ce_voice_scheduler")).toBe(2);
});
