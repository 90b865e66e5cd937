import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { backendDouble } from "../../access/testing/backend-double";
import { NO_CHOICES } from "../plan/choices";
import type { Planning } from "../plan/use-plan";
import { PLAN } from "../testing/records";
import { OpenPoints } from "./OpenPoints";

afterEach(cleanup);

const waitingFor = (key: string, draft: string, places?: string[]): WaitingAnswer => ({
  key,
  question: key,
  answer: `Well, ${draft}`,
  purpose: "deed",
  draft,
  ...(places && { places }),
});

const show = (waiting: WaitingAnswer[], onRewrite = () => {}, open: readonly string[] = []) => {
  const planning = { open, choices: NO_CHOICES, plan: PLAN } as Planning;
  render(<OpenPoints jobId="baker" {...{ waiting, planning, onRewrite }} />);
};

test("one press puts in all lines as they stand on screen, once each has its place", async () => {
  const backend = backendDouble({ ce_answers_save: { answers: [] } });
  const used = vi.fn();
  const waiting = [
    waitingFor("bikes", "Fixed ten bikes", ["Mechanic, Rigg"]),
    waitingFor("till", "Ran the till"),
    waitingFor("club", "Led the club", ["Mechanic, Rigg", "None of these"]),
  ];
  show(waiting, used);
  fireEvent.change(screen.getAllByRole("textbox")[0] as HTMLElement, { target: { value: "Repaired ten bikes" } });
  fireEvent.click(screen.getAllByRole("button", { name: "Leave it out" })[1] as HTMLElement);
  const putIn = screen.getByRole("button", { name: "Put these lines in my resume" });
  expect(putIn).toHaveProperty("disabled", true);
  fireEvent.change(screen.getByRole("combobox"), { target: { value: "None of these" } });
  fireEvent.click(putIn);
  await waitFor(() => expect(used).toHaveBeenCalled());
  expect(backend.asked.flatMap(({ body }) => body.answers ?? [])).toMatchObject([
    { key: "bikes", answer: "Yes: Mechanic, Rigg: “Repaired ten bikes”" },
    { key: "till", answer: "Well, Ran the till", decision: "ignored" },
    { key: "club", answer: "Yes: None of these: “Led the club”" },
  ]);
});

test("a place is chosen once for all lines that belong there", () => {
  const places = ["Mechanic, Rigg", "None of these"];
  show(["bikes", "till", "club"].map((key) => waitingFor(key, key, places)));
  fireEvent.change(screen.getAllByRole("combobox")[1] as HTMLElement, { target: { value: "Mechanic, Rigg" } });
  fireEvent.click(screen.getByRole("button", { name: "The other lines belong there too" }));
  expect(screen.getAllByRole("combobox").map((field) => (field as HTMLSelectElement).value)).toEqual(
    Array(3).fill("Mechanic, Rigg"),
  );
  expect(screen.queryByRole("button", { name: "The other lines belong there too" })).toBeNull();
});

test("three questions stand open beside what the letter has to say, the others behind one line", () => {
  backendDouble({ ce_answer_options: { options: {} } });
  show([], undefined, ["Sourdough?", "Rye?", "Nights?", "Ovens?", "Spelt?", "I could start ___."]);
  expect(screen.getAllByRole("textbox")).toHaveLength(4);
  expect(screen.getByRole("textbox", { name: "Sourdough?" })).toHaveProperty(
    "placeholder",
    PLAN.examples["Sourdough?"],
  );
  fireEvent.click(screen.getByRole("button", { name: "2 more questions" }));
  expect(screen.getAllByRole("textbox")).toHaveLength(6);
});
