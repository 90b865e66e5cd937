/*
 * Runs a small résumé through reading, diagnosis and the filter for answered findings, and checks
 * that an answer to one question also settles another finding about the same job.
 */
import { expect, test } from "vitest";
import type { Diagnosis } from "../../contract/workspace";
import { readResume } from "../../reading/read";
import { atOnce } from "../../text/steps";
import { factsOf } from "../gather";
import type { KeptAnswer } from "../topics";
import { diagnose } from "./diagnose";
import { stillOpen } from "./still-open";

/**
 * The first job has no line below it and the second has one, so only “Own shop” can be said to
 * tell nothing.
 */
const RESUME = `Annika Pohl
annika@example.org
Experience
Florist, Own shop, 2009 - 2024
Florist, Richter Flowers, 1994 - 2009
- Wedding flowers and wreaths
`;

test("nothing is said to be missing under a job once its owner has told of it, whatever they were asked", () => {
  const reading = readResume(RESUME);
  const demand = { role: "", postings: 0, areSamples: false, terms: [] };
  const { diagnosis, topics } = atOnce(
    diagnose({ resume: reading, cards: [], demand, measured: [], language: "en", today: new Date("2026-12-01") }),
  );
  const made = { ...diagnosis, createdAt: "", fingerprint: "" } as Diagnosis;
  // Its topic is a skill, not the job. It can settle the finding only through the employer named
  // in the answer, once `factsOf` has gathered it.
  const told: KeptAnswer = {
    key: "Do you have experience with training apprentices?",
    question: "Do you have experience with training apprentices?",
    answer: "Yes: Florist, Own shop: “Trained four apprentices”",
    source: "guided",
    updated_at: "",
    topic: { kind: "skill", name: "Training" },
  };
  const openAfter = (answers: KeptAnswer[]) =>
    JSON.stringify(stillOpen(made, { topics, answers, facts: factsOf({ reading, cards: [], answers }) }));
  // Without this check the next one would also pass if the finding had never been raised.
  expect(openAfter([])).toContain("“Florist, Own shop” says nothing about the work");
  expect(openAfter([told])).not.toContain("Own shop” says nothing");
});
