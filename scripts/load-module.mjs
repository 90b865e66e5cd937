import { join } from "node:path";
import { runnerImport } from "vite";
import { root } from "./product.mjs";

/**
 * Runs one of the product's TypeScript modules; the caller names its type.
 * @template Module
 * @param {string} path
 * @returns {Promise<Module>}
 */
export const loadModule = async (path) =>
  (await runnerImport(join(root, path), { root, configFile: false, logLevel: "error" })).module;
