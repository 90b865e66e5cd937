/*
 * Checks how descriptionParts sorts a posting's lines, first with known English headings, then
 * with headings recognised by their place above a list.
 */
import { expect, test } from "vitest";
import { descriptionParts } from "./description";

test("a posting becomes headings, bullets and paragraphs", () => {
  expect(descriptionParts("About the job\n\nRequirements\n• Patience\n- A van licence\nWhat you’ll do\nBake.")).toEqual(
    [
      { kind: "heading", text: "Requirements" },
      { kind: "bullet", text: "Patience" },
      { kind: "bullet", text: "A van licence" },
      { kind: "heading", text: "What you’ll do" },
      { kind: "text", text: "Bake." },
    ],
  );
  // None of these is a listed heading; the bullet below makes them one. "Bis bald" is just as
  // short but has no bullet after it.
  const headings = ["Ihre Aufgaben", "Das bringen Sie mit:", "หน้าที่ความรับผิดชอบ"];
  const parts = descriptionParts(`Wir backen.\n${headings.map((text) => `${text}\n• Brot`).join("\n")}\nBis bald`);
  expect(parts.filter(({ kind }) => kind === "heading").map(({ text }) => text)).toEqual(headings);
});
