/*
 * Measures in a real browser how long a saved case with a long history of checks takes to appear.
 * It first signs up, gives facts, tailors a resume and creates a case, then adds the checks one
 * after another, and after that opens the case repeatedly.
 */
import type { Page } from "playwright-core";
import { testResume } from "../../../core/evidence/testing/facts";
import { ask, giveFacts, signUp } from "../../builder/testing/in-browser";

const CHECKS = 200;
const OPENINGS = 9;

/** From the press on a saved case with many vacancy checks to its first paint: the median of several openings. */
export async function caseTime(page: Page, origin: string): Promise<number> {
  // Playwright dismisses dialogs when nobody listens, which would answer a confirmation with no.
  page.on("dialog", (dialog) => dialog.accept());
  await signUp(page, origin);
  await giveFacts(page, { cvText: testResume("software-us") });
  const { jobs } = await (await page.request.get(`${origin}/functions/v1/merkavo-jobs?q=software%20engineer`)).json();
  const run = await ask(page, "improve", { jobId: jobs[0].id, mode: "stronger" });
  const artifactId = run.tailoredDeliverableId;
  const { id } = (await ask(page, "ce_opportunity_create", { artifactId, confirm: true })).opportunity;
  for (let made = 0; made < CHECKS; made++)
    await ask(page, "ce_opportunity_recheck", { id, requestId: crypto.randomUUID() });

  await page.evaluate(() => {
    localStorage.setItem("zm_ce_mode", "all");
    localStorage.setItem("zm_ce_tab", "outputs");
    window.ZMAppNavigate?.("career");
  });
  await page.getByRole("button", { name: /Tailored resume/ }).click();
  const times: number[] = [];
  for (let opened = 0; opened < OPENINGS; opened++) {
    await page.getByRole("button", { name: "Case", exact: true }).click();
    const open = page.getByRole("button", { name: "Open saved case" });
    await open.waitFor();
    times.push(
      await open.evaluate(async (button: HTMLElement) => {
        // The clock runs inside the page, so the messages between Playwright and the browser are
        // not counted. Waiting for the button beforehand keeps its own loading out too.
        const start = performance.now();
        button.click();
        await new Promise<void>((resolve) => {
          const look = () =>
            document.querySelector("#oc-p-vacancy")
              ? requestAnimationFrame(() => resolve())
              : requestAnimationFrame(look);
          // Looks once per frame for the vacancy panel, then waits one frame more, so that the
          // frame holding it can be painted.
          look();
        });
        return performance.now() - start;
      }),
    );
    await page.keyboard.press("Escape");
  }
  // Sorted as numbers; with 9 openings the median is at index 4.
  return times.sort((one, other) => one - other)[Math.floor(OPENINGS / 2)] ?? Number.NaN;
}
