/*
 * Drives the documents tab through its visible controls, against a backend double that answers by
 * action name. Host stands in for the workspace and keeps the lists in real state, so what the tab
 * writes through its setters comes back to it as props. The tests cover what blocks a tile, the
 * review before a case study, and the reuse or replacement of a stored document.
 */
import { cleanup, fireEvent, render, screen, within } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import type { Deliverable, DeliverableSummary } from "../../../core/contract/deliverable";
import { backendDouble } from "../../access/testing/backend-double";
import { type } from "../../common/testing/hands";
import { cardOf, documentOf } from "../testing/documents";
import { CeOutputsTab } from "./CeOutputsTab";

// The viewer is reduced to the document's id, which is all these tests need to know of it.
vi.mock("../viewer/CeDeliverableView", () => ({
  CeDeliverableView: ({ del }: { del: Deliverable }) => <p>Shown: {del.id}</p>,
}));
// jsdom has no scrollIntoView, and the tab calls it whenever a document opens.
Element.prototype.scrollIntoView = () => {};

afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

/**
 * Each card plays a part: "whole" can be used as it is, "thin" has a blank context to be filled
 * in, and "open" is approved for German but not confirmed.
 */
const CARDS = [
  cardOf("whole"),
  cardOf("thin", { context: " " }),
  cardOf("open", { confidence: "inferred", approved_languages: ["de"] }),
];

function Host({ resume = "Mara Ellison" }) {
  const [dels, setDels] = useState<DeliverableSummary[]>([]);
  const [cards, setCards] = useState(CARDS);
  const [error, setError] = useState("");
  const ws = { target: {}, source_text: resume };
  return (
    <>
      <p role="alert">{error}</p>
      <CeOutputsTab {...{ ws, cards, setCards, dels, setDels, setError }} go={() => {}} appGo={() => {}} />
    </>
  );
}

/**
 * Searching inside one named region keeps apart the buttons that several tiles share, such as
 * "Generate".
 */
const tile = (name: string) => within(screen.getByRole("region", { name }));
const button = (name: string) => screen.getByRole<HTMLButtonElement>("button", { name });

test("a tile says what is missing before it can write", () => {
  const { rerender } = render(<Host resume="" />);
  fireEvent.click(button("Deutsch"));
  expect(tile("ATS resume").getByText("Import your resume first")).toBeTruthy();
  rerender(<Host />);
  // "open" is approved for German but only inferred, so it does not count, and three tiles still
  // ask for a card.
  expect(screen.getAllByText("Confirm a card approved for German first")).toHaveLength(3);
  expect(button("Write cards").disabled).toBe(true);
  fireEvent.click(button("English"));
  expect(button("Write cards").disabled).toBe(false);
});

test("a case study is written only from work whose facts the person has checked, and a refusal names what it lacks", async () => {
  const backend = backendDouble({
    ce_generate: { status: 422, error: "Details are missing.", missing: ["Scale", "Dates"] },
  });
  render(<Host />);
  type(tile("Case study").getByRole("combobox"), "thin");
  const review = () => fireEvent.click(tile("Case study").getByRole("button"));
  review();
  fireEvent.click(button("Cancel"));
  // Cancelling the review must leave the other tiles free to write.
  expect(button("Write cards").disabled).toBe(false);

  review();
  const dialog = within(screen.getByRole("dialog"));
  fireEvent.click(dialog.getByRole("checkbox"));
  expect(button("Generate this case study").disabled).toBe(true);
  type(dialog.getByLabelText("Piece of work"), "whole");
  // The tick belonged to "thin". Changing the piece of work takes it back, so the facts of "whole"
  // need a tick of their own.
  expect(button("Generate this case study").disabled).toBe(true);
  fireEvent.click(dialog.getByRole("checkbox"));
  fireEvent.click(button("Generate this case study"));

  expect(await screen.findByText("Details are missing. Scale · Dates")).toBeTruthy();
  // One request in all: neither the cancelled review nor the unticked one reached the backend.
  expect(backend.times("ce_generate")).toBe(1);
  expect(backend.last("ce_generate")?.body).toMatchObject({
    kind: "case_study",
    cardId: "whole",
    casePurpose: "portfolio",
  });
});

test("what was added to a piece of work for one case study is not asked for the next", async () => {
  // The card is saved but the generation fails. The added detail must outlast that failure.
  backendDouble({
    ce_save_card: { card: cardOf("thin", { context: "Two ovens" }) },
    ce_generate: { status: 500, error: "Try later." },
  });
  render(<Host />);
  type(tile("Case study").getByRole("combobox"), "thin");
  const review = () => fireEvent.click(tile("Case study").getByRole("button"));
  review();
  type(within(screen.getByRole("dialog")).getByRole("textbox"), "Two ovens");
  fireEvent.click(within(screen.getByRole("dialog")).getByRole("checkbox"));
  fireEvent.click(button("Generate this case study"));
  await screen.findByText("Try later.");
  review();
  // A DD element means that the text now stands among the known facts instead of in a field to
  // fill in.
  expect(within(screen.getByRole("dialog")).getByText("Two ovens").tagName).toBe("DD");
});

test("a reused document is listed once and offers a new version", async () => {
  const statement = (rest: object) => ({ deliverable: documentOf("work_model", { text: "Leeds", omitted: [] }, rest) });
  // An order without force gets the stored document back, marked as reused; one with force gets a
  // document with a new id.
  backendDouble({ ce_generate: ({ force }) => statement(force ? { id: "new" } : { reused: true }) });
  render(<Host />);
  for (let times = 0; times < 2; times++) {
    fireEvent.click(tile("Work-model statement").getByRole("button"));
    // Waiting for "Generate" to return makes sure that the first order has ended before the second
    // click.
    await tile("Work-model statement").findByRole("button", { name: "Generate" });
  }
  expect(screen.getAllByRole("listitem")).toHaveLength(1);

  fireEvent.click(button("Write a new version"));
  await screen.findByText("Shown: new");
  expect(screen.queryByText(/^Nothing has changed/)).toBeNull();
  expect(screen.getAllByRole("listitem"), "the replaced one is no longer listed").toHaveLength(1);
});
