/*
 * Follows one person with two résumés of different trades through checking, scoring, closing a
 * job, scoring again and deleting. Checks are saved through workspace actions, while scoring goes
 * to the ATS function, and both meet in the database under the same owner key. The steps build on
 * each other, so their order matters.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { atsProfileFromText } from "../../core/ats/profile/profile";
import { atsScreen } from "../../core/ats/screen";
import type { KeptCheck } from "../../core/contract/ats";
import { testResume } from "../../core/evidence/testing/facts";
import { addJobs, closeJobs } from "../store/jobs";
import { askingAs, type TestBackend, testBackend } from "../testing/backend";

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

const SOFTWARE = testResume("software-us");
const SHOP = testResume("shop-uk");

/**
 * Reads the backend's clock, so it can be called only after `beforeAll` has run.
 */
const posting = (id: string, title: string, skills: string[]) => ({
  ...{ id, title, skills, source: "board", company: "Example", location: "Leeds", country: "United Kingdom" },
  ...{ remote: false, type: "Full-time", seniority: "Mid", url: "", description: `${title} wanted.` },
  ...{ postedAt: backend.clock.now, freelance: false, special: false },
});

/** A person who checks résumés and has jobs scored for them. */
function person(ownerKey: string) {
  const ask = askingAs(backend, ownerKey);
  return {
    ask,
    // Starts a new résumé first, so that each text gets one of its own, and returns the id by
    // which it is later opened or deleted.
    async check(rawText: string): Promise<string> {
      await ask("ce_resume_new");
      const profile = atsProfileFromText(rawText);
      await ask("ce_ats_save", { check: atsScreen({ text: rawText }), profile, rawText, source: "upload" });
      return (await ask("ce_resume_keep")).activeId;
    },
    async score(rawText: string, jobs: readonly object[]): Promise<void> {
      const body = { mode: "match", ownerKey, rawText, profile: atsProfileFromText(rawText), jobs };
      const headers = { "content-type": "application/json" };
      const request = { method: "POST", headers, body: JSON.stringify(body) };
      expect((await backend.app.request("/functions/v1/merkavo-ats", request)).status).toBe(200);
    },
  };
}

const titlesOf = ({ matchRounds }: KeptCheck) => matchRounds.flatMap(({ picks }) => picks.map(({ job }) => job.title));

test("each résumé opens with the jobs scored for it, as they were scored last, and takes them along when it goes", async () => {
  const { database, now } = backend.services;
  const { ask, check, score } = person("u_twotrades");
  const jobs = [
    posting("code", "Software Engineer", ["Python"]),
    posting("till", "Sales Assistant", ["Customer service"]),
    posting("gone", "Software Engineer", ["Python"]),
  ];
  await addJobs(database, jobs, now());
  const software = await check(SOFTWARE);
  await score(SOFTWARE, jobs);
  const shop = await check(SHOP);
  expect(titlesOf(await ask("ce_ats_get")), "nothing is scored for it yet").toEqual([]);
  await score(SHOP, jobs);
  expect(titlesOf(await ask("ce_ats_get"))).toEqual(["Sales Assistant"]);

  // Jobs are closed by number, not by id. "gone" has the same title as "code", so a single
  // "Software Engineer" below proves that it dropped out.
  const [gone] = await database.query<{ number: number }>("select number from jobs where id = 'gone'");
  await closeJobs(database, [gone?.number ?? 0]);
  expect(titlesOf(await ask("ce_resume_open", { id: software })), "only open jobs").toEqual(["Software Engineer"]);
  // The same id with one more skill: the new score must replace the old one, and Kafka alone is
  // missing.
  const asksMore = posting("code", "Software Engineer", ["Python", "Kafka"]);
  await addJobs(database, [asksMore], now());
  await score(SOFTWARE, [asksMore]);
  const [{ picks }] = (await ask("ce_ats_get")).matchRounds;
  expect(picks[0].match.missingSkills).toEqual(["Kafka"]);

  await ask("ce_resume_open", { id: shop });
  await ask("ce_resume_delete", { id: software });
  expect(titlesOf(await ask("ce_ats_get"))).toEqual(["Sales Assistant"]);
  // The software résumé's rows went with it. The three left are the shop résumé's, one for each
  // job, though only one of them is shown.
  expect(await database.query("select from job_matches where owner_key = 'u_twotrades'")).toHaveLength(jobs.length);
});
