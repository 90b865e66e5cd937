/*
 * Drives the account screen against a scripted backend and checks what a person would see. The
 * open helper fills authState, renders AccountScreen and returns the backend double, whose replies
 * can be swapped midway to turn a refusal into a success. Queries are narrowed to one titled
 * section by card, because several cards share the screen. After each test the DOM is cleared and
 * the address reset, since some cases start from a query string.
 */
import { cleanup, render, screen, waitFor, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { isInUse, type Role, zmCapsOf } from "../../core/access/roles";
import { authState } from "../access/session/auth-state";
import { accountNamed, backendDouble } from "../access/testing/backend-double";
import { press, type } from "../common/testing/hands";
import { AccountScreen } from "./AccountScreen";

const GOOGLE = { id: "i1", provider: "google", email: "ada@gmail.example", linkedAt: "2026-03-01T10:00:00Z" };
/**
 * Has no email address, so its row has to fall back to plain words.
 */
const FACEBOOK = { ...GOOGLE, id: "i2", provider: "facebook", email: "" };
const BOTH = { google: true, facebook: true };

beforeEach(() => {
  // Scrolling is replaced by empty functions, so that code calling it can run in the test DOM.
  vi.stubGlobal("scrollTo", () => {});
  Element.prototype.scrollIntoView = () => {};
});
afterEach(() => {
  cleanup();
  history.replaceState(null, "", "/");
});

/**
 * The caller's replies are spread last and so override the defaults. Signing in comes before the
 * render, so the first render already finds the account.
 */
function open(replies = {}, role: Role = "user") {
  const backend = backendDouble({
    "/uploads": { files: [] },
    "/auth/identities": { identities: [], providers: {}, hasPassword: true },
    ...replies,
  });
  const account = { ...accountNamed("ada"), role, roleLabel: role };
  authState.set({
    ready: true,
    account,
    caps: zmCapsOf(role),
    accessToken: "token",
    expiresAt: Number.POSITIVE_INFINITY,
  });
  const go = vi.fn();
  render(<AccountScreen go={go} />);
  return { backend, go };
}

const card = async (title: string) => {
  // Awaited, because a card may appear only after its data has loaded.
  const heading = await screen.findByRole("heading", { name: title });
  return within(heading.closest("section") as HTMLElement);
};

// The columns are title, password set, linked logins, available providers, state of each
// Disconnect button and labels of the Connect buttons. The second row has a single way in, so its
// button is off; the third has two, so it is on.
test.each([
  ["a password alone", true, [], {}, [], []],
  ["one login alone", false, [GOOGLE], BOTH, ["off"], ["Connect Facebook"]],
  ["a password and a login", true, [GOOGLE], { google: true }, ["on"], []],
  ["two logins", false, [GOOGLE, FACEBOOK], BOTH, ["on", "on"], []],
  ["nothing connected yet", true, [], BOTH, [], ["Connect Google", "Connect Facebook"]],
])("ways to sign in: %s", async (_, hasPassword, identities, providers, disconnecting, connecting) => {
  open({ "/auth/identities": { identities, providers, hasPassword } });
  const methods = await card("Sign-in methods");
  const buttons = methods.queryAllByRole<HTMLButtonElement>("button");
  const named = (name: RegExp) => buttons.filter(({ textContent }) => name.test(textContent ?? ""));
  expect(named(/^Disconnect/).map(({ disabled }) => (disabled ? "off" : "on"))).toEqual(disconnecting);
  expect(named(/^Connect/).map(({ textContent }) => textContent)).toEqual(connecting);
  // The note goes with the buttons: one when something can be connected, none otherwise.
  expect(methods.queryAllByText(/^Once connected/)).toHaveLength(connecting.length ? 1 : 0);
});

// The last column is the query that must be left: the parameters of the round trip go, lang stays.
test.each([
  ["?route=account&connected=google&lang=en", "Google is connected. You can sign in with it from now on.", "?lang=en"],
  ["?route=account&oauth_error=linked_elsewhere&provider=facebook", /^That Facebook login is already connected/, ""],
])("who comes back from a provider with %s is told once", async (query, told, left) => {
  history.replaceState(null, "", `/zelmora/${query}`);
  open();
  await screen.findByText(told);
  expect(location.pathname + location.search).toBe(`/zelmora/${left}`);
});

test("a role shows what it can do, and the next things that it cannot", async () => {
  open({}, "lead");
  const lines = (await card("What your role allows")).getAllByRole("listitem").map(({ textContent }) => textContent);
  // A lead isn't an admin, so four missing caps follow the held ones; the sum counts on a lead
  // showing as many held lines as a user has caps.
  expect(lines).toHaveLength(zmCapsOf("user").length + 4);
  // Fourth from the end is the first missing cap, which pins where the second list begins.
  expect(lines.at(-4)).toBe("Open the admin area");
  // The lead's screen must go first, or the card's heading would be found twice.
  cleanup();
  open({}, "admin");
  expect((await card("What your role allows")).getAllByRole("listitem")).toHaveLength(
    zmCapsOf("admin").filter(isInUse).length,
  );
});

test("a preference that cannot be saved stays as chosen, and the page says why", async () => {
  const { backend } = open({ "/auth/preferences": { status: 503, error: "Not now." } });
  const advice = await screen.findByRole<HTMLInputElement>("switch", { name: "Occasional advice about applications" });
  advice.click();
  await screen.findByText("Not now.");
  // The refusal must not roll the switch back.
  expect(advice.checked).toBe(true);
  expect(backend.last("/auth/preferences")?.body).toEqual({ preferences: { emailTips: true } });
});

test("a refused password keeps what was typed, an accepted one leaves the form empty", async () => {
  const { backend } = open({ "/auth/password/change": { status: 400, error: "Too short." } });
  const [current, next] = ["Current password", "New password"].map((label) => screen.getByLabelText(label)) as [
    HTMLInputElement,
    HTMLInputElement,
  ];
  type(current, "old");
  type(next, "new");
  press("Change password");
  await screen.findByText("Too short.");
  expect([current.value, next.value]).toEqual(["old", "new"]);
  // The same backend now accepts, so the second press sends the values kept from the first.
  backend.replies["/auth/password/change"] = {};
  press("Change password");
  await screen.findByText("Password changed. Other browsers were signed out.");
  expect([current.value, next.value, screen.queryByText("Too short.")]).toEqual(["", "", null]);
});

test("a file says how long it stays, and leaves the list only when it is deleted", async () => {
  const file = { id: "f1", filename: "cv.pdf", bytes: 300, kind: "resume", sha256: "a" };
  // Kept for 355 days already, with 10 expected to be left: 365 together.
  const keptSince = new Date(Date.now() - 355 * 86_400_000).toISOString();
  // Without keptSince no end date is expected. Sizes come out as whole KB: 1,536 bytes are 1.5 KB
  // and read 2, while 300 bytes read 1 and not 0.
  const other = { ...file, id: "f2", filename: "letter.pdf", bytes: 1_536, keptSince: null };
  const { backend } = open({
    "/uploads": { files: [{ ...file, keptSince }, other] },
    "/uploads/f1": { status: 500, error: "It is still there." },
  });
  const files = await card("Your files");
  const lines = () => files.queryAllByRole("listitem").map(({ textContent }) => textContent);
  await waitFor(() => expect(lines()).toHaveLength(2));
  expect(lines()).toEqual([
    expect.stringMatching(/^cv.pdf1 KB · available until .* — 10 days left$/),
    "letter.pdf2 KB",
  ]);
  // The first deletion is refused, so the row must still be there to be pressed again.
  press("Delete cv.pdf");
  await screen.findByText("It is still there.");
  backend.replies["/uploads/f1"] = {};
  press("Delete cv.pdf");
  await waitFor(() => expect(lines()).toEqual(["letter.pdf2 KB"]));
});

test("starting fresh tells what is gone, and goes to the start page afterwards", async () => {
  // A kind with a count of 0 must not be listed, so only the sample rows may appear in the dialog.
  const { go } = open({ "/account/reset": { deleted: { merkavo_sample_rows: 4, other_rows: 0 } } });
  press("Delete everything and start fresh");
  const word = screen.getByLabelText("Type RESET to confirm");
  // A leading space must not match, while the lower-case word typed next does.
  type(word, " RESET");
  expect(screen.getByRole("button", { name: "Delete everything" })).toHaveProperty("disabled", true);
  type(word, "reset");
  press("Delete everything");
  // Waits up to three seconds, longer than the library's default of one, before giving up.
  await screen.findByText("Everything is gone", {}, { timeout: 3_000 });
  const dialog = screen.getByRole("dialog").textContent;
  expect(dialog).toContain("sample rows");
  expect(dialog).not.toContain("other rows");
  // More than one button may be named Close, so the first is taken. Closing the result is what
  // leads to the start page.
  within(screen.getByRole("dialog")).getAllByRole("button", { name: "Close" })[0]?.click();
  expect(go).toHaveBeenCalledWith("home");
});
