import type { Page } from "playwright-core";
import { expect } from "vitest";
import { signedIn } from "./accounts";

/** Signs in with the link that the product has `printed`, which works once. */
export async function firstAdministrator(printed: () => string, open: (path: string) => Promise<Page>): Promise<Page> {
  await expect.poll(printed).toMatch(/signin_link=\S+/);
  const page = await open(printed().match(/http\S+signin_link=\S+/)?.[0] ?? "");
  page.on("dialog", (question) => question.accept());
  await signedIn(page);
  return page;
}

/** Opens a tab of the administrators' workspace. */
export async function openTab(page: Page, name: string): Promise<void> {
  await page.getByRole("navigation", { name: "Admin sections" }).getByRole("button", { name, exact: true }).click();
  await page.getByRole("heading", { name, exact: true }).first().waitFor();
}
