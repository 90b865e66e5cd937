import { randomBytes } from "node:crypto";
import type { Page } from "playwright-core";
import { beforeAll, expect, test } from "vitest";
import type { ZMAuth } from "../client/access/auth";
import { changeSession, existingAccount } from "./testing/accounts";
import { openBrowser } from "./testing/browser";

const { visit } = openBrowser();

const APP = "/zelmora/?route=upload";
const SCRIPT = "<img src=x onerror=unknownName()>";

type Person = "nobody" | "ann" | "bob";
const EMAILS = { nobody: null, ann: "ann@owner.example.org", bob: "bob@owner.example.org" };
const marks = { nobody: "anon", ann: "", bob: "" };

beforeAll(async () => {
  marks.ann = `acct:${await existingAccount(EMAILS.ann)}`;
  // A name that ran as a script would be an error in the page.
  marks.bob = `acct:${await existingAccount(EMAILS.bob, SCRIPT)}`;
});

/** Waits, through any reloads, until a page shows somebody and has nothing left to settle. */
const shows = (page: Page, person: Person) =>
  page.waitForFunction((email) => {
    // The window's own type knows only what the head script needs of it.
    const auth: typeof ZMAuth | undefined = Object.getOwnPropertyDescriptor(window, "ZMAuth")?.value;
    return auth?.state.ready && !auth.resumeChoiceOpen() && (auth.state.account?.email ?? null) === email;
  }, EMAILS[person]);

/** Work in each of the device's stores, and a setting that belongs to nobody. */
const leaveWork = (page: Page, ownerKey: string) =>
  page.evaluate(async (key) => {
    Object.assign(localStorage, { zm_wiz_run: "{}", cv_edited_1: "My text", zm_owner: key, zm_tpl_cols: "3" });
    sessionStorage.zm_hand_off = "My text";
    const opening = indexedDB.open("zm_files");
    await new Promise((opened) => opening.addEventListener("success", opened));
    opening.result.close();
  }, ownerKey);

const workOn = (page: Page, ownerKey: string) =>
  page.evaluate(
    async (key) => ({
      keys: ["zm_wiz_run", "cv_edited_1"].filter((name) => name in localStorage).length,
      sameKey: localStorage.zm_owner === key,
      files: (await indexedDB.databases()).length,
      setting: localStorage.zm_tpl_cols,
      mark: localStorage.zm_data_owner,
    }),
    ownerKey,
  );

test.each<[Person | "no owner", Person, "stays" | "goes"]>([
  ["no owner", "nobody", "goes"],
  ["no owner", "ann", "stays"],
  ["nobody", "nobody", "stays"],
  ["nobody", "ann", "stays"],
  ["ann", "ann", "stays"],
  ["ann", "bob", "goes"],
  ["ann", "nobody", "goes"],
])("work of %s, and now %s is here: it %s", async (owner, person, outcome) => {
  const before = owner === "no owner" ? "nobody" : owner;
  const tab = await visit("/outbox");
  await changeSession(tab, EMAILS[before]);
  await tab.evaluate((mark) => localStorage.setItem("zm_data_owner", mark), marks[before]);
  await tab.goto(APP);
  await shows(tab, before);
  const ownerKey = `u_${randomBytes(9).toString("hex")}`;
  await leaveWork(tab, ownerKey);
  if (owner === "no owner") await tab.evaluate(() => localStorage.removeItem("zm_data_owner"));

  if (person !== before) await changeSession(tab, EMAILS[person]);
  const page = await tab.context().newPage();
  await page.goto(APP, { waitUntil: "commit" });
  await shows(page, person);
  const left = outcome === "stays" ? { keys: 2, sameKey: true, files: 1 } : { keys: 0, sameKey: false, files: 0 };
  expect(await workOn(page, ownerKey)).toEqual({ ...left, setting: "3", mark: marks[person] });
  const addresses = () => [page, tab].map((one) => new URL(one.url()).search);
  // The tab that notices first takes the work away and shows the start page.
  if (outcome === "goes" && person === "nobody") await expect.poll(addresses).toContain("");
  else expect(addresses()[0]).toBe("?route=upload");

  // Tabs follow a change from one owner to another; a first owner is none.
  if (owner === "no owner") return;
  await shows(tab, person);
  expect(await tab.evaluate(() => "zm_hand_off" in sessionStorage)).toBe(outcome === "stays");
  if (person !== "bob") return;
  await tab.getByRole("button", { name: "Account menu" }).click();
  await tab.getByText(SCRIPT).waitFor();
});
