/*
 * Checks that people are shown jobs they could really do, first on the matching functions alone
 * and then through the backend's own routes. The first half reads sample postings once, builds a
 * profile from each test résumé, either by parsing its text or from known fields, and looks at the
 * ten closest jobs. The second half fills a test database and sends requests for searching,
 * ranking and matching. One fixed day is used throughout, so results do not change with the
 * calendar.
 */
import { readdirSync, readFileSync } from "node:fs";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { atsProfileFromText } from "../../core/ats/profile/profile";
import type { AtsModeReply } from "../../core/contract/actions/ats-modes";
import type { AtsProfile } from "../../core/contract/ats";
import type { JobFeedPage, JobMatch } from "../../core/contract/jobs";
import { outlookOf } from "../../core/jobs/match/match-job";
import { readPerson } from "../../core/jobs/match/person";
import { readPosting } from "../../core/jobs/match/posting";
import { skillOf } from "../../core/trades/skills/vocabulary";
import pictured from "../../e2e/resumes/expected.json";
import { matchesOf } from "../store/job-matches";
import { type TestBackend, testBackend } from "../testing/backend";
import { fillFeed, SAMPLE_JOBS } from "./samples/feed";
import { sampleJobs } from "./samples/jobs";

const TODAY = new Date("2025-01-15T12:00:00Z");
/**
 * Read once and shared by the tests below, which must not change it. The spread adds `desc`, the
 * name under which the posting reader gets the description.
 */
const postings = [...sampleJobs(SAMPLE_JOBS, TODAY)].map((job) => readPosting({ ...job, desc: job.description }));

const WRITTEN = new URL("../../core/ats/testing/resumes/", import.meta.url);

/** A profile with the fields that are known of a test résumé in the walks. */
function knownProfile(name: keyof typeof pictured): AtsProfile {
  // Not every entry in the JSON has titles. The check also narrows the type, so the fields below
  // can be read; an entry without them stops the test with its name.
  const known = pictured[name];
  if (!("titles" in known)) throw new Error(`Nothing is known of ${name}`);
  // Titles, companies and dates belong together by index, so the three lists in the JSON must keep
  // the same order. A missing company becomes an empty string.
  const workHistory = known.titles.map((title, i) => {
    // The separator is an en dash with a space on each side: "2019 – 2022" gives both dates, while
    // "2019" alone or "2019-2022" lands whole in startDate and leaves endDate empty.
    const [startDate = "", endDate = ""] = (known.dates[i] ?? "").split(" – ");
    return { title, company: known.companies[i] ?? "", startDate, endDate, details: [] };
  });
  // Parsing an empty text yields a complete profile for the fields not listed here. The spread
  // comes first so that the known values replace its own.
  return {
    ...atsProfileFromText("", { fileName: name }),
    name: known.name,
    headline: known.headline,
    location: known.location,
    languages: known.languages,
    skills: known.skills,
    jobTitles: known.titles,
    years: known.years,
    workHistory,
    seniority: known.seniority as AtsProfile["seniority"],
    education: known.degrees.map((degree) => ({ degree, school: "", startDate: "", endDate: "" })),
  };
}

/** `canDo` begins with the person's own trade; neighbouring ones at home may come before their own abroad. */
function expectTenBest(canDo: readonly string[], profile: AtsProfile, text = ""): void {
  const person = readPerson(profile, text, TODAY);
  // `map` builds a new array, so sorting leaves the shared postings in their order. Equal
  // closeness keeps that order too, as the sort is stable.
  const best = postings
    .map((posting) => ({ posting, closeness: outlookOf(person, posting).closeness }))
    .sort((a, b) => b.closeness - a.closeness)
    .slice(0, 10)
    .map(({ posting }) => posting.occupation?.name ?? posting.job.title);
  // Comparing the unsuitable jobs with an empty list makes a failure print their names, where a
  // plain true or false would not.
  expect(best.filter((job) => !canDo.includes(job))).toEqual([]);
  expect(best).toContain(canDo[0]);
}

const OPERATIONS = ["supply chain planner", "warehouse worker", "customer adviser"];
/**
 * The first name in each list has to turn up among the ten best; the others are merely allowed.
 * Names are those of occupations, or a posting's title where no occupation was recognised.
 */
const CAN_DO = new Map([
  ["bangkok-english.txt", ["accountant", "bookkeeper", "auditor", "payroll specialist", "financial analyst"]],
  ["bullets-apart.txt", ["project manager", "site manager", "product manager"]],
  ["care-german.txt", ["geriatric nurse", "nurse", "nursing assistant"]],
  ["european-form.txt", ["waiter", "bartender", "barista", "receptionist", "shop assistant"]],
  [
    "functional.txt",
    ["office administrator", "executive assistant", "medical assistant", "receptionist", "customer adviser"],
  ],
  ["german-modern.txt", ["marketing manager", "editor"]],
  ["german-months.txt", ["doctor"]],
  ["heading-column.txt", OPERATIONS],
  ["left-column-apart.txt", OPERATIONS],
  ["network-export.txt", ["supply chain planner", "warehouse worker"]],
  ["no-headings.txt", ["cook", "baker"]],
  ["one-company.txt", ["software engineer", "platform engineer", "software tester"]],
  ["pipes.txt", ["data scientist", "data analyst"]],
  ["right-column-apart.txt", OPERATIONS],
  ["right-sidebar.txt", ["financial analyst", "accountant", "credit analyst", "auditor", "data analyst"]],
  ["shop-uk.txt", ["shop assistant", "waiter", "barista", "customer adviser"]],
  ["software-us.txt", ["software engineer", "platform engineer", "data scientist"]],
  ["spaced-headings.txt", ["graphic designer", "ux designer", "marketing manager"]],
  ["student.txt", ["researcher", "laboratory technician", "data scientist", "data analyst"]],
  ["thai-common.txt", ["software engineer", "platform engineer", "software tester"]],
  ["thai-labels.txt", ["accountant", "bookkeeper", "auditor", "payroll specialist", "financial analyst"]],
  ["title-then-line.txt", ["receptionist", "hotel porter", "waiter", "office administrator", "customer adviser"]],
  ["trades.txt", ["electrician", "electrical engineer"]],
]);

/**
 * Each text file in the folder becomes a test of its own. One without an entry in the map gets an
 * empty list and fails, so a new résumé needs its jobs written down.
 */
const writtenResumes = readdirSync(WRITTEN).filter((name) => name.endsWith(".txt"));

test.each(writtenResumes)("the ten best jobs for %s are work its owner can do", (name) => {
  const text = readFileSync(new URL(name, WRITTEN), "utf8");
  expectTenBest(CAN_DO.get(name) ?? [], atsProfileFromText(text, { today: TODAY }), text);
});

// These résumés are not parsed here: their known fields make the profile and the text stays empty,
// so a failure points to the matching and not to reading the file.
test.each<[resume: keyof typeof pictured, canDo: string[]]>([
  ["two-column.pdf", ["product manager", "project manager", "ux designer"]],
  ["table.pdf", ["nurse", "geriatric nurse", "care assistant"]],
  [
    "scan.pdf",
    ["warehouse worker", "supply chain planner", "logistics coordinator", "production worker", "delivery driver"],
  ],
  ["right-to-left-name.pdf", ["civil engineer", "site manager", "project manager"]],
  ["german.pdf", ["accountant", "bookkeeper", "tax clerk", "payroll specialist", "auditor", "financial analyst"]],
  ["thai.pdf", ["marketing manager"]],
  ["academic.pdf", ["lecturer", "researcher", "data scientist", "data analyst", "laboratory technician"]],
  ["designer.pdf", ["ux designer", "graphic designer"]],
  ["word-processor.pdf", ["salesperson", "car salesperson", "customer adviser"]],
  ["plain.txt", ["customer adviser", "office administrator"]],
  ["word.docx", ["hr adviser", "payroll specialist"]],
])("the ten best jobs for the owner of %s are work they can do", (name, canDo) => {
  expectTenBest(canDo, knownProfile(name));
});

test("sample postings name skills that the vocabulary knows", () => {
  const unknown = postings.flatMap(({ job }) => job.skills).filter((skill) => !skillOf(skill));
  expect([...new Set(unknown)]).toEqual([]);
});

let backend: TestBackend;
// The clock is set before the feed is filled, so the backend and its 800 jobs agree on the day.
// Filling gets up to 30 seconds.
beforeAll(async () => {
  backend = await testBackend();
  backend.clock.now = TODAY;
  await fillFeed(backend.services.database, 800, TODAY);
}, 30_000);
afterAll(() => backend.services.database.close());

test("a résumé's own words find jobs, ranking orders them, and every one is scored and kept for its owner", async () => {
  const ownerKey = "u_scoring1";
  // Sends one mode with the same owner and run each time, and expects 200 before the body is read.
  const ask = async <Reply>(mode: string, fields: object): Promise<Reply> => {
    const reply = await backend.app.request("/functions/v1/merkavo-ats", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ mode, ownerKey, runId: "run-1", ...fields }),
    });
    expect(reply.status).toBe(200);
    return reply.json();
  };
  const profile = knownProfile("german.pdf");
  const query = new URLSearchParams({ q: profile.headline, limit: "50", runId: "run-1" });
  const found: JobFeedPage = await (await backend.app.request(`/functions/v1/merkavo-jobs?${query}`)).json();
  const titles = found.jobs.map(({ title }) => title).join();
  // A German headline must also find English and Thai titles. "uchhalt" lacks its first letter so
  // that it fits both "Buchhalter" and "Finanzbuchhalter".
  for (const title of ["uchhalt", "Accountant", "บัญชี"]) expect(titles).toContain(title);

  const { ranked } = await ask<AtsModeReply<"rank">>("rank", { profile, jobs: found.jobs });
  // The reply must hold the same ids in the same order as sent, with none lost or doubled.
  expect(ranked.map(({ id }) => id)).toEqual(found.jobs.map(({ id }) => id));
  // This job is the person's own and not from the feed, so its score can rest only on what the
  // request carries.
  const own = { id: "own-1", title: "Sales Manager", skills: ["CRM"], desc: "You sell pumps to the trade." };
  const { matchesById } = await ask<AtsModeReply<"match">>("match", {
    profile,
    jobs: [...found.jobs.slice(0, 3), own],
  });
  expect(Object.keys(matchesById)).toHaveLength(4);
  // The stored match must equal the one in the reply, and another owner asking for the same id
  // gets nothing.
  const kept = await matchesOf(backend.services.database, ownerKey, ["own-1"]);
  expect(kept.get("own-1")).toEqual(matchesById["own-1"] satisfies JobMatch | undefined);
  expect((await matchesOf(backend.services.database, "u_another1", ["own-1"])).size).toBe(0);
});

test("a match that had to wait too long is not blamed on its jobs", async () => {
  // The signal has already been aborted, so the time limit is over at once and the test need not
  // wait.
  const clock = vi.spyOn(AbortSignal, "timeout").mockReturnValue(AbortSignal.abort());
  const reply = await backend.app.request("/functions/v1/merkavo-ats", {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({
      mode: "match",
      ownerKey: "u_scoring2",
      profile: knownProfile("german.pdf"),
      jobs: [{ id: "own-1", title: "Buyer", desc: "" }],
    }),
  });
  // Restored before the expectations, so a failing one cannot leave later tests with the false
  // clock.
  clock.mockRestore();
  expect(reply.status).toBe(503);
  expect(await reply.json()).toEqual({ error: "Too much is going on just now. Try again in a moment." });
});
