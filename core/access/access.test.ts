/*
 * Pins down the rules for roles, their capabilities and stored preferences, above all for names
 * and values that are not known.
 */
import { expect, test } from "vitest";
import { ZM_PREF_DEFAULTS, zmPrefs } from "./preferences";
import { ZM_CAPS, zmAssignableRoles, zmCan, zmCapsOf, zmOutranks } from "./roles";

test("a role can do what its list says, and unknown names can do nothing", () => {
  expect(zmCapsOf("admin")).toEqual(Object.keys(ZM_CAPS));
  // Plain objects inherit `toString` and `constructor`, so a bare key lookup would find something.
  expect(zmCapsOf("toString")).toEqual([]);
  expect(zmCan("lead", "team.assist")).toBe(true);
  expect(zmCan("lead", "team.manage")).toBe(false);
  expect(zmCan("admin", "constructor")).toBe(false);
  // Changing the returned list must not widen the role itself.
  zmCapsOf("user").push("admin.panel");
  expect(zmCan("user", "admin.panel")).toBe(false);
});

test("nobody hands out a role of their own height, except administrators", () => {
  expect(zmAssignableRoles("holder")).toEqual(["lead", "user"]);
  expect(zmAssignableRoles("lead")).toEqual([]);
  expect(zmOutranks("admin", "admin")).toBe(false);
  expect(zmOutranks("holder", "lead")).toBe(true);
  expect(zmOutranks("holder", "nobody")).toBe(false);
});

test("stored preferences lie over the defaults", () => {
  // Neither the unknown `tokens` nor the null gets through.
  expect(zmPrefs({ theme: "paper", tokens: 3, emailTips: null })).toEqual({ ...ZM_PREF_DEFAULTS, theme: "paper" });
  expect(zmPrefs("dark")).toEqual(ZM_PREF_DEFAULTS);
});
