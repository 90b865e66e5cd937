/*
 * Follows the assistant from a target or marked passages to the text written into a résumé, with a
 * double answering in place of the backend. The assistant works on a real editing store, so the
 * tests can read back what was written and undo it. Results wait in the assistant's state until
 * they are accepted, applied or put in, and the tests look at both sides of that step.
 */
import { afterEach, expect, test, vi } from "vitest";
import { type DocPath, type PagePart, textAt } from "../../../core/resume/doc-path";
import { backendDouble } from "../../access/testing/backend-double";
import { createEditing } from "../editor/editing";
import { smallResume } from "../testing/resume";
import { createAssistant } from "./assistant";
import type { Target } from "./state";

afterEach(() => void vi.unstubAllGlobals());

const LINES: DocPath[] = ["sections.1.items.0.lines.0", "sections.1.items.0.lines.1", "sections.1.items.0.lines.2"];
/**
 * Answers with the field's text in capitals, so the expected result can be worked out from the
 * text before.
 */
const shouted = ({ fieldText }: Record<string, unknown>) => ({ ok: true, fieldText: String(fieldText).toUpperCase() });
const UNCHANGED = { ok: true, unchanged: true };
/**
 * A failed request, unlike the reply above, which succeeds but has no new wording.
 */
const REFUSED = { status: 429, error: "Too many rewrites." };

function atWork(replies: Parameters<typeof backendDouble>[0] = { ce_assist_text: shouted }) {
  const backend = backendDouble(replies);
  const editing = createEditing("resume-1", { doc: smallResume(), revision: 1 });
  const post = vi.fn();
  // A function and not a value, so the assistant sees the document as it stands after each write
  // or undo.
  const doc = () => editing.get().doc;
  const assistant = createAssistant({ deliverableId: "resume-1", doc, write: editing.updateAt, locate() {}, post });
  const pointAt = (part: Partial<PagePart>, more: Partial<Target> = {}) => {
    // The parts of a place that a test does not name are null.
    const whole = { f: null, s: null, i: null, l: null, k: null, ...part };
    assistant.set({ at: { kind: "line", left: 0, py: 0, text: "", part: whole, ...more } });
  };
  const mark = (paths: DocPath[]) => assistant.set({ picked: paths.map((path) => ({ path, text: "" })) });
  return { ...assistant, backend, editing, post, doc, pointAt, mark };
}

// The path depends on the kind of section: an item can be the text itself, hold it in its label,
// or be a row whose first cell is meant.
test.each<[Partial<PagePart>, string]>([
  [{ f: "name" }, "identity.name"],
  [{ s: 1, k: "title" }, "sections.1.title"],
  [{ s: 0, i: "0", k: "value" }, "sections.0.items.0"],
  [{ s: 2, i: "0" }, "sections.2.items.0.label"],
  [{ s: 4, i: "0" }, "sections.4.rows.0.0"],
])("a rewrite of %o is written to %s, and only once it is accepted", async (part, path) => {
  const assistant = atWork();
  const before = textAt(assistant.doc(), path);
  assistant.pointAt(part);
  await assistant.runOp("stronger");
  // The proposal alone must leave the document untouched.
  expect(assistant.editing.get().dirty).toBe(false);
  assistant.acceptProposal();
  expect(textAt(assistant.doc(), path)).toBe(before.toUpperCase());
  assistant.handOver();
  expect(assistant.post).toHaveBeenCalledWith({ type: "assist-restore", paths: [], flash: [path] });
});

// These places lead to no single text: nothing is named at all, or an item without saying which of
// its texts is meant.
test.each<Partial<PagePart>>([{}, { s: 1, i: "0" }, { s: 3, i: "0" }])("no text is asked for %o", async (part) => {
  const assistant = atWork();
  assistant.pointAt(part);
  await assistant.runOp("fix");
  expect(assistant.get().error).toBe("That part of the page cannot be edited on its own.");
  // The place is turned down before any request goes out.
  expect(assistant.backend.times("ce_assist_text")).toBe(0);
});

test("after a rewrite of selected words the next one is for the line as it now stands", async () => {
  const assistant = atWork();
  assistant.pointAt({ s: 1, i: "0", l: "1" }, { kind: "select", text: "Helped" });
  await assistant.runOp("stronger");
  assistant.acceptProposal();
  // Only "Helped" was selected, but after accepting, the target holds the whole new line.
  expect(assistant.get().at?.text).toBe("HELPED WITH THE AUDIT");
  await assistant.runOp("shorter");
  // An empty selection means the whole line; the old word would no longer match the text in
  // capitals.
  expect(assistant.backend.last("ce_assist_text")?.body.selectedText).toBe("");
});

test("a proposal is not written over a record that has moved to its place", async () => {
  const assistant = atWork();
  assistant.pointAt({ s: 0, i: "0" });
  await assistant.runOp("fix");
  // With the first two sections gone, sections.0.items.0 names the record that stood at
  // sections.2.items.0, while the proposal was made for a plain text.
  assistant.editing.change((doc) => ({ ...doc, sections: doc.sections.slice(2) }));
  assistant.acceptProposal();
  expect(assistant.doc().sections[0]?.items).toEqual([{ label: "Thai", level: null, note: "" }]);
  expect(assistant.get().error).not.toBe("");
});

test("marked passages are reviewed one by one, and those that are ticked are one step of the undo", async () => {
  // The second of the three requests fails, which must not stop the other two.
  const assistant = atWork({ ce_assist_text: (asked) => (asked.path === LINES[1] ? REFUSED : shouted(asked)) });
  assistant.mark(LINES);
  await assistant.rewriteAll();
  // The refused passage stays in the review, unticked, with the error as its note.
  expect(assistant.get().review).toMatchObject([{ on: true }, { on: false, note: REFUSED.error }, { on: true }]);
  assistant.applyReview();
  expect(LINES.map((path) => textAt(assistant.doc(), path))).toEqual([
    "RESPONSIBLE FOR PLANNING THE ROUTES",
    "Helped with the audit",
    "CUT COSTS BY 12%",
  ]);
  // A single undo has to take back both written lines.
  assistant.editing.undo();
  expect(assistant.doc()).toEqual(smallResume());
});

// The first and third passages are unchanged in both cases, so the second reply alone decides
// between a note and an error.
test.each([
  [UNCHANGED, { note: "No better wording was found for the marked passages.", error: "" }],
  [REFUSED, { note: "", error: REFUSED.error }],
])("without any rewrite, a failure is told as one: %o", async (second, told) => {
  const assistant = atWork({ ce_assist_text: ({ path }) => (path === LINES[1] ? second : UNCHANGED) });
  assistant.mark(LINES);
  await assistant.rewriteAll();
  // The three marks are kept, so the same passages can be tried again.
  expect(assistant.get()).toMatchObject({ ...told, review: null, busy: null, picked: { length: 3 } });
});

test("suggestions are for the marks where there are any, else for the selected words", async () => {
  const option = { text: "Audited", fieldText: "Audited the fleet", why: "", evidence: [], removedFigures: 0 };
  const offered = { path: LINES[1] ?? "", before: "", options: [option] };
  const assistant = atWork({ ce_assist_rewrite: { ok: true, groups: [offered] } });
  const asked = () => assistant.backend.last("ce_assist_rewrite")?.body.passages;
  assistant.pointAt({ s: 1, i: "0", l: "1" }, { kind: "select", text: "Helped" });
  await assistant.suggest();
  expect(asked()).toEqual([{ path: LINES[1], selectedText: "Helped", fieldText: "Helped with the audit" }]);
  // The option's fieldText goes into the document, while its shorter text is what the group keeps
  // as done.
  assistant.putOption(assistant.get().suggestions?.groups[0] ?? offered, option);
  expect(textAt(assistant.doc(), offered.path)).toBe("Audited the fleet");
  expect(assistant.get().suggestions?.groups[0]?.done).toBe("Audited");

  // The target from before is still set, so this also shows that marks go before selected words.
  assistant.backend.replies.ce_assist_rewrite = { ok: true, groups: [], dropped: true };
  assistant.mark(LINES);
  await assistant.suggest();
  expect(asked()).toMatchObject(LINES.map((path) => ({ path, selectedText: "" })));
  expect(assistant.get()).toMatchObject({ suggestions: null, note: expect.stringContaining("claimed something") });
});

test("each Escape takes back one thing, and none while a request runs", async () => {
  const assistant = atWork();
  assistant.pointAt({ f: "name" });
  // Not awaited yet, so that the next line meets a running request.
  const running = assistant.runOp("fix");
  expect(assistant.stepBack()).toBe(false);
  await running;
  // The entries are evaluated from left to right, so the state is read after the step back: the
  // proposal is gone and the target still there.
  expect([assistant.stepBack(), assistant.get().proposal, assistant.get().at?.kind]).toEqual([true, null, "line"]);
  // The second step takes the target away, and the third finds nothing left and answers false.
  expect([assistant.stepBack(), assistant.get().at, assistant.stepBack()]).toEqual([true, null, false]);
});
