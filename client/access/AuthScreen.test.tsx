/*
 * Drives the sign-in screen against a doubled backend and checks what the person sees, what was
 * sent and what is left in the address. Some tests start from a mailed link, which the screen
 * follows by itself when drawn; the others type and click. Fields are found by label and role, so
 * the accessible names are part of what is tested.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AuthScreen } from "./AuthScreen";
import { backendDouble, heldReply, NOBODY, sessionOf } from "./testing/backend-double";

beforeEach(() => {
  // The screen reads a provider's refusal from the address, so one test's query must not reach the
  // next.
  localStorage.clear();
  history.replaceState(null, "", "/zelmora/");
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

test("a provider's refusal is told once and leaves the address", async () => {
  backendDouble();
  // Three of these parameters belong to the refusal and are removed; route=jobs stays. The hash
  // goes as well, because the new address is built from path and query alone.
  history.replaceState(null, "", "/zelmora/?oauth_error=cancelled&provider=google&route=jobs&auth=signin#top");
  render(<AuthScreen onDone={() => {}} />);
  expect(await screen.findByText("Sign-in was cancelled. Choose how you want to continue.")).toBeTruthy();
  expect(location.href).toBe("http://localhost/zelmora/?route=jobs");
});

test("a link that is no longer good leads to the sign-in form, with the service's sentence", async () => {
  const error = "This link was already used or has expired. Ask for a new one.";
  // The 410 has two effects: its sentence is shown, and the view changes from "confirm" to
  // "signin", which the heading below proves.
  const backend = backendDouble({ "/auth/session": NOBODY, "/auth/confirm": { status: 410, error } });
  render(<AuthScreen mode="confirm" token="from-the-mail" onDone={() => {}} />);
  expect(await screen.findByText(error)).toBeTruthy();
  expect(screen.getByRole("heading", { name: "Welcome back" })).toBeTruthy();
  expect(backend.last("/auth/confirm")?.body.token).toBe("from-the-mail");
});

test("a mailed link is sent once, however often its screen is drawn", async () => {
  // The reply is held back so that the first screen is already gone and the second one drawn while
  // the request still runs. The second must then get the answer without sending the token again.
  const answer = heldReply();
  const backend = backendDouble({ "/auth/session": NOBODY, "/auth/login-link/consume": answer.reply });
  const done = vi.fn();
  render(<AuthScreen mode="signinLink" token="from-the-mail" onDone={done} />);
  cleanup();
  render(<AuthScreen mode="signinLink" token="from-the-mail" onDone={done} />);
  answer.send({ session: sessionOf("ann") });
  await vi.waitFor(() => expect(done).toHaveBeenCalled());
  expect(backend.times("/auth/login-link/consume")).toBe(1);
});

test("a refused sign-in keeps what was typed", async () => {
  const error = "That email and password do not match.";
  const backend = backendDouble({ "/auth/login": { status: 401, error } });
  render(<AuthScreen onDone={() => {}} />);
  const link = screen.getByRole("button", { name: "Send secure sign-in link" });
  // The link needs an address but no password: the button is off while the email is empty and
  // comes on before a password is typed.
  expect(link).toHaveProperty("disabled", true);
  fireEvent.change(screen.getByLabelText("Email"), { target: { value: "ann@example.org" } });
  expect(link).toHaveProperty("disabled", false);
  fireEvent.change(screen.getByLabelText("Password"), { target: { value: "wrong" } });
  fireEvent.click(screen.getByRole("button", { name: "Sign in" }));
  expect(await screen.findByText(error)).toBeTruthy();
  expect(screen.getByLabelText("Password")).toHaveProperty("value", "wrong");
  expect(backend.last("/auth/login")?.body).toMatchObject({ email: "ann@example.org", password: "wrong" });
});

test("an empty sign-in marks its fields and does not speak of a wrong password", async () => {
  const error = "That email and password do not match.";
  // The service would answer with this very sentence, so its absence below shows that the empty
  // fields are named instead.
  backendDouble({ "/auth/login": { status: 401, error } });
  render(<AuthScreen mode="signin" onDone={() => {}} />);
  fireEvent.click(screen.getByRole("button", { name: "Sign in" }));
  await screen.findByText("Enter your password.");
  expect(screen.queryByText(error)).toBeNull();
});

test("a refused sign-up marks what is wrong and what is empty, and typing takes a mark away", async () => {
  const error = "Use at least 12 characters for the password.";
  // The service complains of the password alone. The mark on the email comes from the field being
  // empty, so both kinds of mark appear together.
  backendDouble({ "/auth/signup": { status: 400, error, code: "weak_password" } });
  render(<AuthScreen mode="signup" onDone={() => {}} />);
  fireEvent.click(screen.getByRole("button", { name: "Create account" }));
  const email = await screen.findByRole("textbox", { name: "Email", description: "Enter your email address." });
  const marked = () => [...document.querySelectorAll('[aria-invalid="true"]')];
  expect(marked()).toEqual([email, screen.getByLabelText("Password")]);
  expect(screen.getByLabelText("Password").getAttribute("aria-describedby")).toBe(
    screen.getByText(error).closest("p")?.id,
  );
  await vi.waitFor(() => expect(document.activeElement).toBe(email));
  // A lone "a" is no full address, yet the mark goes: typing removes it, not a valid value. The
  // password, untouched, keeps its own.
  fireEvent.change(email, { target: { value: "a" } });
  expect(marked()).toEqual([screen.getByLabelText("Password")]);
});
