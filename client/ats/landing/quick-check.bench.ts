import type { Page } from "playwright-core";

const VISITS = 5;

/** Milliseconds from choosing a PDF on a first visit to its result: the median of some visits. */
export async function quickCheckTime(firstVisit: () => Promise<Page>, file: string): Promise<number> {
  const times: number[] = [];
  for (let visit = 0; visit < VISITS; visit++) {
    const page = await firstVisit();
    const [chooser] = await Promise.all([page.waitForEvent("filechooser"), page.locator(".jl-drop").click()]);
    const took = page.evaluate(fromChoiceToResult);
    await chooser.setFiles(file);
    times.push(await took);
    await page.close();
  }
  return times.sort((one, other) => one - other)[Math.floor(VISITS / 2)] ?? Number.NaN;
}

/** Runs in the page. */
async function fromChoiceToResult(): Promise<number> {
  await new Promise((chosen) => addEventListener("change", chosen, { capture: true, once: true }));
  const start = performance.now();
  while (!document.querySelector(".jl-score")) await new Promise(requestAnimationFrame);
  return performance.now() - start;
}
