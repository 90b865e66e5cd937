// What every page document carries inside: its script, bundled, and its style sheet, as texts that are the same in the
// client and in the backend. Both are written anew before every check, test and build.
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { classicScript } from "./classic-script.mjs";
import { root } from "./product.mjs";

/**
 * Without comments and indentation.
 * @param {string} name
 */
function style(name) {
  const css = readFileSync(join(root, "core", "pages", "css", `${name}.css`), "utf8");
  return css
    .replace(/\/\*[\s\S]*?\*\//g, "")
    .replace(/\s+/g, " ")
    .replace(/ ?([{};]) ?/g, "$1")
    .trim();
}

/**
 * The look lies in a layer, so a design's own rules win whatever their selector; the marks of the editor and what Thai
 * letters need hold against them.
 */
function pageStyle() {
  const look = ["page", "header", "sections", "ornaments", "reading", "parts"].map(style).join("");
  return `@page{size:A4;margin:0}@layer look{${look}}${style("thai")}${style("marks")}`;
}

/** The generated modules by their path from the root. */
async function pageModules() {
  const script = await classicScript("core/pages/page-script/page-script.ts", "rtPage");
  const hash = createHash("sha256").update(script).digest("base64");
  const head = "// Written by scripts/page-script.mjs.\n";
  return {
    "core/pages/page-script.generated.ts": `${head}export const RT_RUNTIME = ${JSON.stringify(script)};
export const RT_RUNTIME_SHA256 = "${hash}";
`,
    "core/pages/page-style.generated.ts": `${head}export const RT_BASE_CSS = ${JSON.stringify(pageStyle())};
`,
  };
}

/** Leaves a module alone that is up to date, so that nothing that watches it starts over. */
export async function writePageModules() {
  for (const [path, content] of Object.entries(await pageModules())) {
    const file = join(root, path);
    if (!existsSync(file) || readFileSync(file, "utf8") !== content) writeFileSync(file, content);
  }
}
