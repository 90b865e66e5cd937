/*
 * Prepares an account with a target and a checked resume by calling the app's own functions, then
 * works through the job picks on the guided road. It marks and exports the first round, reloads,
 * lets one change fail and asks for a second round. The number of cards in the first round is
 * kept, and the export, the list and the stored package are all measured against it.
 */
import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { existingAccount, signIn } from "./testing/accounts";
import { press, shown } from "./testing/all-tools";
import { audit } from "./testing/audit";
import { openBrowser } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

/**
 * Turned into a string literal with its quotes and escaped line breaks, so that it can be set into
 * the script below as it stands.
 */
const RESUME = JSON.stringify(
  readFileSync(new URL("../core/ats/testing/resumes/german-modern.txt", import.meta.url), "utf8"),
);

test("the guided road alone brings picks; they are starred, marked and exported, come back after a reload, and the next round brings others", async () => {
  await existingAccount("picks@example.org");
  const page = await visit();
  page.on("dialog", (question) => question.accept());
  await signIn(page, "picks@example.org");
  await page.waitForFunction("window.ceApi && window.ZM_ATS");
  // The target is saved before the diagnosis is asked for, and the step is stored before the
  // navigation, so that the road opens at the picks.
  await page.evaluate(`(async () => {
    await ceApi("ce_save_target", { target: { roles: "Marketing Manager", targetCountry: "Germany" } });
    await ceApi("ce_diagnose", { cvText: ${RESUME}, acknowledgeSensitive: true });
    localStorage.setItem("zm_wiz_step", "5");
    ZMAppNavigate("career");
  })()`);

  const cards = page.locator(".wz-pick");
  // Counts the pressed buttons of the first card alone. With the favourite and the application
  // both marked there are two.
  const pressed = cards.first().locator('[aria-pressed="true"]');
  await cards.first().getByTitle("Save to favourites").click();
  await cards.first().getByTitle("Mark as applied").click();
  const firstRound = await cards.count();
  // Waiting for the download begins together with the press, as one that started earlier would be
  // missed.
  const [download] = await Promise.all([page.waitForEvent("download"), press(page, "CSV")]);
  const lines = readFileSync(await download.path(), "utf8").split("\r\n");
  // A heading line and one line per pick, with no line break at the end: five picks would make six
  // lines.
  expect(lines).toHaveLength(firstRound + 1);
  expect(lines[1]).toContain(',"yes","","Sample job');
  await shown(page, "jobs-marketing-manager-germany.csv is saved in your account.");

  await page.reload();
  await expect.poll(() => pressed.count()).toBe(2);
  await page.locator(".wz-match-badge").click();
  expect(await page.locator(".wz-match-list li").count()).toBe(firstRound);
  await page.keyboard.press("Escape");
  await page.locator(".wz-match-list").waitFor({ state: "detached" });
  expect([...(await audit(page, ".wz-picks")), ...(await untranslatedTexts(page, ".wz-picks"))]).toEqual([]);

  // From here on the server refuses changes to the favourites. Taking the star away has to be
  // reported and undone, so two buttons are still pressed afterwards.
  await page.route("**/account/job-favorites", (route) => route.fulfill({ status: 500, json: { error: "Away." } }));
  await cards.first().getByTitle("Saved to your favourites").click();
  await shown(page, "Away.");
  await expect.poll(() => pressed.count()).toBe(2);

  await page.getByRole("button", { name: /^Next jobs/ }).click();
  // The card marked as applied belonged to the first round, so its absence shows that the picks
  // have changed.
  await page.locator(".wz-pick.applied").waitFor({ state: "detached" });
  const { matchRounds } = await page.evaluate<{ matchRounds: unknown[] }>('ceApi("ce_package", {})');
  // The first round has to stay in the package with all its picks when the second one is added.
  expect(matchRounds).toMatchObject([{ round: 1, picks: { length: firstRound } }, { round: 2 }]);
  // The check that they rest on is that of the same résumé.
  const { resumes } = await page.evaluate<{ resumes: unknown[] }>('ceApi("ce_resumes", {})');
  expect(resumes).toHaveLength(1);
});
