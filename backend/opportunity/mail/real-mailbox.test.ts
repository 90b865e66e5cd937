// A case whose e-mails leave through Gmail and Outlook, as a small server plays them.
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { type TestBackend, testBackend } from "../../testing/backend";
import { type PlayedProviders, playedProviders } from "../../testing/providers";
import { addPosting } from "../../testing/whole-career";
import { readyApplicant } from "../testing/application";
import { openAtProvider } from "../testing/real-mailbox";

/**
 * Both tests share these, and the list of played mails keeps growing, so a test looks only at what
 * was added since it began or at the last entry.
 */
let backend: TestBackend;
let providers: PlayedProviders;
let jobId: string;
/**
 * Keeps warnings out of the output and records them for the check on what they reveal.
 */
const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
// The played providers start first, because the backend is built from their settings.
beforeAll(async () => {
  providers = await playedProviders();
  backend = await testBackend(providers.settings);
  jobId = await addPosting(backend);
});
afterAll(async () => {
  await backend.services.database.close();
  await providers.close();
});

test.each(["GMAIL", "OUTLOOK"] as const)(
  "an application from %s leaves once, and its answer is seen",
  async (provider) => {
    const person = await readyApplicant(backend, jobId);
    await openAtProvider(backend.services, providers, person.mailbox, provider);
    const email = await person.approvedEmail();
    const status = async () => (await person.actions()).actions[0].status;
    const sends = () => person.ask("ce_opportunity_action_send", email);
    const { id, actionId } = email;
    const look = async () =>
      (await person.ask("ce_opportunity_action_reconcile", { id, actionId, confirm: true })).outcome;
    const before = providers.mails.length;

    // Nothing has left, so the approval still holds.
    providers.play.nextSend = "refused";
    expect(await sends()).toMatchObject({ status: 409, error: expect.stringContaining("Nothing was sent") });
    expect(await status()).toBe("APPROVED");
    expect((await person.ask("ce_opportunity_get", { id })).opportunity.status).toBe("APPROVED");

    // The mail leaves but the answer to the send is lost. The backend cannot know which, so it
    // reports an unknown delivery and refuses a further send that might make a second copy.
    providers.play.nextSend = "lost answer";
    expect(await sends()).toMatchObject({ delivery: "DELIVERY_UNKNOWN" });
    expect((await sends()).status).toBe(409);
    // The sent copy is missing from the first look and there for the second. The array awaits its
    // elements from left to right, so the order of the outcomes is certain.
    providers.play.lateCopies = 1;
    expect([await look(), await look()]).toEqual(["NOT_FOUND", "FOUND"]);
    expect(await status()).toBe("SENT");
    // Three sends were asked for: one refused, one with a lost answer and one turned down with
    // 409. One mail must be the result.
    const [sent, another] = providers.mails.slice(before);
    expect(another).toBeUndefined();

    // The text says little by itself; the header is what marks it as an automatic answer.
    providers.receive(sent?.thread ?? "", "hr@harbourlight.example", "Ticket 4711.", {
      "Auto-Submitted": "auto-replied",
    });
    const mailbox = { id, communicationAccountId: person.mailbox.id, confirm: true };
    expect(await person.ask("ce_opportunity_inbox_sync", mailbox)).toMatchObject({ complete: true });
    expect((await person.actions()).replies).toMatchObject([{ excerpt: "Ticket 4711.", classification: "AUTO_REPLY" }]);
    // The sender's domain must not get into the logs.
    expect(warn.mock.calls.join()).not.toContain("harbourlight");
  },
);

test("a thread that the provider does not name is found by the sent copy", async () => {
  const person = await readyApplicant(backend, jobId);
  await openAtProvider(backend.services, providers, person.mailbox, "OUTLOOK");
  expect(await person.ask("ce_opportunity_action_send", await person.approvedEmail())).toMatchObject({
    delivery: "SENT",
  });
  // The reply arrives in the thread of the mail just sent, though the case does not know that
  // thread yet.
  providers.receive(providers.mails.at(-1)?.thread ?? "", "kim@harbourlight.example", "Can we talk on Monday?");
  const mailbox = { id: person.id, communicationAccountId: person.mailbox.id, confirm: true };
  // The first sync finds no sent copy, hence no thread, and says it is incomplete. The second
  // finds the copy and reads the reply, which must be kept once.
  providers.play.lateCopies = 1;
  expect(await person.ask("ce_opportunity_inbox_sync", mailbox)).toMatchObject({ complete: false });
  expect(await person.ask("ce_opportunity_inbox_sync", mailbox)).toMatchObject({ complete: true });
  expect((await person.actions()).replies).toHaveLength(1);
});
