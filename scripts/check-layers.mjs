// Who may import whom. An import against this order fails the tests.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative, resolve } from "node:path";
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

/** The layer of a path from the root, or nothing for files that stand outside the layers. */
function layerOf(path) {
  const [top, folder] = path.split(/[\\/]/);
  if (top === "client" && CLIENT_ORDER.includes(folder)) return `client/${folder}`;
  return ["core", "client", "backend"].includes(top) ? top : undefined;
}

export function mayImport(from, to) {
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

export function layerFaults() {
  const faults = [];
  for (const top of ["core", "client", "backend"]) {
    for (const file of sources(join(root, top))) {
      const from = layerOf(relative(root, file));
      for (const [, target] of readFileSync(file, "utf8").matchAll(IMPORT)) {
        const to = layerOf(relative(root, resolve(dirname(file), target)));
        if (from && to && !mayImport(from, to))
          faults.push(`${relative(root, file)} imports ${target} (${from} → ${to})`);
      }
    }
  }
  return faults;
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults = layerFaults();
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}
