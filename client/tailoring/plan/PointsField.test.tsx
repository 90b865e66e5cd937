/*
 * Checks the ticks of PointsField against the answer string it produces, with a host that feeds
 * each new answer back in.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { PointsField } from "./PointsField";

afterEach(cleanup);

const POINTS = [
  { text: "Baker, Kornhaus (2019 – today)", isProposed: true },
  { text: "Baked 200 loaves a night", isProposed: true },
  { text: "Drives a van", isProposed: false },
];

function Asked() {
  const [value, onChange] = useState("");
  return (
    <>
      <PointsField question="Which lines?" points={POINTS} {...{ value, onChange }} />
      <output>{value}</output>
    </>
  );
}

const press = (name: string) => fireEvent.click(screen.getByRole("checkbox", { name }));
const ticked = () => screen.getAllByRole<HTMLInputElement>("checkbox").map(({ checked }) => checked);

test("what is proposed is ticked until somebody chooses, in the order of the résumé, and nothing is a choice too", () => {
  render(<Asked />);
  expect(ticked()).toEqual([true, true, false]);
  press("Drives a van");
  press("Baked 200 loaves a night");
  // The van was ticked before the loaves were taken out, yet the answer follows the order of
  // POINTS, not that of the presses.
  expect(screen.getByRole("status").textContent).toBe("Baker, Kornhaus (2019 – today)\nDrives a van");
  press("Baker, Kornhaus (2019 – today)");
  press("Drives a van");
  expect(ticked()).toEqual([false, false, false]);
  // No ticks at all must not be saved as "", because an empty answer means nobody has chosen and
  // would bring the proposed ticks back.
  expect(screen.getByRole("status").textContent).not.toBe("");
});
