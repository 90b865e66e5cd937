import { expect } from "vitest";
import type { Print } from "../../contract/print";
import { readResume } from "../read";
import type { Reading } from "../reading";
import { unaccountedIn } from "./accounting";

/** Reads a print or a text whose lines end with ⏎, and holds that nothing of it is lost. */
export function readWhole(resume: string | Print): Reading {
  const reading = readResume(typeof resume === "string" ? resume.replaceAll("⏎", "\n") : resume);
  expect(unaccountedIn(reading)).toEqual([]);
  return reading;
}
