/*
 * Feeds withoutHead lines below a job called Sales at two families, and expects a label or the
 * repeated title or organisation to go and the rest to begin with a capital, while other lines
 * stay untouched, small first letter included.
 */
import { expect, test } from "vitest";
import { withoutHead } from "./heads-told-twice";

const JOB = { title: "Sales", organisation: "two families" };

// biome-ignore format: a table to read
test.each([
  ["Sales. Mornings from five till eight", "Mornings from five till eight"],
  ["Job Profile : Design of water tanks", "Design of water tanks"],
  ["Aufgaben: Sales – Beratung der Kunden", "Beratung der Kunden"],
  ["Two families, kids from 2 to 9", "Kids from 2 to 9"],
  ["Sales, service and repairs of mowers", "Sales, service and repairs of mowers"],
  ["Salespeople trained: 14 a year", "Salespeople trained: 14 a year"],
  ["moved the shop", "moved the shop"],
])("a line does not tell the head above it again: %s", (claim, line) => {
  expect(withoutHead(claim, JOB)).toBe(line);
});
