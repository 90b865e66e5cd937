/*
 * Drives the tailoring actions through the backend's own requests, from a checked résumé to
 * copies, letters, edits and translations. Two backends hold the same four postings: one runs
 * without a language model, the other talks to a test server whose replies are set through
 * model.plays. Each test signs in people of its own, so résumés and runs do not mix. The postings
 * and the model's replies and recorded calls are shared, so a test sets or empties what it depends
 * on, and the order of tests can matter.
 */
import { afterAll, expect, test, vi } from "vitest";
import { atsScreen } from "../../core/ats/screen";
import type { ImprovementItem, TailoringRun } from "../../core/contract/tailoring";
import { testResume } from "../../core/evidence/testing/facts";
import { answered } from "../../core/tailoring/testing/material";
import { CLOUD, NURSING, PASTED, WEB } from "../../core/tailoring/testing/postings";
import { applicant } from "../documents/testing/applicant";
import { sampleJobs } from "../jobs/samples/jobs";
import { modelServer, wording } from "../model/testing/model-server";
import { addJobs } from "../store/jobs";
import { signedInPerson, type TestBackend, testBackend } from "../testing/backend";
import { browserOf, signedUp } from "../testing/browser";

const RESUME = testResume("software-us");
const PORTRAIT = "data:image/jpeg;base64,AAAA";

const model = await modelServer("broken");
/**
 * The second backend takes its settings from the model server, which therefore has to be running
 * first.
 */
const [backend, withModel] = [await testBackend(), await testBackend(model.settings)];
for (const { services } of [backend, withModel]) {
  // One sample lends the fields that the test postings lack. Their own fields, the id among them,
  // override it, and desc is stored under the name description.
  const jobs = [...sampleJobs(1, services.now())].flatMap((sample) =>
    [PASTED, CLOUD, WEB, NURSING].map(({ desc, ...job }) => ({ ...sample, ...job, description: desc })),
  );
  await addJobs(services.database, jobs, services.now());
}
afterAll(async () => {
  model.close();
  await Promise.all([backend, withModel].map(({ services }) => services.database.close()));
});

/**
 * Signs in a new person at each call and returns a function that sends actions as that person. Two
 * visitors in one test are thus two owners.
 */
async function visitor(of: TestBackend = backend) {
  const { headers } = await signedInPerson(of);
  return (action: string, fields: object = {}) => browserOf(of).ask(action, fields, headers["x-zm-auth"]);
}

/**
 * The least that tailoring needs: a visitor whose résumé text and check are saved, with no cards
 * confirmed and nothing written.
 */
async function checked(of: TestBackend = backend, rawText = RESUME) {
  const ask = await visitor(of);
  await ask("ce_ats_save", { check: atsScreen({ text: rawText }), rawText, source: "upload" });
  return ask;
}

const jobId = PASTED.id;

test("without a résumé there is no base, and no run", async () => {
  const ask = await visitor();
  expect((await ask("tailor_status", { jobId })).base).toBeUndefined();
  expect(await ask("get_latest_run", { jobId })).toMatchObject({ found: false });
  expect((await ask("improve", { jobId })).status).toBe(422);
});

test("from a check alone to answers, a copy, its letter and the package", async () => {
  const ask = await checked();
  const { plan } = await ask("tailor_plan", { jobId });
  // The question is found by its subject, so its place in the plan may change without breaking
  // this test.
  const items = [
    answered(
      plan.questions.find((text: string) => text.includes("Kafka")),
      "Ran Kafka for 40 services since 2022",
    ),
  ];
  await ask("save_improvements", { applicationId: jobId, items });
  // The answer was sent bare and comes back in quotation marks, as the person's own words.
  const line = "“Ran Kafka for 40 services since 2022”";
  expect(await ask("get_context", { applicationId: jobId })).toMatchObject({
    improvements: [{ ...items[0], answer: line }],
    skills: [],
  });
  // Improvements are listed by job, so another posting shows none, although the answer itself is
  // kept with the résumé.
  expect((await ask("get_context", { applicationId: CLOUD.id })).improvements).toEqual([]);
  // The guided steps have it too.
  expect((await ask("ce_answers")).answers).toMatchObject([{ answer: line }]);

  // Two ids come back: generatedCvId names the run in the tailoring actions, the other names its
  // document in the workspace.
  const { generatedCvId, report, tailoredDeliverableId: id }: TailoringRun = await ask("improve", { jobId });
  expect(report.coverageAfter.matched).toContain("Kafka");
  expect(await ask("tailor_status", { jobId })).toMatchObject({ chance: report.chanceBefore, run: { generatedCvId } });

  const { coverLetter } = await ask("cover_letter", { jobId, generatedCvId });
  await ask("set_portrait", { generatedCvId, portrait: PORTRAIT });
  // The added line sets the person's letter apart from the generated one, so the checks below can
  // tell which of them was returned.
  const own = `${coverLetter}\n\nPS`;
  await ask("save_download_prefs", { generatedCvId, coverLetterEditEnabled: true, coverLetterCustomContent: own });
  // Without force the saved letter is returned and not written again.
  expect((await ask("cover_letter", { jobId, generatedCvId })).coverLetter).toBe(own);
  expect((await ask("ce_get_deliverable", { id })).deliverable.coverLetter).toEqual({ text: own, portrait: PORTRAIT });
  expect((await ask("ce_package")).tailored).toMatchObject([
    { id: generatedCvId, company: "Harbourlight", coverLetter: own, changes: { added: ["Kafka"] } },
  ]);

  // Without a browser to print with, the device makes a plain one.
  vi.stubEnv("PATH", "");
  const [plain] = (await ask("ce_package")).tailored;
  // Restored at once, so that the rest of the test runs with the usual path.
  vi.unstubAllEnvs();
  expect(plain.designed).toBe(false);

  // Nothing was told since the last copy, so asking for a stronger one is refused.
  expect(await ask("improve", { jobId, mode: "stronger" })).toMatchObject({ code: "no_safe_improvement", issues: [] });
  // An empty list takes the answer back, from the guided steps as well. That is a change, so the
  // next copy is made, and without Kafka.
  await ask("save_improvements", { applicationId: jobId, items: [] });
  expect((await ask("ce_answers")).answers).toEqual([]);
  const again = await ask("improve", { jobId, mode: "stronger" });
  // The edited letter and the portrait belong to the person and carry over to the new copy, even
  // though a fact is gone.
  expect(again).toMatchObject({ coverLetter: own, portrait: PORTRAIT });
  expect(again.html).not.toContain("Kafka");
  // Force drops the person's version and writes the letter anew, which gives the first text again.
  expect((await ask("cover_letter", { jobId, generatedCvId, force: true })).coverLetter).toBe(coverLetter);
});

test("a name that the résumé does not say is asked for first, heads the letter, signs it and is kept", async () => {
  // Cuts off the first line, which holds the name.
  const ask = await checked(backend, RESUME.slice(RESUME.indexOf("\n") + 1));
  const { plan } = await ask("tailor_plan", { jobId });
  expect(plan.questions[0]).toBe("What is your full name?");
  await ask("save_improvements", {
    applicationId: jobId,
    items: [answered(plan.questions[0], "My name is Ilse Okoro.")],
  });
  const { generatedCvId, html } = await ask("improve", { jobId });
  // The closing tag right after the name shows that it fills the end of an element, and does not
  // just occur in a sentence.
  expect(html).toContain("Ilse Okoro</");
  expect((await ask("cover_letter", { jobId, generatedCvId })).coverLetter).toContain("\nIlse Okoro\n");
  // The answer was given for one job but holds for the résumé, so the plan for another no longer
  // asks.
  const other = await ask("tailor_plan", { jobId: CLOUD.id });
  expect(other.plan.questions).not.toContain(plan.questions[0]);
});

test("a name and an address that are set right later reach the applications that are ready, and their letters", async () => {
  // Puts an x before the @ of the first address, so a@b becomes ax@b. The correction below takes
  // it out again.
  const ask = await checked(backend, RESUME.replace(/(\S+)@(\S+)/, "$1x@$2"));
  const { generatedCvId, tailoredDeliverableId: id } = await ask("improve", { jobId });
  const { career } = await ask("ce_career");
  const wrong = career.person.email;
  await ask("cover_letter", { jobId, generatedCvId });
  // A letter in the person's own words, with both the wrong address and the old name in it.
  const own = `Dear Ms Ode,\n\nI would like to work for you. Write to ${wrong}.\n\n${career.person.name}`;
  await ask("save_download_prefs", { generatedCvId, coverLetterCustomContent: own });

  const person = { ...career.person, email: wrong.replace("x@", "@"), name: "Ilse Okoro" };
  await ask("ce_career_save", { career: { ...career, person } });
  const { deliverable } = await ask("ce_get_deliverable", { id });
  expect(JSON.stringify(deliverable)).not.toContain(wrong);
  // Only the name and the address are exchanged; the rest of the letter has to stay word for word.
  expect(deliverable.coverLetter.text).toBe(own.replace(wrong, person.email).replace(career.person.name, person.name));
  expect(deliverable.content.doc.identity.name).toBe(person.name);
});

test("what was told in a call waits beside the next copy, though that reads the same", async () => {
  const ask = await checked();
  await ask("improve", { jobId });
  const answer = "we had the bills running at night and I looked after it with my mate";
  const said = { key: "noted", heard: `oh that, ${answer}`, answer, decision: "provided", savedCount: 1 };
  await ask("ce_voice_answer", said);
  // The copy is made even though the answer did not get into it, and the answer is handed back as
  // waiting.
  expect(await ask("improve", { jobId, mode: "stronger" })).toMatchObject({ waiting: [{ answer }] });
  // Once reported as waiting, the same answer is not news, so it cannot bring about another copy.
  expect(await ask("improve", { jobId, mode: "stronger" })).toMatchObject({ code: "no_safe_improvement" });
});

test("an answer that only the letter can say, or a choice of its points, makes the next copy with its letter", async () => {
  const ask = await checked();
  await ask("improve", { jobId });
  const { plan } = await ask("tailor_plan", { jobId });
  // The plan ends with two questions that concern the letter: one in free words, then the choice
  // of points. The empty defaults only satisfy the types.
  const [asked = "", onPoints = ""] = plan.questions.slice(-2);
  const [first, ...others] = plan.fields[onPoints]?.points ?? [];
  const why = "I have paid my own bills with your app since the first day.";
  const saved = (...items: ImprovementItem[]) => ask("save_improvements", { applicationId: jobId, items });
  await saved(answered(asked, why));
  await ask("improve", { jobId, mode: "stronger" });
  // A save replaces the whole list for the job, so the first answer is sent again beside the new
  // one.
  await saved(answered(asked, why), answered(onPoints, first?.text ?? ""));
  const { generatedCvId } = await ask("improve", { jobId, mode: "stronger" });
  const { coverLetter } = await ask("cover_letter", { jobId, generatedCvId });
  expect(coverLetter).toContain(why);
  // Collects each line that starts with a bullet. Exactly one may be there, the point that was
  // chosen.
  expect(coverLetter.match(/^• .*/gm)).toEqual([`• ${first?.text}`]);
  // Without other points to leave out, the check above would prove nothing.
  expect(others.length).toBeGreaterThan(0);
  expect(await ask("improve", { jobId, mode: "stronger" })).toMatchObject({ code: "no_safe_improvement" });
  await ask("save_improvements", { applicationId: jobId, items: [] });
  // Taking answers back counts as a change just as giving them does, so a new run results.
  expect((await ask("improve", { jobId, mode: "stronger" })).generatedCvId).not.toBe(generatedCvId);
});

test("runs at once land each on its own job, and nobody else reaches them", async () => {
  // The stranger has a checked résumé too, so a refusal further down cannot come from the lack of
  // one.
  const [ask, stranger] = [await checked(), await checked()];
  const jobs = [PASTED, CLOUD, WEB];
  // The requests overlap, but the results keep the order of the jobs, so runs[at] belongs to
  // jobs[at].
  const runs: TailoringRun[] = await Promise.all(jobs.map(({ id }) => ask("improve", { jobId: id })));
  for (const [at, { id, company }] of jobs.entries())
    expect(await ask("get_latest_run", { jobId: id })).toMatchObject({ ...runs[at], job: { company } });
  // A posting that the résumé has nothing for leaves no run behind, which is why the list below
  // holds just three.
  expect(await ask("improve", { jobId: NURSING.id })).toMatchObject({ status: 422, code: "no_safe_improvement" });

  const listed: { id: string }[] = (await ask("list_tailored_runs")).runs;
  expect(listed.map(({ id }) => id).sort()).toEqual(runs.map(({ generatedCvId }) => generatedCvId).sort());
  expect((await stranger("list_tailored_runs")).runs).toEqual([]);
  expect((await stranger("get_latest_run", { jobId })).found).toBe(false);
  const copy = { jobId, generatedCvId: runs[0]?.generatedCvId };
  // One set of fields serves all the actions below. They name a real run of somebody else, so each
  // has to answer as if it did not exist.
  const fields = { ...copy, html: "", texts: [], portrait: PORTRAIT, targetLanguage: "de" };
  for (const name of "save_generated_html save_texts cover_letter save_download_prefs complete translate set_portrait ce_tailored_pdf".split(
    " ",
  ))
    expect((await stranger(name, fields)).status).toBe(404);
});

test("a job description of one's own serves its owner alone", async () => {
  const browser = await signedUp(backend, "own@example.com", "a long passphrase 12");
  const { job } = await browser.post("/account/own-jds", { title: PASTED.title, description: PASTED.desc });
  const { accessToken } = await browser.get("/auth/session");
  const ask = (action: string, fields: object) => browser.ask(action, fields, accessToken);
  await ask("ce_ats_save", { check: atsScreen({ text: RESUME }), rawText: RESUME, source: "upload" });
  // Kafka is missing from the résumé but asked for in the pasted description, so its place in the
  // report shows that this text was read.
  expect((await ask("improve", { jobId: job.id })).report.coverageAfter.missing).toContain("Kafka");
  // Somebody else with the id gets the same status as for a job that is gone.
  expect((await (await checked())("improve", { jobId: job.id })).status).toBe(404);
});

test("a removed card is no fact, before a package and after; the person's edits carry over", async () => {
  const { ask, cardId, generate } = await applicant(backend, RESUME);
  await ask("ce_delete_card", { id: cardId("REST APIs") });
  expect((await ask("improve", { jobId })).html).not.toContain("40 customers");

  const { id, content } = (await generate({ kind: "recruiter_resume" })).deliverable;
  // Swaps the figure throughout the document, as an edit by hand would, so its origin can be
  // recognised in later copies.
  await ask("ce_save_document", { id, doc: JSON.parse(JSON.stringify(content.doc).replaceAll("2M", "3M")) });
  // Shows that the line with 31% is used while its card exists. Otherwise its absence after the
  // removal would mean nothing.
  expect((await ask("improve", { jobId: CLOUD.id })).html).toContain("31%");
  await ask("ce_delete_card", { id: cardId("spot machines") });
  const { html, tailoredDeliverableId } = await ask("improve", { jobId });
  expect(html).toContain("3M invoices");
  // Neither the old figure nor the removed line may return by way of the edited résumé that the
  // copy is based on.
  expect(html).not.toMatch(/2M|31%/);
  const { deliverables } = await ask("ce_get_workspace");
  expect(deliverables[0]).toMatchObject({ id: tailoredDeliverableId, basedOn: { id }, jobCompany: "Harbourlight" });
});

test("a hand edit reaches the document and the next run, and cannot pass an edit made in the editor", async () => {
  const ask = await checked();
  const run: TailoringRun = await ask("improve", { jobId });
  const { generatedCvId, tailoredDeliverableId: id } = run;
  const save = (html: string, baseRevision: number) =>
    ask("save_generated_html", { generatedCvId, html, baseRevision });
  // Saving the page as it was changes nothing, so the revision stays at 1.
  expect(await save(run.html, 1)).toMatchObject({ revision: 1, doc: run.doc });

  // Four edits at once: a script, a word split by a tag, a renamed heading and a new paragraph.
  const html = run.html
    .replace("<li>Designed", "<script>alert(1)</script><li>Ran <b>Kaf</b>ka</li><li>Designed")
    .replace("<h2>Experience", "<h2>Work")
    .replace("</p></section>", '</p><p class="profile">Lives in Oslo.</p></section>');
  const edited: TailoringRun = await save(html, 1);
  expect(edited.cv).toMatchObject({ profile: `${run.cv.profile}\nLives in Oslo.`, labels: { experience: "Work" } });
  // The two halves around the bold tag are joined again, so the word counts as a match in the
  // report too.
  expect(edited.cv.experience?.[0]?.bullets[0]).toBe("Ran Kafka");
  expect(edited.report.coverageAfter.matched).toContain("Kafka");
  expect(JSON.stringify(edited)).not.toContain("alert");
  // Leaves out the two sections that were edited, so the rest can be compared as a whole.
  const untouched = ({ doc }: TailoringRun) =>
    doc.sections.filter(({ role }) => !["summary", "experience"].includes(role));
  expect(untouched(edited)).toEqual(untouched(run));
  // "Kafka" stands in a line too, and would be lost here all the same.
  expect((await save(html.replace("</section>", "</section>stray Kafka"), 2)).words).toEqual(["stray", "kafka"]);

  const texts = [{ path: "identity.headline", text: "Line by line" }];
  const ofCopy = { generatedCvId, texts };
  // The saved page made revision 2, so an edit that starts from 1 is refused. The same texts pass
  // with 2 and make revision 3.
  expect((await ask("save_texts", { ...ofCopy, baseRevision: 1 })).code).toBe("stale_revision");
  const typed = { ...edited.doc, identity: { ...edited.doc.identity, headline: "Line by line" } };
  expect(await ask("save_texts", { ...ofCopy, baseRevision: 2 })).toMatchObject({ doc: typed, revision: 3 });

  const doc = { ...edited.doc, identity: { ...edited.doc.identity, headline: "From the editor" } };
  expect((await ask("ce_save_document", { id, doc, baseRevision: 1 })).code).toBe("stale_revision");
  await ask("ce_save_document", { id, doc, baseRevision: 3 });
  // The page was opened at revision 2, and two saves have gone in since. Accepting it would
  // overwrite the headline from the editor.
  expect((await save(html.replace("Oslo", "Bergen"), 2)).code).toBe("stale_revision");

  const { plan } = await ask("tailor_plan", { jobId });
  // The second round sends one more answer than the first, so each has something new and gets a
  // copy.
  for (const count of [1, 2]) {
    const items = plan.questions
      .slice(0, count)
      .map((question: string, at: number) => answered(question, `Looked after ${at + 2} clusters`));
    await ask("save_improvements", { applicationId: jobId, items });
    // The s flag lets the dots cross line breaks. The three edits have to survive each new copy,
    // in this order.
    expect((await ask("improve", { jobId, mode: "stronger" })).html).toMatch(/From the editor.*Oslo.*Ran Kafka/s);
  }
});

test("a long page is read in another process, and an endlessly nested one is refused", async () => {
  const ask = await checked();
  const { generatedCvId, html } = await ask("improve", { jobId });
  // Unclosed sections nest, so this page is 900 levels deep, far past the 24 that the page reader
  // allows.
  expect((await ask("save_generated_html", { generatedCvId, html: "<section>".repeat(900) })).error).toContain(
    "cannot be read",
  );
  // $& puts the matched text back after the 600 new lines. More than 600 bullets at the end means
  // the old ones are still there too.
  const long = html.replace("<li>Designed", `${"<li>Wrote tests</li>".repeat(600)}$&`);
  expect(
    (await ask("save_generated_html", { generatedCvId, html: long })).cv.experience[0].bullets.length,
  ).toBeGreaterThan(600);
});

test("a letter written again goes to the employer as the posting now names it", async () => {
  const ask = await checked();
  const { generatedCvId } = await ask("improve", { jobId: WEB.id });
  const ofJob = { jobId: WEB.id, generatedCvId };
  expect((await ask("cover_letter", ofJob)).coverLetter).toContain(WEB.company);
  // The row is shared and not put back. The test of runs at once expects the company under its
  // first name, so it has to come before this one.
  await backend.services.database.query(
    `update jobs set record = jsonb_set(record, '{company}', '"Quokka Care"') where id = $1`,
    [WEB.id],
  );
  expect((await ask("cover_letter", { ...ofJob, force: true })).coverLetter).toContain("Quokka Care");
});

test("a model that adds a claim changes neither copy nor letter", async () => {
  // The model returns each text with a claim attached that the résumé does not bear out.
  model.plays = wording((text) => `${text} Ran Kafka at Globex.`);
  const ask = await checked(withModel);
  const { generatedCvId, html } = await ask("improve", { jobId });
  const { coverLetter } = await ask("cover_letter", { jobId, generatedCvId });
  // The letter still tells of the person's real work, so the claim was dropped without leaving it
  // bare.
  expect(coverLetter).toContain("billing service");
  expect(html + coverLetter).not.toMatch(/Kafka|Globex/);
});

test("lines that somebody chose for the letter stand in it word for word, and no model writes others", async () => {
  const ask = await checked(withModel);
  const { plan } = await ask("tailor_plan", { jobId });
  // The choice of points is the last question of the plan, and its field lists the lines on offer.
  const onPoints = plan.questions.at(-1);
  const [point] = plan.fields[onPoints].points;
  await ask("save_improvements", { applicationId: jobId, items: [answered(onPoints, point.text)] });
  const { generatedCvId } = await ask("improve", { jobId });
  // Making the copy may have called the model. Emptying the record leaves only what the letter
  // asks for.
  model.calls.length = 0;
  expect((await ask("cover_letter", { jobId, generatedCvId })).coverLetter).toContain(`• ${point.text}`);
  expect(model.calls).toEqual([]);
});

test("what a model made of a line vouches for nothing in the letter", async () => {
  // This addition claims nothing new, so it is accepted, and its words can be traced from the copy
  // onwards.
  model.plays = wording((text) => `${text} there as well`);
  const ask = await checked(withModel);
  const { generatedCvId, html } = await ask("improve", { jobId });
  model.calls.length = 0;
  await ask("cover_letter", { jobId, generatedCvId });
  const asked = JSON.stringify(model.calls.map(({ data }) => data));
  expect(html).toContain("there as well");
  expect(asked).toContain("billing service");
  // The letter's requests are built from the person's own lines. Wording by a model must not
  // become the source for more wording.
  expect(asked).not.toContain("there as well");
});

test("a line that a model worded is marked wherever it goes, and each mark is undone with one press", async () => {
  const MARK = "there as well";
  model.plays = wording((text) => `${text} ${MARK}`);
  const ask = await checked(withModel);
  const { generatedCvId, tailoredDeliverableId: id, worded, html }: TailoringRun = await ask("improve", { jobId });
  // Splitting at the mark gives one piece more than there are marks, so with two marks both sides
  // are [true, true]. It fails if a line is unmarked or a mark is listed too often.
  expect(worded?.map(({ text }) => text.includes(MARK))).toEqual(
    html
      .split(MARK)
      .slice(1)
      .map(() => true),
  );

  const letter = await ask("cover_letter", { jobId, generatedCvId });
  expect(letter.worded).toHaveLength(letter.coverLetter.split(MARK).length - 1);
  // The facts given beside a worded line are what it rests on, so the model's words must not be in
  // them.
  expect(letter.worded[0].facts[0]).not.toContain(MARK);
  // With byRules the letter is written without the model's wording, even though a worded one
  // exists.
  const plain = await ask("cover_letter", { jobId, generatedCvId, force: true, byRules: true });
  expect([plain.coverLetter.includes(MARK), plain.worded]).toEqual([false, []]);

  // Each change is awaited before the next, since all of them go to the same document by index.
  for (const { index, plain } of worded ?? []) await ask("ce_change_edit", { id, index, text: plain });
  const latest = await ask("get_latest_run", { jobId });
  // When the last worded line is undone the list is absent, not empty.
  expect([latest.html.includes(MARK), latest.worded]).toEqual([false, undefined]);
});

test("a German version is made by a model, and a sentence that would say something else stays as it is", async () => {
  const resume =
    "Ada Example\nExperience\nEngineer, Kestrel   03/2019 – 09/2019\n• Moved the 40 services to Docker\nSkills\nPython, Docker";
  // A new person each time, so no translation from an earlier call can be returned.
  async function translated(of: TestBackend) {
    const ask = await checked(of, resume);
    const { generatedCvId } = await ask("improve", { jobId: CLOUD.id });
    return ask("translate", { generatedCvId, targetLanguage: "de" });
  }
  expect((await translated(backend)).error).toContain("language model");

  const MOVED = "Moved the 40 services to Docker";
  // Translates the one line with the given number and returns any other text unchanged.
  const saying = (count: number) =>
    wording((text) => (text === MOVED ? `Umzug der ${count} Dienste auf Docker` : text));
  model.plays = "broken";
  expect((await translated(withModel)).status).toBe(502);
  // The line says 40 and the translation 400, so it is rejected and the original stands. The
  // German heading appears all the same, although the model returned no German for it.
  model.plays = saying(400);
  expect(await translated(withModel)).toMatchObject({
    untranslated: expect.arrayContaining([MOVED]),
    cv: { labels: { experience: "Berufserfahrung" }, experience: [{ title: "Engineer", bullets: [MOVED] }] },
  });
  // With the right number the same sentence is accepted, and is listed with its original beside
  // it.
  model.plays = saying(40);
  expect(await translated(withModel)).toMatchObject({
    worded: [{ original: MOVED, text: "Umzug der 40 Dienste auf Docker" }],
    cv: { experience: [{ bullets: ["Umzug der 40 Dienste auf Docker"] }] },
  });
});
