import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import type { WaitingAnswer } from "../../../core/contract/answer-line";
import { backendDouble } from "../../access/testing/backend-double";
import { WaitingLine } from "./WaitingLine";

afterEach(cleanup);

const WAITING: WaitingAnswer = {
  key: "q",
  question: "q",
  answer: "I fixed bikes, about ten",
  purpose: "deed",
  draft: "Fixed ten bikes",
};

function shown(places: string[]) {
  const backend = backendDouble({ ce_answers_save: { answers: [] } });
  render(<WaitingLine waiting={{ ...WAITING, places }} />);
  return () => backend.asked.flatMap(({ body }) => body.answers ?? []);
}
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

test("a known place goes along unasked; of several one is chosen, which may be none", async () => {
  const sent = shown(["Mechanic, Rigg"]);
  expect(screen.queryByRole("combobox")).toBeNull();
  press("Use this line");
  await screen.findByRole("status");
  expect(sent()).toMatchObject([{ answer: "Yes: Mechanic, Rigg: “Fixed ten bikes”" }]);
  cleanup();

  const chosen = shown(["Mechanic, Rigg", "Youth club", "None of these"]);
  expect(screen.getByRole("button", { name: "Use this line" })).toHaveProperty("disabled", true);
  fireEvent.change(screen.getByRole("combobox"), { target: { value: "None of these" } });
  press("Use this line");
  await screen.findByRole("status");
  expect(chosen()).toMatchObject([{ answer: "Yes: None of these: “Fixed ten bikes”" }]);
});

test("an answer is left out with one press, and keeps its words", async () => {
  const sent = shown([]);
  press("Leave it out");
  await screen.findByText("Left out of your documents.");
  expect(sent()).toMatchObject([{ answer: WAITING.answer, decision: "ignored" }]);
});
