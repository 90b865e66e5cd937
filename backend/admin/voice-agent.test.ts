/*
 * Saves voice settings through the actions as an administrator would, then compares the replies
 * with what the store holds. The tests share one backend, and `form` signs in a new administrator
 * and takes a copy of the current settings, so that a test names just the fields it changes. The
 * first test counts on an untouched record, because it expects revision 1; later ones read the
 * revision or the settings they start from.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { readVoiceSettings } from "../store/voice-settings";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  // Naming a model is enough for these tests: it becomes the best one on the list.
  backend = await testBackend({ MODEL_URL: "http://localhost:1/v1", MODEL_NAME: "wordsmith" });
});
afterAll(() => backend.services.database.close());

async function form() {
  const admin = await signedInPerson(backend, "admin");
  const ask = askingAs(backend, admin.ownerKey, admin.headers);
  const { settings } = await ask("ce_voice_settings");
  // The reply names its fields in snake case and the change in camel case, so they are matched by
  // hand. A setting added to the form has to be added here as well.
  const unchanged = {
    scope: "global",
    enabled: settings.enabled,
    agentName: settings.agent_name,
    minutesPerDay: settings.minutes_per_day,
    greetingLanguage: settings.greeting_language,
    backendModel: settings.backend_model,
    landingGuideOneclick: settings.landing_guide_oneclick,
    landingGuideGenerator: settings.landing_guide_generator,
    voice: settings.voice,
    scheduler: settings.scheduler,
    meetingMinutes: settings.meeting_minutes,
    calLink: settings.cal_link,
    calEventTypeId: settings.cal_event_type_id,
    welcomeGreeting: settings.welcome_greeting,
    instructions: settings.instructions,
    backendInstructions: settings.backend_instructions,
  };
  // The values date from when `form` was called: a second save goes back to them in every field
  // that it does not name. Without `replaces` it is not compared with a revision either.
  const save = (change: object) => ask("ce_voice_settings_set", { ...unchanged, ...change });
  return { admin, ask, save };
}

test("what is saved for one's own account holds for that account only, until it is settled for everybody", async () => {
  const { database } = backend.services;
  const { admin, ask, save } = await form();
  expect((await save({ agentName: "Mia" })).settings).toMatchObject({ agent_name: "Mia", revision: 1 });
  // Again revision 1: the private record counts for itself and does not move the number of
  // everybody's.
  expect((await save({ scope: admin.account.id, agentName: "Test Mia" })).settings.revision).toBe(1);
  expect(await readVoiceSettings(database, admin.account.id)).toMatchObject({ agent_name: "Test Mia" });
  expect(await readVoiceSettings(database, "a_somebody")).toMatchObject({ agent_name: "Mia" });
  // The form goes on with everybody's record, or the next save would publish the private one.
  expect(await ask("ce_voice_settings")).toMatchObject({ settings: { agent_name: "Mia" }, hasOwnSettings: true });

  // What is settled for everybody holds for whoever tried something else.
  const settled = await save({ minutesPerDay: 45, agentName: "Mia" });
  expect(settled).toMatchObject({ settings: { revision: 2 }, hasOwnSettings: false });
  for (const account of [undefined, "a_somebody", admin.account.id])
    expect(await readVoiceSettings(database, account)).toMatchObject({ agent_name: "Mia", minutes_per_day: 45 });
});

test("of two administrators who save at once, one is told of the other", async () => {
  const { ask, save } = await form();
  const { revision } = (await ask("ce_voice_settings")).settings;
  // Both start from the same revision, so the one that comes second no longer matches.
  const saves = await Promise.all(["Mia", "Lou"].map((agentName) => save({ agentName, replaces: revision })));
  expect(saves.map(({ status }) => status).sort()).toEqual([200, 409]);
  // The refusal carries the number that the winner has just written, which a second press can send
  // as `replaces`.
  expect(saves.find(({ status }) => status === 409)).toMatchObject({ revision: revision + 1 });

  const templates = { on: [], off: [] };
  expect((await ask("ce_app_settings_set", { templates, replaces: {} })).status).toBe(200);
  // Still claims that nothing was saved before, although the line above saved something. The
  // refusal returns the current record, and sending that back as `replaces` gets the next save
  // through.
  const late = await ask("ce_app_settings_set", { templates: { on: ["crest"], off: [] }, replaces: {} });
  expect(late).toMatchObject({ status: 409, current: { templates } });
  expect((await ask("ce_app_settings_set", { templates, replaces: late.current })).status).toBe(200);
});

test("a model that is left chosen follows what is connected, and the rules are kept when they are chosen", async () => {
  const { save } = await form();
  const kept = async () => (await readVoiceSettings(backend.services.database)).backend_model;
  // The reply shows the model's name while the store holds an empty text, which stands for the
  // best model there is. The fixed rules are second on the list here, so choosing them is kept by
  // name.
  expect((await save({ backendModel: "wordsmith" })).settings.backend_model).toBe("wordsmith");
  expect(await kept()).toBe("");
  await save({ backendModel: "fixed rules" });
  expect(await kept()).toBe("fixed rules");
});

test.each([
  ["zelmora/odalie", "zelmora/odalie", "embed"],
  ["https://booking.example/zelmora/odalie?month=5", "zelmora/odalie", "embed"],
  ["booking.example/zelmora/odalie/", "zelmora/odalie", "embed"],
  [" ", "", "off"],
])("the booking page %j is kept as %j", async (calLink, cal_link, mode) => {
  const { save } = await form();
  // The blank row asks for "embed" as well and still ends up "off", because without a page there
  // is nothing to embed.
  expect(await save({ scheduler: "embed", calLink })).toMatchObject({ mode, settings: { cal_link } });
});

test("what is out of bounds is refused with a sentence, and nothing is saved", async () => {
  const { ask, save } = await form();
  const { settings } = await ask("ce_voice_settings");
  const refused = { minutesPerDay: 0, meetingMinutes: 121, agentName: " ", voice: "nobody", scope: "a_somebody" };
  // One bad value at a time on top of valid ones, so a refusal can be put down to that field. The
  // pattern wants at least two words and a full stop at the end.
  for (const [field, value] of Object.entries(refused)) {
    expect(await save({ [field]: value }), field).toEqual({ status: 400, error: expect.stringMatching(/\w \w.*\.$/) });
  }
  expect((await ask("ce_voice_settings")).settings).toEqual(settings);
});

test("somebody who is no administrator learns only that", async () => {
  const person = await signedInPerson(backend);
  const ask = askingAs(backend, person.ownerKey, person.headers);
  // Reading the settings is answered with 200 and a plain no, whereas the administrators' act in
  // the next line is refused with 403.
  expect(await ask("ce_voice_settings")).toEqual({ status: 200, admin: false });
  expect((await ask("ce_voice_meeting_test_ticket")).status).toBe(403);
});
