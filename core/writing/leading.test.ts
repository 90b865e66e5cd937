/*
 * Checks how the positioning's leading cards affect three documents built from the same person's
 * facts. Stories and the LinkedIn text must begin with those cards, while the résumé must come out
 * the same with or without them. The date is fixed, so the results do not depend on the day of the
 * run.
 */
import { expect, test } from "vitest";
import type { Facts } from "../evidence/facts";
import { filledUp } from "../evidence/linkedin/profile";
import { confirmedFacts } from "../evidence/testing/facts";
import { writeLinkedInPack } from "./linkedin-pack/pack";
import { writeResume } from "./resume/resume";
import { writeStories } from "./stories/interview";
import { MARA, TODAY } from "./testing/people";

test("documents that choose begin with what the positioning leads with, and a résumé keeps its owner's order", () => {
  const plain = confirmedFacts(MARA);
  const options = { language: "en", today: TODAY } as const;
  const told = (facts: Facts) => writeStories(facts, options).content.stories.map(({ cardId }) => cardId);
  // Taking the last two in reverse makes the wish differ from the plain order: stories a, b, c
  // give c, b.
  const leading = told(plain).toReversed().slice(0, 2);
  const led = confirmedFacts(MARA, { leading });
  expect(told(led).slice(0, 2)).toEqual(leading);
  // Sorting both sides leaves order aside and shows that leading drops or adds no story.
  expect(told(led).toSorted()).toEqual(told(plain).toSorted());

  const resume = (facts: Facts) => writeResume(facts, { ...options, kind: "ats_resume" }).content;
  expect(resume(led)).toEqual(resume(plain));

  const [{ statements = [] } = {}] = plain.roles;
  const last = statements.at(-1);
  const profile = filledUp({});
  const { about } = writeLinkedInPack({
    facts: { ...plain, leading: [last?.cardId ?? ""] },
    profile,
    isProfileOnly: false,
    language: "en",
    now: TODAY,
  }).content;
  // The colon and line break before the bullet pin the claim to the first place in its list.
  expect(about).toContain(`:\n• ${last?.claim}`);
});
