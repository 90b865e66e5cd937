// Photographs the running product for the introduction: an invented résumé is checked as any visitor would do it.
import { mkdirSync } from "node:fs";
import { join } from "node:path";

const WINDOW = { width: 1280, height: 720 };
const RESUME = "e2e/resumes/two-column.pdf";

export async function photographScreens(browser, { product, resume = RESUME, folder }) {
  mkdirSync(folder, { recursive: true });
  const context = await browser.newContext({ viewport: WINDOW, deviceScaleFactor: 2, reducedMotion: "reduce" });
  // Otherwise the film would show itself.
  await context.addInitScript(() => {
    const skip = () => document.querySelector(".zmin-skip")?.click();
    new MutationObserver(skip).observe(document, { childList: true, subtree: true });
  });
  const page = await context.newPage();
  page.on("dialog", (question) => question.accept());
  const take = (name, of = page) => of.screenshot({ path: join(folder, `${name}.png`) });

  await page.goto(product);
  const drop = page.getByRole("button", { name: "Choose your resume file for the check" });
  await drop.waitFor();
  // The drifting paper behind the app would be cut off at the edges of a picture.
  await page.addStyleTag({ content: ".zm-backdrop, .jl-film { display: none !important }" });
  await page.waitForTimeout(3_000);
  await take("start");

  const [chooser] = await Promise.all([page.waitForEvent("filechooser"), drop.click()]);
  await chooser.setFiles(resume);
  await page.getByText("How a system reads you").waitFor();
  await page.getByText(/jobs fit$/).waitFor();
  await page.waitForTimeout(500);
  await take("board", page.locator(".jl-result"));

  await page.getByRole("button", { name: "Matches" }).first().click();
  await page.getByRole("heading", { name: "Job matches" }).waitFor();
  await page.waitForTimeout(1_000);
  await take("matches");
  await context.close();
}
