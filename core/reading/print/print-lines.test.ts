import { expect, test } from "vitest";
import type { PdfTextItem } from "../pdf-lines";
import { textInReadingOrder } from "./columns";

const text = (str: string, x: number, y: number, h = 10): PdfTextItem => ({
  str,
  transform: [h, 0, 0, h, x, y],
  width: str.length * 5,
});

const column = (texts: readonly string[], x: number, leading: number) =>
  texts.map((str, at) => text(str, x, 700 - at * leading));

const several = (word: string) => [..."abcdefg"].map((letter) => `${word} ${letter}`);
const linesOf = (...pages: PdfTextItem[][]) => textInReadingOrder(pages).split("\n");

test("each column is read to its end, through all pages, and the one with the name first", () => {
  const first = [
    text("Ann Lee", 250, 730, 24),
    ...column(several("job"), 250, 14),
    ...column(several("skill"), 40, 17),
  ];
  const second = [text("last job", 250, 700), text("last skill", 40, 700)];
  expect(linesOf(first, second)).toEqual(["Ann Lee", ...several("job"), "last job", ...several("skill"), "last skill"]);
});

test("dates stay beside their jobs, and a heading in the margin goes above its section", () => {
  const years = several("").map((_, at) => `${2010 + at} – ${2011 + at}`);
  expect(linesOf([...column(years, 40, 14), ...column(several("job"), 250, 14)])[1]).toBe("2011 – 2012   job b");

  const margin = [text("Experience", 40, 700), text("Skills", 40, 700 - 5 * 14)];
  const jobs = several("job");
  expect(linesOf([...margin, ...column(jobs, 250, 14)])).toEqual([
    "Experience",
    ...jobs.slice(0, 5),
    "Skills",
    ...jobs.slice(5),
  ]);
  expect(linesOf([])).toEqual([""]);
});
