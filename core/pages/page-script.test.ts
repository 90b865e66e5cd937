import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { generatedModules } from "../../scripts/page-script.mjs";
import { RT_RUNTIME } from "./page-script.generated";

test("the page script and the page style are those of today; `node scripts/page-script.mjs` renews them", async () => {
  for (const [path, content] of Object.entries(await generatedModules())) {
    expect(readFileSync(new URL(`../../${path}`, import.meta.url), "utf8"), path).toBe(content);
  }
  expect(RT_RUNTIME).not.toContain("</script");
}, 30_000);
