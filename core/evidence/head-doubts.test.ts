/*
 * Checks which doubts doubtsOfJobs raises about jobs that may have been read wrongly. The readings
 * are put together by hand: readResume("") gives the base, and each test spreads its own lines,
 * roles and headings over it. The numbers in from are indexes into that test's lines, so the two
 * must be changed together. Results are pairs of an entry and its doubts in the order of the
 * roles, and the order of the doubts counts as well.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { doubtsOfJobs } from "./head-doubts";

const ROLE = { title: "Buyer", organisation: "Okapi Foods", place: "", notes: [], lines: [], doubts: [], from: [1] };
const year = (y: number) => ({ y, m: null, present: false as const });
const period = { written: "2016 – 2020", start: year(2016), end: year(2020) };
const JOB = { ...ROLE, period };

test.each([
  ["a past job without its title", { title: "" }, ["title"]],
  ["one without its employer", { organisation: "" }, ["organisation"]],
  ["who works for themselves has none", { title: "Freelance Buyer", organisation: "" }, []],
  ["a point taken for a title", { title: "Trained five planners in Leeds." }, ["torn"]],
  ["the title among the notes", { title: "Nightjar House", notes: ["Buyer"] }, ["torn"]],
  ["two points in one", { lines: [{ text: "Wrote the rules for 30 shops Trained two buyers", from: [2] }] }, ["lines"]],
  ["an earlier job among the points", { lines: [{ text: "Before 98: Packer at Nightjar", from: [2] }] }, ["several"]],
  ["work where the employer should stand", { organisation: "Planting plans" }, ["torn"]],
  ["an employer in the title", { title: "Buyer Nightjar Foods Ltd", organisation: "Till work" }, ["torn"]],
  ["another time among the points", { lines: [{ text: "Packer, Nightjar (2009 – 2012)", from: [2] }] }, ["several"]],
  ["work that Thai names by what is done", { title: "ขับแท็กซี่" }, []],
  ["the town behind the firm", { organisation: "Okapi Foods GmbH Kassel" }, ["torn"]],
  ["two times in one", { period: { ...period, written: "2012 – 2014 and 2016 – 2020" } }, ["several"]],
  ["years long gone are no other job", { lines: [{ text: "Sorted letters of 1868 – 1934", from: [2] }] }, []],
  ["a point that tells of no work", { lines: [{ text: "28,000", from: [2] }] }, ["lines"]],
  ["a course of study among the jobs", { title: "Diploma in Buying", organisation: "Okapi College" }, ["section"]],
  ["nothing", { lines: [{ text: "Chose suppliers", from: [2] }] }, []],
])("what may have gone wrong in reading: %s", (_, change, doubts) => {
  const reading = readResume("");
  // Index 1 is the head that JOB points at, index 2 the line that the rows give as the source of a
  // point.
  const lines = ["Experience", "2016 – 2020 Buyer, Okapi Foods", "…"];
  // With a single role, comparing it with other jobs finds nothing: one of one is not below the
  // share of 0.4 that fewOf asks for. So the rows test the signs of the entry itself.
  const [found] = doubtsOfJobs({ ...reading, lines, roles: [{ ...JOB, ...change }] });
  expect(found?.[1]).toEqual(doubts);
});

test("a line between two jobs that belongs to neither, and a second time in a head", () => {
  const reading = readResume("");
  const lines = [
    "2016 – 2020 Buyer, Okapi Foods",
    "Nightjar",
    "Packer, Okapi Foods (2010 – 2012) and Tapir Foods (2014 – 2016)",
  ];
  const packer = { ...JOB, title: "Packer", from: [2], period: { ...period, start: year(2014), end: year(2016) } };
  const found = doubtsOfJobs({ ...reading, lines, roles: [{ ...JOB, from: [0] }, packer] });
  expect(found.map(([, doubts]) => doubts)).toEqual([["lines"], ["several"]]);
});

test("jobs for others within the time of the one above may be its projects; two posts with one employer are none", () => {
  const reading = readResume("");
  const within = (organisation: string, y: number, at: number) => ({
    ...JOB,
    organisation,
    from: [at],
    period: { ...period, start: year(y), end: year(y) },
  });
  const lines = ["2016 – 2020 Buyer", "2019 Buyer", "2018 Buyer"];
  const doubtsBelow = (...employers: string[]) => {
    const roles = employers.map((employer, at) => within(employer, 2019 - at, at + 1));
    return doubtsOfJobs({ ...reading, lines, roles: [{ ...JOB, from: [0] }, ...roles] }).map(([, doubts]) => doubts);
  };
  expect(doubtsBelow("Nightjar Water", "Tapir Steel")).toEqual([["lines"], ["section"], ["section"]]);
  // The first job with the same employer ends the run of possible projects at once, so none are
  // left.
  expect(doubtsBelow("Okapi Foods", "Okapi Foods")).toEqual([[], [], []]);
});

test("a job without an employer where the others name one, and one below which a strange heading took others away", () => {
  const reading = readResume("");
  const alone = { ...JOB, title: "Self-employed with a kiosk", organisation: "", from: [3] };
  const heading = { kind: "other" as const, text: "Results", from: [4] };
  const sections = [{ heading, lines: [], entries: [{ ...JOB, organisation: "Tapir Foods Ltd", from: [5] }] }];
  const lines = [
    "Experience",
    "Buyer, Okapi Foods",
    "Buyer, Okapi Foods",
    "Self-employed with a kiosk",
    "Results",
    "Buyer",
  ];
  // It takes three jobs: one without an employer is fewer than 0.4 × 3 = 1.2, but would not be
  // fewer than 0.4 × 2 = 0.8.
  const roles = [JOB, { ...JOB, from: [2] }, alone];
  const found = doubtsOfJobs({ ...reading, lines, roles, headings: [heading], sections });
  expect(found.map(([, doubts]) => doubts)).toEqual([[], [], ["organisation", "lines"]]);
});

test("a time below the work that nothing read accounts for was a job's, a course's was none", () => {
  const reading = readResume("");
  const headings = [
    { kind: "experience" as const, text: "Work", from: [0] },
    { kind: "skills" as const, text: "Tools", from: [2] },
    { kind: "education" as const, text: "School", from: [4] },
  ];
  // The school's range stands there in both calls and raises no doubt; only the text below "Tools"
  // changes the outcome.
  const doubtsWith = (tools: string, school: string) => {
    const lines = ["Work", "2016 – 2020 Buyer, Okapi Foods", "Tools", tools, "School", school];
    const furniture = [{ text: tools, from: [3] }];
    return doubtsOfJobs({ ...reading, lines, headings, furniture, roles: [JOB] }).map(([, doubts]) => doubts);
  };
  expect(doubtsWith("2011 – 2015", "2008 – 2011")).toEqual([["lines"]]);
  expect(doubtsWith("Excel", "2008 – 2011")).toEqual([[]]);
});
