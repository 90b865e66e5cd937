/*
 * Renders the picker against the real language runtime and walks through one visit: open, move by
 * key, choose, open again, close by a click elsewhere.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { startLanguage } from "../head/language/start";
import { LangPicker } from "./LangPicker";

test("offers every language in its own name and follows the switch", () => {
  startLanguage();
  render(<LangPicker />);
  const button = screen.getByRole("button", { name: /Sprache/ });
  fireEvent.click(button);
  expect(button.getAttribute("aria-expanded")).toBe("true");

  const options = screen.getAllByRole("option");
  expect(options.map((option) => option.textContent)).toEqual(["EnglishEnglish", "DeutschGerman", "ไทยThai"]);
  // Up from the first of three options wraps round to the last, index 2.
  fireEvent.keyDown(options[0] ?? button, { key: "ArrowUp" });
  expect(document.activeElement).toBe(options[2]);

  fireEvent.click(screen.getByRole("option", { name: /Deutsch/ }));
  expect([button.textContent, button.getAttribute("aria-expanded")]).toEqual(["DE", "false"]);
  expect(screen.getByRole("option", { selected: true }).lang).toBe("de");
  expect(document.activeElement).toBe(button);

  fireEvent.click(button);
  // A bare DOM click is not wrapped by the testing library, so `act` flushes the state change
  // before the check.
  act(() => document.body.click());
  expect(button.getAttribute("aria-expanded")).toBe("false");
});
