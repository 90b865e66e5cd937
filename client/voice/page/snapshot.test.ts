/*
 * Checks which part of the screen the agent may work in, what a snapshot of it reveals, how long
 * its targets count and which links may be followed. Each test draws its screen with showScreen
 * first, because the code under test reads the live document. The current snapshot, its counter
 * and the last found card live in module variables that outlast a test, so ids are taken from a
 * fresh look and not written out, apart from one that is never issued.
 */
import { afterEach, expect, test, vi } from "vitest";
import { zmvCanNavigate } from "./navigation-guard";
import { zmvInspectEvidenceBrowser } from "./snapshot";
import { zmvEvidenceSurface } from "./surface";
import { rememberFoundEvidence, zmvTargetForAction } from "./targets";
import { showScreen, targetOf } from "./testing/screen";

// The expiry test freezes the clock, so real timers must come back before the next test runs.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  localStorage.clear();
});

/**
 * The editor stands first in the document but has the lower z-index, 90 against 95, so a pick by
 * document order would give the wrong overlay.
 */
const EDITOR = '<div id="editor" data-zmv-surface="resume-editor" style="z-index: 90">Editor</div>';
const DESIGNS = '<div id="designs" data-zmv-surface="resume-templates" style="z-index: 95">Designs</div>';

test.each([
  ["the page", "<p>Matches</p>", "", "main"],
  ["the guided road on it", '<div id="road" class="wz-wrap">Road</div>', "", "#road"],
  ["the highest overlay", "<p>Matches</p>", EDITOR + DESIGNS, "#designs"],
  ["not an overlay that is hidden", "<p>Matches</p>", EDITOR + DESIGNS.replace("<div", "<div hidden"), "#editor"],
  ["not a plain question", "<p>Matches</p>", '<div class="zmd-back">Sure?</div>', "main"],
])("she works in %s", (_, content, over, surface) => {
  showScreen(content, over);
  expect(zmvEvidenceSurface().matches(surface)).toBe(true);
});

// The first three rows fail before a surface is sought. In the last, the page has a child and so
// counts as active, but the hidden road is still the first screen found, and there is no falling
// back to the page behind it.
test.each([
  ["the sign-in", "<p>Matches</p>", '<main class="auth-screen"></main>', "career", "only run inside"],
  ["an administrator's page", "<p>Accounts</p>", "", "admin", "only run inside"],
  ["an empty page", "", "", "career", "only run inside"],
  ["a road that is not shown", '<div class="wz-wrap" hidden>Road</div>', "", "career", "not available"],
])("she works nowhere on %s", (_, content, over, route, refusal) => {
  showScreen(content, over, route);
  expect(zmvEvidenceSurface).toThrow(refusal);
});

test("a snapshot lists what can be used, and never what a private field holds", () => {
  showScreen(`
    <label>City <input value="Hamburg"></label>
    <input type="password" placeholder="Password" value="secret">
    <select aria-label="Language"><option value="de">German</option><option value="th" selected>Thai</option></select>
    <button disabled>Next</button>
    <article data-zm-evidence-item="card-7" data-zm-evidence-title="Led five people">Led five people at Nord</article>
    <button hidden>Gone</button>`);
  // Marks characters 0 to 3 of "Hamburg", which gives "Ham" below.
  document.querySelector("input")?.setSelectionRange(0, 3);
  const { controls, selection, page } = zmvInspectEvidenceBrowser();
  expect(controls.map(({ role, name, value, disabled }) => [role, name, value, disabled])).toEqual([
    ["input", "City", "Hamburg", false],
    ["input", "Password", undefined, false],
    ["select", "Language", "th", false],
    ["button", "Next", undefined, true],
    ["article", "Led five people", undefined, false],
  ]);
  expect(controls[4]).toMatchObject({ itemType: "evidence", evidenceId: "card-7", bounds: { x: 10, y: 20 } });
  expect(selection).toMatchObject({ kind: "field", field: "City", text: "Ham", targetId: controls[0]?.id });
  expect(JSON.stringify([controls, page])).not.toContain("secret");
});

// The text has 5,000 times 5 characters, so 25,000 are cut to 7,000, and 150 buttons to 100.
test("a page of any size gives a bounded snapshot", () => {
  showScreen(`<p>${"long ".repeat(5_000)}</p>${"<button>Next</button>".repeat(150)}`);
  const { controls, page } = zmvInspectEvidenceBrowser();
  expect([controls.length, page.length]).toEqual([100, 7_000]);
});

test("a target counts for three minutes, and until the next look", () => {
  vi.useFakeTimers();
  showScreen("<h1>Here</h1><button>Next</button>");
  const first = targetOf("button");
  // Exactly 180,000 ms is still in time, because expiry asks for a later moment; one more
  // millisecond ends it.
  vi.advanceTimersByTime(180_000);
  expect(zmvTargetForAction(...first, "click").element.textContent).toBe("Next");
  vi.advanceTimersByTime(1);
  expect(() => zmvTargetForAction(...first, "click")).toThrow("expired");
  const second = targetOf("button");
  expect(zmvTargetForAction(...second, "click").recovered).toBe(false);
  expect(() => zmvTargetForAction(...first, "click")).toThrow("expired");
  document.querySelector("button")?.remove();
  expect(() => zmvTargetForAction(...second, "click")).toThrow("no longer visible");
  // The overlay becomes the surface, and neither it nor the old root contains the other. That is
  // checked before the target is looked up, hence the different message.
  document.body.insertAdjacentHTML("beforeend", EDITOR);
  expect(() => zmvTargetForAction(...second, "click")).toThrow("page changed");
});

test("a card can be opened from an old view: the one that the last search found, else the first", () => {
  showScreen('<article data-zm-evidence-item="a">A</article><article data-zm-evidence-item="b">B</article>');
  // Counting starts at 1, so "zmv-0" matches no snapshot and the call takes the recovery path.
  const opened = () => zmvTargetForAction("zmv-0", "zmv-0-c1", "open");
  expect(opened()).toMatchObject({ element: { textContent: "A" }, recovered: true });
  rememberFoundEvidence("b");
  expect(opened()).toMatchObject({ element: { textContent: "B" } });
  // The found id would otherwise carry over into later tests.
  rememberFoundEvidence("");
});

test.each([
  ["?route=career", "career", true],
  ["?route=jobs", "career", false],
  ["?route=career&confirm=token", "career", false],
  ["#top", "career", true],
  ["#top", "jobs", false],
  ["mobile-apps/", "career", false],
  ["https://example.com/zelmora/?route=career", "career", false],
])("a link to %s on the screen %s: %s", (address, route, allowed) => {
  showScreen("<p>Here</p>", "", route);
  // A bare "#top" keeps the path and query of the current address, so its outcome depends on the
  // screen's route.
  expect(zmvCanNavigate(new URL(address, location.href))).toBe(allowed);
});
