// Real postings come in while somebody is reading: the boards that the setting names are played by this file.
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, beforeAll, expect, test } from "vitest";
import { openBrowser } from "./testing/browser";
import { startProduct } from "./testing/product";

const { visit } = openBrowser();

/**
 * Thirty postings, each an hour older than the one before: at 0 it is "nurse-0" for ward 1, posted
 * now, and at 29 it is ward 30, posted 29 hours ago. The times are in seconds. The description
 * carries markup, of which the drawer has to show plain text.
 */
const POSTINGS = Array.from({ length: 30 }, (_, at) => ({
  slug: `nurse-${at}`,
  company_name: "Muster Klinik",
  title: `Nurse for ward ${at + 1}`,
  description: "<h2>Your tasks</h2><ul><li>Care for <b>patients</b></li></ul><script>document.title = 'taken'</script>",
  remote: false,
  url: `https://www.arbeitnow.com/jobs/nurse-${at}`,
  job_types: ["Full-time"],
  location: "Köln",
  created_at: Math.floor(Date.now() / 1_000) - at * 3_600,
}));

let answer = () => {};
/**
 * The promise runs its function at once, so from here on answer() is the real resolve and no
 * longer the empty placeholder.
 */
const mayAnswer = new Promise<void>((resolve) => {
  answer = resolve;
});
const board = createServer(async (_, response) => {
  // Requests wait here until answer() has been called, and later ones are answered straight away.
  // Until then the product has no real jobs to show.
  await mayAnswer;
  response.end(JSON.stringify({ data: POSTINGS, links: { next: null } }));
});

let product: Awaited<ReturnType<typeof startProduct>>;
beforeAll(async () => {
  // Port 0 lets the system pick a free one. The board must be listening before the product starts,
  // because the product is given that port in its settings.
  await new Promise<void>((ready) => board.listen(0, "127.0.0.1", ready));
  const { port } = board.address() as AddressInfo;
  product = await startProduct({ JOB_BOARDS: "arbeitnow", JOB_BOARDS_STAND_IN: `http://127.0.0.1:${port}` });
});
afterAll(async () => {
  await product.stop();
  board.close();
});

test("whoever reads the samples goes on with real jobs when the first ones come, and never sees both", async () => {
  const page = await visit("/zelmora/?route=jobs", { baseURL: product.origin });
  const samples = page.getByText("Sample jobs: the companies and postings are invented.");
  await samples.waitFor();
  // Called only after the samples were seen, so the page is sure to have started with them.
  answer();
  const feed = async () => (await page.request.get("/functions/v1/merkavo-jobs")).json();
  // Waits until the server has taken in all thirty postings, before the page is expected to change
  // over.
  await expect.poll(async () => (await feed()).total).toBe(POSTINGS.length);

  const more = page.getByRole("button", { name: "Load more roles" });
  await expect
    .poll(async () => {
      // The button may vanish between the look and the click, as the list is being replaced. The
      // failed click is ignored and the next round of the poll tries again.
      if (await more.isVisible()) await more.click().catch(() => {});
      return samples.count();
    })
    .toBe(0);
  await page.getByText("Live feed, worldwide").waitFor();
  await page.getByRole("button", { name: "View Nurse for ward 1 at Muster Klinik" }).click();
  const drawer = page.getByRole("dialog").filter({ hasText: "Job details" });
  await drawer.getByText("Care for patients").waitFor();
  expect(await drawer.getByRole("link", { name: "Apply on Arbeitnow" }).getAttribute("href")).toBe(POSTINGS[0]?.url);
  expect(await drawer.getByRole("link", { name: "Arbeitnow", exact: true }).getAttribute("href")).toMatch(/arbeitnow/);
});
