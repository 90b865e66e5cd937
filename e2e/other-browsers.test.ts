// The main road in the engine of every iPhone, and in Firefox: from the file to a tailored page in its design.
import { resolve } from "node:path";
import { expect, inject, test } from "vitest";
import { DESKTOP, PHONE } from "./testing/browser";
import { isInstalled, startEngine } from "./testing/engines";

const WAYS = [
  { name: "webkit", size: PHONE },
  { name: "firefox", size: DESKTOP },
] as const;

for (const { name, size } of WAYS)
  test.skipIf(!isInstalled(name))(`${name} leads from a PDF to a tailored page in its design`, async () => {
    const browser = await startEngine(name);
    try {
      await browser.resize(size);
      await browser.open(`${inject("origin")}/zelmora/`);
      await browser.chooseFile('input[type="file"]', resolve("e2e/resumes/two-column.pdf"));
      await browser.press("I agree");
      await browser.press("6 jobs fit");
      await browser.press("Tailor my resume for this job");
      await browser.press("Use the new one");

      await browser.enterFrame(".rt-frame iframe");
      // Each new state of the page replaces the one before.
      const text = "document.querySelector('.rt-page')?.innerText";
      await browser.until(`${text}?.includes("Brightline Payments")`);
      const fonts = "[...document.fonts].map(({ status }) => status)";
      await browser.until(`!${fonts}.includes("loading") && ${fonts}.includes("loaded")`);
      expect(await browser.valueOf(fonts)).not.toContain("error");
    } finally {
      await browser.stop();
    }
  });
