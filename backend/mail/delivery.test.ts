/*
 * Runs delivery rounds against a small SMTP server on this machine and the database of a test
 * backend. The server looks up its answers in refusals and notes accepted recipients in delivered,
 * and both are emptied before each test along with the mails table. Accounts, audit entries and
 * the clock carry over from test to test. Time moves only when a test sets the clock, so waits of
 * minutes take no real time.
 */
import { once } from "node:events";
import { type AddressInfo, createServer } from "node:net";
import { createInterface } from "node:readline";
import { afterAll, beforeAll, beforeEach, expect, test } from "vitest";
import { latestAudit } from "../store/audit";
import { insertMail, latestMails } from "../store/mails";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { deliverDue } from "./delivery";

/** What the mail server answers to a command that begins like this; it takes everything else. */
let refusals: Record<string, string> = {};
let delivered: string[] = [];

/**
 * A connection is in command mode or in text mode. After DATA its lines are the mail itself and
 * get no answer until a lone dot ends them.
 */
const server = createServer((socket) => {
  let isText = false;
  const say = (line: string) => socket.write(`${line}\r\n`);
  say("220 mail.example");
  createInterface(socket).on("line", (line) => {
    if (isText) {
      if (line !== ".") return;
      isText = false;
      return say("250 Taken");
    }
    // The first key that begins the line wins. A refused command returns early, so it notes no
    // recipient and a refused DATA never switches to text mode.
    const [, refusal] = Object.entries(refusals).find(([command]) => line.startsWith(command)) ?? [];
    if (refusal) return say(refusal);
    if (line.startsWith("RCPT TO")) delivered.push(line.slice("RCPT TO:<".length, -1));
    isText = line === "DATA";
    say(isText ? "354 Go on" : "250 Fine");
  });
  socket.on("error", () => {});
});

let backend: TestBackend;
let smtpUrl: string;
beforeAll(async () => {
  backend = await testBackend();
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await once(server.listen(0, "127.0.0.1"), "listening");
  smtpUrl = `smtp://127.0.0.1:${(server.address() as AddressInfo).port}?ignoreTLS=true`;
});
beforeEach(async () => {
  refusals = {};
  delivered = [];
  await backend.services.database.query("delete from mails");
});
afterAll(async () => {
  server.close();
  await backend.services.database.close();
});

const round = () => deliverDue(backend.services, smtpUrl, (line) => backend.lines.push(line));
const write = (...recipients: string[]) =>
  Promise.all(
    recipients.map((recipient) =>
      insertMail(backend.services.database, { recipient, subject: "Hello", body: "Hello" }, backend.clock.now),
    ),
  );
const waiting = async () => (await latestMails(backend.services.database, 100)).map(({ recipient }) => recipient);
const inMinutes = (minutes: number) => {
  backend.clock.now = new Date(backend.clock.now.getTime() + minutes * 60_000);
};

test("refused mails hold up nobody's, and what is refused for good is given up and told to administrators", async () => {
  const { account } = await signedInPerson(backend, "user", "gone@example.com");
  refusals = {
    "RCPT TO:<gone@": "550 5.1.1 No such user gone@example.com",
    "RCPT TO:<nobody": "550 5.1.1 No such user",
    "RCPT TO:<full@": "452 4.2.2 Mailbox full",
  };
  const nobody = Array.from({ length: 150 }, (_, at) => `nobody${at}@example.com`);
  await write(account.email, ...nobody, "full@example.com", "ada@example.com");
  await round();
  expect(delivered).toEqual(["ada@example.com"]);
  expect(await waiting()).toEqual(["full@example.com"]);

  const told = (await latestAudit(backend.services.database, 200)).filter(({ action }) => action.includes("failed"));
  expect(told.at(-1)).toMatchObject({ action: "Mail failed: the mail server refused it", target_email: account.email });
  // All 151 mails refused for good leave the outbox, but giveUp stops writing audit entries at the
  // rate limit.
  expect(told.length).toBeLessThan(20);
  expect(backend.lines.join()).not.toContain("@");
});

test("a mail that is put off is tried again, later each time, behind the new ones", async () => {
  refusals = { "RCPT TO:<slow@": "451 Come back later" };
  await write("slow@example.com");
  const tries = async () => {
    await round();
    const [mail] = await backend.services.database.query<{ tries: number }>("select tries from mails");
    return mail?.tries;
  };
  // Minutes since the start and the tries expected by then. The wait doubles from 5 minutes: tries
  // fall at 0, 5, 15 and 35, and the next would be due at 75. The minutes just before, 4, 14 and
  // 34, show that nothing goes out early.
  const minutes = { 0: 1, 4: 1, 5: 2, 14: 2, 15: 3, 34: 3, 35: 4 };
  const start = backend.clock.now;
  for (const [minute, expected] of Object.entries(minutes)) {
    backend.clock.now = start;
    inMinutes(Number(minute));
    expect([minute, await tries()]).toEqual([minute, expected]);
  }
  refusals = {};
  inMinutes(60);
  await write("new@example.com");
  await round();
  expect(delivered).toEqual(["new@example.com", "slow@example.com"]);
});

test.each(["MAIL FROM", "EHLO"])("no mail is lost while the server refuses every %s for good", async (command) => {
  // Nodemailer falls back to HELO when EHLO is refused, so both must fail for the greeting to
  // fail.
  refusals = { [command]: "550 Not from here", HELO: "550 Not from here" };
  await write("ada@example.com");
  await expect(round()).rejects.toThrow();
  expect(await waiting()).toEqual(["ada@example.com"]);
  refusals = {};
  // Taking the mail had already moved its next try 5 minutes on, so an earlier round would not
  // find it due.
  inMinutes(5);
  await round();
  expect(delivered).toEqual(["ada@example.com"]);
});
