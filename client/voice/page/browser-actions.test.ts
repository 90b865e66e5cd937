/*
 * Runs `zmvApplyBrowserAction` against small screens and checks both what happens to the control
 * and what the refusal says. `showScreen` sets up the page and, if given, a surface above it, and
 * `targetOf` supplies the pair of ids that an action needs. The two tables use `pressed`, which
 * counts the clicks that arrive, so a refusal that still pressed the button would fail. The other
 * tests cover writing, marking, choosing, moving the focus and the life of a snapshot.
 */
import { afterEach, expect, test, vi } from "vitest";
import { zmvApplyBrowserAction } from "./browser-actions";
import { PERSONS_OWN } from "./guards";
import { find, showScreen, targetOf } from "./testing/screen";

afterEach(() => {
  vi.restoreAllMocks();
  window.ZMI18N = undefined;
});

const surface = (name: string, content: string) =>
  `<div class="de-overlay" data-zmv-surface="${name}">${content}</div>`;
/**
 * The first of these keys serves as a bare attribute in the markup of "Confirm and book" below.
 */
const own = Object.keys(PERSONS_OWN)[0];

/** Whether a press reached the element marked `id="it"`. */
function pressed(action: string, value = "") {
  const heard = vi.fn();
  find("#it").addEventListener("click", (event) => {
    // Keeps a pressed link from leading the test page away.
    event.preventDefault();
    heard();
  });
  const target = targetOf("#it");
  // A refusal becomes its text and success an empty string, so that both can be compared.
  const refusal = (() => {
    try {
      zmvApplyBrowserAction(...target, action, value);
      return "";
    } catch (failure) {
      return String(failure);
    }
  })();
  // One click for success and none for a refusal; the refusal is printed if the count is wrong.
  expect(heard.mock.calls.length, refusal).toBe(refusal ? 0 : 1);
  return refusal;
}

// "Saved jobs" passes although "Save draft" below does not, so the word counts and not its first
// letters. The download buttons pass by their surface: "Download PDF" is pressed in the résumé
// editor and refused on the plain page.
test.each([
  ["<button id='it'>Next step</button>", "", "click"],
  ["<button id='it'>Saved jobs</button>", "", "click"],
  ["<a id='it' href='?route=career'>Evidence</a>", "", "click"],
  ["<a id='it' href='?route=career'>Evidence</a>", "", "keypress"],
  ["", surface("resume-editor", "<button id='it'>Download PDF</button>"), "click"],
  ["", surface("job-tailoring", "<button id='it'>Download resume (PDF)</button>"), "click"],
  ["", surface("job-tailoring", "<button id='it'>Download with cover letter</button>"), "click"],
  ["<button id='it' data-zm-odalie-draft-action='tailor'>Save answers &amp; rewrite</button>", "", "generate_draft"],
])("she presses %s%s by %s", (content, over, action) => {
  showScreen(`<h1>Here</h1>${content}`, over);
  expect(pressed(action, "Enter")).toBe("");
});

// The name is what counts: two spaces in "Sign  out" do not hide it, and "×" is judged by its
// label. The draft button, which `generate_draft` may press, is refused here for a click.
test.each([
  ["<button id='it'>Save draft</button>", "", "direct approval"],
  ["<button id='it'>Sign  out</button>", "", "direct approval"],
  ["<button id='it' aria-label='Delete this card'>×</button>", "", "direct approval"],
  ["<button id='it'>Download PDF</button>", "", "direct approval"],
  ["", surface("job-tailoring", "<button id='it'>Download resume only</button>"), "direct approval"],
  ["<button id='it' data-zm-odalie-draft-action='tailor'>Save answers &amp; rewrite</button>", "", "direct approval"],
  [`<div ${own}><button id='it'>Confirm and book</button></div>`, "", "direct approval"],
  ["<a id='it' href='?route=jobs'>Jobs</a>", "", "only within Evidence"],
  ["<button id='it' disabled>Next</button>", "", "disabled"],
  ["<button id='it' aria-disabled='true'>Next</button>", "", "disabled"],
])("she does not press %s%s", (content, over, refusal) => {
  showScreen(`<h1>Here</h1>${content}`, over);
  expect(pressed("click")).toContain(refusal);
  // Enter must not reach what a click may not, and the key is understood in small letters too.
  expect(pressed("keypress", "enter")).toContain(refusal);
});

test("a dangerous button is known by its English, whatever language it is shown in", () => {
  showScreen("<button id='it'>Löschen</button>");
  const sources: Partial<Window["ZMI18N"]> = {
    // Gives the English only for this one word; other text counts as its own source.
    sourceOf: (node: Node) => (node.nodeValue === "Löschen" ? "Delete" : (node.nodeValue ?? "")),
  };
  vi.stubGlobal("ZMI18N", sources);
  expect(pressed("click")).toContain("direct approval");
  vi.unstubAllGlobals();
});

test("a field is written to as by the person, and only a field for text", () => {
  showScreen("<input aria-label='City' value='Bonn'><input type='password' aria-label='Password'>");
  const heard = vi.fn();
  for (const name of ["input", "change"]) find("input").addEventListener(name, ({ type }) => heard(type));
  // Longer than a field is given, so 3,000 of the 5,000 characters arrive, followed by one `input`
  // and one `change`.
  zmvApplyBrowserAction(...targetOf("input"), "fill", "x".repeat(5_000));
  expect(find<HTMLInputElement>("input").value).toHaveLength(3_000);
  expect(heard.mock.calls).toEqual([["input"], ["change"]]);
  expect(() => zmvApplyBrowserAction(...targetOf("[type=password]"), "fill", "guess")).toThrow("can fill only");
});

test("words of the temporary résumé are marked and replaced, nobody else's", () => {
  const field = "<div class='de-side'><textarea>Led a team. Led a shop.</textarea></div>";
  showScreen("<textarea id='other'>Led a team.</textarea>", surface("resume-editor", field));
  const act = (action: string, value: string) => zmvApplyBrowserAction(...targetOf(".de-side textarea"), action, value);
  // Nothing has been marked yet, and "Led a" stands twice in the field.
  expect(() => act("replace_selection", "Ran")).toThrow("No text is marked");
  expect(() => act("select_text", "Led a")).toThrow("not a unique match");
  // Marks characters 4 to 10, which the next action replaces while the rest stays as it was.
  act("select_text", "a team");
  act("replace_selection", "five people");
  expect(find<HTMLTextAreaElement>(".de-side textarea").value).toBe("Led five people. Led a shop.");
  find(".de-overlay").remove();
  // An empty wording would mark the whole text of a résumé field; this field is refused for being
  // none.
  expect(() => zmvApplyBrowserAction(...targetOf("#other"), "select_text", "")).toThrow("temporary resume field");
});

test("one of the options is chosen, and Tab goes round", () => {
  showScreen(
    "<select><option value='de'>German</option><option value='th'>Thai</option></select><button>Next</button>",
  );
  zmvApplyBrowserAction(...targetOf("select"), "select", "th");
  expect(find<HTMLSelectElement>("select").value).toBe("th");
  expect(() => zmvApplyBrowserAction(...targetOf("select"), "select", "fr")).toThrow("not present");
  // The target is the button each time, yet the focus goes from select to button and back: Tab
  // starts from what has the focus, not from the target.
  for (const stop of ["select", "button", "select"]) {
    zmvApplyBrowserAction(...targetOf("button"), "keypress", "TAB");
    expect(document.activeElement?.matches(stop)).toBe(true);
  }
  expect(() => zmvApplyBrowserAction(...targetOf("button"), "keypress", "F5")).toThrow("outside");
  expect(() => zmvApplyBrowserAction(...targetOf("button"), "submit", "")).toThrow("Unsupported");
});

test("an action uses its view up, a refusal leaves it", () => {
  showScreen("<button id='risky'>Delete</button><button id='next'>Next</button>");
  const risky = targetOf("#risky");
  // Both buttons come from one snapshot, so the second id is read from its element; another
  // `targetOf` might replace the snapshot under test.
  const next = [risky[0], find("#next").dataset.zmvBrowserTarget ?? ""] as const;
  expect(() => zmvApplyBrowserAction(...risky, "click")).toThrow("approval");
  // Still works after the refusal above, and uses the snapshot up, so the same pair fails on the
  // next line.
  zmvApplyBrowserAction(...next, "click");
  expect(() => zmvApplyBrowserAction(...next, "click")).toThrow("expired");
});
