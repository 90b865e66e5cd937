/*
 * Checks the texts that leave the app: the CSV string, the PDF's definition and the file name. The
 * picks come from one builder that lays a test's own fields over a default job. The PDF is
 * compared as JSON of its definition, so no bytes are rendered.
 */
import { expect, test } from "vitest";
import type { JobRecord } from "../../../../core/contract/jobs";
import { jobCalled, matchOf } from "../../../ats/testing/backend-double";
import type { MarkedPick } from "../panel/use-marks";
import { picksCsv } from "./csv";
import { exportName } from "./list";
import { picksPdf } from "./pdf";

/**
 * `job` is spread last, so a test's fields win over the defaults.
 */
const pickOf = (job: Partial<JobRecord>): MarkedPick => ({
  job: { ...jobCalled("1", "Nurse"), ...job },
  match: { ...matchOf(81), matchedSkills: ["Care", "Triage"], whyMatches: ['You "lead".', "Same town."] },
  mark: { tailored: false, applied: true, appliedOn: null },
  fav: false,
});

test("the CSV file is one that spreadsheets read", () => {
  const pick = pickOf({ company: "Clinic, Ltd", location: "Köln", posted: 36, url: "https://jobs.example/1" });
  expect(picksCsv([pick]).split("\r\n")).toEqual([
    '\ufeff"Rank","Match %","Title","Company","Location","Posted","Matched skills","Missing skills","Why it fits","Tailored","Applied","Link"',
    '"1","81","Nurse","Clinic, Ltd","Köln","2 d ago","Care; Triage","","You ""lead"". Same town.","","yes","https://jobs.example/1"',
  ]);
  // Without the `m` flag `$` means the end of the whole text, so this also shows that Note is the
  // last column and that no line break follows it.
  expect(picksCsv([pickOf({ sample: true })])).toMatch(/"Note"\r\n.*invented\."$/);
});

// The title is a middle column, hence the commas on both sides. `\t=1` covers a sign that follows
// white space.
test.each(["=cmd|' /c calc'!A1", "+1+1", "-2+3", "@SUM(A1)", "\t=1"])("the title %j is no formula", (title) => {
  expect(picksCsv([pickOf({ title })])).toContain(`,"'${title}",`);
});

test("the PDF links to postings on the web, and says when its jobs are invented", () => {
  const written = (job: Partial<JobRecord>) =>
    JSON.stringify(picksPdf({ target: { title: "Nurse", place: "" }, source: "all", picks: [pickOf(job)] }));
  expect(written({ url: "https://jobs.example/1" })).toContain('"link":"https:');
  const invented = written({ url: "https://jobs.example/1", sample: true });
  expect(invented).toContain("invented");
  expect(invented).not.toContain('"link"');
  // An address that is not a web address gives no link, and a job that is no sample gives no note.
  expect(written({ url: "javascript:alert(1)" })).not.toMatch(/invented|"link"/);
});

// The closing bracket turns into a hyphen and the place brings its own, hence the two before
// `berlin`. An empty place adds nothing.
test.each([
  ["Senior Engineer (m/w/d)", "Berlin", "jobs-senior-engineer-m-w-d--berlin"],
  ["นักบัญชี", "", "jobs-นักบัญชี"],
])("%s in %j is saved as %s", (title, place, name) => {
  expect(exportName({ title, place })).toBe(name);
});
