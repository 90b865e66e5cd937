/*
 * Renders the fields and looks them up by role, name and description, as assistive technology
 * would meet them. One table of cases checks how texts are tied to controls; the other tests cover
 * the password button, number values and cards of which several can be chosen.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ReactElement } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { ChoiceCards } from "./ChoiceCards";
import { Field } from "./Field";
import type { FieldTexts } from "./FieldFrame";
import { Select } from "./Select";
import { Switch } from "./Switch";
import { TextArea } from "./TextArea";
import { Tick } from "./Tick";

afterEach(cleanup);

/**
 * Does nothing, so a controlled field keeps the value it was rendered with.
 */
const onChange = () => {};
const PAPERS = [
  { value: "a4", title: "A4" },
  { value: "letter", title: "Letter" },
];

// Each row gives a name for the test's title, the role to look for, and a function that draws the
// piece with the texts it is handed.
test.each<[piece: string, role: string, draw: (texts: FieldTexts) => ReactElement]>([
  ["field", "textbox", (texts) => <Field {...texts} value="" onChange={onChange} />],
  ["text area", "textbox", (texts) => <TextArea {...texts} value="" onChange={onChange} />],
  ["select", "combobox", (texts) => <Select {...texts} options={[]} value="" onChange={onChange} />],
  ["tick box", "checkbox", (texts) => <Tick {...texts} checked onChange={onChange} />],
  ["switch", "switch", (texts) => <Switch {...texts} checked onChange={onChange} />],
  ["choice", "radiogroup", (texts) => <ChoiceCards {...texts} options={PAPERS} value="a4" onChoose={onChange} />],
])("a %s is named by its label and described by its hint, or by what is wrong", (_, role, draw) => {
  const texts = { label: "Paper", hint: "For printing." };
  const { rerender } = render(draw(texts));
  const control = screen.getByRole(role, { name: "Paper", description: "For printing." });
  expect(control.getAttribute("aria-invalid")).toBeNull();

  // The hint is still passed, so this also shows that the error wins over it.
  rerender(draw({ ...texts, error: "Choose another." }));
  // The same element: an error must not take the focus away from whoever is typing.
  expect(screen.getByRole(role, { name: "Paper", description: "Choose another." })).toBe(control);
  expect(control.getAttribute("aria-invalid")).toBe("true");
  expect(screen.getByRole("alert").textContent).toBe("Choose another.");
});

test("a password can be looked at without its form being sent", () => {
  const sent = vi.fn();
  render(
    <form onSubmit={sent}>
      <Field label="Password" type="password" value="secret" onChange={onChange} />
    </form>,
  );
  // A button in a form submits it unless its type says otherwise, which is what the last
  // expectation guards.
  fireEvent.click(screen.getByRole("button", { name: "Show password" }));
  expect(screen.getByLabelText("Password")).toHaveProperty("type", "text");
  fireEvent.click(screen.getByRole("button", { name: "Hide password" }));
  expect(screen.getByLabelText("Password")).toHaveProperty("type", "password");
  expect(sent).not.toHaveBeenCalled();
});

test("a select hands back a number as a number", () => {
  const chosen = vi.fn();
  const options = [7, 30].map((value) => ({ value, label: `${value} days` }));
  render(<Select label="Valid for" options={options} value={7} onChange={chosen} />);
  // The event carries the string "30", while the caller must hear the number 30.
  fireEvent.change(screen.getByRole("combobox"), { target: { value: "30" } });
  expect(chosen).toHaveBeenCalledWith(30);
});

test("where several cards can be chosen, a chosen one can be dropped again", () => {
  const pressed = vi.fn();
  render(<ChoiceCards label="Paper" options={PAPERS} value={["letter"]} onChoose={pressed} />);
  fireEvent.click(screen.getByRole("checkbox", { name: "Letter", checked: true }));
  // A press on the title reaches the box through the label around both.
  fireEvent.click(screen.getByText("A4"));
  expect(pressed.mock.calls).toEqual([["letter"], ["a4"]]);
});
