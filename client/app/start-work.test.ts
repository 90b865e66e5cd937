/*
 * Checks with fake timers that the request to talk is sent only once the sheet has been published
 * and a short delay has passed.
 */
import { act, renderHook } from "@testing-library/react";
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { backendDouble } from "../access/testing/backend-double";
import { listen } from "../common/events";
import { pause } from "../common/pause";
import { offer, publish } from "../common/surface";
import { takeErrands } from "./address";
import { useStartWork } from "./start-work";

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("an address that asks to talk fetches Odalie's sheet and waits for it, however slow the network", async () => {
  vi.useFakeTimers();
  backendDouble({});
  offer(() => pause(5_000).then(() => publish({ OdalieSheet: () => null })), ["OdalieSheet"]);
  const asked = vi.fn();
  onTestFinished(listen("zm-open-odalie", asked));
  const { errands } = takeErrands(new URL("http://localhost/zelmora/?talk=1"));
  const start = { route: "home", signInLink: null, errands } as const;
  renderHook(() => useStartWork({ start, accountId: undefined, afterProvider() {} }));

  await act(() => vi.advanceTimersByTimeAsync(5_000));
  // At 5,000 ms the sheet has only just arrived and the 300 ms timer starts from there, so the
  // event is due at 5,300 ms. Sent any earlier, it would find no sheet listening.
  expect(asked).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(300));
  expect(asked).toHaveBeenCalledOnce();
});
