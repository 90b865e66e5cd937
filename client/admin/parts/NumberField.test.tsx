/*
 * Tests the number field inside a small host that feeds each reported value back as a prop. Fake
 * timers replace the typing pause, so a test can step over it without waiting.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { NumberField } from "./NumberField";

afterEach(() => {
  cleanup();
  // `draw` turns fake timers on, and they would otherwise stay on after the test.
  vi.useRealTimers();
});

function Host({ heard }: { heard: (value: number) => void }) {
  const [value, setValue] = useState(30);
  const change = (next: number) => {
    heard(next);
    setValue(next);
  };
  return <NumberField label="Seconds" value={value} least={10} most={120} onChange={change} />;
}

function draw() {
  vi.useFakeTimers();
  const heard = vi.fn();
  render(<Host heard={heard} />);
  const field = screen.getByLabelText<HTMLInputElement>("Seconds");
  const type = (text: string) => fireEvent.change(field, { target: { value: text } });
  return { field, type, heard };
}

test("a number of two digits can be typed although its first digit is below the range", () => {
  const { field, type, heard } = draw();
  type("4");
  expect(field.value).toBe("4");
  type("45");
  act(() => vi.advanceTimersByTime(1_000));
  expect([field.value, heard.mock.lastCall]).toEqual(["45", [45]]);
});

// Below, above, empty and fractional: `Number("")` is 0 and so is raised to 10, while 30.6 is
// rounded to 31.
test.each([
  ["5", 10],
  ["500", 120],
  ["", 10],
  ["30.6", 31],
])("%j counts as %i at once, and the field says so when it is left", (text, value) => {
  const { field, type, heard } = draw();
  type(text);
  expect(heard.mock.lastCall).toEqual([value]);
  fireEvent.blur(field);
  expect(field.value).toBe(String(value));
});
