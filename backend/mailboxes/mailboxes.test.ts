import { afterAll, beforeAll, expect, test } from "vitest";
import { createApp } from "../app";
import { readSettings } from "../settings";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { type Browser, personAtPage } from "../testing/browser";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

const person = (email: string) => personAtPage(backend, email);

const start = { provider: "GMAIL", monitorReplies: true, confirm: true };

/** Presses a button of the consent page that an address leads to; gives the last page of the window. */
async function answer(browser: Browser, address: string, fields: Record<string, string>) {
  const state = new URL(address).searchParams.get("state") ?? "";
  const form = new URLSearchParams({ state, email: "ada@mail.example", answer: "agree", ...fields });
  const reply = await browser.request("/zm-auth/mailbox/return", { method: "POST", body: form });
  return { status: reply.status, page: await reply.text() };
}

test("a mailbox is connected with what the person allows, read, paused and disconnected", async () => {
  const { browser, ask } = await person("ada@example.com");
  const { authorizationUrl } = await ask("ce_mail_connect_start", start);
  const consent = await (await browser.request(authorizationUrl.replace(/^http:..[^/]+/, ""))).text();
  expect(consent).toContain("stands in for Google");
  expect(consent).toContain('name="read"');
  const { page } = await answer(browser, authorizationUrl, { send: "on" });
  expect(page).toContain('data-provider="GMAIL" data-connected="true"');

  const status = async () => (await ask("ce_mail_status")).accounts;
  const [sendingOnly] = await status();
  expect(sendingOnly).toMatchObject({ email: "ada@mail.example", canSend: true, canReadReplies: false });
  const communicationAccountId = sendingOnly.id;
  const monitor = { communicationAccountId, confirm: true, enabled: true };
  expect((await ask("ce_mail_monitor", monitor)).status).toBe(400);

  const again = await ask("ce_mail_connect_start", start);
  await answer(browser, again.authorizationUrl, { send: "on", read: "on", email: "Ada@mail.example" });
  expect(await status()).toEqual([{ ...sendingOnly, canReadReplies: true, readingReplies: true }]);
  await ask("ce_mail_monitor", { ...monitor, enabled: false });
  expect(await status()).toMatchObject([{ readingReplies: false }]);

  const stranger = await person("eve@example.com");
  expect((await stranger.ask("ce_mail_disconnect", monitor)).status).toBe(404);
  expect(await ask("ce_mail_disconnect", monitor)).toEqual({ status: 200 });
  expect(await status()).toEqual([]);
});

test("only who began a connection ends it, once and in time, and reading is never more than was asked for", async () => {
  const [ada, eve] = [await person("ada2@example.com"), await person("eve2@example.com")];
  const { authorizationUrl } = await ada.ask("ce_mail_connect_start", { ...start, monitorReplies: false });
  // A link that somebody sends to a victim would else give them the victim's mailbox.
  expect((await answer(eve.browser, authorizationUrl, { send: "on" })).status).toBe(400);
  const { page } = await answer(ada.browser, authorizationUrl, { send: "on", read: "on" });
  expect(page).toContain('data-connected="true"');
  expect((await answer(ada.browser, authorizationUrl, { send: "on" })).status).toBe(400);
  expect((await ada.ask("ce_mail_status")).accounts).toMatchObject([{ canReadReplies: false }]);

  const refusals: Record<string, string>[] = [{ answer: "cancel", send: "on" }, {}];
  for (const refused of refusals) {
    const next = await eve.ask("ce_mail_connect_start", { ...start, provider: "OUTLOOK" });
    expect((await answer(eve.browser, next.authorizationUrl, refused)).page).toContain('data-connected="false"');
  }
  expect((await eve.ask("ce_mail_status")).accounts).toEqual([]);
});

test.each([{ PAGE_ORIGIN: "https://zelmora.example" }, { SMTP_URL: "smtp://mail.example" }])(
  "with %j there is no provider to connect",
  async (variables) => {
    const app = createApp({ ...backend.services, settings: readSettings(variables) });
    const { ownerKey, headers } = await signedInPerson(backend);
    const ask = askingAs({ app }, ownerKey, headers);
    const off = { configured: false, sendingEnabled: false };
    expect(await ask("ce_mail_status")).toMatchObject({ accounts: [], providers: { GMAIL: off, OUTLOOK: off } });
    expect((await ask("ce_mail_connect_start", start)).status).toBe(503);
  },
);
