import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: "rules",
          include: ["{core,backend,scripts,media}/**/*.test.{ts,mjs}"],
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
          environmentOptions: { jsdom: { url: "http://localhost/zelmora/" } },
        },
      },
      {
        test: {
          name: "walks",
          include: ["e2e/**/*.test.ts"],
          globalSetup: "e2e/product.ts",
          testTimeout: 60_000,
          hookTimeout: 60_000,
          maxWorkers: 3,
        },
      },
    ],
  },
});
