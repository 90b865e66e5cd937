/*
 * Runs the vault tab against a backend double, inside a small host that holds the cards and the
 * error as a real screen would. The tests cover what happens around a save: typed text after a
 * failure, replies that arrive out of order, presses during a save and double clicks. They find
 * elements by role, label and text, so changed wording in the components breaks them.
 */
import { act, cleanup, fireEvent, render, screen, waitFor, within } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { backendDouble, heldReply } from "../../access/testing/backend-double";
import { cardOf, OUT_OF_ORDER } from "../testing/records";
import { CeVaultTab } from "./CeVaultTab";

afterEach(cleanup);

/**
 * For tests that show a question but do not care about ready answers.
 */
const NO_OPTIONS = { ce_answer_options: { options: {} } };
/**
 * What a card from `cardOf` is asked first, since its other fields are empty.
 */
const FIRST_QUESTION = "What did you build, change or improve?";

/**
 * Real state is needed here because the tab passes updater functions to `setCards`. The error is
 * printed so that a test can wait for its text.
 */
function Vault({ ids }: { ids: string[] }) {
  const [cards, setCards] = useState(ids.map((id) => cardOf(id)));
  const [error, setError] = useState("");
  return (
    <>
      {error}
      <CeVaultTab ws={undefined} go={() => {}} next={() => {}} {...{ cards, setCards, setError }} />
    </>
  );
}

/**
 * With two cards on screen a button name occurs twice and `getByRole` would throw, so such tests
 * pass one card as the scope.
 */
const press = (name: string, scope: Pick<typeof screen, "getByRole"> = screen) =>
  fireEvent.click(scope.getByRole("button", { name }));
/**
 * Relies on the label that `cardMarks` makes from the claim, and on the claim that `cardOf` makes
 * from the id.
 */
const card = (id: string) => within(screen.getByRole("article", { name: `Evidence: Claim ${id}` }));

test.each([
  { opener: "Add evidence yourself", label: "What you did (the claim)", button: "Add card" },
  { opener: "Edit", label: "What you did (the claim)", button: "Save and confirm" },
  { opener: "", label: FIRST_QUESTION, button: "Save answer" },
])("what was typed outlives a failed “$button” and goes with a stored one", async ({ opener, label, button }) => {
  // The first save fails, and the typed text must still be in its field afterwards.
  const backend = backendDouble({ ...NO_OPTIONS, ce_save_card: OUT_OF_ORDER });
  render(<Vault ids={["a"]} />);
  if (opener) press(opener);
  fireEvent.change(screen.getByLabelText(label), { target: { value: "Nine fields of work" } });
  press(button);
  await screen.findByText(OUT_OF_ORDER.error);
  screen.getByDisplayValue("Nine fields of work");

  // The second save succeeds. "Stored" comes only from this reply, so seeing it proves that the
  // returned card was taken over.
  backend.replies.ce_save_card = { card: cardOf("a", { context: "Stored" }) };
  await waitFor(() => expect(screen.getByRole("button", { name: button }).ariaBusy).toBeFalsy());
  press(button);
  await screen.findByText("Stored");
  await waitFor(() => expect(screen.queryByDisplayValue("Nine fields of work")).toBeNull());
  expect(screen.queryByText(OUT_OF_ORDER.error)).toBeNull();
});

test("two cards with the same question are offered their own answers", async () => {
  // The key must match the `optionKey` that CardQuestion builds: card id, colon, question.
  const optionsOf = (id: string) => [`${id}:${FIRST_QUESTION}`, [{ text: `About ${id}`, grounded: true, basis: "" }]];
  backendDouble({ ce_answer_options: { options: Object.fromEntries(["x", "y"].map(optionsOf)) } });
  render(<Vault ids={["x", "y"]} />);
  fireEvent.click(await card("y").findByRole("button", { name: /^Ready answers/ }));
  expect(screen.getByRole("option").textContent).toMatch(/^About y/);
});

test("saves of two cards overlap without undoing each other, and one card sends one at a time", async () => {
  const [first, second] = [heldReply(), heldReply()];
  // Handed out in the order of the calls: the first to card a, the second to card b. The DE press
  // comes while card a is still saving and must send nothing, hence two calls in the end.
  const waiting = [first, second];
  const backend = backendDouble({ ...NO_OPTIONS, ce_save_card: () => waiting.shift()?.reply() ?? {} });
  render(<Vault ids={["a", "b"]} />);
  press("This is true — confirm", card("a"));
  press("DE", card("a"));
  press("This is true — confirm", card("b"));
  await waitFor(() => expect(waiting).toEqual([]));
  // Card b is answered before card a. If a reply wrote back an older list, one confirmation would
  // be lost and the count would not reach 0.
  await act(async () => second.send({ card: cardOf("b", { confidence: "confirmed" }) }));
  await act(async () => first.send({ card: cardOf("a", { confidence: "confirmed" }) }));
  await screen.findByRole("button", { name: "Needs you (0)" });
  expect(backend.times("ce_save_card")).toBe(2);
});

test("the second press of a double click does not take a confirmation back", async () => {
  backendDouble({ ...NO_OPTIONS, ce_save_card: { card: cardOf("a", { confidence: "confirmed" }) } });
  render(<Vault ids={["a"]} />);
  press("This is true — confirm");
  const unconfirm = await screen.findByRole("button", { name: "Unconfirm" });
  // Waits for the save to end; otherwise the next press would be dropped for being early and not
  // for being a second click.
  await waitFor(() => expect(unconfirm.getAttribute("aria-busy")).toBeNull());
  // A `detail` of 2 is how the browser marks the second click of a double click.
  fireEvent.click(unconfirm, { detail: 2 });
  expect(unconfirm.getAttribute("aria-busy")).toBeNull();
});
