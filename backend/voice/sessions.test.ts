/*
 * These tests send voice actions to a test backend as a given caller and check the statuses, the
 * minutes and the stored call. Each test gets its own caller from callerWith, so seconds counted
 * for one do not weigh on another. The backend, its clock and its global settings are shared, so
 * order matters: the second test puts the clock back but leaves calls switched off. The last test
 * can still run after it, because reporting a call does not look at that setting.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { voiceSettings } from "../../core/contract/voice-settings";
import { newKey } from "../sign-in/tokens";
import { callOf, countCallSeconds, insertCall } from "../store/voice-calls";
import { writeVoiceSettings } from "../store/voice-settings";
import { askingAs, type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/** Somebody with a call that the service has counted as so long. */
async function callerWith(seconds: number) {
  const { services, clock } = backend;
  const ownerKey = newKey("u_");
  const call = { id: newKey(""), owner_key: ownerKey, mode: "evidence", voice: "", agenda_total: 0 } as const;
  await insertCall(services.database, { ...call, started_at: clock.now });
  // The seconds go straight into the store, so a caller can have used up a day without any call
  // taking place.
  await countCallSeconds(services.database, call.id, seconds);
  return { ask: askingAs(backend, ownerKey), callId: call.id, ownerKey };
}

test("an offer that no browser makes is refused, and costs no minutes", async () => {
  const { ask } = await callerWith(0);
  expect(await ask("ce_voice_session", { sdp: "v=0" })).toMatchObject({ status: 422 });
  expect(await ask("ce_voice_brief")).toMatchObject({ minutesUsedToday: 0 });
});

test("nobody calls when the day's minutes are used or she is switched off; a new day brings new minutes", async () => {
  const { services, clock } = backend;
  const { ask } = await callerWith(30 * 60);
  const today = clock.now;
  // The minutes are checked before the offer is looked at: the same "v=0" gives 429 here and 422
  // once a new day has brought minutes.
  expect(await ask("ce_voice_session", { sdp: "v=0" })).toMatchObject({ status: 429 });
  clock.now = new Date("2026-03-03T00:00:00Z");
  expect(await ask("ce_voice_session", { sdp: "v=0" })).toMatchObject({ status: 422 });
  clock.now = today;

  expect(await ask("ce_guide_config")).toMatchObject({ oneclick: true, generator: true });
  await writeVoiceSettings(services.database, "global", voiceSettings.parse({ enabled: false }));
  expect(await ask("ce_voice_session", { sdp: "v=0" })).toMatchObject({ status: 403 });
  expect(await ask("ce_guide_config")).toMatchObject({ oneclick: false, generator: false });
  expect(await ask("ce_guide_session", { sdp: "v=0", page: "oneclick" })).toMatchObject({ status: 403 });
});

test("the report of a call adds its words and changes neither its length nor anybody else's call", async () => {
  const { ask, callId, ownerKey } = await callerWith(95);
  // No live call stands behind this row, so the 95 stored seconds must outlast the 7,000 that the
  // page claims.
  const report = { callId, seconds: 7_000, reason: "you ended it", savedCount: 2, transcript: [] };
  expect(await (await callerWith(0)).ask("ce_voice_end", report)).toMatchObject({ status: 404 });
  expect(await ask("ce_voice_end", report)).toMatchObject({ status: 200, agenda: [] });
  expect(await callOf(backend.services.database, ownerKey, callId)).toMatchObject({
    seconds: 95,
    close_reason: "you ended it",
    answers_saved: 2,
  });
});
