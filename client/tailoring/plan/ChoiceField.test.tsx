/*
 * Renders ChoiceField inside a small host that keeps the answer in state and prints it, so a test
 * can compare what the field shows with the string it hands back. The cases walk from a no to a
 * yes and back to nothing, and start from answers typed earlier.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { ChoiceField } from "./ChoiceField";

afterEach(cleanup);

function Asked({ first = "" }: { first?: string }) {
  const [value, onChange] = useState(first);
  return (
    <>
      <ChoiceField question="A CSCS card?" choices={["Yes", "No"]} example="CSCS card" {...{ value, onChange }} />
      <output>{value}</output>
    </>
  );
}

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
/**
 * An output element has the role "status" by itself, so this reads the raw answer, not the field's
 * own text.
 */
const answer = () => screen.getByRole("status").textContent;

test("a yes shows the letter's line for it, which can be changed; pressed again it is taken back", () => {
  render(<Asked />);
  press("No");
  expect(answer()).toBe("No");
  expect(screen.queryByRole("textbox")).toBeNull();
  press("Yes");
  expect(screen.getByRole("textbox")).toHaveProperty("value", "CSCS card");
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "CSCS card, green " } });
  expect(answer()).toBe("Letter: “Yes: CSCS card, green ”");
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "" } });
  // Emptying the line leaves the bare "Yes", so the choice holds and the text box stays open with
  // nothing in it.
  expect(answer()).toBe("Yes");
  expect(screen.getByRole("textbox")).toHaveProperty("value", "");
  press("Yes");
  expect(answer()).toBe("");
});

test("what was typed before there was a choice is not lost to a yes", () => {
  render(<Asked first="since 2009, clean" />);
  expect(screen.getByRole("button", { name: "Yes" }).ariaPressed).toBe("false");
  press("Yes");
  // The earlier text matched neither choice, so the yes joins it to the example instead of
  // replacing it.
  expect(screen.getByRole("textbox")).toHaveProperty("value", "CSCS card: since 2009, clean");
});

test("a no shows what was said with it", () => {
  render(<Asked first="Letter: “Not yet, but I am learning it”" />);
  expect(screen.getByRole("button", { name: "No" }).ariaPressed).toBe("true");
  expect(screen.getByText("Not yet, but I am learning it")).toBeDefined();
});
