/*
 * Tests the call bar by writing to the shared call store and watching the page and one event. The
 * order of the patches is the test: a waiting answer before the call, then a live call with turns,
 * a new answer, a change to it, and the end.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { listen } from "../../common/events";
import { patch, setTurns, startAfresh } from "../core/call-store";
import { VoiceCallBar } from "./VoiceCallBar";

// The store outlives a component, so it is reset or the next test would begin in this one's call.
afterEach(() => {
  cleanup();
  startAfresh();
});

test("away from the talk her latest words stand above the bar, and a card that waits opens the talk once", () => {
  let opened = 0;
  const stop = listen("zm-open-odalie", () => opened++);
  render(<VoiceCallBar />);
  const turn = { at: 0, end: 0 };
  // In a meeting, which is no call, the page has its own cards.
  act(() => patch({ waitingAnswer: { question: "How many?", answer: "Ninety." } }));
  // Cleared again, so that the same answer counts as new once the call is live.
  act(() => patch({ waitingAnswer: null }));
  act(() => {
    patch({ phase: "live", mustType: true });
    setTurns([
      { ...turn, who: "agent", text: "How many?" },
      { ...turn, who: "person", text: "Ninety" },
      { ...turn, who: "agent", text: "Shall I save that?" },
    ]);
  });
  expect(screen.queryByText("How many?")).toBeNull();
  expect(screen.getByText("Shall I save that?")).toBeTruthy();
  expect(screen.getByRole("textbox", { name: "Message Odalie" })).toBeTruthy();
  // Still zero, although an answer waited before the call began.
  expect(opened).toBe(0);
  act(() => patch({ waitingAnswer: { question: "How many?", answer: "Ninety." } }));
  // Only the wording changes while the card is waiting, so the count stays at one.
  act(() => patch({ waitingAnswer: { question: "How many?", answer: "Ninety a day." } }));
  expect(opened).toBe(1);
  // Her goodbye can still be read when the call is over.
  act(() => patch({ phase: "ended", waitingAnswer: null }));
  expect(screen.getByText("Shall I save that?")).toBeTruthy();
  expect(screen.queryByRole("textbox")).toBeNull();
  stop();
});
