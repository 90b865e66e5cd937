// Signing in and connecting a mailbox on the pages of providers, which this machine plays.
import { afterAll, beforeAll, expect, test } from "vitest";
import { type PlayedProviders, playedProviders } from "../backend/testing/providers";
import { openBrowser } from "./testing/browser";
import { startProduct } from "./testing/product";

const { visit } = openBrowser();

let providers: PlayedProviders;
let product: Awaited<ReturnType<typeof startProduct>>;
// The order matters: the product is started with the settings of the played providers, so these
// must be running first.
beforeAll(async () => {
  providers = await playedProviders();
  product = await startProduct(providers.settings);
});
// Taken down in reverse, so the product does not outlive the providers it was set up with.
afterAll(async () => {
  await product.stop();
  await providers.close();
});

test("somebody comes in with Google and connects their Gmail, whose window has forgotten who opened it", async () => {
  const page = await visit("/zelmora/?auth=signin", { baseURL: product.origin });
  await page.getByRole("button", { name: "Continue with Google" }).click();
  await page.getByRole("link", { name: "Allow" }).click();
  await page.getByRole("heading", { name: "Email account" }).waitFor();
  // The way back from the provider must leave no code in the address, where the history would keep
  // it.
  expect(page.url()).not.toContain("code");

  // The wait is set up before the click and awaited after it; a popup that opens at once would
  // otherwise be missed.
  const opened = page.waitForEvent("popup");
  await page.getByRole("button", { name: "Connect Gmail" }).click();
  const provider = await opened;
  await provider.getByRole("link", { name: "Allow" }).click();
  await page.getByText("Gmail is connected.").waitFor();
  await page.getByText("Sends only emails you approve, one by one.").waitFor();
  // Covers everything the product printed up to here, the sign-in as well as the mailbox.
  expect(product.printed()).not.toMatch(/code|state=/);
});

test("a newcomer who signs in with Google on the way to a resume comes back to it", async () => {
  const page = await visit("/zelmora/?route=oneclick", { baseURL: product.origin, reducedMotion: "reduce" });
  // Playwright dismisses a browser dialog when nobody listens, so the listener stands before the
  // first step that could raise one.
  page.on("dialog", (consent) => consent.accept());
  await page.getByRole("button", { name: "Show me" }).click();
  await page.locator("#zmb-file").setInputFiles("e2e/resumes/word-processor.pdf");
  await page.getByRole("button", { name: "Fine" }).click();
  await page.getByText("Your resume preview").waitFor();
  await page.getByRole("button", { name: "Build my resume", exact: true }).last().click();
  // Signing in takes this same page away to the provider and back. The resume then has to be ready
  // without a second press on the build button.
  await page.getByRole("button", { name: "Continue with Google" }).click();
  await page.getByRole("link", { name: "Allow" }).click();
  await page.getByRole("dialog", { name: "Your resume is ready" }).waitFor();
});
