/*
 * Follows the first administrator through one long working day: accounts are searched, changed and
 * deleted, the screening is switched and its rules rewritten, and a stored run is opened. A second
 * browser page signs up the accounts and later tells which screening version reaches others. The
 * steps must keep their order, since the audit log at the end is compared with the complete list
 * of what was done.
 */
import { readFileSync } from "node:fs";
import { afterAll, beforeAll, expect, test } from "vitest";
import { PASSWORD } from "./testing/accounts";
import { firstAdministrator, openTab } from "./testing/administrator";
import { press, shown } from "./testing/all-tools";
import { faultsIn } from "./testing/audit";
import { openBrowser, PHONE } from "./testing/browser";
import { startProduct } from "./testing/product";

const { visit } = openBrowser();
const RESUME = readFileSync(new URL("resumes/word-processor.pdf", import.meta.url));

// A product of their own: what administrators change holds for everybody.
let product: Awaited<ReturnType<typeof startProduct>>;
beforeAll(async () => {
  product = await startProduct({}, ["--admin-link", "chief@example.com"]);
});
afterAll(() => product.stop());

const open = (path: string) => visit(path, { baseURL: product.origin });

test("the first administrator manages accounts, screening and runs, and every act is written down", async () => {
  // The administrator signs in with what the product printed at its start, while the visitor
  // begins on the start page without an account.
  const [admin, visitor] = [await firstAdministrator(product.printed, open), await open("/zelmora/")];
  for (const name of ["Ann", "Ben"]) {
    // Two accounts are made, so that the search for one of them has another to leave out.
    const data = {
      email: `${name}@example.com`,
      password: PASSWORD,
      displayName: name,
      anonOwnerKey: `u_device${name}`,
    };
    await visitor.request.post("/zm-auth/auth/signup", { data });
  }

  // The administrator checks a resume first, because the run that this leaves behind is the one
  // opened further down.
  await admin.goto("/zelmora/?route=upload");
  await admin
    .locator("input[type=file]")
    .first()
    .setInputFiles({ name: "cv.pdf", mimeType: "application/pdf", buffer: RESUME });
  await shown(admin, "Screening V2");

  await admin.goto("/zelmora/?route=admin");
  await admin.getByLabel("Search accounts").fill("ann");
  await press(admin, "Search");
  // Two rows are the heading and Ann; with Ben there would be three.
  await expect.poll(() => admin.getByRole("row").count()).toBe(2);
  await admin.getByLabel("Role for Ann@example.com").selectOption({ label: "Team lead" });
  // Waits until the list shows the new role before the next change is made to the same row.
  await expect.poll(() => admin.getByLabel("Role for Ann@example.com").inputValue()).toBe("lead");
  await admin.getByLabel("Dazeri Derodirud for Ann@example.com").selectOption("v2");
  await press(admin, "Reset work");
  await admin.getByLabel("Type RESET to confirm").fill("reset");
  await press(admin, "Delete everything");
  await shown(admin, "Everything is gone");
  await press(admin, "Close");
  await press(admin, "Delete account");
  // The account is listed with a capital letter, yet its address may be typed in small ones to
  // confirm.
  await admin.getByRole("dialog").getByRole("textbox").fill("ann@example.com");
  await press(admin, "Delete the account");
  await shown(admin, "Account deleted");
  await press(admin, "Close");
  await shown(admin, "No account matches that.");

  await openTab(admin, "ATS screening");
  // V2 was in force at the check above, so beginning with V1 makes both clicks a real change. Each
  // of them leaves an entry in the log, and the product ends on V2 again.
  const everybody = admin.getByRole("group", { name: "Default screening version" });
  for (const version of ["V1", "V2"]) {
    await everybody.getByRole("button", { name: version }).click();
    await everybody.getByRole("button", { name: version, pressed: true }).waitFor();
    // The button is pressed and enabled again before the visitor asks, so that the answer cannot
    // come from before the change.
    await everybody.getByRole("button", { name: version, disabled: false }).waitFor();
    // Passed as text, because the name exists only in the page. It answers "v1" or "v2" in small
    // letters.
    expect(await visitor.evaluate("ZM_ATS.refreshVersion()")).toBe(version.toLowerCase());
  }
  await press(admin, "Rewrite");
  await admin.getByLabel("Rule title").fill("Facts, always");
  await press(admin, "Save rule");
  await shown(admin, "Saved as revision 2. It is in force on the next V2 check.");
  // Going back to the default adds a revision and does not return to an earlier number: saving
  // made 2, so the reset makes 3.
  await press(admin, "Reset to default");
  await shown(admin, "Restored the shipped default as revision 3.");
  await admin.getByText(/· check · attempt 1$/).click();
  await press(admin, "Load full evidence and documents");
  await shown(admin, "Captured evidence and generated documents");
  await admin.setViewportSize(PHONE);
  expect(await faultsIn(admin, "main")).toEqual([]);

  await openTab(admin, "Audit log");
  // Reading all texts at once does not wait, so the newest entry is awaited first.
  await admin.getByRole("cell", { name: "Texts of a run read" }).waitFor();
  // Newest first, and exactly these: an act that was not logged, or was logged twice, fails the
  // comparison. Opening the texts of a run counts as an act too, although it changes nothing.
  expect(await admin.locator("tbody td:nth-child(2)").allTextContents()).toEqual([
    "Texts of a run read",
    "Screening rule reset: facts",
    "Screening rule saved: facts",
    "Screening changed to V2 for everybody",
    "Screening changed to V1 for everybody",
    "Account deleted",
    "Work reset",
    "Opportunity features switched off",
    "Role changed from User to Team lead",
    "Made administrator on the server",
  ]);
  expect(await faultsIn(admin, "main")).toEqual([]);
});
