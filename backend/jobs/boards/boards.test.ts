// Every kind of board, played by a small server: what it says, what it must not do to us, and what its silence means.
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { DAY_MS } from "../../../core/day";
import { plainText } from "../../http/plain-text";
import { type Services, startServices } from "../../services";
import { readSettings } from "../../settings";
import { readBoards } from "../../store/board-readings";
import { tidyUp } from "../../store/housekeeping";
import { ANYWHERE, feedJobs, jobsById, type StoredJob } from "../../store/job-feed";
import { contentOfFeed } from "../../store/jobs";
import { testDatabase } from "../../testing/databases";
import { fillFeed } from "../samples/feed";
import { readNextPage } from "./gather";
import { lookUpJob } from "./look";
import { namedBoards } from "./named-boards";

const HOUR_MS = 3_600_000;
const START = new Date("2026-12-20T09:00:00Z").getTime();
const POSTED = new Date("2026-12-19T09:00:00Z");
const SECONDS = POSTED.getTime() / 1_000;

let clock = START;
/** Nobody waits here: the clock goes on instead. */
vi.mock("node:timers/promises", async (original) => ({
  ...(await original<typeof import("node:timers/promises")>()),
  setTimeout: async (ms: number) => {
    clock += Math.max(0, ms);
  },
}));

const TEXT = `<h2>Your tasks</h2><ul><li>Bake &amp; sell bread</li></ul><script>alert("x")</script>
  <p onclick="alert(1)">You bring 3 years of experience with <b>Excel</b>.<img src="x" onerror="alert(1)"></p>`;
const READ = "Your tasks\n\n• Bake & sell bread\n\nYou bring 3 years of experience with Excel.";
const escaped = (html: string) => html.replace(/&/g, "&amp;").replace(/</g, "&lt;").replace(/>/g, "&gt;");

interface PlayedBoard {
  name: string;
  host: string;
  /** A baker's posting in this board's form. */
  item(id: string, text: string): unknown;
  /** A page of them. With `hasMore` it names the next one. */
  page(items: readonly unknown[], hasMore?: boolean): string;
  /** What leads to the next page. */
  next?: string;
  /** What this board gives beyond what all give. */
  gives: Partial<StoredJob>;
  /** Where it tells of one job, and how it says that the job is closed. */
  one?: { path: RegExp; open(item: unknown): string; closed: { status: number; body: string } };
}

const GONE = { status: 404, body: "{}" };
const json = JSON.stringify;
// biome-ignore format: a row a board
const BOARDS: PlayedBoard[] = [
  { name: "arbeitnow", host: "www.arbeitnow.com", next: "page=2",
    item: (id, text) => ({ slug: id, company_name: "muster", title: "Bäcker &amp; Verkäufer", description: escaped(text), remote: false, url: `https://example.com/${id}`, tags: [], job_types: ["Vollzeit"], location: "Köln", created_at: SECONDS }),
    page: (data, more) => json({ data, links: { next: more ? "https://elsewhere.example/api?page=2" : null } }),
    gives: { title: "Bäcker & Verkäufer", location: "Köln", country: "Germany", type: "Full-time" } },
  { name: "himalayas", host: "himalayas.app", next: "cursor=n%2F2",
    item: (id, text) => ({ title: "Baker", companyName: "Muster", employmentType: "Part Time", minSalary: 30000, maxSalary: 36000, currency: "GBP", salaryPeriod: "annual", seniority: ["Senior"], locationRestrictions: [], description: text, pubDate: SECONDS, applicationLink: `https://himalayas.app/companies/muster/jobs/${id}` }),
    page: (jobs, more) => json({ jobs, nextCursor: more ? "n/2" : null }),
    gives: { location: "Anywhere", country: "", remote: true, type: "Part-time", seniority: "Senior", salaryMin: 30000, salaryMax: 36000, cur: "GBP", per: "yr" },
    one: { path: /^\/jobs\/api\/companies\/muster\/jobs\/(\w+)$/, open: () => "", closed: { status: 410, body: "" } } },
  { name: "jobicy", host: "jobicy.com", next: "cursor=2",
    item: (id, text) => ({ id: Number(id), url: `https://example.com/${id}`, jobTitle: "Baker", companyName: "Muster", jobType: ["Full-Time"], jobGeo: "Thailand", jobLevel: "Any", jobDescription: text, pubDate: POSTED.toISOString(), salaryMin: 32000, salaryCurrency: "EUR", salaryPeriod: "yearly" }),
    page: (jobs, more) => json({ jobs, nextCursor: more ? "2" : null }),
    gives: { location: "Thailand", country: "Thailand", remote: true, salaryMin: 32000, salaryMax: 32000, cur: "EUR", per: "yr" },
    one: { path: /status\?ids=(\d+)$/, open: () => json({ jobs: [{ id: 1, status: "active" }] }), closed: { status: 200, body: json({ jobs: [{ status: "closed" }] }) } } },
  { name: "greenhouse:muster", host: "boards-api.greenhouse.io",
    item: (id, text) => ({ id: Number(id), title: "Baker", company_name: "Muster", absolute_url: `https://example.com/${id}`, location: { name: "Leeds, UK" }, first_published: POSTED.toISOString(), updated_at: POSTED.toISOString(), content: escaped(text) }),
    page: (jobs) => json({ jobs }), gives: { location: "Leeds, UK", country: "United Kingdom" },
    one: { path: /^\/v1\/boards\/muster\/jobs\/(\d+)$/, open: json, closed: GONE } },
  { name: "lever:muster", host: "api.lever.co",
    item: (id, text) => ({ id, text: "Baker", country: "DE", workplaceType: "remote", categories: { location: "Berlin", commitment: "Full-time" }, createdAt: POSTED.getTime(), description: "", lists: [{ text: "Your tasks", content: text.replace(/<\/?(?:h2|ul)>|Your tasks/g, "") }], salaryRange: { currency: "EUR", interval: "per-year-salary", min: 30000, max: 34000 }, hostedUrl: `https://example.com/${id}` }),
    page: (items) => json(items), gives: { location: "Berlin", country: "Germany", remote: true, salaryMin: 30000, per: "yr", description: READ.replace("bread\n", "bread") },
    one: { path: /^\/v0\/postings\/muster\/(\w+)\?/, open: json, closed: GONE } },
  { name: "personio:muster", host: "muster.jobs.personio.de",
    item: (id, text) => `<position><id>${id}</id><office>München</office><name>Baker</name><employmentType>permanent</employmentType><schedule>part-time</schedule><createdAt>${POSTED.toISOString()}</createdAt><salaryInformation><min>3000</min><max>3400</max><currencyCode>EUR</currencyCode><type>monthly</type></salaryInformation><jobDescriptions><jobDescription><name>Your tasks</name><value><![CDATA[${text.replace("<h2>Your tasks</h2>", "")}]]></value></jobDescription></jobDescriptions></position>`,
    page: (items) => `<?xml version="1.0"?><workzag-jobs>${items.map((item) => (typeof item === "string" ? item : "<position></position>")).join("")}</workzag-jobs>`,
    gives: { location: "München", country: "Germany", type: "Part-time", salaryMin: 3000, per: "mo" } },
  { name: "teamtailor:muster", host: "muster.teamtailor.com", next: "page=2",
    item: (id, text) => ({ id, title: "Baker", url: `https://example.com/${id}`, date_published: POSTED.toISOString(), content_html: text, _jobposting: { employmentType: "FULL_TIME", hiringOrganization: { name: "Muster" }, jobLocation: { address: { addressLocality: "Malmö", addressCountry: "SE" } } } }),
    page: (items, more) => json({ items, next_url: more ? "https://muster.teamtailor.com/jobs.json?page=2" : null }),
    gives: { location: "Malmö", country: "Sweden", type: "Full-time" } },
  { name: "workable:muster", host: "apply.workable.com",
    item: (id, text) => ({ title: "Baker", shortcode: id, employment_type: "Full-time", telecommuting: false, url: `https://example.com/${id}`, published_on: "2026-12-19", country: "United Kingdom", city: "Leeds", description: text }),
    page: (jobs) => json({ name: "Muster", jobs: [...jobs, ...jobs] }), gives: { location: "Leeds, United Kingdom", country: "United Kingdom", postedAt: new Date("2026-12-19") } },
];

/** What the boards do just now. */
let answers: "too many" | "nonsense" | "none" | "jobs" | "one job" | "one job and a broken one" = "too many";
const asked: { host: string; at: number }[] = [];

const server = createServer(({ url = "" }, response) => {
  const [, host = "", path = ""] = /^\/([^/]+)(.*)$/.exec(url) ?? [];
  asked.push({ host, at: clock });
  const { status, body, headers } = answerOf(host, path);
  response.writeHead(status, headers).end(body);
});

function answerOf(host: string, path: string): { status: number; body: string; headers?: Record<string, string> } {
  const board = BOARDS.find((one) => one.host === host);
  if (!board) return { status: 500, body: "" };
  if (answers === "too many") return { status: 429, body: "", headers: { "retry-after": "7200" } };
  if (answers === "nonsense") return { status: 200, body: "<html>Down for maintenance</html>" };
  if (answers === "none") return { status: 200, body: board.page([]) };
  const [, id] = board.one?.path.exec(path) ?? [];
  const changed = board.item("2", TEXT.replace("bread", "cake"));
  if (id && board.one) return id === "1" ? board.one.closed : { status: 200, body: board.one.open(changed) };
  if (answers === "one job") return { status: 200, body: board.page([changed]) };
  if (answers === "one job and a broken one") return { status: 200, body: board.page([changed, { id: null }]) };
  const [first, second] = [board.item("1", TEXT), board.item("2", TEXT)];
  if (!board.next) return { status: 200, body: board.page([first, second]) };
  return { status: 200, body: path.includes(board.next) ? board.page([second]) : board.page([first], true) };
}

let services: Services;
const boards = () => namedBoards(services.settings);
const said: string[] = [];

async function gather(after = 0): Promise<void> {
  clock += after;
  while (await readNextPage(services, boards(), (line) => said.push(line)));
}

async function jobsOn({ name }: Pick<PlayedBoard, "name">): Promise<StoredJob[]> {
  const page = { sort: "recent", offset: 0, limit: 100, seenAt: services.now() } as const;
  const jobs = await feedJobs(services.database, ANYWHERE, page);
  return jobs.filter(({ id }) => id.startsWith(`${name}:`)).sort((one, other) => one.id.localeCompare(other.id));
}

beforeAll(async () => {
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  const settings = readSettings({
    JOB_BOARDS: BOARDS.map(({ name }) => name).join(","),
    JOB_BOARDS_STAND_IN: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
  });
  services = await startServices(settings, await testDatabase(), () => new Date(clock));
  await readBoards(services.database, settings.jobBoards, services.now());
  await fillFeed(services.database, 20, services.now());
});
afterAll(async () => {
  await services.database.close();
  server.close();
});

test("boards that want to be left alone are, and the samples stand until the first postings come", async () => {
  // As two processes would.
  await Promise.all([gather(), gather()]);
  await gather(HOUR_MS);
  expect(asked.map(({ host }) => host).sort()).toEqual(BOARDS.map(({ host }) => host).sort());
  expect(said).toHaveLength(BOARDS.length);
  expect(await contentOfFeed(services.database)).toBe("samples");

  answers = "jobs";
  await gather(2 * HOUR_MS);
  expect(await contentOfFeed(services.database)).toBe("postings");
  expect(await jobsById(services.database, ["sample-1-1"]), "for whoever works on it").toHaveLength(1);
  for (const { host } of BOARDS) {
    const times = asked.filter((one) => one.host === host).map(({ at }) => at);
    for (const [at, time] of times.slice(1).entries()) expect(time - (times[at] ?? 0)).toBeGreaterThanOrEqual(1_000);
  }
});

test.each(BOARDS)("$name: each posting becomes a job of the feed, its markup plain text", async (board) => {
  const [first, second, ...more] = await jobsOn(board);
  expect(more).toEqual([]);
  expect(second?.id).toMatch(/2$/);
  expect(first).toMatchObject({
    ...{ source: board.name.split(":")[0], title: "Baker", company: "Muster", remote: false, seniority: "Mid" },
    ...{ description: READ, skills: ["Excel"], postedAt: POSTED, url: expect.stringMatching(/^https:/) },
    ...board.gives,
  });
});

test("markup that a browser would turn into millions of elements is read like any other", () => {
  const styles = Array.from({ length: 5_000 }, (_, at) => `<b id=${at}>`).join("");
  expect(plainText(styles + "<p>x".repeat(20_000))).toMatch(/^x(?:\n\nx){3000}/);
});

/** Lists that name every open job. The others only show the newest. */
const isWhole = ({ name }: PlayedBoard) => name.includes(":");

test("only a sound answer closes a job, and lists of the newest close none", async () => {
  const openOn = async () =>
    Object.fromEntries(await Promise.all(BOARDS.map(async (one) => [one.name, (await jobsOn(one)).length])));
  const all = await openOn();
  for (answers of ["nonsense", "none", "one job and a broken one"] as const) {
    await gather(DAY_MS);
    expect(await openOn(), answers).toEqual(all);
  }
  answers = "one job";
  await gather(DAY_MS);
  expect(await openOn()).toEqual(Object.fromEntries(BOARDS.map((one) => [one.name, isWhole(one) ? 1 : 2])));
  for (const board of BOARDS) expect((await jobsOn(board)).at(-1)?.description).toContain("sell cake");

  answers = "jobs";
  await gather(DAY_MS);
  expect(await openOn(), "a job that comes back").toEqual(all);
});

test.each(BOARDS)("$name: a vacancy check reads a job again by the board's own id", async (board) => {
  const look = (id: string) => lookUpJob(services, `${board.name}:${id}`);
  const idOf = (id: string) => (board.name === "himalayas" ? `muster:${id}` : id);
  answers = "one job";
  const open = await look(idOf("2"));
  expect(open.state).toBe("open");
  if (open.state === "open" && open.text) expect(open.text).toContain("sell cake");
  expect((await look(idOf("1"))).state).toBe(board.one || isWhole(board) ? "closed" : "unknown");
  answers = "nonsense";
  if (board.name !== "himalayas") expect((await look(idOf("2"))).state).toBe("unknown");
  answers = "too many";
  for (let again = 0; again < 3; again++) expect((await look(idOf("2"))).state).toBe("unknown");
});

test("what is seen nowhere any more ages out, and a board that the settings drop takes its jobs along", async () => {
  const { database, now } = services;
  await readBoards(database, ["greenhouse:muster", "jobicy"], now());
  const ids = async () => (await Promise.all(BOARDS.map(jobsOn))).flat().map(({ id }) => id);
  expect(await ids()).toEqual(["jobicy:1", "jobicy:2", "greenhouse:muster:1", "greenhouse:muster:2"]);
  answers = "nonsense";
  await gather(29 * DAY_MS);
  expect(await ids()).toHaveLength(4);
  await gather(2 * DAY_MS);
  expect(await contentOfFeed(database)).toBe("nothing");

  const isKept = async () => (await jobsById(database, ["jobicy:1"])).length === 1;
  await tidyUp(database, now());
  expect(await isKept(), "for whoever applied").toBe(true);
  clock += 91 * DAY_MS;
  await tidyUp(database, now());
  expect(await isKept()).toBe(false);
});

test.each([
  ["greenhouse:acme, lever-eu:acme himalayas", ""],
  ["monster", /"monster" is no board that can be read\. These are: arbeitnow, /],
  ["constructor", /is no board/],
  ["adzuna", /Adzuna is switched off/],
  ["smartrecruiters:acme", /SmartRecruiters may not be read, because its robots\.txt/],
  ["greenhouse", /as in greenhouse:acme/],
  ["personio:evil.example/", /as in personio:acme/],
  ["greenhouse:a:b", /as in greenhouse:acme/],
  ["jobicy:acme", /one board for all employers/],
])("the setting JOB_BOARDS=%s starts the product or says what is wrong", (names, fault) => {
  const start = () => namedBoards(readSettings({ JOB_BOARDS: names }));
  if (fault) expect(start).toThrow(fault);
  else expect(start()).toHaveLength(3);
});
