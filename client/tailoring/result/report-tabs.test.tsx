/*
 * Renders ChangedTab with the career confirmed, not confirmed and undefined, and looks for the
 * sentence that belongs to each.
 */
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { runOf } from "../testing/records";
import { ChangedTab } from "./report-tabs";

// Without this, sentences of an earlier case would still be found in the next.
afterEach(cleanup);

const MATCHES = "Every employer, title and date matches your original resume.";

test.each([
  [true, true],
  [false, false],
  [undefined, false],
])("a copy matches the original only where its owner has confirmed the career: %s", (isCareerConfirmed, isSaid) => {
  render(
    <ChangedTab run={{ ...runOf("1"), ...(isCareerConfirmed !== undefined && { isCareerConfirmed }) }} letter="" />,
  );
  expect(screen.queryByText(MATCHES) !== null).toBe(isSaid);
  // The two sentences exclude each other.
  expect(screen.queryByText(/^Please compare every employer/) !== null).toBe(!isSaid);
});
