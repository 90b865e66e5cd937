/*
 * Headings with a slip still get their kind from knownHeading, while real words that merely look
 * like a listed one must give null.
 */
import { expect, test } from "vitest";
import { knownHeading } from "./heading-words";

test.each([
  ["Kentnisse", "skills"],
  ["Sprachkentnisse", "languages"],
  ["Work Experiance", "experience"],
  ["Eductaion", "education"],
  ["Refrences", "references"],
  ["Berufserfarung", "experience"],
  // These are words of their own.
  ["Sprechen", null],
  ["Schilling", null],
  ["Ausstellungen", null],
  ["Hochschullehrgang Freizeitpädagogik", null],
])("%s is a heading for %s", (text, kind) => expect(knownHeading(text)).toBe(kind));
