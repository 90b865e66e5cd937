/*
 * Tests how the backend bounds what people send, store and ask for, and that one person's load
 * does not hold up another. All tests but those that start a server of their own for real sockets
 * send requests straight to one shared backend. Its database, clock and counters live on from test
 * to test, so helpers make a new owner key and, unless told otherwise, a new network for
 * everybody. Limits are mostly filled by counting uses or changing rows directly, and the free
 * disk space is a number that the tests set.
 */
import { randomBytes } from "node:crypto";
import { once } from "node:events";
import { type AddressInfo, connect } from "node:net";
import { text } from "node:stream/consumers";
import { setImmediate, setTimeout } from "node:timers/promises";
import { serve } from "@hono/node-server";
import { Hono } from "hono";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { Role } from "../core/access/roles";
import { MEGABYTE } from "../core/contract/fields";
import { intake } from "./http/intake";
import { countUse, type Limit } from "./http/rate-limits";
import { hashPassword } from "./sign-in/passwords";
import { newKey } from "./sign-in/tokens";
import { ocrText, saveOcrText } from "./store/ocr-texts";
import { signedInPerson, type TestBackend, testBackend } from "./testing/backend";
import { addPosting, wholeCareer } from "./testing/whole-career";

/**
 * Hoisted because the mocks below are moved above the imports and need this object by then. With a
 * block size of 1, bavail is simply the number of free bytes.
 */
const disk = vi.hoisted(() => ({ bavail: 1e12, bsize: 1, deleted: 0 }));
// Only statfsSync is replaced, and the rest of node:fs stays real. It returns the object itself,
// so a changed field counts from the next call on.
vi.mock("node:fs", async (original) => ({ ...(await original<object>()), statfsSync: () => disk }));
// Read at the time of the call, so that a test can change the figure midway.
vi.mock("./store/engine/vacuum", () => ({ roomOfDeleted: async () => disk.deleted }));

const [CV, ATS, UPLOADS] = ["/functions/v1/merkavo-cv", "/functions/v1/merkavo-ats", "/zm-auth/uploads"];
/**
 * Compared with toEqual, so a refused reply may hold no further fields.
 */
const TOO_LARGE = { status: 413, error: "This is too large to send. Choose a smaller file." };

let backend: TestBackend;
beforeAll(async () => {
  // The helpers name a network in x-forwarded-for, which has a meaning only if the backend trusts
  // a proxy.
  backend = await testBackend({ TRUST_PROXY: "1" });
});
afterAll(() => backend.services.database.close());

let networks = 0;
/** Somebody anonymous, in a network of their own unless one is named. */
function visitor(network = `10.0.0.${++networks}`, ownerKey = newKey("u_"), own: Record<string, string> = {}) {
  async function send(path: string, body: string | ReadableStream, more: Record<string, string> = {}) {
    // Later spreads win: a test's own headers replace those of the person, as the form test does
    // with the content type.
    const headers = { "content-type": "application/json", origin: "http://localhost:4173", ...own, ...more };
    // The network comes last, so no other header can replace it. A stream as a body needs duplex
    // to be "half".
    const request = { method: "POST", headers: { ...headers, "x-forwarded-for": network }, body, duplex: "half" };
    const reply = await backend.app.request(path, request);
    // The HTTP status is put last and wins over a field of that name in the reply.
    return { ...(await reply.json()), status: reply.status };
  }
  // The fields come last, so a test can also replace the action or the owner key.
  const ask = (action: string, fields: object = {}) => send(CV, JSON.stringify({ action, ownerKey, ...fields }));
  return { network, ownerKey, send, ask };
}

/**
 * A visitor who also carries a session. Without a network, the undefined value makes the visitor's
 * default give them a new one.
 */
async function member(network?: string, role?: Role) {
  const { account, ownerKey, headers, sessionToken } = await signedInPerson(backend, role);
  return { ...visitor(network, ownerKey, { ...headers, authorization: `Bearer ${sessionToken}` }), id: account.id };
}

/** A body that goes on for so many megabytes, and then waits for its end. */
function longBody(beginning: string, megabytes: number) {
  // The letter A continues a JSON text that the beginning left open, so the body stays plausible
  // however long it gets.
  const megabyte = Buffer.alloc(MEGABYTE, "A");
  const ending = new AbortController();
  // Counts the megabytes handed over, which tells a test how far the backend has read.
  let taken = 0;
  const stream = new ReadableStream({
    start(body) {
      body.enqueue(Buffer.from(beginning));
      // Only end() closes the body. Until then, a reader who wants all of it keeps waiting.
      ending.signal.onabort = () => body.close();
    },
    // Called when the reader has room for more, so a backend that stops reading stops the count.
    // After the last megabyte nothing is added and the stream stays open.
    pull: (body) => void (taken < megabytes && ++taken && body.enqueue(megabyte)),
  });
  return { stream, taken: () => taken, end: () => ending.abort() };
}

/**
 * The random hash makes each call a new original. Its four pages are one and the same picture, so
 * the bytes asked for count four times.
 */
const pages = (bytes = 9) => ({
  fileSha256: randomBytes(32).toString("hex"),
  filename: "resume.pdf",
  transcript: "",
  pages: Array(4).fill({ jpegBase64: randomBytes(bytes).toString("base64"), width: 1, height: 1 }),
  colorGrid: Array(16).fill(Array(12).fill("#ffffff").join(" ")),
});
/**
 * Base64 makes the body a third longer than the file: 9 bytes become 12 characters.
 */
const file = (bytes: number) =>
  JSON.stringify({ filename: "a", mime: "", kind: "document", dataBase64: randomBytes(bytes).toString("base64") });

// Each beginning breaks off within a text, so the backend has to decide by the path, the headers
// and these first characters.
test.each([
  ["an upload without a sign-in", UPLOADS, '{"dataBase64":"', 401],
  ["an administrator's action without a sign-in", CV, '{"action":"ce_job_stats","a":"', 401],
  ["an action that names no load", CV, '{"action":"ce_resumes","a":"', 413],
  ["a match", ATS, '{"mode":"match","rawText":"', 413],
])("%s is refused before its long body is read", async (_, path, beginning, status) => {
  const body = longBody(beginning, 100);
  // The body is never ended here, so a reply at all shows that the backend did not wait for the
  // rest.
  expect(await visitor().send(path, body.stream)).toMatchObject({ status, error: expect.any(String) });
  // A few megabytes may be buffered on the way, but not the hundred on offer.
  expect(body.taken()).toBeLessThan(5);
});

test("a plain proxy can send a refused body to its end, and then reads the sentence", async ({ onTestFinished }) => {
  // Port 0 lets the system choose a free one.
  const server = serve({ fetch: backend.app.fetch, port: 0, hostname: "127.0.0.1" });
  onTestFinished(() => void server.close());
  await once(server, "listening");
  const socket = connect((server.address() as AddressInfo).port, "127.0.0.1");
  // Two bytes are announced and one is sent, so the request is still unfinished when its refusal
  // is already certain.
  socket.write(`POST ${UPLOADS} HTTP/1.0\r\nHost: localhost\r\nContent-Length: 2\r\n\r\n{`);
  const reply = text(socket);
  // The reply is complete only when the server ends the connection. After 300 ms that must not
  // have happened, or the proxy would fail while sending.
  expect(await Promise.race([reply, setTimeout(300, "still open")])).toBe("still open");
  socket.write("}");
  expect(await reply).toContain("Sign in again.");
});

// Each case is small in bytes or has the room of its action, and is refused for its shape. In the
// last one JSON.parse would take the second action, though the first one gave the room.
test.each([
  ["very many values", `"a":[${"{},".repeat(30_000)}{}]`],
  ["deep nesting", `"a":${"[".repeat(40)}${"]".repeat(40)}`],
  ["millions of escapes", `"a":"${"\\n".repeat(3_000_000)}"`],
  ["a second action behind the one that gave it room", `"a":"${"A".repeat(2 * MEGABYTE)}","action":"ce_resumes"`],
])("JSON with %s is refused", async (_, fields) => {
  expect(await visitor().send(CV, `{"action":"ce_source_pages",${fields}}`)).toEqual(TOO_LARGE);
});

test("brackets, commas and quotes within a text are only text", async () => {
  // The lone backslash is sent as two before the closing quote, which a careless count would take
  // for an escaped quote. The second text holds 30,000 commas, as many as the list that is refused
  // above.
  expect(await visitor().ask("ce_resumes", { a: "\\", b: '"[{,'.repeat(30_000) })).toMatchObject({ status: 200 });
});

test("a form of very many fields is refused", async () => {
  // A thousand empty fields come to only some 50 kilobytes, so it is their number that is refused.
  const form = `${'--b\r\nContent-Disposition: form-data; name="a"\r\n\r\n\r\n'.repeat(1_000)}--b--`;
  expect(await visitor().send(ATS, form, { "content-type": "multipart/form-data; boundary=b" })).toEqual(TOO_LARGE);
});

test("what one network has under way is bounded, and free again afterwards", async () => {
  const person = await member();
  const first = longBody('{"a":"', 60);
  const answered = person.send(UPLOADS, first.stream);
  // The second body must not start before all 60 megabytes of the first are taken, or both might
  // find room.
  await vi.waitUntil(() => first.taken() === 60, { timeout: 20_000 });
  // Alone this body would fit, as the first one did. It gets 503 because of what is already under
  // way.
  expect(await person.send(UPLOADS, longBody('{"a":"', 60).stream)).toMatchObject({ status: 503 });
  expect(await person.ask("ce_resumes")).toMatchObject({ status: 200 });
  first.end();
  await answered;
  // A 413 in place of the 503 shows that the room is free again, and that 70 megabytes are too
  // many even alone.
  expect(await person.send(UPLOADS, longBody('{"a":"', 70).stream)).toEqual(TOO_LARGE);
});

/**
 * Stores 24 files and returns the deletion without sending it, so that the preparation is not part
 * of what is measured.
 */
async function deletingFiles(path: string, confirm: string) {
  const owner = await member();
  for (const _ of Array(24)) await owner.send(UPLOADS, file(9));
  // Administrators' paths are called by a second person on the owner's account, the others by the
  // owner.
  const { send } = path.startsWith("/admin") ? await member(undefined, "admin") : owner;
  // One body serves all three paths, though not each of them needs every field.
  return () => send(`/zm-auth${path}`, JSON.stringify({ confirm, accountId: owner.id, scope: "package" }));
}

/**
 * 150 jobs with 1,500 very short lines each, 3,000 characters a job.
 */
const SLOW_JOBS = Array.from({ length: 150 }, (_, at) => ({ id: `${at}`, desc: "a\n".repeat(1_500) }));

// Each case prepares its data and returns a function that sends the heavy request. Where several
// are sent at once, the first reply stands for them.
test.each([
  ["stores a large file", async () => (await member()).send.bind(null, UPLOADS, file(8 * MEGABYTE))],
  [
    "takes a large file as fast as it comes",
    async () => {
      const { ownerKey, headers, sessionToken } = await signedInPerson(backend);
      const own = { ...headers, authorization: `Bearer ${sessionToken}` };
      const { id } = (await visitor(undefined, ownerKey, own).send(UPLOADS, file(8 * MEGABYTE))).file;
      return async () => {
        const reply = await backend.app.request(`${UPLOADS}/${id}`, { headers: own });
        // The file counts as fetched only when its last byte is read.
        await reply.arrayBuffer();
        return { status: reply.status };
      };
    },
  ],
  ["starts fresh with many files", () => deletingFiles("/account/reset", "RESET")],
  ["resets an account with many files", () => deletingFiles("/admin/reset", "RESET")],
  ["deletes an account with many files", () => deletingFiles("/admin/delete-account", "DELETE")],
  [
    "fetches the pages of an original",
    async () => {
      const { ask } = visitor();
      await ask("ce_source_pages", pages());
      return async () => (await Promise.all(Array.from({ length: 6 }, () => ask("ce_source_get"))))[0];
    },
  ],
  [
    "ranks slow postings",
    async () => {
      const { send, ownerKey } = visitor();
      return () => send(ATS, JSON.stringify({ mode: "rank", ownerKey, profile: {}, jobs: SLOW_JOBS }));
    },
  ],
  [
    "sends many requests at once",
    async () => {
      const { ask } = visitor();
      return async () => (await Promise.all(Array.from({ length: 40 }, () => ask("ce_resumes"))))[0];
    },
  ],
])("while somebody %s, another person is answered again and again", async (_, prepare) => {
  // The preparation is over before anything is counted.
  const [send, other] = [await prepare(), visitor()];
  let reply: object | undefined;
  // Not awaited, because the other person has to ask while this is still running.
  void send().then((answer) => {
    reply = answer;
  });
  let answers = 0;
  // setImmediate gives the event loop a full turn between two questions. Without it, requests
  // within one process could keep the heavy one from going on.
  for (; !reply; answers++) await setImmediate(await other.ask("ce_resumes"));
  expect(reply).toMatchObject({ status: 200 });
  // Work that held the thread in one piece would let only an answer or two through.
  expect(answers).toBeGreaterThan(5);
});

test("a network's many passwords do not keep another's waiting", async () => {
  const order: string[] = [];
  const hashFor = (network: string) => hashPassword("a guess", network).then(() => order.push(network));
  // The other network asks last of thirteen. In a plain queue it would come out at about place 12,
  // counted from 0, but it must be among the first eight.
  await Promise.all([...Array(12).fill("guesser"), "other"].map(hashFor));
  expect(order.indexOf("other")).toBeLessThan(8);
});

test("whoever reads none of their large replies loses the connections", async ({ onTestFinished }) => {
  // Far more than the buffers of a connection hold, so sending stalls unless the client reads.
  const large = Buffer.alloc(30 * MEGABYTE);
  const app = new Hono().use(intake(backend.services)).get("/", (c) => c.body(large));
  const server = serve({ fetch: app.fetch, port: 0, hostname: "127.0.0.1" });
  await once(server, "listening");
  const { port } = server.address() as AddressInfo;
  // Nobody listens for data, so these sockets stop taking bytes when their buffers are full. The
  // empty error handler keeps a reset from ending the test run.
  const sockets = Array.from({ length: 8 }, () => connect(port, "127.0.0.1").on("error", () => {}));
  onTestFinished(() => {
    for (const socket of sockets) socket.destroy();
    server.close();
  });
  let closed = 0;
  // Set before the first await since connecting, so no connection can be missed.
  server.on("connection", (socket) => socket.on("close", () => closed++));
  for (const socket of sockets) socket.write("GET / HTTP/1.1\r\nHost: localhost\r\n\r\n");
  await vi.waitUntil(() => closed >= 4, { timeout: 20_000 });
  // Some connections are given up to make room, but not all eight.
  expect(closed).toBeLessThan(8);
});

/** Leaves so little of a limit that the next use takes the rest. */
const nearlyUseUp = (limit: Limit, subject: string, most: number) =>
  countUse(backend.services, limit, subject, most - 1);

test("invented keys share the room of their network; reading, accounts, others and tomorrow are not touched", async () => {
  const first = visitor("2001:db8::1");
  // Counted for the first four groups of the address, which 2001:db8::1 and 2001:db8::2:2 have in
  // common.
  await nearlyUseUp("storedAnonymouslyFrom", "2001:db8:0:0", 250 * 1_024 - 100);
  // The use that crosses the limit still passes. Only those after it are refused.
  expect(await first.ask("ce_source_pages", pages(30_000))).toMatchObject({ status: 200 });

  const next = visitor("2001:db8::2:2");
  const application = { jobId: "1", sentResumeCv: true, applicationStatus: "applied" };
  for (const reply of [await next.ask("ce_source_pages", pages()), await next.ask("track_application", application)])
    expect(reply).toMatchObject({ status: 429, error: expect.stringContaining("without an account") });
  // Reading still works, and the refused pages were not stored.
  expect((await next.ask("ce_sources")).sources).toEqual([]);
  expect((await first.ask("ce_sources")).sources).toHaveLength(1);
  // An account in the same network and a visitor from another one both still have room.
  for (const other of [await member(next.network), visitor()])
    expect(await other.ask("ce_source_pages", pages())).toMatchObject({ status: 200 });

  // The clock is shared, so the tests below run on this later day too.
  backend.clock.now = new Date(backend.clock.now.getTime() + 86_400_000);
  expect(await next.ask("ce_source_pages", pages())).toMatchObject({ status: 200 });
});

test("an account's files count against its day too, and a refused one leaves nothing", async () => {
  const person = await member();
  // The subject is the owner's key here, where it was the network for visitors.
  await nearlyUseUp("stored", person.ownerKey, 1_000 * 1_024 - 100);
  expect(await person.send(UPLOADS, file(200_000))).toMatchObject({ status: 200 });
  expect(await person.send(UPLOADS, file(9))).toMatchObject({ status: 429 });
  const files = await backend.services.database.query("select 1 from files where owner_key = $1", [person.ownerKey]);
  expect(files).toHaveLength(1);
});

test("the last of the disk is kept for accounts, and the very last for reading and deleting", async ({
  onTestFinished,
}) => {
  // The disk is shared as well, and would stay full for the tests that follow.
  onTestFinished(() => void Object.assign(disk, { bavail: 1e12, deleted: 0 }));
  const person = await member();
  // Everything is stored while there is still room, so that the actions below have something to
  // read and delete.
  const { reading, deleting } = await wholeCareer(person.ask, await addPosting(backend));
  disk.bavail = 400 * MEGABYTE;
  expect(await visitor().ask("ce_source_pages", pages())).toMatchObject({ status: 507 });
  expect(await person.ask("ce_source_pages", pages())).toMatchObject({ status: 200 });
  disk.bavail = 200 * MEGABYTE;
  for (const reply of [await person.ask("ce_source_pages", pages()), await person.send(UPLOADS, file(9))])
    expect(reply).toMatchObject({ status: 507, error: expect.stringContaining("disk is full") });
  // These two clear everything, so they are spread last and run after the actions that need the
  // data.
  const clearing = { ce_evidence_reset: { confirm: "RESET" }, ce_delete_all: { confirm: "DELETE" } };
  // Only 507 is ruled out, since some actions may answer otherwise for reasons of their own. The
  // name tells which one failed.
  for (const [name, fields] of Object.entries({ ...reading, ce_export: {}, ...deleting, ...clearing }))
    expect((await person.ask(name, fields)).status, name).not.toBe(507);

  // Room of deleted rows counts as free: 200 and 100 megabytes are enough, while 100 and 100
  // further down are refused like the 200 before.
  disk.deleted = 100 * MEGABYTE;
  expect(await person.ask("ce_source_pages", pages())).toMatchObject({ status: 200 });
  disk.bavail = 100 * MEGABYTE;
  expect(await person.ask("ce_source_pages", pages())).toMatchObject({ status: 507 });
}, 60_000);

test("one owner's pictures and saved jobs are bounded", async () => {
  const person = await member();
  expect(await person.ask("ce_source_pages", pages(2 * MEGABYTE))).toMatchObject({ status: 400 });
  // Kept to be sent a second time with the same hash.
  const kept = pages();
  const { sourceId } = await person.ask("ce_source_pages", kept);
  // Makes each stored page 10 megabytes within the database, which no single request could send.
  const fill = "update original_pages set jpeg = repeat('a', 10 * 1024 * 1024)::bytea where original_id = $1";
  await backend.services.database.query(fill, [sourceId]);
  expect(await person.ask("ce_source_pages", pages())).toMatchObject({ status: 413 });
  // The same original again needs no new room, so it passes where a new one is refused.
  expect(await person.ask("ce_source_pages", kept)).toMatchObject({ status: 200 });

  const saveJob = () => person.send("/zm-auth/account/own-jds", '{"title":"Nurse","description":"Care"}');
  const { job } = await saveJob();
  const grow = "update own_job_descriptions set job = to_jsonb(repeat('a', 3 * 1024 * 1024)) where id = $1";
  await backend.services.database.query(grow, [job.id]);
  expect(await saveJob()).toMatchObject({ status: 413 });
});

test("a long screenshot may take the room of two pages", async () => {
  const tall = pages(3 * MEGABYTE);
  // One page of 3 megabytes passes, while four of 2 megabytes each are refused above.
  expect(await visitor().ask("ce_source_pages", { ...tall, pages: tall.pages.slice(3) })).toMatchObject({
    status: 200,
  });
});

test("an owner's recognised texts make room for the newest", async () => {
  const { database } = backend.services;
  // The visitor sends nothing and only provides a new owner key.
  const { ownerKey } = visitor();
  for (let at = 0; at < 25; at++) await saveOcrText(database, ownerKey, `${at}`, "text");
  // Selects no columns, as only the number of rows matters: 20 of 25 are left.
  expect(await database.query("select from recognised_texts where owner_key = $1", [ownerKey])).toHaveLength(20);
  expect(await ocrText(database, ownerKey, "24")).toBe("text");
});

test.each([
  ["/auth/login", "passwordsFrom", 300, { email: "a@example.com", password: "a guess" }],
  ["/auth/login-link", "mailsFrom", 200, { email: "a@example.com" }],
  ["/oauth/start", "appSignInsFrom", 200, { challenge: "a".repeat(43) }],
  ["/mobile/content-report", "reportsFrom", 20, { reason: "Spam" }],
] as const)("%s counts a household as one, whichever address and port it takes", async (path, limit, most, fields) => {
  // Uses up both networks entirely, so the very next request must be refused.
  for (const network of ["2001:db8:1:0", "10.2.0.1"]) await countUse(backend.services, limit, network, most);
  // Two addresses share the first four groups, one of them in brackets with a port, and the third
  // has a port behind an IPv4 address.
  for (const address of ["2001:db8:1::7", "[2001:db8:1::8]:50123", "10.2.0.1:50123"])
    expect(await visitor(address).send(`/zm-auth${path}`, JSON.stringify(fields))).toMatchObject({ status: 429 });
});

test.each([
  ["ce_ocr", { fileBase64: "", fileSha256: "" }, "recognitions", 60, 600],
  ["ce_resume_pdf", { id: "none" }, "prints", 200, 2_000],
] as const)("%s is limited for an owner and for a network", async (action, fields, limit, ofOwner, ofNetwork) => {
  // Two owners in one network, so that the two limits can be told apart.
  const [busy, colleague] = [visitor("10.1.0.1"), visitor("10.1.0.1")];
  await countUse(backend.services, limit, busy.ownerKey, ofOwner);
  // Leaves the network exactly one use.
  await nearlyUseUp(`${limit}From`, busy.network, ofNetwork);
  // Refused by the owner's own limit. This must not take the network's last use, or the colleague
  // would be refused next.
  expect((await busy.ask(action, fields)).status).toBe(429);
  // Takes that last use. The fields are no real request, so any status but 429 will do.
  expect((await colleague.ask(action, fields)).status).not.toBe(429);
  // A new owner with nothing used is refused, which can only come from the network.
  expect((await visitor(busy.network).ask(action, fields)).status).toBe(429);
});
