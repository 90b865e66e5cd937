/*
 * Renders the review dialog against a doubled backend and follows what decides whether a case may
 * be written. The first test goes from typed facts through saving to the final choice; the second
 * covers a card that starts from a jotted note.
 */
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { backendDouble } from "../../access/testing/backend-double";
import { type } from "../../common/testing/hands";
import { cardOf } from "../testing/documents";
import { WzCaseReview } from "./WzCaseReview";

afterEach(cleanup);

test("what is typed is saved before a case is written from it, and one sentence does not stand for two facts", async () => {
  const card = cardOf("diary", { context: "", role: "", actions: ["Started a falls diary"] });
  const saved = { ...card, role: "I wrote it", context: "Fourteen falls in half a year" };
  // The reply carries the complete card, so the test can tell it from the partial card that is
  // sent.
  const backend = backendDouble({ ce_save_card: { card: saved } });
  const [onSaved, onDone] = [vi.fn(), vi.fn()];
  render(<WzCaseReview cards={[card]} initial="diary" {...{ onSaved, onDone }} />);
  const write = () => screen.getByRole<HTMLButtonElement>("button", { name: "Generate this case study" });

  // The card's action already says this sentence, so as ownership it counts as a repeat: the field
  // shows an alert and the button stays disabled although the box is ticked.
  type(screen.getByLabelText("My ownership"), "Started a falls diary");
  type(screen.getByLabelText("Problem and context"), saved.context);
  fireEvent.click(screen.getByRole("checkbox"));
  expect([write().disabled, screen.getByRole("alert").textContent]).toEqual([true, expect.stringContaining("already")]);

  // Typing facts does not clear the tick, so replacing the repeated sentence is enough to enable
  // the button.
  type(screen.getByLabelText("My ownership"), saved.role);
  fireEvent.click(write());
  await waitFor(() => expect(onDone).toHaveBeenCalledWith({ cardId: "diary", casePurpose: "portfolio" }));
  expect(backend.last("ce_save_card")?.body).toMatchObject({
    card: { id: "diary", role: saved.role, context: saved.context },
  });
  // The host receives the backend's card, not the one put together in the dialog.
  expect(onSaved).toHaveBeenCalledWith(saved);
});

test("a note is where its owner begins, and stands in no case before they have put it into words", () => {
  const card = cardOf("diary", { claim: "falls diary, 14 to 6", source: "Notes", actions: [] });
  backendDouble({});
  render(<WzCaseReview cards={[card]} initial="diary" onSaved={vi.fn()} onDone={vi.fn()} />);
  const write = () => screen.getByRole<HTMLButtonElement>("button", { name: "Generate this case study" });
  const deed = screen.getByLabelText<HTMLTextAreaElement>("My actions");
  fireEvent.click(screen.getByRole("checkbox"));
  // The note fills the field but does not count as an answer, even with the box ticked.
  expect([deed.value, write().disabled]).toEqual([card.claim, true]);
  type(deed, "I started a falls diary.");
  expect(write().disabled).toBe(false);
});
