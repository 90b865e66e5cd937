/*
 * A blank phone and a single skill do not count, so name and email make 2 of 10 parts.
 */
import { expect, test } from "vitest";
import { atsCompleteness } from "./completeness";

test("completeness is the share of the fields that are filled", () => {
  expect(atsCompleteness(null)).toBe(0);
  expect(atsCompleteness({ name: "Mara", email: "mara@example.org", phone: " ", skills: ["SQL"] })).toBe(20);
});
