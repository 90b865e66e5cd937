/*
 * Checks the date helpers by round trip: text is parsed and printed again, so one comparison
 * covers reading and output. Ranges are tested both as a whole value given to `atsParseRange` and
 * as matches of `ATS_RANGE` in running text.
 */
import { expect, test } from "vitest";
import { ATS_RANGE, atsFormatDate, atsParseDate, atsParseRange } from "./dates";

test("dates are read in every usual form and printed in one", () => {
  // A two-digit Thai year first gets 2500 added: "ธ.ค. 61" is 2561, printed as 2018. "Marathon"
  // passes as March because an unknown word is cut to four, then three letters. An empty right
  // side means the parser gave null, as for month 13.
  const cases: [written: string, printed: string][] = [
    ["03/2021", "03/2021"],
    ["3/2021", "03/2021"],
    ["2021-03", "03/2021"],
    ["2021.03", "03/2021"],
    ["Mar 2021", "03/2021"],
    ["mar. 2021", "03/2021"],
    ["März 2021", "03/2021"],
    ["Maerz 2021", "03/2021"],
    ["Sept. 2016", "09/2016"],
    ["Januar 2020", "01/2020"],
    ["January 2020", "01/2020"],
    ["Marathon 2020", "03/2020"],
    ["2018", "2018"],
    ["bis heute", "Present"],
    ["ปัจจุบัน", "Present"],
    ["มีนาคม 2563", "03/2020"],
    ["1 ม.ค. 2562", "01/2019"],
    ["ธ.ค. 61", "12/2018"],
    ["06/2559", "06/2016"],
    ["พ.ศ. 2555", "2012"],
    ["Mrz. 2021", "03/2021"],
    ["février 2019", "02/2019"],
    ["15.03.2021", "03/2021"],
    ["13/2021", ""],
    ["Spring 2020", ""],
    ["1850", ""],
    ["Present 2020", ""],
    ["", ""],
  ];
  expect(cases.map(([written]) => [written, atsFormatDate(atsParseDate(written))])).toEqual(cases);
});

test("ranges are read from their first and last date", () => {
  const printed = (text: string) => {
    const range = atsParseRange(text);
    return range && [atsFormatDate(range.start), atsFormatDate(range.end)];
  };
  expect(printed("Sep 2016 - 2018")).toEqual(["09/2016", "2018"]);
  expect(printed("03/2021 to Present")).toEqual(["03/2021", "Present"]);
  expect(printed("2019")).toEqual(["2019", ""]);
  // Hyphens inside dates become slashes before the split, giving "03/2021 – 05/2022"; otherwise
  // the text would fall into four parts.
  expect(printed("2021-03 – 2022-05")).toEqual(["03/2021", "05/2022"]);
  expect(printed("03-2021 - 05-2022")).toEqual(["03/2021", "05/2022"]);
  expect(printed("2019-2021")).toEqual(["2019", "2021"]);
  expect(printed("Present – 2020")).toBeNull();
  expect(printed("")).toBeNull();
});

test("ranges are found inside text, with the longest word for their end", () => {
  const text = "Buyer 03/2019 – currently, before that Oct 2015 bis 12/2018, 2010 until 2014 and 2008 – Datenanalyst";
  expect([...text.matchAll(ATS_RANGE)].map(([, start, end]) => [start, end])).toEqual([
    ["03/2019", "currently"],
    ["Oct 2015", "12/2018"],
    ["2010", "2014"],
  ]);
  // The phone number is skipped because "0-" stands before 2551, and the boxes because a unit
  // follows 2550.
  const thai =
    "นักบัญชี มีนาคม 2563 – ปัจจุบัน, มิ.ย. 2559 ถึง ก.พ. 2563, 2555-2559; call 0-2551-2563, packed 2500 - 2550 boxes";
  expect([...thai.matchAll(ATS_RANGE)].map(([, start, end]) => [start, end])).toEqual([
    ["มีนาคม 2563", "ปัจจุบัน"],
    ["มิ.ย. 2559", "ก.พ. 2563"],
    ["2555", "2559"],
  ]);
});
