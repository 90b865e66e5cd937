// Builds the pages and the backend into dist/.
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants, gzip } from "node:zlib";
import { build } from "vite";
import { prepareWordLists } from "../backend/heavy/word-lists.mjs";
import { backendBuild } from "./backend-build.mjs";
import { endWithNpm } from "./end-with-npm.mjs";
import { writeGeneratedModules } from "./generated-modules.mjs";
import { root } from "./product.mjs";

/** Up to this size the best compression is worth its time: it covers all that a first visit waits for. */
const SMALL_BYTES = 400_000;

/**
 * Browsers take Brotli only over HTTPS and from localhost; a phone in the same network gets gzip.
 * @type {Record<string, (content: Buffer) => Promise<Buffer>>}
 */
const PACKERS = {
  br: (content) =>
    promisify(brotliCompress)(content, {
      params: { [constants.BROTLI_PARAM_QUALITY]: content.length < SMALL_BYTES ? 11 : 10 },
    }),
  gz: (content) => promisify(gzip)(content),
};

/** Below this size a response does not get faster by compression. */
const WORTH_COMPRESSING_BYTES = 1_024;

/**
 * Compressed once here instead of at every request.
 * @param {string} folder
 */
async function compressTexts(folder) {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && /\.(?:html|js|mjs|css|svg|json|wasm|ttf)$/.test(entry.name))
    .map((entry) => join(entry.parentPath, entry.name));
  await Promise.all(
    files.map(async (file) => {
      const content = readFileSync(file);
      if (content.length < WORTH_COMPRESSING_BYTES) return;
      for (const [ending, pack] of Object.entries(PACKERS)) writeFileSync(`${file}.${ending}`, await pack(content));
    }),
  );
}

endWithNpm();
// Also when a test runner builds, which would leave people with the large and slow development build of React.
process.env.NODE_ENV = "production";
await writeGeneratedModules();
await build({ configFile: join(root, "vite.config.ts"), logLevel: "warn" });
await build(backendBuild({ outDir: "dist/server", emptyOutDir: true }));
await prepareWordLists(join(root, "dist", "server"));
await compressTexts(join(root, "dist", "client"));
