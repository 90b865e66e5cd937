// What administrators choose for everybody is what a visitor sees who is signed in nowhere.
import { readFile } from "node:fs/promises";
import type { Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { firstAdministrator, openTab } from "./testing/administrator";
import { press, shown } from "./testing/all-tools";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { startProduct } from "./testing/product";

const { visit } = openBrowser();

// A product of its own: all other walks see the app as it ships.
let product: Awaited<ReturnType<typeof startProduct>>;
// Started once for the file. What the product prints is used by the test to sign in its first
// administrator.
beforeAll(async () => {
  product = await startProduct({}, ["--admin-link", "chief@example.com"]);
});
afterAll(() => product.stop());

/**
 * Paths given to it lead to this product and not to the one the other walks share.
 */
const visitor = (path: string) => visit(path, { baseURL: product.origin });

/** Nothing keeps anybody from using the tab, on a desk or with a phone. */
async function expectSound(page: Page) {
  // The size is remembered and put back, so that the steps after an audit go on in the layout they
  // began with. It can be null, and then the phone's size stays.
  const desk = page.viewportSize();
  expect(await faultsIn(page, "main")).toEqual([]);
  await page.setViewportSize(PHONE);
  expect(await faultsIn(page, "main")).toEqual([]);
  if (desk) await page.setViewportSize(desk);
}

/**
 * The spread turns the dataset into a plain object, which can be handed from the browser to the
 * test. An attribute data-zm-btn arrives as zmBtn.
 */
const wornBy = (page: Page) => page.evaluate(() => ({ ...document.documentElement.dataset }));

// The administrator goes through the tabs first and saves in each, then the log is read, and only
// then does a visitor arrive. That order matters, because several of the messages promise the
// change from the next page load or visit on.
test("buttons, images, promotions, designs and Odalie's name reach everybody, and the log says who chose them", async () => {
  const admin = await firstAdministrator(product.printed, visitor);
  await admin.goto("/zelmora/?route=admin");

  await openTab(admin, "Buttons");
  const slab = admin.getByRole("listitem").filter({ hasText: "Slab" });
  // Pointing at a set tries it on in the administrator's own page. Moving to the heading must
  // bring back "base", which shows that nothing is chosen before the button is pressed.
  await slab.hover();
  expect((await wornBy(admin)).zmBtn).toBe("slab");
  await admin.getByRole("heading", { name: "Admin workspace" }).hover();
  expect((await wornBy(admin)).zmBtn).toBe("base");
  await slab.getByRole("button", { name: "Use this set" }).click();
  await shown(admin, "Saved. Everybody sees this set from their next page load.");
  await expectSound(admin);

  await openTab(admin, "Icons");
  await admin.getByText("V1 · Original sketches").click();
  await press(admin, "Save");
  await shown(admin, "Saved. Open pages update automatically; new pages use this version.");
  await expectSound(admin);

  await openTab(admin, "Advertising");
  // Name, type and content are passed separately, so a file can claim to be what it is not.
  const upload = (name: string, mimeType: string, buffer: Buffer) =>
    admin.getByLabel("Video or picture", { exact: true }).setInputFiles({ name, mimeType, buffer });
  // Name and type both say PNG but the bytes are markup, so only a look at the content can refuse
  // it.
  await upload("harmless.png", "image/png", Buffer.from("<script>alert(1)</script>"));
  await shown(admin, "This is not the kind of file that its name says. Choose another one.");
  await upload("spring_fair.webp", "image/webp", await readFile("client/public/art/match.webp"));
  // The card is named after the file, without the ending and with a blank for the underscore:
  // spring_fair.webp becomes "spring fair".
  const card = admin.getByRole("region", { name: "Uploaded image: spring fair" });
  await card.getByLabel("Title").fill("Meet us at the spring fair");
  await card.getByLabel("Button label").fill("Read more");
  // The message has to appear from the typing alone, before anything is saved. The link is then
  // replaced by a page of the app, the one the visitor finds at the end.
  await card.getByLabel("Button link").fill("javascript:alert(1)");
  await shown(admin, "Use a Zelmora page (/zelmora/…) or an https:// address.");
  await card.getByLabel("Button link").fill("/zelmora/privacy-and-data/");
  const cards = admin.getByRole("region", { name: "Info cards" });
  // Takes these four out of the rotation, so that they do not take turns with the uploaded picture
  // the visitor looks for.
  for (const name of ["Documents", "Career evidence", "ATS check", "Tailored resumes"])
    await cards.getByLabel(`${name} in rotation`).uncheck();
  // Typed key by key, unlike the fields above, so the field also passes through the value 4 on its
  // way to 45.
  await cards.getByLabel("Seconds per card").pressSequentially("45");
  await press(admin, "Save advertising");
  await shown(admin, "Saved. Visitors see this rotation on their next visit to Jobs.");
  await expectSound(admin);

  await openTab(admin, "Templates");
  await admin.getByLabel("Walnut official").check();
  await shown(admin, "Walnut is official. People can choose it from their next page load.");
  // Each page in sight is a document of its own to look through.
  await press(admin, "Not official (4)");
  await expectSound(admin);

  await openTab(admin, "Voice agent");
  await admin.getByLabel("Her name").fill("Mia");
  await press(admin, "Save");
  await shown(admin, "Saved as revision 1. The next call uses it.");
  await expectSound(admin);

  await openTab(admin, "Audit log");
  // Looks for each act somewhere in the log; neither their order nor further entries matter here.
  for (const act of [
    "Button set changed",
    "Image style changed",
    "Promo file uploaded",
    "Advertising changed",
    "Official templates changed",
    "Voice agent settings changed",
  ])
    await shown(admin, act);

  const somebody = await visitor("/zelmora/?route=jobs");
  // Polled, as the attributes may change while the page starts. Only the two named ones are
  // compared, and others in the dataset are ignored.
  await expect.poll(() => wornBy(somebody)).toMatchObject({ zmBtn: "slab", zmIconSet: "v1" });
  const promotion = somebody.getByRole("region", { name: "What Zelmora does" });
  await promotion.getByText("Meet us at the spring fair").waitFor();
  // A picture that failed to load has a natural width of 0, so this tells a picture that is really
  // shown from an empty frame.
  expect(await promotion.locator("img").evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);
  expect(await promotion.getByRole("link", { name: "Read more" }).getAttribute("href")).toBe(
    "/zelmora/privacy-and-data/",
  );

  // The address asks for Walnut by name, and the pressed button shows that the visitor got the
  // template made official above.
  await somebody.goto("/zelmora/?route=oneclick&template=walnut");
  await somebody.locator("[aria-pressed=true]", { hasText: "Walnut" }).waitFor();
  // Asks the function directly, with the key of a device and no login, so the name must come from
  // what the administrator saved for everybody.
  const brief = await somebody.request.post("/functions/v1/merkavo-cv", {
    data: { action: "ce_voice_brief", ownerKey: "u_somebodysDevice" },
  });
  expect((await brief.json()).agentName).toBe("Mia");
});
