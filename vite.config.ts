import { fileURLToPath } from "node:url";
import react from "@vitejs/plugin-react";
import { defineConfig } from "vite";
import { breakpoints } from "./scripts/breakpoints.mjs";
import { classicFiles } from "./scripts/classic-files.mjs";
import { staticPages } from "./scripts/static-pages.mjs";

const client = fileURLToPath(new URL("./client", import.meta.url));

/** In `npm run dev` the pages come from here and everything else from the backend behind it. */
const backend = process.env.BACKEND_ORIGIN ?? "http://localhost:4174";

export default defineConfig({
  root: client,
  base: "/zelmora/",
  appType: "mpa",
  cacheDir: `../node_modules/.vite/${process.env.PORT ?? "build"}`,
  plugins: [react(), staticPages(), classicFiles()],
  css: { postcss: breakpoints },
  build: {
    outDir: "../dist/client",
    emptyOutDir: true,
    target: "es2022",
    chunkSizeWarningLimit: 2_000,
    // How long plugins take is no news for whoever starts the product.
    rollupOptions: { checks: { pluginTimings: false } },
  },
  server: {
    port: Number(process.env.PORT ?? 4173),
    strictPort: true,
    proxy: Object.fromEntries(
      ["/zm-auth", "/zm-meet", "/zm-cal", "/functions", "/outbox"].map((path) => [path, backend]),
    ),
  },
});
