/*
 * Books, moves and cancels meetings through the voice actions, and judges the outcome by the
 * replies, the free times and the mails stored for sending. The first group runs on each database
 * engine with two backends over the same data, to show that a time cannot be taken twice through
 * different processes. The tests after it use backends of their own. Times are measured against
 * the backend's test clock, and settings are written globally, so within the administrators' group
 * one test's settings reach the next.
 */
import { randomUUID } from "node:crypto";
import { afterAll, beforeAll, describe, expect, test } from "vitest";
import type { Booking } from "../../core/contract/voice";
import { voiceSettings } from "../../core/contract/voice-settings";
import { newKey } from "../sign-in/tokens";
import { openPostgres } from "../store/engine/postgres";
import { deleteMail, latestMails } from "../store/mails";
import { writeVoiceSettings } from "../store/voice-settings";
import { askingAs, signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { personAtPage } from "../testing/browser";
import { ENGINES } from "../testing/databases";

const timeZone = "Europe/Berlin";
/**
 * Starts half an hour apart, in UTC; in Berlin the first is 11:00, as summer time has not begun.
 */
const [TEN, HALF_PAST, ELEVEN] = ["2026-03-04T10:00:00Z", "2026-03-04T10:30:00Z", "2026-03-04T11:00:00Z"];

describe.each(ENGINES)("on $engine", ({ open, skip }) => {
  let backend: TestBackend;
  let sameCalendar: TestBackend;
  beforeAll(async () => {
    // Leaves both backends unset for a skipped engine, which is why the closing below uses
    // optional access.
    if (skip) return;
    const database = await open();
    backend = await testBackend({}, database);
    // As another process would come to a server.
    const another = "address" in database ? await openPostgres(String(database.address)) : database;
    // A database with an address gets a second connection; one without is shared by both backends.
    sameCalendar = await testBackend({}, another);
  });
  afterAll(async () => {
    // Closes the second connection only if it is another one, so a shared database is closed once.
    if (sameCalendar?.services.database !== backend?.services.database) await sameCalendar?.services.database.close();
    await backend?.services.database.close();
  });

  // A new person for each call, so calendars start empty and mails can be told apart by address.
  // askAt sends the same person's requests to either backend.
  async function guest() {
    const person = await signedInPerson(backend);
    const askAt = (server: TestBackend) => askingAs(server, person.ownerKey, person.headers);
    const ask = askAt(backend);
    return {
      ...person,
      ask,
      askAt,
      // Each booking gets its own requestId, since a repeated one would give the earlier meeting
      // back; more can override it.
      book: (start: string, more: object = {}) =>
        ask("ce_voice_book", { start, timeZone, requestId: randomUUID(), ...more }),
      async freeTimes(): Promise<string[]> {
        const { slots } = await ask("ce_voice_slots", { from: TEN, to: ELEVEN, timeZone });
        // Slots come with milliseconds, as in 10:00:00.000Z, and are cut to the form of the
        // constants above.
        return slots.map((slot: string) => slot.replace(".000", ""));
      },
    };
  }
  // The newest come first, and the tests rely on that order. The 200 are counted over everybody's
  // mails, before the address is filtered.
  const mailsTo = async (email: string) =>
    (await latestMails(backend.services.database, 200)).filter(({ recipient }) => recipient === email);

  test.skipIf(skip)("a meeting keeps its link when it moves, and each change is mailed for the calendar", async () => {
    const { ask, book, account, freeTimes } = await guest();
    expect(await freeTimes()).toEqual([TEN, HALF_PAST, ELEVEN]);
    const { booking }: { booking: Booking } = await book(TEN);
    // The invitation stands behind the #, a part that browsers do not send to the server with the
    // request for the page.
    expect(booking.meeting_url).toMatch(/^\/zelmora\/\?route=meeting#invite=[\w-]{40,50}$/);
    expect(await freeTimes()).toEqual([HALF_PAST, ELEVEN]);
    expect((await ask("ce_voice_scheduler")).booking).toEqual(booking);
    // What the model hears opens no room.
    const [listed] = (await ask("ce_voice_booking_list")).bookings;
    expect(listed).toEqual({ ...booking, meeting_url: "/zelmora/?route=meeting" });

    const moved = await ask("ce_voice_booking_reschedule", { bookingId: booking.id, start: HALF_PAST, timeZone });
    // Moving keeps the id and the link, so the link in the first mail still leads to the meeting.
    expect(moved.booking).toMatchObject({ id: booking.id, meeting_url: booking.meeting_url });
    await ask("ce_voice_booking_cancel", { id: booking.id });
    // Cancelling again changes nothing and sends no further mail, as the empty rest of the mails
    // shows below.
    await ask("ce_voice_booking_cancel", { id: booking.id });
    expect((await ask("ce_voice_scheduler")).booking).toBeNull();
    expect(await freeTimes()).toEqual([TEN, HALF_PAST, ELEVEN]);

    const [cancelled, changed, booked, ...others] = await mailsTo(account.email);
    expect(others).toEqual([]);
    expect(booked?.body).toContain(booking.meeting_url);
    // Calendar programs take a higher SEQUENCE as the newer state of the same event, so booking,
    // moving and cancelling must count 0, 1, 2.
    expect(booked?.calendar).toMatch(/METHOD:REQUEST[\s\S]*SEQUENCE:0[\s\S]*DTSTART:20260304T100000Z/);
    expect(changed?.calendar).toMatch(/METHOD:REQUEST[\s\S]*SEQUENCE:1[\s\S]*DTSTART:20260304T103000Z/);
    expect(cancelled?.calendar).toMatch(/METHOD:CANCEL[\s\S]*SEQUENCE:2/);
  });

  test.skipIf(skip)("a time is taken for whoever booked it and nobody else, through whichever process", async () => {
    const [one, other] = [await guest(), await guest()];
    // Both backends are asked at once, each with its own requestId, so the second is a rival for
    // the same time and not a repetition.
    const replies = await Promise.all(
      [backend, sameCalendar].map((server) =>
        one.askAt(server)("ce_voice_book", { start: TEN, timeZone, requestId: randomUUID() }),
      ),
    );
    // Either may win, so the replies are sorted before comparing: the accepted one shows its
    // status, the refused one its code.
    expect(replies.map(({ status, code }) => code ?? status).sort()).toEqual([200, "cal_rejected"]);
    expect(await one.freeTimes()).toEqual([HALF_PAST, ELEVEN]);
    expect(await other.freeTimes()).toEqual([TEN, HALF_PAST, ELEVEN]);
    expect(await other.book(TEN)).toMatchObject({ status: 200 });

    const { id } = replies.find(({ status }) => status === 200)?.booking ?? {};
    // Somebody else's meeting is answered as if it did not exist.
    expect(await other.ask("ce_voice_booking_cancel", { id }), "a stranger's").toMatchObject({ status: 404 });
    const later = (await one.book(ELEVEN)).booking.id;
    // Moving is held to the same rule as booking: 10:00 is taken by the person's own first
    // meeting.
    expect(await one.ask("ce_voice_booking_reschedule", { bookingId: later, start: TEN, timeZone })).toMatchObject({
      code: "cal_rejected",
    });
  });

  test.skipIf(skip)("the same request twice is one meeting, also with a corrected address", async () => {
    const { book, ask, account } = await guest();
    const requestId = randomUUID();
    // Sent together, so the second may arrive before the first is done; still there is one meeting
    // and one mail.
    const [one, other] = await Promise.all([book(TEN, { requestId }), book(TEN, { requestId })]);
    expect(other.booking).toEqual(one.booking);
    expect(await mailsTo(account.email)).toHaveLength(1);
    // The random part makes the address unique, so the mails found for it can only come from this
    // test.
    const email = `${requestId}@example.com`;
    // The corrected address gets its invitation, while the meeting remains the one already booked.
    expect((await book(TEN, { requestId, email })).booking.id).toBe(one.booking.id);
    expect(await mailsTo(email)).toHaveLength(1);

    // Written down after it was booked on the outside page.
    const outside = { start: HALF_PAST, end: ELEVEN, uid: "cal-1", timeZone };
    const noted = await ask("ce_voice_book", outside);
    // No requestId is sent here, and the repeated request still gives the first booking back.
    expect((await ask("ce_voice_book", outside)).booking).toEqual(noted.booking);
    for (const { id } of [one.booking, noted.booking]) await ask("ce_voice_booking_cancel", { id });
  });
});

test("whoever deletes their work is told that their meeting is off, and so is their calendar", async () => {
  const backend = await testBackend();
  const { browser, ask } = await personAtPage(backend, "ada@example.com");
  const confirm = { confirm: "DELETE", email: "ada@example.com" };
  // Each round books anew, because the round before has wiped the meeting. Deleting the account
  // stands last, as the other rounds still need the person.
  for (const deleteAll of [
    () => browser.post("/account/reset", { confirm: "RESET" }),
    () => ask("ce_delete_all", { confirm: "DELETE" }),
    () => browser.post("/account/delete", confirm),
  ]) {
    // Differs from the account's address, to show that the cancellation goes where the invitation
    // went.
    const email = "ada@work.example.com";
    await ask("ce_voice_book", { start: TEN, timeZone, requestId: randomUUID(), email });
    expect(await deleteAll()).toMatchObject({ status: 200 });
    const [latest, ...invitations] = (await latestMails(backend.services.database, 9)).filter((mail) => mail.calendar);
    expect(latest).toMatchObject({ recipient: email, subject: expect.stringMatching(/^Cancelled/) });
    // The invitation itself is gone with the person's work; only the notice of the cancellation is
    // kept.
    expect(invitations).toEqual([]);
    expect(latest?.calendar).toMatch(/METHOD:CANCEL[\s\S]*SEQUENCE:1/);
    // Clears the notice away, or the next round would find it among the invitations.
    await deleteMail(backend.services.database, latest?.id ?? 0);
  }
  await backend.services.database.close();
});

test("a meeting that has just ended is shown until there is another one ahead", async () => {
  const backend = await testBackend();
  const { ownerKey, accessToken } = await signedInPerson(backend);
  // The token is made for each request and not once, because the clock moves between them.
  const ask = (action: string, fields = {}) =>
    askingAs(backend, ownerKey, { "x-zm-auth": accessToken() })(action, fields);
  const book = async (start: string) =>
    (await ask("ce_voice_book", { start, timeZone, requestId: randomUUID() })).booking;
  const shown = async () => (await ask("ce_voice_scheduler")).booking;
  const first = await book(TEN);
  // One minute past the end, so the meeting is over but nothing newer has been booked.
  backend.clock.now = new Date(Date.parse(first.ends_at) + 60_000);
  expect(await shown()).toEqual(first);
  const next = await book("2026-03-05T10:00:00Z");
  expect(await shown()).toEqual(next);
  await backend.services.database.close();
});

describe("the administrators' settings", () => {
  let backend: TestBackend;
  beforeAll(async () => {
    backend = await testBackend();
  });
  afterAll(() => backend.services.database.close());

  test("decide whether and how long one meets", async () => {
    const { ownerKey, headers } = await signedInPerson(backend);
    const ask = askingAs(backend, ownerKey, headers);
    const set = (settings: object) =>
      writeVoiceSettings(backend.services.database, "global", voiceSettings.parse(settings));
    const book = (start: string) => ask("ce_voice_book", { start, timeZone, requestId: randomUUID() });

    // With 60 minutes a meeting from 10:00 ends at 11:00, while a start at 10:02 is turned down.
    await set({ meeting_minutes: 60 });
    expect(await book(TEN.replace(":00:00", ":02:00"))).toMatchObject({ code: "cal_rejected" });
    expect((await book(TEN)).booking.ends_at).toBe("2026-03-04T11:00:00.000Z");
    await set({ scheduler: "embed", cal_link: "odalie/talk" });
    expect(await ask("ce_voice_scheduler")).toMatchObject({ mode: "embed", calLink: "odalie/talk" });
    await set({ scheduler: "off" });
    // Switching the scheduler off stops new bookings but still shows the meeting that was already
    // made.
    expect(await ask("ce_voice_scheduler")).toMatchObject({ mode: "off", booking: { time_zone: timeZone } });
    expect(await book(ELEVEN)).toMatchObject({ status: 403 });
    await set({ enabled: false });
    expect(await ask("ce_voice_slots", { from: TEN, to: ELEVEN, timeZone })).toMatchObject({ status: 403 });
  });

  test("a time must lie ahead, in a zone that exists, and the invitation needs an address", async () => {
    const { ownerKey, headers } = await signedInPerson(backend);
    // The test before left the voice features disabled for everybody, so the defaults are put back
    // first.
    await writeVoiceSettings(backend.services.database, "global", voiceSettings.parse({}));
    const ask = askingAs(backend, ownerKey, headers);
    const book = (more: object) => ask("ce_voice_book", { start: ELEVEN, timeZone, requestId: randomUUID(), ...more });
    expect(await book({ start: "2026-03-02T08:30:00Z" })).toMatchObject({ code: "cal_rejected" });
    // A year ahead is refused with the same code as a time that has passed.
    expect(await book({ start: "2027-03-02T08:30:00Z" })).toMatchObject({ code: "cal_rejected" });
    // A range that ends before it begins gives an empty list and no error.
    expect(await ask("ce_voice_slots", { from: ELEVEN, to: "2026-03-01T09:00:00Z", timeZone })).toMatchObject({
      slots: [],
    });
    expect(await book({ timeZone: "Mars/Olympus" })).toMatchObject({ status: 400 });
    expect(await book({ email: "ada@example" })).toMatchObject({ code: "invalid_email" });
    // Without the headers of a signed-in person the scheduler is off, whatever the settings say.
    expect((await askingAs(backend, newKey("u_"))("ce_voice_scheduler")).mode).toBe("off");
  });
});
