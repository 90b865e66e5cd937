import { build } from "vite";
import { root } from "./product.mjs";

/**
 * A module with all that it imports, as the text of one script that runs at once.
 * @param {string} entry its path from the root
 * @param {string} name the variable that takes its exports
 */
export async function classicScript(entry, name) {
  const built = await build({
    root,
    configFile: false,
    logLevel: "error",
    build: { write: false, target: "es2022", lib: { entry, name, formats: ["iife"] } },
  });
  const [result] = [built].flat();
  if (!result || !("output" in result)) throw new Error(`${entry} gave no script.`);
  return result.output[0].code.trim();
}
