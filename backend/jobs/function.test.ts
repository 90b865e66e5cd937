/*
 * Sends requests to a backend that is filled once with sample postings, and compares the replies
 * with what plain filters over the same array of postings give. Most cases go through `feed`, then
 * judge titles by the trade tables and places by the job's country or location. The database and
 * the clock are shared by the whole run, and some cases move the clock, add postings or rewrite
 * search marks. So the order counts: whatever compares a total with the `jobs` array must run
 * before the paging case, which adds postings that the array does not hold.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import type { JobFeedPage, JobRecord } from "../../core/contract/jobs";
import { ENGLISH_NAMES } from "../../core/text/language";
import { writtenLanguage } from "../../core/text/written-language";
import { isLeading } from "../../core/trades/leading";
import { occupationOf } from "../../core/trades/occupations";
import { renewMarks } from "../store/job-marks";
import { addJobs, type NewJob, renewSampleJobs } from "../store/jobs";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { sampleJobs } from "./samples/jobs";

const HOUR_MS = 3_600_000;
/**
 * Used again as a position: the salary case reads the last ten jobs from offset 1,490, which fits
 * only while exactly this many are open.
 */
const JOBS = 1_500;

let backend: TestBackend;
/**
 * The very postings that were stored, kept as the measure for expected answers. Jobs that arrive
 * later are not added here.
 */
let jobs: NewJob[];
beforeAll(async () => {
  backend = await testBackend();
  // Dated by the backend's own clock, so that the ages worked out here agree with those the server
  // sees. The spread makes an array that can be filtered again and again.
  jobs = [...sampleJobs(JOBS, backend.clock.now)];
  await addJobs(backend.services.database, jobs, backend.clock.now);
}, 120_000);
afterAll(() => backend.services.database.close());

/**
 * Asks for one page of the feed. Numbers are sent as text, and `URLSearchParams` escapes umlauts
 * and Thai letters. The status is checked here, so a refused request fails at once instead of
 * passing for an empty page.
 */
async function feed(query: Record<string, string | number>, headers = {}): Promise<JobFeedPage> {
  const search = new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]));
  const reply = await backend.app.request(`/functions/v1/merkavo-jobs?${search}`, { headers });
  expect(reply.status).toBe(200);
  return reply.json();
}

/**
 * Reads the clock at each call, because some cases move it. Neither `backend` nor `jobs` is set
 * while the tables of cases are built, so a row may hold only functions that use them, not their
 * results.
 */
const ageOf = (job: NewJob) => backend.clock.now.getTime() - job.postedAt.getTime();

// Each row pairs a query with the same wish in plain code. The place rows show what the server has
// to understand: "UK" stands for a country, "München" for postings written "Munich", "Texas" for
// locations that end in ", TX", and "NRW" for a group of towns.
test.each<[query: Record<string, string>, fits: (job: NewJob) => boolean]>([
  [{}, () => true],
  [{ remote: "1" }, (job) => job.remote],
  [{ freelanceOnly: "1" }, (job) => job.type === "Freelance"],
  [{ last24: "1" }, (job) => ageOf(job) < 24 * HOUR_MS],
  [{ sources: "special" }, (job) => job.special],
  [{ sources: "reed,jobthai" }, (job) => job.source === "reed" || job.source === "jobthai"],
  [{ seniority: "Lead", country: "germany" }, (job) => job.seniority === "Lead" && job.country === "Germany"],
  [{ location: "UK" }, (job) => job.country === "United Kingdom"],
  [{ location: "München" }, (job) => job.location.startsWith("Munich")],
  [{ location: "Texas" }, (job) => job.location.endsWith(", TX")],
  [{ q: "NRW" }, (job) => /^(?:Cologne|Düsseldorf|Dortmund|Essen|Bonn|Münster)/.test(job.location)],
  [
    { q: "manager" },
    (job) => /(?<!\p{L})manager|\p{L}manager/iu.test([job.title, job.company, ...job.skills].join(" ")),
  ],
  [{ q: "nobody wants this" }, () => false],
])("%j finds exactly the jobs that fit", async (query, fits) => {
  const page = await feed({ ...query, limit: 50 });
  // Newest first is the order of a feed that names no other. `filter` has already made a new
  // array, so sorting it leaves `jobs` as it was.
  const expected = jobs.filter(fits).sort((a, b) => b.postedAt.getTime() - a.postedAt.getTime());
  expect(page.total).toBe(expected.length);
  // With 50 fitting jobs there is no next page, with 51 there is.
  expect(page.hasMore).toBe(expected.length > 50);
  expect(page.jobs.map(({ id }) => id)).toEqual(expected.slice(0, 50).map(({ id }) => id));
});

/**
 * Someone who leads nurses is still a nurse by trade, so leaders have to be told apart from the
 * title by a second question.
 */
const leadsNobody = ({ title }: { title: string }) => !isLeading(title);
const GERMAN_SPEAKING = ["Germany", "Austria", "Switzerland"];
/**
 * Picks the page's language from the search alone, not from the place in it: "Krankenschwester
 * Großbritannien" is asked on a German page although its jobs are British.
 */
const languageOf = (q: string) => (/พยาบาล/.test(q) ? "th" : /pfleg|schwester/i.test(q) ? "de" : "en");
/**
 * A title that no trade claims gives undefined here, which counts as no nurse.
 */
const isNurse = ({ title }: { title: string }) => occupationOf(title)?.name === "nurse";
const isCloseToNurse = ({ title }: { title: string }) => occupationOf(title)?.name === "geriatric nurse";

// The second column only completes the case's name. A third one limits the expected jobs to a
// country; where it is left out, jobs of every country count.
test.each([
  ["nurses", "many"],
  ["Pflegerin", "a woman"],
  ["Krankenpfleger/in (m/w/d)", "whoever it is"],
  ["พยาบาล", "Thai, and no other work in a hospital, which is called so too"],
  ["nurze", "a slip"],
  ["friendly nurse", "a word that no posting has"],
  ["nursing", "the work, with those who lead it"],
  ["nurse jobs in Germany", "a place", "Germany"],
  ["Krankenschwester Großbritannien", "a place in another language", "United Kingdom"],
  ["งานพยาบาลประเทศไทย", "a place without a space", "Thailand"],
])("%j, %s, finds all nurses, and then those whose work is close", async (q, _, country?: string) => {
  const language = languageOf(q);
  const page = await feed({ q, limit: 50 }, { "accept-language": language });
  // Only "nursing" names the work and not the person, so only there do the leading jobs belong to
  // the expected total.
  const there = jobs.filter((job) => (!country || job.country === country) && (q === "nursing" || leadsNobody(job)));
  expect(page.total).toBe(there.filter((job) => isNurse(job) || isCloseToNurse(job)).length);
  // The ranking starts anew where the jobs in reach end: a poor match in reach stands before a
  // perfect one farther away. Each part is therefore checked by itself.
  for (const part of [page.jobs.slice(0, page.inReach), page.jobs.slice(page.inReach)]) {
    const ranks = part.map((job) => [
      leadsNobody(job),
      writtenLanguage(job.desc) === ENGLISH_NAMES[language],
      isNurse(job),
    ]);
    // Three answers become the digits of one number, the weightiest first. A nurse's job in a
    // foreign language gives 101 and a geriatric nurse's in the reader's own gives 110, so the
    // second has to come first: language outweighs the exact trade.
    const order = ranks.map((rank) => Number(rank.map(Number).join("")));
    // The numbers may repeat but never rise. `toSorted` returns a copy, so `order` is compared in
    // the sequence in which the jobs came.
    expect(order).toEqual(order.toSorted((one, other) => other - one));
  }
});

// Shows which hint decides where the reader is. A home wins over the region of the page, as Munich
// does over "en-GB". A search in German or Thai points to where that is spoken, even on an English
// page, and for an English word on a German page the page's language decides.
test.each([
  ["Pflegerin", "en", {}, GERMAN_SPEAKING],
  ["nurse", "de", {}, GERMAN_SPEAKING],
  ["nurse", "en", { home: "Leeds" }, ["United Kingdom"]],
  ["nurse", "en-GB", {}, ["United Kingdom"]],
  ["nurse", "en-GB", { home: "Munich" }, ["Germany"]],
  ["พยาบาล", "en-GB", {}, ["Thailand"]],
  ["พยาบาล", "en", {}, ["Thailand"]],
])("%j on a page in %s with %j is first shown what is open in %j", async (q, language, more, countries) => {
  const { jobs: found, inReach = 0 } = await feed({ q, limit: 50, ...more }, { "accept-language": language });
  const isThere = found.map(({ country }) => countries.includes(country));
  expect(inReach).toBeGreaterThan(0);
  // The jobs in reach must be one unbroken run at the top. With three in reach of five found, this
  // expects true, true, true, false, false.
  expect(isThere).toEqual(found.map((_, at) => at < inReach));
});

/**
 * A title without a known trade adds undefined to the set, so it cannot slip through a comparison
 * with one expected name.
 */
const tradesOf = ({ jobs }: JobFeedPage) => new Set(jobs.map(({ title }) => occupationOf(title)?.name));

test.each([
  ["shop work", "shop assistant", "a workplace"],
  ["store manager", "shop assistant", "who leads a trade"],
  ["พนักงานร้านค้า", "shop assistant", "a workplace, in Thai"],
  ["พนักงานโรงแรม", "receptionist", "a workplace that some trade leads"],
  ["pub kitchen", "cook", "a workplace in another"],
  ["trainee bookkeeper", "bookkeeper", "a trade, and a word that none of its jobs has"],
  ["พนักงานบันชี", "bookkeeper", "a slip in the end of a Thai title"],
])("%j finds a %s first: it names %s", async (q, trade) => {
  // Only the first job is judged; what follows it may belong to other trades.
  const page = await feed({ q, limit: 1 });
  expect([...tradesOf(page)]).toEqual([trade]);
  // A leading job may come first only where the search itself asks for a manager.
  expect(page.jobs.some(leadsNobody)).toBe(!/manager/.test(q));
});

// The patterns cover several languages, because one search finds postings of many countries:
// "maths teacher" has to match Thai titles too.
test.each([
  ["maths teacher", /math|คณิต/i],
  ["Physiklehrerin", /physi/i],
  ["ครูสอนภาษาอังกฤษ", /englis|อังกฤษ/i],
  ["Grundschullehrer", /primary|grundschule|ประถม/i],
  ["Lehrkraft Grundschule", /primary|grundschule|ประถม/i],
  ["pediatric nurse", /child|kinder|pädiatrie|pédiatrie|pediatría|เด็ก|กุมาร/i],
  ["Kinderkrankenschwester", /child|kinder|pädiatrie|pédiatrie|pediatría|เด็ก|กุมาร/i],
  ["Einkäufer", /purchas|einkauf|จัดซื้อ/i],
])("%j finds only that kind of the work", async (q, kind) => {
  const page = await feed({ q, limit: 50 });
  expect(page.jobs.length).toBeGreaterThan(0);
  // Collects the titles that do not fit and compares them with an empty list, so that a failure
  // prints the offending titles and not merely false.
  expect(page.jobs.map(({ title }) => title).filter((title) => !kind.test(title))).toEqual([]);
  // An undefined value is dropped from JSON, so a missing key is how the reply says that nothing
  // asked for had to be given up.
  expect(page).not.toHaveProperty("other");
});

// Two outcomes stand side by side: a special kind of a trade that has jobs gives way to the trade
// and is marked, while a kind of teacher that nobody seeks gives an empty list.
test("where nobody seeks that kind of the work, what comes closest is shown and said to be so", async () => {
  expect(await feed({ q: "pediatric physiotherapist" })).toMatchObject({ other: "work" });
  expect((await feed({ q: "Lateinlehrer" })).total).toBe(0);
  // No "IT-Supporter" carries luggage.
  expect(JSON.stringify(await feed({ q: "night porter" }))).not.toMatch(/supporter/i);
});

test("a place that was chosen empties no list either, and what no list knows of it is passed over", async () => {
  const elsewhere = await feed({ q: "nurse", location: "Reykjavik" });
  // The total equals that of the search without a place: the place is given up entirely, not
  // replaced by a neighbouring one.
  expect(elsewhere).toMatchObject({ other: "place", total: (await feed({ q: "nurse" })).total });
  expect(await feed({ q: "nurse", location: "60629" })).toMatchObject({ other: "place", total: elsewhere.total });
  // Takes a town where a nurse is surely sought, without leaders, since a plain search for nurses
  // leaves those out. "Leeds, UK" would give "Leeds".
  const town = jobs
    .find((job) => isNurse(job) && leadsNobody(job) && job.location.includes(","))
    ?.location.split(",")[0];
  // The number behind the town is unknown to the lists. It must neither narrow the result nor
  // cause the place to be given up, so both replies have the same total and no `other`.
  const { other, total } = await feed({ q: "nurse", location: `${town} 10999` });
  expect([other, total]).toEqual([undefined, (await feed({ q: "nurse", location: `${town}` })).total]);
});

test("a place without such a job empties no list, and the reply says so; a trade without a job does", async () => {
  // Close trades count too, because a search for nurses also finds geriatric nurses. A country
  // with only those would still answer the search.
  const countries = new Set(jobs.filter((job) => isNurse(job) || isCloseToNurse(job)).map(({ country }) => country));
  // Looks for a town in a country without such jobs. The pattern admits one word of plain Latin
  // letters, so names like "New York" or "Düsseldorf" are passed over and the town can be typed as
  // a single word of the search.
  const town = jobs
    .filter(({ country }) => country && !countries.has(country))
    .map(({ location }) => location.split(",")[0] ?? "")
    .find((name) => /^\w+$/.test(name));
  const page = await feed({ q: `nurse ${town}` });
  expect(page).toMatchObject({ other: "place", total: (await feed({ q: "nurse" })).total });
  expect(await feed({ q: "nurse Germany" })).not.toHaveProperty("other");
  expect(await feed({ q: `undertaker ${town}` })).toMatchObject({ total: 0 });
});

test("where only close trades are sought at a place, the very trade is shown elsewhere, and the reply says so", async () => {
  // Gathers the towns, cut off before the first comma, where the trade is sought in a job that
  // leads nobody.
  const townsOf = (isTrade: (job: NewJob) => boolean) =>
    new Set(jobs.filter((job) => isTrade(job) && leadsNobody(job)).map(({ location }) => location.split(",")[0] ?? ""));
  const ofNurses = townsOf(isNurse);
  // The case needs a town with work for geriatric nurses and none for nurses; elsewhere the very
  // trade would be found on the spot.
  const town = [...townsOf(isCloseToNurse)].find((name) => /^\w+$/.test(name) && !ofNurses.has(name));
  // The same wish in both forms, typed behind the work and chosen as a filter. Both have to end
  // alike.
  for (const query of [
    { q: `nurse ${town}`, location: "" },
    { q: "nurse", location: town ?? "" },
  ]) {
    const { other, jobs: found } = await feed(query);
    // The guard turns an empty list into a failed comparison instead of an error inside `isNurse`.
    expect([other, found[0] && isNurse(found[0])]).toEqual(["place", true]);
  }
});

test("a trade's special kinds come after the plain one", async () => {
  const { jobs: found, inReach = 0 } = await feed({ q: "hairdresser", limit: 50 });
  const areBarbers = found.slice(0, inReach).map(({ title }) => /barber/i.test(title));
  // Both sorts must occur among the jobs in reach; with only one of them the check of their order
  // would hold for any order.
  expect(new Set(areBarbers).size).toBe(2);
  // Without a comparison function values are sorted as text, and "false" stands before "true". So
  // plain hairdressers have to come before barbers.
  expect(areBarbers).toEqual(areBarbers.toSorted());
});

test("whoever can start at once sees every open job of the trade", async () => {
  // Compares whole replies, counts and order included: the wish to start at once must change
  // nothing.
  expect(await feed({ q: "nurse immediate start" })).toEqual(await feed({ q: "nurse" }));
});

test.each(["cleaner part time", "Teilzeit", "พาร์ทไทม์"])("%j finds only jobs of shorter hours", async (q) => {
  const page = await feed({ q, limit: 50 });
  // Comparing sets also catches an empty page, whose set would have no member.
  expect(new Set(page.jobs.map(({ type }) => type))).toEqual(new Set(["Part-time"]));
  expect(page).not.toHaveProperty("other");
});

test.each(["entry level nurse", "พยาบาล จบใหม่"])("%s finds the juniors' jobs and says nothing of others", async (q) => {
  const { jobs: found, other } = await feed({ q });
  expect(other).toBeUndefined();
  expect(new Set(found.map(({ seniority }) => seniority))).toEqual(new Set(["Junior"]));
});

// Here what was asked for exists as such, so the replies must hold jobs and no `other`. A refused
// word counts against a job even if it stands only in the description.
test.each<[q: string, fits: (job: JobRecord) => boolean]>([
  ["lady mechanic garage", ({ title }) => occupationOf(title)?.name === "vehicle technician"],
  ["care home nights", ({ title }) => !/home visit/i.test(title)],
  ["order picker no forklift", ({ title, desc }) => !/forklift/i.test(title + desc)],
])("%j finds what its text says, without a word of others", async (q, fits) => {
  const { jobs: found, other } = await feed({ q, limit: 50 });
  expect(found.length).toBeGreaterThan(0);
  expect(found.filter((job) => !fits(job)).map(({ title }) => title)).toEqual([]);
  expect(other).toBeUndefined();
});

// The counterpart to the table above: these searches may be widened, and an empty list passes. For
// "Kfz-Mechatroniker Ausbildung" every job counts as a contradiction, so nothing at all may be
// found.
test.each<[q: string, contradicts: (job: JobRecord & { text: string }) => boolean]>([
  ["apprentice electrician", ({ title }) => !/ฝึกหัด/.test(title)],
  ["Kfz-Mechatroniker Ausbildung", () => true],
  ["lorry driver no nights", ({ title }) => /long distance|fernverkehr/i.test(title)],
  ["LKW Fahrer Nahverkehr", ({ title }) => /long distance|fernverkehr/i.test(title)],
  ["warehouse no experience", ({ text }) => /\d\+? (?:or more )?years|\d jahre/i.test(text)],
  ["Koch ohne Ausbildung", ({ text }) => /completed training|abgeschlossene Ausbildung/i.test(text)],
  ["receptionist gp surgery", ({ title }) => occupationOf(title)?.name !== "medical assistant"],
  ["Sekretärin Anwaltskanzlei", ({ title }) => occupationOf(title)?.name !== "paralegal"],
])("%j finds no job that contradicts it, however wide the search", async (q, contradicts) => {
  const { jobs: found } = await feed({ q, limit: 50 });
  // The feed carries only a preview of long descriptions. A demand for experience may stand behind
  // the cut, so the whole text is looked up in the stored postings.
  const textOf = ({ id }: JobRecord) => jobs.find((job) => job.id === id)?.description ?? "";
  expect(found.filter((job) => contradicts({ ...job, text: textOf(job) })).map(({ title }) => title)).toEqual([]);
});

test("what is refused stays out however wide the search, and only postings that say so name a refusal", async () => {
  const { jobs: written } = await feed({ q: "customer service no phones" });
  expect(written.length).toBeGreaterThan(0);
  // Being silent about phones is not enough for this search: each job has to name chat work in its
  // title or skills.
  expect(written.filter(({ title, skills }) => !/chat|แอดมิน/i.test([title, ...skills].join()))).toEqual([]);
  const { jobs: found, other } = await feed({ q: "homeoffice ohne telefonieren" }, { "accept-language": "de" });
  expect(found.length).toBeGreaterThan(0);
  // The wider search gives up part of the wish, which `other` reports below, yet not the refusal:
  // each job is still remote and names no calls among its skills.
  expect(found.filter(({ skills, remote }) => !remote || /call|telefon/i.test(skills.join()))).toEqual([]);
  expect(other).toBe("work");
});

test("other short hours are no Minijob, and the reply says so", async () => {
  const { jobs: found, other } = await feed({ q: "Putzhilfe Minijob" }, { "accept-language": "de" });
  expect([other, found[0]?.type]).toEqual(["work", "Part-time"]);
});

test("who names hours and no trade first sees work in reach that anybody can begin", async () => {
  const { jobs: found } = await feed({ q: "Minijob Rentner" }, { "accept-language": "de" });
  const [first] = found;
  // Without a trade in the search, the first job has to be of a kind that the trade table marks as
  // needing no training.
  expect([first?.type, occupationOf(first?.title ?? "")?.untrained]).toEqual(["Part-time", true]);
  expect(GERMAN_SPEAKING).toContain(first?.country);
});

test.each(["nurse part-time", "cook part-time", "cleaner part-time"])(
  "for “%s” jobs of the own country come first, and where none of them meets the wish it is said so",
  async (q) => {
    const { jobs: found, other, inReach = 0 } = await feed({ q }, { "accept-language": "en-GB" });
    // A job without a country is accepted as well, since it is not bound to another country.
    expect([inReach > 0, found[0]?.country || "United Kingdom"]).toEqual([true, "United Kingdom"]);
    // Both outcomes are allowed, but they must agree: either the first job is part-time and the
    // reply is silent, or it is not and the reply says what is missing.
    expect(found[0]?.type === "Part-time").toBe(other === undefined);
  },
);

test("York is not New York", async () => {
  // Typed and chosen places are read by different paths, and the shorter name must not match
  // inside the longer one in either.
  for (const field of ["q", "location"]) {
    expect((await feed({ [field]: "york" })).jobs.map(({ location }) => location)).not.toContain("New York, NY");
    expect((await feed({ [field]: "new york" })).jobs[0]?.location).toBe("New York, NY");
  }
});

test("hours or a home office that nobody offers give way; a trade that nobody seeks only to one near it", async () => {
  // An equal total shows that only the wish for remote work was given up, and the trade kept
  // whole.
  expect(await feed({ q: "remote nurse" })).toMatchObject({ other: "work", total: (await feed({ q: "nurse" })).total });
  for (const q of ["นักบิน", "Schornsteinfeger"]) expect(await feed({ q })).toMatchObject({ total: 0 });
});

// Unlike the trades above that give an empty list, these have a neighbour with open jobs, or hold
// one word that leads to a trade. Each reply must own up to the difference with "work".
test.each([
  ["beekeeper", "farm worker", "a trade that nobody seeks"],
  ["drywall guy", "plasterer", "a word of one"],
  ["work in a bookshop no experiance", "shop assistant", "a kind of shop, and a wish with a slip"],
  ["recepsionist vets", "receptionist", "a title with a slip beside another"],
  ["ups driver", "delivery driver", "a word that no list knows"],
  ["medical coder", "medical assistant", "a trade whose second word is another's"],
  ["Sachbearbeiterin Bauamt", "civil servant", "a general title and an office"],
  ["ช่วยงานร้านดอกไม้", "shop assistant", "a kind of shop, in Thai"],
])("%j finds the %s, who comes nearest, and says so: it names %s", async (q, trade) => {
  const { jobs: found, other } = await feed({ q });
  expect([other, occupationOf(found[0]?.title ?? "")?.name]).toEqual(["work", trade]);
});

test("the jobs nearest to home come first", async () => {
  // Asked first without a home, to learn which towns are in reach. The home chosen next differs
  // from the town that leads this list, so it can come first only if the home has an effect.
  const { jobs: before, inReach = 0 } = await feed({ q: "cleaner", limit: 50 }, { "accept-language": "en-GB" });
  const home = before.slice(0, inReach).find(({ location }) => location !== before[0]?.location)?.location ?? "";
  // Also fails when no second town was found, as `home` is then empty.
  expect(home).toMatch(/, UK$/);
  const { jobs: found } = await feed({ q: "cleaner", limit: 50, home }, { "accept-language": "en-GB" });
  expect(found[0]?.location).toBe(home);
});

test("a bakery seeks people who sell bread and people who bake it", async () => {
  const { jobs: found } = await feed({ q: "Bäckerei", limit: 50 }, { "accept-language": "de" });
  const trades = new Set(found.map(({ title }) => occupationOf(title)?.name));
  expect([trades.has("baker"), trades.has("shop assistant")]).toEqual([true, true]);
});

test("jobs that were marked by an older table of trades are found by today's", async () => {
  const { database } = backend.services;
  const before = await feed({ q: "nurse" });
  await database.query("update open_jobs set words = ts_delete(words, '@nurse') || array_to_tsvector(array['@carer'])");
  // Proves that the change has reached the search; without it the last comparison would hold even
  // if renewing did nothing.
  expect(await feed({ q: "nurse" })).not.toEqual(before);
  await renewMarks(database);
  // Renewing has to restore the marks exactly, also for the cases that follow on the same
  // database.
  expect(await feed({ q: "nurse" })).toEqual(before);
});

test("around a résumé's town come the jobs of its country and of anywhere, the town's own first", async () => {
  // A `runId` that is not empty turns the request into a search for what is close, instead of one
  // limited to the place itself.
  const page = await feed({ location: "Leeds", runId: "run-1", limit: 50 });
  const inTown = jobs.filter(({ location }) => location === "Leeds, UK").length;
  // If the last of four jobs in Leeds stands at index 3, the four fill the places 0 to 3 and
  // nothing stands between them.
  expect(page.jobs.findLastIndex(({ location }) => location === "Leeds, UK")).toBe(inTown - 1);
  expect(page.total).toBe(jobs.filter(({ country }) => country === "United Kingdom" || !country).length);
});

test("each count leaves out its own filter and keeps the others", async () => {
  const page = await feed({ sources: "workable", seniority: "Mid", country: "Germany" });
  // Recounts by hand with all three filters. The checks below change one argument at a time, just
  // as a reader would by choosing another entry of that filter.
  const count = (source: string, level: string, country: string) =>
    jobs.filter((job) => job.source === source && job.seniority === level && job.country === country).length;
  expect(page.total).toBe(count("workable", "Mid", "Germany"));
  expect(page.sourceCounts.personio).toBe(count("personio", "Mid", "Germany"));
  expect(page.seniorityCounts.Junior).toBe(count("workable", "Junior", "Germany"));
  expect(page.countryCounts["United Kingdom"]).toBe(count("workable", "Mid", "United Kingdom"));
  const [first, second] = (await feed({})).locationCounts;
  // Equal counts may stand in either order, so only a rise from the first to the second is ruled
  // out.
  expect(first?.count).toBeGreaterThanOrEqual(second?.count ?? 0);
});

test("the best paid come first, whatever the currency, and those without pay last", async () => {
  const { jobs: paid } = await feed({ sort: "salary", limit: 50 });
  // With a single currency among the best paid, the order would say nothing about how currencies
  // are compared.
  expect(new Set(paid.map(({ cur }) => cur)).size).toBeGreaterThan(1);
  const last = await feed({ sort: "salary", offset: JOBS - 10 });
  expect(last.jobs.every(({ salaryMin }) => salaryMin === undefined)).toBe(true);
});

test("paging to the end neither loses nor repeats a job while new ones arrive", async () => {
  const read: string[] = [];
  // The offset grows by what has been read, while a newer job arrives after each page but the
  // last. In a list that moved along, the arrival would push the 50th job to the 51st place, and
  // the second page would show it again. 1,500 jobs make 30 pages and 29 arrivals.
  for (let page = await feed({ limit: 50 }); ; page = await feed({ limit: 50, offset: read.length })) {
    read.push(...page.jobs.map(({ id }) => id));
    if (!page.hasMore) break;
    backend.clock.now = new Date(backend.clock.now.getTime() + 60_000);
    const [arrival] = sampleJobs(1, backend.clock.now, read.length);
    if (arrival)
      await addJobs(backend.services.database, [{ ...arrival, postedAt: backend.clock.now }], backend.clock.now);
  }
  // Both lists are sorted, so only loss, repetition and strangers matter here. An arrival that
  // showed up in the pages would break the equality too.
  expect(read.sort()).toEqual(jobs.map(({ id }) => id).sort());
  // A list begun afresh does include the arrivals.
  expect((await feed({})).total).toBeGreaterThan(JOBS);
});

test("a job comes with a preview and its age in whole hours; its whole text is asked for by id", async () => {
  const { jobs: listed } = await feed({ limit: 50 });
  // The ellipsis marks a description that was cut, which is what this case needs to compare with
  // the whole text.
  const long = listed.find(({ desc }) => desc.endsWith("…")) as JobRecord;
  expect(Number.isInteger(long.posted)).toBe(true);
  expect(long).toMatchObject({ sample: true, url: expect.stringMatching(/^https:\/\/example\.com\//) });
  const detail = await backend.app.request(`/functions/v1/merkavo-jobs?detail=${encodeURIComponent(long.id)}`);
  const { description } = await detail.json();
  // The last character is the ellipsis, which the whole text does not have at that place.
  expect(description.startsWith(long.desc.slice(0, -1))).toBe(true);
  // An id with a slash and a space is merely unknown: it leads to 404, not to a server error.
  expect((await backend.app.request("/functions/v1/merkavo-jobs?detail=a/b%20c")).status).toBe(404);
  const logo = await backend.app.request(new URL(long.logoUrl ?? "").pathname + new URL(long.logoUrl ?? "").search);
  expect(logo.headers.get("content-type")).toBe("image/svg+xml");
});

test("saved jobs come by their ids while they are open", async () => {
  const [one, other] = (await feed({})).jobs;
  // The id in the middle belongs to no job. It is left out without spoiling the others, and the
  // sets leave the order of the answer open.
  const found = await backend.app.request(`/functions/v1/merkavo-jobs?ids=${one?.id},gone,${other?.id}`);
  expect(new Set((await found.json()).jobs.map(({ id }: JobRecord) => id))).toEqual(new Set([one?.id, other?.id]));
});

test("odd values in an old address still show jobs", async () => {
  // The odd offset and sort are tolerated, and the limit of 9,999 is held to 50.
  expect((await feed({ offset: -3, limit: 9_999, sort: "best" })).jobs).toHaveLength(50);
});

// The second column goes up to the bound and the third one step beyond: ten words and then an
// eleventh, 50 sources and then a 51st. An equal total shows that the addition was not read.
test.each([
  ["q", "sof soft softw softwa softwar software eng engi engin engine", " nurse"],
  ["sources", `${"none,".repeat(49)}reed`, ",jobthai"],
])("a search reads only so much of its %s", async (field, most, more) => {
  const { total } = await feed({ [field]: most });
  expect(total).toBeGreaterThan(0);
  expect(await feed({ [field]: most + more })).toMatchObject({ total });
});

test("sample jobs stay young and in order", async () => {
  const before = await feed({ limit: 50 });
  // The clock is not set back, so the cases below run 90 days later as well.
  backend.clock.now = new Date(backend.clock.now.getTime() + 90 * 24 * HOUR_MS);
  await renewSampleJobs(backend.services.database, backend.clock.now);
  const after = await feed({ limit: 50 });
  expect(after.jobs[0]?.posted).toBe(0);
  // Renewing moves the dates but must not reshuffle the jobs: the newest is of age 0, and the ids
  // come in the same sequence.
  expect(after.jobs.map(({ id }) => id)).toEqual(before.jobs.map(({ id }) => id));
});

test("administrators see the catalogue in numbers and sources to connect; nobody else does", async () => {
  const admin = await signedInPerson(backend, "admin");
  const user = await signedInPerson(backend);
  expect((await feed({}, admin.headers)).credentials?.length).toBeGreaterThan(0);
  expect(await feed({}, user.headers)).not.toHaveProperty("credentials");
  // A session that has ended does not close the feed: `feed` still insists on status 200, and only
  // the administrators' part is missing.
  expect(await feed({}, { "x-zm-auth": "ended" })).not.toHaveProperty("credentials");

  const stats = async (headers: Record<string, string>, refresh = false) => {
    const body = JSON.stringify({ action: "ce_job_stats", refresh });
    const reply = await backend.app.request("/functions/v1/merkavo-cv", { method: "POST", headers, body });
    return { status: reply.status, body: await reply.json() };
  };
  expect((await stats(user.headers)).status).toBe(403);
  const { body } = await stats(admin.headers);
  expect(body.total).toBe((await feed({})).total);
  // Every job is counted under exactly one source, so the rows add up to the total.
  expect(body.bySource.reduce((sum: number, row: { count: number }) => sum + row.count, 0)).toBe(body.total);
  // Jobs without a country get a row of their own instead of dropping out of the numbers.
  expect(body.byCountry.map((row: { country: string }) => row.country)).toContain("(none)");
  backend.clock.now = new Date(backend.clock.now.getTime() + 60_000);
  // A refresh asked for one minute later still gets the stored numbers. Another five minutes on,
  // six in all, they are counted anew.
  expect((await stats(admin.headers, true)).body.computedAt).toBe(body.computedAt);
  backend.clock.now = new Date(backend.clock.now.getTime() + 300_000);
  expect((await stats(admin.headers, true)).body.computedAt).not.toBe(body.computedAt);
});

test("an application belongs to one owner and has one record", async () => {
  // The owner is named in the body, and each request is about the same job, so only the owner's
  // key tells the records apart.
  const ask = async (ownerKey: string, fields: object) => {
    const reply = await backend.app.request("/functions/v1/merkavo-cv", {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ ownerKey, jobId: "sample-1-1", ...fields }),
    });
    return reply.json();
  };
  const track = {
    action: "track_application",
    providerLink: "javascript:alert(1)",
    jobTitle: "Nurse",
    jobCompany: "Ashcombe",
  };
  const first = await ask("u_aaaaaa", { ...track, sentResumeCv: false, applicationStatus: "not_applied" });
  expect(first).toMatchObject({ status: "not_applied", appliedOn: null });
  const second = await ask("u_aaaaaa", { ...track, sentResumeCv: true, applicationStatus: "applied" });
  // The same id shows that the second report changed the first record instead of adding one. The
  // date of applying comes from the backend's clock and is set only now.
  expect(second).toEqual({ id: first.id, status: "applied", appliedOn: backend.clock.now.toISOString() });
  const { application } = await ask("u_aaaaaa", { action: "get_application" });
  // The link with a script was accepted without an error but kept as an empty text, so it never
  // comes back as something to open.
  expect(application).toMatchObject({
    application_status: "applied",
    user_confirmation_sent_resume_cv: true,
    provider_apply_link: "",
  });
  expect(await ask("u_bbbbbb", { action: "get_application" })).toEqual({ application: null });
});
