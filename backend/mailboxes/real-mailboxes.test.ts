// Gmail and Outlook as their makers describe them, played by a small server.
import { setTimeout as pause } from "node:timers/promises";
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import type { MailProviderId } from "../../core/contract/mailboxes";
import { accountWithEmail } from "../store/accounts";
import { matchAccess } from "../store/mailbox-access";
import { findMailbox } from "../store/mailboxes";
import { type TestBackend, testBackend } from "../testing/backend";
import { personAtPage } from "../testing/browser";
import { type PlayedProviders, playedProviders } from "../testing/providers";
import { isCopyOf, NotSent } from "./mailbox";
import { openMailbox } from "./providers";

const HOUR_MS = 3_600_000;
const MAIL = {
  mark: "e-42",
  recipient: "jobs@firm.example",
  subject: "Bewerbung: Bäckerin",
  message: `Guten Tag,\n\n${"ich backe gern. ".repeat(9).trim()}\n\nAda`,
  attachments: [{ filename: "cv.pdf", mime: "application/pdf", content: Buffer.from("%PDF") }],
  threadId: null,
};

let backend: TestBackend;
let providers: PlayedProviders;
const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
beforeAll(async () => {
  providers = await playedProviders();
  backend = await testBackend({ ...providers.settings, SMTP_URL: "smtp://mail.example" });
});
afterAll(async () => {
  await backend.services.database.close();
  await providers.close();
});

describe.each<MailProviderId>(["GMAIL", "OUTLOOK"])("%s", (provider) => {
  const email = `ada@${provider.toLowerCase()}.example`;
  const ada = { sub: "1", name: "Ada", email };
  let person: Awaited<ReturnType<typeof personAtPage>>;
  beforeAll(async () => {
    person = await personAtPage(backend, email);
  });
  beforeEach(() => {
    Object.assign(providers.play, { nextSend: "taken", lateCopies: 0, canRevoke: true });
  });

  const consent = async (monitorReplies = true): Promise<string> =>
    (await person.ask("ce_mail_connect_start", { provider, monitorReplies, confirm: true })).authorizationUrl;
  const comeBack = async (path: string) => (await person.browser.request(path)).text();
  const status = async () => (await person.ask("ce_mail_status")).accounts;

  async function connected() {
    await comeBack(providers.agree(await consent(), ada));
    const [{ id }] = await status();
    const account = await accountWithEmail(backend.services.database, email);
    const row = account && (await findMailbox(backend.services.database, account.id, id));
    if (!account || !row) throw new Error("The mailbox is not connected");
    return { id, mailbox: openMailbox(backend.services, account.owner_key, row) };
  }

  test("what was granted counts, and a refusal connects nothing", async () => {
    expect(await comeBack(providers.refuse(await consent()))).toContain('data-connected="false"');
    expect(await comeBack(providers.agree(await consent(), ada, (scope) => !/mail\.?/i.test(scope)))).toContain(
      "false",
    );
    expect(await status()).toEqual([]);

    const onlySending = (scope: string) => !/read/i.test(scope);
    const path = providers.agree(await consent(), ada, onlySending);
    const stranger = await personAtPage(backend, `eve-${email}`);
    expect((await stranger.browser.request(path)).status).toBe(400);
    expect(await comeBack(path)).toContain('data-connected="true"');
    expect(await status()).toMatchObject([{ email, canSend: true, canReadReplies: false }]);
    expect((await person.browser.request(path)).status).toBe(400);
  });

  test("a mail is sent with its files, found by its mark, and its answers are read", async () => {
    const { mailbox } = await connected();
    const { threadId } = await mailbox.send(MAIL);
    const sent = providers.mails.at(-1);
    expect(sent).toMatchObject({
      to: MAIL.recipient,
      subject: MAIL.subject,
      mark: "e-42",
      files: [expect.any(String)],
    });

    const search = { ...MAIL, sentAfter: new Date(Date.now() - 1_000) };
    providers.play.lateCopies = 1;
    expect(await mailbox.findSent(search)).toEqual([]);
    const [copy, another] = await mailbox.findSent(search);
    if (!copy) throw new Error("There is no copy");
    expect([isCopyOf(copy, MAIL), another]).toEqual([true, undefined]);
    expect(copy.threadId).toBe(threadId ?? sent?.thread);
    expect(await mailbox.findSent({ ...search, mark: "e-43" })).toEqual([]);

    providers.receive(copy.threadId, "hr@firm.example", "We received it.", { "Auto-Submitted": "auto-replied" });
    await pause(2);
    providers.receive(copy.threadId, "kim@firm.example", "Come by.", { "X-Auto-Response-Suppress": "All" });
    expect(await mailbox.readThread(copy.threadId)).toMatchObject([
      { sender: "hr@firm.example", body: "We received it.", isAutomatic: true },
      { sender: "kim@firm.example", body: "Come by.", isAutomatic: false },
    ]);
  });

  test("a refusal is certain, anything unclear is not", async () => {
    const { mailbox } = await connected();
    const before = providers.mails.length;
    for (const [fate, status] of [
      ["limit", 429],
      ["refused", 409],
    ] as const) {
      providers.play.nextSend = fate;
      await expect(mailbox.send(MAIL)).rejects.toMatchObject({ status, constructor: NotSent });
    }
    expect(providers.mails).toHaveLength(before);
    for (const fate of ["overloaded", "lost answer"] as const) {
      providers.play.nextSend = fate;
      await expect(mailbox.send(MAIL)).rejects.not.toBeInstanceOf(NotSent);
    }
    expect(providers.mails).toHaveLength(before + 1);
  });

  test("access is renewed, also by several at once, and ends when the person takes it back", async () => {
    const { mailbox } = await connected();
    for (const _ of [1, 2]) {
      backend.clock.now = new Date(backend.clock.now.getTime() + 2 * HOUR_MS);
      const { renewals } = providers.play;
      await Promise.all([mailbox.send(MAIL), mailbox.send(MAIL), mailbox.send(MAIL)]);
      await mailbox.send(MAIL);
      expect(providers.play.renewals).toBeGreaterThan(renewals);
    }
    expect(await status()).toMatchObject([{ needsReconnect: false }]);

    providers.takeBack();
    await expect(mailbox.send(MAIL)).rejects.toMatchObject({ status: 409, constructor: NotSent });
    expect(await status()).toMatchObject([{ needsReconnect: true }]);
    await connected();
    expect(await status()).toMatchObject([{ needsReconnect: false }]);
  });

  test("disconnecting gives the access back, or says where the person can", async () => {
    const { id, mailbox } = await connected();
    const disconnect = () => person.ask("ce_mail_disconnect", { communicationAccountId: id, confirm: true });
    if (provider === "GMAIL") {
      providers.play.canRevoke = false;
      expect((await disconnect()).warning).toContain("Disconnect once more");
      expect(await status()).toHaveLength(1);
      providers.play.canRevoke = true;
      expect(await disconnect()).toEqual({ status: 200 });
    } else expect((await disconnect()).warning).toContain("account.microsoft.com");
    expect(await status()).toEqual([]);
    await expect(mailbox.send(MAIL)).rejects.toBeInstanceOf(NotSent);
  });
});

test("a mailbox is connected again when its provider was played before and is real now, or the other way round", async () => {
  const { ask, browser } = await personAtPage(backend, "lee@example.com");
  const start = { provider: "GMAIL", monitorReplies: false, confirm: true };
  const { authorizationUrl } = await ask("ce_mail_connect_start", start);
  await browser.request(providers.agree(authorizationUrl, { sub: "3", name: "Lee", email: "lee@example.com" }));
  const needsReconnect = async () => (await ask("ce_mail_status")).accounts[0].needsReconnect;
  await matchAccess(backend.services.database, ["GMAIL", "OUTLOOK"]);
  expect(await needsReconnect()).toBe(false);
  await matchAccess(backend.services.database, ["OUTLOOK"]);
  expect(await needsReconnect()).toBe(true);
});

test("no secret is logged or stored as it is", async () => {
  const person = await personAtPage(backend, "kim@example.com");
  const start = { provider: "GMAIL", monitorReplies: true, confirm: true };
  const { authorizationUrl } = await person.ask("ce_mail_connect_start", start);
  const path = providers.agree(authorizationUrl, { sub: "2", name: "Kim", email: "kim@example.com" });
  const code = new URLSearchParams(path.split("?")[1]).get("code") ?? "";
  const page = await (await person.browser.request(path)).text();
  expect(page).toContain('data-connected="true"');

  const { database } = backend.services;
  const tables = await database.query<{ name: string }>(
    "select table_name as name from information_schema.tables where table_schema = 'public'",
  );
  const told = [page, authorizationUrl, ...backend.lines, ...warn.mock.calls.flat().map(String)];
  for (const { name } of tables) {
    const rows = await database.query<{ text: string }>(`select t::text as text from "${name}" t`);
    told.push(...rows.map(({ text }) => text));
  }
  const text = told.join("\n");
  const hex = (secret: string) => Buffer.from(secret).toString("hex");
  const secrets = [code, ...providers.secrets()];
  expect(secrets.length).toBeGreaterThan(3);
  expect(secrets.filter((secret) => text.includes(secret) || text.includes(hex(secret)))).toEqual([]);
});
