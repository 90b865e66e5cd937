/*
 * Starts two backend processes on one PostgreSQL database and checks that they respect each
 * other's changes to the same owner. `writeAcross` keeps both writing while an account is closed
 * or anonymous work moves, and the tests then look into the database through `services`, which
 * live in the test's own process. The last test stops one process with a signal in the middle of a
 * request. Everything is skipped where no server is at hand.
 */
import { setTimeout as pause } from "node:timers/promises";
import { afterAll, beforeAll, describe, expect, onTestFinished, test } from "vitest";
import { type Services, startServices } from "./services";
import { readSettings } from "./settings";
import { newKey } from "./sign-in/tokens";
import { inTurn } from "./store/engine/in-turn";
import { signedInPerson } from "./testing/backend";
import { emptyOnServer, hasServer, tablesWithRowsOf } from "./testing/databases";
import { freePort } from "./testing/free-port";
import { type BackendProcesses, backendProcesses } from "./testing/processes";

/**
 * What collides with what depends on timing, so the races are run repeatedly, each time with new
 * people.
 */
const ROUNDS = 10;
const WORKSPACE = "/functions/v1/merkavo-cv";

type Backend = Awaited<ReturnType<typeof startBackend>>;

let processes: BackendProcesses;
let services: Services;
let one: Backend;
let other: Backend;

async function startBackend(address: string) {
  const port = await freePort();
  const { up, process } = processes.start({ PORT: String(port), DATABASE_URL: address });
  await up;
  async function post(path: string, body: object, headers: Record<string, string> = {}) {
    const reply = await fetch(`http://127.0.0.1:${port}${path}`, {
      method: "POST",
      headers: { "content-type": "application/json", ...headers },
      body: JSON.stringify(body),
    });
    // Reads the answer to its end, because fetch can keep a connection occupied until then.
    await reply.arrayBuffer();
    return reply.status;
  }
  return { process, post };
}

/**
 * Made through the test's own services, not by either process. The bearer token is added so that
 * one set of headers serves both the workspace and the /zm-auth routes.
 */
async function person() {
  const { headers, sessionToken, ...rest } = await signedInPerson({ services });
  return { ...rest, headers: { ...headers, authorization: `Bearer ${sessionToken}` } };
}

/**
 * The default is worked out at each call, so every application is for another job.
 */
const application = (jobId = newKey("j_")) => ({
  action: "track_application",
  jobId,
  sentResumeCv: true,
  applicationStatus: "applied",
});

/** Sends each write to both processes over and over until it is refused, with `event` in between. Gives the refusals. */
async function writeAcross(event: () => Promise<void>, writes: ((backend: Backend) => Promise<number>)[]) {
  // Each write gets four writers, two for each process: three writes make twelve.
  const writers = [one, other, one, other].flatMap((backend) => writes.map((write) => () => write(backend)));
  // One success each beforehand shows that a later refusal comes from the event and not from the
  // request.
  for (const write of writers) expect(await write()).toBe(200);
  let sentSince = 0;
  let isOver = false;
  const refusals = writers.map(async (write) => {
    for (;;) {
      // Read before sending: only a write that began after the event is the last. Its status is
      // returned even if it is 200, so a write that is still accepted shows up among the refusals
      // instead of looping on.
      const isLast = isOver;
      const status = await write();
      sentSince++;
      if (status !== 200 || isLast) return status;
    }
  });
  // More answers than writers means that at least one is already on its second write, so the event
  // falls into running traffic.
  await expect.poll(() => sentSince, { interval: 1, timeout: 20_000 }).toBeGreaterThan(writers.length);
  // Also when the event fails, or the writers would never stop.
  await event().finally(() => {
    isOver = true;
  });
  return [...new Set(await Promise.all(refusals))];
}

describe.runIf(hasServer)("two processes on one PostgreSQL server", { timeout: 120_000 }, () => {
  beforeAll(async () => {
    const database = await emptyOnServer();
    // Brings the tables into the empty database before either process starts.
    services = await startServices(readSettings({}), database);
    processes = await backendProcesses();
    one = await startBackend(database.address);
    other = await startBackend(database.address);
  }, 120_000);
  afterAll(async () => {
    processes.clear();
    await services.database.close();
  });

  test("an account that is closed during writes leaves nothing", async () => {
    for (let round = 0; round < ROUNDS; round++) {
      const { account, ownerKey, headers } = await person();
      const close = async () =>
        expect(await one.post("/zm-auth/account/delete", { confirm: "DELETE", email: account.email }, headers)).toBe(
          200,
        );
      const file = () => ({ filename: "a.txt", mime: "text/plain", kind: "document", dataBase64: newKey("") });
      const refusals = await writeAcross(close, [
        ({ post }) => post(WORKSPACE, application(), headers),
        ({ post }) => post(WORKSPACE, { action: "ce_resume_new" }, headers),
        ({ post }) => post("/zm-auth/uploads", file(), headers),
      ]);
      // All writers have returned by now, so no write is left that could still add a row.
      expect(await tablesWithRowsOf(services.database, ownerKey)).toEqual([]);
      // An upload that had begun finds its file gone.
      expect(refusals.filter((status) => status !== 404)).toEqual([401]);
    }
  });

  test("anonymous work that moves during writes arrives whole, and nothing stays behind", async () => {
    for (let round = 0; round < ROUNDS; round++) {
      const { ownerKey, headers } = await person();
      const anonOwnerKey = newKey("u_");
      // Even rounds send "status" and odd ones "keep-both", five of each.
      const choice = { action: round % 2 ? "keep-both" : "status", anonOwnerKey };
      const choose = async () => expect(await one.post("/zm-auth/auth/resume-choice", choice, headers)).toBe(200);
      const answered: string[] = [];
      const refusals = await writeAcross(choose, [
        ({ post }) => post(WORKSPACE, { action: "ce_resume_new", ownerKey: anonOwnerKey }),
        async ({ post }) => {
          // Built before it is sent, so that its job can be noted once the answer is 200.
          const request = application();
          const status = await post(WORKSPACE, { ...request, ownerKey: anonOwnerKey });
          if (status === 200) answered.push(request.jobId);
          return status;
        },
      ]);
      expect(await tablesWithRowsOf(services.database, anonOwnerKey)).toEqual([]);
      const arrived = await services.database.query<{ job_id: string }>(
        "select job_id from job_applications where owner_key = $1",
        [ownerKey],
      );
      // Every application that was confirmed has arrived, and none that was refused. Both lists
      // are sorted because the writers finish in no fixed order.
      expect(arrived.map(({ job_id }) => job_id).sort()).toEqual(answered.sort());
      expect(refusals).toEqual([401]);
    }
  });

  test("one that freezes in an owner's turn holds up nobody else, and that owner only for seconds", async () => {
    const { database } = services;
    const ownerKey = newKey("u_");
    const change = { action: "ce_resume_new", ownerKey };
    // Counts the requests for locks in this database that are not yet granted. A select without
    // columns still gives a row for each.
    const waiting = () =>
      database.query(
        `select from pg_locks join pg_database on pg_database.oid = database
         where not granted and datname = current_database()`,
      );
    // Also after a failed expectation, so that the process is not left stopped.
    onTestFinished(() => void one.process.kill("SIGCONT"));

    // It freezes while it waits for the turn, and gets it when this transaction ends.
    const { frozen } = await inTurn(database, ownerKey, async () => {
      const frozen = one.post(WORKSPACE, change);
      await expect.poll(waiting, { timeout: 20_000 }).toHaveLength(1);
      one.process.kill("SIGSTOP");
      // Wrapped in an object on purpose: a bare promise would be awaited before the turn ends,
      // while the request behind it waits for that very turn.
      return { frozen };
    });
    // More than a process has connections.
    const ofOwner = Array.from({ length: 30 }, () => other.post(WORKSPACE, change));
    await expect.poll(waiting, { timeout: 20_000 }).not.toHaveLength(0);
    // The poll ends with the first that waits; this gives the rest of the thirty time to queue up.
    await pause(300);

    const ofStranger = other.post(WORKSPACE, { action: "ce_resume_new", ownerKey: newKey("u_") });
    // Only the stranger's reply yields a number here, so 200 means that it came before all of the
    // owner's.
    expect(await Promise.race([ofStranger, ...ofOwner.map((reply) => reply.then(() => "the owner's"))])).toBe(200);
    // All thirty succeed while the first process is still stopped, so the turn must have passed on
    // without its help.
    expect(new Set(await Promise.all(ofOwner))).toEqual(new Set([200]));

    one.process.kill("SIGCONT");
    // Once awake, the request finds its turn lost and fails; the next one shows that the process
    // itself has recovered.
    expect(await frozen).toBe(500);
    expect(await one.post(WORKSPACE, change)).toBe(200);
  });
});
