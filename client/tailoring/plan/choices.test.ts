import { expect, test } from "vitest";
import { changeOf, PLAN } from "../testing/records";
import { choicesOf, itemsOf } from "./choices";

test("until something is saved, every change that a run can make is chosen", () => {
  expect(choicesOf(PLAN, [])).toEqual({ chosen: ["Summary", "Order"], ignored: [], answers: {}, ignoredQuestions: [] });
});

test("saved choices come back to a plan that has changed since, with whatever was left open as ignored", () => {
  const saved = itemsOf(PLAN, {
    chosen: ["Summary", "Order"],
    ignored: [],
    answers: { "Sourdough?": "Daily at Kornhaus", "Night shifts?": " " },
    ignoredQuestions: [],
  });
  const later = { ...PLAN, priorities: [changeOf("New"), ...PLAN.priorities.slice(1)] };
  expect(choicesOf(later, saved)).toMatchObject({
    chosen: ["Order"],
    ignored: ["Sourdough"],
    answers: { "Sourdough?": "Daily at Kornhaus" },
    ignoredQuestions: ["Night shifts?"],
  });
});
