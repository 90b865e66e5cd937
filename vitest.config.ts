import { defineConfig } from "vitest/config";
import { writeGeneratedModules } from "./scripts/generated-modules.mjs";

await writeGeneratedModules();

export default defineConfig({
  test: {
    // A walk keeps a browser and the backend busy beside itself.
    maxWorkers: "75%",
    projects: [
      {
        test: {
          name: "core",
          include: ["core/**/*.test.ts"],
          environment: "node",
          // Rules keep nothing from one text to the next: their tests share the modules, and load them once.
          isolate: false,
          testTimeout: 30_000,
        },
      },
      {
        test: {
          name: "server",
          include: ["{backend,scripts,media}/**/*.test.{ts,mjs}"],
          environment: "node",
          // A database starts in a second and a password is slow to check on purpose; a busy machine takes longer.
          testTimeout: 30_000,
          hookTimeout: 60_000,
        },
      },
      {
        test: {
          name: "client",
          include: ["client/**/*.test.{ts,tsx}"],
          environment: "jsdom",
          setupFiles: ["client/common/testing/patience.ts"],
          testTimeout: 30_000,
          environmentOptions: { jsdom: { url: "http://localhost/zelmora/" } },
        },
      },
      {
        test: {
          // Projects start in the order of their names, and the walks take longest.
          name: "browser",
          include: ["e2e/**/*.test.ts"],
          globalSetup: "e2e/testing/product.ts",
          // Limits only end a walk that is stuck: a busy machine takes its time.
          testTimeout: 300_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 60_000 } },
        },
      },
    ],
  },
});
