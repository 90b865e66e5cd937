import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble } from "../access/testing/backend-double";
import { press } from "../common/testing/hands";
import { AcEmailAccount } from "./EmailAccount";

afterEach(cleanup);

/**
 * Names no provider. The connecting test below still expects GMAIL in the request, so such an
 * account has to count as Gmail.
 */
const GMAIL = { id: "m1", email: "ada@gmail.example", needsReconnect: false, canSend: true, canReadReplies: false };
const ON = { configured: true, sendingEnabled: true };
const OFF = { configured: false, sendingEnabled: false };

/**
 * Replies given by a test come last and replace the standard ones. Waiting for the title matters,
 * because the card draws nothing until it is enabled.
 */
async function show(status: object, replies = {}) {
  const backend = backendDouble({ ce_execution_version: { version: "v3" }, ce_mail_status: status, ...replies });
  render(<AcEmailAccount />);
  await screen.findByText("Email account");
  return backend;
}

const tell = (data: object, origin = location.origin) =>
  fireEvent(window, new MessageEvent("message", { data, origin }));

// ON is used in two shapes: under a provider's name, or spread into the status itself, where it
// must stand for Gmail alone.
test.each([
  [{ accounts: [], providers: { GMAIL: OFF, OUTLOOK: OFF } }, "Coming soon", []],
  [{ accounts: [], providers: { GMAIL: OFF, OUTLOOK: ON } }, /shows exactly/, ["Connect Outlook"]],
  [{ accounts: [], ...ON }, /shows exactly/, ["Connect Gmail"]],
  [{ accounts: [GMAIL], ...ON }, "Replies are not read.", ["Also allow reading replies", "Disconnect"]],
  [
    { accounts: [{ ...GMAIL, needsReconnect: true, canReadReplies: true }], providers: {} },
    "Sending is not switched on for Zelmora yet.",
    ["Sign in with Google again", "Resume reading replies", "Disconnect"],
  ],
])("%j offers what can be done", async (status, text, buttons) => {
  await show(status);
  await screen.findByText(text);
  // Compares the whole list in its order, so a button too many fails as well as one that is
  // missing. The text awaited before shows that the status has arrived.
  expect(screen.queryAllByRole("button").map((button) => button.textContent)).toEqual(buttons);
});

test("connecting waits for the sign-in window: for its message from the backend, or for its end", async () => {
  // Kept in a variable because the test later sets closed to true, as if the person had shut the
  // window.
  const opened = { closed: false };
  vi.spyOn(window, "open").mockReturnValue(opened as Window);
  const authorizationUrl = "http://localhost/consent";
  const backend = await show({ accounts: [GMAIL], ...ON }, { ce_mail_connect_start: { authorizationUrl } });

  fireEvent.click(await screen.findByRole("button", { name: "Also allow reading replies" }));
  await screen.findByText("Finish signing in with Google in the window that opened.");
  expect(backend.last("ce_mail_connect_start")?.body).toMatchObject({ monitorReplies: true, provider: "GMAIL" });
  // Neither a message from another origin nor one of an unknown type may end the waiting:
  // Disconnect must still be disabled after both.
  tell({ type: "zelmora-mail-oauth", connected: true }, "https://elsewhere.example");
  tell({ type: "another", connected: true });
  expect(screen.getByRole("button", { name: "Disconnect" })).toHaveProperty("disabled", true);
  tell({ type: "zelmora-gmail-oauth", connected: true });
  await screen.findByText("Gmail is connected.");

  press("Also allow reading replies");
  await screen.findByText(/^Finish signing in/);
  // No message announces this end, so the card has to notice it by itself; three seconds are
  // allowed for that instead of the usual one.
  opened.closed = true;
  await vi.waitFor(() => expect(screen.getByRole("button", { name: "Disconnect" })).toHaveProperty("disabled", false), {
    timeout: 3_000,
  });
});

test("a disconnection is asked about in place, and tells what the provider has not confirmed", async () => {
  const backend = await show({ accounts: [GMAIL], ...ON }, { ce_mail_disconnect: { warning: "Not confirmed yet." } });
  fireEvent.click(await screen.findByRole("button", { name: "Disconnect" }));
  press("Keep it");
  press("Disconnect");
  press("Yes, disconnect");
  await screen.findByText("Not confirmed yet.");
  // One request after four presses: opening the question and taking it back must send nothing.
  expect(backend.times("ce_mail_disconnect")).toBe(1);
});
