/*
 * Pins how `afterReport` opens, keeps or closes the panel, and which side `fitOf` picks. The table
 * starts from `open`, a panel with the text "old", or `deciding`, the same with a proposal
 * waiting, so the text left afterwards tells which way a report went.
 */
import { expect, test } from "vitest";
import type { PageReport } from "../../../core/pages/page-data";
import { fitOf } from "./place-panel";
import { type AssistState, AT_REST, afterReport } from "./state";

const box = (top: number, bottom: number) => ({ left: 500, width: 600, top, bottom });
/** Pages at half size, scrolled up by 200 px under a pane that shows 100 to 700. */
const around = { frame: box(-100, 2_000), origin: box(-100, -100), view: box(100, 700), scale: 0.5 };

const place = { rect: { x: 0, y: 0, w: 0, h: 0 }, f: null, s: 0, i: "0", l: null, k: null, text: "new" };
/**
 * At scale 0.5 a `py` of 600 lies 300 below the frame's top of -100, so at 200 and in view; a `py`
 * of 100 comes to -50, above the view.
 */
const hover: PageReport = { type: "assist-hover", px: 100, py: 600, ...place };
const open = afterReport(AT_REST, { ...hover, text: "old" }, around, false);
const deciding: AssistState = {
  ...open,
  proposal: { path: "", before: "", after: "", note: "", op: "fix", instruction: "" },
};

test.each<[string, AssistState, PageReport, boolean, string | undefined]>([
  ["a rest moves the panel", open, hover, false, "new"],
  ["not while the person is at it", open, hover, true, "old"],
  ["not while a proposal waits", deciding, hover, false, "old"],
  ["not from outside the pane", open, { ...hover, py: 100 }, false, "old"],
  ["a selection always does", deciding, { ...hover, type: "assist-select" }, true, "new"],
  ["leaving the page closes it", open, { type: "assist-hide" }, false, undefined],
  ["not while a request runs", { ...open, busy: "field" }, { type: "assist-hide" }, false, "old"],
  ["the last mark closes it", deciding, { type: "assist-multi", items: [], rect: null, px: 0, py: 0 }, true, undefined],
])("%s", (_, state, report, isHeld, text) => {
  const next = afterReport(state, report, around, isHeld);
  expect(next.at?.text).toBe(text);
  // A kept `deciding` still has its proposal, so the check is for panels opened afresh or closed.
  if (text !== "old") expect(next.proposal).toBeNull();
});

test("the panel stands at its point, within the page's width and on the side that has room", () => {
  expect(open.at).toMatchObject({ left: 50, py: 300 });
  expect(afterReport(AT_REST, { ...hover, px: 780 }, around, false).at?.left).toBe(175);
  // The point stands at -100 + 300 = 200, which leaves 500 down to 700; 22 of that is held back.
  expect(fitOf(300, 400, around)).toEqual({ isUpward: false, room: 478 });
  expect(fitOf(700, 400, around)).toEqual({ isUpward: true, room: 478 });
  // At 150 there are 70 below and 50 above, yet the room does not drop under 160.
  expect(fitOf(250, 400, { ...around, view: box(100, 220) })).toEqual({ isUpward: false, room: 160 });
});
