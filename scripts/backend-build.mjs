import { readdirSync } from "node:fs";
import { basename, join } from "node:path";
import { root } from "./product.mjs";

/**
 * How the backend is built: main.js, and beside it a file for each `….child.ts` that it runs in a process of its own.
 * @param {import("vite").BuildEnvironmentOptions} options
 * @returns {import("vite").InlineConfig}
 */
export function backendBuild(options) {
  const children = readdirSync(join(root, "backend"), { recursive: true, encoding: "utf8" }).filter(
    (path) => path.endsWith(".child.ts") && !path.includes("testing"),
  );
  const input = Object.fromEntries(
    ["main.ts", ...children].map((path) => [basename(path, ".ts"), join(root, "backend", path)]),
  );
  if (Object.keys(input).length <= children.length) throw new Error("Two ….child.ts files have the same name.");
  // All in one folder: a file finds a child, and the settings find the pages, from their own address.
  const rollupOptions = { input, output: { chunkFileNames: "[name]-[hash].js" } };
  return {
    root,
    configFile: false,
    logLevel: "warn",
    // These lie in hundreds of small files, of which a start would read each.
    ssr: { noExternal: ["zod", "hono", "@hono/node-server"] },
    build: { ssr: true, target: "node20", copyPublicDir: false, rollupOptions, ...options },
  };
}
