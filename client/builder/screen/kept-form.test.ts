/*
 * Checks how entered values survive a reload or a sign-in: who may take a hand-off and for how
 * long, and which source wins when several hold the same field.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { ZM_PREF_DEFAULTS } from "../../../core/access/preferences";
import { authState } from "../../access/session/auth-state";
import { accountNamed } from "../../access/testing/backend-double";
import { keepInTab, startForm, writeHandoff, zmBuilderTakeHandoff } from "./kept-form";

// The address is reset too, because `startForm` reads the template from its query.
beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  history.replaceState(null, "", "/");
});

test("a hand-off is its own route's, is taken once, and runs out after half an hour", () => {
  const form = { ...startForm("oneclick", null), text: "Ann" };
  writeHandoff("oneclick", form);
  // The wrong route gets null and must leave the record in place, which the next line proves.
  expect(zmBuilderTakeHandoff("generator")).toBeNull();
  expect(zmBuilderTakeHandoff("oneclick")).toEqual(form);
  expect(zmBuilderTakeHandoff("oneclick")).toBeNull();

  writeHandoff("oneclick", form);
  // Applies to the next call of `Date.now` alone, the one inside the take, and makes the record at
  // least 1,800,000 ms old.
  vi.spyOn(Date, "now").mockReturnValueOnce(Date.now() + 1_800_000);
  expect(zmBuilderTakeHandoff("oneclick")).toBeNull();
});

test("the form starts from the link, the hand-off, the tab and the account, in this order", () => {
  const preferences = { ...ZM_PREF_DEFAULTS, documentLanguage: "th" };
  authState.update((state) => ({ ...state, ready: true, account: { ...accountNamed("ann"), preferences } }));
  // The kind is not a known one, so the default is expected. The template stands in all three
  // places, and the link's must win.
  keepInTab("oneclick", { text: "Of the tab", role: "Buyer", kind: "nonsense", template: "builtin:nova" });
  history.replaceState(null, "", "/?template=monarch");
  expect(startForm("oneclick", { text: "Handed over", template: "builtin:cobalt" })).toEqual({
    template: "monarch",
    text: "Handed over",
    role: "Buyer",
    language: "th",
    kind: "recruiter_resume",
    fileName: "",
  });
});
