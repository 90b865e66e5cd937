/*
 * Runs `sendWishedMails` on a test backend and checks who gets which mail, and when. The tests
 * share one backend with its database and clock, so each person has an address of their own and
 * time only moves forward. `mailsAfter` does the main work: it moves the clock, sends, and reads
 * back what one address has got.
 */
import { afterAll, beforeAll, expect, test } from "vitest";
import { DAY_MS } from "../../core/day";
import { testResume } from "../../core/evidence/testing/facts";
import { ADVICE } from "../mail/advice";
import { latestMails } from "../store/mails";
import { type TestBackend, testBackend } from "../testing/backend";
import { browserOf, signedUp } from "../testing/browser";
import { sendWishedMails } from "./wished-mails";

const MINUTE_MS = 60_000;

let backend: TestBackend;
beforeAll(async () => {
  backend = await testBackend();
});
afterAll(() => backend.services.database.close());

/**
 * `ask` carries the access token fetched here, while `prefer` relies on the session of the browser
 * itself, so sign-up has to come before both.
 */
async function person(email: string) {
  const browser = await signedUp(backend, email, "a short sentence I know");
  const { accessToken } = await browser.get("/auth/session");
  const prefer = (preferences: object) => browser.patch("/auth/preferences", { preferences });
  return { browser, prefer, ask: (action: string, fields = {}) => browser.ask(action, fields, accessToken) };
}

/** The subjects that somebody has got after a while, the newest first, without those about signing in. */
async function mailsAfter(time: number, email: string): Promise<string[]> {
  backend.clock.now = new Date(backend.clock.now.getTime() + time);
  await sendWishedMails(backend.services);
  // The 50 newest mails of all people are read before the filter by address. A test that writes
  // many more would lose the older ones from view.
  const mails = (await latestMails(backend.services.database, 50)).filter(({ recipient }) => recipient === email);
  return mails.map(({ subject }) => subject).filter((subject) => !/Confirm/.test(subject));
}

test("a package is one mail when it is complete, and none for who does not want it or has deleted it again", async () => {
  const make = async (email: string) => {
    const { ask, ...rest } = await person(email);
    await ask("ce_diagnose", { cvText: testResume("software-us"), acknowledgeSensitive: true });
    for (const { id } of (await ask("ce_get_workspace")).cards)
      await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
    for (const kind of ["ats_resume", "recruiter_resume"]) {
      expect(await ask("ce_generate", { kind, language: "en" })).toMatchObject({ deliverable: { kind } });
    }
    // Hands back the person without `ask`, once both documents have been made.
    return rest;
  };
  // All three complete the same package. Only afterwards does one turn these mails off and another
  // delete everything, so the documents alone do not decide who is written to.
  await make("ada@example.com");
  await (await make("no-mail@example.com")).prefer({ emailProduct: false });
  await (await make("fresh@example.com")).browser.post("/account/reset", { confirm: "RESET" });

  // One minute is within the five quiet minutes, so nothing goes out yet. After five more the
  // package is six minutes old and due.
  expect(await mailsAfter(MINUTE_MS, "ada@example.com")).toEqual([]);
  expect(await mailsAfter(5 * MINUTE_MS, "ada@example.com")).toEqual(["Your documents are ready"]);
  for (const email of ["no-mail@example.com", "fresh@example.com"]) expect(await mailsAfter(0, email)).toEqual([]);
  // A day later there is still one mail: a package that was announced is not announced again.
  expect(await mailsAfter(DAY_MS, "ada@example.com")).toHaveLength(1);
});

test("advice comes at once when it is wished for, then three times a year in the person's language, each piece once", async () => {
  const email = "kim@example.com";
  const { prefer } = await person(email);
  // Without the wish for tips there is no advice, whatever the clock says.
  expect(await mailsAfter(0, email)).toEqual([]);
  await prefer({ emailTips: true, language: "de" });
  const subjects = ADVICE.map(({ de }) => de("").subject);
  expect(await mailsAfter(0, email)).toEqual(subjects.slice(0, 1));
  // 100 days are fewer than the 121 between two pieces, so the first one is still alone.
  expect(await mailsAfter(100 * DAY_MS, email)).toHaveLength(1);
  // 122 days are one more than the pause, so each round may bring the next piece.
  for (let time = 0; time < 3; time++) await mailsAfter(122 * DAY_MS, email);
  // Mails are listed newest first and `ADVICE` is in the order of sending, hence the reversal.
  // Equality also shows that no piece came twice.
  expect(await mailsAfter(0, email)).toEqual(subjects.toReversed());
});

test("a letter's link ends them without signing in, and not by being looked at", async () => {
  const email = "enough@example.com";
  const { browser, prefer } = await person(email);
  await prefer({ emailTips: true, language: "th" });
  await mailsAfter(0, email);
  const [letter] = await latestMails(backend.services.database, 1);
  // The link is the last thing in the body, which is why the pattern is tied to the end.
  const link = new URL(/https?:\S+$/.exec(letter?.body ?? "")?.[0] ?? "");
  expect(letter?.unsubscribe).toBe(link.href);
  const wishes = async () => (await browser.get("/auth/session")).account.preferences;

  // A browser that never signed in, so the link alone has to be enough.
  const anybody = browserOf(backend);
  expect(await (await anybody.request(link.pathname + link.search)).text()).toContain("เลิกรับคำแนะนำ");
  expect(await wishes()).toMatchObject({ emailTips: true });
  // One character too many spoils the link, and the wish has to survive that.
  await anybody.request(`${link.pathname + link.search}x`, { method: "POST" });
  expect(await wishes()).toMatchObject({ emailTips: true });
  await anybody.request(link.pathname + link.search, { method: "POST" });
  // Only the advice ends; mails about documents stay on.
  expect(await wishes()).toMatchObject({ emailTips: false, emailProduct: true });
});
