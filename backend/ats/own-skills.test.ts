/*
 * Checks the skills that a person adds to a résumé by sending requests to a test backend: how the
 * list is saved and read back, what it does to ranking and matching, and what is suggested while
 * typing. The tests share one backend and one owner key, so what one saves is still there for the
 * next. A test that needs a fresh list first starts a new résumé through the check helper.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsProfileFromText } from "../../core/ats/profile/profile";
import { atsScreen } from "../../core/ats/screen";
import type { AtsModeReply } from "../../core/contract/actions/ats-modes";
import { type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * A reply other than 200 fails the test here, so callers can use the JSON without looking at the
 * status.
 */
async function ask(service: "cv" | "ats", body: object) {
  const reply = await backend.app.request(`/functions/v1/merkavo-${service}`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ ownerKey: "u_skillful1", ...body }),
  });
  expect(reply.status).toBe(200);
  return reply.json();
}

const resume = (name: string, skills: string) => [
  name,
  `${name.split(" ")[0]}@example.org`,
  "Experience",
  "Software Engineer, Kite 01/2020 – Present",
  "Skills",
  skills,
  "Languages",
  "English",
];

/**
 * The new résumé has to be started before the check is saved, so that the check and the skills
 * saved after it belong to that résumé and not to the one before.
 */
async function check(lines: readonly string[]) {
  const rawText = lines.join("\n");
  await ask("cv", { action: "ce_resume_new" });
  await ask("cv", { action: "ce_ats_save", check: atsScreen({ text: rawText }), rawText, source: "upload" });
  return { rawText, profile: atsProfileFromText(rawText) };
}

const list = async () => (await ask("cv", { action: "get_context", applicationId: "upload" })).skills;
const save = (...skills: { skill: string; source: string }[]) =>
  ask("cv", { action: "save_skills", applicationId: "upload", skills });

test("the list of a résumé is kept in the person's order, and another résumé has its own", async () => {
  // Holds only while nothing has been saved for this owner, so this test has to run before the
  // others.
  expect(await list()).toEqual([]);
  await check(resume("Ada One", "Python"));
  await save({ skill: "Terraform", source: "manual" }, { skill: "Python", source: "existing" });
  // A save replaces the whole list instead of adding to it: Python was in the first save but not
  // in this one, so it is gone from the list expected below.
  await save({ skill: "Terraform", source: "manual" }, { skill: "Kafka", source: "llm_suggestion" });
  const saved = [
    { skill_label: "Terraform", source: "manual" },
    { skill_label: "Kafka", source: "llm_suggestion" },
  ];
  expect(await list()).toEqual(saved);
  await check(resume("Ben Two", "Java"));
  expect(await list()).toEqual([]);
});

test("a skill that was typed in counts in ranking and matching, and is never said to stand in the résumé", async () => {
  const { rawText, profile } = await check(resume("Cleo Three", "Python, Docker"));
  const job = { id: "own-1", title: "Software Engineer", skills: ["Python", "Terraform", "Kafka"], desc: "You build." };
  const score = async () => {
    const { ranked }: AtsModeReply<"rank"> = await ask("ats", { mode: "rank", profile, jobs: [job] });
    const { matchesById }: AtsModeReply<"match"> = await ask("ats", { mode: "match", profile, rawText, jobs: [job] });
    return { closeness: ranked[0]?.semantic ?? 0, match: matchesById["own-1"] };
  };
  const before = await score();
  await save({ skill: "Python", source: "existing" }, { skill: "terraform", source: "manual" });
  const after = await score();
  expect(before.match?.components?.hardSkills).toBe(10);
  // The posting names three skills. The résumé shows Python, and the typed Terraform makes it two,
  // so the part for hard skills doubles from 10 to 20.
  expect(after.match?.components?.hardSkills).toBe(20);
  expect(after.closeness).toBeGreaterThan(before.closeness);
  // Terraform raises the score but stays among the missing skills, since the text of the résumé
  // does not name it. The lower-case "terraform" that was saved comes back in the posting's
  // spelling.
  expect(after.match).toMatchObject({
    matchedSkills: ["Python"],
    missingSkills: ["Terraform", "Kafka"],
    reasoning: "Your resume shows 1 of the 3 skills the posting names.",
  });
  expect(after.match?.whyMatches).toContain("You say that you have these skills: Terraform.");
});

test("suggestions come for what is typed", async () => {
  const reply = await ask("cv", { action: "suggest_skills", text: "Terra", selected: ["Python"] });
  expect(reply).toEqual({ suggestions: ["Terraform"] });
});
