/*
 * Pins down which stored records count as a check, how an incomplete one is filled up, and when a
 * saver refuses to write. Records get into localStorage either raw, through `keep`, or through
 * `saveState`, and are read back with `loadState`. The saver tests follow one order: save a state,
 * make its saver, change what is stored, then try to save again.
 */
import { afterEach, expect, test } from "vitest";
import { stateOf } from "../testing/backend-double";
import { loadState, ReplacedCheck, saverFor, saveState } from "./kept-state";
import { wholeProfile } from "./whole-records";

afterEach(() => localStorage.clear());

/**
 * Goes past `saveState` so that a test can store shapes which `AtsState` does not allow. The key
 * must equal `STORE_KEY` in kept-state.ts, or `loadState` would look elsewhere.
 */
const keep = (record: object) => localStorage.setItem("zm_ats_state_v4", JSON.stringify(record));

test("only a record of this version with a profile counts", () => {
  keep({ version: 3, profile: {} });
  expect(loadState()).toBeNull();
  // The version is right this time, so it is the missing profile alone that gets the record
  // refused.
  keep({ version: 4, check: { score: 70 } });
  expect(loadState()).toBeNull();
});

test("a record of an earlier release is filled up, so that every screen can show it", () => {
  keep({ version: 4, profile: { headline: "Buyer", skills: null }, matchesById: { j1: { score: 60 } } });
  expect(loadState()).toMatchObject({
    check: null,
    profile: { headline: "Buyer", skills: [], jobTitles: [] },
    matchesById: { j1: { score: 60 } },
    jobsSnapshot: [],
    matchPaging: { hasMore: false },
  });
});

test("a profile that the account gives back with its fields in another order is still the same", () => {
  const study = { degree: "BSc Nursing", school: "Leeds", startDate: "2010", endDate: "2013" };
  const state = stateOf({ profile: wholeProfile({ education: [study] }) });
  saveState(state);
  const save = saverFor(state);
  // Same fields and values, written in reverse. A bare `JSON.stringify` would give two different
  // texts; the comparison holds because fields are sorted first.
  const turned = Object.fromEntries(Object.entries(study).reverse()) as typeof study;
  saveState({ ...state, profile: { ...state.profile, education: [turned] } });
  expect(save({ ...state, matchError: "Two jobs are late." }).matchError).toBe("Two jobs are late.");
});

test("jobs that are still being scored for a profile do not undo what its owner has set right meanwhile", () => {
  const state = stateOf({});
  saveState(state);
  const save = saverFor(state);
  // This save changes neither the check's time nor the profile, so the saver still recognises its
  // own state afterwards and can be used again.
  save({ ...state, matchError: "Two jobs are late." });
  const corrected = { ...state, profile: { ...state.profile, headline: "Ward Sister" } };
  saveState(corrected);
  // The stored headline now differs from the one the saver was made for. It throws before it
  // writes, which is why the corrected headline is still there below.
  expect(() => save(state)).toThrow(ReplacedCheck);
  expect(loadState()?.profile.headline).toBe("Ward Sister");
});
