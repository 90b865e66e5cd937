import { expect, test } from "vitest";
import type { PdfTextItem } from "../print/pdf-lines";
import { printOf } from "../print/runs";
import { readResume } from "../read";

const text = (str: string, x: number, y: number, h = 10): PdfTextItem => ({
  str,
  transform: [h, 0, 0, h, x, y],
  width: str.length * 5,
});

/** A page with these rows below a letterhead; an empty one leaves space. */
function pageOf(...rows: (string | string[])[]) {
  const head = [text("Ann Lee", 40, 780, 24), text("ann@example.com", 40, 755)];
  const body = rows.flatMap((row, at) =>
    [row].flat().flatMap((str, column) => (str ? text(str, 40 + 110 * column, 720 - 12 * at) : [])),
  );
  return readResume(printOf([[...head, ...body]]) ?? []);
}

const setIn = (...rows: (string | string[])[]) =>
  pageOf(...rows).layout?.map(({ heading, items }) => [heading.text, ...items.map((item) => item.text)]);

test("a list stands line by line: a ticket in capitals heads nothing, and a date belongs to the line above", () => {
  expect(
    setIn("SKILLS", "", "Pruning", "", "", "TICKETS", "", "Chainsaw, 2017", "EWP", "Growsafe", "May 2022 to May 2025"),
  ).toEqual([
    ["SKILLS", "Pruning"],
    ["TICKETS", "Chainsaw, 2017", "EWP", "Growsafe, May 2022 to May 2025"],
  ]);
});

test("what a row says is one item: each mark under its head, and all classes of a licence", () => {
  const grid = [
    ["", "Listening", "Reading", "Writing"],
    ["English", "B1", "A2", "A1"],
  ];
  expect(setIn("LANGUAGES", "", ...grid, "", "", "LICENCES", "", "Driving: B | C")).toEqual([
    ["LANGUAGES", "English: Listening B1, Reading A2, Writing A1"],
    ["LICENCES", "Driving: B, C"],
  ]);
});

test("what stands under a referee's name belongs to the referee", () => {
  const referees = [
    ["Mr Juma", "", "", "Mrs Achieng"],
    ["Manager", "", "", "Lecturer"],
    ["0700 000 391", "", "", "achieng@example.org"],
  ];
  const { person, sections } = pageOf("SKILLS", "", "Customs", "", "", "REFEREES", "", ...referees);
  expect(person.details.map((detail) => detail.text)).toEqual(["ann@example.com"]);
  expect(
    sections
      .at(-1)
      ?.lines.map((line) => line.text)
      .join("\n"),
  ).toContain("achieng@example.org");
});
