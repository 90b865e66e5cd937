/*
 * Checks the generated sample jobs as a whole, without a database: one set is built up front, and
 * both tests only read it. The first looks for gaps in the mix of trades and countries, the second
 * for pay below a country's minimum. Both collect the offending entries and expect none, so a
 * failure lists what is wrong.
 */
import { expect, test } from "vitest";
import { occupationOf } from "../../../core/trades/occupations";
import { COUNTRIES } from "./countries";
import { SAMPLE_JOBS } from "./feed";
import { sampleJobs } from "./jobs";

/**
 * Uses the same count as the real feed, because coverage depends on it: a smaller `SAMPLE_JOBS`
 * can leave a trade without an opening in some country. The fixed date keeps the day of the test
 * run out of the result.
 */
const jobs = [...sampleJobs(SAMPLE_JOBS, new Date("2025-01-15T12:00:00Z"))];

// Every trade is paired with every country, 34 trades times 4 countries, so 136 pairs must each
// occur at least once.
test("the trades that most people look for have openings in each of the larger countries", () => {
  // These must be spelled exactly as `occupationOf` names them, since they are compared as plain
  // strings. A comma after the last trade would stay attached to it, and that trade would never be
  // found.
  const everyday = `
    cleaner, housekeeper, kitchen porter, cook, waiter, barista, bartender, shop assistant, hairdresser, nanny, caretaker,
    security guard, waste collector, delivery driver, truck driver, postal worker, train driver, warehouse worker,
    production worker, bricklayer, plasterer, electrician, plumber, joiner, locksmith, tailor, vehicle technician,
    landscape gardener, animal keeper, nurse, care assistant, teaching assistant, teacher, office administrator`;
  // Titles are reduced to their occupation first, so differently worded titles count for the same
  // trade. A title without a known occupation becomes "undefined, Germany" or the like, which
  // matches no wanted pair and so does no harm.
  const open = new Set(jobs.map(({ title, country }) => `${occupationOf(title)?.name}, ${country}`));
  // The split also takes the line breaks and indentation after a comma, so the list can wrap
  // freely. "cleaner" turns into "cleaner, United Kingdom", "cleaner, United States" and so on,
  // the same form as in `open`.
  const wanted = everyday
    .trim()
    .split(/,\s+/)
    .flatMap((trade) =>
      ["United Kingdom", "United States", "Germany", "Thailand"].map((country) => `${trade}, ${country}`),
    );
  // Comparing the missing pairs with an empty list makes a failure print each gap, such as
  // "tailor, Thailand", instead of a bare false.
  expect(wanted.filter((job) => !open.has(job))).toEqual([]);
});

// Only the lower end of the pay range is compared, as the upper end says nothing about the least
// somebody may be offered.
test("nobody is offered less than the law allows", () => {
  // A country without `leastPay` gets 0, so no pay there can count as too low.
  const least = new Map(COUNTRIES.map(({ name, leastPay = 0 }) => [name, leastPay]));
  // Jobs without a stated minimum are passed over, and so are hourly ones, since the amounts are
  // compared without conversion and an hourly figure would look far too low. `leastPay` therefore
  // has to be in the same unit as the pay of the remaining jobs. Pay equal to the minimum passes:
  // with a minimum of 2,000, an offer of 2,000 is fine and 1,999 is reported.
  const tooLittle = jobs.filter(
    ({ salaryMin, per, country }) => salaryMin && per !== "hr" && salaryMin < (least.get(country) ?? 0),
  );
  // Mapping to titles keeps a failure readable: it names the underpaid jobs rather than printing
  // whole records.
  expect(tooLittle.map(({ title }) => title)).toEqual([]);
});
