import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsProfileFromText } from "../../core/ats/profile/profile";
import { skillOf } from "../../core/ats/profile/vocabulary";
import type { AtsProfile } from "../../core/contract/ats";
import type { JobFeedPage, JobMatch, MatchJobsReply, RankJobsReply } from "../../core/contract/jobs";
import { closenessOf, matchJob } from "../../core/jobs/match/match-job";
import { readPerson } from "../../core/jobs/match/person";
import { readPosting } from "../../core/jobs/match/posting";
import pictured from "../../e2e/resumes/expected.json";
import { fillFeed } from "../samples/feed";
import { sampleJobs } from "../samples/jobs";
import { matchesOf } from "../store/job-matches";
import { type TestBackend, testBackend } from "../test-services";

const TODAY = new Date("2025-01-15T12:00:00Z");
const JOBS = 2_400;
const postings = [...sampleJobs(JOBS, TODAY)].map((job) => readPosting({ ...job, desc: job.description }));

const writtenResume = (name: string) =>
  readFileSync(fileURLToPath(new URL(`../../core/ats/fixtures/resumes/${name}`, import.meta.url)), "utf8");

/** A profile with the fields that are known of a test résumé in the walks. */
function knownProfile(name: keyof typeof pictured): AtsProfile {
  const known = pictured[name];
  if (!("titles" in known)) throw new Error(`Nothing is known of ${name}`);
  const workHistory = known.titles.map((title, i) => {
    const [startDate = "", endDate = ""] = (known.dates[i] ?? "").split(" – ");
    return { title, company: known.companies[i] ?? "", startDate, endDate, details: [] };
  });
  return {
    ...atsProfileFromText("", { fileName: name }),
    ...{ name: known.name, headline: known.headline, location: known.location, languages: known.languages },
    ...{ skills: known.skills, jobTitles: known.titles, years: known.years, workHistory },
    seniority: known.seniority as AtsProfile["seniority"],
    education: known.degrees.map((degree) => ({ degree, school: "", startDate: "", endDate: "" })),
  };
}

const tenBest = (profile: AtsProfile, text = "") => {
  const person = readPerson(profile, text, TODAY);
  return postings
    .map((posting) => ({ posting, closeness: closenessOf(person, posting) }))
    .sort((a, b) => b.closeness - a.closeness)
    .slice(0, 10)
    .map(({ posting }) => posting.occupation?.name ?? posting.job.title);
};

test.each<[resume: string, canDo: string[]]>([
  ["bangkok-english.txt", ["accountant", "auditor", "payroll specialist", "financial analyst"]],
  ["bullets-apart.txt", ["project manager", "site manager", "product manager"]],
  ["care-german.txt", ["nurse", "carer"]],
  ["european-form.txt", ["waiter", "receptionist", "shop assistant"]],
  ["functional.txt", ["office administrator", "medical assistant", "receptionist", "customer adviser"]],
  ["german-modern.txt", ["marketing manager", "editor"]],
  ["german-months.txt", ["doctor"]],
  ["network-export.txt", ["supply chain planner", "warehouse worker"]],
  ["one-company.txt", ["software engineer", "platform engineer"]],
  ["pipes.txt", ["data scientist", "data analyst"]],
  ["right-sidebar.txt", ["financial analyst", "accountant", "credit analyst", "auditor", "data analyst"]],
  ["shop-uk.txt", ["shop assistant", "waiter", "customer adviser"]],
  ["software-us.txt", ["software engineer", "platform engineer", "data scientist"]],
  ["spaced-headings.txt", ["graphic designer", "ux designer", "marketing manager"]],
  ["student.txt", ["data scientist", "data analyst", "laboratory technician", "researcher"]],
  ["thai-common.txt", ["software engineer", "platform engineer"]],
  ["title-then-line.txt", ["receptionist", "waiter", "office administrator", "customer adviser"]],
  ["trades.txt", ["electrician"]],
])("the ten best jobs for %s are work its owner can do", (name, canDo) => {
  const text = writtenResume(name);
  expect(tenBest(atsProfileFromText(text, { today: TODAY }), text).filter((job) => !canDo.includes(job))).toEqual([]);
});

test.each<[resume: keyof typeof pictured, canDo: string[]]>([
  ["two-column.pdf", ["product manager", "project manager", "ux designer"]],
  ["table.pdf", ["nurse", "carer", "medical assistant"]],
  ["scan.pdf", ["warehouse worker", "supply chain planner", "driver"]],
  ["right-to-left-name.pdf", ["civil engineer", "site manager", "project manager"]],
  ["german.pdf", ["accountant", "payroll specialist", "auditor", "financial analyst"]],
  ["thai.pdf", ["marketing manager"]],
  ["academic.pdf", ["researcher", "data scientist", "data analyst", "laboratory technician"]],
  ["designer.pdf", ["ux designer", "graphic designer"]],
  ["word-processor.pdf", ["salesperson"]],
  ["plain.txt", ["customer adviser"]],
  ["word.docx", ["hr adviser", "payroll specialist"]],
])("the ten best jobs for the owner of %s are work they can do", (name, canDo) => {
  expect(tenBest(knownProfile(name)).filter((job) => !canDo.includes(job))).toEqual([]);
});

test("a match says what stands in both texts, and its points add up", () => {
  const text = writtenResume("care-german.txt");
  const person = readPerson(atsProfileFromText(text, { today: TODAY }), text, TODAY);
  const match = matchJob(
    person,
    readPosting({
      id: "1",
      title: "Pflegefachkraft (m/w/d) Intensivstation",
      company: "Klinikum Tannwald",
      location: "Dortmund, Germany",
      country: "Germany",
      remote: false,
      seniority: "Mid",
      skills: ["Wundversorgung", "Medikamentengabe", "Beatmung"],
      desc: "Wir suchen Verstärkung für die Station.\n• Mindestens 3 Jahre Berufserfahrung in der Pflege\n• Englisch von Vorteil",
    }),
  );
  expect(match).toMatchObject({
    matchedSkills: ["Wundversorgung", "Medikamentengabe"],
    missingSkills: ["Beatmung"],
    locationFit: "The job is where you live: Dortmund, Germany.",
    components: { hardSkills: 20, roleTitle: 20, locationWorkMode: 10, language: 5, recency: 5 },
  });
  expect(match.score).toBe(Object.values(match.components).reduce((sum, points) => sum + points, 0));
  expect(match.whyMatches).toContain("You do this work today, as Pflegefachkraft.");
  expect(match.whyNotMatch).toEqual(["Not found in your resume: Beatmung."]);
});

test.each([
  ["a language the résumé does not list", { desc: "Wir suchen für unser Team eine Kraft mit Herz." }, 50],
  ["a licence the résumé does not show", { title: "Registered Nurse", skills: ["Customer service"] }, 40],
])("%s holds the score down, and the reasons say so", (_, job, most) => {
  const profile = knownProfile("plain.txt");
  const posting = readPosting({
    ...{ id: "1", title: "Customer Support Specialist", company: "", location: "Anywhere", country: "", remote: true },
    ...{ seniority: "Mid", skills: profile.skills, desc: "You answer questions and help with the orders." },
    ...job,
  });
  const match = matchJob(readPerson(profile, "", TODAY), posting);
  expect(match.score).toBeLessThanOrEqual(most);
  expect(match.whyNotMatch[0]).toMatch(/That holds the score down\.$/);
});

test("sample postings name skills that the vocabulary knows", () => {
  const unknown = postings.flatMap(({ job }) => job.skills).filter((skill) => !skillOf(skill));
  expect([...new Set(unknown)]).toEqual([]);
});

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
  backend.clock.now = TODAY;
  await fillFeed(backend.services.database, 800, TODAY);
}, 30_000);
afterAll(() => backend.services.database.close());

test("a résumé's own words find jobs, ranking orders them, and every one is scored and kept for its owner", async () => {
  const ownerKey = "u_scoring1";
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
  expect(found.jobs[0]?.title).toMatch(/^Bilanzbuchhalter/);
  const titles = found.jobs.map(({ title }) => title).join();
  expect(titles).toContain("Accountant");
  expect(titles).toContain("เจ้าหน้าที่บัญชี");

  const { ranked } = await ask<RankJobsReply>("rank", { profile, jobs: found.jobs });
  expect(ranked.map(({ id }) => id)).toEqual(found.jobs.map(({ id }) => id));
  const own = { id: "own-1", title: "Sales Manager", skills: ["CRM"], desc: "You sell pumps to the trade." };
  const { matchesById } = await ask<MatchJobsReply>("match", { profile, jobs: [...found.jobs.slice(0, 3), own] });
  expect(Object.keys(matchesById)).toHaveLength(4);
  const kept = await matchesOf(backend.services.database, ownerKey, ["own-1"]);
  expect(kept.get("own-1")).toEqual(matchesById["own-1"] satisfies JobMatch | undefined);
  expect((await matchesOf(backend.services.database, "u_another1", ["own-1"])).size).toBe(0);
});
