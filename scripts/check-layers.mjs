// Who may import whom. An import against this order fails the tests; so do a folder that has no place in it,
// a circle of imports, and a schema that would be sent to the browser.
import { fileURLToPath } from "node:url";
import { circlesOf, importGraph, importsOf, sourcesLike, waysToPackage } from "./import-graph.mjs";

/** @import { Source } from "./import-graph.mjs" */
/** @typedef {{ top: string, name: string }} Layer */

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

/**
 * A folder or file imports only from those before it. Client and backend may also take what they need from `core`.
 * @type {Record<string, string[]>}
 */
// biome-ignore format: lists to read
const ORDER = {
  core: [
    "clamp", "chance", "day", "text", "access", "contract", "trades", "resume", "pages", "reading", "wording", "ats",
    "jobs", "evidence", "writing", "builder", "tailoring", "opportunity", "agent",
  ],
  client: ["vite-env.d", "common", "head", "kit", "access", ...AREAS, "app", "pages"],
  backend: [
    "start-fault", "settings", "store", "services", "http", "heavy", "actions",
    "mail", "model", "sign-in", "mailboxes",
    ...AREAS,
    "app", "main", "testing",
  ],
};

/** The compiler keeps page and server types out of `core`, but not a framework that brings its own. */
const CORE_PACKAGES = ["zod", "fflate"];

const FOR_TESTS = /\.(?:test|bench)\.tsx?$|\/testing\//;

/**
 * "backend/store/files.ts" lies in the layer "store" of "backend", "backend/app.ts" is the layer "app".
 * @param {string} path
 */
function layerOf(path) {
  const [top = "", name = ""] = path.split("/");
  return { top, name: name.replace(/\.tsx?$/, "") };
}

/** @param {Layer} layer */
const isKnown = ({ top, name }) => (ORDER[top] ?? []).includes(name);

/**
 * @param {Layer} from
 * @param {Layer} to
 */
function mayImport(from, to) {
  if (to.top === "core" && from.top !== "core") return true;
  const order = ORDER[from.top] ?? [];
  // Only the app may gather from all folders, as in "../*/offer.ts".
  if (to.name === "*") return from.name === "app";
  return from.top === to.top && isKnown(to) && order.indexOf(to.name) <= order.indexOf(from.name);
}

/**
 * What is wrong with the place and the imports of one file.
 * @param {Source} file
 */
export function faultsOfImports(file) {
  const { path } = file;
  const from = layerOf(path);
  if (!isKnown(from)) return [`${path} lies in ${from.top}/${from.name}, which has no place among the layers`];
  return importsOf(file).flatMap(({ name, target }) => {
    // The list of towns, which package.json leads to another module in a browser.
    if (name === "#towns") return [];
    if (!name.startsWith(".")) {
      return from.top !== "core" || CORE_PACKAGES.includes(name) ? [] : `${path} imports ${name} (core → a package)`;
    }
    if (FOR_TESTS.test(target)) return `${path} imports ${name}, which is for tests`;
    const to = layerOf(target);
    return mayImport(from, to) ? [] : `${path} imports ${name} (${from.name} → ${to.top}/${to.name})`;
  });
}

/**
 * What is wrong with the imports of these files together.
 * @param {Source[]} files
 */
export function faultsOfGraph(files) {
  const graph = importGraph(files);
  const paths = files.map(({ path }) => path);
  const client = paths.filter((path) => path.startsWith("client/"));
  return [
    ...circlesOf(graph, paths).map((circle) => `A circle of imports: ${circle.join(" → ")}`),
    ...waysToPackage(graph, client, "zod").map((way) => `The client takes only types of schemas: ${way.join(" → ")}`),
  ];
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const files = sourcesLike(/\.tsx?$/).filter(({ path }) => !FOR_TESTS.test(path));
  const faults = [...files.flatMap(faultsOfImports), ...faultsOfGraph(files)];
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}
