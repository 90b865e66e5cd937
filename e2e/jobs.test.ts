/*
 * Uses the job screens as a visitor would: applying and coming back the next day, saving and
 * searching, filtering, adding a job description of one's own and losing the connection. The tests
 * change the backend's answers on their way to the page where a state is hard to come by, such as
 * a closed job or a feed out of reach. Reloads separate what is merely on the screen from what is
 * kept. Most waits go by visible text and roles, so the wording of the app is part of what is
 * checked.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { makeAccount } from "./testing/accounts";
import { openBrowser, PHONE } from "./testing/browser";
import { untranslatedTexts } from "./testing/untranslated";

const { visit } = openBrowser();

const DAY_MS = 86_400_000;

const drawer = (page: Page) => page.getByRole("dialog").filter({ hasText: "Job details" });

/** Nobody applies for a sample. */
async function withRealJobs(page: Page): Promise<void> {
  // Set on the context and not on the page, so it also covers tabs that are opened from it.
  await page.context().route(/functions\/v1\/merkavo-(ats|jobs)/, async (route) => {
    const response = await route.fetch();
    // The flag is swapped in the raw text, which works only while the JSON has no space after the
    // colon. Status and headers stay those of the real answer.
    const body = (await response.text()).replaceAll('"sample":true', '"sample":false');
    await route.fulfill({ response, body });
  });
}

test("somebody with a checked resume finds a job, notes the application and finds it all the next day", async () => {
  const page = await visit();
  page.on("dialog", (dialog) => dialog.accept());
  await withRealJobs(page);
  // The link to apply leads off the site. Its target is answered here, so the test needs no
  // outside server.
  await page.context().route("https://example.com/**", (route) => route.fulfill({ body: "The posting" }));
  await page.locator('input[type="file"]').setInputFiles("core/ats/testing/resumes/software-us.txt");
  await page.locator(".nav-resume.on").waitFor();

  await page.locator('.nav-link[data-route="dashboard"]').click();
  // Used on both days, so the second visit goes the same way as the first and the titles can be
  // compared.
  const openFirst = async () => {
    await page.getByRole("button", { name: "Open job" }).first().click();
    await drawer(page).getByText("match score").waitFor();
  };
  await openFirst();
  const title = await drawer(page).getByRole("heading", { level: 2 }).textContent();
  await drawer(page).getByRole("button", { name: "Save" }).click();
  await drawer(page)
    .getByRole("link", { name: /^Apply on / })
    .click();

  // The keyboard belongs to the question alone, and Escape closes one layer at a time.
  const question = page.getByRole("dialog", { name: "Did you apply with your CV?" });
  await question.waitFor();
  // Four presses in a row must each leave the focus inside the question, which would fail if Tab
  // reached the drawer behind it.
  for (let press = 0; press < 4; press++) {
    await page.keyboard.press("Tab");
    expect(await question.locator(":focus").count()).toBe(1);
  }
  await page.keyboard.press("Escape");
  await question.waitFor({ state: "detached" });
  // Escape has closed the question without an answer and left the drawer open, so the same link
  // can be pressed to bring the question back.
  await drawer(page)
    .getByRole("link", { name: /^Apply on / })
    .click();
  await question.getByRole("button", { name: "Yes, I applied" }).click();
  await drawer(page)
    .getByText(/^Applied on \d/)
    .waitFor();
  expect(await untranslatedTexts(page)).toEqual([]);
  await page.keyboard.press("Escape");
  await drawer(page).waitFor({ state: "detached" });

  // Sets the page's clock one day ahead. It comes before the reload, so that the app starts afresh
  // with the new date.
  await page.clock.setFixedTime(Date.now() + DAY_MS);
  await page.reload();
  await openFirst();
  expect(await drawer(page).getByRole("heading", { level: 2 }).textContent()).toBe(title);
  await drawer(page)
    .getByText(/^Applied on \d/)
    .waitFor();
  await drawer(page).getByRole("button", { name: "Saved" }).waitFor();
  await drawer(page)
    .getByRole("link", { name: /^Apply again on / })
    .waitFor();

  await page.keyboard.press("Escape");
  await page.locator('.nav-link[data-route="jobs"]').click();
  // The matches, which stay until the jobs have come, have bookmarks of the same name.
  await page.getByRole("heading", { name: "Open roles" }).waitFor();
  await page.getByRole("button", { name: "Saved", exact: true }).click();
  await page.getByRole("button", { name: `View ${title}` }).waitFor();
});

test("saved jobs are searched, closed ones can be taken out, and a search from elsewhere shows the open jobs", async () => {
  const page = await visit("/zelmora/?route=jobs");
  const cards = page.locator(".job-card");
  const titles = () => cards.getByRole("heading").allTextContents();
  for (const at of [0, 1, 2]) await cards.nth(at).getByRole("button", { name: /^Save/ }).click();
  // The first of the three saved titles plays the job that has closed, the other two stay open.
  const [closed, ...open] = (await titles()).slice(0, 3);
  // Only requests that ask for jobs by their ids are changed, and only by leaving out the closed
  // title. The ordinary feed still comes as the server sends it.
  await page.route(/merkavo-jobs\?ids=/, async (route) => {
    const response = await route.fetch();
    const { jobs } = await response.json();
    await route.fulfill({ response, json: { jobs: jobs.filter(({ title }: { title: string }) => title !== closed) } });
  });
  await page.getByRole("button", { name: "Saved", exact: true }).click();
  await page.getByText("1 saved job is no longer open.").waitFor();
  // Both sides are sorted, since it matters which jobs are listed and not in what order.
  expect((await titles()).toSorted()).toEqual(open.toSorted());
  // The filters belong to the open jobs and are not offered beside the saved ones.
  expect(await page.getByRole("complementary", { name: "Refine results" }).count()).toBe(0);

  const search = page.getByLabel("Search jobs by title, company or skill");
  await search.fill("astronaut");
  await page.getByText("No saved job matches your search").waitFor();
  expect(await untranslatedTexts(page)).toEqual([]);
  await search.fill(open[0] ?? "");
  await expect.poll(titles).toContain(open[0]);

  await page.getByRole("button", { name: "Remove from the list" }).click();
  await page.getByText("1 saved job is no longer open.").waitFor({ state: "detached" });
  await page.reload();
  await cards.first().waitFor();
  // The answers are still filtered after the reload. The notice stays away because the job was
  // taken off the list, not because the server names it again.
  expect(await page.getByText("no longer open").count()).toBe(0);

  // Plays a search that is sent from another part of the app. The return of the filters beside the
  // list shows that it has left the saved jobs.
  await page.evaluate(() => window.dispatchEvent(new CustomEvent("zm:job-search", { detail: { search: "baker" } })));
  await page.waitForURL(/\?route=jobs&q=baker$/);
  await page.getByRole("complementary", { name: "Refine results" }).waitFor();
});

test("filters narrow the list, live in the address and keep a place as short as UK", async () => {
  const page = await visit("/zelmora/?route=jobs&location=UK", { viewport: PHONE });
  // The place from the address counts as the one filter that is already set.
  await page.getByRole("button", { name: "Filters - 1" }).click();
  const sheet = page.getByRole("dialog", { name: "Filters" });
  await sheet.getByRole("button", { name: "Past 24h" }).click();
  await sheet.getByText("Seniority").click();
  await sheet.getByRole("button", { name: "Senior", exact: true }).click();
  expect(await untranslatedTexts(page)).toEqual([]);
  await sheet.getByRole("button", { name: "Show roles" }).click();
  await page.getByLabel("Search jobs by title, company or skill").fill("engineer");
  await page.waitForURL(/q=engineer/);
  // The whole query is compared, so the order of its parts is fixed too. Search, place, seniority
  // and the last day make up the four filters that the button counts after the reload.
  expect(new URL(page.url()).search).toBe("?route=jobs&q=engineer&location=UK&seniority=Senior&last24=1");

  await page.reload();
  await page.getByRole("button", { name: "Filters - 4" }).waitFor();
  await page.getByRole("button", { name: "Remove Search: engineer filter" }).click();
  const places = page.locator(".job-facts > :first-child");
  // Reading all texts does not wait, and a loop over an empty list would pass without checking
  // anything. So the first place has to be there before the loop starts.
  await places.first().waitFor();
  for (const place of await places.allTextContents()) expect(place).toMatch(/UK$/);
});

test("a person's own job descriptions are there after a reload, and leave the feed alone", async () => {
  const page = await visit();
  await makeAccount(page, "own-jobs@example.org");
  // Sends the description straight to the account's address with the page's own session, bypassing
  // the form, so that these exact values reach the server.
  await page.evaluate(async () => {
    const body = JSON.stringify({
      title: "Baker",
      url: "javascript:alert(1)",
      description: "Call Ann, ann@example.org\n12 applicants",
    });
    const headers = { "content-type": "application/json" };
    await fetch("/zm-auth/account/own-jds", { method: "POST", headers, body });
  });
  await page.goto("/zelmora/?route=jobs");
  await page.getByRole("button", { name: "View Baker" }).waitFor();

  // Counts the pages of the feed that are fetched from here on. A list with a single card must not
  // set off one request after another: at most one is allowed.
  let pages = 0;
  page.on("request", (request) => {
    if (request.url().includes("merkavo-jobs?offset")) pages++;
  });
  await page.getByRole("button", { name: "Own JD" }).click();
  await expect.poll(() => page.locator(".job-card").count()).toBe(1);
  await page.getByText("View job Evidence").click();
  await page.getByText("Extracted source text").waitFor();
  expect(await untranslatedTexts(page)).toEqual([]);
  expect(pages).toBeLessThanOrEqual(1);

  await page.getByRole("button", { name: "View Baker" }).click();
  await drawer(page).getByText("Call Ann, ann@example.org").first().waitFor();
  // Its address is no page that could be opened, and its text names somebody to write to.
  const mail = drawer(page).getByRole("link", { name: "Apply by email" });
  // The address is taken from the text of the description and the subject from the title.
  expect(await mail.getAttribute("href")).toBe("mailto:ann@example.org?subject=Baker");
  expect(await drawer(page).locator("a[href^=javascript]").count()).toBe(0);
  await mail.click();
  const question = page.getByRole("dialog", { name: "Did you apply with your CV?" });
  await question.getByText("You started an email to apply for Baker. Did you send").waitFor();
  expect(await untranslatedTexts(page)).toEqual([]);
  await question.getByRole("button", { name: "Yes, I applied" }).click();
  await drawer(page)
    .getByText(/^Applied on \d/)
    .waitFor();
  // Pressing on an element focuses it first, so Escape starts from inside the drawer.
  await drawer(page).getByText("View job Evidence").press("Escape");
  await drawer(page).waitFor({ state: "detached" });
});

test("a feed that cannot be reached says so and comes back; a search without results offers the way out", async () => {
  // The search term matches no job, so the page starts with an empty result and the button that
  // clears it.
  const page = await visit("/zelmora/?route=jobs&q=zzzz", { viewport: PHONE });
  const clear = page.getByRole("button", { name: "Show all jobs" });
  await clear.waitFor();
  // Set after the first answer has come, so it strikes the request that the next click causes.
  await page.route(/merkavo-jobs\?/, (route) => route.abort());
  await clear.click();
  await page.getByRole("alert").getByText("Zelmora could not be reached.").waitFor();
  expect(await untranslatedTexts(page)).toEqual([]);

  // Removes the block, so that "Retry" reaches the server again.
  await page.unrouteAll();
  await page.getByRole("button", { name: "Retry" }).click();
  // Scrolling to the tenth card has to bring in more. The twentieth need only be in the document,
  // as it may lie below the edge of the phone's screen.
  await page.locator(".job-card").nth(9).scrollIntoViewIfNeeded();
  await page.locator(".job-card").nth(19).waitFor({ state: "attached" });
});
