/*
 * Sends one request through an app that has only the header middleware, and splits the policy it
 * answers with into a map from directive to whole rule. That way a test can name the rules that
 * differ and hold the others equal.
 */
import { Hono } from "hono";
import { afterEach, expect, test, vi } from "vitest";
import { readSettings } from "../settings";
import { securityHeaders } from "./security-headers";

afterEach(() => vi.unstubAllEnvs());

async function policy(): Promise<Record<string, string>> {
  const app = new Hono().use(securityHeaders(readSettings({}))).get("/", (c) => c.text(""));
  const header = (await app.request("/")).headers.get("Content-Security-Policy") ?? "";
  return Object.fromEntries(header.split("; ").map((rule) => [rule.split(" ", 1)[0], rule]));
}

test("a page loads from its own origin, and from the booking service that it was built with", async () => {
  const own = await policy();
  expect(Object.values(own).join()).not.toMatch(/https?:\/\/(?!localhost\/)/);

  vi.stubEnv("VITE_BOOKING_WIDGET", "https://widget.example/embed/embed.js");
  vi.stubEnv("VITE_BOOKING_ORIGIN", "https://calendar.example");
  // Only origins are added: the path /embed/embed.js falls away, and the calendar gets a frame but
  // no script.
  expect(await policy()).toEqual({
    ...own,
    "script-src": `${own["script-src"]} https://widget.example`,
    "frame-src": `${own["frame-src"]} https://widget.example https://calendar.example`,
  });
});
