/*
 * Tests the guide's pictures, player, stage standings and intro against the real guide tables.
 * Every test runs on faked timers, so scenes change and the intro appears only when a test moves
 * the clock on.
 */
import { existsSync } from "node:fs";
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { CareerWorkspace, Confidence } from "../../../core/contract/workspace";
import { cardOf } from "../../workspace/testing/records";
import { GuideHost } from "./GuideHost";
import { ZM_EVIDENCE_GUIDE, zmegImg } from "./guide";
import { ZmegReel } from "./player/ZmegReel";
import { stageStandings } from "./standing";

beforeEach(() => {
  vi.useFakeTimers();
  // A mark that the intro was seen would keep the host from greeting, so each test starts without
  // one.
  localStorage.clear();
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
  // The reduced-motion class sits on the root element, which cleanup does not reset.
  document.documentElement.className = "";
});

const pass = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
/**
 * File names in page order without folder and ending: "art/evidence-guide/target-role.webp" gives
 * "target-role". During a change both scenes are in the page, hence two names.
 */
const shown = () => [...document.querySelectorAll("img")].map(({ src }) => src.match(/([\w-]+)\.webp/)?.[1]);
const workWith = (...cards: Confidence[]): CareerWorkspace => ({
  cards: cards.map((confidence, at) => cardOf(`c${at}`, { confidence })),
  deliverables: [],
});

test("every scene has its picture in both widths", () => {
  // Two files for each scene, so 24 means 12 scenes, and a new scene raises the number. The path
  // is relative, so the tests must run from the folder that holds client.
  const files = ZM_EVIDENCE_GUIDE.scenes.flatMap(({ image }) => [zmegImg(image), zmegImg(image, true)]);
  expect(files.filter((file) => existsSync(`client/public/${file}`))).toHaveLength(24);
});

test("a scene arrives the way the one before leaves, and without a loop the last one stays", () => {
  // The unknown id is passed over, so "analysis-read" comes directly after the first scene.
  render(<ZmegReel ids={["material-resume", "unknown", "analysis-read"]} hold={2_000} loop={false} />);
  pass(2_000);
  expect(shown()).toEqual(["material-resume", "analysis-read"]);
  expect(document.querySelector("[data-arrives]")?.getAttribute("data-arrives")).toBe("wipe");
  pass(10_000);
  expect(shown()).toEqual(["analysis-read"]);
});

test("with reduced motion a player waits to be started", () => {
  document.documentElement.className = "zm-reduce-motion";
  render(<ZmegReel ids={["target-role", "target-market"]} hold={2_000} />);
  pass(5_000);
  expect(shown()).toEqual(["target-role"]);
  fireEvent.click(screen.getByRole("button", { name: "Play the scenes" }));
  pass(2_000);
  // Looks at the last picture only, since the leaving scene may still be there.
  expect(shown().at(-1)).toBe("target-market");
});

// Both "inferred" and "needs_confirmation" count as open. Without cards nothing is open, yet the
// stage is not done either.
test.each<[Confidence[], boolean, string]>([
  [[], false, "Confirm your evidence"],
  [["confirmed", "inferred"], false, "1 item still to confirm"],
  [["inferred", "needs_confirmation"], false, "2 items still to confirm"],
  [["confirmed"], true, "Confirm your evidence"],
])("the confirming stage with the cards %j", (cards, done, missing) => {
  expect(stageStandings(workWith(...cards), 3).find(({ id }) => id === "verify")).toMatchObject({ done, missing });
});

test.each([
  { when: "on a first visit", greets: true, prepare() {} },
  { when: "after everything was deleted", greets: false, isEmptied: true, prepare() {} },
  { when: "over another dialog", greets: false, prepare: () => render(<div role="dialog" aria-modal="true" />) },
  {
    when: "where nothing can be remembered",
    greets: false,
    // Replaced on the prototype, where window.localStorage finds getItem; restoreAllMocks puts it
    // back.
    prepare: () =>
      vi.spyOn(Storage.prototype, "getItem").mockImplementation(() => {
        throw new Error("Blocked");
      }),
  },
])("the intro $when: $greets", ({ greets, isEmptied = false, prepare }) => {
  prepare();
  render(
    <GuideHost step={0} work={workWith()} goStep={() => {}} isEmptied={isEmptied}>
      {null}
    </GuideHost>,
  );
  // Exactly the host's delay, so the cases without a greeting are checked at the moment it would
  // have come.
  pass(700);
  expect(screen.queryByText("What Evidence does for you") !== null).toBe(greets);
});
