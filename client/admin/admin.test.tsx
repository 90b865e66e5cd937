/*
 * Tests the administrator's screen as a whole against a double of the backend, with replies that
 * can be swapped or held back. Before each test the double gets three accounts and their version
 * settings; open then signs somebody in and renders the screen. The tests cover who is let in, the
 * order of search answers, the rules for each row, and the way through a deletion.
 */
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { Role } from "../../core/access/roles";
import type { AdminAccount } from "../../core/contract/account";
import { authState } from "../access/session/auth-state";
import { accountNamed, backendDouble, heldReply } from "../access/testing/backend-double";
import { press, type } from "../common/testing/hands";
import { AdminScreen } from "./workspace/AdminScreen";

/**
 * An ordinary, confirmed account in which nothing is marked; a test names only what differs.
 */
const row = (id: string, more: Partial<AdminAccount> = {}): AdminAccount => ({
  id,
  email: `${id}@example.org`,
  displayName: id,
  ownerKey: `u_${id}`,
  role: "user",
  emailConfirmed: true,
  locked: false,
  mustSetPassword: false,
  ...more,
});

/**
 * The address asked for with an empty search. A search adds its text to it as q.
 */
const LIST = "/admin/accounts?limit=100";
let backend: ReturnType<typeof backendDouble>;

/**
 * The signed-in account is "chief", the same name as one of the listed rows, so that row counts as
 * one's own. The state must be set before rendering, because the screen reads it.
 */
function open(role: Role = "admin") {
  const account = { ...accountNamed("chief"), role };
  authState.set({ ready: true, account, caps: [], accessToken: "token", expiresAt: Number.POSITIVE_INFINITY });
  const go = vi.fn();
  render(<AdminScreen go={go} />);
  return go;
}

beforeEach(() => {
  backend = backendDouble({
    [LIST]: { accounts: [row("ada"), row("chief", { role: "admin" }), row("cleo", { role: "admin", locked: true })] },
    ce_execution_settings: { global: "v3", settings: [{ scope: "ada", version: "v2" }] },
  });
});
afterEach(cleanup);

test("whoever is no administrator is sent home, and nothing is asked for", () => {
  const go = open("holder");
  press("Back to Zelmora");
  expect(go).toHaveBeenCalledWith("home");
  // The screen must not ask for accounts and only then turn the person away, so not a single
  // request is allowed.
  expect(backend.asked).toEqual([]);
});

test("an answer to an earlier search never replaces that to a later one", async () => {
  // Held back until send is called, which lets the first search answer after the second.
  const slow = heldReply();
  backend.replies[`${LIST}&q=first`] = slow.reply;
  backend.replies[`${LIST}&q=second`] = { accounts: [row("found")] };
  open();
  await screen.findByText("ada@example.org");
  for (const text of ["first", "second"]) {
    type(screen.getByLabelText("Search accounts"), text);
    press("Search");
  }
  // Waiting for the second answer here fixes the order: only then is the first one let go.
  await screen.findByText("found@example.org");
  slow.send({ accounts: [row("late")] });
  // That something does not appear cannot be waited for, so the late answer gets a moment in which
  // it could do harm.
  await new Promise((done) => setTimeout(done, 20));
  expect(screen.queryByText("late@example.org")).toBeNull();
});

test("what an administrator can do depends on whose row it is", async () => {
  open();
  await screen.findByText("ada@example.org");
  // One value for each row in the order of the list: ada, chief, cleo.
  const enabled = (name: string) =>
    screen.getAllByRole("button", { name }).map((button) => !(button as HTMLButtonElement).disabled);
  // Only cleo, another administrator, cannot be reset; chief may reset the own account.
  expect(enabled("Reset work")).toEqual([true, true, false]);
  // Here only chief's own row is barred, while cleo can be deleted.
  expect(enabled("Delete account")).toEqual([true, false, true]);
  expect(screen.getByLabelText("Role for chief@example.org")).toHaveProperty("disabled", true);
  // The settings are asked for after the accounts have arrived, so the select shows "inherit"
  // until then.
  await vi.waitFor(() =>
    expect(screen.getByLabelText("Dazeri Derodirud for ada@example.org")).toHaveProperty("value", "v2"),
  );
  expect(screen.getByLabelText("Dazeri Derodirud for cleo@example.org")).toHaveProperty("value", "inherit");
  // Fails by throwing if cleo's mark is absent, so it needs no expect.
  screen.getByText("locked");
});

test("an account is deleted only after its address was typed, and a failure keeps what was typed", async () => {
  backend.replies["/admin/delete-account"] = { status: 500, error: "Not now." };
  open();
  await screen.findByText("ada@example.org");
  const [first] = screen.getAllByRole("button", { name: "Delete account" });
  first?.click();
  const remove = await screen.findByRole<HTMLButtonElement>("button", { name: "Delete the account" });
  const field = screen.getByLabelText("Type ada@example.org to confirm");
  // One letter short, so the button must stay disabled.
  type(field, "ada@example.or");
  expect(remove.disabled).toBe(true);
  // Spaces around the address and capital letters are accepted.
  type(field, " ADA@example.org ");
  remove.click();
  await screen.findByText("Not now.");
  expect(field).toHaveProperty("value", " ADA@example.org ");

  // Holding the second attempt makes the state in between visible: while the deletion runs there
  // must be no Close button.
  const held = heldReply();
  backend.replies["/admin/delete-account"] = held.reply;
  remove.click();
  await screen.findByText("Deleting…");
  expect(screen.queryByRole("button", { name: "Close" })).toBeNull();
  // A single row in a single table also checks that both words stand in the singular.
  held.send({ removed: { tables: { cards: 1 } } });
  await screen.findByText("Account deleted");
  expect(screen.getByRole("dialog").textContent).toContain(
    "ada@example.org is gone, with 1 row of their data across 1 table.",
  );
  screen.getAllByRole("button", { name: "Close" })[0]?.click();
  // The first request came from opening the screen, the second from closing the result, which
  // reloads the list.
  await vi.waitFor(() => expect(backend.times(LIST)).toBe(2));
});
