/*
 * Runs suggestSkills on typed beginnings: first which names come back and in whose words, then
 * their order and number. An empty result means that nothing matched or that the list has the
 * skill already.
 */
import { expect, test } from "vitest";
import { suggestSkills } from "./suggestions";

test.each<[typed: string, selected: string[], suggested: string[]]>([
  ["Salesf", [], ["Salesforce"]],
  ["management fleet", [], ["Fleet management"]],
  // In the words that were begun, not under the name that the vocabulary prefers.
  ["Wundm", [], ["Wundmanagement"]],
  ["golan", [], ["golang"]],
  ["การปิดบัญชีร", [], ["การปิดบัญชีรายเดือน"]],
  ["phleb", ["Blutentnahme"], []],
  ["postgres", ["PostgreSQL"], []],
  ["sword swallowing", [], []],
])("to “%s” with %j on the list it suggests %j", (typed, selected, suggested) => {
  expect(suggestSkills(typed, selected)).toEqual(suggested);
});

test("the person's own field comes first, and the list stays short", () => {
  const [first, ...others] = suggestSkills("planning", ["Forklift driving", "Order picking"]);
  // One letter longer than "Care planning", yet first: listed skills of the same field count
  // before the length of a name.
  expect(first).toBe("Route planning");
  expect(others.length).toBeLessThan(8);
  expect(suggestSkills("planning", ["Wound care"])[0]).toBe("Care planning");
});
