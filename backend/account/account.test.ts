/*
 * Drives the account calls end to end against one test backend: files, rounds of picks,
 * favourites, saved job descriptions, work carried over from a device, closing and administration.
 * Each test signs up people of its own and talks to the backend through browser objects. It goes
 * to the database directly where jobs, matches, roles or a great many rounds have to be in place
 * first. The backend, its clock and the counter of people are shared, so rows and a clock that was
 * moved stay as they are for the tests that follow.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import type { JobMatch } from "../../core/contract/jobs";
import { testResume } from "../../core/evidence/testing/facts";
import { saveMatches } from "../store/job-matches";
import { addJobs } from "../store/jobs";
import { latestMails } from "../store/mails";
import { type TestBackend, testBackend } from "../testing/backend";
import { type Browser, browserOf, signedUp } from "../testing/browser";

/**
 * Everybody here has the same one, so the sign-in after closing an account is refused although the
 * password is the right one.
 */
const PASSWORD = "a short sentence I know";

/**
 * Set before the first test runs. Helpers may read it when they are called, but not while the file
 * is still loading.
 */
let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * Counts people and device keys alike, so neither an address nor a key comes up twice in the
 * shared database. The e-mail test reads it again to know the address of the person it has just
 * made, so nothing may count on in between.
 */
let people = 0;
const newPerson = () => signedUp(backend, `person${++people}@example.com`, PASSWORD);

test("a file comes back as it was, however large, and the same one is kept once", async () => {
  const person = await newPerson();
  // The word with its space takes nine bytes in UTF-8, because each é needs two. 1,300,000 is no
  // multiple of nine, so the content stops after "rés", and parts that were joined in the wrong
  // order or cut short would not equal it.
  const content = Buffer.alloc(1_300_000, "résumé ");
  const upload = { mime: "application/pdf", kind: "resume", dataBase64: content.toString("base64") };
  const { file } = await person.post("/uploads", { filename: "Lebenslauf ä'.pdf", ...upload });
  expect(file).toMatchObject({ bytes: content.length, sha256: expect.stringMatching(/^[0-9a-f]{64}$/) });
  // The same bytes under another name: the id stays, and the list holds one file that carries the
  // later name. That is why the download further down is called cv.pdf.
  const again = await person.post("/uploads", { filename: "cv.pdf", ...upload });
  expect(again.file.id).toBe(file.id);
  expect((await person.get("/uploads")).files).toEqual([again.file]);

  const reply = await person.request(`/zm-auth/uploads/${file.id}`);
  expect(Buffer.from(await reply.arrayBuffer()).equals(content)).toBe(true);
  expect(reply.headers.get("content-disposition")).toBe("inline; filename*=UTF-8''cv.pdf");
  await person.delete(`/uploads/${file.id}`);
  expect((await person.request(`/zm-auth/uploads/${file.id}`)).status).toBe(404);
});

/**
 * The age of a job counts from the test clock at the moment of this call. Only j1 is special,
 * which is why the special search finds one of two jobs that are otherwise alike.
 */
function jobNamed(id: string) {
  const record = {
    id,
    title: `Nurse ${id}`,
    company: "Example Clinic",
    source: "board",
    location: "Berlin",
    country: "Germany",
    remote: false,
    type: "Full-time",
    seniority: "Mid",
    skills: ["Care"],
    url: "https://jobs.example.com/1",
  };
  const description = "Care for people";
  return { ...record, description, postedAt: backend.clock.now, freelance: false, special: id === "j1", sample: true };
}

test("a round of picks joins the jobs with what they scored, and rounds count per role and place", async () => {
  const person = await newPerson();
  const { account } = await person.get("/auth/session");
  const { database, now } = backend.services;
  await addJobs(database, [jobNamed("j1"), jobNamed("j2")], now());
  const match: JobMatch = { score: 81, matchedSkills: ["Care"], relatedSkills: [], missingSkills: [] };
  // The score has to be stored before the round is sent: the request names only the ids it picked,
  // and the match in the answer comes from here.
  await saveMatches(database, account.ownerKey, "Ann Nurse", { j1: match }, now());

  // Two jobs were scored but only j1 is picked, so that what was seen can be told apart from what
  // was found.
  const sent = { title: "Nurse", place: "Berlin", source: "all", scored: 2, best: 81, scoredIds: ["j1", "j2"] };
  const picked = { jobIds: ["j1"], jobs: [{ id: "j1", posted: 0 }] };
  const { round } = await person.post("/account/job-picks", { ...sent, ...picked });
  expect(round).toMatchObject({ round: 1, picks: [{ job: { id: "j1", company: "Example Clinic" }, match }] });
  // The same role without a place is a count of its own, so this is round 1 again and not round 2.
  expect((await person.post("/account/job-picks", { ...sent, place: "", jobIds: [], jobs: [] })).round.round).toBe(1);

  // The round was sent with an age of 0 hours. Five hours later the same pick reads 5, so the age
  // is worked out from the job on reading and not kept with the round.
  backend.clock.now = new Date(now().getTime() + 5 * 3_600_000);
  // Role and place are written differently from how they were sent, and still find the round: case
  // does not count.
  const { latest, seen } = await person.get("/account/job-picks?title=NURSE&place=berlin");
  expect(latest).toMatchObject({ round: 1, picks: [{ job: { posted: 5 } }] });
  // j2 was never picked, yet it counts as seen because it was among the scored ids.
  expect(seen).toEqual(["j1", "j2"]);
  expect((await person.get("/account/job-picks/all")).rounds).toHaveLength(2);
  expect((await person.post("/jobs/special-search", { term: "nurse", location: "Germany" })).jobs).toMatchObject([
    { id: "j1" },
  ]);

  const { job } = round.picks[0];
  // A loop over a string runs once for each letter, so this posts five times. One favourite must
  // come of it however often the star is set.
  for (const _ of "twice") await person.post("/account/job-favorites", { jobId: "j1", on: true, job, score: 81 });
  expect((await person.get("/account/job-favorites")).favorites).toMatchObject([{ jobId: "j1", score: 81 }]);
  // Taking the star away needs only the id; the job itself is sent just for setting it.
  await person.post("/account/job-favorites", { jobId: "j1", on: false });
  expect((await person.get("/account/job-favorites")).favorites).toEqual([]);
});

// Both turns use one account and the same role. In the second turn the first résumé already has
// two rounds, yet the new one starts with none and counts from 1 again.
test("the rounds of one résumé are not another one's, and its package holds those that found jobs", async () => {
  const person = await newPerson();
  const { accessToken, account } = await person.get("/auth/session");
  const ask = (action: string, fields = {}) => person.ask(action, fields, accessToken);
  const { database, now } = backend.services;
  await addJobs(database, [jobNamed("j3")], now());
  const match: JobMatch = { score: 81, matchedSkills: ["Care"], relatedSkills: [], missingSkills: [] };
  const sent = { title: "Nurse", place: "", source: "all", scored: 1, best: 40, jobIds: [], jobs: [] };
  for (const name of ["software-us", "shop-uk"]) {
    // A new résumé has to be begun before the text is checked, so that the rounds below belong to
    // this one and not to the one before.
    await ask("ce_resume_new");
    await ask("ce_diagnose", { cvText: testResume(name), acknowledgeSensitive: true });
    expect(await person.get("/account/job-picks?title=Nurse")).toMatchObject({ latest: null, seen: [] });
    // A round that scored a job but picked none. It counts and its job is seen, but hasFound stays
    // false.
    await person.post("/account/job-picks", { ...sent, scoredIds: [name] });
    const empty = { latest: { round: 1 }, seen: [name], hasFound: false };
    expect(await person.get("/account/job-picks?title=Nurse")).toMatchObject(empty);
    // Matches are stored under the text of the résumé, so j3 needs one for each of the two before
    // it can be picked.
    await saveMatches(database, account.ownerKey, testResume(name), { j3: match }, now());
    const found = { scoredIds: ["j3"], jobIds: ["j3"], jobs: [{ id: "j3", posted: 0 }] };
    const { round } = await person.post("/account/job-picks", { ...sent, ...found });
    expect(await person.get("/account/job-picks?title=Nurse")).toMatchObject({ latest: { round: 2 }, hasFound: true });
    // Of the two rounds the package holds only the second, because the first has no picks.
    expect((await ask("ce_package")).matchRounds).toEqual([round]);
  }
});

test("every round is listed and no scored job forgotten, until the account holds as many as it can", async () => {
  const person = await newPerson();
  const { account } = await person.get("/auth/session");
  // Puts 1,999 rounds in place with one statement. Each has one scored job of its own name, from
  // "job 1" to "job 1999", and a time one second after the round before, so their order is
  // certain.
  await backend.services.database.query(
    `insert into job_pick_rounds (id, owner_key, title, place, round, source, scored, scored_ids, picks, created_at)
     select round, $1, 'Nurse', '', round, 'all', 1, array['job ' || round], '[]', to_timestamp(round)
     from generate_series(1, 1999) as round`,
    [account.ownerKey],
  );
  // A round that scored nothing is still a round and takes the last free place, while it adds
  // nothing to what was seen. Hence 2,000 rounds but 1,999 seen jobs.
  const next = { title: "Nurse", place: "", source: "all", scored: 0, best: null, scoredIds: [], jobIds: [], jobs: [] };
  expect(await person.post("/account/job-picks", next)).toMatchObject({ round: { round: 2_000 } });
  // The same request once more is refused with 413; no older round makes way for it, as the full
  // list below shows.
  expect(await person.post("/account/job-picks", next)).toMatchObject({ status: 413 });
  expect((await person.get("/account/job-picks?title=Nurse")).seen).toHaveLength(1_999);
  const { rounds } = await person.get("/account/job-picks/all");
  // Newest first and without a gap: place 0 holds round 2,000 and place 1,999 holds round 1.
  expect(rounds.map(({ round }: { round: number }) => round)).toEqual(
    Array.from({ length: 2_000 }, (_, at) => 2_000 - at),
  );
});

test("favourites are bounded, and taking a star away makes room", async () => {
  const person = await newPerson();
  // With 200,000 letters in each description, sixteen favourites come to 3.2 million letters,
  // which still fit.
  const job = { ...jobNamed("long"), posted: 0, desc: "a".repeat(200_000) };
  const star = async (jobId: string, on = true) =>
    (await person.post("/account/job-favorites", { jobId, on, job })).status;
  for (let at = 0; at < 16; at++) expect(await star(`${at}`)).toBe(200);
  // The three calls run one after the other, since each is awaited before the next begins. The
  // seventeenth star is refused, number 0 is taken away, and then the same star fits.
  expect([await star("more"), await star("0", false), await star("more")]).toEqual([413, 200, 200]);
});

test("a saved job description keeps what the page showed", async () => {
  const person = await newPerson();
  const image = { kind: "fullpage", mime: "image/png", dataBase64: Buffer.from("picture").toString("base64") };
  // Each line gives the reading something to find: a name with an address, a telephone number, a
  // date and a count of applicants in German. The description must still come back letter for
  // letter.
  const description =
    "Nurse wanted.\nWrite to Kim, kim@clinic.example\nCall 03 055 2270. Applications by May.\nÜber 100 Bewerber";
  const { job } = await person.post("/account/own-jds", { title: "Nurse", description, images: [image] });
  expect(job).toMatchObject({
    sourceType: "USER_CAPTURED_JD",
    jobIntel: {
      contacts: [{ name: "Kim", email: "kim@clinic.example" }],
      applicants: { raw: "Über 100 Bewerber" },
      hasImages: true,
    },
  });
  expect((await person.get(`/account/own-jds/${job.id}`)).job.description).toBe(description);
  const [capture] = (await person.get(`/account/own-jds/${job.id}/evidence`)).evidence;
  expect(capture.findings.contacts).toEqual([{ quote: "Write to Kim, kim@clinic.example" }]);
  // The address of the image is a full one, but the request goes to the test backend, so only its
  // path is used.
  expect(await (await person.request(new URL(capture.images[0].url).pathname)).text()).toBe("picture");
  // The picture is kept as evidence of the job description and must not turn up among the person's
  // own files.
  expect((await person.get("/uploads")).files).toEqual([]);
});

test("a device without an account has job descriptions of its own, sets them right and takes them into its account", async () => {
  // This browser never signs in. It is known only by the owner key that goes along in the address
  // of each request.
  const device = browserOf(backend);
  const anonOwnerKey = `u_device${++people}`;
  const own = (rest = "") => `/account/own-jds${rest}?ownerKey=${anonOwnerKey}`;
  const posting = { title: "Head Baker", description: "Bake bread.\nWrite to kim@bakery.example" };
  const { job } = await device.post(own(), { ...posting, location: "Leeds, UK" });
  // Neither value was sent: the country is read from "Leeds, UK" and the level from "Head Baker".
  expect(job).toMatchObject({ country: "United Kingdom", seniority: "Lead" });

  // The new description has no address in it, so the contact found in the old one has to go, and
  // the evidence has to follow the new text.
  const corrected = { ...posting, title: "Night Baker", description: "Bake rolls." };
  expect((await device.patch(own(`/${job.id}`), corrected)).job).toMatchObject({ id: job.id, title: "Night Baker" });
  expect((await device.get(own(`/${job.id}`))).job).toMatchObject({
    description: "Bake rolls.",
    jobIntel: { contacts: [] },
  });
  const [capture] = (await device.get(own(`/${job.id}/evidence`))).evidence;
  expect(capture).toMatchObject({ matches_jd_snapshot: true, extracted_text: "Bake rolls." });

  const stranger = browserOf(backend);
  // A different device key with the id of a job that does exist. It gets 404, the same as for a
  // job that was never there.
  const theirs = `/account/own-jds/${job.id}?ownerKey=u_device${++people}`;
  expect((await stranger.get(theirs)).status).toBe(404);
  expect((await stranger.patch(theirs, corrected)).status).toBe(404);
  // The answer is not looked at. That the job outlived this shows further down, where the account
  // still receives it.
  await stranger.delete(theirs);
  expect((await stranger.get("/account/own-jds")).code).toBe("signin_required");

  const person = await newPerson();
  // Asking for the status is enough to move the work when no new résumé was made on the device.
  // From then on the device's key alone opens nothing, and the job keeps its id in the account.
  await person.post("/auth/resume-choice", { action: "status", anonOwnerKey, localNew: false });
  expect((await device.get(own())).code).toBe("signin_required");
  expect((await person.get("/account/own-jds")).jobs).toMatchObject([{ id: job.id }]);
  await person.delete(`/account/own-jds/${job.id}`);
  expect((await person.get("/account/own-jds")).jobs).toEqual([]);
});

test("the agent's e-mail goes to the person alone, once a draft", async () => {
  const person = await newPerson();
  // The line break in the subject could begin a header of its own in a mail. It has to arrive as
  // one space, so that the Bcc stays plain text within the subject.
  const draft = { draftId: "d1", subject: "Next\r\nBcc: x@example.com", body: "Call back" };
  expect((await person.post("/account/odalie-email", { ...draft, approved: false })).status).toBe(400);
  // Five requests with the same draft id, one for each letter. All are answered as sent, but the
  // outbox holds a single mail.
  for (const _ of "twice")
    expect(await person.post("/account/odalie-email", { ...draft, approved: true })).toMatchObject({ sent: true });
  const { mails } = await (await person.request("/outbox", { headers: { accept: "application/json" } })).json();
  const sent = mails.filter(({ body }: { body: string }) => body === "Call back");
  // The request names no recipient, so the address can only be that of the signed-in account.
  expect(sent).toMatchObject([{ recipient: `person${people}@example.com`, subject: "Next Bcc: x@example.com" }]);
});

/** A device with a checked résumé of somebody, and the key under which it worked. */
async function deviceWith(name: string, person?: Browser): Promise<string> {
  const device = browserOf(backend);
  const ownerKey = `u_device${++people}`;
  // With a person the work goes to their account by token and no owner key is sent, so the key
  // returned is of use only to callers that passed nobody.
  const { accessToken } = person ? await person.get("/auth/session") : { accessToken: "" };
  const fields = person ? {} : { ownerKey };
  await device.ask("ce_resume_new", fields, accessToken);
  const cvText = `${name}\n${name}@example.org\nExperience\n${name} Shoes 2018 - 2019`;
  await device.ask("ce_resume_prepare", { ...fields, cvText, fileName: `${name}.pdf` }, accessToken);
  return ownerKey;
}

async function shelfOf(person: Browser): Promise<string[]> {
  const { accessToken } = await person.get("/auth/session");
  // Sorted, so that two looks at the same shelf can be compared whatever order the backend answers
  // in.
  return (await person.ask("ce_resumes", {}, accessToken)).resumes.map(({ label }: { label: string }) => label).sort();
}

test("what was made before signing in goes where the person wants it, and asking twice changes nothing", async () => {
  const alone = await newPerson();
  const anonOwnerKey = await deviceWith("Ada");
  const { accessToken } = await alone.get("/auth/session");
  const applied = { sentResumeCv: true, applicationStatus: "applied" };
  // The device knows two jobs. The account then makes its own note on "both", so one of them meets
  // a note that is already there and the other does not.
  for (const jobId of ["both", "device's"])
    await browserOf(backend).ask("track_application", { ...applied, jobId, ownerKey: anonOwnerKey });
  await alone.ask("track_application", { ...applied, applicationStatus: "not_applied", jobId: "both" }, accessToken);
  // The account has no résumé yet, so there is nothing to choose between: the first request moves
  // everything, and the repeats must not bring a second copy.
  for (const _ of "twice")
    expect(await alone.post("/auth/resume-choice", { action: "status", anonOwnerKey, localNew: true })).toMatchObject({
      conflict: false,
    });
  expect(await shelfOf(alone)).toHaveLength(1);
  // Where both knew the same job, the account's note stays.
  for (const [jobId, application_status] of [
    ["both", "not_applied"],
    ["device's", "applied"],
  ])
    expect(await alone.ask("get_application", { jobId }, accessToken)).toMatchObject({
      application: { application_status },
    });
  expect((await browserOf(backend).ask("ce_resumes", { ownerKey: anonOwnerKey })).code).toBe("signin_required");

  // The number is how many résumés are left when the account had one and the device brought one: 1
  // when either replaces the other, 2 when both stay.
  for (const [action, left] of [
    ["keep-saved", 1],
    ["keep-both", 2],
    ["use-new", 1],
  ] as const) {
    const person = await newPerson();
    await deviceWith("Saved", person);
    const saved = await shelfOf(person);
    const choice = { anonOwnerKey: await deviceWith("Brought"), localNew: true };
    expect(await person.post("/auth/resume-choice", { action: "status", ...choice })).toMatchObject({ conflict: true });
    // Only this choice throws away what the account had, so without the typed word it is refused.
    // The status stays open and the next request can still settle it.
    if (action === "use-new")
      expect((await person.post("/auth/resume-choice", { action, ...choice })).status).toBe(400);
    for (const _ of "twice")
      expect((await person.post("/auth/resume-choice", { action, ...choice, confirm: "DELETE" })).status).toBe(200);
    // Once settled, the first choice holds. Even a late "use-new" with the right word gets the
    // earlier choice as its answer and deletes nothing.
    for (const late of ["status", "use-new"])
      expect(await person.post("/auth/resume-choice", { action: late, ...choice, confirm: "DELETE" })).toMatchObject({
        conflict: false,
        settled: action,
      });
    const shelf = await shelfOf(person);
    expect(shelf).toHaveLength(left);
    // Counting does not tell "keep-saved" from "use-new", since both leave one résumé. The label
    // shows which of the two it is.
    expect(shelf.includes(saved[0] ?? "")).toBe(action !== "use-new");
  }
});

test("starting fresh empties an account, closing it leaves nothing but a line in the log", async () => {
  const person = await newPerson();
  const { account } = await person.get("/auth/session");
  await deviceWith("Ada", person);
  await person.post("/uploads", { filename: "a.txt", mime: "text/plain", kind: "document", dataBase64: "YQ==" });
  // The word has to match in its case too: "reset" is refused and nothing is deleted, so the next
  // request still counts one file and one résumé.
  expect((await person.post("/account/reset", { confirm: "reset" })).status).toBe(400);
  expect((await person.post("/account/reset", { confirm: "RESET" })).deleted).toMatchObject({ files: 1, resumes: 1 });
  expect(await person.get("/auth/session")).toMatchObject({ account: { email: account.email } });

  await deviceWith("Ada", person);
  // The address, unlike the word, may be typed in another case. A different address is refused
  // before anything goes.
  const confirmed = { confirm: "DELETE", email: account.email.toUpperCase() };
  expect((await person.post("/account/delete", { ...confirmed, email: "other@example.com" })).status).toBe(400);
  expect((await person.post("/account/delete", confirmed)).removed.tables).toMatchObject({ resumes: 1 });
  expect(await person.get("/auth/session")).toMatchObject({ account: null });
  expect((await person.post("/auth/login", { email: account.email, password: PASSWORD })).status).toBe(401);
  expect(await latestMails(backend.services.database, 50)).not.toContainEqual(
    expect.objectContaining({ recipient: account.email }),
  );
});

test("administrators change other people's accounts, and every act is written down", async () => {
  const [admin, person] = [await newPerson(), await newPerson()];
  const { account: own } = await admin.get("/auth/session");
  const { account } = await person.get("/auth/session");
  // The role is set in the database after signing in, and the session that is already open has the
  // rights from then on.
  await backend.services.database.query("update accounts set role = 'admin' where id = $1", [own.id]);

  const { accounts } = await admin.get(`/admin/accounts?limit=100&q=${account.email.toUpperCase()}`);
  expect(accounts).toMatchObject([{ id: account.id, role: "user", mustSetPassword: false, locked: false }]);
  // Administrators cannot change their own role, not even downwards.
  expect((await admin.post("/admin/role", { accountId: own.id, role: "user" })).status).toBe(400);
  await admin.post("/admin/role", { accountId: account.id, role: "lead" });
  expect(await person.get("/auth/session")).toMatchObject({ account: { role: "lead", roleLabel: "Team lead" } });

  const { accessToken } = await admin.get("/auth/session");
  const settings = () => admin.ask("ce_execution_settings", { accountIds: [own.id, account.id] }, accessToken);
  expect(await settings()).toMatchObject({ global: "v3", settings: [] });
  await admin.ask("ce_execution_version_set", { scope: account.id, version: "v2" }, accessToken);
  await admin.ask("ce_execution_version_set", { scope: "global", version: "v2" }, accessToken);
  // The entry for the account stays next to the global one; setting the global version does not
  // clear it.
  expect(await settings()).toMatchObject({ global: "v2", settings: [{ scope: account.id, version: "v2" }] });

  const target = { accountId: account.id };
  expect((await admin.post("/admin/reset", { ...target, confirm: "RESET", scope: "package" })).status).toBe(200);
  expect((await admin.post("/admin/delete-account", { ...target, confirm: "DELETE" })).removed).toHaveProperty(
    "tables",
  );
  const mails = (await latestMails(backend.services.database, 50)).filter(
    ({ recipient }) => recipient === account.email,
  );
  // The array has to match in length too, so the notice of the deletion is the one mail left to
  // this address.
  expect(mails).toMatchObject([{ subject: expect.stringContaining("deleted") }]);
  const { entries } = await admin.get("/admin/audit?limit=120");
  // Newest first. The entry about the deleted account keeps its owner key but no address, and the
  // last act before the reset was the global change to v2.
  expect(entries.slice(0, 3)).toMatchObject([
    { action: "Account deleted", actor_email: own.email, target_email: null, target_owner_key: account.ownerKey },
    { action: "Work reset" },
    { action: "Opportunity features switched off", actor_email: own.email },
  ]);
});

async function twoAdministrators() {
  const admins = [await newPerson(), await newPerson()];
  // The ids come back in the order of the admins, however the requests finish. So ids[1 - at] is
  // the other one: for 0 it is ids[1], for 1 it is ids[0].
  const ids = await Promise.all(admins.map(async (admin) => (await admin.get("/auth/session")).account.id));
  await backend.services.database.query("update accounts set role = 'admin' where id = any($1)", [ids]);
  return { admins, ids };
}

test("of two administrators who delete each other at once, one stays and keeps their files", async () => {
  const { admins, ids } = await twoAdministrators();
  for (const admin of admins)
    await admin.post("/uploads", { filename: "cv.txt", mime: "text/plain", kind: "resume", dataBase64: "SGk=" });
  // Both requests are under way before either is answered. The one that got 200 still has an
  // account, and the failed attempt of the other must not have taken its files on the way.
  const deleted = await Promise.all(
    admins.map((admin, at) => admin.post("/admin/delete-account", { accountId: ids[1 - at], confirm: "DELETE" })),
  );
  const stays = admins[deleted.findIndex(({ status }) => status === 200)];
  expect(await stays?.get("/uploads")).toMatchObject({ files: [{ filename: "cv.txt" }] });
});

test("of two administrators who take each other's rights at once, one keeps them", async () => {
  const { admins, ids } = await twoAdministrators();
  const demoted = await Promise.all(
    admins.map((admin, at) => admin.post("/admin/role", { accountId: ids[1 - at], role: "user" })),
  );
  // Exactly one may succeed. The other has lost its rights by the time they are decided on, and
  // gets 403.
  expect(demoted.map(({ status }) => status).sort()).toEqual([200, 403]);
});
