/*
 * These tests drive the meeting routes through the whole app, with one backend and one settable
 * clock for all of them. The first test follows a single booking from too early, through open, to
 * over and cancelled, by moving either the clock or the booking's times. It leaves the clock where
 * it last put it, so the order of its steps matters. The others cover an administrator's test
 * ticket and the booking page that hands over a chosen time.
 */
import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, expect, test } from "vitest";
import { changeBooking } from "../../store/voice-bookings";
import { countCallSeconds, insertCall } from "../../store/voice-calls";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

const MINUTE_MS = 60_000;
/**
 * This moment is 17:00 in Bangkok, which is how the booking page shows it in the last test.
 */
const TEN = new Date("2026-03-02T10:00:00Z").getTime();

/**
 * Puts the HTTP status beside the fields of the JSON answer, so one matcher can check both. The
 * body is spread last, so a field of its own called status would win.
 */
async function request(path: string, body: object, headers: Record<string, string> = {}) {
  const reply = await backend.app.request(`/zm-meet/${path}`, {
    method: "POST",
    headers: { "content-type": "application/json", ...headers },
    body: JSON.stringify(body),
  });
  return { status: reply.status, ...JSON.parse(await reply.text()) };
}

test("a meeting lets in the account that booked it, around its time", async () => {
  const { clock, services } = backend;
  clock.now = new Date(TEN - 20 * MINUTE_MS);
  const { ownerKey, headers } = await signedInPerson(backend);
  const ask = askingAs(backend, ownerKey, headers);
  const wanted = { start: new Date(TEN).toISOString(), timeZone: "Europe/Berlin", requestId: randomUUID() };
  const { booking } = await ask("ce_voice_book", wanted);
  // The invite stands in the fragment of the link, so it has to be cut out here and posted in the
  // body.
  const [, invite] = booking.meeting_url.split("#invite=");
  const enter = (path: string, visitor = headers) => request(path, { invite }, visitor);

  // Three refusals in turn: nobody signed in, an account that did not book, and an invite that
  // belongs to no meeting.
  expect(await request("validate", { invite })).toMatchObject({ status: 401, code: "signin_required" });
  const stranger = (await signedInPerson(backend, "admin")).headers;
  expect(await enter("join", stranger)).toMatchObject({ status: 403, code: "meeting_owner_mismatch" });
  expect(await request("join", { invite: "x".repeat(43) }, headers)).toMatchObject({ status: 404 });
  // The clock says 09:40. A meeting at 10:00 opens 15 minutes ahead, hence 09:45.
  expect(await enter("join")).toMatchObject({ code: "meeting_not_open", opensAt: "2026-03-02T09:45:00.000Z" });

  // Exactly 09:45, so the first moment of the opening time already counts as open.
  clock.now = new Date(TEN - 15 * MINUTE_MS);
  expect(await enter("validate")).toMatchObject({ meeting: { id: booking.id } });
  const { serverUrl, token } = await enter("join");
  expect(serverUrl).toBe("/zm-meet/room");
  const call = { id: randomUUID(), owner_key: ownerKey };
  const talk = { ...call, mode: "evidence", voice: "", started_at: clock.now, agenda_total: 0 } as const;
  await insertCall(services.database, talk);
  // Thirty counted minutes make join answer 429. The row is deleted below so that the next steps
  // are not refused for it.
  await countCallSeconds(services.database, call.id, 30 * 60);
  expect(await enter("join")).toMatchObject({ status: 429 });
  await services.database.query("delete from voice_calls where id = $1", [call.id]);
  // The person holds a token but has not connected through the room route, so there is no room to
  // call the agent into.
  expect(await enter("start")).toMatchObject({ status: 409 });
  expect(await request("room", { token: token.replace("/", "/x"), sdp: "v=0" })).toMatchObject({ status: 403 });

  // Moves the booking to end at the given moment, half an hour after its start, while the clock
  // stands still.
  const end = (ends: number) =>
    changeBooking(services.database, booking.id, {
      starts_at: new Date(ends - 30 * MINUTE_MS),
      ends_at: new Date(ends),
    });
  await end(clock.now.getTime() - 14 * MINUTE_MS);
  expect(await enter("validate")).toMatchObject({ status: 200 });
  // An end 14 minutes ago still lets the person in; at 15 minutes the meeting is over.
  await end(clock.now.getTime() - 15 * MINUTE_MS);
  expect(await enter("validate")).toMatchObject({ code: "meeting_over" });
  // The end is put ahead again, so that the cancellation is the only reason left for a refusal.
  await end(clock.now.getTime() + MINUTE_MS);
  await ask("ce_voice_booking_cancel", { id: booking.id });
  expect(await enter("validate")).toMatchObject({ code: "meeting_cancelled" });
  // This is the unaltered token from join, and the clock has not moved since. A cancelled booking
  // makes it useless all the same.
  expect(await request("room", { token, sdp: "v=0" })).toMatchObject({ status: 403 });
});

test("an administrator's test needs no booking", async () => {
  const { ownerKey, headers } = await signedInPerson(backend, "admin");
  const { testTicket } = await askingAs(backend, ownerKey, headers)("ce_voice_meeting_test_ticket");
  expect(await request("validate", { testTicket }, headers)).toMatchObject({ meeting: { isTest: true } });
  // The ticket belongs to the administrator who asked for it; being another administrator is not
  // enough.
  const other = await signedInPerson(backend, "admin");
  expect(await request("validate", { testTicket }, other.headers)).toMatchObject({ status: 403 });
});

test("the page of the booking widget hands over the chosen time", async () => {
  const start = new Date(TEN + 24 * 60 * MINUTE_MS).toISOString();
  const page = async (more = "") => (await backend.app.request(`/zm-cal/odalie/talk?zone=Asia/Bangkok${more}`)).text();
  expect(await page()).toContain(`value="${start}">17:00<`);
  // The chosen start is 10:00 UTC on the next day, and the page must carry its end, half an hour
  // later.
  expect(await page(`&start=${start}`)).toMatch(/data-booked="[^"]*2026-03-03T10:30:00.000Z/);
});
