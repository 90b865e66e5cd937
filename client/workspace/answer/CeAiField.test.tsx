/*
 * Drives the answer field through a small host that keeps its text, against a double of the
 * backend whose replies each test sets. One test goes straight to the store of ready answers and
 * one to the function that places the list; the others press, type and point as a person would.
 * Replies arrive asynchronously, so buttons and texts that depend on them are awaited before the
 * next step.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { ceClearEvidenceState } from "../../access/evidence-state";
import { backendDouble, heldReply } from "../../access/testing/backend-double";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { OUT_OF_ORDER } from "../testing/records";
import { ceAnswerOptions } from "./answer-options";
import { CeAiField } from "./CeAiField";
import { placeList } from "./place-list";

afterEach(() => {
  cleanup();
  // Ready answers are kept by key outside the components, and several tests ask the same "Why?",
  // so options found in one test could otherwise turn up in the next.
  ceClearEvidenceState();
});

function Host() {
  const [value, setValue] = useState("");
  return <CeAiField question="Why?" value={value} onChange={setValue} />;
}

const field = () => screen.getByLabelText<HTMLTextAreaElement>("Why?");
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole("button", { name }));
const ask = (key: string) => ceAnswerOptions({ key, question: "Why?", detail: "", cardId: null });

test("questions leave in batches of eight and once each, until a request fails or the evidence changes", async () => {
  const backend = backendDouble({ ce_answer_options: { options: {} } });
  // Thirteen letters with "a" twice make twelve different keys, so the requests carry 8 and 4
  // questions, and the later ask for "b" adds none.
  await Promise.all([..."abcdefghijkla"].map(ask));
  await ask("b");
  expect(backend.asked.map(({ body }) => body.questions).filter(Boolean)).toMatchObject([{ length: 8 }, { length: 4 }]);

  ceClearEvidenceState();
  backend.replies.ce_answer_options = OUT_OF_ORDER;
  expect(await ask("a")).toEqual([]);
  // The failure was not kept as an answer, so the same key is asked again and now gets its option.
  backend.replies.ce_answer_options = { options: { a: [{ text: "Because" }] } };
  expect(await ask("a")).toEqual([{ text: "Because" }]);
});

test.each([true, false])("Undo brings back what stood there when the suggestion arrived (found: %s)", async (found) => {
  const held = heldReply();
  backendDouble({ ce_answer_options: { options: {} }, ce_suggest_answer: held.reply });
  render(<Host />);
  type("Orders");
  await press("Improve this answer");
  // Typed while the reply is held back: the request left with "Orders", yet Undo has to return
  // this longer text.
  type("Orders were late");
  await act(async () => held.send({ found, answer: "Something else", basis: "Your text" }));
  await screen.findByDisplayValue("Something else");
  await press("Undo");
  expect(field().value).toBe("Orders were late");
});

test("a failed suggestion leaves the text and says why", async () => {
  backendDouble({ ce_answer_options: { options: {} }, ce_suggest_answer: OUT_OF_ORDER });
  render(<Host />);
  type("Mine");
  await press("Improve this answer");
  await screen.findByText(OUT_OF_ORDER.error);
  expect(field().value).toBe("Mine");
});

test("in a dialog, Escape closes the ready answers alone, and a picked one can be undone", async () => {
  backendDouble({ ce_answer_options: { options: { "Why?": [{ text: "Late orders", grounded: true, basis: "" }] } } });
  const onClose = vi.fn();
  render(
    <ZmDialog title="Questions" onClose={onClose}>
      <Host />
    </ZmDialog>,
  );
  await press(/^Ready answers/);
  fireEvent.keyDown(field(), { key: "Escape" });
  expect(screen.queryByRole("listbox")).toBeNull();
  expect(onClose).not.toHaveBeenCalled();

  await press(/^Ready answers/);
  fireEvent.click(screen.getByRole("option"));
  expect(field().value).toBe("Late orders");
  // The text before the pick was empty, and that too must be offered for Undo.
  await press("Undo");
  expect(field().value).toBe("");
});

test("a resting pointer opens the ready answers of an untouched field, and leaves the focus where it is", async () => {
  backendDouble({ ce_answer_options: { options: { "Why?": [{ text: "Late orders", grounded: true, basis: "" }] } } });
  render(<Host />);
  await screen.findByRole("button", { name: /^Ready answers/ });
  // Time is faked only after the button was found, because that search waits in real time.
  vi.useFakeTimers();
  const box = field().closest(".ce-ai-box") ?? document.body;
  const opensUnless = (moved: () => void) => {
    fireEvent.pointerEnter(box, { pointerType: "mouse" });
    moved();
    act(() => void vi.advanceTimersByTime(1_000));
    return screen.queryByRole("listbox") !== null;
  };
  try {
    expect(opensUnless(() => fireEvent.pointerLeave(box))).toBe(false);
    expect(opensUnless(() => field().focus())).toBe(false);
    // The focus goes back to the body first, so that the check below can show that opening by rest
    // did not move it.
    field().blur();
    expect(opensUnless(() => {})).toBe(true);
    expect(document.activeElement).toBe(document.body);
    fireEvent.keyDown(window, { key: "Escape" });
    // Typing and clearing leaves the field empty but touched, so a resting pointer no longer opens
    // the list.
    type("Mine");
    type("");
    expect(opensUnless(() => {})).toBe(false);
  } finally {
    vi.useRealTimers();
  }
});

// The window is 456 by 800. In the first case the width is held to 420, left becomes 456 - 420 -
// 12 = 24, and top is 160 + 6. In the second the width grows to 220, left is kept 12 from the
// edge, and bottom is 800 - 600 + 6 = 206, counted from the window's foot.
test.each([
  [
    "below its field",
    { left: 40, top: 100, bottom: 160, width: 600 },
    { left: 24, width: 420, top: 166, maxHeight: 320 },
  ],
  [
    "above it near the foot",
    { left: 0, top: 600, bottom: 660, width: 100 },
    { left: 12, width: 220, bottom: 206, maxHeight: 320 },
  ],
])("the list stands %s and inside the window", (_, box, place) => {
  expect(placeList(box, { innerWidth: 456, innerHeight: 800 })).toEqual(place);
});
