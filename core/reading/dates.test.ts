/*
 * Runs datesIn over periods as people write them in several languages, and withMonths over years
 * and months that stand on separate lines. The expected strings double as a list of the supported
 * forms.
 */
import { expect, test } from "vitest";
import { atsFormatDate } from "../text/dates";
import { datesIn, withMonths } from "./dates";

// Each expected string is the start and the end of what was found. A single date gives the same
// one twice, two separate periods would give four, and an empty string means that nothing may be
// found. In "01/09/2019 – 15/04/2020" the first month stays open, because either number could be
// it, while 15 can only be a day.
test.each([
  ["2016–19", "2016 2019"],
  ["2016-09", "09/2016 09/2016"],
  ["2016-09 − 2018-03", "09/2016 03/2018"],
  ["2022-04-15 —", "04/2022 Present"],
  ["Apr 18 - Jun 21", "04/2018 06/2021"],
  ["Jun – Aug 2019", "06/2019 08/2019"],
  ["Sept. ’17 to date", "09/2017 Present"],
  ["Aug. 2014 - Exp. Apr. 2016", "08/2014 04/2016"],
  ["2022 Jan. – 2022 Dec.", "01/2022 12/2022"],
  ["2018 (Feb–Aug)", "02/2018 08/2018"],
  ["January – April, 2018 to 2021", "2018 2021"],
  ["Feb – May, 2015, 2016 and 2017", "02/2015 2017"],
  ["Summer 2017", "2017 2017"],
  ["Sommer 2018 + 2019", "2018 2019"],
  ["Winter 17/18, 18/19, 19/20", "2017 2020"],
  ["Sommer 18 und 19", "2018 2019"],
  ["summers 2018 and 2019, 20 hours", "2018 2019"],
  ["Wintersaison 2018/19", "2018 2019"],
  ["autumns of 2009, 2010 and 2011", "2009 2011"],
  ["ฤดูหนาว 61/62 และ 62/63", "2018 2020"],
  ["Term 3 2016 – Term 1 2017", "2016 2017"],
  ["Seasons 2008–2012", "2008 2012"],
  ["Winter 2011/12 bis heute", "2011 Present"],
  ["2015/16 bis dato", "2015 Present"],
  ["2017 / 06", "06/2017 06/2017"],
  ["2016 2019", "2016 2019"],
  ["seit 01.03.2021", "03/2021 Present"],
  ["01/09/2019 – 15/04/2020", "2019 04/2020"],
  ["ม.ค. 2562 – ปัจจุบัน", "01/2019 Present"],
  ["เม.ย. - ก.ย. 63", "04/2020 09/2020"],
  ["SAP2000, $2019 and 12019 units on May 12", ""],
])("%s", (text, ends) => {
  const found = datesIn(text).flatMap(({ period }) => [period.start, period.end].map(atsFormatDate));
  expect(found.join(" ")).toBe(ends);
});

// The last row has no month below the year, so nothing may be joined.
test.each([
  ["2015 – 2019", "(Mar – May)", "Mar 2015 – May 2019"],
  ["2014", "März – Oktober", "März 2014 – Oktober 2014"],
  ["2021 – heute", "März –", "März 2021 – heute"],
  ["2014", "Ulm", undefined],
])("%s above %s", (years, months, dates) => {
  expect(withMonths(years, months)).toBe(dates);
});
