/*
 * Pins the wording of times and zones: 59.6 seconds round up to 1:00, and an unknown zone still
 * gives a date.
 */
import { expect, test } from "vitest";
import { zmvClock, zmvWhen, zmvZoneLabel } from "./times";

test("times and zones as people read them", () => {
  expect([0, 59.6, 65, 600].map(zmvClock)).toEqual(["0:00", "1:00", "1:05", "10:00"]);
  expect(["America/New_York", ""].map(zmvZoneLabel)).toEqual(["America/New York", "UTC"]);
  const noon = "2026-03-09T12:00:00Z";
  expect(zmvWhen(noon, "Asia/Bangkok")).toMatch(/Monday.*19:00/);
  expect(zmvWhen(noon, "Nowhere/Land")).toMatch(/2026/);
});
