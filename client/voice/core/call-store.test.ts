/*
 * Checks how the call store publishes: listeners get copies, one that throws does not stop the
 * others, and going live or ending is announced apart from ordinary changes. The store is module
 * state that the tests share, so each sets what it needs first.
 */
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { listen } from "../../common/events";
import { live, patch, recordBrowserStep, setTurns, snapshot, startAfresh, subscribe, turnsSoFar } from "./call-store";
import { useVoiceCall } from "./use-voice-call";

test("every screen hears of a change and of the call's begin and end, whatever another screen does", () => {
  vi.stubGlobal("reportError", vi.fn());
  const heard: string[] = [];
  const announced: unknown[] = [];
  const stopListening = listen("zm-odalie-call", (detail) => announced.push(detail?.live));
  // The first listener throws on every publication, and the second writes into the copies it was
  // given; neither may reach the store's own state.
  const leave = [
    subscribe(() => {
      throw new Error("A broken screen");
    }),
    subscribe((state, turns) => {
      heard.push(state.phase);
      state.phase = "ended";
      for (const turn of turns) turn.text = "forged";
    }),
  ];

  startAfresh();
  setTurns([{ who: "person", text: "Hello", at: 0, end: 0 }]);
  patch({ phase: "live" });
  expect([snapshot().phase, turnsSoFar()[0]?.text, live()]).toEqual(["live", "Hello", true]);
  patch({ phase: "ended" });
  for (const remove of leave) remove();
  patch({ phase: "idle" });
  stopListening();

  // `startAfresh` and `setTurns` publish once each while connecting, hence the double entry;
  // "idle" comes after both have unsubscribed.
  expect(heard).toEqual(["connecting", "connecting", "live", "ended"]);
  // "connecting" counts as live already, so the step to "live" announces nothing new.
  expect(announced).toEqual([true, false]);
});

test("a screen shows the call of this moment until it goes", () => {
  const { result, unmount } = renderHook(useVoiceCall);
  act(() => patch({ phase: "live", seconds: 7 }));
  expect(result.current.call).toMatchObject({ phase: "live", seconds: 7 });
  unmount();
  patch({ phase: "idle" });
  expect(result.current.call.phase).toBe("live");
});

test("the last five looks at the page are kept", () => {
  for (const label of ["1", "2", "3", "4", "5", "6"]) recordBrowserStep({ label, message: "", image: "" });
  expect(snapshot().browserSteps.map(({ label }) => label)).toEqual(["2", "3", "4", "5", "6"]);
  // With an empty message the status falls back to the label.
  expect(snapshot().browserStatus).toBe("6");
});
