/*
 * Saves spoken answers through the actions and checks what the guided steps, a draft and the brief
 * then show. The tests share one backend, but each asks under a new owner key, so their answers
 * stay apart. somebodyAsked diagnoses a resume first, because the questions come from that
 * diagnosis, and returns an answer function whose defaults are accepted as they stand. The test of
 * the brief moves the shared clock and writes global settings, and both stay that way for the test
 * after it.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import type { ResumeDeliverable } from "../../core/contract/deliverable";
import { voiceSettings } from "../../core/contract/voice-settings";
import { questionsOf } from "../../core/evidence/open-questions";
import { testResume } from "../../core/evidence/testing/facts";
import { newKey } from "../sign-in/tokens";
import { countCallSeconds, insertCall } from "../store/voice-calls";
import { writeVoiceSettings } from "../store/voice-settings";
import { askingAs, type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * An answer is accepted only if its letters occur in one run within what was heard. The answers
 * the tests expect to be kept are therefore cut word for word from this sentence.
 */
const HEARD = "hello well I was leading a team of twelve people there and um we never used SAP";
const SAID = "I was leading a team of twelve people";

async function somebodyAsked(ownerKey: string) {
  const ask = askingAs(backend, ownerKey);
  const cvText = testResume("shop-uk");
  await ask("ce_diagnose", { cvText, acknowledgeSensitive: true, atsCheck: atsScreen({ text: cvText }) });
  const { workspace } = await ask("ce_get_workspace");
  // The same questions that the guided steps ask, of which the tests need an answered one and an
  // open one.
  const [first, second] = questionsOf(workspace.diagnosis).map(({ key }) => key);
  // The fields come last and override the defaults, so a test names only what differs from a sound
  // answer to the first question.
  const answer = (fields: object) =>
    ask("ce_voice_answer", { key: first, heard: HEARD, answer: SAID, decision: "provided", savedCount: 1, ...fields });
  return { ask, answer, first, second };
}

test("what was said answers the question of the guided steps, and what was not said is refused", async () => {
  const { ask, answer, first, second } = await somebodyAsked(newKey("u_"));
  expect(await answer({ key: "What is your shoe size?" })).toMatchObject({ status: 404, code: "voice_unknown_key" });
  // "20" does not occur in the sentence heard, which says "twelve", so even a right figure in
  // another form is refused.
  expect(await answer({ answer: "I was leading a team of 20 people" })).toMatchObject({ code: "voice_ungrounded" });
  expect(await answer({ answer: "" })).toMatchObject({ code: "voice_ungrounded" });
  // The refusals are thrown before anything is saved.
  expect((await ask("ce_answers")).answers).toEqual([]);

  const { agenda, left, still } = await answer({});
  expect(agenda[0]).toMatchObject({ key: first, done: true, answer: SAID });
  // One question is answered, so what is left is one less than the whole agenda.
  expect(left).toBe(agenda.length - 1);
  expect(still).toContain(second);
  expect(still).not.toContain(first);
  // A model gives a key back with its own quotation marks.
  await answer({ key: second?.replace(/[“”]/g, '"'), answer: "", decision: "ignored" });
  // The second answer is stored under the key of the question as it was asked, not under the one
  // sent with plain quotation marks: the two are compared by their letters, and the known key is
  // kept.
  expect((await ask("ce_answers")).answers).toMatchObject([
    { key: first, answer: SAID, source: "guided" },
    { key: second, answer: "", decision: "ignored" },
  ]);
});

test("what somebody tells beside the questions is kept, one note beside the other", async () => {
  const { ask, answer } = await somebodyAsked(newKey("u_"));
  expect(await answer({ key: "noted", answer: "I ran a bakery" })).toMatchObject({ code: "voice_ungrounded" });
  // "noted" belongs to no question. The key that is saved is made from the words told, so two
  // different notes do not overwrite each other.
  await answer({ key: "noted" });
  await answer({ key: "noted", answer: "we never used SAP" });
  const { answers } = await ask("ce_answers");
  expect(answers).toMatchObject([{ answer: SAID }, { answer: "we never used SAP" }]);
  // The first note has no number in its title and counts as 1, so the second one ends in "(2)".
  expect(new Set(answers.map(({ question }: { question: string }) => question)).size).toBe(2);
  // Both can be put right and taken out later.
  const [{ key: first }, { key: second }] = answers;
  // The note is found by its saved key and keeps it, although its text is now another.
  await answer({ key: first, answer: "a team of twelve people" });
  await answer({ key: second, answer: "", decision: "ignored" });
  // A note that is taken out disappears, unlike the ignored question in the first test, which
  // stays with its decision.
  expect((await ask("ce_answers")).answers).toMatchObject([{ key: first, answer: "a team of twelve people" }]);
  expect(await answer({ key: "noted", answer: "", decision: "ignored" })).toMatchObject({ code: "voice_unknown_key" });
});

test("a draft has a note under the job that it was saved with, and one without a job waits", async () => {
  const { ask, answer } = await somebodyAsked(newKey("u_"));
  await answer({ key: "noted", employer: "The Copper Kettle" });
  // No job of theirs.
  await answer({ key: "noted", answer: "we never used SAP", employer: "Norwell Homes" });
  const { answers } = await ask("ce_answers");
  // An employer who is not in the resume is dropped from the title. The number still counts on
  // over both notes: one is there already, so the next is 2.
  expect(answers.map(({ question }: { question: string }) => question)).toEqual([
    "About your work: The Copper Kettle",
    "About your work (2)",
  ]);
  const { deliverable } = await ask("ce_generate", { kind: "ats_resume", language: "en", previewOnly: true });
  const { doc, waiting }: ResumeDeliverable["content"] = deliverable.content;
  const jobs = doc.sections.flatMap((section) => (section.type === "entries" ? section.items : []));
  const told = jobs.filter(({ lines }) => lines.some((line) => line.includes("team of twelve")));
  // The employer in the note's title decides under which job the line goes; the other note is in
  // no job and comes back as waiting.
  expect(told.map(({ org }) => org)).toEqual(["The Copper Kettle"]);
  expect(waiting?.map((one) => one.answer)).toEqual(["we never used SAP"]);
});

test("the brief tells what is open, and what is left of the day's minutes", async () => {
  const { services, clock } = backend;
  const ownerKey = newKey("u_");
  const { ask, answer, first } = await somebodyAsked(ownerKey);
  await answer({});
  const call = { id: newKey(""), owner_key: ownerKey, mode: "evidence", voice: "", agenda_total: 5 } as const;
  await insertCall(services.database, { ...call, started_at: clock.now });
  // 90 seconds are 1.5 minutes, which leaves 30 seconds of the 2 minutes allowed per day.
  await countCallSeconds(services.database, call.id, 90);
  await writeVoiceSettings(services.database, "global", voiceSettings.parse({ minutes_per_day: 2, agent_name: "Mia" }));

  const brief = await ask("ce_voice_brief");
  expect(brief).toMatchObject({ enabled: true, agentName: "Mia", minutesUsedToday: 1.5, secondsRemainingToday: 30 });
  expect(brief.counts.open).toBe(brief.agenda.length - 1);
  expect(await ask("ce_voice_scheduler")).toMatchObject({ open: brief.counts.open, done: 1, agentName: "Mia" });
  expect(brief.savedAnswers).toEqual([{ key: first, question: first, answer: SAID, decision: "provided" }]);
  // On another day the 90 seconds no longer count, so the full 2 × 60 = 120 are there again.
  clock.now = new Date("2026-03-03T00:00:00Z");
  expect(await ask("ce_voice_brief")).toMatchObject({ secondsRemainingToday: 120 });
});

test("nothing is saved in a test meeting and while an interview is prepared", async () => {
  const ownerKey = newKey("u_");
  const { ask, answer } = await somebodyAsked(ownerKey);
  // Stored under the person's own key, since the action looks a call up by owner and id.
  const call = { id: "call-1", owner_key: ownerKey, voice: "", started_at: new Date(), agenda_total: 0 };
  await insertCall(backend.services.database, { ...call, mode: "interview_prep" });
  // The ticket alone decides here: the refusal comes before a call is looked up.
  expect(await answer({ meetingTestTicket: "x".repeat(80) })).toMatchObject({ status: 403 });
  expect(await answer({ callId: "call-1" })).toMatchObject({ status: 403 });
  expect((await ask("ce_answers")).answers).toEqual([]);
});
