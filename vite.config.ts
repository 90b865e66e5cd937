import { existsSync, readdirSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import { classicFiles } from "./scripts/classic-files.mjs";
import { pageParts } from "./scripts/page-parts.mjs";

const client = fileURLToPath(new URL("./client", import.meta.url));

/** The app page and every folder with a page of its own. */
const pages = [
  join(client, "index.html"),
  ...readdirSync(client, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => join(client, entry.name, "index.html"))
    .filter(existsSync),
];

/** In `npm run dev` the pages come from here and everything else from the backend behind it. */
const backend = process.env.BACKEND_ORIGIN ?? "http://localhost:4174";

export default defineConfig({
  root: client,
  base: "/zelmora/",
  appType: "mpa",
  cacheDir: `../node_modules/.vite/${process.env.PORT ?? "build"}`,
  plugins: [react(), pageParts(), classicFiles()],
  build: {
    outDir: "../dist/client",
    emptyOutDir: true,
    target: "es2022",
    chunkSizeWarningLimit: 2_000,
    // How long plugins take is no news for whoever starts the product.
    rollupOptions: { input: pages, checks: { pluginTimings: false } },
  },
  server: {
    port: Number(process.env.PORT ?? 4173),
    strictPort: true,
    proxy: Object.fromEntries(["/zm-auth", "/zm-meet", "/functions", "/outbox"].map((path) => [path, backend])),
  },
});
