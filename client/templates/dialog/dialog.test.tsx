/*
 * Tests the whole template dialog as a person uses it: by button names, labels, keys and the
 * status line, with a double in place of the backend. Each test opens the dialog with show, which
 * returns spies for applying, editing and closing, and then acts through small helpers such as
 * press and set. The double's replies can be changed before a dialog opens, to hold back the list
 * or to fail. One test needs no dialog and holds the table of controls against the normaliser.
 */
import { act, cleanup, fireEvent, render, screen, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { RT_BUILTIN } from "../../../core/pages/catalogue/catalogue";
import { rtSampleDoc } from "../../../core/pages/catalogue/sample-document";
import { designOf } from "../../../core/pages/normalize";
import { designOfOriginal } from "../../../core/pages/original-design";
import { backendDouble, heldReply, NOBODY } from "../../access/testing/backend-double";
import { CeTemplateDialog } from "./CeTemplateDialog";
import { CONTROL_SECTIONS } from "./controls";
import { rtGet, rtSetPath } from "./paths";
import type { CeTemplateDialogProps } from "./props";

/**
 * Sixteen equal strings of twelve colours each, four dark and then eight white, from which the
 * original design is derived.
 */
const ORIGINAL = designOfOriginal(Array(16).fill([...Array(4).fill("#102030"), ...Array(8).fill("#ffffff")].join(" ")));
/**
 * designOf fills in whatever is not given here. The rowId is added afterwards and is what keyOf
 * prefers over the id.
 */
const FERN = { ...designOf({ name: "Fern Folio", headline: "strong" }), rowId: "row-1" };

let backend: ReturnType<typeof backendDouble>;
// A new double for each test, so replies changed in one do not reach the next. The splice shortens
// the shared array in place; from the second test on it finds nothing more to remove.
beforeEach(() => {
  backend = backendDouble({ "/session": NOBODY, ce_template_list: { templates: [FERN] } });
  // Stage scrolls its element on page steps and when its width changes; here that does nothing.
  Element.prototype.scrollTo = () => {};
  // Two designs show all that fifty do.
  RT_BUILTIN.splice(2);
});
// Unmounts first, while the fake timers and stubs are still in place.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
  sessionStorage.clear();
});

/**
 * The given props come last and win over the defaults. A callback passed in this way replaces the
 * spy, which is still returned but then not called.
 */
function show(props: Partial<CeTemplateDialogProps> = {}) {
  const calls = { onApply: vi.fn(), onEdit: vi.fn(), onClose: vi.fn() };
  const doc = { ...rtSampleDoc("short"), template: ORIGINAL };
  return { ...calls, ...render(<CeTemplateDialog doc={doc} docId="d1" {...calls} {...props} />) };
}

/**
 * The async act also waits for promises that the click sets off. The name must fit exactly one
 * button, or the query throws.
 */
const press = (name: string | RegExp) => act(async () => screen.getByRole("button", { name }).click());
const set = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } });
/**
 * Sent to the focused element, as a real key press would be, so the handlers around it see it in
 * their usual order.
 */
const pressEscape = () => fireEvent.keyDown(document.activeElement ?? window, { key: "Escape" });
const status = () => document.querySelector(".rtd-status")?.textContent;
/**
 * Waits for two things that arrive on their own: the list from the backend, seen by Fern Folio's
 * delete button, and the customise panel, seen by its "Photo" section.
 */
const everythingIsDrawn = () => Promise.all([screen.findByLabelText("Delete Fern Folio"), screen.findByText("Photo")]);

test("an unsaved design is asked about before closing, and saved with the original beside it", async () => {
  const { onApply, onClose } = show();
  await everythingIsDrawn();
  await press(/^Atelier/);
  // Stands for a page around the dialog that listens for Escape too; it must not hear the key that
  // the dialog has used.
  const viewerAround = vi.fn();
  document.addEventListener("keydown", viewerAround, { once: true });
  pressEscape();
  expect(viewerAround).not.toHaveBeenCalled();
  expect(screen.getByRole("dialog", { name: "Use Atelier for this resume?" }).textContent).toContain(
    "You picked Atelier, but it isn't saved yet. Your resume still wears your original design.",
  );
  // The second Escape dismisses just the question: one dialog is left, and onClose has not been
  // called.
  pressEscape();
  expect([screen.getAllByRole("dialog").length, onClose.mock.calls.length]).toEqual([1, 0]);

  // Only the next save fails. The one at the end of this test goes through.
  onApply.mockRejectedValueOnce(new Error("No room."));
  await press("Save and edit resume");
  expect(screen.getByRole("alert").textContent).toBe("Atelier couldn't be saved, so edit mode didn't open: No room.");

  // The failed save left the design unsaved, so closing asks again.
  await press("Close");
  await press("Use Atelier");
  expect(onApply).toHaveBeenLastCalledWith(RT_BUILTIN[0], ORIGINAL);
  expect(onClose).toHaveBeenCalledOnce();
});

test("controls follow the layout, show repaired values, and can be undone", async () => {
  const { onApply } = show();
  await everythingIsDrawn();
  await press(/^Fern Folio/);
  expect(screen.queryByLabelText("Sidebar width")).toBeNull();
  // Has to come first, because the slider for the sidebar's width exists only with a sidebar.
  set("Columns", "sidebar-right");
  set("Sidebar width", "40");
  set("Name lines", "2");
  // The panel shows a repaired colour, but the design keeps the one picked: #fefefe is what gets
  // applied at the end.
  set("Text", "#fefefe");
  expect(screen.getByLabelText<HTMLInputElement>("Text").value).not.toBe("#fefefe");
  // On dark paper the colour that was picked reads well again.
  set("Page", "#000000");
  expect(status()).toBe("Fern Folio (changed), 1 page");
  await press("Use this template");
  expect(onApply.mock.lastCall?.[0]).toMatchObject({
    source: "generated",
    rowId: "row-1",
    headline: "strong",
    nameType: { lines: 2 },
    tokens: { sideWidth: 40, ink: "#fefefe" },
  });

  await press("Undo changes");
  expect([status(), screen.queryByLabelText("Sidebar width")]).toEqual(["Fern Folio, 1 page", null]);
});

// The row "deleted" is not in the backend's list, so the state to go back to can't come from the
// gallery.
test("changes to a design that is not on offer any more can be undone too", async () => {
  show({ doc: { ...rtSampleDoc("short"), template: { ...FERN, source: "generated", rowId: "deleted" } } });
  await everythingIsDrawn();
  set("Columns", "sidebar-right");
  expect(status()).toBe("Fern Folio (changed), 1 page");
  await press("Undo changes");
  expect(status()).toBe("Fern Folio, 1 page");
});

test("no control offers a value that the normaliser would change", () => {
  for (const control of CONTROL_SECTIONS.flatMap(({ controls }) => controls)) {
    const listed = control.kind === "list" ? control.options.map(({ value }) => value) : [];
    // The value one step above the minimum would reveal a normaliser that rounds more coarsely
    // than the slider moves.
    for (const value of control.kind === "slider" ? [control.min, control.min + control.step, control.max] : listed) {
      const design = {};
      rtSetPath(design, control.path, value);
      // The second argument names the path in the message when a value comes back changed.
      expect(rtGet(designOf(design), control.path), control.path).toBe(value);
    }
  }
});

test("a generated design outlasts a late list, and deleting it goes back to the original", async () => {
  // The list is held back until send, so the new design is there before the list that does not
  // contain it.
  const list = heldReply();
  const made = { ...FERN, name: "Jade Nova", rowId: "row-2" };
  Object.assign(backend.replies, { ce_template_list: list.reply, ce_template_generate: { template: made } });
  show();
  set("Design wish (optional)", "  ");
  await press("Generate");
  await screen.findByText(/^Designed "Jade Nova" in \d+ s\.$/);
  expect(backend.last("ce_template_generate")?.body).not.toHaveProperty("hint");
  // The late list holds only Fern Folio. A count of 2 shows that it was merged with Jade Nova and
  // did not replace it.
  list.send({ templates: [FERN] });
  await screen.findByRole("heading", { name: "Designed for you (2)" });

  // Names given as strings must match in full, so the next line finds the button of the question
  // and not this one.
  await press("Delete the design Jade Nova");
  await press("Delete the design");
  await screen.findByRole("heading", { name: "Designed for you (1)" });
  expect([backend.last("ce_template_delete")?.body.id, status()]).toEqual(["row-2", 'Deleted "Jade Nova".']);
  expect(screen.getByRole("button", { name: /^Your original design/, pressed: true })).toBeTruthy();
});

test.each([
  [{ pages: 1 }, "PDF downloaded, 1 page."],
  [{ printed: true }, "The PDF service isn't reachable, so your browser's print dialog opened instead."],
])("a PDF that ended as %j is told as such", async (result, text) => {
  show({ onDownloadPdf: async () => result });
  await press("Download PDF");
  expect(status()).toBe(text);
});

test("without uploaded pages the comparison says so, and is not offered again", async () => {
  backend.replies.ce_source_get = { status: 404, error: "Not there." };
  show();
  await press("Compare with original");
  expect((await screen.findByRole("alert")).textContent).toBe("No uploaded original was found for this resume.");
  // A function, since the button has to be looked up again after each render.
  const isOffered = () => !screen.getByRole<HTMLButtonElement>("button", { name: "Compare with original" }).disabled;
  expect(isOffered()).toBe(false);
  // With two dialogs in the page the query would find two buttons and throw.
  cleanup();
  show({ sourceId: null });
  expect(isOffered()).toBe(false);
});

test("the hint about editing comes after a minute, once a tab, and not while somebody types", () => {
  vi.useFakeTimers();
  // Opens a dialog, lets a minute pass and tells whether the hint came. Storage is not cleared
  // between the calls, so they act as visits in the same tab.
  const isHinted = (meanwhile = () => {}) => {
    const { unmount } = show();
    meanwhile();
    act(() => void vi.advanceTimersByTime(60_000));
    const hint = screen.queryByText("Found a design you like?");
    unmount();
    return Boolean(hint);
  };
  const type = () => screen.getByLabelText("Design wish (optional)").focus();
  // Focus in the field holds the hint back without using it up: the second visit still shows it,
  // and the third does not.
  expect([isHinted(type), isHinted(), isHinted()]).toEqual([false, true, false]);
});

test("on a phone Escape closes the open sheet first, and the focus goes in and back", async () => {
  // Any query with "max-width" matches, which makes the dialog take the screen for a small one.
  vi.stubGlobal("matchMedia", (query: string) => ({ matches: query.includes("max-width") }));
  const { onClose } = show();
  const gallery = screen.getByRole("region", { name: "Resume templates" });
  // The gallery's sheet is open from the start and holds the focus, so the first Escape closes
  // that.
  expect(document.activeElement).toBe(within(gallery).getByRole("button", { name: "1 column" }));
  pressEscape();

  const tab = screen.getByLabelText("Open editing panel");
  tab.focus();
  fireEvent.click(tab);
  expect(document.activeElement).toBe(screen.getByLabelText("Columns"));
  pressEscape();
  // Closing the panel returns the focus to the tab that opened it. With no sheet left open, the
  // next Escape closes the dialog.
  expect([document.activeElement, onClose.mock.calls.length]).toEqual([tab, 0]);
  pressEscape();
  expect(onClose).toHaveBeenCalledOnce();
});
