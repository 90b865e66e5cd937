/*
 * Checks answeredLines with the last text of a sample copy as the line somebody told.
 */
import { expect, test } from "vitest";
import { asOwnLine } from "../../../core/evidence/own-line";
import { textsOfDoc } from "../../../core/writing/resume/texts";
import { runOf } from "../testing/records";
import { answeredLines } from "./answered-lines";

test("only what somebody has told and the original lacks is said to be new in the copy", () => {
  const run = runOf("copy");
  const told = textsOfDoc(run.doc).at(-1) ?? "";
  const answer = asOwnLine(told, "Baker, Korn und Kruste");
  // The answer given twice comes back once.
  expect(
    answeredLines(run, [answer, answer, asOwnLine("Ran a night shift that the copy leaves out"), "1 March"]),
  ).toEqual([told]);
  // Here the original holds the line too, between a bullet and a full stop, so nothing is new.
  expect(answeredLines({ ...run, originalText: `Mara Ellison\n• ${told}.` }, [answer])).toEqual([]);
});
