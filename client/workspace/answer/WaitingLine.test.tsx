/*
 * Renders one waiting answer over a doubled backend and checks what each of its two buttons sends.
 * `shown` sets up the double before it renders and hands back a reader of the saved answers, so a
 * test acts first and reads the requests afterwards.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { backendDouble } from "../../access/testing/backend-double";
import { WaitingLine } from "./WaitingLine";

afterEach(cleanup);

const TOLD: WaitingAnswer = { key: "q", question: "Bikes?", answer: "I fixed bikes, about ten", purpose: "deed" };

function shown() {
  const backend = backendDouble({ ce_answers_save: { answers: [] }, ce_answer_options: { options: {} } });
  render(<WaitingLine waiting={TOLD} />);
  // Read when called, not when rendered; a request whose body has no answers adds nothing to the
  // list.
  return () => backend.asked.flatMap(({ body }) => body.answers ?? []);
}
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("what was told stands in the field in its own words, and goes in as its owner leaves it", async () => {
  const sent = shown();
  const field = screen.getByRole<HTMLTextAreaElement>("textbox", { name: TOLD.question });
  expect(field.value).toBe(TOLD.answer);
  fireEvent.change(field, { target: { value: "Repaired ten bikes" } });
  press("Use this line");
  await screen.findByText(/^Saved\./);
  // Words that are no plain no go in as a quoted line.
  expect(sent()).toMatchObject([{ key: "q", answer: "“Repaired ten bikes”" }]);
});

test("an answer is left out with one press, and keeps its words", async () => {
  const sent = shown();
  press("Leave it out");
  await screen.findByText("Left out of your documents.");
  // Left out, the told answer goes back without quotation marks.
  expect(sent()).toMatchObject([{ answer: TOLD.answer, decision: "ignored" }]);
});
