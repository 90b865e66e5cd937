/*
 * Drives the whole editor through its labels, buttons and keys, with the backend replaced by a
 * double. `open` renders it as a résumé that saves for itself, `openDraft` as a draft whose host
 * receives the document after a change, which `doc()` then reads. Unsaved words outlive an
 * unmounted editor, so the tests share that state: each opening gets an id of its own, and the
 * clean-up gives up what is left before it unmounts.
 */
import { act, cleanup, fireEvent, render, screen, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { RT_BUILTIN } from "../../../core/pages/catalogue/catalogue";
import { designOf } from "../../../core/pages/normalize";
import type { PagePart } from "../../../core/resume/doc-path";
import { backendDouble, heldReply } from "../../access/testing/backend-double";
import { sealStorage } from "../../common/storage";
import { pagePathOf } from "../assist/fields";
import { deliverableOf, smallResume } from "../testing/resume";
import { CeDocEditor } from "./CeDocEditor";
import type { CeDocEditorProps } from "./props";
import { partOfInput } from "./sections/field-keys";

beforeEach(() => {
  // A simulated page has no layout to scroll, so an empty function stands in for the method.
  Element.prototype.scrollIntoView = () => {};
});
afterEach(() => {
  // Words that were not given up would go on guarding the page in the next test.
  if (document.querySelector('.de-status[data-dirty="true"]')) key({ key: "Escape" });
  // Escape on unsaved words brings up the question with this button. It has to be pressed before
  // `cleanup`, which would take the question away and leave the words behind. With nothing unsaved
  // the list is empty.
  for (const leave of screen.queryAllByText("Close without saving")) fireEvent.click(leave);
  cleanup();
  vi.unstubAllGlobals();
});

/**
 * Counts up over the whole run, so that no test finds the words which an earlier one left under
 * the same id.
 */
let opened = 0;

function open(props: Partial<CeDocEditorProps> = {}) {
  // `props` come last, so a test that passes the `del` of an earlier editor opens the same résumé
  // again.
  const all = { del: { ...deliverableOf(smallResume()), id: `resume-${opened++}` }, onClose: vi.fn(), ...props };
  const { rerender, unmount } = render(<CeDocEditor {...all} />);
  return { ...all, unmount, change: (more: Partial<CeDocEditorProps>) => rerender(<CeDocEditor {...all} {...more} />) };
}

/** A draft hands its document over after every change. */
function openDraft(props: Partial<CeDocEditorProps> = {}) {
  const onDraftChange = vi.fn<NonNullable<CeDocEditorProps["onDraftChange"]>>();
  const editor = open({ draftMode: true, onDraftChange, ...props });
  // Undefined until the first change; after that, the document of the latest call.
  return { ...editor, doc: () => onDraftChange.mock.lastCall?.[0].content.doc };
}

const input = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, value: string) => fireEvent.change(input(label), { target: { value } });
const press = (name: string, where: Pick<typeof screen, "getByText"> = screen) =>
  fireEvent.click(where.getByText(name));
const key = (init: KeyboardEventInit, target: Element = document.body) => fireEvent.keyDown(target, init);
/**
 * Sections count from 0 in the order of the form. A missing one falls back to the body, where the
 * query then searches the whole page.
 */
const block = (index: number) => within(document.querySelectorAll<HTMLElement>(".de-sec")[index] ?? document.body);
/**
 * `dispatchEvent` gives false once a listener has called `preventDefault`, which is how a page
 * asks before it unloads; hence the negation.
 */
const reloadAsks = () => !window.dispatchEvent(new Event("beforeunload", { cancelable: true }));

test("a reload asks first for as long as the backend has not confirmed the words", async () => {
  // The reply is held until `send`, so the check after the click sees the save while it is still
  // under way.
  const answer = heldReply();
  backendDouble({ ce_save_document: answer.reply });
  const onSaved = vi.fn();
  open({ onSaved });
  expect(reloadAsks()).toBe(false);
  type("Headline", "Planner");
  press("Save changes");
  expect(reloadAsks()).toBe(true);
  answer.send({ deliverable: deliverableOf(smallResume(), 2) });
  await screen.findByText("Saved");
  expect([reloadAsks(), onSaved.mock.lastCall?.[0].revision]).toEqual([false, 2]);
});

test("unsaved words outlive an editor that was taken away, and go only when the person says so", () => {
  const { del, unmount } = open();
  type("Headline", "Planner");
  unmount();
  expect(reloadAsks()).toBe(true);
  const again = open({ del });
  expect(input("Headline").value).toBe("Planner");

  const beneath = vi.fn();
  // Stands for a listener of the page under the editor, on the document in the bubbling phase. The
  // editor has to stop the Escape before it gets there.
  document.addEventListener("keydown", beneath, { once: true });
  key({ key: "Escape" });
  expect(again.onClose).not.toHaveBeenCalled();
  expect(beneath).not.toHaveBeenCalled();
  press("Close without saving");
  expect(again.onClose).toHaveBeenCalled();
  again.unmount();
  expect(reloadAsks()).toBe(false);
  open({ del });
  // After the words are given up, the same id opens with the headline of the résumé itself.
  expect(input("Headline").value).toBe("Logistics planner");
});

test("a removed section is asked about and comes back with Ctrl+Z, which a text field keeps to itself", () => {
  open();
  fireEvent.click(block(1).getByLabelText("Remove section"));
  screen.getByText('Remove "Experience"?');
  press("Remove the section");
  key({ key: "z", ctrlKey: true }, input("Name"));
  expect(screen.queryByDisplayValue("Nordwind")).toBeNull();
  key({ key: "z", ctrlKey: true });
  screen.getByDisplayValue("Nordwind");
});

test("a design picked beforehand is unsaved from the start and goes out with the original beside it", async () => {
  const backend = backendDouble({ ce_save_document: { deliverable: deliverableOf(smallResume(), 2) } });
  // The first built-in design is the one to wear, the second plays the original. `designOf({})`
  // only fills in if the catalogue were empty.
  const [spec = designOf({}), original] = RT_BUILTIN;
  open({ initialTemplate: { spec, original } });
  screen.getByText("Unsaved changes");
  press("Save changes");
  await screen.findByText("Saved");
  expect(backend.last("ce_save_document")?.body).toMatchObject({
    baseRevision: 1,
    doc: { template: { id: spec.id }, templateOriginal: { id: original?.id, source: "original" } },
  });
});

test("an edit keeps what stands beside it: a table's third cell, a tag's level, a level that is not set", () => {
  const { doc } = openDraft();
  for (const summary of ["Thai", "Vans", "SQL"]) press(summary);
  type("Row 1, column 1", "Lorries");
  type("Line 1", "PostgreSQL");
  type("Note 1", "B2");
  // An empty object matches whatever the section holds, but the array must still have six entries.
  // The level has to stay null, not turn into a number, and "Kiel" has to survive although only
  // the first cell was typed in.
  expect(doc()?.sections).toMatchObject([
    {},
    {},
    { items: [{ label: "Thai", level: null, note: "B2" }] },
    {},
    { columns: [], rows: [["Lorries", "12", "Kiel"]] },
    { items: [{ label: "PostgreSQL", level: 80, note: "daily" }] },
  ]);
  // Three cells and five clicks would make eight; the row stops at six.
  for (let times = 0; times < 5; times++) fireEvent.click(input("Add column"));
  expect(doc()?.sections[4]).toMatchObject({ rows: [["Lorries", "12", "Kiel", "", "", ""]] });
  // The new row starts with as many empty cells as the table has columns by now, six.
  press("+ Add row");
  type("Row 2, column 1", "Trams");
  type("Row 1, column 2", "14");
  expect(doc()?.sections[4]).toMatchObject({
    rows: [
      ["Lorries", "14", "Kiel", "", "", ""],
      ["Trams", "", "", "", "", ""],
    ],
  });
});

test("the focus travels with a moved line, so the same key moves it on", () => {
  const { doc } = openDraft();
  fireEvent.click(block(1).getAllByLabelText("Move down")[0] ?? document.body);
  // Clicks whatever has the focus now. The first line goes from place 0 to 1 and then to 2. Had
  // the focus stayed at place 0, the second click would have moved the other line down and
  // restored the old order.
  fireEvent.click(document.activeElement ?? document.body);
  expect(doc()?.sections[1]?.items[0]).toMatchObject({
    lines: ["Helped with the audit", "Cut costs by 12%", "Responsible for planning the routes"],
  });
});

// A part may name no key: for an item of section 3 that leads to its value, for a table row to its
// first cell.
test.each<[Partial<PagePart>, string, string]>([
  [{ f: "headline" }, "Logistics planner", "identity.headline"],
  [{ s: 3, k: "title" }, "Availability", "sections.3.title"],
  [{ s: 1, i: "0", l: "0" }, "Responsible for planning the routes", "sections.1.items.0.lines.0"],
  [{ s: 1, i: "0", k: "org" }, "Nordwind", "sections.1.items.0.org"],
  [{ s: 2, i: "0", k: "label" }, "Thai", "sections.2.items.0.label"],
  [{ s: 3, i: "0" }, "May", "sections.3.items.0.value"],
  [{ s: 4, i: "0" }, "Vans", "sections.4.rows.0.0"],
])("a click on the page at %o leads to the field with %s, which knows the way back", async (part, text, path) => {
  // Starts on another tab, so that the click also has to bring the content tab forward.
  open({ initialTab: "hf" });
  const { srcdoc, contentWindow: source } = screen.getByTitle<HTMLIFrameElement>("Resume preview");
  // The report carries the id found in the preview's own `srcdoc` and names the frame's window as
  // its source. The fields start as null and `part` fills in those that the case is about.
  const data = { rt: /"id":"(\w+)"/.exec(srcdoc)?.[1], type: "locate", f: null, s: null, i: null, l: null, k: null };
  act(() => void window.dispatchEvent(new MessageEvent("message", { data: { ...data, ...part }, source })));
  const field = screen.getByDisplayValue(text);
  // The focus may arrive only after the tab has been rendered, so it is waited for.
  await vi.waitFor(() => expect(document.activeElement).toBe(field));
  expect(field.closest("[hidden]")).toBeNull();
  // The way back: the part is read from the input alone and must give the path of the same value.
  const back = partOfInput(field);
  expect(back && pagePathOf(smallResume(), back)).toBe(path);
});

test("a draft leaves history, saving and closing to its host, and shows what the host hands in", () => {
  const [onUndo, onRequestSave] = [vi.fn(), vi.fn()];
  const { del, doc, change, onClose } = openDraft({ undoCount: 5, onUndo, onRequestSave });
  fireEvent.click(block(0).getByLabelText("Remove section"));
  // Six sections become five without a question, and a reload does not ask, since the host keeps
  // the words.
  expect([doc()?.sections.length, reloadAsks()]).toEqual([5, false]);
  press("Undo (5)");
  press("Request save approval");
  key({ key: "Escape" });
  for (const host of [onUndo, onRequestSave, onClose]) expect(host).toHaveBeenCalledOnce();
  // The host answers its undo with a document of six sections. `doc()` reads the last call, so the
  // editor must also have passed that one on.
  change({ del: { ...del, content: { ...del.content, doc: smallResume() } } });
  expect(doc()?.sections).toHaveLength(6);
});

test("a section's column is the one it is drawn in, and moving one moves no other", () => {
  const roles = ["summary", "experience", "languages", "contact", "other", "skills"];
  const { sections } = smallResume();
  const { doc } = openDraft({
    del: deliverableOf(
      smallResume({
        theme: { layout: "sidebar-left" },
        sections: sections.map((section, at) => ({ ...section, role: roles[at] ?? "" })),
      }),
    ),
  });
  // A folded section may not show its column, and the indexes below count on all six being there.
  for (const show of screen.queryAllByLabelText("Show the text of this section")) fireEvent.click(show);
  const columns = () => screen.getAllByLabelText<HTMLSelectElement>("Column");
  const choose = (at: number, value: string) => fireEvent.change(columns()[at] ?? document.body, { target: { value } });
  const shown = () => columns().map(({ value }) => value);
  // No section has been moved yet, so these come from the roles: languages, contact and skills
  // stand at the side.
  expect(shown()).toEqual(["main", "main", "side", "side", "main", "side"]);
  choose(2, "main");
  expect(shown()).toEqual(["main", "main", "main", "side", "main", "side"]);
  choose(5, "main");
  // The columns that were never touched are written down as well. If only the moved ones were, the
  // rest would still hang on their roles.
  expect(doc()?.sections.map(({ column }) => column)).toEqual(["main", "main", "main", "side", "main", "main"]);
  // Without any, the page would place them by their roles again.
  expect(columns()[3]?.options[0]?.disabled).toBe(true);
});

// Last, because nothing lifts the seal.
test("unsaved words do not hold the page once the device has gone to somebody else", () => {
  open();
  type("Headline", "Planner");
  sealStorage();
  expect(reloadAsks()).toBe(false);
});
