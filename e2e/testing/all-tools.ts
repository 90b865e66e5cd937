import type { Page } from "playwright-core";
import { expect } from "vitest";
import { audit } from "./audit";
import { untranslatedTexts } from "./untranslated";

export const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).first().click();
export const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).first().waitFor();
export const openStep = (page: Page, label: string) => page.locator(".ce-stop", { hasText: label }).click();

/** The tab as it comes back from the backend: with this text, without barriers, and with all its phrases. */
export async function keeps(page: Page, text: string): Promise<void> {
  await page.reload();
  await shown(page, text);
  await page.locator(".ce-tab > .fadein").evaluate((tab) => tab.getAnimations()[0]?.finish());
  expect([...(await audit(page, "main")), ...(await untranslatedTexts(page))]).toEqual([]);
}
