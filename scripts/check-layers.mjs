// Who may import whom. An import against this order fails the tests.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative } from "node:path";
import { fileURLToPath } from "node:url";
import { root } from "./product.mjs";

/** A client folder imports only from folders before it. `common` comes first because the head script stands on it too. */
const CLIENT_ORDER = [
  "common",
  "head",
  "kit",
  "access",
  "intake",
  "templates",
  "jobs",
  "ats",
  "workspace",
  "documents",
  "builder",
  "evidence",
  "opportunity",
  "voice",
  "admin",
  "app",
];

export const IMPORT = /(?:\bfrom\s*|\bimport\s*\(?\s*)["'](\.{1,2}\/[^"']+)["']/g;
const PACKAGE_IMPORT = /^(?:(?:import|export|\})[^"'\n]*\bfrom|import) "([^."][^"]*)";/gm;

/** The compiler keeps page and server types out of `core`, but not a framework that brings its own. */
const CORE_PACKAGES = ["zod"];

/** The layer of a path from the root, or nothing for files that stand outside the layers. */
function layerOf(path) {
  const [top, folder] = path.split(/[\\/]/);
  if (top === "client" && CLIENT_ORDER.includes(folder)) return `client/${folder}`;
  return ["core", "client", "backend"].includes(top) ? top : undefined;
}

function mayImport(from, to) {
  if (from === to || to === "core") return true;
  if (from === "core") return false;
  if (from === "backend" || to === "backend") return false;
  // Page entries beside index.html belong to no folder and may start any of them.
  if (from === "client") return true;
  return (
    CLIENT_ORDER.indexOf(to.slice(7)) >= 0 && CLIENT_ORDER.indexOf(to.slice(7)) < CLIENT_ORDER.indexOf(from.slice(7))
  );
}

function* sources(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* sources(path);
    else if (/\.tsx?$/.test(entry.name) && !/\.test\.tsx?$/.test(entry.name)) yield path;
  }
}

/** What one file, named by its path from the root, imports against the layers. */
export function faultsOfImports(path, source) {
  const from = layerOf(path);
  const faults = [];
  for (const [, target] of source.matchAll(IMPORT)) {
    const to = layerOf(join(dirname(path), target));
    if (to && !mayImport(from, to)) faults.push(`${path} imports ${target} (${from} → ${to})`);
  }
  for (const [, name] of from === "core" ? source.matchAll(PACKAGE_IMPORT) : []) {
    if (!CORE_PACKAGES.includes(name)) faults.push(`${path} imports ${name} (core → a package)`);
  }
  return faults;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults = ["core", "client", "backend"]
    .flatMap((top) => [...sources(join(root, top))])
    .flatMap((file) => faultsOfImports(relative(root, file), readFileSync(file, "utf8")));
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}
