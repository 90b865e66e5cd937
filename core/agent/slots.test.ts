/*
 * Checks which meeting starts fall on the grid of a person's own clock, given and read back in
 * UTC, and whether a period collides with one already taken.
 */
import { expect, test } from "vitest";
import { isFree, isTimeZone, lasting, startsBetween } from "./slots";

const between = (from: string, to: string, timeZone: string, minutes = 30) =>
  startsBetween(new Date(from), new Date(to), { timeZone, minutes }).map((start) => start.toISOString().slice(11, 16));

test("meetings begin on the half hour of the person's own clock, long ones on the hour", () => {
  expect(between("2026-03-02T09:00:00Z", "2026-03-02T10:00:00Z", "Asia/Bangkok")).toEqual(["09:00", "09:30", "10:00"]);
  // Kathmandu is 5:45 ahead, so 09:15 UTC is 15:00 there; 09:01 is rounded up to that quarter
  // first.
  expect(between("2026-03-02T09:01:00Z", "2026-03-02T10:00:00Z", "Asia/Kathmandu")).toEqual(["09:15", "09:45"]);
  // 45 minutes is over the 30 step, so the grid is 60, and 09:30 UTC is 15:00 in Kolkata.
  expect(between("2026-03-02T09:00:00Z", "2026-03-02T11:00:00Z", "Asia/Kolkata", 45)).toEqual(["09:30", "10:30"]);
  expect(between("2026-03-02T09:00:00Z", "2026-03-02T10:00:00Z", "Mars/Olympus")).toEqual([]);
  expect(between("2026-03-02T09:15:00Z", "2026-03-02T09:15:00Z", "Asia/Bangkok"), "asked for itself").toEqual([
    "09:15",
  ]);
  expect(between("2026-03-02T09:13:00Z", "2026-03-02T09:13:00Z", "Asia/Bangkok")).toEqual([]);
  expect(isTimeZone("Mars/Olympus")).toBe(false);
});

test("one meeting may begin as another ends, and not a minute before", () => {
  const at = (time: string) => lasting(new Date(`2026-03-02T${time}:00Z`), 30);
  // The taken meeting ends at 09:30; one from 08:31 would run to 09:01.
  expect(["08:30", "08:31", "09:00", "09:29", "09:30"].map((time) => isFree(at(time), [at("09:00")]))).toEqual([
    true,
    false,
    false,
    false,
    true,
  ]);
});
