/*
 * Runs the account's reply against changes made on the device while it is pending. Each case keeps
 * a state, starts the hydration, changes something, and only then releases the reply. The outcome
 * must be the same in the returned value and in storage.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ZMAuth } from "../../access/auth";
import { authState } from "../../access/session/auth-state";
import { backendDouble, heldReply, sessionOf } from "../../access/testing/backend-double";
import { checkAt, matchOf, stateOf } from "../testing/backend-double";
import { hydrateFromAccount } from "./account-copy";
import { forgetState, loadState, saverFor, saveState } from "./kept-state";

const start = stateOf({ matchesById: { first: matchOf(60) } });
const another = stateOf({ check: checkAt("2026-02-01T00:00:00.000Z", 90) });
const leave = () => authState.update((now) => ({ ...now, account: null }));

beforeEach(() => localStorage.clear());
afterEach(() => vi.unstubAllGlobals());

// Each row gives the state kept at the start, the change during the wait and the expected outcome.
test.each([
  [
    "jobs that were scored keep their scores",
    start,
    () => saverFor(start)({ ...start, matchesById: { ...start.matchesById, next: matchOf(80) } }),
    expect.objectContaining({ matchesById: { first: matchOf(60), next: matchOf(80) } }),
  ],
  ["a new check stays", start, () => saveState(another), expect.objectContaining({ check: another.check })],
  ["a deleted check does not come back", start, forgetState, null],
  ["a device that the person has left gets nothing", null, leave, null],
])("while the account's check is on its way, %s", async (_, kept, meanwhile, expected) => {
  const held = heldReply();
  const backend = backendDouble({ "/auth/session": sessionOf("ann"), ce_ats_get: held.reply });
  await ZMAuth.boot(true);
  if (kept) saveState(kept);

  const hydrated = hydrateFromAccount(kept);
  // The owner and the kept state are noted before the request goes out, so the change below falls
  // within the wait.
  await vi.waitFor(() => expect(backend.times("ce_ats_get")).toBe(1));
  meanwhile();
  // No match rounds are sent, so the scores in the first case can only come from the device.
  held.send({ check: { ...start.check, profile: start.profile } });

  expect(await hydrated).toEqual(expected);
  expect(loadState()).toEqual(expected);
});
