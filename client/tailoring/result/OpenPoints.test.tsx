import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { backendDouble } from "../../access/testing/backend-double";
import { NO_CHOICES } from "../plan/choices";
import type { Planning } from "../plan/use-plan";
import { PLAN } from "../testing/records";
import { OpenPoints } from "./OpenPoints";

// Both tests render into one document. Fields left by the first would turn up in the second one's
// list of text boxes.
afterEach(cleanup);

/**
 * Question and answer are made from the key, so a test can find the field of "bikes" by the name
 * "bikes?".
 */
const waitingFor = (key: string): WaitingAnswer => ({
  key,
  question: `${key}?`,
  answer: `I did ${key}`,
  purpose: "deed",
});

const show = (waiting: WaitingAnswer[], onRewrite = () => {}, open: readonly string[] = []) => {
  const asked = { example: "Baked 200 loaves a night", becomes: "deed", thing: "" } as const;
  // A question that ends in "?" gets a field with `becomes`, which makes it a line for the résumé.
  // The sentences with a gap get none and so count as meant for the letter.
  const fields = Object.fromEntries(open.flatMap((question) => (question.endsWith("?") ? [[question, asked]] : [])));
  // The cast covers for a partial object: `setChoices` is absent, so a test that types into a
  // question has to add it.
  const planning = { open, choices: NO_CHOICES, plan: { ...PLAN, fields } } as Planning;
  render(<OpenPoints {...{ waiting, planning, onRewrite }} hasOwnResume={false} />);
};

test("the résumé is written again once a line that waited was used", async () => {
  const backend = backendDouble({ ce_answers_save: { answers: [] }, ce_answer_options: { options: {} } });
  const rewritten = vi.fn();
  show(["bikes", "till"].map(waitingFor), rewritten);
  const rewrite = screen.getByRole("button", { name: "Put these lines in my resume" });
  // No question is open here, so only a used line can enable the button.
  expect(rewrite).toHaveProperty("disabled", true);
  fireEvent.change(screen.getByRole("textbox", { name: "bikes?" }), { target: { value: "Repaired ten bikes" } });
  fireEvent.click(screen.getAllByRole("button", { name: "Use this line" })[0] as HTMLElement);
  // The line is saved through the backend first, so the button opens some time after the click.
  await waitFor(() => expect(rewrite).toHaveProperty("disabled", false));
  fireEvent.click(rewrite);
  expect(rewritten).toHaveBeenCalled();
  // Other requests carry no answers and are flattened away. The array must match in length, so
  // this also shows that "till" was not saved.
  expect(backend.asked.flatMap(({ body }) => body.answers ?? [])).toMatchObject([
    { key: "bikes", answer: "“Repaired ten bikes”" },
  ]);
});

test("three questions for the resume are asked, and all that the letter has to say, in their order", () => {
  backendDouble({ ce_answer_options: { options: {} }, ce_line_places: { places: [] } });
  // Sourdough, Rye and Nights fill the three places, so Ovens drops out. The salary sentence comes
  // later still but stays, because the letter's questions are not counted.
  show([], undefined, ["Sourdough?", "I could start ___.", "Rye?", "Nights?", "Ovens?", "My salary is ___."]);
  const fields = screen.getAllByRole<HTMLInputElement>("textbox").map(({ labels }) => labels?.[0]?.textContent);
  expect(fields).toEqual(["Sourdough?", "I could start ___.", "Rye?", "Nights?", "My salary is ___."]);
  expect(screen.getByRole("textbox", { name: "Sourdough?" })).toHaveProperty("placeholder", "Baked 200 loaves a night");
});
