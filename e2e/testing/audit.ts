import { AxeBuilder } from "@axe-core/playwright";
import type { Page } from "playwright-core";
import { untranslatedTexts } from "./untranslated";

/** What keeps somebody from using the page, or the part of it that `within` selects: barriers, and sideways scrolling. */
export async function audit(page: Page, within = "html"): Promise<string[]> {
  // The other mode opens a second page for each audit, which takes longer than the audit.
  const { violations } = await new AxeBuilder({ page }).include(within).setLegacyMode().analyze();
  const overflow = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
  const unmarked = await page
    .locator("[role=dialog]:not(:has([data-close]))")
    .filter({ has: page.getByRole("button", { name: /^Close/ }) })
    .evaluateAll((dialogs) => dialogs.map((dialog) => dialog.className));
  return [
    ...violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html}`),
    ...(overflow > 0 ? [`${overflow} px wider than the screen`] : []),
    ...unmarked.map((name) => `the phone's Back does not close ${name}`),
  ];
}

/** The audit of a part of the page, and the texts in it that have no phrase. */
export async function faultsIn(page: Page, within: string): Promise<string[]> {
  return [...(await audit(page, within)), ...(await untranslatedTexts(page, within))];
}
