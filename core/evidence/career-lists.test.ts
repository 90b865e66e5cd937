/*
 * Checks that a corrected claim replaces its own list line and leaves alone a longer line that
 * starts with the same words.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { cardsOf } from "./cards";
import { withCards } from "./career-lists";
import { countedIds } from "./testing/facts";

test("a corrected card stands in its own line, and in no longer one that begins like it", () => {
  const lines = ["Trained four new colleagues", "Trained four new colleagues and wrote the rota"];
  const resume = readResume(
    ["Ann Lee", "Experience", "Baker, Okapi   2018 – 2021", ...lines.map((line) => `• ${line}`)].join("\n"),
  );
  const [first, ...others] = cardsOf({ resume }, countedIds());
  if (!first) throw new Error("two cards");
  const claim = "Trained five new colleagues";
  // Matched by mere containment, the second line would also be printed with the first card's
  // claim, which would then appear twice.
  expect(withCards(lines, [{ ...first, claim }, ...others])).toEqual([claim, lines[1]]);
});
