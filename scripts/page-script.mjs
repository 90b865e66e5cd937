// The script inside every page document, bundled to a text that the page builder writes into the page.
// `node scripts/page-script.mjs` renews core/pages/page-script.generated.ts; a test tells when that is due.
import { createHash } from "node:crypto";
import { writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { build } from "vite";

const root = fileURLToPath(new URL("..", import.meta.url));
const generated = fileURLToPath(new URL("../core/pages/page-script.generated.ts", import.meta.url));

export async function pageScript() {
  const [result] = await build({
    root,
    configFile: false,
    logLevel: "error",
    build: {
      write: false,
      target: "es2022",
      lib: {
        entry: "core/pages/page-script/page-script.ts",
        formats: ["iife"],
        name: "rtPage",
        fileName: "page-script",
      },
    },
  });
  return result.output[0].code.trim();
}

/** The module that carries the script, and its hash for the pages' content policy. */
export async function pageScriptModule() {
  const script = await pageScript();
  const hash = createHash("sha256").update(script).digest("base64");
  return `// biome-ignore-all format: written by scripts/page-script.mjs
// biome-ignore-all lint: written by scripts/page-script.mjs
export const RT_RUNTIME = ${JSON.stringify(script)};
export const RT_RUNTIME_SHA256 = "${hash}";
`;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) writeFileSync(generated, await pageScriptModule());
