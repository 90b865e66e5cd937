import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { ChoiceField } from "./ChoiceField";

afterEach(cleanup);

function Asked({ first = "" }: { first?: string }) {
  const [value, onChange] = useState(first);
  return (
    <>
      <ChoiceField question="A CSCS card?" choices={["Yes", "No"]} example="since 2021" {...{ value, onChange }} />
      <output>{value}</output>
    </>
  );
}

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const answer = () => screen.getByRole("status").textContent;

test("somebody says yes or no, and more only behind a yes; pressed again it is taken back", () => {
  render(<Asked />);
  press("No");
  expect(answer()).toBe("No");
  expect(screen.queryByRole("textbox")).toBeNull();
  press("Yes");
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "sure, green " } });
  expect(answer()).toBe("Letter: “Yes, sure, green ”");
  expect(screen.getByRole("textbox")).toHaveProperty("value", "sure, green ");
  press("Yes");
  expect(answer()).toBe("");
});

test("what was typed before there was a choice is not lost to a yes", () => {
  render(<Asked first="since 2009, clean" />);
  expect(screen.getByRole("button", { name: "Yes" }).ariaPressed).toBe("false");
  press("Yes");
  expect(screen.getByRole("textbox")).toHaveProperty("value", "since 2009, clean");
});

test("a no shows what was said with it", () => {
  render(<Asked first="Letter: “Not yet, but I am learning it”" />);
  expect(screen.getByRole("button", { name: "No" }).ariaPressed).toBe("true");
  expect(screen.getByText("Not yet, but I am learning it")).toBeDefined();
});
