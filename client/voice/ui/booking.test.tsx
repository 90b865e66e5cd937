/*
 * Tests the booking side of the voice review, the slot picker and the card, against a backend
 * double with a clock that stands still until it is moved. Each test sets the replies it needs,
 * acts through the page as a person would, and waits with answered() before it looks. What was
 * sent is read back from the double's record, so the tests check requests as well as words on the
 * screen. The replies are made anew before each test, and a test may change them halfway.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { VoiceSchedule } from "../../../core/contract/voice";
import { ZMAuth } from "../../access/auth";
import { backendDouble, sessionOf } from "../../access/testing/backend-double";
import { press, type } from "../../common/testing/hands";
import { needsPerson } from "../page/guards";
import { OdalieCard } from "./card/OdalieCard";
import { VoiceSlotPicker } from "./slots/VoiceSlotPicker";

/**
 * One day after the faked present, so the meeting lies ahead unless a test gives it another end.
 */
const SLOT = "2030-01-07T09:00:00.000Z";
const BOOKING = { id: "b1", starts_at: SLOT, ends_at: "2030-01-07T09:30:00Z", time_zone: "UTC", meeting_url: "/room" };

const schedule: VoiceSchedule = {
  enabled: true,
  agentName: "Odalie",
  open: 2,
  done: 0,
  savedAnswers: [],
  mode: "api",
  meetingMinutes: 30,
  minutesPerDay: 30,
  booking: null,
};

let backend: ReturnType<typeof backendDouble>;
/**
 * A 409 as the calendar's no. The code tells one refusal from another; without one it is empty.
 */
const refused = (code = "") => ({ status: 409, error: "Taken.", code });
/**
 * Moves the faked clock and lets promises settle inside act, so React has applied the updates
 * before the next check.
 */
const after = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
/** Until the answers that are on their way have been shown. */
const answered = async () => {
  // One reply can set off another request or render, so ten short turns are taken. That is only 10
  // ms in all, too little to set off the retry that a later test waits 1,200 ms for.
  for (let turn = 0; turn < 10; turn += 1) await after(1);
};
/**
 * The bodies sent to one endpoint, in the order they were asked; an empty list means it was never
 * called.
 */
const bodies = (what: string) => backend.asked.filter((one) => one.what === what).map(({ body }) => body);

beforeEach(async () => {
  // The clock is faked before anything is rendered, so that timers and dates in the components use
  // it from the start.
  vi.useFakeTimers({ now: Date.parse("2030-01-06T09:00:00Z") });
  // The test DOM does not lay out pages or play media, so these two are replaced by functions that
  // do nothing.
  Element.prototype.scrollIntoView = () => {};
  HTMLMediaElement.prototype.play = async () => {};
  backend = backendDouble({
    "/auth/session": sessionOf("ann"),
    ce_voice_scheduler: schedule,
    ce_voice_slots: { slots: [SLOT] },
    ce_voice_book: { booking: BOOKING },
  });
  // Signing in comes after the double is in place, because it already needs the session reply.
  await ZMAuth.boot(true);
  await ZMAuth.finishResumeChoice(true);
});
// Components are unmounted while the clock is still faked, so their timers are cleared on the same
// clock that made them.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

/**
 * Matches any hour, so the tests do not depend on the zone in which times are shown. It needs
 * exactly one match, which is why the double offers a single slot.
 */
const time = () => screen.getByRole("button", { name: /^(?:\d\d:\d\d|…)/ });

test("a time that is tried again is one wish, until the calendar has turned it down", async () => {
  render(<VoiceSlotPicker minutes={30} accountEmail="ann@example.org" onBooked={() => {}} />);
  await answered();
  // A press books at once, so it is the person's alone.
  expect(needsPerson(time())).toBe(true);

  // In turn: a passing failure, a refusal by the calendar, and success. The same button is pressed
  // each time.
  for (const reply of [{ status: 503, error: "Later." }, refused("cal_rejected"), { booking: BOOKING }]) {
    backend.replies.ce_voice_book = reply;
    fireEvent.click(time());
    await answered();
  }
  const [first, second, third] = bodies("ce_voice_book").map(({ requestId }) => requestId);
  // After the 503 the same id goes out again, so both tries can be known as one wish. After
  // "cal_rejected" that wish is closed, and the third press carries a new id.
  expect(second).toBe(first);
  expect(third).not.toBe(first);
});

test("an invitation is not sent to an address that cannot be one; a moved meeting needs none", async () => {
  const onBooked = vi.fn();
  const { rerender } = render(<VoiceSlotPicker minutes={30} onBooked={onBooked} />);
  await answered();
  // No account address is given here, so the field has to be filled in; this one has no ending
  // after "example".
  type(screen.getByLabelText("Email address for the invitation"), "ann@example");
  fireEvent.click(time());
  await answered();
  expect(screen.getByRole("alert").textContent).toContain("needs an email address that works");
  // The alert alone would not prove it: the request must not have left at all.
  expect(backend.times("ce_voice_book")).toBe(0);

  backend.replies.ce_voice_booking_reschedule = { booking: BOOKING };
  // With a bookingId the same picker moves a meeting instead of making one, and uses another
  // endpoint.
  rerender(<VoiceSlotPicker minutes={30} onBooked={onBooked} bookingId="b1" />);
  await answered();
  fireEvent.click(time());
  await answered();
  const { bookingId, start, requestId, email } = bodies("ce_voice_booking_reschedule")[0] ?? {};
  // toEqual treats undefined as absent, so this also shows that no requestId and no email were
  // sent.
  expect({ bookingId, start, requestId, email }).toEqual({ bookingId: "b1", start: SLOT });
  expect(onBooked).toHaveBeenCalledWith(BOOKING);
});

test("the card tries once more before it says that Odalie cannot be reached", async () => {
  backend.replies.ce_voice_scheduler = { status: 503, error: "Later." };
  render(<OdalieCard />);
  await answered();
  // After the first failure the card stays empty instead of showing an error that the retry may
  // take back.
  expect(document.body.textContent).toBe("");
  // Long enough for the second try, which fails as well; only then does the notice appear.
  await after(1_200);
  await answered();
  expect(screen.getByText("Odalie is temporarily unavailable")).toBeTruthy();

  backend.replies.ce_voice_scheduler = schedule;
  press("Try again");
  await answered();
  expect(screen.getByRole("heading", { name: "Odalie's voice review" })).toBeTruthy();
  // What was known stays when a later load fails.
  backend.replies.ce_voice_scheduler = { status: 503, error: "Later." };
  act(() => void window.dispatchEvent(new Event("zm:resumes")));
  await answered();
  expect(screen.getByRole("button", { name: "Talk now" })).toBeTruthy();
});

test("a meeting stays when it could not be called off, and can be tried again", async () => {
  // With the mode "off" and a meeting in place, both reasons for hiding the booking button hold.
  backend.replies.ce_voice_scheduler = { ...schedule, mode: "off", booking: BOOKING };
  backend.replies.ce_voice_booking_cancel = refused();
  render(<OdalieCard />);
  await answered();
  expect(screen.queryByRole("button", { name: "Book a time" })).toBeNull();
  // Focus is put on a button that will vanish with the meeting, so the last check can tell where
  // it goes.
  screen.getByRole("button", { name: "Cancel" }).focus();
  press("Cancel");
  press("Confirm cancellation");
  await answered();
  // The server's own words are shown, not the dialog's general sentence, and the dialog is still
  // open for the second press.
  expect(screen.getByRole("alert").textContent).toBe("Taken.");

  backend.replies.ce_voice_booking_cancel = { booking: BOOKING };
  // The next load brings no booking and the mode "api", so the row goes and a new time can be
  // booked.
  backend.replies.ce_voice_scheduler = schedule;
  press("Confirm cancellation");
  await answered();
  expect(screen.queryByRole("dialog")).toBeNull();
  expect(screen.getByRole("button", { name: "Book a time" })).toBeTruthy();
  // The button that was pressed has gone with the meeting.
  expect(document.activeElement?.textContent).toBe("Talk now");
});

test("a meeting that has ended offers no change, and leaves room for the next one", async () => {
  // The end is one minute before the faked present of 09:00. The start is left a day ahead, so it
  // is the end that decides.
  backend.replies.ce_voice_scheduler = { ...schedule, booking: { ...BOOKING, ends_at: "2030-01-06T08:59:00Z" } };
  render(<OdalieCard />);
  await answered();
  expect(screen.queryByRole("button", { name: "Change" })).toBeNull();
  expect(screen.getByRole("button", { name: "Book a time" })).toBeTruthy();
});

test("an outside calendar that does not come leaves the way to its own page", async () => {
  backend.replies.ce_voice_scheduler = { ...schedule, mode: "embed", calLink: "odalie" };
  render(<OdalieCard />);
  await answered();
  press("Book a time");
  await answered();
  // The script is made to fail by hand, as if the outside calendar could not be reached.
  document.head.querySelector("script")?.dispatchEvent(new Event("error"));
  await answered();
  expect(screen.getByRole("link", { name: "Open it in a new tab" }).getAttribute("href")).toMatch(/\/odalie$/);
});

test("a meeting that is moved on an outside calendar is not there twice", async () => {
  const widget = vi.fn();
  // Stands in for the outside calendar's widget as already loaded, and records each command it is
  // given.
  window.ZMBookingWidget = Object.assign(widget, { loaded: true });
  backend.replies.ce_voice_scheduler = { ...schedule, mode: "embed", calLink: "odalie", booking: BOOKING };
  render(<OdalieCard />);
  await answered();
  press("Change");
  await answered();
  // Finds the handler that the page registered with "on"; calling it plays the calendar's report
  // of a new meeting.
  const [, heard] = widget.mock.calls.find(([command]) => command === "on") ?? [];
  heard.callback({ detail: { data: { uid: "new", startTime: SLOT, endTime: SLOT } } });
  await answered();
  // toMatchObject compares the length of arrays too, so exactly one meeting was recorded and
  // exactly one, the old "b1", called off.
  expect(bodies("ce_voice_book")).toMatchObject([{ uid: "new", start: SLOT }]);
  expect(bodies("ce_voice_booking_cancel")).toMatchObject([{ id: "b1" }]);
});

test("the floating card goes where the arrow keys send it, and stays on the screen", async () => {
  window.innerWidth = 400;
  // A left that is no number and a top that is too small: neither may be used as stored, and the
  // card starts at 12 and 72.
  localStorage.setItem("zm_odalie_position", '{"left":"far","top":20}');
  render(<OdalieCard detached onDetach={() => {}} />);
  await answered();
  const card = () => document.querySelector<HTMLElement>(".zmv-home")?.style;
  expect([card()?.left, card()?.top]).toEqual(["12px", "72px"]);
  const handle = screen.getByRole("button", { name: /^Move Odalie\. Use the arrow keys/ });
  // Down adds 24 to the top, from 72 to 96. Left has no room, as the card is at the edge of 12
  // already, and Enter moves nothing.
  for (const key of ["ArrowDown", "ArrowLeft", "Enter"]) fireEvent.keyDown(handle, { key });
  expect([card()?.left, card()?.top]).toEqual(["12px", "96px"]);
  expect(localStorage.getItem("zm_odalie_position")).toBe('{"left":12,"top":96}');
});
