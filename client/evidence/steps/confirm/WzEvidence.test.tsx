/*
 * Drives the evidence step through its buttons and checks order, focus, undo, bulk marking and
 * kept drafts. `Host` holds the cards and the error as a real parent would, so a saved card flows
 * back into the list. `open` backs it with a small store that merges each saved patch, and returns
 * a set of ids whose saving shall fail. Rendering a second time after `cleanup` stands for leaving
 * the step and coming back.
 */
import { cleanup, fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import type { EvidenceCard } from "../../../../core/contract/workspace";
import { backendDouble } from "../../../access/testing/backend-double";
import { isRecord } from "../../../common/storage";
import { press, type } from "../../../common/testing/hands";
import { cardOf, OUT_OF_ORDER } from "../../../workspace/testing/records";
import { NO_AGENT } from "../testing/steps";
import { wzQuoteAdds } from "./card-text";
import { WzEvidence } from "./WzEvidence";

afterEach(cleanup);

/**
 * The error is rendered as plain text, so a test can find a failed save on the screen.
 */
function Host({ first }: { first: EvidenceCard[] }) {
  const [cards, setCards] = useState(first);
  const [error, setError] = useState("");
  return (
    <>
      <p>{error}</p>
      <WzEvidence {...NO_AGENT} ws={undefined} onBack={() => {}} onNext={() => {}} {...{ cards, setCards, setError }} />
    </>
  );
}

function open(cards: EvidenceCard[]) {
  const stored = new Map<unknown, object>(cards.map((card) => [card.id, card]));
  // Tests fill and empty this set while the step is mounted; the handler reads it at each request.
  const failing = new Set<unknown>();
  const backend = backendDouble({
    ce_answer_options: { options: {} },
    ce_save_card({ card: patch }) {
      if (!isRecord(patch) || failing.has(patch.id)) return OUT_OF_ORDER;
      // The patch is laid over the stored card, so a save that sends only some fields still gets a
      // whole card back.
      stored.set(patch.id, { ...stored.get(patch.id), ...patch });
      return { card: stored.get(patch.id) };
    },
  });
  render(<Host first={cards} />);
  return { backend, failing };
}

/**
 * The ids in document order, which is how the tests read the queue.
 */
const shown = () => screen.getAllByRole("article").map(({ dataset }) => dataset.zmEvidenceItem);
const slip = (id: string) => screen.getByRole("article", { name: `Evidence: Claim ${id}` });

function pressOn(id: string, name: string | RegExp) {
  const button = within(slip(id)).getByRole("button", { name });
  // `fireEvent.click` does not move the focus as a real click does, so it is set by hand;
  // otherwise the hand-over could not be seen.
  button.focus();
  fireEvent.click(button);
}

test("a confirmed item leaves the others in their order, and hands the focus to the next", async () => {
  open([cardOf("a", { confidence: "inferred" }), cardOf("b"), cardOf("c"), cardOf("d")]);
  expect(screen.getByRole<HTMLButtonElement>("button", { name: "Continue" }).disabled).toBe(true);
  pressOn("c", "True");
  await screen.findByText("3 unchecked items won't be used");
  // The inferred item stands behind the others although it was first in the input, and taking out
  // "c" does not reshuffle the rest.
  expect(shown()).toEqual(["b", "d", "a"]);
  expect(document.activeElement).toBe(slip("d"));
});

test("the second half of a double click does not answer for the item that has moved up", async () => {
  const { backend } = open([cardOf("a"), cardOf("b"), cardOf("c")]);
  pressOn("a", "True");
  await screen.findByText("1 confirmed");
  // `detail: 2` marks the second click of a double click. It lands on "b", which has just moved
  // up, and must be ignored.
  fireEvent.click(within(slip("b")).getByRole("button", { name: "True" }), { detail: 2 });
  pressOn("c", "True");
  await waitFor(() => expect(shown()).toEqual(["b"]));
  // One save for "a" and one for "c"; a third would mean that the stray click had counted.
  expect(backend.times("ce_save_card")).toBe(2);
});

test("undoing a removal can be repeated when it failed, and puts the item back in its place", async () => {
  const { failing } = open([cardOf("a"), cardOf("b"), cardOf("c")]);
  pressOn("b", "Not true");
  await screen.findByText("Removed “Claim b”");
  failing.add("b");
  press("Undo");
  await screen.findByText(OUT_OF_ORDER.error);
  failing.clear();
  // `busy: false` waits until the failed undo has ended, since the button is busy while it runs.
  fireEvent.click(await screen.findByRole("button", { name: "Undo", busy: false }));
  await waitFor(() => expect(shown()).toEqual(["a", "b", "c"]));
  expect(screen.queryByText("Removed “Claim b”")).toBeNull();
});

test("marking all from the résumé leaves other sources open, and keeps what was saved when one fails", async () => {
  const { failing } = open([cardOf("a"), cardOf("b"), cardOf("c", { source: "LinkedIn" }), cardOf("d")]);
  failing.add("b");
  // Three of the four count, because "c" comes from LinkedIn. As "b" fails, "a" and "d" are
  // confirmed, and "b" stays open beside "c".
  press("Mark the 3 from your resume true");
  await screen.findByText("2 confirmed");
  await screen.findByText(OUT_OF_ORDER.error);
  expect(shown()).toEqual(["b", "c"]);
});

test("words typed for a follow-up question move to the ledger with their item", async () => {
  const { backend } = open([cardOf("a")]);
  pressOn("a", "Add detail");
  type(screen.getByRole("textbox"), "Orders got lost ");
  // Confirming moves the item while its answer is still unsaved; the words have to turn up again
  // under its details.
  pressOn("a", "True");
  fireEvent.click(await screen.findByRole("button", { name: "Show details" }));
  press("Save answer");
  await screen.findByText("What was the scale?", { selector: "strong" });
  // The trailing space is gone, as the answer is trimmed before it is saved.
  expect(backend.last("ce_save_card")?.body.card).toMatchObject({ id: "a", actions: ["Orders got lost"] });
  await waitFor(() => expect(screen.getByRole<HTMLTextAreaElement>("textbox").value).toBe(""));
});

test("a card's half-written form is open again after a look at another step, until it is saved or cancelled", async () => {
  const cards = [cardOf("a", { confidence: "confirmed" }), cardOf("b")];
  open(cards);
  pressOn("b", "Add detail");
  pressOn("b", "Edit all fields");
  type(screen.getByLabelText("Scale (users, teams, requests…)"), "40 wards");
  cleanup();

  // The form has to open by itself here, without any press, and with the typed scale in it.
  open(cards);
  screen.getByDisplayValue("40 wards");
  press("Cancel");
  press("Add something we missed");
  type(screen.getByLabelText("What you did (the claim)"), "Trained nine apprentices");
  cleanup();

  const { backend } = open(cards);
  // A fixed reply gives the added item the id "c", whatever was sent.
  backend.replies.ce_save_card = { card: cardOf("c") };
  press("Add as true");
  await waitFor(() =>
    expect(backend.last("ce_save_card")?.body.card).toMatchObject({ claim: "Trained nine apprentices" }),
  );
  cleanup();
  open(cards);
  // Cancelling ended the first draft and saving the second, so no form may open on this visit.
  expect(screen.queryByRole("textbox")).toBeNull();
});

test.each([
  ["Led a shift of twelve", "LED a shift, of twelve.", false],
  ["Led a shift of twelve", "At Nordwind: led a shift of twelve", false],
  ["Led a shift of twelve", "Shift leading", false],
  ["Led a shift of twelve", "Ran the night team at Nordwind", true],
  ["ดูแลทีมสิบสองคน", "หัวหน้ากะกลางคืนที่คลังสินค้า", true],
])("beside the claim %j the quote %j says more: %s", (claim, source_excerpt, adds) => {
  // A quote that differs only in capitals and punctuation, puts a short lead before the claim, or
  // merely rewords part of it adds nothing. New facts do, also in Thai, which puts no spaces
  // between words.
  expect(wzQuoteAdds({ claim, source_excerpt })).toBe(adds);
});
