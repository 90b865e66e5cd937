/*
 * Checks the editing state without drawing anything: undo steps, stale paths, saves that overlap
 * with typing or get lost, and two tabs that compete for one résumé. Each test builds a desk,
 * whose fake backend keeps one stored résumé with a revision and refuses a save based on another
 * revision. Tabs opened from the desk start from that stored copy, so the tests can compare what a
 * tab shows with what was really saved.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { ResumeDoc } from "../../../core/contract/resume";
import { backendDouble } from "../../access/testing/backend-double";
import { deliverableOf, smallResume } from "../testing/resume";
import { createEditing, REPLACED, storedOf } from "./editing";

// Only the date is faked. The tests can then set the time between two edits, while promises and
// real timers go on running, so awaited saves still finish.
beforeEach(() => void vi.useFakeTimers({ toFake: ["Date"] }));
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** One stored résumé, the tabs that edit it, and a network that can fail on the way there or back. */
function desk() {
  // With "there" the request fails before anything is stored. With "back" the document is stored
  // and its revision raised, but the answer is lost, so the tab cannot know that it was saved.
  const world = { stored: deliverableOf(smallResume()), breaks: "" as "" | "there" | "back" };
  backendDouble({
    ce_save_document({ doc, baseRevision }) {
      if (world.breaks === "there") throw new TypeError("Failed to fetch");
      // A save must name the stored revision. If tabs opened at revision 1 both save, the first
      // makes it 2 and the second gets a 409 along with the stored copy.
      if (baseRevision !== world.stored.revision)
        return { status: 409, error: "Stale.", code: "stale_revision", deliverable: world.stored };
      world.stored = deliverableOf(doc as ResumeDoc, world.stored.revision + 1);
      if (world.breaks === "back") throw new TypeError("Failed to fetch");
      return { deliverable: world.stored };
    },
  });
  // Starts from what is stored at the moment of the call, so two tabs opened before a save share
  // the same base revision.
  function tab() {
    const editing = createEditing(world.stored.id, storedOf(world.stored));
    // The clock moves on before the edit. The default of 1000 ms makes each word its own undo
    // step, while the 900 ms used in the first test still counts as one burst.
    const type = (headline: string, afterMs = 1_000) => {
      vi.advanceTimersByTime(afterMs);
      editing.updateAt("identity.headline", headline);
    };
    return { ...editing, type, shown: () => editing.get().doc.identity.headline };
  }
  return { world, tab, saved: () => world.stored.content.doc.identity.headline };
}

test("undo goes back three steps, a burst of typing is one, and a change after an undo begins a new one", () => {
  const editor = desk().tab();
  for (const word of ["one", "two", "three", "four", "f"]) editor.type(word);
  // These follow "f" at 900 ms each and join its step, so the first undo leads from "five"
  // straight back to "four".
  for (const word of ["fi", "fiv", "five"]) editor.type(word, 900);
  const undone = () => {
    editor.undo();
    return editor.shown();
  };
  // The fourth undo finds nothing left and stays at "two", although "one" was typed before it.
  expect([undone(), undone(), undone(), undone()]).toEqual(["four", "three", "two", "two"]);
  editor.redo();
  // After the redo "three" is shown. "other" comes without any delay and must still be a step of
  // its own, or the undo below would not return to "three".
  editor.type("other", 0);
  expect(editor.get().history.future).toEqual([]);
  expect(undone()).toBe("three");
});

test("a path that has gone stale changes nothing", () => {
  const editor = desk().tab();
  // updateAt gives null for a path that leads nowhere, and otherwise the value that it replaced,
  // as the name below shows.
  expect(editor.updateAt("sections.9.items.0", "lost")).toBeNull();
  expect(editor.get().dirty).toBe(false);
  expect(editor.updateAt("identity.name", "Ada B.")).toBe("Ada Brook");
});

test("words typed while a save runs survive its answer and count as unsaved", async () => {
  const { world, tab, saved } = desk();
  const editor = tab();
  editor.type("Planner");
  const saving = editor.save();
  editor.type("Planner of routes");
  await saving;
  // The host passes back the copy that this tab has just saved. It must not replace the longer
  // headline typed while the save was running.
  editor.receive(storedOf(world.stored));
  expect([saved(), editor.shown(), editor.get().dirty]).toEqual(["Planner", "Planner of routes", true]);
  await editor.save();
  expect([saved(), editor.get().dirty]).toEqual(["Planner of routes", false]);
});

test.each(["there", "back"] as const)("a save lost on its way %s says so, and the next one works", async (breaks) => {
  const { world, tab, saved } = desk();
  const editor = tab();
  editor.type("Planner");
  world.breaks = breaks;
  expect(await editor.save()).toBeNull();
  expect(editor.get()).toMatchObject({ dirty: true, error: expect.stringContaining("could not be reached") });
  world.breaks = "";
  editor.type("Planner of routes");
  // After "back" the store is at revision 2 while the tab never heard of it. The save must still
  // go through with no rival, because the newer copy is the tab's own lost one.
  await editor.save();
  expect(editor.get()).toMatchObject({ dirty: false, error: "", rival: null, status: "Saved" });
  expect(saved()).toBe("Planner of routes");
});

test.each([
  { choice: "mine", shown: "Second", stored: "Second", dirty: false },
  { choice: "theirs", shown: "First", stored: "First", dirty: false },
  { choice: "later", shown: "Second", stored: "First", dirty: true },
] as const)("of two tabs the later one asks before it overwrites: $choice", async ({ choice, ...expected }) => {
  const { tab, saved } = desk();
  const [first, second] = [tab(), tab()];
  first.type("First");
  second.type("Second");
  await first.save();
  await second.save();
  // The refused save changes neither side: the store keeps "First", the tab keeps "Second", and
  // the copy at revision 2 waits as the rival until settle gets a choice.
  expect([saved(), second.shown(), second.get().rival?.revision]).toEqual(["First", "Second", 2]);

  await second.settle(choice);
  expect({ shown: second.shown(), stored: saved(), dirty: second.get().dirty }).toEqual(expected);
  // Taking the other copy is itself a step that can be undone, so the tab's own words come back.
  if (choice === "theirs") second.undo();
  expect(second.shown()).toBe("Second");
});

test("the host's copy replaces typed words only when it is news, and then they are one Undo away", () => {
  const editor = desk().tab();
  editor.type("Typed");
  // Revision 1 is the one the tab started from, so this copy is no news and the typed words stay.
  editor.receive({ doc: smallResume(), revision: 1 });
  expect(editor.shown()).toBe("Typed");

  editor.receive({ doc: smallResume({ identity: { name: "Ada", headline: "Elsewhere" } }), revision: 2 });
  // An older revision that arrives after revision 2 is ignored, so "Elsewhere" stays on show.
  editor.receive({ doc: smallResume(), revision: 1 });
  expect([editor.shown(), editor.get().remark]).toEqual(["Elsewhere", REPLACED]);
  editor.undo();
  expect(editor.shown()).toBe("Typed");
});
