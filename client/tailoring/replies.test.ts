/*
 * Sends badly shaped replies through `tlPlan`, `tlCoverage`, `tlStatus` and `tlRun` and checks the
 * complete shapes that come out. Both sides of the rule are covered: gaps are filled with neutral
 * values, while a reply that holds nothing at all is refused.
 */
import { expect, test } from "vitest";
import { tlColor, tlLifted, tlPct } from "./measures";
import { tlCoverage, tlPlan, tlRun, tlStatus } from "./replies";

/** As it comes from a service that holds to no type. */
const sent = (reply: unknown) => JSON.parse(JSON.stringify(reply));

test("what a plan lacks is filled in, and what is no change or question is left out", () => {
  const priorities = [{ title: " Summary ", level: "urgent" }, { title: "Order", owner: "you", level: "low" }, 5];
  // "urgent" is not one of the known levels and becomes "medium", a missing owner becomes "we",
  // and the bare 5 and the blank title are dropped.
  const plan = tlPlan(sent({ priorities: [...priorities, { title: " " }], questions: ["Rye?", " ", 7, null] }));
  const texts = { change: "", why: "", area: "" };
  expect(plan).toEqual({
    summary: "",
    priorities: [
      { title: "Summary", level: "medium", owner: "we", ...texts },
      { title: "Order", level: "low", owner: "you", ...texts },
    ],
    questions: ["Rye?"],
    fields: {},
  });
  expect(tlPlan(sent("soon"))).toBeUndefined();
});

// A missing total turns into NaN, so the listed skills are counted: one matched and one partial
// give 2. A total of -3 is raised to 0. Null converts to the number 0, which is finite, so the one
// listed skill is not counted.
test.each([
  [{ matched: ["Rye", 3, " "], partial: ["Spelt"], missing: "none" }, 2],
  [{ matched: ["Rye"], total: -3 }, 0],
  [{ matched: ["Rye"], total: null }, 0],
])("a posting that tells %j asks for %d skills", (coverage, total) => {
  expect(tlCoverage(sent(coverage))).toMatchObject({ matched: ["Rye"], missing: [], total });
});

test("a service that tells no figures gets none invented, and one that tells nothing is a failure", () => {
  // One key is enough to pass for a real answer. The coverage that is absent then gets a total of
  // 0.
  const status = tlStatus(sent({ base: { title: "Resume", words: 300 } }));
  expect([tlPct(status.coverage), tlLifted(status), tlColor(status.chance)]).toEqual([
    undefined,
    false,
    "var(--ink-3)",
  ]);
  expect(tlRun(sent({ generatedCvId: "copy" })).report).toMatchObject({ suggestions: [], coverageAfter: { total: 0 } });
  expect(() => tlStatus(sent({}))).toThrow("The tailoring details could not be loaded.");
});
