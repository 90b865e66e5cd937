/*
 * Runs rtIconFor over sample contact lines, near misses among them: Telegram must not count as
 * tel, nor a dotted date as a phone number.
 */
import { expect, test } from "vitest";
import { rtIconFor } from "./contact-icons";

test.each([
  ["", "ada@example.com", "mail"],
  ["", "12.05.1990", "calendar"],
  ["", "+49 170 1234567", "phone"],
  ["Tel.", "0170 / 12 34", "phone"],
  ["Telegram", "adabrook", "pin"],
  ["Website", "Ada", "globe"],
  ["", "linkedin.com/in/ada", "linkedin"],
  ["Führerschein", "B", "car"],
  ["", "Graz", "pin"],
])("%s %s gets the icon %s", (label, value, icon) => {
  expect(rtIconFor(label, value)).toBe(icon);
});
