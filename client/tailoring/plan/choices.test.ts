/*
 * Tests how choices survive a round trip through the saved items, and how text from a file becomes
 * an answer. The plan and its changes come from shared records, and the functions under test are
 * called directly, without rendering.
 */
import { expect, test } from "vitest";
import { changeOf, PLAN } from "../testing/records";
import { choicesOf, itemsOf, NO_CHOICES, withFound } from "./choices";

test("until something is saved, every change that a run can make is chosen", () => {
  expect(choicesOf(PLAN, [])).toEqual({ chosen: ["Summary", "Order"], ignored: [], answers: {}, ignoredQuestions: [] });
});

test("saved choices come back to a plan that has changed since, with whatever was left open as ignored", () => {
  // The answer " " is blank once trimmed, so its question is saved as ignored and comes back that
  // way.
  const saved = itemsOf(PLAN, {
    chosen: ["Summary", "Order"],
    ignored: [],
    answers: { "Sourdough?": "Daily at Kornhaus", "Night shifts?": " " },
    ignoredQuestions: [],
  });
  // "New" takes the place of "Summary". The saved title is gone from the plan and drops out, while
  // the new one has no saved item and so starts unchosen.
  const later = { ...PLAN, priorities: [changeOf("New"), ...PLAN.priorities.slice(1)] };
  expect(choicesOf(later, saved)).toMatchObject({
    chosen: ["Order"],
    ignored: ["Sourdough"],
    answers: { "Sourdough?": "Daily at Kornhaus" },
    ignoredQuestions: ["Night shifts?"],
  });
});

const [YES_OR_NO, OF_THREE] = [
  ["Yes", "No"],
  ["I have it", "I would do it", "No"],
];

// Where two of three choices are a yes, a bare "Yes" cannot tell which is meant and stays
// undecided.
test.each([
  ["Yes.", YES_OR_NO, "Yes"],
  ["no", YES_OR_NO, "No"],
  ["Yes. Since 2021, on two sites", YES_OR_NO, "Letter: “Yes: Redis: Since 2021, on two sites”"],
  ["Not yet, but I am learning it.", YES_OR_NO, "Letter: “Not yet, but I am learning it.”"],
  ["Three sites in Leeds", YES_OR_NO, ""],
  ["I would do it.", OF_THREE, "I would do it"],
  ["Yes", OF_THREE, ""],
  ["ไม่เคยครับ", ["เคย", "ไม่เคย"], "Letter: “ไม่เคยครับ”"],
])(
  "“%s” in a file, for the choices %j, is the answer “%s”, and without one it is still shown",
  (said, options, answer) => {
    const plan = { fields: { "Redis?": { choices: options, example: "Redis", thing: "" } } };
    const found = withFound(NO_CHOICES, plan, { "Redis?": said });
    expect([found.answers, found.undecided]).toEqual([{ "Redis?": answer }, { "Redis?": answer ? "" : said }]);
  },
);
