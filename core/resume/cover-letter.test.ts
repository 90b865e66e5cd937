import { expect, test } from "vitest";
import { rtSampleDoc } from "../pages/catalogue/sample-document";
import { tlWithCoverLetter } from "./cover-letter";

test("a letter of more paragraphs than its section holds loses none of them", () => {
  const letter = `${"A paragraph.\n\n".repeat(20)}Kind regards\nMara Ellison`;
  const [section] = tlWithCoverLetter(rtSampleDoc(), letter).sections;
  const items = section?.type === "text" ? section.items : [];
  expect(items).toHaveLength(14);
  expect(items.join("\n\n")).toBe(letter);
});
