import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { publish } from "../../common/surface";
import { press } from "../../common/testing/hands";
import { type MeetingAction, type Turn, ZMV_IDLE } from "../core/call-state";
import { zmvLevels } from "../core/levels";
import { needsPerson } from "../page/guards";
import { VoiceConversation, type VoiceConversationProps } from "./VoiceConversation";
import { VoiceOdalie } from "./VoiceOdalie";

beforeEach(() => {
  vi.useFakeTimers();
  // Playback becomes a promise that resolves at once, so no test depends on real sound.
  HTMLMediaElement.prototype.play = async () => {};
});
afterEach(() => {
  // Unmounts while the fake timers are still in place, so that timers cleared on unmount are
  // cleared on the same clock that set them.
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const turn = (who: Turn["who"], text: string, at = 0): Turn => ({ who, text, at, end: at });

/**
 * Both starts are 09:00 UTC in January: 10:00 in Berlin (UTC+1) and 16:00 in Bangkok (UTC+7). A
 * text that used one zone for both would not match.
 */
const proposal: MeetingAction = {
  id: "one",
  action: "reschedule",
  booking: { id: "b", starts_at: "2030-01-07T09:00:00Z", ends_at: "2030-01-07T09:20:00Z", time_zone: "Europe/Berlin" },
  start: "2030-01-08T09:00:00Z",
  timeZone: "Asia/Bangkok",
  requestId: "",
  busy: false,
};

/**
 * Fills in every prop that a test leaves out. `given` is spread last, so it overrides any default,
 * even the `live` that is worked out from its phase.
 */
function talk(given: Partial<VoiceConversationProps>) {
  const { agenda, phase, muted, meetingAction, waitingAnswer, emailDraft, meetingStatus } = ZMV_IDLE;
  return (
    <VoiceConversation
      {...{ agenda, phase, muted, meetingAction, waitingAnswer, emailDraft, meetingStatus }}
      name="Odalie"
      turns={[]}
      live={given.phase === "live" || given.phase === "ending"}
      levels={zmvLevels}
      testInputEnabled={false}
      testPrompt=""
      testPromptStatus=""
      testPromptBusy={false}
      onTestPromptChange={() => {}}
      onTestPromptSubmit={() => {}}
      {...given}
    />
  );
}

test("a proposed change waits for the person, who can still keep the meeting while the call ends", () => {
  const { rerender } = render(talk({ phase: "live", meetingAction: proposal }));
  const confirm = screen.getByRole("button", { name: "Confirm new time" });
  expect(confirm).toHaveProperty("disabled", false);
  expect(needsPerson(confirm)).toBe(true);
  // Each time stands in the zone in which it was chosen.
  expect(document.querySelector(".zmv-proposal")?.textContent).toMatch(/10:00 → .*16:00 \(Asia\/Bangkok\)/);

  // The button found before is checked again, so it has to be updated in place and not replaced by
  // a new one.
  rerender(talk({ phase: "ending", meetingAction: proposal }));
  expect(confirm).toHaveProperty("disabled", true);
  expect(screen.getByRole("button", { name: "No, keep it" })).toHaveProperty("disabled", false);
});

test("whoever scrolls up stays there while a turn grows, and comes to the end with the next one", () => {
  let resized = () => {};
  vi.stubGlobal(
    "ResizeObserver",
    class {
      constructor(changed: () => void) {
        // Keeps the component's callback, so that the test can report a change of size whenever it
        // likes.
        resized = changed;
      }
      observe() {}
      disconnect() {}
    },
  );
  const scrollTo = vi.fn();
  Element.prototype.scrollTo = scrollTo;
  const first = turn("agent", "Good morning");
  const { rerender } = render(talk({ phase: "live", turns: [first] }));
  const feed = screen.getByRole("log");
  // Sizes are set by hand: 900 - 300 - 100 leaves 500 px below the visible part, so the feed
  // counts as scrolled up.
  for (const [size, value] of Object.entries({ scrollHeight: 900, clientHeight: 300, scrollTop: 100 })) {
    Object.defineProperty(feed, size, { value, configurable: true });
  }
  act(() => vi.advanceTimersByTime(500));
  fireEvent.scroll(feed);
  expect(screen.getByRole("button", { name: "Jump to the latest" })).toBeTruthy();

  // Forgets the scrolling done on the first render, so that only what the growing turn causes is
  // counted.
  scrollTo.mockClear();
  rerender(talk({ phase: "live", turns: [{ ...first, text: "Good morning to you" }] }));
  resized();
  expect(scrollTo).not.toHaveBeenCalled();

  // A second turn, not a longer first one, is what brings the feed to its end, at the scrollHeight
  // of 900.
  rerender(talk({ phase: "live", turns: [first, turn("person", "Hello", 1)] }));
  expect(scrollTo).toHaveBeenCalledWith({ top: 900, behavior: "smooth" });
  expect(screen.queryByRole("button", { name: "Jump to the latest" })).toBeNull();
});

test("an administrator's test input is sent by its button, but not when it is blank", () => {
  const onTestPromptSubmit = vi.fn();
  const input = { phase: "live", testInputEnabled: true, onTestPromptSubmit } as const;
  const { rerender } = render(talk({ ...input, testPrompt: "   " }));
  expect(screen.getByRole("button", { name: "Send to Odalie" })).toHaveProperty("disabled", true);
  rerender(talk({ ...input, testPrompt: "Hello" }));
  press("Send to Odalie");
  expect(onTestPromptSubmit).toHaveBeenCalledTimes(1);
});

test("a microphone that is drawn only after its place has gone is taken down at once", async () => {
  const destroy = vi.fn();
  let arrive = () => {};
  const mount = () =>
    new Promise<{ canvas: HTMLCanvasElement; destroy: () => void }>((resolve) => {
      // The executor runs as soon as mount is called, so from then on `arrive` delivers the
      // canvas. Had mount never run, `arrive` would do nothing and the last check would fail.
      arrive = () => resolve({ canvas: document.createElement("canvas"), destroy });
    });
  publish({ ZMOdalieMic: { drawable: () => true, webgl: () => true, mount } });
  const { unmount } = render(<VoiceOdalie name="Odalie" levels={zmvLevels} live={false} muted={false} phase="idle" />);
  unmount();
  arrive();
  // The async form also lets promise callbacks run, and the late canvas arrives in one of those.
  await vi.runAllTimersAsync();
  expect(destroy).toHaveBeenCalledTimes(1);
});
