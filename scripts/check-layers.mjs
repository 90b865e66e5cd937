// Who may import whom. An import against this order fails the tests; so do a folder that has no place in it,
// a circle of imports, and a schema that would be sent to the browser.
import { readdirSync, readFileSync } from "node:fs";
import { join, posix } from "node:path";
import { fileURLToPath } from "node:url";
import { circlesOf, importGraph, waysToPackage } from "./import-graph.mjs";
import { root } from "./product.mjs";

/** The product's areas: each has a folder of this name in the client, and in the backend when it needs one. */
const AREAS = [
  "intake",
  "templates",
  "jobs",
  "ats",
  "workspace",
  "documents",
  "tailoring",
  "builder",
  "evidence",
  "opportunity",
  "voice",
  "account",
  "admin",
];

/** A folder or file imports only from those before it, and from `core`. */
const ORDER = {
  client: ["vite-env.d", "common", "head", "kit", "access", ...AREAS, "app", "pages"],
  backend: [
    ...["start-fault", "settings", "store", "services", "http", "heavy", "actions", "mail", "model", "sign-in"],
    ...AREAS,
    ...["app", "main", "testing"],
  ],
};

/** The folders of `core` stand side by side. */
const CORE = [
  ...["plural", "contract", "resume", "ats", "reading", "pages"],
  ...["evidence", "writing", "tailoring", "opportunity", "agent", "jobs", "access"],
];

/** The compiler keeps page and server types out of `core`, but not a framework that brings its own. */
const CORE_PACKAGES = ["zod"];

export const IMPORT = /(?:\bfrom\s*|\bimport\s*\(?\s*)["'](\.{1,2}\/[^"']+)["']/g;
const PACKAGE_IMPORT = /^(?:(?:import|export|\})[^"'\n]*\bfrom|import) "([^."][^"]*)";/gm;

const FOR_TESTS = /\.(?:test|bench)\.tsx?$|\/testing\//;

/** "backend/store/files.ts" lies in the layer "store" of "backend", "backend/app.ts" is the layer "app". */
function layerOf(path) {
  const [top = "", name = ""] = path.split("/");
  return { top, name: name.replace(/\.tsx?$/, "") };
}

const isKnown = ({ top, name }) => (top === "core" ? CORE : (ORDER[top] ?? [])).includes(name);

function mayImport(from, to) {
  if (to.top === "core") return true;
  if (from.top !== to.top) return false;
  return isKnown(to) && ORDER[to.top].indexOf(to.name) <= ORDER[from.top].indexOf(from.name);
}

/** What is wrong with the place and the imports of one file, named by its path from the root. */
export function faultsOfImports(path, source) {
  if (FOR_TESTS.test(path)) return [];
  const from = layerOf(path);
  if (!isKnown(from)) return [`${path} lies in ${from.top}/${from.name}, which has no place among the layers`];
  const faults = [];
  for (const [, target] of source.matchAll(IMPORT)) {
    const imported = posix.join(posix.dirname(path), target);
    const to = layerOf(imported);
    if (FOR_TESTS.test(imported)) faults.push(`${path} imports ${target}, which is for tests`);
    else if (!mayImport(from, to)) faults.push(`${path} imports ${target} (${from.name} → ${to.top}/${to.name})`);
  }
  for (const [, name] of from.top === "core" ? source.matchAll(PACKAGE_IMPORT) : []) {
    if (!CORE_PACKAGES.includes(name)) faults.push(`${path} imports ${name} (core → a package)`);
  }
  return faults;
}

/**
 * What is wrong with the imports of these files together.
 * @param {Map<string, string>} sources by their path from the root
 */
export function faultsOfGraph(sources) {
  const graph = importGraph(new Map([...sources].filter(([path]) => !FOR_TESTS.test(path))));
  return [
    ...circlesOf(graph).map((circle) => `A circle of imports: ${circle.join(" → ")}`),
    ...waysToPackage(graph, "client", "zod").map((way) => `The client takes only types of schemas: ${way.join(" → ")}`),
  ];
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const sources = new Map(
    ["core", "client", "backend"]
      .flatMap((top) =>
        readdirSync(join(root, top), { recursive: true, encoding: "utf8" }).map(
          (path) => `${top}/${path.replaceAll("\\", "/")}`,
        ),
      )
      .filter((path) => /\.tsx?$/.test(path))
      .map((path) => [path, readFileSync(join(root, path), "utf8")]),
  );
  const faults = [
    ...[...sources].flatMap(([path, source]) => faultsOfImports(path, source)),
    ...faultsOfGraph(sources),
  ];
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}
