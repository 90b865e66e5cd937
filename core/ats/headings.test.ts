/*
 * Pins which section atsHeadingOf gives for a single line, and how atsSections spreads the lines
 * of a small résumé over its sections.
 */
import { expect, test } from "vitest";
import { atsHeadingOf, atsSections } from "./headings";

test("a heading is known in its usual wordings, a sentence is none", () => {
  // Near pairs show what decides: "Teaching experience" is a heading while the same words without
  // the capital are none, and "Skills 2020" fails by its two digits in a row.
  const cases: [line: string, key: string | null][] = [
    ["EXPERIENCE", "experience"],
    ["Work Experience:", "experience"],
    ["Work History (continued)", "experience"],
    ["Education & Certificates", "education"],
    ["Practical Data Skills", "skills"],
    ["■ Sprachen", "languages"],
    ["ประสบการณ์การทำงาน", "experience"],
    // As a PDF gives it whose font keeps its marks under codes of its own, and one that lost them.
    ["ประสบการณ\uf70e", "experience"],
    ["ประวตโดยยอ", "summary"],
    ["ประวัติการทำงาน", "experience"],
    ["ความสามารถพิเศษ", "skills"],
    ["Schul- und Berufsausbildung", "education"],
    ["Berufstätigkeit", "experience"],
    ["Personal Profile", "summary"],
    ["Teaching experience", "experience"],
    ["My skills", "skills"],
    ["My journey", null],
    ["Where I have worked", null],
    ["What I studied", null],
    ["What I bring", null],
    ["Tech Toolbox", null],
    ["taught practical data skills", null],
    ["teaching experience", null],
    ["Training a panel of eight tasters", null],
    ["Skills 2020", null],
    ["Experience that goes on for longer than forty-eight letters", null],
    ["+", null],
    ["&", null],
    ["(", null],
    ["", null],
  ];
  // Each result stays paired with its line, so that a failure shows the wording that went wrong.
  expect(cases.map(([line]) => [line, atsHeadingOf(line)])).toEqual(cases);
});

test("text before the first heading is the header; a repeated heading goes on with its section", () => {
  const lines = ["Mara Lindqvist", "", "Skills", "SQL", "Experience", "Analyst", " SKILLS ", "Python", "Education"];
  // The blank line is dropped, the spaces around " SKILLS " do not matter, and "Education" gets an
  // empty list although nothing follows it.
  expect(atsSections(lines)).toEqual({
    header: ["Mara Lindqvist"],
    skills: ["SQL", "Python"],
    experience: ["Analyst"],
    education: [],
  });
});
