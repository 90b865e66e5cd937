/*
 * Asks a running app for the outbox and the list of sign-in providers, and tells from the raw
 * replies whether it took the visitor for a local one. Each case gets its own app and port, while
 * all share one backend and its database.
 */
import { once } from "node:events";
import { connect } from "node:net";
import { serve } from "@hono/node-server";
import { afterAll, beforeAll, expect, onTestFinished, test } from "vitest";
import { createApp } from "../app";
import { readSettings } from "../settings";
import { type TestBackend, testBackend } from "../testing/backend";
import { freePort } from "../testing/free-port";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/** Over a real socket and written by hand: no client of ours speaks as a proxy does. */
async function localToolsFor({ version = "1.1", header = "Connection: keep-alive", variables = {} }) {
  const port = await freePort();
  const app = createApp({ ...backend.services, settings: readSettings(variables) });
  const server = serve({ fetch: app.fetch, port, hostname: "127.0.0.1" });
  onTestFinished(() => void server.close());
  await once(server, "listening");
  const get = async (path: string) => {
    const socket = connect(port, "127.0.0.1");
    socket.write(`GET ${path} HTTP/${version}\r\nHost: 127.0.0.1:${port}\r\n${header}\r\n\r\n`);
    let reply = "";
    for await (const part of socket) {
      reply += part;
      // A connection that is kept alive does not end with the reply, so the end of the JSON or of
      // the page has to end the reading.
      if (/(?:}|<\/html>)\s*$/.test(reply)) break;
    }
    return reply;
  };
  return {
    outbox: (await get("/outbox")).startsWith("HTTP/1.1 200"),
    providers: (await get("/zm-auth/auth/providers")).includes("google"),
  };
}

test("somebody at this machine reads the outbox and signs in at the stand-in providers", async () =>
  expect(await localToolsFor({})).toEqual({ outbox: true, providers: true }));

test.each([
  { version: "1.0" },
  { header: "Connection: close" },
  { header: "Connection: upgrade" },
  { header: "Forwarded: for=203.0.113.7" },
  { header: "Via: 1.1 proxy" },
  { header: "X-Real-IP: 203.0.113.7" },
  { header: "X-Forwarded-For: 127.0.0.1" },
  { header: "X-Forwarded-Proto: https" },
  { variables: { TRUST_PROXY: "1" } },
])("who may have come through a proxy does not: %j", async (request) =>
  expect(await localToolsFor(request)).toEqual({ outbox: false, providers: false }),
);
