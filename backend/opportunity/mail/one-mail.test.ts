// An approved e-mail leaves at most once, whatever happens to the processes that send it.
import { setTimeout as pause } from "node:timers/promises";
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import { DAY_MS } from "../../../core/day";
import { type TestBackend, testBackend } from "../../testing/backend";
import { emptyOnServer, hasServer } from "../../testing/databases";
import { freePort } from "../../testing/free-port";
import { type BackendProcesses, backendProcesses } from "../../testing/processes";
import { type PlayedProviders, playedProviders } from "../../testing/providers";
import { addPosting } from "../../testing/whole-career";
import { readyApplicant } from "../testing/application";
import { openAtProvider } from "../testing/real-mailbox";

/**
 * An even number, so that two processes get ten requests each.
 */
const SENDS = 20;
/**
 * How far the test moves its clock before it expects a send without an outcome to read
 * DELIVERY_UNKNOWN instead of SEND_REQUESTED.
 */
const LOST_AFTER_MS = 61_000;
/**
 * Eight days, not seven. The restarted process and the test's own clock are both moved by this
 * amount.
 */
const WEEK_MS = 8 * DAY_MS;

/** Read by Node before the backend: its clock is ahead. */
const AHEAD = `--import data:text/javascript,${encodeURIComponent(
  `const { Date: Now } = globalThis; const now = () => Now.now() + ${WEEK_MS};
   globalThis.Date = class extends Now { constructor(...at) { super(...(at.length ? at : [now()])); } static now = now; };`,
)}`;

/**
 * This backend lives in the test's own process and has a clock that can be set. The started
 * processes are separate and meet it only in the database at `address`.
 */
let backend: TestBackend;
let providers: PlayedProviders;
let jobId: string;
let address: string;
let processes: BackendProcesses;

/**
 * Takes a free port for each process, so several can run side by side, and waits for `up` before a
 * request is made. `variables` is spread last and therefore wins over the port and the database
 * address.
 */
async function startProcess(variables: Record<string, string> = {}) {
  const port = await freePort();
  const { up, process } = processes.start({ PORT: String(port), DATABASE_URL: address, ...variables });
  await up;
  return { origin: `http://127.0.0.1:${port}`, process };
}

describe.runIf(hasServer)("with processes on one PostgreSQL server", { timeout: 120_000 }, () => {
  beforeAll(async () => {
    const database = await emptyOnServer();
    address = database.address;
    // It gets the same database as the processes, so a person or an approval made here is there
    // for them too.
    backend = await testBackend({}, database);
    // The processes go by the real clock.
    backend.clock.now = new Date();
    jobId = await addPosting(backend);
    processes = await backendProcesses();
    providers = await playedProviders();
  }, 120_000);
  afterAll(async () => {
    processes.clear();
    await providers.close();
    await backend.services.database.close();
  });

  // Prepares a new applicant with one approved e-mail, so the tests don't share a case. `post` and
  // `send` go over HTTP to the process at `origin`, while `status` is answered by the backend in
  // the test, which is why setting `backend.clock` changes what it says.
  async function approved() {
    const person = await readyApplicant(backend, jobId);
    const email = await person.approvedEmail();
    const post = (origin: string, action: string, fields: object) =>
      fetch(`${origin}/functions/v1/merkavo-cv`, {
        method: "POST",
        headers: { "content-type": "application/json", "x-zm-auth": person.accessToken() },
        body: JSON.stringify({ action, ...fields }),
      });
    const send = async (origin: string) => (await post(origin, "ce_opportunity_action_send", email)).status;
    // PostgreSQL allows a select without columns. The rows come back empty, which is enough to
    // count them.
    const mails = () => backend.services.database.query("select from stand_in_mails where mark = $1", [email.actionId]);
    const status = async () => (await person.actions()).actions[0].status;
    return { ...person, email, post, send, mails, status };
  }

  test.each(["the stand-in", "Gmail"])("twenty sends at once, at two processes, give one mail: %s", async (at) => {
    const { send, mailbox, email, status, ...person } = await approved();
    const isReal = at === "Gmail";
    if (isReal) await openAtProvider(backend.services, providers, mailbox, "GMAIL");
    const mails = () => (isReal ? providers.mails.filter(({ mark }) => mark === email.actionId) : person.mails());
    const variables = isReal ? providers.settings : {};
    const [one, other] = [await startProcess(variables), await startProcess(variables)];
    // Each fetch starts as soon as it is called, so the twenty overlap. Odd indexes go to `one`
    // and even ones to `other`.
    const sends = Array.from({ length: SENDS }, (_, at) => send((at % 2 ? one : other).origin));
    const statuses = await Promise.all(sends);
    // Together the two checks leave one 200 and nineteen 409s: a send that loses the race must be
    // refused cleanly, and any other status, such as a 500, would show up in the set.
    expect(statuses.filter((one) => one === 200)).toHaveLength(1);
    expect(new Set(statuses)).toEqual(new Set([200, 409]));
    expect(await mails()).toHaveLength(1);
    expect(await status()).toBe("SENT");
  });

  test("a process that is killed while it sends leaves one mail at most, and the truth is found", async () => {
    const { database } = backend.services;
    const { ask, email, send, mails, status } = await approved();
    const { origin, process } = await startProcess();
    // It gets as far as the provider, and no further.
    await database.transaction(async () => {
      // An exclusive lock stops writers but lets plain reads through, and it is held until this
      // transaction ends. The process can thus do everything up to writing the mail, and then has
      // to wait.
      await database.query("lock table stand_in_mails in exclusive mode");
      // The kill breaks this request's connection. Without the catch, that would be an unhandled
      // rejection and fail the run.
      send(origin).catch(() => {});
      // A lock that is not granted shows that the process has reached the insert. Killing it
      // earlier would test a send that had not got that far.
      const stuck = () => database.query("select from pg_locks where not granted");
      await expect.poll(stuck, { timeout: 20_000 }).not.toHaveLength(0);
      // SIGKILL cannot be caught, so the process has no chance to tidy up or to record an outcome.
      process.kill("SIGKILL");
      await pause(200);
    });
    // The database session of the dead process may still carry out its waiting insert once the
    // lock is gone. None or one mail are therefore both right, and the pause lets that settle
    // before `left` is counted.
    await pause(500);
    const left = (await mails()).length;
    expect(left).toBeLessThanOrEqual(1);

    // A new process has no memory of the first send, so its 409 must come from what was stored.
    const another = await startProcess();
    expect(await send(another.origin)).toBe(409);
    expect(await status()).toBe("SEND_REQUESTED");
    // Only the clock in the test moves; `another` stays on real time and must still refuse.
    backend.clock.now = new Date(Date.now() + LOST_AFTER_MS);
    expect(await status()).toBe("DELIVERY_UNKNOWN");
    expect(await send(another.origin)).toBe(409);
    const { id, actionId } = email;
    // Reconciling has to report what really happened: FOUND if `left` is 1, NOT_FOUND if it is 0.
    // The count afterwards shows that looking did not send anything.
    const { outcome } = await ask("ce_opportunity_action_reconcile", { id, actionId, confirm: true });
    expect(outcome).toBe(left ? "FOUND" : "NOT_FOUND");
    expect(await mails()).toHaveLength(left);
  });

  test("what a follow-up waits for outlives a restart", async () => {
    // The test before this one left the clock 61 seconds ahead.
    backend.clock.now = new Date();
    const { id, ask, post, send } = await approved();
    const timing = async (origin: string) =>
      (await (await post(origin, "ce_opportunity_followup_evaluate", { id })).json()).evaluation;
    const { origin, process } = await startProcess();
    expect(await send(origin)).toBe(200);
    await ask("ce_opportunity_followup_preference", { id, enabled: true, maxFollowups: 1, confirm: true });
    // `dueAt` is set apart here, to be compared with the answer after the restart.
    const { dueAt, ...before } = await timing(origin);
    expect(before).toEqual({ decision: "WAIT", reason: "TOO_EARLY" });
    process.kill("SIGKILL");

    // Node loads the AHEAD module before the backend. It shifts Date.now() and `new Date()`
    // without arguments; a date built from a given value stays as it is, so stored times are read
    // unchanged.
    const later = await startProcess({ NODE_OPTIONS: AHEAD });
    backend.clock.now = new Date(Date.now() + WEEK_MS);
    // The same `dueAt` shows that the waiting time did not begin again with the new process. Only
    // the reason has moved on.
    expect(await timing(later.origin)).toMatchObject({ reason: "VACANCY_CHECK_REQUIRED", dueAt });
  });
});
