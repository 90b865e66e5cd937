import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { pageScriptModule } from "../../scripts/page-script.mjs";
import { RT_RUNTIME } from "./page-script.generated";

test("the bundled page script is the one of today; `node scripts/page-script.mjs` renews it", async () => {
  const file = new URL("page-script.generated.ts", import.meta.url);
  expect(readFileSync(file, "utf8")).toBe(await pageScriptModule());
  expect(RT_RUNTIME).not.toContain("</script");
}, 30_000);
