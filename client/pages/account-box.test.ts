/*
 * Runs `fillAccountBox` on a real element with `fetch` mocked: once in German with an ended
 * session, once in English through a failed and then a successful sign-out. The box, the mock and
 * `localStorage` are shared, so the storage and the markup are set anew before each test, and
 * every reply is queued just before the call that consumes it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { accountNamed } from "../access/testing/backend-double";
import { fillAccountBox } from "./account-box";

const box = document.createElement("div");
const service = vi.fn<typeof fetch>();
const account = { ...accountNamed("j.doe"), displayName: "", roleLabel: "Member" };
const hint = () => localStorage.getItem("zm_account_hint");

beforeEach(() => {
  localStorage.clear();
  box.innerHTML = '<a href="/zelmora/?auth=signin">Sign in</a>';
  document.body.append(box);
  window.fetch = service;
});

test("an administrator is recognised at once, and asked to sign in when the session has ended", async () => {
  localStorage.setItem("zm_account_hint", JSON.stringify({ initials: "AM", admin: true }));
  service.mockResolvedValueOnce(Response.json({ account: null }));
  // Not awaited yet: the avatar from the hint has to be there before the service has answered.
  const filled = fillAccountBox(box, true);
  expect(box.querySelector(".avatar-idle.avatar-admin")?.textContent).toBe("AM");
  await filled;
  expect(box.textContent).toBe("Anmelden");
  expect(hint()).toBeNull();
});

test("who is signed in stays signed in on the page until the service has ended the session", async () => {
  service.mockResolvedValueOnce(Response.json({ account }));
  await fillAccountBox(box, false);
  const avatar = box.querySelector<HTMLElement>(".avatar");
  const menu = box.querySelector<HTMLElement>("[role=menu]");
  expect(avatar?.textContent).toBe("JD");
  // The texts run together without spaces. With an empty display name the part of the email before
  // the "@" stands first, and a member gets no "Admin" entry.
  expect(menu?.textContent).toBe("j.doej.doe@example.orgMemberYour accountSign out");
  avatar?.click();
  expect(menu?.hidden).toBe(false);
  document.body.click();
  expect(menu?.hidden).toBe(true);

  const signOut = menu?.querySelector("button");
  service.mockRejectedValueOnce(new TypeError("Failed to fetch"));
  signOut?.click();
  await vi.waitFor(() => expect(box.querySelector("[role=alert]")).not.toBeNull());
  // A sign-out that did not reach the service must leave both the avatar and the stored hint.
  expect(box.querySelector(".avatar")).not.toBeNull();
  expect(hint()).not.toBeNull();

  service.mockResolvedValueOnce(Response.json({}));
  signOut?.click();
  await vi.waitFor(() => expect(box.textContent).toBe("Sign in"));
  expect(hint()).toBeNull();
});
